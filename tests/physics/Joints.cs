/// <summary>
/// Checks that distance, spring, hinge and slider joints hold bodies as their settings say, and
/// that a joint follows the life of the bodies it ties. Each test adds a joint to one body, lets
/// the loop run until the motion has settled or a set time is over, and compares places, angles or
/// speeds with values worked out by hand. Where no other body is connected, the anchor is a fixed
/// point in the world. The constructor's gravity supplies the pull, except for the spring, which is
/// tested without it.
/// </summary>
public class Joints : PhysicsTest
{
    public Joints() => Physics.Gravity = new(0, -50);

    [Fact]
    public void A_rod_keeps_its_length_and_a_rope_only_holds_back()
    {
        // Starts level with its anchor and swings down, so the rod is loaded from changing
        // directions while its length is checked in each step.
        var weight = Crate(12, 0, 2);
        var rod = weight.Object.Add<DistanceJoint>();
        (rod.connectedAnchor, rod.distance) = (new(0, 0), 12);
        // Starts only 3 below the anchor. The rope has to let it fall freely to 8 and hold it
        // there.
        var bucket = Crate(100, -3, 2);
        var rope = bucket.Object.Add<DistanceJoint>();
        (rope.IsRope, rope.connectedAnchor, rope.distance) = (true, new(100, 0), 8);
        for (int i = 0; i < 300; i++)
        {
            GameLoop.RunFrames(1);
            Assert.Equal(12, weight.Position.Length(), 0.1f);
        }
        Assert.Equal(-8, bucket.Position.Y, 0.1f);
    }

    [Fact]
    public void A_spring_follows_changes_of_its_distance_and_anchors()
    {
        Physics.Gravity = default;
        RigidBody hero = Body(0, 0, BodyKind.Kinematic), soul = Crate(10, 0, 2);
        soul.Drag = 1;
        var spring = soul.Object.Add<SpringJoint>();
        (spring.ConnectedBody, spring.connectedAnchor) = (hero, new(0, 0));
        (spring.distance, spring.frequency, spring.dampingRatio) = (4, 2, 0.7f);
        // Long enough for the swinging to die down, helped by the drag.
        GameLoop.RunFor(3);
        Assert.Equal(4, soul.Position.X, 0.05f);
        spring.distance = 8;
        GameLoop.RunFor(3);
        Assert.Equal(8, soul.Position.X, 0.05f);
        // The anchor is now at -3 and the distance still 8, so the soul belongs at 5.
        spring.connectedAnchor = new(-3, 0);
        GameLoop.RunFor(3);
        Assert.Equal(5, soul.Position.X, 0.05f);
        // Once disabled, the spring must not pull the soul after the hero.
        spring.Enabled = false;
        hero.Position = new(100, 0);
        GameLoop.RunFor(1);
        Assert.Equal(5, soul.Position.X, 0.1f);
    }

    [Fact]
    public void A_hinge_swings_within_limits_and_turns_by_its_motor()
    {
        var sign = Crate(4, 0, 4);
        var hinge = sign.Object.Add<HingeJoint>();
        // Measured from the sign's centre at (4, 0), which puts the pivot at the origin. The
        // weight then turns the sign clockwise, down to the lower limit.
        hinge.anchor = new(-4, 0);
        (hinge.HasLimits, hinge.lowerAngle, hinge.upperAngle) = (true, -30, 30);
        GameLoop.RunFor(3);
        Assert.Equal(-30, sign.Angle, 2.5f);
        Assert.Equal(-30, hinge.Angle, 2.5f);
        (hinge.HasLimits, hinge.HasMotor, hinge.motorSpeed, hinge.maxTorque) = (false, true, 90, 100000);
        GameLoop.RunFor(1);
        Assert.Equal(90, sign.AngularVelocity, 1f);
    }

    [Fact]
    public void A_slider_moves_on_its_line_within_limits_and_by_its_motor()
    {
        var lift = Crate(0, 0);
        var slider = lift.Object.Add<SliderJoint>();
        // Turns the line upright, so the push to the side below must have no effect and gravity
        // takes the lift to its lower limit.
        slider.angle = 90;
        (slider.HasLimits, slider.lowerDistance, slider.upperDistance) = (true, -5, 5);
        lift.AddImpulse(new(30, 0));
        GameLoop.RunFor(2);
        Assert.Equal(0, lift.Position.X, 0.05f);
        Assert.Equal(-5, lift.Position.Y, 0.1f);
        (slider.HasMotor, slider.motorSpeed, slider.maxForce) = (true, 4, 1000);
        // One second at 4 units a second leads from -5 to -1.
        GameLoop.RunFor(1);
        Assert.Equal(-1, lift.Position.Y, 0.2f);
        Assert.Equal(-1, slider.Distance, 0.2f);
    }

    [Fact]
    public void A_joint_ends_with_either_body_and_comes_back_with_its_object()
    {
        RigidBody beam = Body(0, 0, BodyKind.Static), lamp = Crate(0, -5, 2);
        var rope = lamp.Object.Add<DistanceJoint>();
        (rope.ConnectedBody, rope.connectedAnchor, rope.distance) = (beam, new(0, 0), 5);
        GameLoop.RunFor(1);
        // Inactive for two steps only. The joint must hold again afterwards without being set up
        // anew.
        lamp.Object.Active = false;
        GameLoop.RunFrames(2);
        lamp.Object.Active = true;
        GameLoop.RunFor(1);
        Assert.Equal(-5, lamp.Position.Y, 0.1f);
        EngineObject.DestroyNow(beam.Object);
        GameLoop.RunFor(1);
        // Freed from the beam, the lamp falls about 25 units in a second.
        Assert.True(lamp.Position.Y < -10);
    }
}
