/// <summary>
/// Checks how rigid bodies move, rest, sleep and react to changed settings, mostly against values
/// worked out by hand. A test places bodies with helpers such as Crate, Hero and Floor, sets
/// forces, velocities or goals, and lets GameLoop run the steps in which these take effect. Where
/// only the pushed motion should count, Physics.Gravity is set to zero first. Random shapes and
/// goals come from fixed seeds, so a failure can be repeated.
/// </summary>
public class Bodies : PhysicsTest
{
    [Fact]
    public void Falls_and_comes_to_rest_where_the_shapes_touch()
    {
        Floor();
        var crate = Crate(0, 6);
        var hero = Hero(20, 9);
        GameLoop.RunFor(3);
        // The floor's top is at 0, so a resting body's height is half its own: 2 for the crate,
        // 3.5 for the hero.
        Assert.Equal(2, crate.Position.Y, 0.03f);
        Assert.Equal(3.5f, hero.Position.Y, 0.03f);
        Assert.Equal(crate.Position, crate.Transform.Position.Flat());
        Assert.True(crate.IsAsleep);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(10)]
    [InlineData(99)]
    public void Settles_at_exactly_the_speed_it_is_pushed_with(float drag)
    {
        Physics.Gravity = default;
        var body = Hero(0, 0);
        (body.Mass, body.Drag) = (3, drag);
        for (int i = 0; i < 2000; i++)
        {
            // Drag takes away mass * drag * speed, which balances this force at a speed of 8. With
            // a drag of 0.5 the force is 12, and 12 / (3 * 0.5) = 8. The slowest case needs the
            // many steps to get that close.
            body.AddForce(new(8 * 3 * drag, 0));
            GameLoop.RunFrames(1);
        }
        Assert.Equal(8, body.Velocity.X, 0.0005f);
    }

    [Fact]
    public void A_velocity_of_distance_per_step_reaches_the_goal_in_one_step()
    {
        Physics.Gravity = default;
        var body = Body(13.7f, -3.1f, BodyKind.Kinematic);
        var random = new Random(4);
        for (int i = 0; i < 100; i++)
        {
            Vector2 goal = new(random.NextSingle() * 10, random.NextSingle() * 10 - 5);
            // One step covers velocity * Clock.Step, so dividing by the step lands on the goal. An
            // error would show in the tight limit of 1e-4.
            body.Velocity = (goal - body.Position) / Clock.Step;
            GameLoop.RunFrames(1);
            Assert.True(Vector2.Distance(goal, body.Position) < 1e-4f);
        }
    }

    [Fact]
    public void Moved_to_a_place_and_an_angle_it_gets_there_and_keeps_its_velocity()
    {
        var body = Hero(0, 0);
        (body.Frozen, body.Drag, body.AngularDrag) = (Freeze.None, 50, 50);
        (body.Velocity, body.AngularVelocity, body.CenterOfMass) = (new(3, 1), 20, new(1, -2));
        // Both goals are reached in the next step. The body's own velocity, the strong drag and
        // the off-centre mass must neither bend the path nor be changed by it.
        body.MoveTo(new(4, 3));
        body.TurnTo(30);
        GameLoop.RunFrames(1);
        Assert.Equal(4, body.Position.X, 0.01f);
        Assert.Equal(3, body.Position.Y, 0.01f);
        Assert.Equal(30, body.Angle, 0.01f);
        Assert.Equal(new(3, 1), body.Velocity);
        Assert.Equal(20, body.AngularVelocity);

        // The block's left face is at 12 - 2 = 10, so the move towards 40 has to stop short of it:
        // moving to a place doesn't pass through solids.
        Block(12, 3, 4, 20);
        body.MoveTo(new(40, 3));
        GameLoop.RunFrames(1);
        Assert.InRange(body.Position.X, 6, 9);

        body.MoveTo(body.Position + new Vector2(1, 0));
        body.Position = new(80, 3);                             // after being moved elsewhere, the body goes on from there
        GameLoop.RunFrames(1);
        Assert.Equal(81, body.Position.X, 0.01f);

        var still = Body(-50, 0, BodyKind.Static);
        // A static body drops the request. If it were kept, the change to kinematic would send the
        // body to the origin.
        still.MoveTo(default);
        still.Kind = BodyKind.Kinematic;
        GameLoop.RunFrames(1);
        Assert.Equal(-50, still.Position.X);
    }

