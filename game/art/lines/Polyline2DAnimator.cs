namespace Tavik.Visual;

/// Adds an object as a handle for each point of its `PolyLine2D`: moving the handles bends the line and its mesh.
public class Polyline2DAnimator : Behaviour
{
    const string rootName = "Animated Points";

    public List<Transform> points;
    public SceneObject prefabPoint;             // template for the handles; without one, they are empty objects
    public Transform root;
    public PolyLine2D polyLine2D;
    public Renderer rend;                       // nothing is updated while it is off screen
    public MeshBuilderV3 mb3;

    public override void OnEnabled()
    {
        SetUp();
        if (polyLine2D != null) polyLine2D.MinorChange += OnPolylineChange;
    }

    public override void OnDisabled()
    {
        if (polyLine2D != null) polyLine2D.MinorChange -= OnPolylineChange;
    }

    public override void OnStart() => SetUp();

    void SetUp()
    {
        if (polyLine2D == null) polyLine2D = Get<PolyLine2D>();
        if (rend == null) rend = Get<Renderer>();
        if (mb3 == null) mb3 = Get<MeshBuilderV3>();
        if (points is not { Count: > 0 }) ResetPoints();
    }

    public void ResetPoints()
    {
        if (root != null) TavikGameObject.Destroy(root.Object);
        points = new();
        root = new SceneObject(rootName, Transform).Transform;
        SynchronizeData();
        SetPositionFromPolyline2D();
    }

    public override void OnFrame()
    {
        if (rend == null || !rend.IsInView) return;
        if (SynchronizeData()) SetPositionFromPolyline2D();
        else SynchronizePositions();
        if (mb3 != null) mb3.CompleteBuildMesh(false);
    }

    /// Makes as many handles as there are points. Returns whether their number has changed.
    public bool SynchronizeData()
    {
        if (polyLine2D == null || polyLine2D.points is null || points is null) return false;
        int before = points.Count;
        while (points.Count < polyLine2D.points.Count) AddPoint();
        while (points.Count > polyLine2D.points.Count) RemovePoint();
        return points.Count != before;
    }

    public void AddPoint()
    {
        var handle = prefabPoint != null ? Copy(prefabPoint, Vector3.Zero, Quaternion.Identity, root) : new SceneObject(points.Count.ToString(), root);
        points.Add(handle.Transform);
    }

    public void RemovePoint()
    {
        if (points[^1] != null) TavikGameObject.Destroy(points[^1].Object);
        points.RemoveAt(points.Count - 1);
    }

    public void OnPolylineChange() => SetPositionFromPolyline2D();

    /// Moves the handles, which are in `points`, to the points of the line. The rotation and scale of the line's object don't count.
    public void SetPositionFromPolyline2D()
    {
        for (int i = 0; i < HandleCount; i++)
            if (points[i] != null) points[i].Position = (Transform.Position.Flat() + polyLine2D.points[i].localPosition).WithZ(0);
    }

    /// Moves each point of the line to its handle. The field `points` holds the handles.
    public void SynchronizePositions()
    {
        for (int i = 0; i < HandleCount; i++)
            if (points[i] != null) polyLine2D.points[i].localPosition = (points[i].Position - Transform.Position).Flat();
    }

    int HandleCount => polyLine2D == null || polyLine2D.points is null ? 0 : Math.Min(points.Count, polyLine2D.points.Count);
}
