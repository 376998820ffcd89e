namespace Tavik.StateMachine;

// What happens in a state, in order. Derived states call the base where their active child should have its turn.
public partial class State
{
    /// At every start of the machine, before any state is entered.
    public virtual void Init() { }

    public virtual void Enter()
    {
        if (isActive && hasActiveChild)
        {
            try { activeChildState.Enter(); }
            catch (Exception error) { TavikDebug.DebugLogError("Error occured during state Enter : " + error.Message + " | " + error.StackTrace); }
        }
        if (isActive) Mark(true);       // the child may have led elsewhere at once
    }

    public virtual void Exit()
    {
        if (isActive && hasActiveChild) activeChildState.Exit();
        Mark(false);
        StateMachine.Listeners.EndWithExit(this);
    }

    void Mark(bool active)
    {
        foreach (var tag in tags) StateMachine.ActiveTags[tag] = active;
        timeSinceInState = 0;
    }

    /// Each drawn frame.
    public virtual void UpdateState()
    {
        if (!isActive) return;
        if (hasActiveChild) activeChildState.UpdateState();
        if (isActive) timeSinceInState += Clock.Delta;
    }

    /// Each physics step.
    public virtual void FixedUpdateState()
    {
        if (isActive && hasActiveChild) activeChildState.FixedUpdateState();
    }

    /// After all frame updates.
    public virtual void LateUpdateState()
    {
        if (isActive && hasActiveChild) activeChildState.LateUpdateState();
    }

    /// Each physics step of a hero that the computer plays, before `FixedUpdateState`: it writes its inputs here.
    public virtual void FixedUpdatePlayerIAState()
    {
        if (isActive && hasActiveChild) activeChildState.FixedUpdatePlayerIAState();
    }

    public virtual void ReceiveMessage(Enum enumValue, ref bool value) { }
    public virtual void ReceiveMessage(Enum enumValue, ref object value) { }
    public virtual void ReceiveMessage(Enum enumValue, object value) { }

    /// Whether the state accepts being entered, or searched through for a state below it.
    public virtual bool TransitionOverride(string tag) => true;

    /// Whether the state may be left for the one that carries the tag. One that refuses keeps everything below it in too.
    public virtual bool CanExitState(string nextStateTag) => ParentState is null || ParentState.CanExitState(nextStateTag);

    /// What the caller of the transition hands over; it may come twice.
    public virtual void GetTransitionParam(object param)
    {
        if (isActive && hasActiveChild) activeChildState.GetTransitionParam(param);
    }

    /// The machine is destroyed. It reaches every state, active or not.
    public virtual void OnDestroyed()
    {
        foreach (var child in childstates) child?.OnDestroyed();
    }

    /// Editing tools check the tree.
    public virtual void OnValidate()
    {
        foreach (var child in childstates) child?.OnValidate();
    }

    /// A reset leaves no state, so the path of the last run is still marked.
    internal void ForgetLastRun()
    {
        (isActive, ActiveChildState, timeSinceInState) = (false, null, 0);
        foreach (var child in childstates) child.ForgetLastRun();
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
