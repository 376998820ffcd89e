/// Where bodies are, where they are drawn, and which body carries which.
public class Poses : PhysicsTest
{
    public Poses() => Physics.Gravity = default;

    /// <summary>
    /// Physics moves in whole steps of 0.02 seconds, while frames may take any time. The picture
    /// lags behind and is blended from the last two steps by the time left over.
    /// </summary>
    [Fact]
    public void A_smooth_body_is_drawn_between_its_steps()
    {
        var body = Body(0, 0);
        body.Interpolated = true;
        body.Velocity = new(100, 0);
        body.AngularVelocity = 100;
        var watch = body.Object.Add<Watch>();
        // Two steps fit in, and 0.01 is left over. Physics is at 4, and the picture is halfway
        // between 2 and 4.
        GameLoop.RunFrame(0.05);
        Assert.Equal(4, body.Position.X, 0.001f);
        Assert.Equal(3, body.Transform.Position.X, 0.001f);
        Assert.Equal(3, body.Transform.Angle, 0.01f);
        // Now 0.015 is left over, three quarters of a step: 2 + 0.75 * 2 = 3.5.
        GameLoop.RunFrame(0.005);
        Assert.Equal(3.5f, body.Transform.Position.X, 0.001f);
        GameLoop.RunFrame(0.005);
        // During a step the transform shows the exact place and not the blended one, or the hook
        // would have seen values in between.
        Assert.Equal([0, 2, 4], watch.inSteps.Select(x => MathF.Round(x, 3)));

        // Changing only the depth must not write the blended x back into the body, which has
        // reached 6.
        body.Transform.Position += new Vector3(0, 0, 3);
        Assert.Equal(6, body.Position.X, 0.001f);
        body.Transform.Position = new(50, 0, 0);
        Assert.Equal(50, body.Position.X);
        // After a jump to a new place nothing is blended from the old one.
        GameLoop.RunFrame(0.001);
        Assert.Equal(50, body.Transform.Position.X);
    }

    /// <summary>
    /// Notes where the transform is at the start of each step.
    /// </summary>
    class Watch : Behaviour
    {
        public List<float> inSteps = new();
        public override void OnPhysicsStep() => inSteps.Add(Transform.Position.X);
    }

    [Fact]
    public void Angles_never_wrap_and_blend_the_short_way()
    {
        var wheel = Body(0, 0, BodyKind.Kinematic);
        wheel.Interpolated = true;
        wheel.AngularVelocity = 500;
        GameLoop.RunFor(1);
        Assert.Equal(500, wheel.Angle, 0.1f);
        wheel.AngularVelocity = 0;
        // Of all angles that look like 150, the body takes the one nearest to its 500, which is
        // 510.
        wheel.Transform.LocalAngle = 150;
        Assert.Equal(510, wheel.Angle, 0.1f);
        // -170 looks the same as 550, which is only 40 away from 510, so it turns forward.
        wheel.TurnTo(-170);
        GameLoop.RunFrames(1);
        Assert.Equal(550, wheel.Angle, 0.1f);
        // Half a step later the picture is at 530, which reads as 170.
        GameLoop.RunFrame(0.01);
        Assert.Equal(170, wheel.Transform.LocalAngle, 0.1f);
    }

    [Fact]
    public void Child_bodies_follow_when_a_parent_moves_turns_or_changes()
    {
        var ship = At(10, 0);
        var crew = Body(0, 0);
        crew.Object.Add<BoxCollider>();
        // Without keeping the world position, the crew's local (0, 0) puts it on the ship at once.
        crew.Transform.SetParent(ship.Transform, false);
        Assert.Equal(new(10, 0), crew.Position);
        crew.Transform.LocalPosition = new(2, 0, 0);
        ship.Transform.Position = new(20, 5, 0);
        Assert.Equal(new(22, 5), crew.Position);
        // The quarter turn swings the local (2, 0) to (0, 2), which gives (20, 7) from the ship's
        // (20, 5).
        ship.Transform.LocalAngle = 90;
        Assert.Equal(20, crew.Position.X, 0.001f);
        Assert.Equal(7, crew.Position.Y, 0.001f);
        Assert.Equal(90, crew.Angle, 0.001f);
        // The collider must have moved too, though no step has run.
        Assert.Equal(1, Physics.OverlapPoint(new(20, 7), LayerMask.All, new Collider[2]));
    }

