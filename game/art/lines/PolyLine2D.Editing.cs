namespace Tavik.Visual;

// Adding, moving and removing points.
public partial class PolyLine2D
{
    [Stored] int _minimalPoints = 2;

    /// Points are never removed below this number. If you raise it, a line with too few points gets new ones between the old.
    public int minimalPoints
    {
        get => _minimalPoints;
        set
        {
            if (value < 2) return;
            _minimalPoints = value;
            if (points is not { Count: > 0 }) Reset();
            while (points.Count < _minimalPoints) InsertPoint(Math.Clamp(points.Count / 2, 0, Math.Max(0, points.Count - 2)), 0.5f);
        }
    }

    public void Reset()
    {
        points = null;
        EnsurePoints();
    }

    public void SetPointsLocalSpace2D(Vector2[] newPoints)
    {
        points ??= new();
        points.Clear();
        foreach (var point in newPoints) points.Add(new(point));
    }

    public void AddPoint(Vector3 worldPosition) => points.Add(FromWorld(worldPosition));
    public void InsertPoint(int id, Vector3 worldPosition) => points.Insert(id, FromWorld(worldPosition));

    Polyline2DPoint FromWorld(Vector3 worldPosition) => new(Transform.PointToLocal(worldPosition).Flat());

    /// Returns the index of the new point.
    public int InsertPointFromPreviousId(int previousPointID, Vector3 worldPosition)
    {
        int id = NextIndex(previousPointID);
        InsertPoint(id, worldPosition);
        return id;
    }

    /// Inserts a point between this one and the next.
    public int InsertPoint(int previousPointID, float lerpValue)
    {
        int id = NextIndex(previousPointID);
        points.Insert(id, new(Blend(points[previousPointID].localPosition, points[id].localPosition, lerpValue)));
        return id;
    }

    int NextIndex(int id) => id + 1 < points.Count ? id + 1 : 0;

    public void RemovePoint(int id)
    {
        if (points.Count > minimalPoints) points.RemoveAt(id);
    }

    public void RemovePoints(ICollection<int> selectIds)
    {
        if (points.Count - selectIds.Count >= minimalPoints) points = [.. points.Where((_, id) => !selectIds.Contains(id))];
    }

    public void SetPositionFrom_World_To_Local(int id, Vector3 worldPosition) => points[id].localPosition = Transform.PointToLocal(worldPosition).Flat();

    /// 0 is a huge change, 1 a minor one.
    public void TriggerChange(int level)
    {
        if (level == 0) HugeChange?.Invoke();
        else if (level == 1) MinorChange?.Invoke();
    }
}
