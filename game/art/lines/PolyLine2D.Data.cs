namespace Tavik.Visual;

// What a mesh knows of the points that it is laid along.
public partial class PolyLine2D
{
    /// The control points on both sides of a point of the drawn line, and how far from the first to the second it counts as.
    public (int from, int to, float share) NeighboursOf(int interpolatedID)
    {
        if (smoothingLevel < 2) return (interpolatedID, interpolatedID, 0);
        int from = interpolatedID / smoothingLevel;
        return (from, (from + 1) % points.Count, (float)(interpolatedID % smoothingLevel) / smoothingLevel);
    }

    /// A point without data gets its neighbours', blended by their distances, or plain ones where it has no such neighbours.
    public void FillIn<T>(Func<T, T, float, T> blend, Func<T> plain) where T : Polyline2DPointData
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

    /// For a mesh to keep in a list of its own type.
    public List<T> DataOf<T>() where T : Polyline2DPointData => points is null ? new() : [.. points.Select(static point => point?.data).OfType<T>()];

    /// Gives the points back what was kept of them.
    public void GiveBack<T>(List<T> kept) where T : Polyline2DPointData
    {
        if (points is null || kept is not { Count: > 0 }) return;
        for (int i = 0; i < points.Count; i++)
        {
            points[i] ??= new();
            points[i].data = i < kept.Count ? kept[i] : null;
        }
    }
}
