/// <summary>
/// Checks which contact notices reach listeners, in what order and with what data. Listen attaches
/// an Ear that records "hit", "touch" and "leave" for solid contacts and "in", "inside" and "out"
/// where a trigger takes part; heard keeps the repeated notices, while News leaves them out. The
/// constructor turns gravity off, so tests that need weight set it again before placing anything.
/// Changes made between frames are noticed when GameLoop runs the next step, which is why the tests
/// run frames before they read an Ear.
/// </summary>
public class Contacts : PhysicsTest
{
    public Contacts() => Physics.Gravity = default;

    /// <summary>
    /// Without an otherKind the other side is a collider with no body. A trigger on either side is
    /// enough for "in" and "out" if one side can move. Two solids need a dynamic body to hit, and a
    /// static body meeting a bodiless collider reports nothing.
    /// </summary>
    [Theory]
    [InlineData(BodyKind.Kinematic, true, BodyKind.Kinematic, true, "in out")]
    [InlineData(BodyKind.Kinematic, false, null, true, "in out")]
    [InlineData(BodyKind.Kinematic, true, null, false, "in out")]
    [InlineData(BodyKind.Kinematic, true, BodyKind.Static, true, "in out")]
    [InlineData(BodyKind.Dynamic, true, BodyKind.Dynamic, true, "in out")]
    [InlineData(BodyKind.Dynamic, false, null, true, "in out")]
    [InlineData(BodyKind.Dynamic, false, null, false, "hit leave")]
    [InlineData(BodyKind.Kinematic, false, null, false, "")]
    [InlineData(BodyKind.Static, true, null, true, "")]
    public void Both_sides_hear_when_two_meet_and_part(BodyKind kind, bool isTrigger, BodyKind? otherKind, bool otherIsTrigger, string news)
    {
        var mover = Body(50, 0, kind);
        mover.Object.Add<BoxCollider>().IsTrigger = isTrigger;
        var other = otherKind is { } given ? Body(0, 0, given).Object : At(0, 0);
        other.Add<BoxCollider>().IsTrigger = otherIsTrigger;
        Ear ear = Listen(mover), otherEar = Listen(other.Transform);
        GameLoop.RunFrames(2);
        // The mover is here for a single step, so the enter must come in that step and the exit
        // after the jump away.
        mover.Position = new(0.95f, 0);
        GameLoop.RunFrames(1);
        mover.Position = new(50, 0);
        GameLoop.RunFrames(2);
        Assert.Equal(news, ear.News);
        Assert.Equal(news, otherEar.News);
    }

    [Fact]
    public void A_hit_tells_where_and_how_fast()
    {
        var floor = Floor();
        var crate = Crate(1, 3);
        Ear ear = Listen(crate), floorEar = Listen(floor);
        // The crate's underside is 1 above the floor and sinks 0.4 per step, so it strikes in the
        // third step.
        crate.Velocity = new(1, -20);
        Contact hit = default;
        ear.onHear = (what, contact) => { if (what == "hit") hit = contact; };
        GameLoop.RunFrames(10);
        Assert.Equal(floor, hit.Other);
        Assert.Equal(crate, hit.Body);
        Assert.Equal(floor.Object, hit.OtherObject);
        // The other side's velocity minus the crate's own, taken before the impact changes it: 0 -
        // (1, -20) = (-1, 20).
        Assert.Equal(new(-1, 20), hit.RelativeVelocity);
        Assert.Equal(2, hit.PointCount);
        Assert.True(hit.Normal.Y > 0.999f);
        Assert.Equal(0, hit.Point.Y, 0.15f);
        Assert.Equal(1, floorEar.Count("hit"));
        // The normal points towards the listener, so the floor gets the opposite of what the crate
        // gets.
        Assert.True(floorEar.last.Normal.Y < -0.999f);

        crate.Velocity = new(0, 30);
        GameLoop.RunFrames(3);
        Assert.Equal("hit leave", ear.News);
        Assert.Equal(30, ear.last.RelativeVelocity.Length(), 0.01f);
    }

    [Fact]
    public void The_body_hears_the_colliders_below_it()
    {
        var body = Body(0, 0);
        var sensor = new SceneObject("sensor", body.Transform).Add<CircleCollider>();
        sensor.IsTrigger = true;
        sensor.Enabled = true;
        var ear = Listen(body);
        var near = Listen(sensor);
        // A listener that is switched off still gets its notices, the same ones as the body above
        // it.
        near.Enabled = false;
        Block(0.5f, 0, 1, 1);
        GameLoop.RunFrames(3);
        Assert.Equal("in inside inside", string.Join(' ', ear.heard));
        Assert.Equal(ear.heard, near.heard);
        Assert.Equal(sensor, ear.last.Own);
    }

