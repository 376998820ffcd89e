/// Tells editing tools to lay an edge's points on a grid.
public class EdgeCollider2DManualPoints : Behaviour
{
    public bool autoSnap;
    public float snap_value = 1;                // units
}
