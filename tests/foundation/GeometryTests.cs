public class GeometryTests : GameTest
{
    static readonly Vector3 right = Vector3.UnitX, up = Vector3.UnitY;

    [Fact]
    public void Angles_turn_from_x_toward_y()
    {
        Assert.Equal(270, new Vector2(0, -1).AngleFromVector2(true));
        Assert.Equal(-90, new Vector2(0, -1).AngleFromVector2());
        Assert.Equal(90, TavikGeometry.AngleBetweenVector2(Vector2.UnitX, Vector2.UnitY), 4);
        Assert.Equal(-90, TavikGeometry.SignedAngleBetween(up, right, Vector3.UnitZ), 4);
        Assert.Equal((90f, 270f), (TavikGeometry.GetClockWiseAngleBetween(right, up), TavikGeometry.GetCounterClockWiseAngleBetween(right, up)));
        Assert.Equal((0f, 360f), (TavikGeometry.GetClockWiseAngleBetween(up, up), TavikGeometry.GetCounterClockWiseAngleBetween(up, up)));
        Assert.Equal((350f, 340f, 20f), (TavikGeometry.ClampAngle360(350, 20), TavikGeometry.ClampAngle360(300, 20), TavikGeometry.ClampAngle360(30, 20)));
        Assert.Equal((-20f, 15f), (TavikGeometry.ClampAngle180(-50, -20), TavikGeometry.ClampAngle180(15, 20)));
        Assert.True(Same(new(0, 1), TavikGeometry.RotateInDirection(new(5, 0), 90, 0)));
        Assert.True(Same(new(1, 2), new Vector2(2, 1).Rotate(90, new(1, 1))));
    }

    [Theory]
    [InlineData(0, 0, 2, 2, 0, 2, 2, 0, true, 1, 1)]
    [InlineData(0, 0, 2, 2, 1, 1, 3, 0, true, 1, 1)]            // an end of the second segment counts
    [InlineData(0, 0, 1, 1, 1, 1, 2, 0, false, 1, 1)]           // an end of the first one doesn't, but its point is returned
    [InlineData(0, 0, 1, 1, 0, 1, 1, 2, false, 9, 9)]
    public void Segments_cross(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, bool cross, float x, float y)
    {
        var point = new Vector2(9, 9);
        Assert.Equal(cross, TavikGeometry.IsSegmentIntersect(new(ax, ay), new(bx, by), new(cx, cy), new(dx, dy), ref point));
        Assert.Equal(new(x, y), point);
    }

    [Fact]
    public void Nearest_points_of_segments_and_rectangles()
    {
        Vector2 o = new(0, 0), far = new(4, 2);
        Assert.Equal(o, TavikGeometry.GetClosestPointOnLineSegment(o, o, far));
        Assert.True(Same(new(2, 1), TavikGeometry.GetClosestPointOnLineSegment(o, far, new(1.5f, 2))));
        Assert.Equal(new(2, 1), TavikGeometry.GetXProjectedOnSegment(far, o, new(2, 5)));
        Assert.Equal(far, TavikGeometry.GetXProjectedOnSegment(o, far, new(9, 0)));
        Assert.Equal(new(2, 1), TavikGeometry.GetYProjectedOnSegment(o, far, new(7, 1)));
        Assert.Equal(new(3, 1), TavikGeometry.GetYProjectedOnSegment(new(4, 0), new(2, 2), new(7, 1)));
        Assert.Equal((5f, 0f), (TavikGeometry.DistancePointToRectangle(new(-3, -4), o, new(1, 1)), TavikGeometry.DistancePointToRectangle(new(0.5f, 1), o, new(1, 1))));
    }

    [Fact]
    public void The_nearest_of_many()
    {
        Assert.Equal((0, -1, 0), (TavikGeometry.GetMinIndexDistanceFrom([2, 5, 5], 5), TavikGeometry.GetMinIndexDistanceFrom([5, 5], 5), TavikGeometry.GetMaxIndexDistanceFrom([9, 1, 5], 5)));
        List<Vector2> points = [new(1, 0), new(3, 0), new(-1, 0)];
        Assert.Equal(0, TavikGeometry.GetIndexOfClosestPoint2D(Vector2.Zero, points));
        Assert.Equal(2, TavikGeometry.GetIndexOfClosestPoint2D(Vector2.Zero, points, [5]));
        List<SceneObject> things = [new("a") { Tag = "Player" }, new("b"), new("c")];
        things[1].Transform.Position = new(2, 0, 0);
        things[2].Transform.Position = new(1, 0, 0);
        Assert.Equal(2, TavikGeometry.GetIndexOfClosestPoint(Vector3.Zero, things, "Player"));
        TavikGeometry.SortGameObjectsClosest(things, new(5, 0, 0));
        Assert.Equal("bca", string.Concat(things.Select(x => x.Name)));
    }

    [Fact]
    public void Colliders_as_simple_shapes()
    {
        var ball = new SceneObject("ball").Add<CircleCollider>();
        ball.radius = 1;
        ball.offset = new(1, 0);
        ball.Transform.LocalScale = new(2, 2, 1);
        ball.Transform.Angle = 90;
        Assert.True(Same(new(0, 2), ball.GetCenter()));
        Assert.Equal(2, ball.GetRange(), 4);
        var box = new SceneObject("box").Add<BoxCollider>();
        box.size = new(2, 2);
        box.Transform.Position = new(2.5f, 2, 0);
        Assert.True(box.CollideWith(ball) && ball.CollideWith(box));
        box.Transform.Position = new(4, 2, 0);
        Assert.False(box.CollideWith(ball) || box.CollideWith((Collider)null));
        Assert.Equal([new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)], TavikGeometry.GetBoxCollider2DCorners(box));
    }
}
