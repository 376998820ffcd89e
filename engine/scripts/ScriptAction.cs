namespace Brondelix.Engine;

/// One thing that a script does while it is in a state. Public fields are its parameters. All other fields are its memory: it lasts
/// from one visit to the next, so `OnEnter` must reset whatever should start fresh.
public abstract class ScriptAction
{
    Routine routine, scriptRoutine;
    internal bool HasEntered, HasFinished, IsFrameHookOn;

    public ScriptMachine Machine { get; internal set; } = null!;

    public SceneObject Object => Machine.Object;

    /// Called once, before the script first starts.
    public virtual void OnWake() { }

    /// Called each time the state is entered, in the order of its actions. When a script continues after it was switched off, finished actions are left out.
    public virtual void OnEnter() { }

    /// Called each frame, until the action has finished or switches `RunsEachFrame` off.
    public virtual void OnFrame() => RunsEachFrame = false;

    /// Called when the state is left, whether the action has finished or not.
    public virtual void OnExit() { }

    /// Called when the script is switched off, restarts or is destroyed. Whatever went on after the state was left must end here.
    public virtual void OnStop() { }

    /// Whether `OnFrame` is called. Entering the state switches it on. An action that doesn't need every frame can switch it off to save time.
    /// It goes off by itself if the action has no `OnFrame` of its own.
    protected internal bool RunsEachFrame
    {
        get => IsFrameHookOn && HasEntered && !HasFinished;
        set
        {
            IsFrameHookOn = value;
            if (RunsEachFrame) Machine.StartFrameCalls();
        }
    }

    /// Marks the action as finished. Once all actions have finished, the state sends `FINISHED`.
    protected void Finish()
    {
        HasFinished = true;
        Machine.OnActionFinished();
    }

    /// Returns true when the event makes the script leave the state: the action then has nothing more to send.
    protected bool Send(ScriptEvent happening) => Machine.Send(happening.name);

    /// Runs a routine that ends with the state. It replaces the action's previous one.
    protected void Run(IEnumerator<Wait> steps)
    {
        routine.Stop();
        int visit = Machine.VisitNumber;
        var started = Machine.Run(steps);
        if (Machine.VisitNumber == visit) routine = started;
        else started.Stop();                    // the routine has already made the script leave this state
    }

    /// Runs a routine that goes on when the state is left, and ends with the script. It replaces the action's previous one.
    protected void RunUntilScriptEnds(IEnumerator<Wait> steps)
    {
        scriptRoutine.Stop();
        scriptRoutine = Machine.Run(steps);
    }

    internal void StopRoutine() => routine.Stop();
    internal void StopScriptRoutine() => scriptRoutine.Stop();

    /// Returns the target, or the script's own object when no target is given.
    protected SceneObject? ObjectOf(ScriptVariable<SceneObject> target) => target.IsNone ? Object : target.value;

    /// Returns the target, or the script's own object when the variable is missing or empty.
    protected SceneObject ObjectOrOwn(ScriptVariable<SceneObject> target) => target.value != null ? target.value : Object;
}

/// An event that an action sends to its script when something happens; an unset one sends nothing.
public struct ScriptEvent
{
    public string name;

    public static implicit operator ScriptEvent(string name) => new() { name = name };
}
