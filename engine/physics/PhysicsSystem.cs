namespace Brondelix.Engine;

/// Gives the physical world its turn in each frame.
internal sealed class PhysicsSystem : EngineSystem
{
    public override void BeforeStep()
    {
        PhysicsPicture.ForgetProbes();
        Physics.World.EndBlends();
    }

    public override void Solve() => Physics.World.Step();
    public override void AfterAllSteps() => Physics.World.Blend(Clock.StepShare);
    public override void Render() => PhysicsPicture.Show();
    public override void BeforeDestroy(EngineObject target) => Physics.World.BeforeDestroy(target);
}
