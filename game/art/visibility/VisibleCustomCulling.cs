namespace Tavik.Visual;

/// Tells an `UpdateOnVisible` that draws nothing itself when a sphere around its first place is in view.
// later: in front of the background, the camera of the playground.
public class VisibleCustomCulling : Behaviour
{
    public UpdateOnVisible upvis;
    public float cullingRadius;
    public Vector3 cullingPosition;             // local

    Vector3 center;
    float radius;
    bool isSeen;

    public void Initialize(float cullingRadius, Vector3 cullingPosition, UpdateOnVisible upvis) =>
        (this.cullingRadius, this.cullingPosition, this.upvis) = (cullingRadius, cullingPosition, upvis);

    public override void OnStart()
    {
        center = Transform.PointToWorld(cullingPosition);
        radius = cullingRadius * float.Max(float.Abs(Transform.WorldScale.X), float.Abs(Transform.WorldScale.Y));
    }

    public override void OnLateFrame() => OnStateChange(Camera.Main.Is(out var camera) && camera.Sees(center, radius));

    public void OnStateChange(bool seen)
    {
        if (seen == isSeen) return;
        isSeen = seen;
        if (upvis != null) upvis.visibleRendererCounter += seen ? 1 : -1;
    }
}
