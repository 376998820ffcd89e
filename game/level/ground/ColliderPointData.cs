/// A point of a line, with the trigger zone that stands on it.
public class ColliderPointData : Tavik.Visual.Polyline2DPointData
{
    public BoxCollider col;
}
