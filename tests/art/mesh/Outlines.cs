/*
 * Checks the way from an outline to a mesh: cutting it into triangles, fading its edge, and the
 * PolyLine2D that supplies smoothed points. The triangulator and TavikMesh are called directly
 * with plain points. The line tests go through Line, which makes an object with a PolyLine2D, and
 * the last one adds a mesh builder and an animator whose handles move the points while frames run.
 */
using Tavik.Visual;

/// Lines, and flat meshes that fill an outline.
public class Outlines : GameTest
{
    static readonly Vector2[] square = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];

    static Vector2[] Points(string places) => [.. places.Split(' ').Select(place => place.Split(',')).Select(xy => new Vector2(float.Parse(xy[0]), float.Parse(xy[1])))];

    /// <summary>
    /// The expected text lists corner numbers, three to a triangle. In the first three rows the
    /// triangles run clockwise, whichever way the outline does. The dented outline has five corners
    /// and so gets three triangles; three corners in a row enclose nothing and give none.
    /// </summary>
    [Theory]
    [InlineData("0,0 1,0 1,1 0,1", "3 2 1 1 0 3")]
    [InlineData("0,1 1,1 1,0 0,0", "0 1 2 2 3 0")]                      // the same corners in reverse order: the triangles are the same, only their corners have other numbers
    [InlineData("0,0 4,0 4,4 2,2 0,4", "3 1 0 0 4 3 3 2 1")]            // a dent: triangles in which its tip lies are skipped
    [InlineData("0,0 1,0 2,0", "")]
    [InlineData("0,0 2,2 2,0 0,2", "3 2 1")]                            // the outline crosses itself, so a triangle is missing
    public void AnOutlineIsCutIntoTriangles(string outline, string triangles) =>
        Assert.Equal(triangles, string.Join(' ', new TavikTriangulator([.. Points(outline)]).Triangulate()));

    /// <summary>
    /// The corner at 0,0 moves along its diagonal, so a feather of 0.5 shifts X by 0.5 / √2 =
    /// 0.3536. A positive feather leaves the solid ring on the outline and puts the faded one
    /// inside; a negative one pushes the solid ring out and leaves the faded one on the outline.
    /// </summary>
    [Theory, InlineData(0.5f, 0, 0.3536f), InlineData(-0.5f, -0.3536f, 0)]
    public void AnEdgeFadesInsideTheOutlineOrBackToIt(float feather, float solid, float faded)
    {
        var mesh = TavikMesh.BuildMesh(square, new() { featherOffset = feather, vertexColor = Color.Red, uvScale = 1, uvRatio = 2 }, null);
        // Four solid corners and four faded ones. The filling takes 2 triangles and the four edges
        // 2 each: 10 * 3 = 30 indices.
        Assert.Equal((8, 30), (mesh.VertexCount, mesh.IndexCount));
        Assert.Equal(solid, mesh.Vertices[0].X, 3);
        Assert.Equal(faded, mesh.Vertices[4].X, 3);
        Assert.Equal((Color.Red, Color.Red.WithAlpha(0)), (mesh.Colors[0], mesh.Colors[4]));
        // Corner 2 is used because its X isn't 0 in either row; at corner 0 the first row would
        // hold for any ratio.
        Assert.Equal(2 * mesh.Vertices[2].X, mesh.Uv[2].X, 5);
    }

    static PolyLine2D Line(bool closed, int smoothing, params Vector2[] points)
    {
        var line = new SceneObject("Line").Add<PolyLine2D>();
        (line.closed, line.smoothingLevel) = (closed, smoothing);
        line.SetPointsLocalSpace2D(points);
        return line;
    }

    /// <summary>
    /// A closed line has 4 stretches of 3 points, 12 in all, and begins just after point 0, which
    /// therefore comes last at 11. An open one has 3 stretches of 4 and its starting point, 13 in
    /// all. Level 0 returns the points themselves.
    /// </summary>
    [Theory, InlineData(true, 3, 12, "2 5 8 11"), InlineData(false, 4, 13, "4 8 12"), InlineData(true, 0, 4, "1 2 3")]
    public void ACurveRunsThroughItsPoints(bool closed, int smoothing, int count, string at)
    {
        var curve = Line(closed, smoothing, square).GetPointsLocalSpace2D();
        Assert.Equal(count, curve.Length);
        // Starts at 1 because the first index belongs to the second point; the remainder by 4
        // brings the closed line's last index back to point 0.
        int point = 1;
        foreach (int i in at.Split(' ').Select(int.Parse)) Assert.True(Same(square[point++ % 4], curve[i]), $"{i}: {curve[i]}");
    }

    [Fact]
    public void AShortLineGetsExtraPointsAndKeepsThem()
    {
        var line = Line(false, 1, new(0, 0), new(8, 0));
        line.minimalPoints = 5;
        // New points halve the last stretch again and again: 0 8, then 0 4 8, then 0 4 6 8, then 0
        // 4 6 7 8.
        Assert.Equal([0, 4, 6, 7, 8], line.GetPointsLocalSpace2D().Select(point => point.X));
        Assert.Equal((0, 8), (line.points[0].localPosition.X, line.points[^1].localPosition.X));
        line.RemovePoint(2);
        line.minimalPoints = 1;
        line.RemovePoints([0]);
        // Still five after both removals, even though the minimum was lowered to 1 before the
        // second.
        Assert.Equal(5, line.points.Count);
    }

    [Fact]
    public void ALineFollowsItsHandlesWhileOnScreen()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new(0, 0, -30);
        var line = Line(false, 1, [new(-4, 0), new(-2, 0), new(0, 0), new(2, 0), new(4, 0)]);
        // Moves the line off the origin, so that world and local places differ and a mix-up of the
        // two would show.
        line.Transform.Position = new(1, 0, 0);
        line.Object.Add<MeshRenderer>();
        line.Object.Add<MeshCreator_SnakeFreize>();
        line.Object.Add<MeshBuilderV3>().meshBuilderGenericParameters.material = Material.Default;
        line.Get<MeshBuilderV3>().CompleteBuildMesh(false);
        line.Get<MeshRenderer>().Enabled = true;
        var holder = line.Object.Add<Polyline2DAnimator>();
        GameLoop.RunFrames(3);
        holder.points[2].Position = new(1, 5, 0);
        GameLoop.RunFrames(2);
        // The handle stands at 1,5 in the world; less the line's own X of 1 that is 0,5.
        Assert.Equal(new Vector2(0, 5), line.points[2].localPosition);
        Assert.InRange(line.Get<MeshRenderer>().SharedMesh.Bounds.Max.Y, 5, 7);

        line.AddPoint(new(9, 0, 0));
        GameLoop.RunFrames(2);
        // AddPoint takes a world place: as a local 9, the handle would stand at 10.
        Assert.Equal(("5", 9f), (holder.points[5].Name, holder.points[5].Position.X));

        line.Transform.Position = new(1000, 0, 0);
        // Lets the line go out of view before its handle is moved; from then on the point must not
        // follow.
        GameLoop.RunFrames(2);
        holder.points[2].Position = new(1000, 50, 0);
        GameLoop.RunFrames(2);
        Assert.NotEqual(50, line.points[2].localPosition.Y);
    }
}
