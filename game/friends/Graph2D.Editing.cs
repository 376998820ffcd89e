// Adds and removes points and ways. Inserting or removing a point renumbers all points after it.
public partial class Graph2D
{
    int _minimalPoints = 2;

    /// The number of points that must remain. If you raise it, missing points are added between the others.
    public int minimalPoints
    {
        get => _minimalPoints;
        set
        {
            if (value < 2) return;
            _minimalPoints = value;
            while (points.Count < value && points.Count > 0) InsertPoint(points.Count / 2, 0.5f);
        }
    }

    Vector2 ToLocal(Vector2 place) => Transform.PointToLocal(place.WithZ(0)).Flat();

    public void AddPoint(Vector2 inputPosition) => InsertPoint(points.Count, inputPosition);

    /// Inserts a point between the given one and the next. After the last point comes the first one. Returns the new point's number.
    public int InsertPoint(int previousPointID, float lerpValue)
    {
        int next = (previousPointID + 1) % points.Count;
        return Insert(next, Blend(points[previousPointID].localPosition, points[next].localPosition, lerpValue));
    }

    public int InsertPointFromPreviousId(int previousPointID, Vector2 inputPosition) => Insert((previousPointID + 1) % points.Count, ToLocal(inputPosition));

    public void InsertPoint(int id, Vector2 inputPosition) => Insert(id, ToLocal(inputPosition));

    int Insert(int id, Vector2 place)
    {
        Renumber(id, 1);
        points.Insert(id, new() { localPosition = place });
        return id;
    }

    /// Returns false and removes nothing if too few points would be left.
    public bool RemovePoint(int id)
    {
        if (points.Count <= minimalPoints) return false;
        foreach (var point in points) point.connections.Remove(id);
        ways.RemoveAll(way => way.from == id || way.to == id);
        points.RemoveAt(id);
        Renumber(id, -1);
        return true;
    }

    public void SetPositionFrom_World_To_Local(int id, Vector2 position)
    {
        points[id].localPosition = ToLocal(position);
        Init();
    }

    /// Connects two points in both directions.
    public void AddConnection(int point1, int point2)
    {
        points[point1].connections.AddUniqueList(point2);
        points[point2].connections.AddUniqueList(point1);
        Init();
    }

    public void RemoveConnection(int point1, int point2)
    {
        points[point1].connections.Remove(point2);
        points[point2].connections.Remove(point1);
        ways.RemoveAll(way => (way.from, way.to) == (point1, point2) || (way.from, way.to) == (point2, point1));
        Init();
    }

    /// Adds a way in one direction only, or one that takes more than walking.
    public void AddWay(Way way)
    {
        points[way.from].connections.AddUniqueList(way.to);
        ways.Add(way);
        Init();
    }

    void Renumber(int from, int by)
    {
        int Moved(int id) => id >= from ? id + by : id;
        foreach (var point in points)
            for (int i = 0; i < point.connections.Count; i++) point.connections[i] = Moved(point.connections[i]);
        foreach (var way in ways) (way.from, way.to) = (Moved(way.from), Moved(way.to));
        Init();
    }
}
