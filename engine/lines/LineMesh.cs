namespace Brondelix.Engine;

/// The mesh of a line: two vertices for each point, one on either side.
internal sealed class LineMesh
{
    const float MitreLimit = 3;             // how far a sharp corner may stick out from the middle of the line, as a multiple of half the line's width

    Vector3[] points = new Vector3[16];
    float[] distancesAlong = new float[16]; // length of the line up to each point
    int count;

    public Mesh Mesh { get; } = new() { Name = "Band" };

    public void Begin(int expected)
    {
        if (expected > points.Length) Array.Resize(ref points, Math.Max(expected, points.Length * 2));
        if (points.Length > distancesAlong.Length) Array.Resize(ref distancesAlong, points.Length);
        count = 0;
    }

    /// Adds a point, unless it lies on top of the last one.
    public void Add(Vector3 point)
    {
        float way = count > 0 ? (point - points[count - 1]).Length() : 0;
        if (count > 0 && way < 1e-5f) return;
        distancesAlong[count] = count > 0 ? distancesAlong[count - 1] + way : 0;
        points[count++] = point;
    }

    public void Finish(float width, Curve? widthAlong, Gradient color, float textureLength)
    {
        if (count < 2) count = 0;
        Mesh.Resize(count * 2, Math.Max(0, count - 1) * 6);
        bool closed = count > 3 && Numbers.Same(points[0], points[count - 1]);
        float length = count > 0 ? distancesAlong[count - 1] : 0;
        for (int i = 0; i < count; i++)
        {
            float along = distancesAlong[i] / length;
            float half = width / 2 * (widthAlong is null ? 1 : widthAlong.At(along));
            var side = SideAt(i, closed) * half;
            var place = textureLength > 0 ? distancesAlong[i] / textureLength : along;
            Mesh.Vertices[i * 2] = points[i] - side;
            Mesh.Vertices[i * 2 + 1] = points[i] + side;
            Mesh.Uv[i * 2] = new(place, 0);
            Mesh.Uv[i * 2 + 1] = new(place, 1);
            Mesh.Colors[i * 2] = Mesh.Colors[i * 2 + 1] = color.At(along);
        }
        for (int i = 0; i < count - 1; i++)
        {
            ReadOnlySpan<int> pair = [i * 2, i * 2 + 1, i * 2 + 3, i * 2, i * 2 + 3, i * 2 + 2];
            pair.CopyTo(Mesh.Triangles[(i * 6)..]);
        }
        Mesh.Changed(fitBounds: false);
    }

    /// Draws the line with the material's texture or, without one, with soft edges.
    public void Draw(Painter painter, Material? material, in Matrix4x4 place)
    {
        var shown = material != null ? material : Material.Default;
        painter.Draw(Mesh, shown, shown.Texture != null ? null : SoftShapes.Band, place, Color.White);
    }

    // The way from a point to the line's edge, in half widths. At corners it is longer, so that both pieces keep their width.
    Vector3 SideAt(int at, bool closed)
    {
        Vector2 before = DirectionAt(at > 0 ? at - 1 : closed ? count - 2 : 0), after = DirectionAt(at < count - 1 ? at : closed ? 0 : count - 2);
        var side = Numbers.Unit(before + after);
        if (side == Vector2.Zero) side = after;
        float share = MathF.Max(Vector2.Dot(side, after), 1 / MitreLimit);
        return new Vector3(-side.Y, side.X, 0) / share;
    }

    Vector2 DirectionAt(int at) => Numbers.Unit((points[at + 1] - points[at]).Flat());
}
