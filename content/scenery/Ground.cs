using System.Text;

namespace Brondelix.Content;

/// Earth to stand on: stretches of gentle ground that follow each other, with walls where their heights differ and cliffs at both ends.
/// Each stretch is a row of points, in the pixels of a `Plane`; the ground is level at each of them, unless it leads straight from one to the next.
public sealed class Ground(params (float x, float y)[][] stretches)
{
    const float Bottom = 2600, Round = 130, Step = 24;
    const float LeastDrop = 40;                 // a lower wall is no ledge

    readonly List<(float x, float y)> taken = new();

    public bool Straight { get; init; }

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
                return Blend(points[i].y, points[i + 1].y, Straight ? share : share * share * (3 - 2 * share));
            }
        return Right.y;
    }

    // A stretch as a path; the insets leave room for round corners.
    string Surface((float x, float y)[] points, string start = "M", float insetLeft = 0, float insetRight = 0)
    {
        var path = new StringBuilder();
        foreach (var (x, y) in Along(points, points[0].x + insetLeft, points[^1].x - insetRight)) path.Append($"{(path.Length == 0 ? start : "L")}{x} {y}");
        return path.ToString();
    }

    IEnumerable<(float x, float y)> Along((float x, float y)[] points, float from, float to)
    {
        int steps = Straight ? 1 : Math.Max(1, (int)((to - from) / Step));
        for (int i = 0; i <= steps; i++)
        {
            if (Straight && i == 1)
                foreach (var corner in points)
                    if (corner.x > from && corner.x < to) yield return corner;
            float x = from + (to - from) * i / steps;
            yield return (x, HeightIn(points, x));
        }
    }

    float HeightIn((float x, float y)[] points, float x) => new Ground(points) { Straight = Straight }.HeightAt(x);

    IEnumerable<(float x, float y)> Outline => stretches.SelectMany(points => Along(points, points[0].x, points[^1].x)).Append((Right.x, Bottom)).Append((Left.x, Bottom));

    /// What characters stand on, with its ledges marked.
    public SceneObject Carry(int layer = Layers.Ground)
    {
        var plane = new Plane("Ground", 0);
        foreach (var (edge, drop) in Edges()) Ledges.Mark(plane.ToWorld(edge.x, edge.y), drop).Transform.SetParent(plane.Root.Transform);
        return plane.Root.OnLayer(layer).With<PolygonCollider>(c => c.points = [.. Outline.Select(corner => plane.ToWorld(corner.x, corner.y))]);
    }

    // The tops of walls and cliffs, and the side on which each goes down.
    IEnumerable<((float x, float y) edge, int drop)> Edges()
    {
        yield return (Left, -1);
        foreach (var (before, after) in stretches.Zip(stretches.Skip(1), (left, right) => (left[^1], right[0])))
            if (MathF.Abs(after.y - before.y) >= LeastDrop) yield return after.y > before.y ? (before, 1) : (after, -1);
        yield return (Right, 1);
    }

    // The stretches that don't begin as high as the last one ended.
    IEnumerable<int> Walls => Enumerable.Range(1, stretches.Length - 1).Where(i => stretches[i][0].y != stretches[i - 1][^1].y);

    /// Everything below the surface.
    public void Dig(Plane earth, Plane loam)
    {
        earth.Fill("ground/fill", earth.Area(Outline.Distinct()));

        loam.Band("ground/soil", RoundedOutline(), inside: loam.Area(Outline.Distinct()), step: Step);
        loam.Band("ground/side", $"M{Left.x} {Bottom}V{Left.y}", step: Bottom);
        foreach (int i in Walls) loam.Band("ground/side", $"M{stretches[i][0].x} {stretches[i - 1][^1].y}V{stretches[i][0].y}", step: Bottom);
        loam.Band("ground/side", $"M{Right.x} {Right.y}V{Bottom}", step: Bottom);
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

    /// Turf on top, and the pieces that join it at cliffs and walls.
    public void Plant(Plane plane)
    {
        foreach (var points in stretches) plane.Band("ground/top", Surface(points), step: Step / 2);
        foreach (int i in Walls)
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
        foreach (var points in stretches) plane.Band("ground/blades", Surface(points), step: Step / 2);
    }

    /// Small plants here and there, always the same ones for a seed. Nothing grows close to an edge.
    public void Scatter(Plane plane, int seed, float apart, params string[] plants) => Scatter(plane, seed, apart, _ => plants);

    /// The same, with the plants that grow at each place.
    public void Scatter(Plane plane, int seed, float apart, Func<float, string[]> plantsAt)
    {
        var chance = new Random(seed);
        foreach (var points in stretches)
            for (float x = points[0].x + 100; x < points[^1].x - 100; x += apart * (0.5f + chance.NextSingle()))
                if (plantsAt(x) is [_, ..] plants)
                    plane.Put(plants[chance.Next(plants.Length)], x, HeightIn(points, x) + 6, 0.3f + 0.15f * chance.NextSingle(), flip: chance.Next(2) == 0);
    }

    /// Nothing is buried by chance around this place.
    public void KeepClear(float x, float y) => taken.Add((x, y));

    /// Things in the earth, one after the other, always the same way for a seed: so many pixels deep and up to half as much again.
    public void Bury(Plane plane, int seed, float apart, float size, params (string art, float deep)[] things)
    {
        const float clear = 190;                // of cliffs and walls, and of places that are taken
        var chance = new Random(seed);
        int next = 0;
        foreach (var points in stretches)
            for (float x = points[0].x + clear + apart * 0.3f * chance.NextSingle(); x < points[^1].x - clear; x += apart * (0.7f + 0.6f * chance.NextSingle()))
            {
                var (art, deep) = things[next++ % things.Length];
                var (y, flip) = (HeightIn(points, x) + deep * (1 + 0.5f * chance.NextSingle()), chance.Next(2) == 0);
                if (!taken.Exists(place => MathF.Abs(place.x - x) < 1.3f * clear && MathF.Abs(place.y - y) < clear)) plane.Put(art, x, y, size, flip);
            }
    }
}
