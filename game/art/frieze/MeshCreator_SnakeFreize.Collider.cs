namespace Tavik.Visual;

// The band's collider, and the triggers at both ends that tell characters of a corner or a cliff.
public partial class MeshCreator_SnakeFreize
{
    const int IgnoredLayers = 1 << Layers.IgnoreRaycast | 1 << Layers.Water | 1 << Layers.Aura;

    /// Which ends get a trigger.
    public enum eCornerTriggerSetting { both = 0, left = 1, right = 2, none = 3 }

    public float colliderSize;                      // share of the band's width: 1 reaches its edge, 0 means no collider
    public bool isEdgeCollider = true;              // the collider is a line on one side of the band, not a solid shape; if the band runs to the right, that is the upper side
    public int colliderReduction = 2;               // one collider point for this many curve points; if it doesn't divide `PointsPerPiece` evenly, another number is used
    public LayerMask colliderMask = LayerMask.All;  // layers of the objects that can land on a one-way band
    public bool isTrigger;
    public eCornerTriggerSetting cornerSetting, cliffSetting = eCornerTriggerSetting.none;
    public bool enableOneWay;
    public float cornerTriggerOffset;           // units from each end of the band to the end of its collider, where the triggers are; at 0, there are no triggers
    public Transform[] cornerTrans, cliffTrans; // triggers for corners; triggers for cliffs. Each array has the trigger at the left end first, then the one at the right end
    public Transform triggerCornerRoot, triggerCliffRoot;
    public int colReductionFixed;
    public PlatformEffector platformEffector2D;
    public MeshRenderer[] meshRenderers;
    public Collider pc2;

    void BuildCollider(bool isBuild)
    {
        if (colliderSize > 0) CreateCollider(polyline2D.GetPointsLocalSpace2D(ChooseColliderPointsPerPiece()), angleNormals, isBuild);
        var templates = colliderSize > 0 && cornerTriggerOffset > 0 ? FriezeSettingGet.FriezeSettingParam : null;
        bool isMarked = templates != null;
        if (isMarked && cornerSetting != eCornerTriggerSetting.none) UpdateTrigger(cornerSetting, templates.cornerTriggerPrefab, ref triggerCornerRoot, ref cornerTrans, curve, angleNormals, PointsPerPiece);
        else DestroyRoot(ref triggerCornerRoot);
        if (isMarked && cliffSetting != eCornerTriggerSetting.none) UpdateTrigger(cliffSetting, templates.cliffTriggerPrefab, ref triggerCliffRoot, ref cliffTrans, curve, angleNormals, PointsPerPiece);
        else DestroyRoot(ref triggerCliffRoot);
    }

    // Destroys the root at once, or the next build would find it again by its name.
    static void DestroyRoot(ref Transform root)
    {
        if (root != null) DestroyNow(root.Object);
        root = null;
    }

    // The collider uses all control points. Between them, it uses only one in `colReductionFixed` points of the curve.
    int ChooseColliderPointsPerPiece()
    {
        colliderReduction = Math.Max(1, colliderReduction);
        colReductionFixed = Math.Min(colliderReduction, PointsPerPiece);
        while (PointsPerPiece % colReductionFixed != 0) colReductionFixed++;
        return PointsPerPiece / colReductionFixed;
    }

    public void CreateCollider(Vector2[] points, Vector3[] angleNormals, bool isBuild)
    {
        FindCollider();
        int smoothing = PointsPerPiece / colReductionFixed, count = points.Length - 2 * smoothing;
        Vector2[] upper = new Vector2[count], lower = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            int m = colReductionFixed * (smoothing + i);
            var below = OffsetAt(m, angleNormals);
            (upper[i], lower[i]) = (points[smoothing + i] - below, points[smoothing + i] + below);
        }
        var inset = new Vector2(cornerTriggerOffset, 0);
        foreach (var side in new[] { upper, lower }) (side[0], side[^1]) = (side[0] + inset, side[^1] - inset);

