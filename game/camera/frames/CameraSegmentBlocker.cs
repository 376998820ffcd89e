/// A line at any angle that gently pulls the view to the side that its normal points to. It never stops the camera.
public partial class CameraSegmentBlocker : Behaviour
{
    public enum InfluenceType { small = 0, medium = 1, strong = 2 }

    const float playerWeightRatio = 0.75f;          // share of the way from the camera to its usual aim. The camera is pulled to the point there, plus `Correction`
    const float ProbeDistance = 1000;               // `Correction` measures from this many units behind the line, to find the edge of the view that has crossed the line farthest
    const float ParallelCosine = 0.71f;             // cosine of the angle between an edge and the normal; above it, the edge counts as running along the normal

    public InfluenceType influenceType = InfluenceType.medium;
    public float width;
    public float rotation;                          // degrees; at 0 the normal points down
    public bool reverseNormal;
    public bool autoUpdate;                         // moves along with its object
    public bool block = true;

    public static int activeSegCount;

    static readonly List<CameraSegmentBlocker> enabledFrames = new(), lastFrames = new();
    static readonly (Vector2 From, Vector2 To)[] edges = new (Vector2, Vector2)[4];         // edges of the view after its next movement
    static float timeSinceThisInfluence;
    static bool lastMoveWasBlocked;
    static PlayerCamera.InfluenceTarget lastInfluence;

    float influence = 1, blendTime = 1;
    PlayerCamera.InfluenceTarget influenceTarget;
    Routine updateMinMaxRun;

    public Vector2 Point1 { get; private set; }
    public Vector2 Point2 { get; private set; }
    public Vector2 normal { get; private set; }

    public bool BlockChange
    {
        get => block;
        set
        {
            if (block && !value && lastFrames.Contains(this)) DisabledSegmentEvent(0);
            block = value;
        }
    }

    public override void OnWake()
    {
        if (influenceTarget is null || influenceTarget.influenceTarget == null)
            influenceTarget = new() { influenceTarget = new SceneObject("SegmentCameraTargetInfluence", Transform).Transform, influence = influence };
        RefreshPoints();
    }

    public override void OnEnabled()
    {
        enabledFrames.AddUniqueList(this);
        updateMinMaxRun.Stop();
        if (autoUpdate) updateMinMaxRun = Run(UpdateMinMax());
        InitValues();
    }

    public override void OnDisabled()
    {
        if (lastFrames.Contains(this)) DisabledSegmentEvent(0);
        enabledFrames.Remove(this);
        updateMinMaxRun.Stop();
    }

    public void InitValues() => (influence, blendTime) = influenceType switch
    {
        InfluenceType.small => (1, 1),
        InfluenceType.strong => (10, 3),
        _ => (5, 2),
    };

    public void RefreshPoints()
    {
        Vector2 middle = Transform.Position.Flat(), direction = Angles.ToDirection(rotation);
        (Point1, Point2) = (middle - direction * width / 2, middle + direction * width / 2);
        normal = new Vector2(direction.Y, -direction.X) * (reverseNormal ? -1 : 1);
    }

    public IEnumerator<Wait> UpdateMinMax()
    {
        while (true)
        {
            RefreshPoints();
            yield return Wait.NextFrame;
        }
    }

    /// Whether any part of the line is in view.
    public bool Collide()
    {
        if (!PlayerCamera.singleton.Is(out var camera)) return false;
        var view = new Rect(camera.ViewportBottomLeft, camera.ViewportSize);
        if (view.Contains(Point1) || view.Contains(Point2)) return true;
        foreach (var (from, to) in edges)
            if (LineSegmentIntersection(Point1, Point2, from, to)) return true;
        return false;
    }

