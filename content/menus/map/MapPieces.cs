using SkiaSharp;

namespace Brondelix.Content;

/// Drawings on the map, placed as in a picture of 1280 by 720 whose upper left corner is (0, 0).
static class MapPieces
{
    /// Adds a drawing, placed by its own pivot.
    public static SceneObject Piece(this SceneObject parent, string art, float x, float y, float size = 1, float turn = 0, bool flip = false)
    {
        var piece = parent.Part(art[(art.LastIndexOf('/') + 1)..]).PutAt(x, y);
        return piece.Drawing(art, size).Scaled(flip ? -1 : 1, 1).Turned(turn);
    }

    /// Shows a drawing on the object, in the drawing's own size and around its pivot.
    public static SceneObject Drawing(this SceneObject o, string art, float size = 1)
    {
        var sprite = Drawings.Art(art);
        var box = o.GetOrAdd<CanvasRect>();
        box.Pivot = sprite.pivot / sprite.rect.Size;
        box.Size = sprite.Size * Image.UnitsPerSpriteUnit * size;
        return o.With<Image>(i => (i.sprite, i.takesPointer) = (sprite, false));
    }

    /// A point to hang things on.
    public static SceneObject PutAt(this SceneObject o, float x, float y) => o.Put(x - 640, 360 - y, 0, 0);

    /// Adds a drawing to something that already has its place, `x` units to the right of it and `y` above it.
    public static SceneObject PieceOn(this SceneObject parent, string art, float x, float y, float size = 1, float turn = 0, bool flip = false) =>
        parent.Piece(art, 640 + x, 360 - y, size, turn, flip);

    /// Returns places at even distances on a smooth line. The first and the last point only give the line its direction: it doesn't reach them.
    public static (float x, float y)[] PointsAlong(float apart, params (float x, float y)[] points)
    {
        using var pen = new SKPathBuilder();
        pen.MoveTo(points[1].x, points[1].y);
        for (int i = 1; i + 2 < points.Length; i++)
        {
            var (a, b, c, d) = (points[i - 1], points[i], points[i + 1], points[i + 2]);
            pen.CubicTo(b.x + (c.x - a.x) / 5, b.y + (c.y - a.y) / 5, c.x - (d.x - b.x) / 5, c.y - (d.y - b.y) / 5, c.x, c.y);
        }
        using var path = pen.Detach();
        using var measure = new SKPathMeasure(path);
        int count = Math.Max((int)(measure.Length / apart), 1);
        return [.. Enumerable.Range(0, count + 1).Select(i => measure.GetPosition(measure.Length * i / count) is var at ? (at.X, at.Y) : default)];
    }
}
