/// A point of a line, and the trigger zone that belongs to the point.
public class ColliderPointData : Tavik.Visual.Polyline2DPointData
{
    public BoxCollider col;
}
