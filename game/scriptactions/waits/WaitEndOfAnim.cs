namespace ScriptActions;

/// Waits until a thing's animation has ended, or has run once if it repeats.
public class WaitEndOfAnim : AnimatorAction
{
    const float EndTolerance = 0.01f;                           // share of the animation's length: this close to its end, or just after it has begun again, the animation counts as ended

    public override void OnEnter()
    {
        if (FindAnimator().Is(out var animator)) RunUntilScriptEnds(SendEventAtEnd(animator));
        else Finish();
    }

    IEnumerator<Wait> SendEventAtEnd(Animator animator)
    {
        int before = animator.State().Hash;
        do yield return Wait.NextFrame;
        while (animator != null && (!IsShown(animator) || !IsOver(animator.State(), before)));
        if (animator != null) Send(animationEndedEvent);
    }

    static bool IsOver(StateInfo now, int before) => now.Hash != before || now.NormalizedTime % 1 is >= 1 - EndTolerance or < EndTolerance;
}
