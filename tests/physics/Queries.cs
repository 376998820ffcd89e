public class Queries : PhysicsTest
{
    readonly Hit[] hits = new Hit[8];
    readonly Collider[] found = new Collider[8];

    [Fact]
    public void They_return_the_nearest_first_and_drop_what_doesnt_fit()
    {
        Collider far = Block(30, 0, 2, 2), near = Block(10, 0, 2, 2), zone = Zone(20, 0, 2, 2), other = Block(40, 0, 2, 2);
        other.Layer = 5;
        Assert.Equal(3, Physics.RayCast(default, Vector2.UnitX, 100, LayerMask.Of(0), hits));
        Assert.Equal([near, zone, far], hits[..3].Select(hit => hit.Collider));
        Assert.Equal(2, Physics.RayCast(default, new(7, 0), 100, LayerMask.Of(0), hits, false));
        Assert.Equal(2, Physics.LineCast(new(50, 0), new(0, 0), LayerMask.All, hits.AsSpan(0, 2)));
        Assert.Equal([other, far], hits[..2].Select(hit => hit.Collider));
        Assert.True(Physics.CircleCast(default, 1, Vector2.UnitX, 100, LayerMask.All, out var first));
        Assert.Equal(8, first.Distance, 0.01f);
        Assert.Equal(9, first.Point.X, 0.01f);
        Assert.Equal(-1, first.Normal.X, 0.001f);
        Assert.True(Physics.BoxCast(default, new(2, 2), 45, Vector2.UnitX, 100, LayerMask.Of(5), out first));
        Assert.Equal(39 - MathF.Sqrt(2), first.Distance, 0.01f);
        Assert.False(Physics.LineCast(new(0, 5), new(100, 5), LayerMask.All, out _));
        Assert.Equal(2, Physics.OverlapCircle(new(32, 0), 15, LayerMask.All, found.AsSpan(0, 2)));
        Assert.Equal([far, other], found[..2]);
    }

    [Fact]
    public void They_see_every_change_at_once()
    {
        var hero = Hero(0, 0);
        var box = new SceneObject("hand", hero.Transform).Add<BoxCollider>();
        (box.size, box.offset) = (new(2, 2), new(5, 0));
        int At(float x, float y) => Physics.OverlapPoint(new(x, y), LayerMask.All, found);
        Assert.Equal((1, 0), (At(5, 0), At(-5, 0)));
        hero.Transform.LocalScale = new(-1, 1, 1);
        Assert.Equal((0, 1), (At(5, 0), At(-5, 0)));
        hero.Transform.Position = new(100, 0, 0);
        Assert.Equal((0, 1), (At(-5, 0), At(95, 0)));
        box.Transform.LocalPosition = new(10, 0, 0);
        Assert.Equal((0, 1), (At(95, 0), At(85, 0)));
        box.size = new(40, 2);
        Assert.Equal(1, At(70, 0));
        box.Enabled = false;
        Assert.Equal(0, At(70, 0));
        box.Enabled = true;
        hero.Angle = 90;
        Assert.Equal((0, 1), (At(70, 0), At(100, -30)));
    }

    [Theory]
    [InlineData("box")]
    [InlineData("edge")]
    [InlineData("polygon")]
    [InlineData("concave")]
    public void A_cast_that_begins_inside_a_collider_hits_it_with_the_true_normal(string ground)
    {
        Collider collider = ground switch
        {
            "box" => Block(0, -5, 40, 10),
            "edge" => Line(new(20, 0), new(-20, 0)),
            _ => At(0, 0).Add<PolygonCollider>(),
        };
        if (collider is PolygonCollider polygon)
            polygon.points = ground == "polygon" ? [new(-20, -10), new(20, -10), new(20, 0), new(-20, 0)] : [new(-20, 0), new(-20, -10), new(20, -10), new(20, 8), new(16, 8), new(15, 0)];
        foreach (var direction in new Vector2[] { new(1, 0), new(0, -1), new(-3, 2) })
        {
            Assert.True(Physics.CircleCast(new(3, 0.8f), 1, direction, 5, LayerMask.All, out var hit));
            Assert.Equal((collider, 0), (hit.Collider, hit.Distance));
            Assert.True(hit.Normal.Y > 0.999f, $"{hit.Normal}");
            Assert.True(Physics.BoxCast(new(-3, 1.9f), new(2, 4), 0, direction, 5, LayerMask.All, out hit));
            Assert.True(hit.Normal.Y > 0.999f && hit.Distance == 0, $"{hit.Normal}");
        }
        if (ground == "edge") return;
        Assert.Equal(1, Physics.RayCast(new(3, -1), default, 0, LayerMask.All, hits));
        Assert.True(hits[0].Normal.Y > 0.999f);
        Assert.Equal(0, Physics.RayCast(new(3, 1), default, 0, LayerMask.All, hits));
        Assert.True(collider.Contains(new(0, -9)) && !collider.Contains(new(0, 1)));
        Assert.Equal(1, Physics.OverlapCircle(new(0, -5), 0.5f, LayerMask.All, found));
        Assert.Equal(0, collider.ClosestPoint(new(2, 7)).Y, 0.001f);
    }

    [Fact]
    public void A_concave_polygon_is_hollow_where_it_looks_hollow()
    {
        var cup = At(0, 0).Add<PolygonCollider>();
        cup.points = [new(-10, 10), new(-10, -10), new(10, -10), new(10, 10), new(8, 10), new(8, -8), new(-8, -8), new(-8, 10)];
        Assert.Equal(0, Physics.OverlapBox(new(0, 0), new(10, 10), 0, LayerMask.All, found));
        Assert.Equal(1, Physics.OverlapPoint(new(9, 0), LayerMask.All, found));
        var ball = Body(0, 0);
        ball.Object.Add<CircleCollider>().radius = 2;
        var gap = Physics.Distance(ball.Get<Collider>(), cup);
        Assert.Equal(6, gap.Distance, 0.001f);
        Physics.Gravity = new(0, -50);
        GameLoop.RunFor(1);
        Assert.Equal(-6, ball.Position.Y, 0.1f);

        var thrown = Body(0, 60);
        thrown.Object.Add<PolygonCollider>().points = cup.points;
        thrown.Transform.LocalAngle = 180;
        GameLoop.RunFor(2);
        Assert.Equal(0, Physics.OverlapPoint(thrown.Position, LayerMask.All, found, false));
        Assert.InRange(thrown.Position.Y, 15, 25);
    }

    [Fact]
    public void A_distance_says_whether_it_is_valid_and_how_deep_two_colliders_overlap()
    {
        Collider crate = Crate(0, 1.5f).Get<BoxCollider>(), floor = Floor();
        floor.IsTrigger = true;
        floor.Layer = 7;
        Physics.IgnoreLayers(0, 7);
        Physics.Ignore(crate, floor);
        var gap = crate.DistanceTo(floor);
        Assert.True(gap.IsValid && gap.IsOverlapped);
        Assert.Equal(-0.5f, gap.Distance, 0.001f);
        Assert.Equal(new(0, -1), gap.Normal);
        Assert.Equal(-0.5f, gap.PointA.Y, 0.001f);
        Assert.Equal(0, gap.PointB.Y, 0.001f);
        crate.Transform.Position = new(0, 12, 0);
        Assert.Equal(10, crate.DistanceTo(floor).Distance, 0.001f);
        Assert.Equal(new(0, 1), floor.DistanceTo(crate).Normal);
        floor.Enabled = false;
        Assert.False(crate.DistanceTo(floor).IsValid);
    }

    [Fact]
    public void A_whole_collider_is_cast_without_those_of_its_own_body()
    {
        var hero = Hero(0, 0);
        var probe = new SceneObject("probe", hero.Transform).Add<BoxCollider>();
        (probe.IsTrigger, probe.size) = (true, new(4, 6));
        var wall = Block(10, 0, 2, 10);
        Assert.Equal(1, probe.Cast(Vector2.UnitX, 20, LayerMask.All, hits));
        Assert.Equal(wall, hits[0].Collider);
        Assert.Equal(7, hits[0].Distance, 0.01f);
        Assert.Equal(0, probe.Overlap(LayerMask.All, found));
        hero.Transform.Position = new(8, 0, 0);
        Assert.Equal(1, probe.Overlap(LayerMask.All, found));
    }

    [Fact]
    public void Bounds_are_right_at_once_and_exist_while_it_is_off()
    {
        var root = At(10, 0);
        var box = root.Add<BoxCollider>();
        box.size = new(2, 4);
        Assert.Equal(new Rect(9, -2, 2, 4), box.Bounds);
        box.Enabled = false;
        root.Transform.Position = new(20, 0, 0);
        root.Transform.LocalScale = new(-2, 1, 1);
        Assert.Equal(new Rect(18, -2, 4, 4), box.Bounds);
        root.Active = false;
        box.offset = new(1, 0);
        Assert.Equal(new Rect(16, -2, 4, 4), box.Bounds);
        Assert.Equal(new(0, 0), new Vector2(SceneObject.Template("t").Add<CircleCollider>().Bounds.Center.X, 0));
    }

    [Fact]
    public void Many_moving_colliders_are_found_as_by_looking_at_each()
    {
        var random = new Random(3);
        float Random(float most) => random.NextSingle() * most;
        var all = new List<Collider>();
        for (int i = 0; i < 600; i++)
        {
            var thing = i % 2 == 0 ? Body(Random(200), Random(200), BodyKind.Kinematic).Object : At(Random(200), Random(200));
            Collider made = i % 3 == 0 ? thing.Add<CircleCollider>() : i % 3 == 1 ? thing.Add<BoxCollider>() : thing.Add<CapsuleCollider>();
            made.IsTrigger = i % 5 == 0;
            made.Layer = random.Next(32);
            thing.Transform.LocalAngle = Random(360);
            all.Add(made);
        }
        var many = new Collider[600];
        for (int i = 0; i < 1000; i++)
        {
            all[random.Next(600)].Transform.Position = new(Random(200), Random(200), 0);
            var layers = new LayerMask(random.Next() | 1 << 31);
            bool triggers = i % 2 == 0;
            Vector2 at = new(Random(200), Random(200)), direction = Angles.ToDirection(Random(360));
            bool Counts(Collider collider) => layers.Has(collider.Layer) && (triggers || !collider.IsTrigger);
            int count = Physics.OverlapCircle(at, 8, layers, many, triggers);
            Assert.Equal(all.Where(each => Counts(each) && Vector2.Distance(each.ClosestPoint(at), at) <= 8).ToHashSet(), many[..count].ToHashSet());

            bool isHit = Physics.RayCast(at, direction, 60, layers, out var hit, triggers);
            float nearest = 61;
            foreach (var each in all)
                if (Counts(each) && Convex.RayCast(at, direction, 60, each.figure.Piece(0), each.figure.Radius, out float distance, out _)) nearest = Math.Min(nearest, distance);
            Assert.Equal(nearest <= 60, isHit);
            if (isHit) Assert.Equal(nearest, hit.Distance, 0.001f);
        }
    }

    [Fact]
    public void The_debug_drawing_shows_colliders_contacts_and_probes()
    {
        Physics.Gravity = new(0, -50);
        Floor(10);
        Hero(0, 3.5f);
        GameLoop.RunFrames(5);
        PhysicsOverlay.IsShown = true;
        Physics.RayCast(new(0, 50), -Vector2.UnitY, 60, LayerMask.All, hits);
        var lines = new List<PhysicsOverlay.Line>();
        PhysicsOverlay.Draw(new(-20, -20, 40, 40), lines);
        Assert.Contains(lines, line => line.From == new Vector2(-5, 0) || line.To == new Vector2(-5, 0));
        Assert.Contains(lines, line => line.From == new Vector2(0, 50));
        Assert.Contains(lines, line => MathF.Abs(line.From.Y) < 0.2f && MathF.Abs((line.To - line.From).Length() - 1) < 0.001f);
    }
}
