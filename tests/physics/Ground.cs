/// How bodies behave on the ground when they run, jump or rest.
public class Ground : PhysicsTest
{
    static readonly PhysicsMaterial Rough = new() { friction = 1.5f }, Slippery = new() { friction = 0 };

    /// <summary>
    /// xUnit builds a new object for each test case, so this gravity is set again before each one,
    /// whatever the last one changed.
    /// </summary>
    public Ground() => Physics.Gravity = new(0, -60);

    /// <summary>
    /// The hero starts 0.02 beside the block, whose corner is at (2, 2). From 4.1 the centre of its
    /// lower round end is at 2.1, just above that corner, so the push tends to lift it onto the
    /// ledge. It has to slide off instead of hanging there.
    /// </summary>
    [Theory]
    [InlineData(100, 4.1f)]
    [InlineData(150, 5)]
    [InlineData(200, 4.1f)]
    public void Pressed_against_a_ledge_a_jumper_slides_down_past_it(float push, float from)
    {
        Physics.Gravity = default;
        Block(0, 0, 4, 4);
        var hero = Hero(3.52f, from);
        hero.Get<CapsuleCollider>().Material = Slippery;
        hero.Drag = 10;
        for (int i = 0; i < 150; i++)
        {
            hero.AddForce(new(-push, 0));
            // Stands in for gravity, which is off: 6 in each step of 0.02 seconds.
            hero.Velocity -= new Vector2(0, 6);
            GameLoop.RunFrames(1);
        }
        // The block ends at -2, so at -20 the hero is well past it.
        Assert.True(hero.Position.Y < -20, $"{hero.Position}");
    }

    [Fact]
    public void Standing_ten_minutes_changes_nothing()
    {
        // It climbs 34.64 over 60 units, which is 30 degrees. The friction needed to hold there is
        // about 0.58, well below that of Rough.
        var slope = Line(new(300, 17.32f), new(240, -17.32f));
        // The two blocks meet at x = 2, exactly under the second hero.
        Block(0, -2, 4, 4);
        Block(4, -2, 4, 4);
        var platform = Body(100, 0, BodyKind.Kinematic);
        platform.Object.Add<BoxCollider>().size = new(10, 1);
        slope.Material = platform.Get<BoxCollider>().Material = Rough;

        RigidBody[] heroes = [Hero(270, 4.5f), Hero(2, 3.6f), Hero(100, 4.1f)];
        foreach (var hero in heroes) hero.Get<CapsuleCollider>().Material = Rough;
        var ears = heroes.Select(Listen).ToArray();
        void Step(int i)
        {
            // Sways about 20 units to either side and nearly 8 up and down, with different
            // periods, so that the rider is pulled in changing directions.
            platform.Velocity = new(10 * MathF.Cos(i * 0.01f), 5 * MathF.Cos(i * 0.013f));
            GameLoop.RunFrames(1);
        }
        // Four seconds to land and come to rest before anything is recorded.
        for (int i = 0; i < 200; i++) Step(i);
        var places = heroes.Select(hero => hero.Position).ToArray();
        // The third hero rides along, so its place is kept relative to the platform.
        places[2] -= platform.Position;
        // Forgets the landings. From here on, a single lost or new contact shows up in the news.
        foreach (var ear in ears) ear.heard.Clear();
        // 30000 steps of 0.02 seconds are the ten minutes.
        for (int i = 200; i < 30000; i++) Step(i);

        // Compared without tolerance: a resting body may not creep at all, even on the slope.
        Assert.Equal(places[0], heroes[0].Position);
        Assert.Equal(places[1], heroes[1].Position);
        var ride = heroes[2].Position - platform.Position - places[2];
        Assert.True(ride.Length() < 0.1f, $"slid {ride} on the platform");
        Assert.All(ears, ear => Assert.Equal("", ear.News));
    }

