/// <summary>
/// Moves a trail through simulated frames and judges it by its bounds, then checks the corner
/// vertices of a band built straight from points. The width is set to 0 before flying, so that the
/// bounds show length alone.
/// </summary>
public class TrailTests : GameTest
{
    readonly TrailRenderer trail;

    public TrailTests() => trail = new SceneObject("Trail").Add<TrailRenderer>();

    void Fly(float seconds)
    {
        for (float t = 0; t < seconds; t += 0.02f)
        {
            trail.Transform.Position += new Vector3(0.2f, 0, 0);        // 10 units a second
            GameLoop.RunFrame(0.02);
        }
    }

    [Fact]
    public void ATrailIsAsLongAsItsTimeAndFadesAway()
    {
        trail.width = 0;
        Fly(2);
        // At 10 units a second, a length near 5 means that points live for about half a second.
        Assert.InRange(trail.Bounds.Size.X, 4.6f, 5.2f);
        trail.emitting = false;
        Fly(0.3f);
        Assert.True(trail.HasContent);
        Fly(0.3f);
        Assert.False(trail.HasContent);
    }

    [Fact]
    public void AClearedTrailIsNotJoinedToItsOldPlace()
    {
        trail.width = 0;
        Fly(1);
        trail.Transform.Position = new(500, 0, 0);
        trail.Clear();
        Fly(0.1f);
        // Joined to its old place near x = 10, the trail would span some 490 units; 0.1 s of
        // flight gives about 1.
        Assert.InRange(trail.Bounds.Size.X, 0.5f, 1.5f);
    }

    [Fact]
    public void ABentLineKeepsItsWidth()
    {
        var band = new LineMesh();
        band.Begin(3);
        // The repeated corner has no direction of its own and must add no vertices: three distinct
        // points give 6.
        foreach (var point in new Vector3[] { new(0, 0, 0), new(10, 0, 0), new(10, 0, 0), new(10, 10, 0) }) band.Add(point);
        band.Finish(2, null, new(), 0);
        Assert.Equal(6, band.Mesh.VertexCount);
        // Half the width is 1, so the corner at (10, 0) is pushed out diagonally by (1, -1) and
        // (-1, 1), which keeps both arms 2 wide.
        Assert.Equal(new Vector3(11, -1, 0), band.Mesh.Vertices[2], (a, b) => (a - b).Length() < 0.001f);
        Assert.Equal(new Vector3(9, 1, 0), band.Mesh.Vertices[3], (a, b) => (a - b).Length() < 0.001f);
    }
}
