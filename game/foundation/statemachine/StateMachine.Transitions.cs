namespace Tavik.StateMachine;

// A transition looks for its target below the lowest active state, then below each state above that one, nearest first.
public partial class StateMachine
{
    List<State> statesToExit = new();
    bool isLeaving;
    Action requestedWhileLeaving;

    /// Runs at once, inside the call; asked for while states are being left, right after the running transition.
    /// Force overrides states that refuse to be left, but not a target that refuses to be entered.
    public void TransitionTo(string tagParam, object param = null, bool forceTransition = false)
    {
        if (isLeaving) Postpone(tagParam, param, forceTransition);
        else Move(tagParam, null, param, forceTransition);
    }

    /// Two calls in a row go back and forth.
    public void TransitionToPreviousState(object param = null, bool forceTransition = false)
    {
        if (isLeaving) requestedWhileLeaving = () => TransitionToPreviousState(param, forceTransition);
        else if (previousState is not null) Move(Tag, previousState, param, forceTransition);
    }

    void Postpone(string tag, object param, bool force) => requestedWhileLeaving = () => TransitionTo(tag, param, force);

    void Move(string tag, State wanted, object param, bool force)
    {
        var lowest = GetLowestActiveState(rootState);
        if (!lowest.CanExitState(tag) && !force) return;

        var leaving = statesToExit ?? new();
        statesToExit = null;                    // a hook may begin a transition of its own
        bool shouldStop = false;
        for (var at = lowest; at is not null; at = at.ParentState)
        {
            bool found = wanted is null ? at.ActivateStateType(tag, ref shouldStop, param) : at.ActivateStateType(wanted, ref shouldStop, param);
            if (found)
            {
                Leave(leaving, at);
                previousState = lowest;
                leaving.Clear();
                statesToExit = leaving;
                Enter(at, lowest, param);
                return;
            }
            if (shouldStop || wanted is null && !at.CanExitState(tag) && !force) break;
            leaving.Add(at);
        }
        leaving.Clear();
        statesToExit = leaving;
    }

    void Leave(List<State> states, State common)
    {
        isLeaving = true;
        foreach (var state in states)
        {
            if (state.ParentState != common) state.ParentState.ActiveChildState = null;
            state.isActive = false;
            try { state.Exit(); }
            catch (Exception error) { TavikDebug.DebugLogError("Error occured when we try to exit state : " + error.Message + " | " + error.StackTrace); }
        }
        isLeaving = false;
    }

    void Enter(State common, State lowest, object param)
    {
        var next = requestedWhileLeaving;
        requestedWhileLeaving = null;
        if (common.ActiveChildState is { } first)
        {
            first.GetTransitionParam(param);
            first.Enter();
        }
        else if (common == lowest)
        {
            common.Exit();
            common.Enter();
        }
        else
        {
            common.GetTransitionParam(param);
            common.Enter();
        }
        next?.Invoke();
    }
}
