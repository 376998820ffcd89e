namespace Tavik.Visual;

/// A ground whose outline carries a textured band, with a fill inside and plants along it.
public abstract partial class BandedGround : Behaviour
{
    /// Which way a piece of the outline faces: ground on top, walls, and what hangs underneath.
    public enum eFriezeOrientation { horizontal = 0, verticalLeft = 1, verticalRight = 2, roof = 3 }

    const float MaxGroundRise = 0.75f;          // rise of a piece one unit long; a steeper one is a wall

    public bool enableFrieze;                   // the band is shown
    public Material friezeMaterial;             // its texture holds three strips: roof below, wall, ground on top
    public float groundCenter = 0.5f;           // share of the band that lies inside the outline
    public Curve profile;                       // how far the band bulges back, from its inner to its outer edge
    public Vector2 groundSize = new(4, 4);      // width of the band, and its depth where the profile is 1
    public int profileStep;                     // rows of the band
    public float backFriezeStrech = 1;          // stretches the last row
    public float strechFrieze = 0.02f;          // repeats of the texture for 1000 units; make it large enough for the shortest outline to get a whole repeat
    public float offsetFromCenterFrieze, centerPositionFrieze;

    public bool enableFill;
    public Color fillColor = new(0.5f, 0.5f, 0.5f);
    public Material fillMaterial;
    public float offsetFromCenterFill = -10;
    public float uvScale = 0.005f;

    public Color populateColor = Color.Clear;   // a tint for all plants; if clear, the ground chooses one
    [NotStored] public Color _populateColor;

    /// How to build a band.
    public struct ContinousMesh_Param
    {
        public Color vertexColor;
        public Vector2 size;
        public Curve profile;
        public int profileStep;
        public float groundCenter, backFriezeStrech;
        public float vRatio;                    // repeats of the texture for 1000 units
        public float ajustZ;                    // subtracted from every depth
        public bool enableAutoSmooth, isClosed;
    }

    /// The measurements of a finished band. Some lists have an entry for each point of the outline,
    /// others for each column of the band. At a point where the texture changes, there is more than one column.
    public class ContinousFriezeData
    {
        public SceneObject groundGo;
        public List<Vector2> pointV2 = new();                       // the band's inner edge: one entry for each point of the outline
        public List<float> pointDistances = new();                  // distance along the band, in repeats of the texture
        public List<eFriezeOrientation> pointOrientations = new();  // of the piece that begins at the point
        public List<Color> pointColors = new();                     // by column
        public List<float> sizeAdjustements = new();                // width of one row, by point
        public List<Vector2> angleNormals = new();                  // directions out of the ground, by point
        public List<bool> isBroken = new();                         // by column: no surface between it and the next one
    }

    public static eFriezeOrientation GetOrientation(IReadOnlyList<Vector2> pointV2, int id) => OrientationOf(pointV2[(id + 1) % pointV2.Count] - pointV2[id]);

    /// Returns the side that the piece faces once all points have moved out by `normOffset`.
    public static eFriezeOrientation GetOrientation(IReadOnlyList<Vector2> pointV2, IReadOnlyList<Vector2> normals, int id, float normOffset)
    {
        int next = (id + 1) % pointV2.Count;
        return OrientationOf(pointV2[next] + normals[next] * normOffset - pointV2[id] - normals[id] * normOffset);
    }

    static eFriezeOrientation OrientationOf(Vector2 way)
    {
        way = Unit(way);
        if (MathF.Abs(way.Y) < MaxGroundRise) return way.X > 0 ? eFriezeOrientation.horizontal : eFriezeOrientation.roof;
        return way.Y > 0 ? eFriezeOrientation.verticalLeft : eFriezeOrientation.verticalRight;
    }
}
