namespace Brondelix.Engine;

// How it goes from state to state. While a hook of one of its actions runs, an event only says where to go next: the hook
// ends first, then all who had entered leave, then others enter. From anywhere else an event acts within the call.
public partial class ScriptMachine
{
    /// What a state says when all its actions have finished.
    public const string Finished = "FINISHED";

    const int MostEntriesAFrame = 500;          // more is a circle

    enum Hook { Wake, Enter, Frame, Exit, Stop }

    ScriptState? state;                         // where it is, or will go on when it is switched on again
    ScriptState? next;                          // where the first event that had an answer leads
    bool isInHook;
    int entries, entriesInFrame;                // and the frame for which they are counted
    Routine frames;

    /// Changes whenever a state is entered or left: whoever has called a hook sees that the script has gone on without him.
    internal int Visit { get; private set; }

    /// Where it is; empty before it first begins.
    public string StateName => state?.name ?? "";

    /// Something has happened. Answers whether the script leaves its state for it.
    public bool Send(string? happening)
    {
        if (!hasBegun) Start();
        bool isAnswered = Hear(happening);
        if (!isInHook) FollowEvents();
        return isAnswered;
    }

    bool Hear(string? happening)
    {
        if (!IsRunning || next is not null || state is null || string.IsNullOrEmpty(happening) || !state.transitions.TryGetValue(happening, out string? to)) return false;
        foreach (var each in states)
            if (each.name == to) next = each;
        return next is not null;
    }

    void FollowEvents()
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

    // Where a script goes on after a break, those that had finished stay out.
    void Enter()
    {
        if (state is null || GoesInCircles()) return;
        int mine = ++Visit;
        foreach (var action in state.actions)
        {
            if (action.HasFinished) continue;
            action.HasEntered = action.IsLooking = true;
            Call(action, Hook.Enter);
            if (Visit != mine || next is not null) return;
        }
        HearOfFinish();
        if (next is null && state.IsLooking) Look();
    }

    void Leave()
    {
        int mine = ++Visit;
        if (state is null) return;
        foreach (var action in state.actions)
        {
            if (!action.HasEntered) continue;
            action.HasEntered = false;
            action.StopRoutine();
            Call(action, Hook.Exit);
            if (Visit != mine) return;          // it has switched the script off, and with that the others have left
        }
    }

    bool GoesInCircles()
    {
        if (entriesInFrame != Clock.Frame) (entriesInFrame, entries) = (Clock.Frame, 0);
        if (++entries <= MostEntriesAFrame) return false;
        Log.Write(LogLevel.Error, this, "The script of {0} goes in circles without a frame between, last into \"{1}\": it is stopped", Name, StateName);
        Stop();
        return true;
    }

    void HearOfFinish()
    {
        if (state is { HasFinished: true }) Hear(Finished);
    }

    /// An action has finished. Within a hook, the state hears of it once that has ended.
    internal void FollowFinish()
    {
        if (isInHook) return;
        HearOfFinish();
        FollowEvents();
    }

    /// It gets frames only while an action has something to look at.
    internal void Look()
    {
        if (IsRunning && !frames.IsRunning) frames = Run(Frames());
    }

    IEnumerator<Wait> Frames()
    {
        do
        {
            yield return Wait.NextFrame;
            Frame();
        }
        while (state!.IsLooking);
    }

    void Frame()
    {
        int mine = Visit;
        foreach (var action in state!.actions)
        {
            if (!action.Looks) continue;
            Call(action, Hook.Frame);
            if (Visit != mine || next is not null) break;
        }
        if (Visit == mine) HearOfFinish();
        FollowEvents();
    }

    void Call(ScriptAction action, Hook hook)
    {
        var (host, wasInHook) = (Running.Enter(this), isInHook);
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
        Running.Leave(host);
    }
}
