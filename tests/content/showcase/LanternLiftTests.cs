/*
 * Follows a lantern through two rides on a lift, in a scene built from LanternLift. Each round
 * waits in order for the lantern to wait, to become the lift's child and to walk again.
 */
using Brondelix.Content;

public class LanternLiftTests : ContentTest
{
    [Fact]
    public void The_lantern_goes_from_floor_to_floor()
    {
        Build(pack => new LanternLift().Add(pack));
        Scenes.Load("LanternLift");
        var lantern = Scenes.FindFirst<PatrollingLantern>();
        var lift = Scenes.FindFirst<Lift>();
        foreach (int round in new[] { 1, 2 })
        {
            Assert.True(GameLoop.RunUntil(() => lantern.IsStateActive(StateNames.WaitForControl), 10));
            Assert.True(GameLoop.RunUntil(() => lantern.Transform.Parent == lift.Transform, 10));
            float before = lift.Transform.Position.Y;
            Assert.True(GameLoop.RunUntil(() => lantern.IsStateActive(StateNames.NormalMovement), 10));
            // The distance has no sign, so a ride up and a ride down both count.
            Assert.InRange(MathF.Abs(lift.Transform.Position.Y - before), 15, 25);
        }
    }
}
