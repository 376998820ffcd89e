namespace Brondelix.Engine;

/// Something that a cutscene triggers at a set time. It belongs on the cutscene's object or on one of its child objects.
public abstract class CutsceneEvent : Component
{
    public float time;                         // seconds from the beginning

    public Cutscene? Cutscene => GetAbove<Cutscene>();

    public abstract void Trigger();

    /// Called instead of `Trigger` if the player skips the event: does only what has a lasting effect.
    public virtual void TriggerWhenSkipped() => Trigger();
}
