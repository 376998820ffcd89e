/// Snaps the points of the edge collider on the same object to a grid, so that neighbouring edges meet. This happens when the content is built.
public class EdgeCollider2DManualPoints : Behaviour, IStoreHooks
{
    public bool autoSnap;
    public float snap_value = 1;                // units

    public void BeforeStoring()
    {
        if (autoSnap && snap_value > 0 && Get<EdgeCollider>().Is(out var edge)) edge.points = Array.ConvertAll(edge.points, Snapped);
    }

    public void AfterLoading() { }

    Vector2 Snapped(Vector2 point) => Vector2.Round(point / snap_value) * snap_value;
}
