using Brondelix.Content;
using Tavik.Visual;
using static QuorCurvePoint;
using static QuorCurveToBoxCollider;

public class GroundAlongCurves : ContentTest
{
    public GroundAlongCurves() => App.IsPlaying = false;        // as in the content builder

    static QuorCurveToBoxCollider Ground(bool closed, params (float x, float y)[] points)
    {
        var o = new SceneObject("Ground");
        var curve = o.Add<QuorCurve>();
        foreach (var (x, y) in points) curve.AddPoint(curve.CreatePointFromLocalPosition(new(x, y, 0), ControlTypeEnum.Absent));
        curve.Closed = closed;
        return o.Add<QuorCurveToBoxCollider>();
    }

    // A piece is drawn to the right, from its start to its end.
    static SceneObject Piece(string name, float x, float y = 0, float pivot = 0) => SceneBuilding.Template(name).With<SpriteRenderer>()
        .Child("Start", o => o.At(-pivot, 0).Tagged("StartPoint"))
        .Child("End", o => o.At(x - pivot, y).Tagged("EndPoint"));

    static Transform[] Below(QuorCurveToBoxCollider ground, string holder) =>
        ground.Transform.Find(holder) is { } found ? [.. Enumerable.Range(0, found.ChildCount).Select(found.Child)] : [];

    static Vector2 Mark(Transform piece, string tag) => piece.Object.FindComponentInChildWithTag<Transform>(tag).Position.Flat();

    static void AssertNear(Vector2 expected, Vector2 found) => Assert.True(Vector2.Distance(expected, found) < 0.001f, $"{found} is not {expected}");

    [Theory]
    [InlineData(10, 0, 5, 5, -2.5f)]
    [InlineData(10, 0, -5, 5, 2.5f)]
    [InlineData(0, 10, 4, 2, 5)]
    [InlineData(0, -10, 4, -2, -5)]
    public void ABoxLiesUnderItsStretchAndTouchesIt(float x, float y, float thickness, float middleX, float middleY)
    {
        var ground = Ground(false, (0, 0), (x, y), (30, 0));
        (ground.colliderType, ground.thickness, ground.invertBoxes) = (ColliderType.MultiBoxes, MathF.Abs(thickness), thickness < 0);
        ground.ToBoxes(false);
        var box = Below(ground, "AllBoxes")[0];
        AssertNear(new(middleX, middleY), box.Position.Flat());
        AssertNear(new(x, y), (box.Right * box.Get<BoxCollider>().size.X).Flat());
        Assert.Equal((Layers.Ground, MathF.Abs(thickness)), (box.Layer, box.Get<BoxCollider>().size.Y));
    }

    [Fact]
    public void MarkedPointsBeginAndEndABareRunAndAClosedCurveHasOneMore()
    {
        var ground = Ground(true, (0, 0), (10, 1), (20, 0), (30, 1), (40, 0), (50, 1));
        ground.colliderType = ColliderType.MultiBoxes;
        foreach (int i in new[] { 1, 4 }) (ground.Curve[i].skipNextColliders, ground.Curve[i].hideNextObjects) = (true, true);
        ground.Curve[0].horizontalLevelArtGameObjects = ground.Curve[0].roofLevelArtGameObjects = [new(Piece("Brick", 8), 1)];
        ground.ToBoxes(false);
        Assert.Equal(["0-1", "4-5", "5-6"], Below(ground, "AllBoxes").Select(each => each.Name));
        Assert.Equal(["0-1", "4-5", "5-6"], Below(ground, "AllLevelArt").Select(each => each.Name).Distinct());
    }

    [Fact]
    public void AClosedGroundIsOneOutlineWhereverItIsPlaced()
    {
        var ground = Ground(true, (0, 0), (0, 10), (10, 10), (10, 0));
        ground.Transform.SetLocal(new(5, 0, 3), Quaternion.Identity, new(2, 1, 1));
        (ground.oneWayColliders, ground.colliderLayer) = (true, nameof(Layers.SecondaryGround));
        ground.ToBoxes(false);
        var holder = ground.Transform.Find("AllBoxes");
        Assert.Equal((Layers.SecondaryGround, true), (holder.Layer, holder.Get<PlatformEffector>() != null));
        AssertNear(new(25, 10), holder.PointToWorld(holder.Get<PolygonCollider>().points[2].WithZ(0)).Flat());

        ground.Curve.Closed = false;
        ground.ToBoxes(false);
        Assert.Null(ground.GetBelow<Collider>());
    }

