namespace Tavik.StateMachine;

// Marks the path to the state that is to be entered. Nothing is entered or left here.
public partial class State
{
    readonly record struct Target(string Tag, State State, Type Type);

    /// Returns false if no state has this tag, or if the state or one of its parents refuses.
    /// If the state itself refuses, `shouldStop` becomes true, and no other state is tried.
    public bool ActivateStateType(string tag, ref bool shouldStop, object param) => Activate(new(tag, null, null), ref shouldStop, param);

    public bool ActivateStateType(State newState, ref bool shouldStop, object param) => Activate(new("", newState, null), ref shouldStop, param);

    /// Looks for the first state of exactly this type, and marks the path to it.
    public bool ActivateStateType<T>(ref bool shouldStop, object param) where T : State => Activate(new("", null, typeof(T)), ref shouldStop, param);

    bool Activate(in Target target, ref bool shouldStop, object param)
    {
        bool isTarget = target.State == this || target.Type == GetType() || HasTag(target.Tag);
        if (!TransitionOverride(target.Tag))
        {
            shouldStop |= isTarget;
            return false;
        }
        if (isTarget)
        {
            if (target.Type is null) GetTransitionParam(param);
            ActiveChildState = null;                // forgets which child state was active last time
            return isActive = true;
        }
        foreach (var child in childstates)
        {
            if (child.Activate(target, ref shouldStop, param))
            {
                ActiveChildState = child;
                return isActive = true;
            }
            if (shouldStop) return false;
        }
        return false;
    }
}
