using static QuorCurvePoint;
using static QuorCurveToBoxCollider;

/// A line of points that a level designer draws. The generator on the same object builds the ground along it.
public partial class QuorCurve : Behaviour
{
    public enum QuorCurveType { groundGeneratorCurve = 0, ArtSettingCurve = 1, continuousGround = 2 }
    public enum Mode2DEnum { Off = 0, XY = 1, XZ = 2, YZ = 3 }

    public class ArtSettingCurveParam
    {
        public bool onlyOscillateDuringBlends;
        public float oscillationMaxValue, oscillationPeriod;
        public Curve oscillationCurve;
    }

    public QuorCurveType curveType;
    public Color curveColor = new(0.5f, 0.5f, 0.5f);        // tints everything but the fill; this grey leaves pieces of art as they are, but darkens the band and the plants, which need white
    public ArtSettingCurveParam artSettingCurveParam = new();

    [Stored] QuorCurveToBoxCollider quorCurveToBoxCollider;
    [Stored] Mode2DEnum mode2D;
    [Stored] bool closed;
    [Stored] QuorCurvePoint[] points = [];

    public QuorCurveToBoxCollider QuorCurveToBoxCollider
    {
        get
        {
            if (quorCurveToBoxCollider == null) quorCurveToBoxCollider = Get<QuorCurveToBoxCollider>();
            return quorCurveToBoxCollider;
        }
    }

    public QuorCurvePoint[] Points => points;
    public int PointsCount => points.Length;
    public QuorCurvePoint this[int index] { get => points[index]; set => points[index] = value; }
    public int IndexOf(QuorCurvePoint point) => Array.IndexOf(points, point);

    public void ForEach(IterationCallback callback)
    {
        for (int i = 0; i < points.Length; i++) callback(points[i], i, points.Length);
    }

    public delegate void IterationCallback(QuorCurvePoint point, int index, int count);

    public Vector3 ToWorld(Vector3 local) => Transform.PointToWorld(local);
    public Vector3 ToLocal(Vector3 world) => Transform.PointToLocal(world);

    public void UpdateBoxes()
    {
        if (QuorCurveToBoxCollider != null) QuorCurveToBoxCollider.ToBoxes(false);
    }

    /// Goes back from `index` to the nearest point that has pieces of this kind. Returns null if there is none.
    public QuorCurvePoint GetLastPointWithArtObjectParameters(LevelArtPointType type, int index)
    {
        if (type > LevelArtPointType.verticalEdge) return null;
        for (int i = index; i >= 0; i--)
            if (points[i].CatalogueOf(type) is { Count: > 0 }) return points[i];
        return null;
    }

    /// Sets the point's lists of art pieces to those that apply at `index`. The lists are shared, not copied.
    public void SetThisPointWithLastArtObjectParameters(QuorCurvePoint point, int index)
    {
        foreach (var type in Enum.GetValues<LevelArtPointType>())
            if (GetLastPointWithArtObjectParameters(type, index) is { } last) point.CatalogueOf(type) = last.CatalogueOf(type);
    }
}
