namespace Tavik.Visual;

/// Tells an `UpdateOnVisible` that draws nothing itself when a sphere around its first place is in view.
public class VisibleCustomCulling : Behaviour, IExcludes_UpdateOnVisibleComponents
{
    public UpdateOnVisible upvis;
    public float cullingRadius;
    public Vector3 cullingPosition;             // local

    SphereWatch cullingGroup;

    public bool IsSeen => cullingGroup is not null && cullingGroup.IsVisible();

    public void Initialize(float cullingRadius, Vector3 cullingPosition, UpdateOnVisible upvis) =>
        (this.cullingRadius, this.cullingPosition, this.upvis) = (cullingRadius, cullingPosition, upvis);

    // Several cameras draw a level, each its own depths, and cutscenes have one more: whichever sees it counts.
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
