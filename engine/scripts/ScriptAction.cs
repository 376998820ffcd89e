namespace Brondelix.Engine;

/// One thing that a script does while it is in a state. Public fields are its parameters. All others are its memory: it lasts
/// from one visit to the next, so what must begin anew is set in `OnEnter`.
public abstract class ScriptAction
{
    Routine routine, lasting;
    internal bool HasEntered, HasFinished, IsLooking;

    public ScriptMachine Machine { get; internal set; } = null!;

    /// The script's own object.
    public SceneObject Object => Machine.Object;

    /// Once, before the script first begins.
    public virtual void OnWake() { }

    /// Each time the state is entered, in the order in which its actions stand. A script that goes on after a break enters only those that hadn't finished.
    public virtual void OnEnter() { }

    /// Each frame, while it looks.
    public virtual void OnFrame() => Looks = false;

    /// The state is left, whether it has finished or not.
    public virtual void OnExit() { }

    /// The script is switched off, begins anew, or goes: here ends what has outlived the state.
    public virtual void OnStop() { }

    /// On from each entry on. An action that waits for something else than frames switches it off, and costs nothing; without an `OnFrame` it goes off by itself.
    protected internal bool Looks
    {
        get => IsLooking && HasEntered && !HasFinished;
        set
        {
            IsLooking = value;
            if (Looks) Machine.Look();
        }
    }

    /// It has done its part. When all have, the state says `FINISHED`.
    protected void Finish()
    {
        HasFinished = true;
        Machine.FollowFinish();
    }

    /// True when the script leaves the state for it: then there is nothing more to tell.
    protected bool Send(ScriptEvent happening) => Machine.Send(happening.name);

    /// Takes the place of the one before, and ends with the state.
    protected void Run(IEnumerator<Wait> steps)
    {
        routine.Stop();
        int visit = Machine.Visit;
        var started = Machine.Run(steps);
        if (Machine.Visit == visit) routine = started;
        else started.Stop();                    // its first steps have led out of the state
    }

    /// Takes the place of the one before, goes on when the state is left, and ends with the script.
    protected void RunWithScript(IEnumerator<Wait> steps)
    {
        lasting.Stop();
        lasting = Machine.Run(steps);
    }

    internal void StopRoutine() => routine.Stop();
    internal void StopLasting() => lasting.Stop();

    /// When no target is given, the script's own object is meant.
    protected SceneObject? ObjectOf(ScriptVariable<SceneObject> target) => target.IsNone ? Object : target.value;

    /// Or when there is nothing in the variable just then.
    protected SceneObject ObjectOrOwn(ScriptVariable<SceneObject> target) => target.value != null ? target.value : Object;
}

/// What an action tells its script when something happens; unset, it says nothing.
public struct ScriptEvent
{
    public string name;

    public static implicit operator ScriptEvent(string name) => new() { name = name };
}
