namespace Tavik.Visual;

/// Tells an `UpdateOnVisible` without renderers whether it is on screen: a sphere around the place where it started decides.
public class VisibleCustomCulling : Behaviour, IExcludes_UpdateOnVisibleComponents
{
    public UpdateOnVisible upvis;
    public float cullingRadius;
    public Vector3 cullingPosition;             // in the object's own space

    SphereVisibility cullingGroup;

    public bool IsSeen => cullingGroup is not null && cullingGroup.IsVisible();

    public void Initialize(float cullingRadius, Vector3 cullingPosition, UpdateOnVisible upvis) =>
        (this.cullingRadius, this.cullingPosition, this.upvis) = (cullingRadius, cullingPosition, upvis);

    // Any camera counts: several draw a level, each at its own depths, and cutscenes have one more.
    public override void OnStart()
    {
        DisposeCullingGroup();
        float size = float.Max(float.Abs(Transform.WorldScale.X), float.Abs(Transform.WorldScale.Y));
        cullingGroup = new(null, (Transform.PointToWorld(cullingPosition), cullingRadius * size)) { Changed = (_, seen) => OnStateChange(seen) };
    }

    public override void OnDestroyed() => DisposeCullingGroup();

    public void DisposeCullingGroup()
    {
        cullingGroup?.Dispose();
        cullingGroup = null;
    }

    public void OnStateChange(bool seen)
    {
        if (upvis != null) upvis.visibleRendererCounter += seen ? 1 : -1;
    }
}