    [Fact]
    public void Forces_and_knocks_act_at_their_point()
    {
        Physics.Gravity = default;
        RigidBody pushed = Crate(0, 0), knocked = Crate(50, 0);
        pushed.Mass = knocked.Mass = 2;
        pushed.AngularDrag = knocked.AngularDrag = 0;
        pushed.AddForceAt(new(0, 100), new(2, 0));
        // An impulse is force times time, so this equals the force above acting for one step, and
        // both crates must end up alike.
        knocked.AddImpulseAt(new(0, 100 * Clock.Step), new(52, 0));
        // A force only acts when a step runs.
        Assert.Equal(0, pushed.Velocity.Y);
        GameLoop.RunFrames(1);
        Assert.Equal(1, pushed.Velocity.Y, 0.001f);
        Assert.Equal(pushed.Velocity.Y, knocked.Velocity.Y, 0.001f);
        // The inertia of a 4 by 4 box is mass * (w² + h²) / 12 = 5.33. The force acts 2 beside the
        // centre, so its torque is 200, which gives 200 * 0.02 / 5.33 = 0.75 radians per second.
        // The point 2 to the right then rises at 1 + 0.75 * 2 = 2.5.
        float inertia = 2 * (16 + 16) / 12f;
        Assert.Equal(200 * Clock.Step / inertia * Angles.ToDegrees, pushed.AngularVelocity, 0.01f);
        Assert.Equal(pushed.AngularVelocity, knocked.AngularVelocity, 0.01f);
        Assert.Equal(1 + pushed.AngularVelocity * Angles.ToRadians * 2, pushed.VelocityAt(pushed.Position + new Vector2(2, 0)).Y, 0.01f);
    }

