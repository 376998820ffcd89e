namespace ScriptActions;

/// Plays an animation on a thing.
public class PlayAnimatorState : AnimatorAction
{
    const float ClipEnd = 0.98f;                                // share of the animation after which it counts as ended

    public float blend;                                         // time to blend into the animation, as a share of the previous animation's length; 0: at once
    [Needed] public string stateToPlay = "";
    public int layer = -1;                                      // -1: any
    public ScriptVariable<float> playAtTime = new();            // where the animation starts, as a share of its length

    protected override string PlayedState => stateToPlay;

    public override void OnEnter()
    {
        if (FindAnimator().Is(out var animator))
        {
            if (!animator.PlayState(stateToPlay, blend, layer, playAtTime.value)) LogProblem($"{animator.Name} , but the animator does not have the state : {stateToPlay}");
            else RunUntilScriptEnds(SendEventAtEnd(animator));
        }
        Finish();
    }

    IEnumerator<Wait> SendEventAtEnd(Animator animator)
    {
        yield return Wait.NextFrame;
        for (bool hasBegun = false; IsShown(animator);)
        {
            float? played = ProgressOf(animator);
            if (hasBegun && played is null or >= ClipEnd) break;
            hasBegun |= played is not null;
            yield return Wait.NextFrame;
        }
        Send(animationEndedEvent);
    }

    float? ProgressOf(Animator animator)
    {
        for (int i = 0; i < animator.LayerCount; i++)
            if (animator.State(i) is var state && state.IsName(stateToPlay)) return state.NormalizedTime;
        return null;
    }
}
