namespace Brondelix.Engine;

/// All engine systems, in the order in which they have their turn within a phase.
internal static class Systems
{
    static readonly EngineSystem[] all =
    {
        new LoadingSystem(),
        new AnimationSystem(),
        new InputSystem(),
        new PhysicsSystem(),
        new Particles(),
        new Trails(),
        new Canvases(),
        new DrawingSystem(),
        new SoundSystem(),
    };

    public static void SampleInput() { foreach (var system in all) system.SampleInput(); }
    public static void BeforeStep() { foreach (var system in all) system.BeforeStep(); }
    public static void StepPhysics() { foreach (var system in all) system.StepPhysics(); }
    public static void AfterStep() { foreach (var system in all) system.AfterStep(); }
    public static void AfterAllSteps() { foreach (var system in all) system.AfterAllSteps(); }
    public static void Animate() { foreach (var system in all) system.Animate(); }
    public static void Render() { foreach (var system in all) system.Render(); }
    public static void EndFrame() { foreach (var system in all) system.EndFrame(); }
    public static void BeforeDestroy(EngineObject target) { foreach (var system in all) system.BeforeDestroy(target); }
    public static void Reset() { foreach (var system in all) system.Reset(); }
}
