namespace Brondelix.Engine;

/// Lets somebody do something: plays a state of an animator.
public class CutsceneState : CutsceneEvent
{
    public Animator? animator;
    public string state = "";
    public float fade;                         // seconds

    public override void Trigger()
    {
        if (animator != null) animator.CrossFade(state, fade);
    }

    /// As far along as it would be at the end, without the steps and blows in between.
    public override void LeaveOut()
    {
        if (animator == null || Cutscene is not { } cutscene) return;
        animator.Play(state);
        animator.Advance(0);
        if (animator.State() is { Length: > 0 } playing) animator.Play(state, start: (cutscene.length - time) / playing.Length);
    }
}
