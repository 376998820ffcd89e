namespace Brondelix.Engine;

/// Makes a character act: plays a state of its animator.
public class CutsceneAnimation : CutsceneEvent
{
    public Animator? animator;
    public string state = "";
    public float fade;                         // seconds

    public override void Trigger()
    {
        if (animator != null) animator.CrossFade(state, fade);
    }

    /// Jumps to where the state would be at the end of the cutscene, without the clip's events in between, such as steps and blows.
    public override void TriggerWhenSkipped()
    {
        if (animator == null || Cutscene is not { } cutscene) return;
        animator.Play(state);
        animator.Advance(0);
        if (animator.State() is { Length: > 0 } playing) animator.Play(state, start: (cutscene.length - time) / playing.Length);
    }
}
