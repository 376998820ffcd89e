/// A place to stand on the way through a level.
public class Graph2DPoint
{
    public Vector2 localPosition;                   // as the graph's own object counts
    public Graph2DPointData data;
    public List<int> connections = new();           // where one gets from here, by the place in the graph's list
}

/// What else is known of a point.
public class Graph2DPointData;
