/// Calls methods of the character's event handler by name when its animator enters, leaves or blends a state.
public class EnterExitCall : StateCallback
{
    public AnimationEventHandlerType type;
    public string[] OnEnterCalls = [];
    public string[] OnTransitionInCalls = [];                     // called once, while the state blends in
    public string[] OnTransitionCalls = [];                       // called once, while the state blends out
    public string[] OnExitCalls = [];
    public string[] DuringTransitionCalls = [];                   // called in every frame of a blend

    [NotStored] public AnimationEventCatcher animEC;
    [NotStored] public AnimationEventsHandler animEH;
    [NotStored] public AnimationEventsHandlerLight animEHL;
    [NotStored] public bool[] OnTransitionCallsDone, OnTransitionCallsInDone;

    public override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        if (!FindSink(animator, out var sink)) return;
        Array.Clear(OnTransitionCallsDone);
        Array.Clear(OnTransitionCallsInDone);
        CallAll(sink, OnEnterCalls);
    }

    public override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (!animator.IsInTransition(layer) || !FindSink(animator, out var sink)) return;
        if (state.NormalizedTime > 0.5f) CallOnce(sink, OnTransitionCalls, OnTransitionCallsDone);
        if (state.NormalizedTime < 0.5f) CallOnce(sink, OnTransitionInCalls, OnTransitionCallsInDone);
        CallAll(sink, DuringTransitionCalls);
    }

    public override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        if (FindSink(animator, out var sink)) CallAll(sink, OnExitCalls);
    }

    bool FindSink(Animator animator, out Component sink)
    {
        OnTransitionCallsDone ??= new bool[OnTransitionCalls.Length];
        OnTransitionCallsInDone ??= new bool[OnTransitionInCalls.Length];
        if (animEH == null && animEC == null && animEHL == null)
        {
            if (type == AnimationEventHandlerType.AnimationEventsHandler) animEH = animator.Get<AnimationEventsHandler>();
            else if (type == AnimationEventHandlerType.AnimationEventsCatcher) animEC = animator.Get<AnimationEventCatcher>();
            else animEHL = animator.Get<AnimationEventsHandlerLight>();
        }
        sink = animEH != null ? animEH : animEC != null ? animEC : animEHL;
        return sink != null;
    }

    static void CallOnce(Component sink, string[] names, bool[] done)
    {
        for (int i = 0; i < names.Length; i++)
        {
            if (done[i]) continue;
            done[i] = true;
            Members.TryCall(sink, names[i]);
        }
    }

    static void CallAll(Component sink, string[] names)
    {
        foreach (string name in names) Members.TryCall(sink, name);
    }
}