    [Fact]
    public void PiecesAreStretchedEquallyAndJoinEndToEnd()
    {
        var ground = Ground(false, (0, 0), (8, 6), (20, 6));
        ground.Curve[0].horizontalLevelArtGameObjects = [new(Piece("Brick", 3), 1)];
        ground.ToBoxes(false);

        var pieces = Below(ground, "AllLevelArt").Where(each => each.Name == "0-1").ToArray();
        Assert.Equal(3, pieces.Length);
        Assert.Equal(1.111f, pieces[0].LocalScale.X, 0.001f);
        AssertNear(Vector2.Zero, Mark(pieces[0], "StartPoint"));
        AssertNear(Mark(pieces[0], "EndPoint"), Mark(pieces[1], "StartPoint"));
        AssertNear(new(8, 6), Mark(pieces[2], "EndPoint"));
    }

    [Theory]
    [InlineData(0, 9)]
    [InlineData(9, 0)]
    public void WallPiecesStandUprightOnBothSidesOfABlock(float from, float to)
    {
        var ground = Ground(false, (0, from), (0, to));
        ground.Curve[0].verticalLevelArtGameObjects = [new(Piece("Pillar", 9).Child("Foot", o => o.At(8, 1)), 1)];
        ground.ToBoxes(false);
        var pillar = Below(ground, "AllLevelArt").Single();
        AssertNear(new(to > from ? -1 : 1, 1), pillar.Find("Foot").Position.Flat());        // the pillar turns its face outward
        AssertNear(new(0, from), Mark(pillar, "StartPoint"));
    }

    [Fact]
    public void TheSameCurveIsAlwaysBuiltTheSame()
    {
        var ground = Ground(false, (0, 0), (70, 0), (130, 5), (190, 0));
        ground.Curve[0].horizontalLevelArtGameObjects = [new(Piece("Long", 5), 0.5f), new(Piece("Short", 2), 0.3f), new(Piece("Stub", 1), 0), new(null, 0.2f)];
        string first = Built();
        Dice.Shared.Double();
        Assert.Equal(first, Built());
        Assert.Contains("(2, ", first);

        string Built()
        {
            ground.ToBoxes(false);
            return string.Join('\n', Below(ground, "AllLevelArt").Select(each => (each.Get<Transform>().Child(1).LocalPosition.X, each.Position)));
        }
    }

    [Fact]
    public void APieceThatIsTooLongLeavesItsStretchToTheNext()
    {
        var ground = Ground(false, (0, 0), (1, 0), (11, 0), (20, 0));
        ground.Curve[0].horizontalLevelArtGameObjects = [new(Piece("Beam", 10), 1)];
        ground.ToBoxes(false);
        var first = Below(ground, "AllLevelArt")[0];
        Assert.Equal("1-2", first.Name);
        AssertNear(Vector2.Zero, Mark(first, "StartPoint"));
        AssertNear(new(11, 0), Mark(first, "EndPoint"));
    }

