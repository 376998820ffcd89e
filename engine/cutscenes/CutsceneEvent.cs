namespace Brondelix.Engine;

/// What a cutscene sets off at a time. It stands on the cutscene's object or below it.
public abstract class CutsceneEvent : Component
{
    public float time;                         // seconds from the beginning

    public Cutscene? Cutscene => GetAbove<Cutscene>();

    public abstract void Trigger();

    /// Comes in its place when somebody jumps over it: only what would have lasted.
    public virtual void LeaveOut() => Trigger();
}
