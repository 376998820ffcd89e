namespace Tavik.Visual;

// What one bumps into, and the marks at both ends that tell characters of a corner or a cliff.
public partial class MeshCreator_SnakeFreize
{
    const int IgnoredLayers = 1 << Layers.IgnoreRaycast | 1 << Layers.Water | 1 << Layers.Aura;

    /// Which ends get a mark.
    public enum eCornerTriggerSetting { both = 0, left = 1, right = 2, none = 3 }

    public float colliderSize;                  // across the band: 1 is on its edge, 0 is nothing to bump into
    public bool isEdgeCollider = true;          // the upper side alone, of a band that runs to the right
    public int colliderReduction = 2;           // how much coarser than the band it may be
    public LayerMask colliderMask = LayerMask.All;      // who lands on it, when it is one-way
    public bool isTrigger;
    public eCornerTriggerSetting cornerSetting, cliffSetting = eCornerTriggerSetting.none;
    public bool enableOneWay;
    public float cornerTriggerOffset;           // units by which it ends before the band does; 0 is without marks
    public Transform[] cornerTrans, cliffTrans; // left and right
    public Transform triggerCornerRoot, triggerCliffRoot;
    public int colReductionFixed;
    public PlatformEffector platformEffector2D;
    public MeshRenderer[] meshRenderers;
    public Collider pc2;

    void BuildCollider(bool isBuild)
    {
        if (colliderSize > 0) CreateCollider(polyline2D.GetPointsLocalSpace2D(CoarserSmoothing()), angleNormals, isBuild);
        var templates = colliderSize > 0 && cornerTriggerOffset > 0 ? FriezeSettingGet.FriezeSettingParam : null;
        bool isMarked = templates != null;
        if (isMarked && cornerSetting != eCornerTriggerSetting.none) UpdateTrigger(cornerSetting, templates.cornerTriggerPrefab, ref triggerCornerRoot, ref cornerTrans, curve, angleNormals, Smoothing);
        else Drop(ref triggerCornerRoot);
        if (isMarked && cliffSetting != eCornerTriggerSetting.none) UpdateTrigger(cliffSetting, templates.cliffTriggerPrefab, ref triggerCliffRoot, ref cliffTrans, curve, angleNormals, Smoothing);
        else Drop(ref triggerCliffRoot);
    }

    // At once: by its name, the next build would find it again.
    static void Drop(ref Transform root)
    {
        if (root != null) DestroyNow(root.Object);
        root = null;
    }

    // It uses every so many points of the curve, and all control points.
    int CoarserSmoothing()
    {
        colliderReduction = Math.Max(1, colliderReduction);
        colReductionFixed = Math.Min(colliderReduction, Smoothing);
        while (Smoothing % colReductionFixed != 0) colReductionFixed++;
        return Smoothing / colReductionFixed;
    }

    public void CreateCollider(Vector2[] points, Vector3[] angleNormals, bool isBuild)
    {
        FindCollider();
        int smoothing = Smoothing / colReductionFixed, count = points.Length - 2 * smoothing;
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

    // From the curve to the side where the collider isn't, or to its lower side.
    Vector2 OffsetAt(int m, Vector3[] angleNormals) => angleNormals[m - Smoothing].Flat() * colliderSize * GetSize(m) * width;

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

    /// Lets characters through from below.
    public void UpdateLayerMask(bool isBuild)
    {
        platformEffector2D = Object.GetOrAdd<PlatformEffector>();
        colliderMask &= ~new LayerMask(IgnoredLayers);
        (platformEffector2D.mask, platformEffector2D.oneWay, platformEffector2D.Enabled) = (colliderMask, true, true);
    }

    /// Puts marks made from the template at the ends of the collider. They are as large in the world as the template.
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
        Mark(ref triggerTrans[0], "left", setting is eCornerTriggerSetting.both or eCornerTriggerSetting.left, template, transRoot, left, scale);
        Mark(ref triggerTrans[1], "right", setting is eCornerTriggerSetting.both or eCornerTriggerSetting.right, template, transRoot, right, scale with { X = -scale.X });
    }

    static void Mark(ref Transform mark, string name, bool isWanted, SceneObject template, Transform root, Vector2 at, Vector3 scale)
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
        mark.SetLocal(at.At(0), Quaternion.Identity, scale);
    }

    /// For what appears and vanishes.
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
