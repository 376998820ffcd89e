/*
 * Passes the engine's step and frame calls on to the physics world and its overlay.
 */
namespace Brondelix.Engine;

/// Gives the physical world its turn in each frame.
internal sealed class PhysicsSystem : EngineSystem
{
    public override void BeforeStep()
    {
        // Cleared per step, not per frame, so a frame without a step still shows the probes.
        PhysicsOverlay.ForgetProbes();
        Physics.World.EndInterpolation();
    }

    public override void StepPhysics() => Physics.World.Step();
    public override void AfterAllSteps() => Physics.World.Interpolate(Clock.StepShare);
    public override void Render() => PhysicsOverlay.Show();
    public override void BeforeDestroy(EngineObject target) => Physics.World.BeforeDestroy(target);
}
