namespace Brondelix.Engine;

/// Lines for developers, drawn over the scene but under the HUD while `App.IsDevelopment` is set.
public static class DebugLines
{
    record struct Line(Vector3 From, Vector3 To, Color Color, float EndTime);

    const float Thickness = 2;          // pixels
    static readonly List<Line> lines = new();
    static readonly Mesh mesh = new() { Name = "Debug lines" };

    /// Shows the line for this many real seconds, and for at least one frame.
    public static void Add(Vector3 from, Vector3 to, Color color, float seconds = 0)
    {
        if (App.IsDevelopment) lines.Add(new(from, to, color, Clock.UnscaledNow + seconds));
    }

    internal static void Draw(Camera camera, Painter painter)
    {
        if (lines.Count == 0 || camera.target != null) return;
        mesh.Resize(lines.Count * 4, lines.Count * 6, withUv: false);
        var eye = camera.Transform.Position;
        float pixel = 2 * camera.HalfSizeAt(1).Y / Math.Max(1, camera.SizeInPixels.Y);
        for (int i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            Vector3 from = line.From - eye, to = line.To - eye;
            var side = Numbers.Unit(Vector3.Cross(to - from, camera.Transform.Forward)) * (pixel * Thickness / 2);
            Vector3 atFrom = side * Distance(from), atTo = side * Distance(to);
            var corners = mesh.Vertices.Slice(i * 4, 4);
            (corners[0], corners[1], corners[2], corners[3]) = (from - atFrom, from + atFrom, to + atTo, to - atTo);
            mesh.Colors.Slice(i * 4, 4).Fill(line.Color);
            ReadOnlySpan<int> quad = [i * 4, i * 4 + 1, i * 4 + 2, i * 4, i * 4 + 2, i * 4 + 3];
            quad.CopyTo(mesh.Triangles[(i * 6)..]);
        }
        mesh.Changed(false);
        painter.Draw(mesh, Material.Default, null, Matrix4x4.CreateTranslation(eye), Color.White);

        float Distance(Vector3 point) => camera.isOrthographic ? 1 : MathF.Max(Vector3.Dot(point, camera.Transform.Forward), camera.near);
    }

    internal static void EndFrame() => lines.RemoveAll(static line => line.EndTime <= Clock.UnscaledNow);
}