        if (pc2 is EdgeCollider edge) edge.points = upper;
        else ((PolygonCollider)pc2).points = [.. upper, .. lower.Reverse()];
        if (enableOneWay) UpdateLayerMask(isBuild);
        else if (platformEffector2D != null) platformEffector2D.Enabled = false;
    }

    // Returns the way from the curve to the collider's lower side. The upper side is equally far above the curve.
    Vector2 OffsetAt(int m, Vector3[] angleNormals) => angleNormals[m - PointsPerPiece].Flat() * colliderSize * GetSize(m) * width;

    void FindCollider()
    {
        if (pc2 != null && pc2 is EdgeCollider != isEdgeCollider)
        {
            DestroyNow(pc2);
            pc2 = null;
        }
        if (pc2 == null) pc2 = isEdgeCollider ? Object.GetOrAdd<EdgeCollider>() : Object.GetOrAdd<PolygonCollider>();
        pc2.IsTrigger = isTrigger;
    }

    /// Lets characters through the band from below.
    public void UpdateLayerMask(bool isBuild)
    {
        platformEffector2D = Object.GetOrAdd<PlatformEffector>();
        colliderMask &= ~new LayerMask(IgnoredLayers);
        (platformEffector2D.mask, platformEffector2D.oneWay, platformEffector2D.Enabled) = (colliderMask, true, true);
    }

    /// Puts copies of the template at the ends of the collider. In the world, they are as large as the template.
    public void UpdateTrigger(eCornerTriggerSetting setting, SceneObject template, ref Transform transRoot, ref Transform[] triggerTrans, Vector2[] points, Vector3[] angleNormals, int cutPoint)
    {
        if (transRoot == null) transRoot = Transform.Find(template.Name);
        if (transRoot == null) transRoot = new SceneObject(template.Name, Transform).Transform;
        if (triggerTrans is not { Length: 2 }) triggerTrans = [transRoot.Find("left"), transRoot.Find("right")];

        var scale = Vector3.One;
        for (var at = Transform; at != null; at = at.Parent) scale /= at.LocalScale;
        int end = points.Length - 1 - cutPoint;
        var inset = new Vector2(cornerTriggerOffset, 0);
        Vector2 left = points[cutPoint] - OffsetAt(cutPoint, angleNormals) + inset, right = points[end] - OffsetAt(end, angleNormals) - inset;
        UpdateCornerTrigger(ref triggerTrans[0], "left", setting is eCornerTriggerSetting.both or eCornerTriggerSetting.left, template, transRoot, left, scale);
        UpdateCornerTrigger(ref triggerTrans[1], "right", setting is eCornerTriggerSetting.both or eCornerTriggerSetting.right, template, transRoot, right, scale with { X = -scale.X });
    }

    static void UpdateCornerTrigger(ref Transform mark, string name, bool isWanted, SceneObject template, Transform root, Vector2 at, Vector3 scale)
    {
        if (!isWanted)
        {
            if (mark != null) DestroyNow(mark.Object);
            return;
        }
        if (mark == null)
        {
            mark = Copy(template, root).Transform;
            mark.Object.Name = name;
        }
        mark.SetLocal(at.WithZ(0), Quaternion.Identity, scale);
    }

    /// Switches the collider and its triggers on or off, for bands that appear and vanish.
    public void ColliderIs(bool isEnable)
    {
        foreach (var mark in (Transform[])[.. cornerTrans ?? [], .. cliffTrans ?? []])
            if (mark != null) mark.Object.Active = isEnable;
        if (pc2 != null) pc2.Enabled = isEnable;
    }

    public MeshRenderer[] GetMeshRenders()
    {
        if (meshRenderers is not [{ } first, ..] || first == null) meshRenderers = [Get<MeshRenderer>()];
        return meshRenderers;
    }
}
