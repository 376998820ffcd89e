/// Turns the edge collider on the same object into a row of boxes, and back.
public class EdgeToBoxCollider : Behaviour
{
    public float thickness = 5;
    public bool invertBoxes;

    EdgeCollider edgeCollider;
    GroundFXInfo groundFXInfo;

    EdgeCollider Edge => edgeCollider != null ? edgeCollider : edgeCollider = Get<EdgeCollider>();
    GroundFXInfo GroundEffects => groundFXInfo != null ? groundFXInfo : groundFXInfo = Get<GroundFXInfo>();

    public void ToBoxes()
    {
        CleanUp();
        var points = Array.ConvertAll(Edge.points, point => point * Transform.WorldScale.Flat() + Transform.Position.Flat());
        if (invertBoxes) Array.Reverse(points);
        for (int k = 1; k < points.Length; k++) new Stretch(points[k - 1], points[k]).Box(thickness, Transform, $"{k - 1}-{k}", GroundEffects).Layer = Object.Layer;
        Edge.Enabled = false;
    }

    public void ToEdge()
    {
        CleanUp();
        Edge.Enabled = true;
    }

    public void CleanUp()
    {
        while (Transform.ChildCount > 0) DestroyNow(Transform.Child(Transform.ChildCount - 1).Object);
    }
}