    /// The blockers in view, in the order in which they appeared. Only the first one acts.
    public static List<CameraSegmentBlocker> activeFrames
    {
        get
        {
            lastFrames.RemoveAll(static blocker => !enabledFrames.Contains(blocker));
            foreach (var blocker in enabledFrames)
                if (blocker.block && blocker.Collide()) lastFrames.AddUniqueList(blocker);
                else lastFrames.Remove(blocker);
            return lastFrames;
        }
    }

    /// Only one line pulls the camera: of all lines in view, the one that came into view first.
    /// Returns `nextMove`, but zero in the first frame after all lines have left the view.
    public static Vector3 CheckViewportInSegment(Vector3 nextMove)
    {
        var camera = PlayerCamera.singleton;
        int count = activeFrames.Count;
        GetLocalViewPortPos(nextMove.Flat());
        if (count == 0 && activeSegCount > 0 && lastMoveWasBlocked)
        {
            nextMove = Vector3.Zero;
            DisabledSegmentEvent(0.5f * camera.GetMaxAllMovementMultiplier());
        }
        activeSegCount = count;
        if (count > 0 && PlayerState_GodMode.playersInGodMode < 1) lastFrames[0].PullCamera(camera);
        else SwitchInfluence(null, camera);
        return nextMove;
    }

    public static void GetLocalViewPortPos(Vector2 nextMove)
    {
        var camera = PlayerCamera.singleton;
        Vector2 bottomLeft = camera.ViewportBottomLeft + nextMove, bottomRight = camera.ViewportBottomRight + nextMove,
            upLeft = camera.ViewportUpLeft + nextMove, upRight = camera.ViewportUpRight + nextMove;
        (edges[0], edges[1], edges[2], edges[3]) = ((bottomLeft, bottomRight), (bottomLeft, upLeft), (upLeft, upRight), (upRight, bottomRight));
    }

    public static void DisabledSegmentEvent(float startSpeed) =>
        PlayerCamera.ChangeAllMovementMultiplier(startSpeed, 1, 2 * GlobalGameParam.singleton.cameraFrameFadeOutTime, PlayerCamera.AllMov.both, false);

    static void SwitchInfluence(PlayerCamera.InfluenceTarget next, PlayerCamera camera)
    {
        if (next == lastInfluence) return;
        camera.RemoveInfluence(lastInfluence);
        (lastInfluence, timeSinceThisInfluence) = (next, 0);
    }

    void PullCamera(PlayerCamera camera)
    {
        SwitchInfluence(influenceTarget, camera);
        camera.AddInfluence(influenceTarget);       // in every frame, because a reset makes the camera forget it
        timeSinceThisInfluence += Clock.Delta;
        influenceTarget.influence = CameraBlends.BlendSmoothly(0, influence, timeSinceThisInfluence / blendTime);
        var place = Blend(camera.GetCameraCompPosition(), camera.GetCamTargetBeforeInfluence(), playerWeightRatio) + Correction().WithZ(0);
        if (place.IsValid()) influenceTarget.influenceTarget.Position = place;
        lastMoveWasBlocked = true;
    }

    /// Returns the move that would bring the view back to the line. It is measured from the edge that has crossed the line farthest.
    Vector2 Correction()
    {
        Vector2 back = -ProbeDistance * normal, behind = default;
        var edge = edges[0];
        double nearest = double.MaxValue;
        foreach (var each in edges)
        {
            double distance = FindDistanceBetweenSegments(Point1 + back, Point2 + back, each.From, each.To, out var point, out _);
            if (distance < nearest) (nearest, edge, behind) = (distance, each, point);
        }
        var onLine = behind - back;
        if (MathF.Abs(Vector2.Dot(Unit(edge.To - edge.From), normal)) > ParallelCosine)
            return normal * MathF.Max(Vector2.Dot(onLine - edge.From, normal), Vector2.Dot(onLine - edge.To, normal));
        FindIntersection(edge.From, edge.To, onLine, behind, out _, out _, out var onEdge, out _, out _);
        return onLine - onEdge;
    }
}