    [Theory]
    [InlineData(true, "in", "out")]
    [InlineData(false, "hit", "leave")]
    public void Off_and_on_between_two_steps_is_an_exit_and_an_enter(bool isTrigger, string enter, string exit)
    {
        var crate = Crate(0, 0);
        // Both are 4 wide, so at 3.99 apart they overlap by only 0.01 and the solid pair is hardly
        // pushed apart.
        var other = Block(3.99f, 0, 4, 4);
        other.IsTrigger = isTrigger;
        Ear ear = Listen(crate), otherEar = Listen(other);
        GameLoop.RunFrames(5);
        // The shapes never part, yet the listeners must hear an exit and a new enter.
        other.Enabled = false;
        other.Enabled = true;
        GameLoop.RunFrames(2);
        Assert.Equal($"{enter} {exit} {enter}", ear.News);
        Assert.Equal(ear.News, otherEar.News);
    }

    [Fact]
    public void Whatever_ends_a_touch_is_heard_at_the_next_step()
    {
        // bothHear is false where the zone's own object is inactive by the time the exit is
        // reported, so only the body hears it.
        var ends = new (string what, Action<BoxCollider> end, bool bothHear)[]
        {
            ("switched off", zone => zone.Enabled = false, true),
            ("deactivated", zone => zone.Object.Active = false, false),
            ("component destroyed", zone => EngineObject.Destroy(zone), true),
            ("object destroyed", zone => EngineObject.Destroy(zone.Object), true),
            ("destroyed at once", zone => EngineObject.DestroyNow(zone.Object), true),
            ("layer ignored", zone => Physics.IgnoreLayers(0, 9), true),
            ("new layer", zone => zone.Layer = 10, true),
            ("pair ignored", zone => Physics.Ignore(zone, Scenes.FindFirst<RigidBody>().Get<Collider>()), true),
            ("made smaller", zone => zone.size = new(0.1f, 0.1f), true),
            ("moved away", zone => zone.Transform.Position = new(100, 0, 0), true),
            ("body not simulated", zone => Scenes.FindFirst<RigidBody>().Simulated = false, true),
        };
        // Set before the loop and left in place, so that the row that moves its zone to layer 10
        // ends the touch.
        Physics.IgnoreLayers(0, 10);
        foreach (var (what, end, bothHear) in ends)
        {
            // The zone spans 1 to 5 and the crate -2 to 2. Shrunk to 0.1, the zone begins at 2.95
            // and the touch is over.
            var zone = Zone(3, 0, 4, 4);
            zone.Layer = 9;
            var crate = Crate(0, 0);
            Ear ear = Listen(crate), zoneEar = Listen(zone);
            GameLoop.RunFrames(3);
            end(zone);
            GameLoop.RunFrames(2);
            Assert.True(ear.News == "in out", $"{what}: the body heard '{ear.News}'");
            Assert.True(zoneEar.News == (bothHear ? "in out" : "in"), $"{what}: the zone heard '{zoneEar.News}'");
            // Undone for each row, since the zones all start on layer 9 and later ones would never
            // be entered.
            Physics.IgnoreLayers(0, 9, false);
            // The rows look up the first body in the scene, so the crate has to be gone before the
            // next row makes its own.
            EngineObject.DestroyNow(crate.Object);
            if (zone) EngineObject.DestroyNow(zone.Object);
        }
    }

    [Fact]
    public void A_zone_of_any_shape_notices_things_wholly_inside()
    {
        var zone = At(0, 0).Add<PolygonCollider>();
        // A U shape: the notch between x = -15 and 15 is open from y = 0 upwards. The crate starts
        // in the notch, outside the area.
        zone.points = [new(-20, 20), new(-20, -20), new(20, -20), new(20, 20), new(15, 20), new(15, 0), new(-15, 0), new(-15, 20)];
        zone.IsTrigger = true;
        var crate = Crate(0, 10);
        var ear = Listen(crate);
        GameLoop.RunFrames(2);
        Assert.Equal("", ear.News);
        // Now deep in the solid part and far from any edge, so a test of edges alone would miss
        // it.
        crate.Position = new(0, -10);
        GameLoop.RunFrames(2);
        Assert.Equal("in", ear.News);
        // Moving the zone down by 20 puts the crate back in the notch, 10 above its bottom.
        zone.Transform.Position = new(0, -20, 0);
        GameLoop.RunFrames(2);
        Assert.Equal("in out", ear.News);
    }

