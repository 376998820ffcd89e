using Brondelix.Content;
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Boughs and the like: bands along an open line.
public class BandsAlongLines : GameTest
{
    public BandsAlongLines() => FriezeSettingGet.FriezeSettingParam = GroundBands.Settings();

    static MeshCreator_SnakeFreize Band(int points, int smoothing = 1, bool caps = false, SceneObject at = null)
    {
        at = at != null ? at : Place("Band");
        at.With<PolyLine2D>(line => (line.smoothingLevel, line.points) = (smoothing, [.. Enumerable.Range(0, points).Select(i => new Polyline2DPoint(new(4 * i, 0)))]));
        return at.With<MeshCreator_SnakeFreize>(snake => snake.endingMode = caps).Get<MeshCreator_SnakeFreize>();
    }

    [Theory]
    [InlineData(3, 1, false, 3, 4)]             // a short line gets extra points between its own
    [InlineData(6, 1, false, 4, 6)]
    [InlineData(6, 1, true, 6, 6)]
    [InlineData(5, 1, true, 4, 4)]
    [InlineData(7, 4, true, 19, 32)]
    public void ABandHasARingAtEachPointOfItsCurveAndSeamsBesideItsCaps(int points, int smoothing, bool caps, int rings, int pieces)
    {
        var mesh = Band(points, smoothing, caps).BuildMesh(new(), false);
        Assert.Equal((3 * rings, 6 * 2 * pieces / 2), (mesh.vertices.Length, mesh.triangles.Length));
        if (!caps) return;
        Assert.Equal((0f, 1f), (mesh.uv[0].X, mesh.uv[^1].X));
        Assert.Equal(0.5f, mesh.uv[^1].Y);
    }

    [Fact]
    public void AMovedPointKeepsTheTextureWhereItIsLocked()
    {
        var band = Band(6);
        (band.lockUv, band.enableAlpha, band.alpha) = (true, true, Curve.Line(0, 1, 1, 0));
        var before = band.BuildMesh(new(), false).uv.ToArray();
        band.polyline2D.points[2].localPosition.Y = 5;
        var after = band.BuildMesh(new(), false);
        Assert.Equal(before, after.uv);
        Assert.Equal((1f, 0f), (after.colors[0].A, after.colors[2].A));
        Assert.True(after.vertices[3].Y < 5 && after.vertices[5].Y > 5);

        (band.endingMode, band.subdivision) = (true, 2);                // as many vertices as before, in other places
        after = band.BuildMesh(new(), false);
        Assert.True(after.triangles.Max() < after.vertices.Length);
        Assert.Equal(12, after.vertices.Length);
    }

    [Fact]
    public void ANewPointGetsItsWidthFromItsNeighbours()
    {
        var band = Band(6);
        band.BuildMesh(new(), false);
        ((ColorSizePoint)band.polyline2D.points[3].data).size = 3;
        band.polyline2D.InsertPoint(2, 1f / 3);
        band.CheckPointValue();
        Assert.Equal(1.52f, ((ColorSizePoint)band.polyline2D.points[3].data).size, 2);
    }

    [Theory, InlineData(4, 3, 4, 3), InlineData(6, 2, 2, 7), InlineData(6, 10, 6, 3), InlineData(6, 0, 1, 13)]
    public void ABandsColliderIsCoarserThanItsDrawing(int smoothing, int wanted, int used, int corners)
    {
        var band = Band(5, smoothing);
        (band.colliderSize, band.colliderReduction) = (1, wanted);
        band.BuildMesh(new(), false);
        Assert.Equal((used, corners), (band.colReductionFixed, ((EdgeCollider)band.pc2).points.Length));

        (band.isEdgeCollider, band.noVisual) = (false, true);
        Assert.Null(band.BuildMesh(new(), false));
        Assert.Equal(2 * corners, Assert.IsType<PolygonCollider>(band.pc2).points.Length);
        Assert.True(band.Get<EdgeCollider>() == null);
    }

    [Fact]
    public void TheMarksAtABandsEndsKeepTheirSize()
    {
        var parent = Place("Large").Scaled(2, 2);
        var band = Band(6, at: new SceneObject("Band", parent.Transform));
        (band.colliderSize, band.cornerTriggerOffset, band.cliffSetting) = (1, 0.5f, MeshCreator_SnakeFreize.eCornerTriggerSetting.left);
        band.BuildMesh(new(), false);
        Assert.Equal([new(0.5f, 0.5f, 1), new(-0.5f, 0.5f, 1)], band.cornerTrans.Select(mark => mark.LocalScale));
        Assert.Equal([new(4.5f, 1, 0), new(15.5f, 1, 0)], band.cornerTrans.Select(mark => mark.LocalPosition));
        Assert.True(band.cliffTrans[0] != null && band.cliffTrans[1] == null);

        band.ColliderIs(false);
        Assert.False(band.cornerTrans[0].Object.Active || band.pc2.Enabled);
        band.cornerTriggerOffset = 0;
        band.BuildMesh(new(), false);
        band.cornerTriggerOffset = 0.5f;
        band.BuildMesh(new(), false);
        GameLoop.RunFrames(1);
        Assert.Equal(2, band.triggerCornerRoot.ChildCount);
    }

    [Fact]
    public void HeroesJumpUpThroughABoughAndLandOnIt()
    {
        GroundBands.Bough(Place("Bough"), 1, 4, (-14, 0), (-10, 0), (0, 0), (10, 0), (14, 0));
        var stone = Place("Stone", 0, -4).With<BoxCollider>().With<RigidBody>(b => b.Velocity = new(0, 12));
        GameLoop.RunFor(4);
        Assert.InRange(stone.Transform.Position.Y, 1.2f, 1.35f);
    }
}