    // An outer corner starts on the left and ends below. An inner corner starts above and ends on the right.
    // Both ends of each corner must lie on the ground's line.
    [Theory]
    [InlineData("outer", 10, 0, 0, -10)]
    [InlineData("outer", 0, -10, -10, 0)]
    [InlineData("outer", -10, 0, 0, 10)]
    [InlineData("outer", 0, 10, 10, 0)]
    [InlineData("outer", 1, 10, 10, -1)]
    [InlineData("inner", 10, 0, 0, 10)]
    [InlineData("inner", 0, 10, -10, 0)]
    [InlineData("inner", -10, 0, 0, -10)]
    [InlineData("inner", 0, -10, 10, 0)]
    [InlineData("inner", 10, -1, 1, 10)]
    public void ACornerLiesOnBothOfItsStretches(string kind, float beforeX, float beforeY, float afterX, float afterY)
    {
        Vector2 before = new(beforeX, beforeY), after = new(afterX, afterY);
        var ground = Ground(false, (0, 0), (before.X, before.Y), (before.X + after.X, before.Y + after.Y));
        var point = ground.Curve[0];
        SceneObject outer = SceneBuilding.Template("outer").Child("Start", o => o.At(-2, 0).Tagged("StartPoint")).Child("End", o => o.At(0, -1).Tagged("EndPoint"));
        SceneObject inner = SceneBuilding.Template("inner").Child("Start", o => o.At(0, 2).Tagged("StartPoint")).Child("End", o => o.At(1, 0).Tagged("EndPoint"));
        point.cornerExteriorLevelArtGameObjects = point.cornerExteriorRoofLevelArtGameObjects = [new(outer, 1)];
        point.cornerInteriorLevelArtGameObjects = point.cornerInteriorRoofLevelArtGameObjects = [new(inner, 1)];
        point.horizontalLevelArtGameObjects = point.verticalLevelArtGameObjects = point.roofLevelArtGameObjects = [new(Piece("Brick", 2), 1)];
        ground.ToBoxes(false);

        var pieces = Below(ground, "AllLevelArt");
        var corner = pieces[0];
        var marks = new[] { Mark(corner, "StartPoint"), Mark(corner, "EndPoint") };
        bool rises = (before + after).Y > 0;
        Assert.Equal((kind == "inner" ? 2 : 1) + (kind == "inner" ? 1 : 2), (int)MathF.Round(marks.Sum(mark => Vector2.Distance(mark, before))));
        AssertNear(before - Vector2.Normalize(before) * Vector2.Distance(marks[rises ? 1 : 0], before), marks[rises ? 1 : 0]);
        AssertNear(before + Vector2.Normalize(after) * Vector2.Distance(marks[rises ? 0 : 1], before), marks[rises ? 0 : 1]);
        Assert.All(pieces.Where(each => each.Name == "1-2"), each => Assert.True(Vector2.Dot(Mark(each, "StartPoint") - before, after) > 0));
    }

    [Fact]
    public void BoxesDontOverlapAroundOuterCorners()
    {
        var ground = Ground(false, (0, 0), (0, 20), (20, 20), (20, 0));
        (ground.colliderType, ground.thickness) = (ColliderType.MultiBoxes, 4);
        ground.Curve[0].cornerExteriorLevelArtGameObjects = [new(SceneBuilding.Template("outer").Child("Start", o => o.At(-2, 0).Tagged("StartPoint")).Child("End", o => o.At(0, -1).Tagged("EndPoint")), 1)];
        ground.ToBoxes(false);
        Assert.Equal([(2, 8), (10, 18), (18, 8)], Below(ground, "AllBoxes").Select(each => ((int)MathF.Round(each.Position.X), (int)MathF.Round(each.Position.Y))));
    }

    [Fact]
    public void CapsStandAtBothEndsAndThePiecesBetweenThem()
    {
        var ground = Ground(false, (0, 0), (10, 0), (30, 0));
        ground.Curve[0].edgeHorizontalLevelArtGameObjects = [new(Piece("Cap", 2), 1)];
        ground.Curve[0].horizontalLevelArtGameObjects = [new(Piece("Brick", 2), 1)];
        ground.ToBoxes(false);
        var pieces = Below(ground, "AllLevelArt");
        AssertNear(Vector2.Zero, Mark(pieces[0], "EndPoint"));
        AssertNear(Mark(pieces[0], "StartPoint"), Mark(pieces[1], "StartPoint"));
        Assert.True(pieces[0].LocalScale.X < 0);
        var last = pieces.Single(each => Vector2.Distance(Mark(each, "EndPoint"), new(30, 0)) < 0.001f && each.Name == "1-2");
        AssertNear(Mark(last, "StartPoint"), Mark(pieces[^1], "EndPoint"));
    }

