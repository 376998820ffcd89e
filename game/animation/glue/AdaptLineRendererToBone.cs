/// Draws a line from a point to a bone of a character: a leash, a thread, a beam.
public class AdaptLineRendererToBone : Behaviour
{
    public LineRenderer lineRenderer;                             // this object's own when left empty
    public Transform start;                                       // this object when left empty
    public Vector3 startOffset;
    public CustomAnimator skeletonToFollow;
    public string boneName = "";
    public Vector3 endOffset;
    public bool setZToValue;
    public float zValue;

    public override void OnStart()
    {
        if (lineRenderer == null) lineRenderer = Get<LineRenderer>();
        if (start == null) start = Transform;
    }

    public override void OnFrame()
    {
        if (lineRenderer == null || start == null || skeletonToFollow == null || string.IsNullOrEmpty(boneName)) return;
        var bone = skeletonToFollow.GetBoneData(boneName);
        if (lineRenderer.Count < 2) lineRenderer.Count = 2;
        SetPoint(0, start.Position + startOffset);
        SetPoint(1, skeletonToFollow.Transform.PointToWorld(new(bone.x, bone.y, 0)) + endOffset);
    }

    void SetPoint(int index, Vector3 point)
    {
        if (setZToValue) point.Z = zValue;
        lineRenderer.SetPoint(index, lineRenderer.inWorldSpace ? point : lineRenderer.Transform.PointToLocal(point));
    }
}
