namespace Brondelix.Engine;

/// An upright rectangle, given by its lower left corner and its size.
public record struct Rect(float X, float Y, float Width, float Height)
{
    public Rect(Vector2 corner, Vector2 size) : this(corner.X, corner.Y, size.X, size.Y) { }

    public static Rect Between(Vector2 min, Vector2 max) => new(min, max - min);
    public static Rect Around(Vector2 center, Vector2 size) => new(center - size / 2, size);

    public readonly Vector2 Min => new(X, Y);
    public readonly Vector2 Max => new(X + Width, Y + Height);
    public readonly Vector2 Size => new(Width, Height);
    public readonly Vector2 Center => new(X + Width / 2, Y + Height / 2);
    public readonly float Left => X;
    public readonly float Right => X + Width;
    public readonly float Bottom => Y;
    public readonly float Top => Y + Height;

    /// Points on the left and lower edges count as inside.
    public readonly bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < X + Width && point.Y < Y + Height;

    public readonly bool Overlaps(Rect other) => other.X < X + Width && other.Y < Y + Height && other.X + other.Width > X && other.Y + other.Height > Y;

    public static Rect operator +(Rect a, Vector2 by) => new(a.Min + by, a.Size);
    public static Rect operator *(Rect a, float by) => new(a.X * by, a.Y * by, a.Width * by, a.Height * by);

    /// The area that both rectangles share. If they don't overlap, its width or height is 0.
    public readonly Rect Intersect(Rect other)
    {
        var min = Vector2.Max(Min, other.Min);
        return Between(min, Vector2.Max(min, Vector2.Min(Max, other.Max)));
    }

    public readonly Rect Grown(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);
}
