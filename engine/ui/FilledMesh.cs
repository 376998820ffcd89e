namespace Brondelix.Engine;

/// A rectangle of which only a share is drawn: bars that grow, clocks that run round.
internal static class FilledMesh
{
    public static void Make(Mesh mesh, Rect area, Rect uv, float amount, FillDirection way, float from)
    {
        if (way >= FillDirection.Clockwise && amount < 1) MakeRound(mesh, area, uv, way == FillDirection.Clockwise ? -360 * amount : 360 * amount, from);
        else
        {
            var part = way switch
            {
                FillDirection.Right => new Rect(0, 0, amount, 1),
                FillDirection.Left => new Rect(1 - amount, 0, amount, 1),
                FillDirection.Up => new Rect(0, 0, 1, amount),
                FillDirection.Down => new Rect(0, 1 - amount, 1, amount),
                _ => new Rect(0, 0, 1, 1),
            };
            mesh.Resize(4, 6);
            mesh.SetQuad(0, Part(area, part), Part(uv, part), Color.White);
        }
        mesh.Changed();
    }

    static Rect Part(Rect whole, Rect part) => new(whole.Min + part.Min * whole.Size, part.Size * whole.Size);

    // Fills the part of the area that a clock's hand would sweep. The triangles meet in the centre.
    // Their other corners lie where the hand starts, at the corners that it passes, and where it ends.
    static void MakeRound(Mesh mesh, Rect area, Rect uv, float sweep, float from)
    {
        Span<Vector2> rim = stackalloc Vector2[7];
        int count = 0;
        rim[count++] = OnRim(from);
        float step = sweep < 0 ? -90 : 90;
        float corner = sweep < 0 ? MathF.Ceiling((from - 45) / 90) * 90 - 45 : MathF.Floor((from - 45) / 90) * 90 + 135;
        for (; MathF.Abs(corner - from) < MathF.Abs(sweep) && count < 6; corner += step)
            if (corner != from) rim[count++] = OnRim(corner);
        rim[count++] = OnRim(from + sweep);

        mesh.Resize(count + 1, (count - 1) * 3);
        mesh.Colors.Fill(Color.White);
        Set(mesh, 0, area, uv, new(0.5f));
        for (int i = 0; i < count; i++) Set(mesh, i + 1, area, uv, rim[i]);
        for (int i = 0; i < count - 1; i++)
            (mesh.Triangles[i * 3], mesh.Triangles[i * 3 + 1], mesh.Triangles[i * 3 + 2]) = (0, i + 1, i + 2);
    }

    static void Set(Mesh mesh, int vertex, Rect area, Rect uv, Vector2 share)
    {
        mesh.Vertices[vertex] = (area.Min + share * area.Size).WithZ(0);
        mesh.Uv[vertex] = uv.Min + share * uv.Size;
    }

    static Vector2 OnRim(float degrees)
    {
        var way = Angles.ToDirection(degrees);
        return new Vector2(0.5f) + way / (2 * MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)));
    }
}
