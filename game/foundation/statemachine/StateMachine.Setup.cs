namespace Tavik.StateMachine;

// Builds the tree of states, starts the machine, and makes it ready to start again.
public partial class StateMachine
{
    /// Override this to build the tree, after calling the base method.
    public virtual void DoItOnlyOnce()
    {
        globalInit = false;
        GlobalInit();
    }

    public virtual void GlobalInit()
    {
        if (globalInit) return;
        if (!cheapStateMachine) FindOwner();
        globalInit = true;
        rootState ??= new();
        rootState.StateMachine = this;
    }

    /// Makes the machine ready to start again. It doesn't call `Exit` on any state.
    public virtual void ResetStateMachine()
    {
        if (!globalInit) DoItOnlyOnce();
        initStateMachineAlreadyCalled = false;
        ClearTags();
        EndAllListening();
    }

    public virtual void StartStateMachine() { }

    /// From now on, every start begins with the state that has this tag.
    public void ForceStart(string overrideFirstState)
    {
        this.overrideFirstState = overrideFirstState;
        StartStateMachine();
    }

    protected virtual void InitStateMachine(string tag, object param = null)
    {
        if (!alreadyDoneResetStateMachine)
        {
            var additional = Get<AdditionalStates>();
            if (additional != null) additional.AddNewStates(this);
            alreadyDoneResetStateMachine = true;
        }
        if (initStateMachineAlreadyCalled) return;
        if (!string.IsNullOrEmpty(overrideFirstState)) tag = overrideFirstState;
        initStateMachineAlreadyCalled = true;
        InitStates();
        StartAt(tag, param);
        rootState.Enter();
        FillTags(rootState);
        possibleTags.Clear();
        possibleTags.AddRange(ActiveTags.Keys);
    }

    /// Begins with the first state of exactly that type.
    protected virtual void InitStateMachine<T>(object param = null) where T : State
    {
        if (initStateMachineAlreadyCalled) return;
        initStateMachineAlreadyCalled = true;
        InitStates();
        bool shouldStop = false;
        if (string.IsNullOrEmpty(overrideFirstState)) rootState.ActivateStateType<T>(ref shouldStop, param);
        else StartAt(overrideFirstState, param);
        rootState.Enter();
    }

    void InitStates()
    {
        previousState = null;
        rootState.ClearActivePath();
        rootState.InitAll();
    }

    void StartAt(string tag, object param)
    {
        if (!string.IsNullOrEmpty(tag) && GetState(tag) is null) TavikDebug.DebugLogError($"{Object.Name} can't start in \"{tag}\": none of its states carries this tag");
        bool shouldStop = false;
        rootState.ActivateStateType(tag, ref shouldStop, param);
    }

    /// Adds every tag of the subtree to `ActiveTags`.
    public void FillTags(State state)
    {
        foreach (var tag in state.tags) _ = ActiveTags[tag];
        foreach (var child in state.Childstates) FillTags(child);
    }

    public void ClearTags()
    {
        foreach (var tag in ActiveTags.Keys) ActiveTags[tag] = false;
    }
}
