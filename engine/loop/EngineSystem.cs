namespace Brondelix.Engine;

/// A part of the engine that takes its turn in every frame: input, physics, animation, sound, the UI, visibility.
/// The methods stand in the order in which a frame calls them.
internal abstract class EngineSystem
{
    /// Once in a frame, first of all: sample devices, run UI events.
    public virtual void Sample() { }

    /// Before the hooks of a physics step, also those of starts.
    public virtual void BeforeStep() { }

    /// Moves bodies and reports contacts.
    public virtual void Solve() { }

    /// After the routines that wait for the step.
    public virtual void AfterStep() { }

    /// Once in a frame, between its physics steps, if any, and its hooks.
    public virtual void AfterSteps() { }

    /// Animators and clips advance.
    public virtual void Animate() { }

    /// After the late hooks: particles, trails, visibility, then drawing.
    public virtual void Look() { }

    /// After marked objects have gone.
    public virtual void EndFrame() { }

    /// An object with all below it, or a single component, is about to go; everything is still readable.
    public virtual void BeforeGone(EngineObject target) { }

    /// Process-wide state that lies outside our own assemblies, such as a library's.
    public virtual void Reset() { }
}
