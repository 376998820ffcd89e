namespace Brondelix.Engine;

/// A band along points: ropes, rays, paths.
public sealed class LineRenderer : Renderer
{
    public bool inWorld = true;                 // points are places in the world; off, in the object's own space
    public bool isClosed;
    public float width = 1;
    public Curve? widthAlong;                   // multiplies the width, from 0 at the start to 1 at the end
    public Gradient color = new();
    public float textureLength;                 // units after which the texture repeats; 0 stretches it over the whole line
    [Stored] Vector3[] points = [];
    [Stored] int count;

    /// New points lie at zero.
    public int Count
    {
        get => count;
        set
        {
            if (value > points.Length) Array.Resize(ref points, Math.Max(value, points.Length * 2));
            if (value > count) points.AsSpan(count, value - count).Clear();
            count = value;
        }
    }

    /// The points; write to them as you like.
    public Span<Vector3> Points => points.AsSpan(0, count);

    public void SetPoint(int index, Vector3 point) => points[index] = point;

    public void SetPoints(ReadOnlySpan<Vector3> newPoints)
    {
        Count = newPoints.Length;
        newPoints.CopyTo(points);
    }

    private protected override Bounds ShownBounds => throw new NotImplementedException();

    internal override void Draw(Painter painter) => throw new NotImplementedException();
}