    [Fact]
    public void TheBandLiesAlongTheCurveWithItsFillBehindIt()
    {
        var ground = Ground(false, (0, 0), (10, 0), (20, 0));
        (ground.enableFrieze, ground.enableFill, ground.profileStep) = (true, true, 3);
        ground.ToBoxes(false);
        var band = ground.Transform.Find("continuousGround").Get<MeshRenderer>().SharedMesh;
        Assert.Equal([-3.6f, -2.267f, -0.933f, 0.404f], band.Vertices.ToArray().Where(vertex => vertex.X == 10).Select(vertex => MathF.Round(vertex.Y, 3)).Distinct());
        Assert.All(band.Vertices.ToArray(), vertex => Assert.Equal(0, vertex.Z));
        Assert.All(band.Uv.ToArray(), place => Assert.True(place.Y > 0.666f));          // the texture's upper third, which shows the ground's top, not a wall or an underside
        var fill = ground.Transform.Find("groundMesh");
        Assert.Equal(0, fill.Position.Z + fill.Get<MeshRenderer>().SharedMesh.Vertices[0].Z);
    }

    [Fact]
    public void PlantsStandInEachRepeatOfTheBandButNotOnItsFirstAndLastPiece()
    {
        var plant = SceneBuilding.Template("Daisy").With<SpriteRenderer>().With<PopulatedObject>(p =>
        {
            (p.position, p.scale, p.spriteRenderers) = (new(0.5f, 0.9f, 0.05f), Vector3.One, [p.Get<SpriteRenderer>()]);
        }).Get<PopulatedObject>();
        var ground = Ground(false, (0, 0), (30, 0), (60, 0), (90, 0));
        (ground.enablePopulate, ground.strechFrieze, ground.populateColor) = (true, 100, new(1, 0, 0, 0));
        ground.horizontalPopulate = SceneBuilding.Template("Clearing").With<FriezePopulatePrefab>(set => set.populatedObjects = [plant]).Get<FriezePopulatePrefab>();
        ground.ToBoxes(false);

        var plants = Below(ground, "populatedObjects");
        Assert.Equal([35, 45, 55], plants.Select(each => (int)MathF.Round(each.Position.X)));
        Assert.All(plants, each => Assert.True(Vector3.Distance(each.Position, new(each.Position.X, 0, 0.05f)) < 0.001f));
        Assert.Equal((new Color(1, 0, 0), true), (plants[0].Get<SpriteRenderer>().color, plants[0].Get<PopulatedObject>() == null));
    }

    [Fact]
    public void TheBuilderStoresItsPiecesAndRefusesOtherChildren()
    {
        var piece = Piece("Brick", 3);
        Build(pack => pack.Scene("Level", () => Ground(false, (0, 0), (10, 0)).Curve[0].horizontalLevelArtGameObjects = [new(piece, 1)]));
        Scenes.Load("Level");
        Assert.Equal(3, Below(Scenes.FindFirst<QuorCurveToBoxCollider>(), "AllLevelArt").Length);

        var error = Assert.Throws<ContentException>(() => Build(pack => pack.Scene("Other", () => Ground(false, (0, 0), (10, 0)).Object.Child("Coin"))));
        Assert.Contains("\"Coin\"", error.Message);
    }

    [Fact]
    public void AnEdgeBecomesBoxesAndAnEdgeAgain()
    {
        var o = new SceneObject("Edge").At(10, 0);
        o.Add<EdgeCollider>().points = [new(0, 0), new(4, 0), new(8, 0)];
        var edge = o.Add<EdgeToBoxCollider>();
        edge.ToBoxes();
        edge.ToBoxes();
        Assert.Equal((2, false), (o.Transform.ChildCount, o.Get<EdgeCollider>().Enabled));
        AssertNear(new(12, -2.5f), o.Transform.Child(0).Position.Flat());
        edge.ToEdge();
        Assert.Equal((0, true), (o.Transform.ChildCount, o.Get<EdgeCollider>().Enabled));
    }

    [Theory, InlineData(true, 4, 2), InlineData(false, 3.2f, 2.9f)]
    public void AnEdgesPointsCanBeSnappedToAGrid(bool snaps, float x, float y)
    {
        var o = new SceneObject("Edge");
        o.Add<EdgeCollider>().points = [new(0, 0), new(3.2f, 2.9f)];
        var grid = o.Add<EdgeCollider2DManualPoints>();
        (grid.autoSnap, grid.snap_value) = (snaps, 2);
        grid.BeforeStoring();
        Assert.Equal(new(x, y), o.Get<EdgeCollider>().points[1]);
    }
}
