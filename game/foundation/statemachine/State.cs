namespace Tavik.StateMachine;

/// One thing a character or a level element can be doing, found and entered by its tags.
/// States form a tree; one path from the root downward is active at a time.
public partial class State
{
    List<State> childstates = new();
    State activeChildState;
    bool hasActiveChild;                // a plain bool, because every frame checks it

    public StateMachine StateMachine { get; internal set; }

    /// The states directly below this one. Searches go through them in the order of this list.
    public List<State> Childstates => childstates;

    public State ParentState { get; private set; }

    public State ActiveChildState
    {
        get => activeChildState;
        set
        {
            activeChildState = value;
            hasActiveChild = value is not null;
        }
    }

    /// Whether the state is on the active path.
    public bool isActive { get; set; }

    public List<string> tags { get; private set; } = new();

    /// Seconds since the state was last entered.
    public float timeSinceInState { get; set; }

    /// Whether editing tools show its children.
    public bool showChilds { get; set; }

    bool HasTag(string tag) => !string.IsNullOrEmpty(tag) && tags.Contains(tag);

    /// The first state of this subtree that carries the tag.
    public State GetState(string tag)
    {
        if (HasTag(tag)) return this;
        foreach (var child in childstates)
            if (child.GetState(tag) is { } found) return found;
        return null;
    }

    public T GetState<T>() where T : class
    {
        if (this is T wanted) return wanted;
        foreach (var child in childstates)
            if (child.GetState<T>() is { } found) return found;
        return null;
    }

    /// Whether a state of exactly that type lies on the active path from here down.
    public bool IsStateActive<T>() where T : State
    {
        for (var at = this; at is not null; at = at.activeChildState)
            if (at.GetType() == typeof(T)) return true;
        return false;
    }
}