    /// Characters push themselves down in every step and have no friction.
    [Fact]
    public void Pressed_to_the_ground_it_neither_trembles_nor_loses_touch()
    {
        Physics.Gravity = default;
        Block(0, -2, 4, 4);
        Block(4, -2, 4, 4);
        // The points lie on one straight line, and a hero stands exactly on the one at 35.
        Line(new(40, 0), new(35, 0), new(30, 0), new(20, 0));
        // A valley with sides of 4 in 5. A round end of radius 1.5 fits in with its centre about
        // 1.92 up, which puts the hero at 3.92. It therefore starts at 6, since 3.6 would be
        // inside the lines.
        Line(new(60, 4), new(55, 0), new(50, 4));
        Block(80, -2, 20, 4).Object.Add<PlatformEffector>();
        Block(100, -2, 20, 4);
        // The wall's left side is at 102, where the hero from 100.5 has its right side. The
        // sideways force in Press keeps that hero in the corner.
        Block(103, 5, 2, 20);
        // The top is straight through the point at 135 and breaks off downwards at 140. A hero
        // stands on each of these points.
        At(0, 0).Add<PolygonCollider>().points = [new(130, 0), new(135, 0), new(140, 0), new(150, -9), new(120, -9), new(120, 3)];
        // In order: a seam between blocks, a point inside a chain, a valley, a one-way block, a
        // corner, a point inside an outline and the brink of a slope. The index 4 in Press relies
        // on this order.
        var places = new float[] { 2, 35, 55, 80, 100.5f, 135, 140 };
        var heroes = places.Select(x => Hero(x, x == 55 ? 6 : 3.6f)).ToArray();
        void Press(int steps)
        {
            for (int i = 0; i < steps; i++)
            {
                foreach (var hero in heroes) hero.AddForce(new(hero == heroes[4] ? 60 : 0, -60));
                GameLoop.RunFrames(1);
            }
        }
        foreach (var hero in heroes)
        {
            hero.Get<Collider>().Material = Slippery;
            hero.Drag = 3;
        }
        // They settle before the ears are added, so the landings aren't heard.
        Press(200);
        var before = heroes.Select(hero => hero.Position).ToArray();
        var ears = heroes.Select(Listen).ToArray();
        Press(3000);
        for (int i = 0; i < heroes.Length; i++)
        {
            Assert.True(ears[i].News == "", $"at {places[i]} it heard {ears[i].News}");
            Assert.True(Vector2.Distance(before[i], heroes[i].Position) < 0.02f, $"from {before[i]} to {heroes[i].Position}");
        }
    }

