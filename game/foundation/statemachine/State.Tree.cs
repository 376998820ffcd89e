namespace Tavik.StateMachine;

// Builds the tree of states. `AddChild` looks for the new state's tag in this state and everything below it.
// If a state there already has the tag, the new state replaces that state.
public partial class State
{
    public void AddChild(State state, string tag)
    {
        if (!state.tags.Contains(tag)) state.tags.Add(tag);
        if (!ReplaceStateWithTag(tag, state, state.tags)) Append(state);
    }

    /// Replaces the first state that carries any of the tags.
    public void AddChild(State state, List<string> tags)
    {
        if (ReplaceStateWithTag(tags, state)) return;
        state.tags = tags;
        Append(state);
    }

    public void AddChildAndClear(State state, string tag)
    {
        AddChild(state, tag);
        state.ClearChilds();
    }

    public void AddChildAndClear(State state, List<string> tags)
    {
        AddChild(state, tags);
        state.ClearChilds();
    }

    public void ClearChilds() => childstates.Clear();

    public bool ReplaceStateWithTag(string tag, State newState, List<string> newTags)
    {
        if (ParentState is not null && HasTag(tag))
        {
            ReplaceState(newState, newTags);
            return true;
        }
        foreach (var child in childstates)
            if (child.ReplaceStateWithTag(tag, newState, newTags)) return true;
        return false;
    }

    public bool ReplaceStateWithTag(List<string> newTags, State newState)
    {
        if (ParentState is not null && newTags.Exists(HasTag))
        {
            ReplaceState(newState, newTags);
            return true;
        }
        foreach (var child in childstates)
            if (child.ReplaceStateWithTag(newTags, newState)) return true;
        return false;
    }

    /// The new state inherits the children and becomes the last of its siblings, so it is found last.
    public void ReplaceState(State newState, List<string> newTags)
    {
        var parent = ParentState;
        newState.tags = newTags;
        if (newState != this)
        {
            newState.ParentState?.childstates.Remove(newState);     // a state can only have one parent
            (newState.childstates, childstates) = (childstates, new());
            foreach (var child in newState.childstates) child.ParentState = newState;
            if (StateMachine != null) StateMachine.Listeners.EndAllOf(this);
        }
        parent.childstates.Remove(this);
        parent.Append(newState);
        if (parent.activeChildState == this) parent.ActiveChildState = newState;
    }

    void Append(State state)
    {
        if (state.ParentState is { } before) before.childstates.Remove(state);
        state.ParentState = this;
        state.StateMachine = StateMachine;
        childstates.Add(state);
    }

    /// Takes this state and all below it out of the tree.
    public void RemoveState()
    {
        while (childstates.Count > 0) childstates[0].RemoveState();
        if (ParentState.activeChildState == this) ParentState.ActiveChildState = null;
        if (StateMachine != null)
        {
            if (isActive) SetTagsActive(false);
            StateMachine.Listeners.EndAllOf(this);
        }
        isActive = false;
        ParentState.childstates.Remove(this);
        ParentState = null;
    }
}
