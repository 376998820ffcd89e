namespace Tavik.Visual;

// The collider that characters stand on, and the triggers that mark the ground's upper corners.
public partial class Frieze
{
    void BuildCollider()
    {
        if (platformEffector2D != null) platformEffector2D.Enabled = enableOneWay;
        if (enableOneWay)
        {
            platformEffector2D = Object.GetOrAdd<PlatformEffector>();
            (platformEffector2D.mask, platformEffector2D.oneWay) = (LayerMask.All, true);
            enableCollider = true;
        }
        if (!enableCollider) return;
        pCollider2D = Object.GetOrAdd<PolygonCollider>();
        UpdateCollider();

        triggerGoRoots = new();
        var settings = FriezeSettingGet.FriezeSettingParam;
        if (enableCornerTrigger) UpdateTrigger(settings.cornerTriggerPrefab);
        if (enableCliffTrigger) UpdateTrigger(settings.cliffTriggerPrefab);
        Object.GetOrAdd<GroundFXInfo>();
    }

    // The collider is half as smooth as the outline that is drawn.
    void UpdateCollider() => pCollider2D.points = polyline2D.GetPointsLocalSpace2D(Math.Max(1, polyline2D.smoothingLevel / 2));

    // Puts a copy of `template` on each upper corner of the ground, where a wall goes down on the left or on the right.
    void UpdateTrigger(SceneObject template)
    {
        var root = new SceneObject(template.Name, Transform);
        triggerGoRoots.Add(root);
        var corners = polyline2D.GetPointsLocalSpace2D(1);
        int first = polyline2D.smoothingLevel > 1 ? 1 : 0;          // a smooth outline begins just after its first point
        for (int k = 0; k < corners.Length; k++)
        {
            eFriezeOrientation before = GetOrientation(corners, (k + corners.Length - 1) % corners.Length), after = GetOrientation(corners, k);
            if (DataOf((k + first) % corners.Length).noCorner) continue;
            if (before == eFriezeOrientation.verticalLeft && after == eFriezeOrientation.horizontal) Mark(corners[k], 1);
            if (before == eFriezeOrientation.horizontal && after == eFriezeOrientation.verticalRight) Mark(corners[k], -1);
        }

        void Mark(Vector2 corner, int side) => Copy(template, root.Transform).Transform.SetLocal(corner.WithZ(0), Quaternion.Identity, new(side, 1, 1));
    }

    /// Switches the collider and its triggers on or off, for ground that appears and vanishes.
    public void ColliderIs(bool isEnable)
    {
        foreach (var root in triggerGoRoots)
            if (root != null) root.Active = isEnable;
        if (pCollider2D != null) pCollider2D.Enabled = isEnable;
    }
}
