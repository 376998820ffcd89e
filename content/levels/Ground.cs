using System.Text;

namespace Brondelix.Content;

/// Earth to stand on: stretches of gentle ground that follow each other, with walls where their heights differ and cliffs at both ends.
/// Each stretch is a row of points, in the pixels of a `Plane`; the ground is level at each of them.
public sealed class Ground(params (float x, float y)[][] stretches)
{
    const float Bottom = 1500, Round = 130, Step = 24;

    public (float x, float y) Left => stretches[0][0];
    public (float x, float y) Right => stretches[^1][^1];

    /// The height at a place.
    public float HeightAt(float x)
    {
        foreach (var points in stretches)
            for (int i = 0; i + 1 < points.Length; i++)
            {
                if (x > points[i + 1].x) continue;
                float share = Math.Clamp((x - points[i].x) / (points[i + 1].x - points[i].x), 0, 1);
                return Blend(points[i].y, points[i + 1].y, share * share * (3 - 2 * share));
            }
        return Right.y;
    }

    // A stretch as a path; the insets leave room for round corners.
    string Surface((float x, float y)[] points, string start = "M", float insetLeft = 0, float insetRight = 0)
    {
        var path = new StringBuilder();
        float from = points[0].x + insetLeft, to = points[^1].x - insetRight;
        int steps = Math.Max(1, (int)((to - from) / Step));
        for (int i = 0; i <= steps; i++)
        {
            float x = from + (to - from) * i / steps;
            path.Append($"{(i == 0 ? start : "L")}{x} {HeightIn(points, x)}");
        }
        return path.ToString();
    }

    static float HeightIn((float x, float y)[] points, float x) => new Ground(points).HeightAt(x);

    /// Everything below the surface.
    public void Dig(Plane earth, Plane loam)
    {
        var outline = new StringBuilder();
        foreach (var points in stretches) outline.Append(Surface(points, outline.Length == 0 ? "M" : "L"));
        outline.Append($"L{Right.x} {Bottom}L{Left.x} {Bottom}");
        earth.Fill("ground/fill", earth.Area(outline.ToString()));

        loam.Band("ground/soil", RoundedOutline(), inside: loam.Area(outline.ToString()));
        loam.Band("ground/side", $"M{Left.x} {Bottom}V{Left.y}");
        for (int i = 1; i < stretches.Length; i++) loam.Band("ground/side", $"M{stretches[i][0].x} {stretches[i - 1][^1].y}V{stretches[i][0].y}");
        loam.Band("ground/side", $"M{Right.x} {Right.y}V{Bottom}");
    }

    string RoundedOutline()
    {
        var path = new StringBuilder($"M{Left.x} {Bottom}V{Left.y + Round}");
        for (int i = 0; i < stretches.Length; i++)
        {
            var points = stretches[i];
            path.Append($"Q{points[0].x} {points[0].y} ").Append(Surface(points, "", Round, Round));
            var (x, y) = points[^1];
            float next = i + 1 < stretches.Length ? stretches[i + 1][0].y : Bottom;
            path.Append($"Q{x} {y} {x} {(i + 1 < stretches.Length ? (y + next) / 2 : y + Round)}");
        }
        return path.Append($"V{Bottom}").ToString();
    }

    /// Makes it carry whoever walks on it, just as it looks on the plane of the play.
    public void Harden()
    {
        var play = new Plane("Solid ground", 0);
        foreach (var points in stretches)
        {
            var outline = new List<Vector2>();
            for (float x = points[0].x; x < points[^1].x; x += Step) outline.Add(play.ToWorld(x, HeightIn(points, x)));
            outline.Add(play.ToWorld(points[^1].x, points[^1].y));
            outline.Add(play.ToWorld(points[^1].x, Bottom));
            outline.Add(play.ToWorld(points[0].x, Bottom));
            play.Root.Child("Ground", o => o.OnLayer(Layers.Ground).With<PolygonCollider>(c => c.points = [.. outline]));
        }
    }

    /// Turf on top, and the pieces that join it at cliffs and walls.
    public void Plant(Plane plane)
    {
        foreach (var points in stretches) plane.Band("ground/top", Surface(points));
        for (int i = 1; i < stretches.Length; i++)
        {
            float x = stretches[i][0].x, before = stretches[i - 1][^1].y, after = stretches[i][0].y;
            bool up = after < before;
            plane.Put("ground/corner-inner", x, up ? before : after, flip: !up);
            plane.Put(up ? "ground/end-left" : "ground/end-right", x, up ? after : before);
        }
        plane.Put("ground/end-left", Left.x, Left.y);
        plane.Put("ground/end-right", Right.x, Right.y);
    }

    /// Blades of grass over the feet of whoever stands here.
    public void Overgrow(Plane plane)
    {
        foreach (var points in stretches) plane.Band("ground/blades", Surface(points));
    }

    /// Small plants here and there, always the same ones for a seed. Nothing grows close to an edge.
    public void Scatter(Plane plane, int seed, float apart, params string[] plants)
    {
        var chance = new Random(seed);
        foreach (var points in stretches)
            for (float x = points[0].x + 100; x < points[^1].x - 100; x += apart * (0.5f + chance.NextSingle()))
                plane.Put(plants[chance.Next(plants.Length)], x, HeightIn(points, x) + 6, 0.3f + 0.15f * chance.NextSingle(), flip: chance.Next(2) == 0);
    }
}
