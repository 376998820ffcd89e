namespace Brondelix.Engine;

/// A part of the engine that has its turn in every frame: input, physics, animation, sound, the UI, visibility.
/// The methods are listed in the order in which a frame calls them.
internal abstract class EngineSystem
{
    /// Called at the very start of each frame: reads devices, runs UI events.
    public virtual void SampleInput() { }

    /// Called before each physics step, ahead of all hooks, even those that start components.
    public virtual void BeforeStep() { }

    /// Moves bodies and reports contacts.
    public virtual void StepPhysics() { }

    /// Called after each physics step, once the routines that wait for it have run.
    public virtual void AfterStep() { }

    /// Called once a frame, after its physics steps, if any, and before the frame hooks.
    public virtual void AfterAllSteps() { }

    /// Advances animators and clips.
    public virtual void Animate() { }

    /// Called after the late hooks: moves particles and trails, finds out what is in view, then draws it.
    public virtual void Render() { }

    /// Called at the end of each frame, after destroyed objects have been removed.
    public virtual void EndFrame() { }

    /// Called just before an object with everything below it, or a single component, is destroyed. Everything can still be read.
    public virtual void BeforeDestroy(EngineObject target) { }

    /// Called by `App.Reset`, for instance before each test. Resets what the system has kept so far.
    public virtual void Reset() { }
}
