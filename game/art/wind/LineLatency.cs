namespace Tavik.Visual;

/// A line from this object to a target. Its points follow with a delay, so the line bends and whips when either end moves.
public class LineLatency : UpdateOnVisible
{
    const float NominalFrameTime = 1 / 60f;     // seconds that count as a frame, whatever the screen's refresh rate

    public int pointResolution;
    public Transform target;
    public float latency = 1;                   // despite the name: the higher, the faster bent parts of the line become straight again
    public float minLatency = 0.2f;             // the least that a point moves towards the straight line in a frame, as a share of its distance from that line

    LineRenderer line;
    Vector3[] currentPoints;
    bool firstFrame, init;

    public LineLatency() => mode = eMode.LateUpdate;

    /// Makes the line straight.
    public void Initialize()
    {
        if (line == null) line = Get<LineRenderer>();
        if (target == null || line == null) return;
        pointResolution = Math.Max(2, pointResolution);
        if (currentPoints is null || currentPoints.Length != pointResolution) currentPoints = new Vector3[pointResolution];
        for (int i = 0; i < pointResolution; i++) currentPoints[i] = StraightPlaceOf(i);
        line.inWorldSpace = true;
        line.SetPoints(currentPoints);
        init = true;
    }

    Vector3 StraightPlaceOf(int point) => Blend(Transform.Position, target.Position, point / (pointResolution - 1f));

    public override void OnEnabled()
    {
        (firstFrame, init) = (true, false);
        base.OnEnabled();
    }

    // Gives the line its points even before it is on screen: a line without points would never count as being on screen.
    public override void StartVisible() => Initialize();

    public override void UpdateVisible()
    {
        if (firstFrame)
        {
            firstFrame = false;
            return;
        }
        if (!init || target == null) Initialize();
        if (!init || target == null) return;
        for (int i = 0; i < pointResolution; i++)
        {
            float inFrame = Blend(minLatency, 1, latency * NominalFrameTime * (1 - (float)i / pointResolution));
            currentPoints[i] = Blend(currentPoints[i], StraightPlaceOf(i), 1 - MathF.Pow(1 - inFrame, Clock.Delta / NominalFrameTime));
        }
        line.SetPoints(currentPoints);
    }
}
