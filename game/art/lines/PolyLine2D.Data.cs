namespace Tavik.Visual;

// Data that meshes store with the points of the line.
public partial class PolyLine2D
{
    /// Returns the control points before and after a point of the drawn line. `share` says where the point lies between them, from 0 to 1.
    public (int from, int to, float share) NeighboursOf(int interpolatedID)
    {
        if (smoothingLevel < 2) return (interpolatedID, interpolatedID, 0);
        int from = interpolatedID / smoothingLevel;
        return (from, (from + 1) % points.Count, (float)(interpolatedID % smoothingLevel) / smoothingLevel);
    }

    /// Gives data to points that have none: a blend of both neighbours' data, or plain data if one of the neighbours has none.
    public void FillInData<T>(Func<T, T, float, T> blend, Func<T> plain) where T : Polyline2DPointData
    {
        for (int i = 0; i < points.Count; i++)
        {
            var point = points[i] ??= new();
            if (point.data is T) continue;
            Polyline2DPoint before = points[(i + points.Count - 1) % points.Count], after = points[(i + 1) % points.Count];
            if (after?.data is T next && before?.data is T previous)
            {
                float way = Vector2.Distance(point.localPosition, before.localPosition), whole = way + Vector2.Distance(point.localPosition, after.localPosition);
                point.data = blend(previous, next, whole > 0 ? way / whole : 0.5f);
            }
            else point.data = plain();
        }
    }

    /// Returns the data of all points, for a mesh to store in a list of its own type.
    public List<T> DataOf<T>() where T : Polyline2DPointData => points is null ? new() : [.. points.Select(static point => point?.data).OfType<T>()];

    /// Gives the points back their stored data.
    public void RestoreData<T>(List<T> kept) where T : Polyline2DPointData
    {
        if (points is null || kept is not { Count: > 0 }) return;
        for (int i = 0; i < points.Count; i++)
        {
            points[i] ??= new();
            points[i].data = i < kept.Count ? kept[i] : null;
        }
    }
}
