namespace Brondelix.Engine;

// How a script moves from state to state. While a hook of an action runs, an event only decides where to go next: the hook
// ends first, then all entered actions leave, then those of the next state enter. While no hook runs, an event acts at once.
public partial class ScriptMachine
{
    /// The event that a state sends when all its actions have finished.
    public const string Finished = "FINISHED";

    const int MostEntriesAFrame = 500;          // states entered in one frame; more means an endless circle

    enum Hook { Wake, Enter, Frame, Exit, Stop }

    ScriptState? state;                         // the current state, in which a script that was switched off may continue
    ScriptState? next;                          // the state to which the first matching event leads
    bool isInHook;
    int entryCount, entriesFrame;               // states entered in a frame, and that frame's number
    Routine frames;

    /// Changes whenever a state is entered or left, so that the caller of a hook notices when the script has moved on.
    internal int VisitNumber { get; private set; }

    /// The current state's name; empty before the script first starts.
    public string StateName => state?.name ?? "";

    /// Sends an event to the script. Returns whether the event makes the script leave its state.
    public bool Send(string? happening)
    {
        if (!hasBegun) Start();
        bool isAnswered = HandleEvent(happening);
        if (!isInHook) FollowTransitions();
        return isAnswered;
    }

    bool HandleEvent(string? happening)
    {
        if (!IsRunning || next is not null || state is null || string.IsNullOrEmpty(happening) || !state.transitions.TryGetValue(happening, out string? to)) return false;
        foreach (var each in states)
            if (each.name == to) next = each;
        return next is not null;
    }

    void FollowTransitions()
    {
        while (next is { } to)
        {
            Leave();
            if (next != to) return;             // an exit has switched the script off
            MoveTo(to);
            Enter();
        }
    }

    void MoveTo(ScriptState to)
    {
        (state, next) = (to, null);
        foreach (var action in to.actions) action.HasFinished = false;
    }

    // When a script continues after a break, actions that had finished aren't entered again.
    void Enter()
    {
        if (state is null || StopIfCircling()) return;
        int mine = ++VisitNumber;
        foreach (var action in state.actions)
        {
            if (action.HasFinished) continue;
            action.HasEntered = action.IsFrameHookOn = true;
            Call(action, Hook.Enter);
            if (VisitNumber != mine || next is not null) return;
        }
        HandleFinish();
        if (next is null && state.RunsEachFrame) StartFrameCalls();
    }

    void Leave()
    {
        int mine = ++VisitNumber;
        if (state is null) return;
        foreach (var action in state.actions)
        {
            if (!action.HasEntered) continue;
            action.HasEntered = false;
            action.StopRoutine();
            Call(action, Hook.Exit);
            if (VisitNumber != mine) return;    // the hook has switched the script off, and `Hook.Exit` has already been called for all actions
        }
    }

    bool StopIfCircling()
    {
        if (entriesFrame != Clock.Frame) (entriesFrame, entryCount) = (Clock.Frame, 0);
        if (++entryCount <= MostEntriesAFrame) return false;
        Log.Write(LogLevel.Error, this, "The script of {0} goes in circles within a single frame, last to \"{1}\", and was stopped: let one of these states wait", Name, StateName);
        Stop();
        return true;
    }

    void HandleFinish()
    {
        if (state is { HasFinished: true }) HandleEvent(Finished);
    }

    /// Called when an action has finished. During a hook, the state reacts only after the hook has ended.
    internal void OnActionFinished()
    {
        if (isInHook) return;
        HandleFinish();
        FollowTransitions();
    }

    /// Starts calling the actions each frame. This ends once none of them needs frames any more.
    internal void StartFrameCalls()
    {
        if (IsRunning && !frames.IsRunning) frames = Run(RunFrames());
    }

    IEnumerator<Wait> RunFrames()
    {
        do
        {
            yield return Wait.NextFrame;
            RunFrame();
        }
        while (state!.RunsEachFrame);
    }

    void RunFrame()
    {
        int mine = VisitNumber;
        foreach (var action in state!.actions)
        {
            if (!action.RunsEachFrame) continue;
            Call(action, Hook.Frame);
            if (VisitNumber != mine || next is not null) break;
        }
        if (VisitNumber == mine) HandleFinish();
        FollowTransitions();
    }

    void Call(ScriptAction action, Hook hook)
    {
        var (host, wasInHook) = (HookContext.Enter(this), isInHook);
        isInHook = true;
        try
        {
            switch (hook)
            {
                case Hook.Wake: action.OnWake(); break;
                case Hook.Enter: action.OnEnter(); break;
                case Hook.Frame: action.OnFrame(); break;
                case Hook.Exit: action.OnExit(); break;
                case Hook.Stop: action.OnStop(); break;
            }
        }
        catch (Exception error) { Log.Write(LogLevel.Error, this, "In the state \"{0}\" of {1}: {2}", StateName, Name, error); }
        isInHook = wasInHook;
        HookContext.Leave(host);
    }
}
