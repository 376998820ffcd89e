namespace Tavik.StateMachine;

// Methods for states to override. Most base methods also run the active child's, so call them when that should happen.
public partial class State
{
    /// Runs at every start of the machine, before any state is entered.
    public virtual void Init() { }

    public virtual void Enter()
    {
        if (isActive && hasActiveChild)
        {
            try { activeChildState.Enter(); }
            catch (Exception error) { TavikDebug.DebugLogError("Error occured during state Enter : " + error.Message + " | " + error.StackTrace); }
        }
        if (isActive) SetTagsActive(true); // unless the child has already started another transition, which left this state
    }

    public virtual void Exit()
    {
        if (isActive && hasActiveChild) activeChildState.Exit();
        SetTagsActive(false);
        StateMachine.Listeners.EndOnExitOf(this);
    }

    void SetTagsActive(bool active)
    {
        foreach (var tag in tags) StateMachine.ActiveTags[tag] = active;
        timeSinceInState = 0;
    }

    /// Runs in each drawn frame.
    public virtual void UpdateState()
    {
        if (!isActive) return;
        if (hasActiveChild) activeChildState.UpdateState();
        if (isActive) timeSinceInState += Clock.Delta;
    }

    /// Runs in each physics step.
    public virtual void FixedUpdateState()
    {
        if (isActive && hasActiveChild) activeChildState.FixedUpdateState();
    }

    /// Runs after all frame updates.
    public virtual void LateUpdateState()
    {
        if (isActive && hasActiveChild) activeChildState.LateUpdateState();
    }

    /// For a hero played by the computer: writes its inputs in each physics step, before `FixedUpdateState`.
    public virtual void FixedUpdatePlayerIAState()
    {
        if (isActive && hasActiveChild) activeChildState.FixedUpdatePlayerIAState();
    }

    public virtual void ReceiveMessage(Enum enumValue, ref bool value) { }
    public virtual void ReceiveMessage(Enum enumValue, ref object value) { }
    public virtual void ReceiveMessage(Enum enumValue, object value) { }

    /// Whether this state, or a state below it, may be entered.
    public virtual bool TransitionOverride(string tag) => true;

    /// Whether this state may be left for the one with this tag. If it refuses, everything below it stays active too.
    public virtual bool CanExitState(string nextStateTag) => ParentState is null || ParentState.CanExitState(nextStateTag);

    /// Receives the value passed to the transition. It may be called twice.
    public virtual void GetTransitionParam(object param)
    {
        if (isActive && hasActiveChild) activeChildState.GetTransitionParam(param);
    }

    /// Runs when the machine is destroyed, for every state, active or not.
    public virtual void OnDestroyed()
    {
        foreach (var child in childstates) child?.OnDestroyed();
    }

    /// Runs when editing tools check the tree.
    public virtual void OnValidate()
    {
        foreach (var child in childstates) child?.OnValidate();
    }

    /// Clears the active path of the last run: a reset doesn't call `Exit`, so it is still marked.
    internal void ClearActivePath()
    {
        (isActive, ActiveChildState, timeSinceInState) = (false, null, 0);
        foreach (var child in childstates) child.ClearActivePath();
    }

    public void InitAll()
    {
        isInInit = true;
        try { Init(); }
        catch (Exception error) { TavikDebug.DebugLogError("Error occured during state Init : " + error.Message + " | " + error.StackTrace); }
        isInInit = false;
        for (int i = 0; i < childstates.Count; i++) childstates[i].InitAll();
    }
}