    [Fact]
    public void Mass_stays_as_set_whatever_happens_to_the_body()
    {
        Physics.Gravity = default;
        var body = Body(0, 0);
        body.Mass = 7;
        // A new collider, freezing and a change of kind are the moments when a mass could be
        // worked out anew from the shapes.
        body.Object.Add<BoxCollider>().size = new(9, 9);
        body.Frozen = Freeze.Rotation;
        GameLoop.RunFrames(1);
        body.Frozen = Freeze.None;
        body.Kind = BodyKind.Kinematic;
        body.Kind = BodyKind.Dynamic;
        var other = Hero(20, 0);
        other.Mass = 7;
        other.Velocity = new(-50, 0);
        GameLoop.RunFor(1);
        Assert.Equal(7, body.Mass);
        // Two equal masses that stay together share the speed: -50 / 2 = -25. So the solver uses
        // the mass that was set, and doesn't merely report it.
        Assert.Equal(-25, body.Velocity.X, 0.2f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void Frozen_axes_withstand_a_heavy_push(float weight)
    {
        Physics.Gravity = default;
        RigidBody rail = Crate(0, 0), fixedOne = Crate(0, 50), pivot = Crate(0, 100);
        rail.Frozen = Freeze.X | Freeze.Rotation;
        fixedOne.Frozen = Freeze.All;
        pivot.Frozen = Freeze.Position;
        // Without friction the pusher can't hold back the rail's slide along Y, the one motion
        // left to it.
        rail.Get<Collider>().Material = Ice;
        rail.Velocity = new(9, 4);
        // The last pusher spans 101 to 105 and the pivot ends at 102, so it strikes near the top
        // edge and turns the pivot.
        foreach (float y in new float[] { 0, 50, 103 })
        {
            var pusher = Crate(-6, y);
            pusher.Mass = weight;
            pusher.Frozen = Freeze.Rotation | Freeze.Y;
            for (int i = 0; i < 50; i++)
            {
                // Scaled by the weight, so that light and heavy pushers accelerate alike, at 80.
                pusher.AddForce(new(80 * weight, 0));
                GameLoop.RunFrames(1);
            }
        }
        // The heavier the pusher, the more give is allowed along X: 0.2 for weight 1, 4 for weight
        // 20.
        Assert.Equal(0, rail.Position.X, 0.2f * weight);
        Assert.True(rail.Position.Y > 3);
        Assert.Equal(0, (fixedOne.Position - new Vector2(0, 50)).Length(), 0.0001f);
        Assert.Equal(0, pivot.Position.X, 0.01f);
        Assert.True(MathF.Abs(pivot.Angle) > 5);
    }

    [Fact]
    public void Gravity_follows_its_scale()
    {
        RigidBody apple = Crate(0, 0), lead = Crate(10, 0), balloon = Crate(20, 0);
        (lead.GravityScale, balloon.GravityScale) = (2, 0);
        GameLoop.RunFor(1);
        // The distance fallen in equal time grows in proportion to gravity, so the ratio is 2
        // whatever the gravity or the time.
        Assert.Equal(2, lead.Position.Y / apple.Position.Y, 0.01f);
        Assert.Equal(0, balloon.Position.Y);
    }

    [Fact]
    public void A_slow_drift_never_falls_asleep()
    {
        Physics.Gravity = default;
        RigidBody cloud = Crate(0, 0), lift = Body(10, 0, BodyKind.Kinematic);
        // 0.01 per second for 20 seconds makes 0.2. A body put to sleep for being slow would stop
        // short of that.
        cloud.Velocity = lift.Velocity = new(0.01f, 0);
        GameLoop.RunFor(20);
        Assert.Equal(0.2f, cloud.Position.X, 0.001f);
        Assert.Equal(10.2f, lift.Position.X, 0.001f);
    }

    [Fact]
    public void Ground_pulled_away_wakes_a_sleeper()
    {
        var ground = Body(0, -2, BodyKind.Static);
        ground.Object.Add<BoxCollider>().size = new(16, 4);
        var crate = Crate(0, 2.1f);
        GameLoop.RunFor(3);
        Assert.True(crate.IsAsleep);
        // The ground is static and the crate asleep, so nothing but this change can wake the
        // crate.
        ground.Position = new(200, 0);
        GameLoop.RunFor(1);
        Assert.True(crate.Position.Y < 0);
    }

    [Fact]
    public void No_shape_upsets_the_world()
    {
        Floor();
        var random = new Random(5);
        float Any(float from, float to) => from + random.NextSingle() * (to - from);
        for (int i = 0; i < 40; i++)
        {
            int corners = random.Next(3, 14);
            // Corners at even angles but random distances give mostly dented outlines, with 3 to
            // 13 corners.
            var star = Enumerable.Range(0, corners).Select(k => Angles.ToDirection(k * 360f / corners) * Any(0.3f, 4)).ToArray();
            var body = Body(i * 9 - 180, 6);
            // About half the outlines run the other way round and repeat their first point at the
            // end, so both directions and closed lists are tried.
            body.Object.Add<PolygonCollider>().points = random.Next(2) == 0 ? star : star.Reverse().Append(star[^1]).ToArray();
        }
        RigidBody shrunk = Crate(-190, 6), flat = Crate(190, 6), dot = Crate(185, 12);
        // From here on the shapes have no area: scaled to nothing, without width, of size zero, or
        // with repeated points.
        shrunk.Transform.LocalScale = default;
        flat.Transform.LocalScale = new(0, 1, 1);
        dot.Get<BoxCollider>().size = default;
        At(0, 20).Add<EdgeCollider>().points = [new(-5, 0), new(-5, 0), new(5, 0)];
        At(0, 30).Add<PolygonCollider>().points = [new(1, 1), new(1, 1), new(1, 1)];
        GameLoop.RunFor(4);
        // Nothing may sink through the floor or be flung away, not even bodies whose shapes have
        // no area.
        foreach (var body in Scenes.FindAll<RigidBody>()) Assert.InRange(body.Position.Y, -0.2f, 20);
        shrunk.Transform.LocalScale = Vector3.One;
        shrunk.Position = new(-190, 4);
        GameLoop.RunFor(2);
        Assert.Equal(2, shrunk.Position.Y, 0.1f);
    }

    [Fact]
    public void Changing_a_bodys_settings_reports_no_contacts()
    {
        Floor();
        var crate = Crate(0, 2.1f);
        GameLoop.RunFor(1);
        Hero(0, 7.6f);
        GameLoop.RunFor(1);
        // Listening starts once the crate lies between floor and hero, so a touch that was ended
        // and begun anew would show up as news.
        var ear = Listen(crate);
        crate.Frozen = Freeze.All;
        GameLoop.RunFrames(3);
        crate.Frozen = Freeze.Rotation;
        crate.Mass = 20;
        crate.GravityScale = 3;
        crate.Layer = 4;
        GameLoop.RunFrames(3);
        Assert.Equal("", ear.News);
        crate.Kind = BodyKind.Kinematic;
        GameLoop.RunFrames(3);
        Assert.Equal("leave", ear.News);          // the crate no longer meets the floor, but still carries the hero
        crate.Kind = BodyKind.Dynamic;
        GameLoop.RunFrames(3);
        Assert.Equal("leave hit", ear.News);
    }

    [Fact]
    public void A_body_can_be_added_to_a_standing_collider_and_removed()
    {
        Floor();
        var block = Block(0, 10, 4, 4);
        var knob = new SceneObject("knob", block.Transform).Add<CircleCollider>();
        GameLoop.RunFrames(5);
        Assert.Equal(10, block.Transform.Position.Y);
        var body = block.Object.Add<RigidBody>();
        // Colliders that stood without a body join the new one, those on child objects included.
        Assert.True(block.Body == body && knob.Body == body);
        GameLoop.RunFor(0.5);
        float height = block.Transform.Position.Y;
        Assert.InRange(height, 3, 9.5f);
        // Without the body the colliders stand still again, and must do so where the fall had
        // brought them, not where they began.
        EngineObject.Destroy(body);
        GameLoop.RunFor(1);
        Assert.Equal(height, block.Transform.Position.Y, 0.5f);
        Assert.True(block.Body == null);
        // Block and knob both cover this point. The third place in the array would reveal a
        // leftover copy.
        Assert.Equal(2, Physics.OverlapPoint(block.Transform.Position.Flat(), LayerMask.All, new Collider[3]));
        var crate = Crate(0, 14);
        GameLoop.RunFor(2);
        Assert.Equal(block.Bounds.Top + 2, crate.Position.Y, 0.1f);
    }
}