    [Fact]
    public void Turning_around_on_a_slope_inside_two_zones_reports_nothing_and_moves_nothing()
    {
        Physics.Gravity = new(0, -50);
        Line(new(40, 23), new(-40, -23));
        Zone(0, 0, 100, 100);
        var hero = Hero(0, 4.5f);
        hero.Object.Add<BoxCollider>().IsTrigger = true;
        // The slope rises 23 in 40, so a friction of 5 is ample to keep the hero from sliding.
        hero.Get<CapsuleCollider>().Material = new() { friction = 5 };
        Zone(0, 0, 50, 50);
        GameLoop.RunFor(2);
        var ear = Listen(hero);
        var place = hero.Position;
        for (int i = 0; i < 10; i++)
        {
            // Mirroring the scale changes the colliders' shapes. Neither the solid contact nor the
            // zones may take that for a parting, and the hero must stay in place.
            hero.Transform.LocalScale = new(-hero.Transform.LocalScale.X, 1, 1);
            Assert.Equal(0, Vector2.Distance(place, hero.Position), 0.005f);
            GameLoop.RunFrames(3);
        }
        Assert.Equal("", ear.News);
    }

    [Fact]
    public void A_sleeper_goes_on_touching_and_falls_when_its_ground_goes()
    {
        Physics.Gravity = new(0, -50);
        var floor = Floor();
        var crate = Crate(0, 2.1f);
        var ear = Listen(crate);
        GameLoop.RunFor(3);
        Assert.True(crate.IsAsleep);
        int before = ear.Count("touch");
        GameLoop.RunFrames(10);
        // One "touch" per step goes on during sleep.
        Assert.Equal(before + 10, ear.Count("touch"));
        floor.Enabled = false;
        GameLoop.RunFrames(20);
        Assert.True(crate.Position.Y < 0);
        Assert.Equal("hit leave", ear.News);
    }

    [Fact]
    public void Becoming_a_zone_while_touching_another_zone_goes_unnoticed()
    {
        var crate = Crate(0, 0);
        Zone(3, 0, 4, 4);
        var ear = Listen(crate);
        GameLoop.RunFrames(3);
        // The pair already counted as a trigger touch because of the zone, so its kind doesn't
        // change and neither "out" nor a second "in" is due.
        crate.Get<BoxCollider>().IsTrigger = true;
        GameLoop.RunFrames(3);
        Assert.Equal("in", ear.News);
    }

    [Fact]
    public void Hooks_may_destroy_and_create_and_fail()
    {
        Physics.Gravity = new(0, -50);
        Floor();
        for (int i = 0; i < 20; i++)
        {
            var crate = Crate(i * 6 - 60, 3);
            // Each hook destroys its own crate, adds a body and throws, all while contacts are
            // being reported. The other hooks must still run: 20 errors, and 20 heroes in place of
            // the crates.
            Listen(crate).onHear = (what, contact) =>
            {
                if (what != "hit") return;
                EngineObject.DestroyNow(crate.Object);
                Hero(i * 6, 10);
                throw new InvalidOperationException("on purpose");
            };
        }
        GameLoop.RunFor(1);
        Assert.Equal(20, Errors.Count(error => error.Contains("on purpose")));
        Errors.Clear();
        Assert.Equal(20, Scenes.FindAll<RigidBody>().Length);
    }

    [Fact]
    public void No_exit_is_reported_without_an_enter()
    {
        Ear first = Listen(Zone(0, 0, 20, 20)), second = Listen(Zone(0, 0, 20, 20));
        var crate = Crate(0, 0);
        // The zone told first switches the crate's collider off before the second is told. The
        // second must then hear neither "in" nor "out". Which one comes first is left open, so the
        // two texts are joined.
        first.onHear = second.onHear = (_, _) => crate.Get<BoxCollider>().Enabled = false;
        GameLoop.RunFrames(5);
        Assert.Equal("in out", first.News + second.News);
    }

