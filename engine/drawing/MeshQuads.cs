namespace Brondelix.Engine;

/// Meshes made of rectangles: texts, images, particles.
internal static class MeshQuads
{
    /// Writes one rectangle, making room for it if needed. Call `Changed` after the last one.
    public static void SetQuad(this Mesh mesh, int index, Rect area, Rect uv, Color color) =>
        mesh.SetQuad(index, new(area.Left, area.Bottom, 0), new(area.Left, area.Top, 0), new(area.Right, area.Top, 0), new(area.Right, area.Bottom, 0), uv, color);

    /// Takes the corners clockwise, from the lower left one.
    public static void SetQuad(this Mesh mesh, int index, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Rect uv, Color color)
    {
        int first = index * 4, at = index * 6;
        if (mesh.VertexCount < first + 4) mesh.Resize(first + 4, at + 6);
        var vertices = mesh.Vertices[first..];
        (vertices[0], vertices[1], vertices[2], vertices[3]) = (a, b, c, d);
        var places = mesh.Uv[first..];
        (places[0], places[1], places[2], places[3]) = (uv.Min, new(uv.Left, uv.Top), uv.Max, new(uv.Right, uv.Bottom));
        mesh.Colors.Slice(first, 4).Fill(color);
        var triangles = mesh.Triangles[at..];
        (triangles[0], triangles[1], triangles[2]) = (first, first + 1, first + 2);
        (triangles[3], triangles[4], triangles[5]) = (first, first + 2, first + 3);
    }
}
