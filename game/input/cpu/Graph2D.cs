/// Waypoints, and the ways between them.
// later: all of it. Places are in the world.
public class Graph2D
{
    public Graph2DPoint ClosestTo(Vector2 place) => null;
    public Vector2 PlaceOf(Graph2DPoint point) => default;
    public Graph2DPoint GetNextPoint(Graph2DPoint currentPoint, Graph2DPoint targetPoint, Vector2 currentPosition) => targetPoint;
    public bool IsPointsOnSamePath(Graph2DPoint start, Graph2DPoint finish) => false;
}

public class Graph2DPoint;
