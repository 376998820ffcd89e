using Brondelix.Content;
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Grounds that are built from their outline while the game runs.
public class BuiltGrounds : GameTest
{
    static readonly (float x, float y)[] block = [(0, 0), (0, 10), (10, 10), (10, 0)];

    public BuiltGrounds() => FriezeSettingGet.FriezeSettingParam = GroundBands.Settings();

    static Frieze Ground(params (float x, float y)[] corners)
    {
        var ground = Place("Ground").OnLayer(Layers.Ground)
            .With<PolyLine2D>(line => line.points = [.. corners.Select(corner => new Polyline2DPoint(new(corner.x, corner.y)))])
            .With<Frieze>(f => (f.enableFrieze, f.enableFill, f.enableCollider) = (true, true, true)).Get<Frieze>();
        ground.strechFrieze = 1000;
        return ground;
    }

    [Fact]
    public void ABandFitsRoundItsGroundInWholeRepeats()
    {
        var ground = Ground(block);
        GameLoop.RunFrames(1);
        var shape = new BandedGround.ContinousMesh_Param { size = new(2, 0), groundCenter = 0.5f, profileStep = 3, vRatio = 100, backFriezeStrech = 1, isClosed = true };
        List<Vector3>[] rows = [new(), new(), new()];
        var band = new BandedGround.ContinousFriezeData();
        ground.friezeColor = Color.White;
        var mesh = ground.BuildContinousMesh([.. block.Select(corner => new Vector2(corner.x, corner.y))], shape, rows, band, true);

        Assert.Equal(13 * 4, mesh.VertexCount);
        Assert.True(Vector2.Distance(new(0.7071f, 0.7071f), band.pointV2[0]) < 1e-3f, $"{band.pointV2[0]}");
        Assert.Equal(3, mesh.Uv[12].X, 4);
        Assert.Equal("verticalLeft horizontal verticalRight roof", string.Join(' ', band.pointOrientations));
        Assert.Equal([4, 4, 4], rows.Select(row => row.Count));
        Assert.Null(ground.BuildContinousMesh([new(0, 0), new(0, 10), new(10, 10)], shape, [new(), new(), new()], new(), false));
    }

    [Fact]
    public void ABandAlongAnOpenLineReachesBelowAndAboveIt()
    {
        var shape = new BandedGround.ContinousMesh_Param { size = new(4, 4), groundCenter = 0.9f, profileStep = 3, vRatio = 200, backFriezeStrech = 1 };
        var data = new BandedGround.ContinousFriezeData();
        var band = new GroundBand([new(0, 0), new(10, 0), new(20, 0)], ref shape, new(), data) { fitsBetweenEnds = true };
        band.Build([new(), new(), new()]);
        var mesh = band.ToMesh();
        int row = mesh.vertices.Length / 4;
        Assert.Equal([-3.6f, -2.267f, -0.933f, 0.404f], Enumerable.Range(0, 4).Select(i => MathF.Round(mesh.vertices[i * row].Y, 3)));
        Assert.Equal((0f, 4f), (data.pointDistances[0], data.pointDistances[^1]));
    }

    [Theory]
    [InlineData(1, 0.74f, BandedGround.eFriezeOrientation.horizontal)]
    [InlineData(-1, 0, BandedGround.eFriezeOrientation.roof)]
    [InlineData(0.6f, 0.8f, BandedGround.eFriezeOrientation.verticalLeft)]
    [InlineData(0.6f, -0.8f, BandedGround.eFriezeOrientation.verticalRight)]
    public void SlopeAndDirectionTellGroundFromWallAndRoof(float x, float y, BandedGround.eFriezeOrientation side) =>
        Assert.Equal(side, Frieze.GetOrientation([new(0, 0), new(x, y)], 0));

    [Theory]
    [InlineData("0,-4 0,12 20,12 22,5 25,5 27,12 48,12 48,-4")]         // a notch narrower than the band
    [InlineData("0,0 0,4 14,4 14,0")]                                   // an island thinner than the band
    public void TheInsideIsFilledWithoutAHole(string corners)
    {
        (float, float)[] places = [.. corners.Split(' ').Select(place => place.Split(',')).Select(xy => (float.Parse(xy[0]), float.Parse(xy[1])))];
        var ground = GroundBands.Lawn(Place("Ground"), 1, places).Get<Frieze>();
        GameLoop.RunFrames(1);
        int count = ground.polyline2D.points.Count;
        Assert.Equal(3 * (count - 2) + 6 * count, ground.GetMeshRenders()[1].SharedMesh.IndexCount);
    }

    [Fact]
    public void ANarrowNotchMovesTheInnerEdgeOutAndKeepsTheOuterOne()
    {
        var ground = Ground((0, 0), (0, 10), (10, 10), (10.5f, 4), (11, 10), (20, 10), (20, 0));
        GameLoop.RunFrames(1);
        var shape = new BandedGround.ContinousMesh_Param { size = new(4, 0), groundCenter = 0.5f, backFriezeStrech = 1, isClosed = true };
        var band = new BandedGround.ContinousFriezeData();
        ground.BuildContinousMesh(ground.polyline2D.GetPointsLocalSpace2D(), shape, [new(), new(), new()], band, false);
        for (int k = 0; k < 7; k++)
        {
            float width = 3 * band.sizeAdjustements[k];
            Assert.True(Vector2.Distance(ground.polyline2D.points[k].localPosition + band.angleNormals[k] * 2, band.pointV2[k] + band.angleNormals[k] * width) < 1e-3f, $"{k}");
        }
        Assert.True(band.sizeAdjustements[2] < 4f / 3);
    }

