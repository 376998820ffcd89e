namespace Tavik.StateMachine;

// A transition looks for its target in the subtree of the lowest active state, then in those of its parents, nearest first.
public partial class StateMachine
{
    readonly record struct TransitionRequest(string Tag, State State, object Param, bool IsForced);

    List<State> statesToExit = new();
    bool isLeaving;
    TransitionRequest? requestWhileLeaving;

    /// The transition runs during the call. If states are just being left, it runs right after the current transition.
    /// `forceTransition` overrides states that refuse to be left, but not a target that refuses to be entered.
    public void TransitionTo(string tagParam, object param = null, bool forceTransition = false) =>
        Move(new(tagParam, null, param, forceTransition));

    /// Goes back to the state before the last transition. Calling it twice ends where it began.
    public void TransitionToPreviousState(object param = null, bool forceTransition = false)
    {
        if (previousState is not null) Move(new(Tag, previousState, param, forceTransition));
    }

    void Move(TransitionRequest wish)
    {
        if (isLeaving)
        {
            requestWhileLeaving = wish;
            return;
        }
        if (wish.State is null && DebugParameters.LogUnknownStateTags && GetState(wish.Tag) is null)
            TavikDebug.LogUnknownStateTag($"{Object.Name}: no state has the tag \"{wish.Tag}\"", this);
        var lowest = GetLowestActiveState(rootState);
        if (!lowest.CanExitState(wish.Tag) && !wish.IsForced) return;

        var leaving = statesToExit ?? new();
        statesToExit = null;                                // a transition that begins while this one runs needs a list of its own
        var common = FindCommonState(wish, lowest, leaving);
        var first = common?.ActiveChildState ?? common;     // the first state to enter
        if (common is not null)
        {
            if (first == lowest) leaving.Add(lowest);       // the same state is left and entered again
            Leave(leaving, common);
        }
        leaving.Clear();
        statesToExit = leaving;
        if (first is null) return;

        var next = requestWhileLeaving;
        requestWhileLeaving = null;
        if (first != lowest) first.GetTransitionParam(wish.Param);
        first.Enter();
        previousState = lowest;
        if (next is { } later) Move(later);
    }

    /// Goes up from the state `lowest` to the first one that contains the requested state, and returns it.
    /// Marks the path down to the requested state, and adds the states to leave to `leaving`.
    static State FindCommonState(in TransitionRequest wish, State lowest, List<State> leaving)
    {
        bool shouldStop = false;
        for (var at = lowest; at is not null; at = at.ParentState)
        {
            bool found = wish.State is null
                ? at.ActivateStateType(wish.Tag, ref shouldStop, wish.Param)
                : at.ActivateStateType(wish.State, ref shouldStop, wish.Param);
            if (found) return at;
            if (shouldStop || wish.State is null && !at.CanExitState(wish.Tag) && !wish.IsForced) return null;
            leaving.Add(at);
        }
        return null;
    }

    void Leave(List<State> states, State common)
    {
        isLeaving = true;
        foreach (var state in states)
        {
            if (state != common)
            {
                if (state.ParentState != common) state.ParentState.ActiveChildState = null;
                state.isActive = false;
            }
            try { state.Exit(); }
            catch (Exception error) { TavikDebug.DebugLogError("Error occured when we try to exit state : " + error.Message + " | " + error.StackTrace); }
            Listeners.EndOnExitOf(state);                   // also if `Exit` threw, or didn't call its base method
        }
        isLeaving = false;
    }
}
