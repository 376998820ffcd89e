using Tavik.Visual;

namespace Cloth2D;

/// A flat piece of cloth that is held at some of its points, and lags behind whoever wears it.
public partial class Cloth2D : UpdateOnVisible
{
    const float StepTime = 1 / 60f;             // seconds: as long as a frame takes on most screens
    const float ForceShare = 0.001f;
    const float FarthestStep = 1.5f;            // units: who goes farther takes it along as it hangs
    const float MarkerReach = 1;                // units

    /// A place in the grid.
    public record struct Index2D(int xIndex, int yIndex);       // row and column

    public int NumIterations = 2;
    public Color color = Color.White;
    public Vector2 resolution = new(15, 15);    // points of a row, and rows
    public Vector2 spacingFactor = Vector2.One; // units between them
    public Vector2 force;                       // thousandths of a unit that a step adds to another
    public float speedSpacing = 0.001f;         // share of its speed that a point loses in a step
    public int iterationBeforeStart = 60;       // steps for which it has hung when the level begins
    public Transform[] controlPointsTrans = []; // hold it
    public Transform[] controlSelectPoints = [];        // mark the points that those hold, in the cloth's own space
    public Transform globalTransform;           // whom it follows; without one it hangs still
    public Vector2 globalSpeedLimit, globalOffsetSpeedLimiter;  // how readily it follows, and the way that it lets pass
    public float alphaGradiant;                 // each row is so much denser than the one before

    internal Vector2 globalForce => force * ForceShare;

    readonly List<Index2D> controlPoints = new();
    readonly List<Constraint> constraints = new();
    Point[,] points;
    Vector2[] held, holders, stepped;           // where the holders were a frame ago, are now, and were in the last step
    Vector2 seenAt, lastPosition;               // where its wearer was a frame ago, and a step ago
    float sinceStep;                            // seconds
    int xPoints, yPoints;

    public Cloth2D() => mode = eMode.LateUpdate;

    public override void StartVisible()
    {
        (xPoints, yPoints) = (Math.Max(2, (int)MathF.Round(resolution.X)), Math.Max(2, (int)MathF.Round(resolution.Y)));
        Weave();
        ChooseHeldPoints();
        HangUp();
        MakeMesh();
        if (globalTransform != null)
        {
            seenAt = lastPosition = globalTransform.Position.Flat();
            for (int i = 0; i < iterationBeforeStart; i++) Step(1, seenAt);
        }
        UpdateMesh();
    }

    void Weave()
    {
        points = new Point[yPoints, xPoints];
        constraints.Clear();
        for (int i = 0; i < yPoints; i++)
            for (int j = 0; j < xPoints; j++)
            {
                var point = points[i, j] = new(new Vector2(j + 1, i + 1) * spacingFactor, this);
                if (i > 0) constraints.Add(new(points[i - 1, j], point));
                if (j > 0) constraints.Add(new(points[i, j - 1], point));
            }
    }

    void ChooseHeldPoints()
    {
        controlPoints.Clear();
        foreach (var marker in controlSelectPoints)
            if (marker != null && GetClosestPoint(marker.LocalPosition.Flat()) is { xIndex: >= 0 } found && controlPoints.Count < controlPointsTrans.Length) controlPoints.Add(found);
        (held, holders, stepped) = (new Vector2[controlPoints.Count], new Vector2[controlPoints.Count], new Vector2[controlPoints.Count]);
        FindHolders();
        holders.CopyTo(held);
        holders.CopyTo(stepped);
    }

    // It was woven at the world's origin.
    void HangUp()
    {
        var way = controlPoints.Count > 0 ? held[0] - Held(0).current : Transform.Position.Flat();
        foreach (var point in points) TranslatePoint(point, -way);
    }

    /// The nearest one within reach; its row is -1 for none.
    public Index2D GetClosestPoint(Vector2 pos)
    {
        var (found, least) = (new Index2D(-1, -1), MarkerReach);
        for (int i = 0; i < yPoints; i++)
            for (int j = 0; j < xPoints; j++)
                if (Vector2.Distance(points[i, j].current, pos) is var distance && distance < least) (found, least) = (new(i, j), distance);
        return found;
    }

    public override void UpdateVisible()
    {
        if (globalTransform == null) return;
        FindHolders();
        var now = globalTransform.Position.Flat();
        // Many things move only with physics, and then by a whole step.
        if (Line(holders, now).HasLeapt(Line(held, seenAt), FarthestStep * MathF.Max(Clock.Delta, Clock.Step) / StepTime)) TakeAlong(now);
        else
            for (sinceStep += Clock.Delta; sinceStep >= StepTime;)
            {
                sinceStep -= StepTime;
                float share = 1 - sinceStep / Clock.Delta;
                Step(share, Blend(seenAt, now, share));
            }
        seenAt = now;
        holders.CopyTo(held);
        UpdateMesh();
    }

    void FindHolders()
    {
        for (int k = 0; k < holders.Length; k++)
            if (controlPointsTrans[k] != null) holders[k] = controlPointsTrans[k].Position.Flat();
    }

    Point Held(int k) => points[controlPoints[k].xIndex, controlPoints[k].yIndex];

    public static void TranslatePoint(Point point, Vector2 offset)
    {
        if (point is null) return;
        point.current -= offset;
        point.previous -= offset;
    }

    public static void SetPoint(Point point, Vector2 position)
    {
        if (point is not null) point.current = point.previous = position;
    }
}
