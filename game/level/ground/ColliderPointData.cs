/// The zone that stands on a point of a line.
public class ColliderPointData : Tavik.Visual.Polyline2DPointData
{
    public BoxCollider col;
}