    /// <summary>
    /// The wall's near side is at 9.5, so a hero 3 wide can come to 8 at most. With a way of 12 a
    /// single step would carry it from 0 to beyond the wall, which only a check along the way can
    /// notice.
    /// </summary>
    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 5)]
    [InlineData(true, 12)]
    [InlineData(false, 12)]
    public void A_thin_wall_stops_the_fastest_hero(bool isMoved, float way)
    {
        Physics.Gravity = default;
        Block(10, 0, 1, 20);
        // The shifted starts leave different remainders before the wall.
        for (float start = 0; start < 5; start += 0.37f)
        {
            var hero = Hero(start, 0);
            if (isMoved) hero.MoveTo(new(start + way, 0));
            else hero.Velocity = new(way / Clock.Step, 0);
            // MoveTo is done after one step, while a velocity goes on and gets time to press
            // against the wall.
            GameLoop.RunFrames(isMoved ? 1 : 20);
            // A move that ends before the wall must not be cut short: from 0 with a way of 5 it
            // has to come to about 5.
            Assert.InRange(hero.Position.X, Math.Min(start + way, 8) - 0.2f, 8.2f);
            // Gone at once, so that it isn't in the way of the next hero.
            EngineObject.DestroyNow(hero.Object);
        }
    }

    /// <summary>
    /// Each kind of floor is paired with a capsule (true) and a box (false).
    /// </summary>
    public static TheoryData<string, bool> Floors => new() { { "tiles", true }, { "tiles", false }, { "edges", true }, { "edges", false }, { "chain", true }, { "chain", false }, { "outline", true }, { "outline", false } };

    [Theory]
    [MemberData(nameof(Floors))]
    public void Runners_dont_stumble_at_seams(string floor, bool isCapsule)
    {
        const int tiles = 60;
        // All four floors have a level top at 0 with a point or seam at each multiple of 4. They
        // differ in whether the pieces know of each other: one open line, one closed outline,
        // separate blocks or separate edges.
        if (floor == "chain") Line(Enumerable.Range(0, tiles + 1).Select(i => new Vector2(i * 4, 0)).ToArray());
        else if (floor == "outline") At(0, 0).Add<PolygonCollider>().points = Enumerable.Range(0, tiles + 1).Select(i => new Vector2(i * 4, 0)).Append(new(tiles * 4, -9)).Append(new(0, -9)).ToArray();
        else
            for (int i = 0; i < tiles; i++)
                if (floor == "tiles") Block(i * 4 + 2, -2, 4, 4);
                else Line(new(i * 4, 0), new(i * 4 + 4, 0));
        // Start and speed change a little with each run, so the seams are met at different
        // fractions of a step.
        for (int run = 0; run < 12; run++)
        {
            var hero = Body(6 + run * 0.055f, 3.6f);
            hero.Frozen = Freeze.Rotation;
            if (isCapsule) hero.Object.Add<CapsuleCollider>().size = new(3, 7);
            else hero.Object.Add<BoxCollider>().size = new(3, 7);
            hero.Get<Collider>().Material = Slippery;
            // Lets the hero drop the last 0.1, so that the height is measured at rest.
            GameLoop.RunFrames(30);
            float height = hero.Position.Y;
            // Set once and never renewed, so speed lost at a seam stays lost and is seen. The
            // check inside the loop also ends the test if the hero gets stuck.
            hero.Velocity = new(30 + run * 0.1f, 0);
            while (hero.Position.X < 200)
            {
                GameLoop.RunFrames(1);
                Assert.True(hero.Velocity.X > 29.9f, $"slowed to {hero.Velocity.X} at {hero.Position.X}");
                Assert.Equal(height, hero.Position.Y, 0.05f);
            }
            EngineObject.DestroyNow(hero.Object);
        }
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void Runners_follow_hills_in_either_order_of_points(bool isCapsule, bool isReversed)
    {
        // The steepest part rises 0.2 for each unit, about 11 degrees.
        static float Height(float x) => MathF.Sin(x * 0.04f) * 5;
        var points = Enumerable.Range(0, 301).Select(i => new Vector2(i * 2, Height(i * 2)));
        Line((isReversed ? points.Reverse() : points).ToArray());
        var hero = Body(10, 12);
        hero.Frozen = Freeze.Rotation;
        if (isCapsule) hero.Object.Add<CapsuleCollider>().size = new(3, 7);
        else hero.Object.Add<BoxCollider>().size = new(3, 7);
        hero.Get<Collider>().Material = Slippery;
        GameLoop.RunFor(1);
        float start = hero.Position.X;
        for (int i = 0; i < 800; i++)
        {
            // Only the sideways speed is renewed. The upward part is left to gravity and the
            // ground, or the hero couldn't follow the hills.
            hero.Velocity = new(30, hero.Velocity.Y);
            GameLoop.RunFrames(1);
            // Half the hero's height is 3.5, so this allows it to sink in by 0.2.
            Assert.True(hero.Position.Y > Height(hero.Position.X) + 3.3f, $"sank at {hero.Position}");
        }
        // 800 steps at 30 make 480 units at full speed. The rest is allowed for the slopes.
        Assert.True(hero.Position.X - start > 450, $"came only to {hero.Position.X}");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Landing_fast_on_tiles_costs_no_speed_and_hardly_sinks_in(bool isCapsule)
    {
        for (int i = 0; i < 60; i++) Block(i * 4 + 2, -2, 4, 4);
        // Varies place and height, so that the landings hit the tiles and their seams at different
        // depths.
        for (int run = 0; run < 40; run++)
        {
            var hero = Body(10 + run * 0.07f, 12 + run * 0.12f);
            hero.Frozen = Freeze.Rotation;
            if (isCapsule) hero.Object.Add<CapsuleCollider>().size = new(3, 7);
            else hero.Object.Add<BoxCollider>().size = new(3, 7);
            hero.Get<Collider>().Material = Slippery;
            // It falls at least 1.4 units in a step, enough to end one deep inside a tile, where
            // the nearest way out could be sideways and would cost speed.
            hero.Velocity = new(30, -70);
            float deepest = 9;
            for (int i = 0; i < 60; i++)
            {
                GameLoop.RunFrames(1);
                deepest = Math.Min(deepest, hero.Position.Y);
            }
            Assert.Equal(30, hero.Velocity.X, 0.1f);
            Assert.True(deepest > 3.3f, $"sank to {deepest}");
            EngineObject.DestroyNow(hero.Object);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Falling_along_a_tiled_wall_costs_no_speed(bool isCapsule)
    {
        // The blocks form one wall with its left side at 2, and the hero starts 0.05 away from it.
        Physics.Gravity = new(0, -80);
        for (int i = 0; i < 60; i++) Block(4, -i * 4, 4, 4);
        for (int run = 0; run < 20; run++)
        {
            var hero = Body(0.45f, run * 0.11f);
            hero.Frozen = Freeze.Rotation;
            if (isCapsule) hero.Object.Add<CapsuleCollider>().size = new(3, 7);
            else hero.Object.Add<BoxCollider>().size = new(3, 7);
            hero.Get<Collider>().Material = Slippery;
            float before = 0;
            for (int i = 0; i < 70; i++)
            {
                // Keeps it pressed to the wall, so that it passes the seams in touch with them.
                hero.AddForce(new(120, 0));
                GameLoop.RunFrames(1);
                // Gravity alone makes the fall faster in each step. A step without gain means that
                // a seam held the hero up.
                Assert.True(hero.Velocity.Y < before, $"caught at {hero.Position}: {before} to {hero.Velocity.Y}");
                before = hero.Velocity.Y;
            }
            EngineObject.DestroyNow(hero.Object);
        }
    }

    /// <summary>
    /// Counterpart to the smooth seams: an edge that really stands out must not be smoothed away.
    /// The step is 2 high, above the hero's round end of 1.5, and begins at 18, so the hero stops
    /// at 18 - 1.5 = 16.5.
    /// </summary>
    [Fact]
    public void A_real_step_still_stops_a_runner()
    {
        Floor();
        Block(20, 1, 4, 2);
        var hero = Hero(0, 3.6f);
        for (int i = 0; i < 100; i++)
        {
            hero.Velocity = new(20, hero.Velocity.Y);
            GameLoop.RunFrames(1);
        }
        Assert.Equal(16.5f, hero.Position.X, 0.2f);
    }

    /// <summary>
    /// The belt itself doesn't move. Friction alone brings the crate from rest to the surface's
    /// speed.
    /// </summary>
    [Fact]
    public void A_belt_carries_what_stands_on_it()
    {
        var belt = Floor();
        belt.SurfaceSpeed = 6;
        var crate = Crate(0, 2.1f);
        GameLoop.RunFor(2);
        Assert.Equal(6, crate.Velocity.X, 0.05f);
    }

    /// <summary>
    /// The collider is already touching the floor when its material changes, so the new values have
    /// to reach contacts that exist.
    /// </summary>
    [Fact]
    public void Friction_and_bounce_can_be_swapped_during_play()
    {
        Floor();
        var crate = Crate(0, 2.1f);
        var box = crate.Get<BoxCollider>();
        box.Material = Slippery;
        crate.Velocity = new(10, 0);
        GameLoop.RunFor(1);
        Assert.Equal(10, crate.Velocity.X, 0.01f);
        box.Material = Rough;
        GameLoop.RunFor(1);
        Assert.Equal(0, crate.Velocity.X, 0.01f);
        box.Material = new() { bounce = 0.8f };
        // From here the crate falls 10 units and lands at about 34.6. With a bounce of 0.8 it
        // leaves at about 27.7, clearly above the 20 asked for.
        crate.Position = new(0, 12);
        bool bounced = false;
        for (int i = 0; i < 60; i++)
        {
            GameLoop.RunFrames(1);
            // Looked at in each step, because gravity soon uses up the speed of the bounce.
            bounced |= crate.Velocity.Y > 20;
        }
        Assert.True(bounced);
    }
}