    [Fact]
    public void An_ignored_pair_stays_ignored_until_told_otherwise()
    {
        Physics.Gravity = new(0, -50);
        var floor = Floor();
        var crate = Crate(0, 2.1f);
        var box = crate.Get<BoxCollider>();
        GameLoop.RunFor(2);
        Physics.Ignore(box, floor);
        // Switching the collider off and on must not lose the rule, and the pair may be named in
        // either order.
        box.Enabled = false;
        box.Enabled = true;
        GameLoop.RunFrames(3);
        Assert.True(Physics.IsIgnored(floor, box));
        Assert.False(box.IsTouching(floor));
        Assert.True(crate.Position.Y < 2);
        // The crate has sunk only a little in three frames, so contact with the floor lifts it
        // back to 2.
        Physics.Ignore(floor, box, false);
        GameLoop.RunFor(1);
        Assert.True(box.IsTouching(floor));
        Assert.Equal(2, crate.Position.Y, 0.1f);
    }

    [Fact]
    public void The_games_own_layer_rules_outlive_a_reset_but_changes_dont()
    {
        // The first layer is paired with each of the others, but those aren't paired with one
        // another. These rules survive App.Reset, while the one set with IgnoreLayers is dropped.
        Physics.NeverCollide(Layers.Water, Layers.Clouds, Layers.BackgroundArt);
        Physics.IgnoreLayers(Layers.Clouds, Layers.BackgroundArt);
        App.Reset();
        Assert.True(Physics.AreLayersIgnored(Layers.Clouds, Layers.Water) && Physics.AreLayersIgnored(Layers.Water, Layers.BackgroundArt));
        Assert.False(Physics.AreLayersIgnored(Layers.Clouds, Layers.BackgroundArt));
    }

    [Fact]
    public void The_points_of_all_touches_can_be_read()
    {
        Physics.Gravity = new(0, -50);
        // The two blocks meet at x = 0, right under the crate, so it rests on two colliders with
        // one or two points on each.
        Block(-3, -2, 6, 4);
        Block(3, -2, 6, 4);
        var crate = Crate(0, 2.1f);
        GameLoop.RunFor(1);
        var points = new ContactPoint[10];
        int count = crate.Get<BoxCollider>().GetContacts(points);
        Assert.InRange(count, 2, 4);
        Assert.All(points[..count], point => Assert.True(point.Normal.Y > 0.99f && point.Own == crate.Get<BoxCollider>()));
        Assert.True(crate.Get<BoxCollider>().IsTouching(LayerMask.Of(0)));
        Assert.False(crate.Get<BoxCollider>().IsTouching(LayerMask.Of(1)));
    }

    [Fact]
    public void A_solid_that_became_a_trigger_can_be_ignored()
    {
        Physics.Gravity = default;
        var block = Block(0, 0, 4, 4);
        var crate = Crate(20, 0);
        var ear = Listen(crate);
        GameLoop.RunFrames(1);
        block.IsTrigger = true;
        // The block was solid when it was made, so the "in" shows that it now meets the crate as a
        // trigger.
        crate.Position = default;
        GameLoop.RunFrames(1);
        foreach (bool ignore in new[] { true, false })
        {
            // Pair and layers are ignored together and released together. Ignoring gives the
            // "out", releasing gives the second "in", though nothing has moved.
            Physics.Ignore(block, crate.Get<Collider>(), ignore);
            Physics.IgnoreLayers(block.Layer, crate.Layer, ignore);
            GameLoop.RunFrames(1);
        }
        Assert.Equal("in out in", ear.News);
    }

    [Theory]
    [InlineData(0, "in", "in out")]
    [InlineData(1, "in", "in out")]
    [InlineData(0, "inside", "in inside out")]
    [InlineData(1, "inside", "in inside out")]
    public void An_object_destroyed_in_a_contact_hook_is_still_reported_to_leave(int who, string when, string heard)
    {
        Physics.Gravity = default;
        Ear[] ears = [Listen(Zone(0, 0, 4, 4)), Listen(Crate(0, 0))];
        // The listener chosen by who destroys its own object in the middle of a notice. The other
        // one must still get the notice of that step and then an exit, whichever of the two was
        // told first.
        ears[who].onHear = (what, contact) =>
        {
            if (what == when) EngineObject.DestroyNow(contact.Own.Object);
        };
        GameLoop.RunFrames(4);
        // With two listeners, 1 - who is the index of the survivor.
        Assert.Equal(heard, string.Join(' ', ears[1 - who].heard));
    }
}
