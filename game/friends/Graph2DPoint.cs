/// A place to stand on the way through a level.
public class Graph2DPoint
{
    public Vector2 localPosition;                   // relative to the graph's object
    public Graph2DPointData data;
    public List<int> connections = new();           // numbers of the points that can be reached from here
}

/// Base class for extra data about a point.
public class Graph2DPointData;
