namespace Tavik.Visual;

/// A textured band along an open line: a bough, a pipe, the lip of a ledge. Its first and last point only shape the curve.
/// It keeps its arrays between builds, so that a moving line costs little. Modifiers replace these arrays, and never write into them.
public partial class MeshCreator_SnakeFreize : MeshCreator, IStoreHooks
{
    const int FewestPoints = 5;

    public bool endingMode;                     // both ends have a cap, shown in the lower half of the texture
    public float width = 1;                     // units on each side of the line, times the point's own size
    public int subdivision = 3;                 // vertices across
    public bool enableProfil;
    public Curve profil;                        // depth across the band
    public bool enableAlpha;
    public Curve alpha;                         // opacity across the band
    public bool enablePopulate;
    public SceneObject[] frontObjects = [], rearObjects = [];
    public float uvScale = 0.2f;                // repeats of the texture for each unit
    public bool lockUv;                         // the texture stretches with the line
    public bool invertV;
    public float uOffset;
    public bool noVisual;                       // only the collider, nothing to see
    public List<ColorSizePoint> savePointData = new();
    public PolyLine2D polyline2D;

    [NotStored] public float[] distances;       // distance of each control point along the band, in repeats of the texture
    [NotStored] public Vector2[] uVs;
    [NotStored] public Vector3[] vertices;
    [NotStored] public Color[] vertexColors;
    [NotStored] public Vector3[] angleNormals;  // one for each point of the curve
    [NotStored] public List<int> triangles;
    [NotStored] (int points, int smoothing, int subdivision, bool ending) builtFor;

    Vector2[] curve;

    int PointsPerPiece => polyline2D.smoothingLevel;
    int UsedPointCount => curve.Length - 2 * PointsPerPiece;
    int RingCount => vertices.Length / subdivision;
    bool HasBodyBetweenCaps => endingMode && polyline2D.points.Count > FewestPoints;

    public override MeshBuilderV3.MyMesh BuildMesh(MeshBuilderGenericParameters meshBuilderGenericParameters, bool isBuild)
    {
        PreparePolyline();
        bool isNew = ResizeArrays();
        for (int i = 0; i < UsedPointCount; i++) angleNormals[i] = TavikMesh.CornerDirection(curve[PointsPerPiece + i - 1], curve[PointsPerPiece + i], curve[PointsPerPiece + i + 1]).WithZ(0);
        LayRings(meshBuilderGenericParameters.color);
        if (isNew || !lockUv) PlaceTexture();
        if (isNew) JoinRings();
        var mesh = noVisual ? null : new MeshBuilderV3.MyMesh { vertices = vertices, colors = vertexColors, uv = uVs, triangles = triangles.ToArray() };
        BuildCollider(isBuild);
        return mesh;
    }

    /// Copies the look of a template and some settings of its collider, for a band that a ground makes along its edges.
    /// All other settings stay as they are.
    public void CopyLookOf(MeshCreator_SnakeFreize template)
    {
        (endingMode, width, subdivision) = (template.endingMode, template.width, template.subdivision);
        (enableProfil, profil, enableAlpha, alpha) = (template.enableProfil, template.profil, template.enableAlpha, template.alpha);
        (uvScale, lockUv, invertV, uOffset) = (template.uvScale, template.lockUv, template.invertV, template.uOffset);
        (colliderSize, cornerSetting, enableOneWay, cornerTriggerOffset) = (template.colliderSize, template.cornerSetting, template.enableOneWay, template.cornerTriggerOffset);
    }

    void PreparePolyline()
    {
        if (polyline2D == null) polyline2D = Object.GetOrAdd<PolyLine2D>();
        polyline2D.closed = false;
        polyline2D.minimalPoints = FewestPoints;
        subdivision = Math.Max(2, subdivision);
        (width, cornerTriggerOffset) = (MathF.Max(0, width), MathF.Max(0, cornerTriggerOffset));
        CheckPointValue();
        curve = polyline2D.GetPointsLocalSpace2D();
    }

    /// Points that are new take their size and colour from their neighbours.
    public void CheckPointValue() => polyline2D.FillInData<ColorSizePoint>(
        static (before, after, share) => new() { size = TavikGeometry.SmoothStep(before.size, after.size, share), color = Blend(before.color, after.color, share) },
        static () => new() { size = 1, color = Color.White });

    // Makes new arrays, but only if the number of points or the way they are joined has changed.
    bool ResizeArrays()
    {
        var wanted = (polyline2D.points.Count, PointsPerPiece, subdivision, endingMode);
        if (vertices != null && wanted == builtFor) return false;
        builtFor = wanted;
        int rings = UsedPointCount + (HasBodyBetweenCaps ? 2 : endingMode ? 1 : 0);
        (vertices, vertexColors, uVs) = (new Vector3[rings * subdivision], new Color[rings * subdivision], new Vector2[rings * subdivision]);
        (angleNormals, triangles) = (new Vector3[UsedPointCount], new());
        return true;
    }

