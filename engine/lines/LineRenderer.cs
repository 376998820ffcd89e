namespace Brondelix.Engine;

/// A band along points: ropes, rays, paths.
public sealed class LineRenderer : Renderer
{
    public bool inWorldSpace = true;            // whether points are places in the world; otherwise they are relative to the object
    public bool isClosed;
    public float width = 1;
    public Curve? widthAlong;                   // multiplies the width; its time runs from 0 at the start of the line to 1 at the end
    public Gradient color = new();              // from the start to the end
    public float textureLength;                 // units after which the texture repeats; 0 stretches it over the whole line
    [Stored] Vector3[] points = [];
    [Stored] int count;

    readonly LineMesh lineMesh = new();

    /// New points start at zero.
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

    /// The points. They can be written to directly.
    public Span<Vector3> Points => points.AsSpan(0, count);

    public void SetPoint(int index, Vector3 point) => points[index] = point;

    public void SetPoints(ReadOnlySpan<Vector3> newPoints)
    {
        Count = newPoints.Length;
        newPoints.CopyTo(points);
    }

    internal override bool HasContent => count > 1;

    private protected override Bounds ShownBounds
    {
        get
        {
            if (count == 0) return new(Transform.Position, default);
            Vector3 min = points[0], max = min;
            foreach (var point in Points) (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            var around = Bounds.Between(min, max).Grown(width / 2);
            return inWorldSpace ? around : around.Transformed(Transform.Matrix);
        }
    }

    internal override void Draw(Painter painter)
    {
        if (count < 2) return;
        var home = inWorldSpace ? points[0] : default;  // points are measured from the first one, so that they stay exact far from the world's origin
        lineMesh.Begin(count + (isClosed ? 1 : 0));
        foreach (var point in Points) lineMesh.Add(point - home);
        if (isClosed) lineMesh.Add(points[0] - home);
        lineMesh.Finish(width, widthAlong, color, textureLength);
        lineMesh.Draw(painter, ShownMaterial, inWorldSpace ? Matrix4x4.CreateTranslation(home) : Transform.Matrix);
    }
}
