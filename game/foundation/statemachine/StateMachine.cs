namespace Tavik.StateMachine;

/// Runs a character or a level element as a tree of states. One path of the tree is active and is updated in every frame.
/// States have tags. Any code may check whether a state with a certain tag is active, or request a transition to such a state.
public partial class StateMachine : Behaviour
{
    [NotStored] public State rootState = new();

    /// Set for level elements, whose machine belongs to no character.
    public bool cheapStateMachine;

    /// When set, every start begins with the state that has this tag.
    public string overrideFirstState;

    /// Only for developers to look at.
    [NotStored] public string currentStateName;

    /// The active state before the last transition. If several states were active, one inside the other, this is the innermost one.
    public State previousState { get; protected set; }
    public State currentState { get; set; }

    /// True for every tag of every active state.
    public TagTable ActiveTags { get; } = new();
    public List<string> possibleTags { get; } = new();

    internal StateListeners Listeners { get; } = new();

    public bool globalInit { get; set; }
    public bool initStateMachineAlreadyCalled { get; set; }
    public bool alreadyDoneResetStateMachine { get; set; }

    public override void OnWake()
    {
        DoItOnlyOnce();
        bool isOwned = false;
        CheckOwner(ref isOwned);
        if (!isOwned) ResetStateMachine();
    }

    // If the machine belongs to a character, the character resets and steers it.
    partial void FindOwner();
    partial void CheckOwner(ref bool isOwned);
    partial void LetComputerPlay();

    public override void OnStart() => StartStateMachine();

    public override void OnFrame() => rootState.UpdateState();

    public override void OnLateFrame() => rootState.LateUpdateState();

    public override void OnPhysicsStep()
    {
        LetComputerPlay();
        rootState.FixedUpdateState();
    }

    public override void OnDestroyed()
    {
        EndAllListening();
        rootState.OnDestroyed();
    }

    public void EndAllListening() => Listeners.EndAll();

    public bool IsStateActive(string tag) => tag is not null && ActiveTags[tag];

    /// Returns the first state in the tree that has the tag `state`.
    public State GetState(string state) => rootState.GetState(state);

    public State GetLowestActiveState(State state)
    {
        while (state.ActiveChildState is { } below) state = below;
        return state;
    }

    public string GetLowestActiveStateTag() => GetLowestActiveStateTags() is { Count: > 0 } tags ? tags[0] : null;
    public List<string> GetLowestActiveStateTags() => GetLowestActiveState(rootState).tags;
    public string GetCurrentStateName() => currentStateName;
    public string GetPreviousStateName() => previousState is null ? "" : previousState.ToString();
}