    /// <summary>
    /// A dynamic child keeps to its own speed and isn't carried, while a kinematic one without
    /// speed follows. The quarter turn brings the tail from (-5, 0) to (0, -5) beside the mother,
    /// so it ends at (100, -5).
    /// </summary>
    [Fact]
    public void A_body_under_a_moving_body_goes_its_own_way()
    {
        RigidBody mother = Body(0, 0, BodyKind.Kinematic), child = Body(5, 0), tail = Body(-5, 0, BodyKind.Kinematic);
        child.Transform.Parent = tail.Transform.Parent = mother.Transform;
        mother.Interpolated = true;
        mother.Velocity = new(100, 0);
        child.Velocity = new(0, 50);
        mother.AngularVelocity = 90;
        // Frames of 0.008 don't fit evenly into steps of 0.02, so the mother is mostly drawn
        // between steps while the children are placed.
        GameLoop.RunFor(1, 0.008);
        Assert.Equal(100, mother.Position.X, 0.01f);
        Assert.Equal(5, child.Transform.Position.X, 0.01f);
        Assert.Equal(50, child.Transform.Position.Y, 0.01f);
        Assert.Equal(0, child.Transform.WorldAngles.Z, 0.01f);
        Assert.Equal(100, tail.Position.X, 0.1f);
        Assert.Equal(-5, tail.Position.Y, 0.1f);
    }

    [Fact]
    public void A_smooth_body_keeps_its_speed_under_a_moved_parent()
    {
        var ship = At(0, 0);
        var crew = Body(0, 0);
        crew.Transform.Parent = ship.Transform;
        crew.Interpolated = true;
        crew.Velocity = new(10, 0);
        for (int i = 0; i < 60; i++)
        {
            GameLoop.RunFrame(1 / 60.0);
            // Moves the parent between frames, while the crew's picture is blended. Both motions
            // have to add up: 60 from the ship and 10 of its own.
            ship.Transform.Position += new Vector3(1, 0, 0);
        }
        Assert.Equal(60 + 10, crew.Position.X, 0.3f);
    }

    [Fact]
    public void A_body_that_isnt_simulated_keeps_its_place_under_its_parent()
    {
        var hand = At(0, 0);
        var stone = Crate(1, 0, 2);
        stone.Transform.Parent = hand.Transform;
        stone.Velocity = new(50, 0);
        stone.Simulated = false;
        GameLoop.RunFrames(5);
        // The speed of 50 has no effect while the stone isn't simulated.
        Assert.Equal(new(1, 0), stone.Position);
        hand.Transform.Position = new(30, 0, 0);
        Assert.Equal(new(31, 0), stone.Position);
        // It follows the hand, but queries don't find it.
        Assert.Equal(0, Physics.OverlapPoint(new(31, 0), LayerMask.All, new Collider[2]));
        stone.Simulated = true;
        stone.Velocity = default;
        // Found again at once, before a step has run.
        Assert.Equal(1, Physics.OverlapPoint(new(31, 0), LayerMask.All, new Collider[2]));
        GameLoop.RunFrames(5);
        Assert.Equal(new(31, 0), stone.Position);
    }

    /// <summary>
    /// Everything is put together while inactive, so that all hooks run on the single switch to
    /// active. The circle is added last and on a child, yet the first component must already find
    /// it.
    /// </summary>
    [Fact]
    public void All_colliders_are_in_place_when_the_first_hook_runs()
    {
        var root = At(5, 0);
        root.Active = false;
        var asks = root.Add<Asks>();
        root.Add<RigidBody>();
        new SceneObject("hand", root.Transform).Add<CircleCollider>();
        root.Active = true;
        Assert.Equal(1, asks.found);
        Assert.Equal(7, root.Get<RigidBody>().Velocity.X);
    }

    [Fact]
    public void Colliders_set_up_while_inactive_are_found_once_active()
    {
        var root = At(5, 0);
        root.Active = false;
        var hand = new SceneObject("hand", root.Transform).Add<BoxCollider>();
        (hand.size, hand.offset, hand.IsTrigger) = (new(4, 4), new(10, 0), true);
        root.Active = true;
        Assert.Equal(1, Physics.OverlapPoint(new(16.9f, 0), LayerMask.All, new Collider[2]));
    }

    /// <summary>
    /// Uses the body and the queries from within its hooks, where a half finished set-up would
    /// show.
    /// </summary>
    class Asks : Behaviour
    {
        public int found;
        public override void OnWake() => Get<RigidBody>().Velocity = new(7, 0);
        public override void OnEnabled() => found = Physics.OverlapPoint(new(5, 0), LayerMask.All, new Collider[2]);
    }
}
