namespace ScriptActions;

/// Lets a thing finish its current animation, and then plays another.
public class PlayAnimatorStateAtEndOfAnim : AnimatorAction
{
    const float ClipEnd = 0.99f;                                // share of the animation after which it counts as ended

    public string stateToPlay = "";                             // empty: only waits
    public ScriptVariable<float> playAtTime = 0f;               // where the animation starts, as a share of its length

    protected override string PlayedState => stateToPlay;

    public override void OnEnter()
    {
        if (FindAnimator().Is(out var animator) && (stateToPlay == "" || animator.HasState(stateToPlay, 0))) RunUntilScriptEnds(Play(animator));
    }

    IEnumerator<Wait> Play(Animator animator)
    {
        int before = animator.State().Hash;
        do yield return Wait.NextFrame;
        while (animator != null && (!IsShown(animator) || !IsOver(animator.State(), before)));
        if (animator == null) yield break;

        if (stateToPlay != "") animator.Play(stateToPlay, 0, playAtTime.value);
        Finish();
        if (stateToPlay == "" || string.IsNullOrEmpty(animationEndedEvent.name)) yield break;

        do yield return Wait.NextFrame;
        while (animator != null && !animator.State().IsName(stateToPlay));
        do yield return Wait.NextFrame;
        while (animator != null && (!IsShown(animator) || animator.State() is var now && now.IsName(stateToPlay) && now.NormalizedTime < 1));
        if (animator != null) Send(animationEndedEvent);
    }

    static bool IsOver(StateInfo now, int before) => now.Hash != before || (now.Loops ? now.NormalizedTime % 1 : now.NormalizedTime) >= ClipEnd;
}