    [Fact]
    public void AGroundIsRebuiltWhenItsLineChangesAndCanBeStoodOn()
    {
        var ground = Ground(block);
        ground.polyline2D = ground.Get<PolyLine2D>();
        GameLoop.RunFrames(1);
        int children = ground.Transform.ChildCount;
        var marks = ground.triggerGoRoots.Single().Transform;
        Assert.Equal([(0f, 10f, 1f), (10, 10, -1)], marks.GetEnumerator().All().Select(mark => (mark.LocalPosition.X, mark.LocalPosition.Y, mark.LocalScale.X)));

        ground.polyline2D.points[1].localPosition.Y = ground.polyline2D.points[2].localPosition.Y = 6;
        ((FriezePointData)ground.polyline2D.points[1].data).noCorner = true;
        ground.polyline2D.TriggerChange(0);
        ground.polyline2D.TriggerChange(0);
        Assert.Equal(3 * children, ground.Transform.ChildCount);
        GameLoop.RunFrames(1);
        Assert.Equal(children, ground.Transform.ChildCount);
        Assert.All(ground.GetMeshRenders(), shown => Assert.True(shown.SharedMesh.VertexCount > 0));
        Assert.Equal(10, Assert.Single(ground.triggerGoRoots.Single().Transform.GetEnumerator().All()).LocalPosition.X);

        var stone = Place("Stone", 5, 9).With<BoxCollider>().With<RigidBody>();
        GameLoop.RunFor(1.5);
        Assert.Equal(6.5f, stone.Transform.Position.Y, 1);
        ground.ColliderIs(false);
        GameLoop.RunFor(1);
        Assert.True(stone.Transform.Position.Y < 5);
    }

    [Fact]
    public void ANewCornersColourBlendsThoseOfItsNeighbours()
    {
        var ground = Ground((0, 0), (0, 8), (8, 8), (8, 0));
        GameLoop.RunFrames(1);
        var line = ground.polyline2D;
        ground.SetColor(0, Color.Red);
        ground.SetColor(1, Color.Blue);
        line.InsertPoint(0, 0.25f);
        ground.BuildMeshes();
        Assert.Equal(new(0.75f, 0, 0.25f), ground.GetColor(1));
    }

    static string Plants(int seed, float probability)
    {
        var ground = Ground((0, 0), (0, 10), (8, 10), (16, 10), (24, 10), (32, 10), (32, 0));
        ground.strechFrieze = 200;
        var kind = Template("Grass").With<SpriteRenderer>().With<PopulatedObject>(p =>
        {
            (p.position, p.scale, p.probability) = (new(0.3f, 0.8f, 0), Vector3.One, probability);
            (p.scaleRandomizer, p.randomFlipX, p.spreadBox) = (new(0.5f, 1), true, new(1, 0, 0));
        });
        (ground.enableSubPrefabs, ground.globalSeed) = (true, seed);
        ground.horizontalPopulate = Template("Clearing").With<FriezeSubPrefab>(set => set.populatedObjects = [kind.Get<PopulatedObject>()]).Get<FriezeSubPrefab>();
        GameLoop.RunFrames(1);
        var plants = ground.populateGo.Transform.GetEnumerator().All().ToArray();
        Assert.All(plants, plant => Assert.True(plant.Get<PopulatedObject>() == null && MathF.Abs(plant.LocalPosition.Y - 10) < 2));
        var told = string.Join('\n', plants.Select(plant => $"{plant.LocalPosition} {plant.LocalScale}"));
        EngineObject.DestroyNow(ground.Object);
        return told;
    }

    [Fact]
    public void ASeedAlwaysGivesTheSamePlants()
    {
        var plants = Plants(5, 1);
        Dice.Shared.Int(0, 9);
        Assert.Equal(plants, Plants(5, 1));
        Assert.NotEqual(plants, Plants(6, 1));
        Assert.True(plants.Split('\n').Length > 2);
        Assert.Equal("", Plants(5, 0));
    }

    [Fact]
    public void LongEdgesGetBandsOfTheirOwn()
    {
        var ground = Ground((0, 0), (0, 1), (10, 1), (10, 9), (20, 9), (20, 0));
        (ground.enableSnakeFriezes, ground.minSizeSnakeFrieze) = (true, 2);
        ground.horizontalSnakeFrieze = ground.verticalSnakeFrieze = GroundBands.Bough(Template("Strip"), 0.5f, 1).Get<MeshCreator_SnakeFreize>();
        GameLoop.RunFrames(1);
        var strips = ground.snakeRoot.Transform.GetEnumerator().All().ToArray();
        Assert.All(strips, strip => Assert.True(strip.Get<MeshRenderer>().SharedMesh.VertexCount > 0));
        var ledge = strips.Single(strip => strip.Get<PolyLine2D>().points.Exists(point => Same(point.localPosition, new(5, 1)))).Get<PolyLine2D>();
        Assert.Equal(5, ledge.points.Count);
        Assert.Equal(15, ledge.points[3].localPosition.X);              // the ledge is 10 units long and ends at 10; its band goes on into the corner for half of that length
    }
}

static class Walking
{
    public static IEnumerable<Transform> All(this List<Transform>.Enumerator children)
    {
        while (children.MoveNext()) yield return children.Current;
    }
}
