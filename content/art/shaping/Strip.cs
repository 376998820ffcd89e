namespace Brondelix.Content;

/// Meshes made of drawings that repeat: bent along a line, or filling an outline.
public static class Strip
{
    /// Repeats the drawing along a line, with its pivot on the line. The line is in the world's units.
    /// If `inside` is set, the mesh is cut to the shape of that area.
    public static Mesh Along(Sprite sprite, List<(Vector2 at, Vector2 way)> line, float size = 1, Area inside = null)
    {
        var builder = new Builder();
        float unit = size / sprite.pixelsPerUnit, up = (sprite.rect.Height - sprite.pivot.Y) * unit, down = sprite.pivot.Y * unit,
            length = sprite.rect.Width * unit;
        float walked = 0;
        for (int i = 0; i + 1 < line.Count; i++)
        {
            var (from, to) = (line[i], line[i + 1]);
            float next = walked + Vector2.Distance(from.at, to.at);
            // Where the drawing ends and is repeated, a new piece begins.
            for (float start = walked; start < next - 1e-5f;)
            {
                float repeat = MathF.Floor(start / length + 1e-4f), end = MathF.Min(next, (repeat + 1) * length);
                var a = At((start - walked) / (next - walked));
                var b = At((end - walked) / (next - walked));
                AddPiece(a, b, start / length - repeat, end / length - repeat);
                start = end;
            }
            walked = next;

            (Vector2 at, Vector2 way) At(float share) => (Vector2.Lerp(from.at, to.at, share), Vector2.Lerp(from.way, to.way, share));
        }
        return builder.Done(sprite);

        void AddPiece((Vector2 at, Vector2 way) a, (Vector2 at, Vector2 way) b, float fromU, float toU)
        {
            Vector2 upA = Unit(new Vector2(-a.way.Y, a.way.X)), upB = Unit(new Vector2(-b.way.Y, b.way.X));
            (Vector2, Vector2) lowA = (a.at - upA * down, InTexture(sprite, fromU, 0)), highA = (a.at + upA * up, InTexture(sprite, fromU, 1)),
                lowB = (b.at - upB * down, InTexture(sprite, toU, 0)), highB = (b.at + upB * up, InTexture(sprite, toU, 1));
            if (inside is null) builder.Add([lowA, lowB, highB, highA]);
            else
            {
                inside.Cut([lowA, lowB, highB], builder.Add);
                inside.Cut([lowA, highB, highA], builder.Add);
            }
        }
    }

    /// Shows one whole drawing with its pivot at `at` and its sides along these two directions.
    public static Mesh Slanted(Sprite sprite, Vector2 at, Vector2 across, Vector2 up)
    {
        var mesh = new Mesh { Name = sprite.Name };
        mesh.SetVertices(Array.ConvertAll(sprite.mesh.Vertices.ToArray(), corner => (at + corner.X * across + corner.Y * up).WithZ(0)));
        mesh.SetUv(sprite.mesh.Uv.ToArray());
        mesh.SetTriangles(sprite.mesh.Triangles.ToArray());
        mesh.FitBounds();
        return mesh;
    }

    static Vector2 InTexture(Sprite sprite, float u, float v) => (sprite.rect.Min + new Vector2(u, v) * sprite.rect.Size) / sprite.texture.Size;

    /// A tiling drawing inside an outline.
    public static Mesh Fill(Sprite sprite, Area area, float size = 1)
    {
        if (sprite.texture.wrap != TextureWrap.Repeat)
            throw new ContentException($"\"{sprite.Name}\" can't fill an outline: only a drawing with data-repeat=\"xy\" tiles both ways");
        var mesh = new Mesh { Name = sprite.Name };
        mesh.SetVertices(Array.ConvertAll(area.Corners.ToArray(), corner => corner.WithZ(0)));
        mesh.SetUv(Array.ConvertAll(area.Corners.ToArray(), corner => corner * sprite.pixelsPerUnit / size / sprite.texture.Size));
        mesh.SetTriangles(area.Triangles);
        mesh.FitBounds();
        return mesh;
    }

    sealed class Builder
    {
        readonly List<Vector3> vertices = new();
        readonly List<Vector2> uv = new();
        readonly List<int> triangles = new();
        readonly Dictionary<(Vector2 at, Vector2 uv), int> vertexIndices = new();

        public void Add(List<(Vector2 at, Vector2 uv)> fan)
        {
            for (int i = 2; i < fan.Count; i++) triangles.AddRange([IndexOf(fan[0]), IndexOf(fan[i - 1]), IndexOf(fan[i])]);
        }

        // Neighbouring pieces share their corners.
        int IndexOf((Vector2 at, Vector2 uv) corner)
        {
            var rounded = (Vector2.Round(corner.at * 1e3f), Vector2.Round(corner.uv * 1e4f));
            if (vertexIndices.TryGetValue(rounded, out int index)) return index;
            vertices.Add(corner.at.WithZ(0));
            uv.Add(corner.uv);
            return vertexIndices[rounded] = vertices.Count - 1;
        }

        public Mesh Done(Sprite sprite)
        {
            var mesh = new Mesh { Name = sprite.Name };
            mesh.SetVertices(vertices.ToArray());
            mesh.SetUv(uv.ToArray());
            mesh.SetTriangles(triangles.ToArray());
            mesh.FitBounds();
            return mesh;
        }
    }
}