    public float GetSize(int interpolatedID)
    {
        var (from, to, share) = polyline2D.NeighboursOf(interpolatedID);
        return TavikGeometry.SmoothStep(DataOf(from).size, DataOf(to).size, share);
    }

    public Color GetColor(int interpolatedID)
    {
        var (from, to, share) = polyline2D.NeighboursOf(interpolatedID);
        return Blend(DataOf(from).color, DataOf(to).color, share);
    }

    ColorSizePoint DataOf(int point) => (ColorSizePoint)polyline2D.points[point].data;

    void LayRings(Color tint)
    {
        int ring = 0;
        for (int m = PointsPerPiece; m < curve.Length - PointsPerPiece; m++)
        {
            LayRing(ring++, m, tint);
            if (IsSeam(m)) LayRing(ring++, m, tint);
        }
    }

    // Whether the texture starts again here, between a cap and the body.
    bool IsSeam(int m) => endingMode && m == 2 * PointsPerPiece || HasBodyBetweenCaps && m == curve.Length - 2 * PointsPerPiece - 1;

    void LayRing(int ring, int m, Color tint)
    {
        var (side, color) = (angleNormals[m - PointsPerPiece] * GetSize(m), tint * GetColor(m));
        for (int k = 0; k < subdivision; k++)
        {
            float across = k / (subdivision - 1f);
            var vertex = curve[m].WithZ(0) + side * (width - 2 * width * across);
            if (enableProfil && profil is not null) vertex.Z += profil.At(across);
            vertices[ring * subdivision + k] = vertex;
            vertexColors[ring * subdivision + k] = enableAlpha && alpha is not null ? color.WithAlpha(color.A * alpha.At(across)) : color;
        }
    }

    void JoinRings()
    {
        for (int ring = 0; ring < RingCount - 1; ring++)
        {
            if (endingMode && (ring == PointsPerPiece || ring == RingCount - PointsPerPiece - 2)) continue;
            for (int k = 0; k < subdivision - 1; k++)
            {
                int f = ring * subdivision + k;
                triangles.AddRange([f, f + 1, f + subdivision, f + 1, f + subdivision + 1, f + subdivision]);
            }
        }
    }

    void PlaceTexture()
    {
        distances = MeasureDistances();
        int caps = PointsPerPiece + 1, last = RingCount - 1;
        for (int ring = 0; ring <= last; ring++)
        {
            if (!endingMode) PlaceRing(ring, DistanceAt(ring), 0, 1);
            else if (ring < caps) PlaceRing(ring, ring / (2f * PointsPerPiece), 0, 0.5f);
            else if (ring > last - caps) PlaceRing(ring, 0.5f + (ring - (last - PointsPerPiece)) / (2f * PointsPerPiece), 0, 0.5f);
            else PlaceRing(ring, DistanceAt(ring - caps), 0.5f, 1);
        }
    }

    // Returns the distances of the control points along the band. With caps, they are scaled so that the band shows only whole repeats of the texture.
    float[] MeasureDistances()
    {
        var points = polyline2D.points;
        int first = endingMode ? 2 : 1;
        var along = new float[points.Count - 2 * first];
        for (int k = 1; k < along.Length; k++) along[k] = along[k - 1] + uvScale * Vector2.Distance(points[first + k].localPosition, points[first + k - 1].localPosition);
        float whole = along[^1], fit = whole > 0 ? MathF.Floor(whole) / whole : 0;
        return Array.ConvertAll(along, each => endingMode ? each * fit : each + uOffset);
    }

    float DistanceAt(int ring)
    {
        int at = Math.Min(ring / PointsPerPiece, distances.Length - 1), next = Math.Min(at + 1, distances.Length - 1);
        return distances[at] + (distances[next] - distances[at]) * (ring % PointsPerPiece) / PointsPerPiece;
    }

    void PlaceRing(int ring, float u, float fromV, float toV)
    {
        for (int k = 0; k < subdivision; k++)
        {
            float across = (invertV ? subdivision - 1 - k : k) / (subdivision - 1f);
            uVs[ring * subdivision + k] = new(u, fromV + (toV - fromV) * across);
        }
    }

    public override void OnEnabled() => AfterDeserialize();
    public void BeforeStoring() => BeforeSerialize();
    public void AfterLoading() => AfterDeserialize();

    public void BeforeSerialize()
    {
        if (polyline2D == null) polyline2D = Get<PolyLine2D>();
        if (pc2 != null) isTrigger = pc2.IsTrigger;
        if (Object.IsPrefab() || !Object.Active || polyline2D == null || polyline2D.points is null) return;
        CheckPointValue();                      // every point needs data, because stored data is matched to points by index
        savePointData = polyline2D.DataOf<ColorSizePoint>();
    }

    public void AfterDeserialize()
    {
        if (polyline2D != null) polyline2D.RestoreData(savePointData);
    }
}
