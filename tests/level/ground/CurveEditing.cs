using static QuorCurvePoint;

public class CurveEditing : GameTest
{
    readonly QuorCurve curve = new SceneObject("Ground").Add<QuorCurve>();

    QuorCurvePoint Add(float x, float y)
    {
        var point = curve.CreatePointFromLocalPosition(new(x, y, 0), ControlTypeEnum.BezierSymmetrical);
        curve.AddPoint(point);
        return point;
    }

    [Fact]
    public void ChangesAreReportedOnceTogetherAtTheEndOfATransaction()
    {
        var told = new List<string>();
        curve.BeforeChange += (_, change) => told.Add(change.Operation);
        curve.Changed += (_, change) => told.Add($"{change.changeType} {change.multipleChanges.Length}");
        var point = Add(0, 0);
        Assert.Empty(told);

        curve.TraceChanges = true;
        point.PositionLocal = new(1, 2, 3);
        Assert.Equal(["point's position change", "Point 0"], told);

        told.Clear();
        Assert.Throws<TimeoutException>(() => curve.Transaction(() =>
        {
            point.PositionLocal = new(2, 2, 3);
            point.PositionLocal = new(3, 2, 3);
            curve.Apply2D(QuorCurve.Mode2DEnum.XY);
            point.ControlFirstLocal = new(0, 1, 7);
            throw new TimeoutException();
        }));
        Assert.Equal(["Changes in transaction", "Multiple 2"], told);
        Assert.Equal((new Vector3(3, 2, 0), new Vector3(0, -1, 0)), (point.PositionLocal, point.ControlSecondLocal));
    }

    [Fact]
    public void PointsMoveTogetherWithTheirObjectAndInvalidIndexesChangeNothing()
    {
        curve.Transform.SetLocal(new(4, 2, 0), Quaternion.Identity, new(2, 2, 1));
        var point = Add(3, 1);
        Assert.Equal((new Vector3(10, 4, 0), new Vector3(5, 2, 0)), (point.PositionWorld, point.PositionWorldScaled));

        curve.AddPoint(new(), 2);
        curve.Delete(1);
        curve.Swap(0, 1);
        Assert.Equal([point], curve.Points);
    }

    [Fact]
    public void APointWithoutPiecesUsesThoseOfThePointBefore()
    {
        for (int i = 0; i < 6; i++) Add(i, 0);
        curve[2].cornerExteriorLevelArtGameObjects.Add(new());
        var kind = QuorCurveToBoxCollider.LevelArtPointType.cornerExt;
        Assert.Same(curve[2], curve.GetLastPointWithArtObjectParameters(kind, 5));
        Assert.Null(curve.GetLastPointWithArtObjectParameters(kind, 1));

        curve.SetThisPointWithLastArtObjectParameters(curve[4], 4);
        Assert.Same(curve[2].cornerExteriorLevelArtGameObjects, curve[4].cornerExteriorLevelArtGameObjects);
    }

    [Theory]
    [InlineData("0 0 0 0", "0.25 0.25 0.25 0.25")]
    [InlineData("0.5 0.5 2", "0 0 1")]
    [InlineData("0.2 0.2", "0.5 0.5")]
    [InlineData("0.2 0.6 -1", "0.25 0.75 0")]
    public void WeightsAreSharesOfOne(string given, string expected)
    {
        var list = given.Split(' ').Select(each => new GameObjectAndRatio(null, float.Parse(each))).ToList();
        QuorCurvePointDataScriptableObject.RecalculateRatio(list);
        Assert.Equal(expected, string.Join(' ', list.Select(each => each.ratio.ToString("0.##"))));
    }

    [Fact]
    public void SettingsCanBeCopiedFromOneGroundToAnother()
    {
        QuorCurveToBoxCollider from = curve.Object.Add<QuorCurveToBoxCollider>(), to = new SceneObject("Other").Add<QuorCurveToBoxCollider>();
        (from.thickness, from.groundSize, from.colliderType, from.friezeMaterial) = (7, new(1, 2), QuorCurveToBoxCollider.ColliderType.MultiBoxes, new("Scenery"));
        var settings = new QuorCurveDataScriptableObject();
        settings.GetValuesFromQuorCurve(from);
        settings.SetValuesToQuorCurve(to);
        Assert.Equal((from.thickness, from.groundSize, from.colliderType), (to.thickness, to.groundSize, to.colliderType));
        Assert.Same(from.friezeMaterial, to.friezeMaterial);
    }
}
