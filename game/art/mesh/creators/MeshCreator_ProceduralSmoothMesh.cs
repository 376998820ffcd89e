namespace Tavik.Visual;

/// Fills a closed line: a pond, a cloud, a patch of light. Its edge can fade, with a width of its own at each point,
/// and the shape can have a collider.
public class MeshCreator_ProceduralSmoothMesh : MeshCreator, IStoreHooks
{
    public TavikMesh.MeshBuilding_Type meshBuildingType;
    public float featherOffset = 10;            // units over which the edge fades, multiplied by each point's `size`; if this number is below 0, the edge fades inside the outline, not outside
    public float offsetFromPoints;              // units by which the shape's edge lies inside its line, if the line runs clockwise
    public float uvScale = 0.005f;              // repeats of the texture for each unit
    public float uvRatio = 1;                   // factor for the repeats from left to right
    public float uvOffsetX, uvOffsetY;
    public bool isCollider, isOneWay;
    public bool isColliderOnly;                 // only the collider, nothing to see
    public PolygonCollider pc2d;
    public PlatformEffector platformEffector2D;
    public List<SizePointData> savePointData = new();
    public PolyLine2D polyline2D;

    public override MeshBuilderV3.MyMesh BuildMesh(MeshBuilderGenericParameters meshBuilderGenericParameters, bool isBuild)
    {
        PreparePolyline();
        var outline = polyline2D.GetPointsLocalSpace2D();
        BuildCollider(outline);
        if (isCollider && isColliderOnly) return null;
        var look = new TavikMesh.MeshBuilding_Param
        {
            uvScale = uvScale,
            uvRatio = uvRatio,
            uvOffsetX = uvOffsetX,
            uvOffsetY = uvOffsetY,
            featherOffset = featherOffset,
            offsetFromPoint = offsetFromPoints,
            vertexColor = meshBuilderGenericParameters.color,
        };
        return TavikMesh.FillOutline(outline, look, [.. Enumerable.Range(0, outline.Length).Select(GetSize)]);
    }

    // A new shape has no points until its designer draws some.
    void PreparePolyline()
    {
        if (polyline2D == null) polyline2D = Object.GetOrAdd<PolyLine2D>();
        polyline2D.points ??= new();
        polyline2D.closed = true;
        CheckPointValue();
    }

    /// Points that are new take their size from their neighbours.
    public void CheckPointValue() => polyline2D.FillInData<SizePointData>(
        static (before, after, share) => new() { size = TavikGeometry.SmoothStep(before.size, after.size, share) },
        static () => new() { size = 1 });

    public float GetSize(int interpolatedID)
    {
        var (from, to, share) = polyline2D.NeighboursOf(interpolatedID);
        return TavikGeometry.SmoothStep(SizeOf(from), SizeOf(to), share);
    }

    float SizeOf(int point) => ((SizePointData)polyline2D.points[point].data).size;

    void BuildCollider(Vector2[] outline)
    {
        bool isSolid = isCollider && outline.Length > 2;
        if (isSolid) (pc2d = Object.GetOrAdd<PolygonCollider>()).points = outline;
        else DestroyPart(ref pc2d);
        if (isSolid && isOneWay)
        {
            pc2d.IsTrigger = false;
            platformEffector2D = Object.GetOrAdd<PlatformEffector>();
            (platformEffector2D.mask, platformEffector2D.oneWay) = (LayerMask.All, true);
        }
        else DestroyPart(ref platformEffector2D);
    }

    // Destroys the part at once, or the next build would find it again.
    static void DestroyPart<T>(ref T part) where T : Component
    {
        if (part != null) DestroyNow(part);
        part = null;
    }

    public override void OnEnabled() => AfterDeserialize();
    public override void OnDestroyed() => TavikGameObject.Destroy(pc2d);
    public void BeforeStoring() => BeforeSerialize();
    public void AfterLoading() => AfterDeserialize();

    public void BeforeSerialize()
    {
        if (polyline2D == null) polyline2D = Get<PolyLine2D>();
        if (Object.IsPrefab() || !Object.Active || polyline2D == null || polyline2D.points is null) return;
        CheckPointValue();                      // every point needs data, because stored data is matched to points by index
        savePointData = polyline2D.DataOf<SizePointData>();
    }

    public void AfterDeserialize()
    {
        if (polyline2D != null) polyline2D.RestoreData(savePointData);
    }
}
