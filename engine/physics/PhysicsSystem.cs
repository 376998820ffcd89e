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
    public override void AfterSteps() => Physics.World.Blend(Clock.StepShare);
    public override void Look() => PhysicsPicture.Show();
    public override void BeforeGone(EngineObject target) => Physics.World.BeforeGone(target);
}
