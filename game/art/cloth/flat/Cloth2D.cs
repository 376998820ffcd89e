using Tavik.Visual;

namespace Cloth2D;

/// A flat piece of cloth. Some of its points are held, and the rest lags behind its wearer.
public partial class Cloth2D : UpdateOnVisible
{
    const float StepTime = 1 / 60f;             // seconds: as long as a frame takes on most screens
    const float ForceShare = 0.001f;
    const float MaxWearerStep = 1.5f;           // units; if the wearer moves farther, the cloth moves along in its present shape
    const float MarkerReach = 1;                // units from a marker to the point that it marks, at most

    /// A place in the grid.
    public record struct Index2D(int xIndex, int yIndex);       // in spite of the names, `xIndex` is the row and `yIndex` the column

    public int NumIterations = 2;
    public Color color = Color.White;
    public Vector2 resolution = new(15, 15);                    // points in a row, and number of rows
    public Vector2 spacingFactor = Vector2.One;                 // units between points
    public Vector2 force;                                       // added to a point's movement in every step, in thousandths of a unit
    public float speedSpacing = 0.001f;                         // share of its speed that a point loses in a step
    public int iterationBeforeStart = 60;                       // steps for which the cloth has already hung when the level begins
    public Transform[] controlPointsTrans = [];                 // the objects that hold the cloth
    public Transform[] controlSelectPoints = [];                // one marker for each object in `controlPointsTrans`. The object holds the point of the cloth that is nearest to its marker
    public Transform globalTransform;                           // the wearer; without one, the cloth hangs still
    public Vector2 globalSpeedLimit, globalOffsetSpeedLimiter;  // how closely the cloth follows a wearer who moves left or down (below 0: right or up); how much movement it ignores
    public float alphaGradiant;                                 // how much more opaque each row is than the one before

    internal Vector2 globalForce => force * ForceShare;

    readonly List<Index2D> controlPoints = new();
    readonly List<Constraint> constraints = new();
    Point[,] points;
    Vector2[] lastHolderPlaces, holderPlaces, holderPlacesAtStep;   // places of the holders in the last frame, now, and in the last step
    Vector2 lastWearerPlace, lastPosition;                          // places of the wearer in the last frame, and in the last step
    float sinceStep;                                                // seconds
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
            lastWearerPlace = lastPosition = globalTransform.Position.Flat();
            for (int i = 0; i < iterationBeforeStart; i++) Step(1, lastWearerPlace);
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
        (lastHolderPlaces, holderPlaces, holderPlacesAtStep) = (new Vector2[controlPoints.Count], new Vector2[controlPoints.Count], new Vector2[controlPoints.Count]);
        FindHolders();
        holderPlaces.CopyTo(lastHolderPlaces);
        holderPlaces.CopyTo(holderPlacesAtStep);
    }

    // Moves the new cloth from the world's origin, where it was made, to the objects that hold it.
    void HangUp()
    {
        var way = controlPoints.Count > 0 ? lastHolderPlaces[0] - HeldPoint(0).current : Transform.Position.Flat();
        foreach (var point in points) TranslatePoint(point, -way);
    }

    /// Returns the nearest point within reach; its row is -1 if there is none.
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
        // The limit allows for a whole physics step, because many things move only in such steps.
        if (HolderLine(holderPlaces, now).HasLeapt(HolderLine(lastHolderPlaces, lastWearerPlace), MaxWearerStep * MathF.Max(Clock.Delta, Clock.Step) / StepTime)) Teleport(now);
        else
            for (sinceStep += Clock.Delta; sinceStep >= StepTime;)
            {
                sinceStep -= StepTime;
                float share = 1 - sinceStep / Clock.Delta;
                Step(share, Blend(lastWearerPlace, now, share));
            }
        lastWearerPlace = now;
        holderPlaces.CopyTo(lastHolderPlaces);
        UpdateMesh();
    }

    void FindHolders()
    {
        for (int k = 0; k < holderPlaces.Length; k++)
            if (controlPointsTrans[k] != null) holderPlaces[k] = controlPointsTrans[k].Position.Flat();
    }

    Point HeldPoint(int k) => points[controlPoints[k].xIndex, controlPoints[k].yIndex];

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
