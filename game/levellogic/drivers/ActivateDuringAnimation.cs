/// Sits on a state of an animator. Switches activables when the animator enters that state, blends out of it and leaves it.
/// An animation graph can't name objects of a level, so the lists below may hold templates instead.
/// A template stands for the activable of the same type and alias, on the animator's object or below it in the hierarchy.
public class ActivateDuringAnimation : StateCallback
{
    const float BlendOutShare = 0.5f;               // share of the state's length that must have played before a blend counts as leading out of the state

    public AnimationEventHandlerType type;
    public Activable[] OnEnterToActivate = [], OnEnterToDesactivate = [];
    public Activable[] OnTransitionInToActivate = [], OnTransitionInToDesactivate = [];     // in spite of their names, switched when the state blends out, just after the lists on the next line
    public Activable[] OnTransitionToActivate = [], OnTransitionToDesactivate = [];
    public Activable[] OnExitToActivate = [], OnExitToDesactivate = [];

    bool transitionDone;

    public override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        transitionDone = false;
        SwitchActivables(animator, OnEnterToActivate, OnEnterToDesactivate);
    }

    public override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (transitionDone || !animator.IsInTransition(layer) || state.NormalizedTime <= BlendOutShare) return;
        transitionDone = true;
        SwitchActivables(animator, OnTransitionToActivate, OnTransitionToDesactivate);
        SwitchActivables(animator, OnTransitionInToActivate, OnTransitionInToDesactivate);
    }

    public override void OnStateExit(Animator animator, StateInfo state, int layer) => SwitchActivables(animator, OnExitToActivate, OnExitToDesactivate);

    static void SwitchActivables(Animator animator, Activable[] on, Activable[] off)
    {
        foreach (var each in on) Activable.Set(ResolveTemplate(each, animator), true);
        foreach (var each in off) Activable.Set(ResolveTemplate(each, animator), false);
    }

    static Activable ResolveTemplate(Activable entry, Animator animator) => entry == null || !entry.Object.IsTemplate ? entry
        : Array.Find(animator.Object.GetAllBelow<Activable>(true), each => each.GetType() == entry.GetType() && each.Alias == entry.Alias);
}
