/// Blends a layer of the animator in or out when a state begins or ends.
public class ChangeLayerWeight : StateCallback
{
    const float ExitBlendStart = 0.25f;                           // share of the state's length that must have played before a transition counts as leaving the state

    public bool applyOnExit = true, applyOnTransitionOut, applyOnStart;
    public int layer;
    public float value;
    public float changingWeightDuration = 1;                      // seconds

    [NotStored] public AnimationEventsHandler animEH;             // runs the blend, which may outlast the state
    [NotStored] public bool done;

    public override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        done = false;
        animEH = animator.Get<AnimationEventsHandler>();
        if (applyOnStart) StartBlend(animator);
    }

    public override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (done || !applyOnTransitionOut || !animator.IsInTransition(layer) || state.NormalizedTime <= ExitBlendStart) return;
        done = true;
        animEH = animator.Get<AnimationEventsHandler>();
        StartBlend(animator);
    }

    public override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        if (applyOnExit) StartBlend(animator);
    }

    void StartBlend(Animator animator)
    {
        if (animEH != null) animEH.Run(TavikAnimation.ChangeLayerWeight(animator, layer, value, changingWeightDuration));
    }
}
