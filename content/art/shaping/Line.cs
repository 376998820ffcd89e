using SkiaSharp;

namespace Brondelix.Content;

/// Lines written like the path of an SVG file, walked in even steps.
public static class Line
{
    /// Returns points on the line, each with the line's direction there.
    public static List<(Vector2 at, Vector2 way)> PointsAlong(string path, float step)
    {
        using var drawn = SKPath.ParseSvgPathData(path);
        using var measure = new SKPathMeasure(drawn, false, 4);
        int steps = Math.Max(1, (int)MathF.Ceiling(measure.Length / step));
        var points = new List<(Vector2, Vector2)>(steps + 1);
        for (int i = 0; i <= steps; i++)
        {
            measure.GetPositionAndTangent(measure.Length * i / steps, out var at, out var way);
            points.Add((new(at.X, at.Y), new(way.X, way.Y)));
        }
        return points;
    }

    /// The corners of a closed outline.
    public static Vector2[] Outline(string path, float step) => KeepCorners(PointsAlong(path, step));

    // Leaves out points on a straight line between their neighbours.
    static Vector2[] KeepCorners(List<(Vector2 at, Vector2 way)> points)
    {
        var kept = new List<Vector2>();
        for (int i = 0; i < points.Count; i++)
            if (i == 0 || i == points.Count - 1 || !Same(points[i].way, points[i - 1].way) || !Same(points[i].way, points[i + 1].way)) kept.Add(points[i].at);
        if (Same(kept[0], kept[^1])) kept.RemoveAt(kept.Count - 1);
        return kept.ToArray();
    }
}
