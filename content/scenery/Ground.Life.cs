namespace Brondelix.Content;

// What grows on a ground and lies in it.
public sealed partial class Ground
{
    /// Small plants here and there, out of those for each place; always the same ones for a seed. Nothing grows close to an edge.
    public void Scatter(Plane plane, int seed, float apart, Func<float, string[]> plantsAt)
    {
        var chance = new Random(seed);
        foreach (var points in Floors.Select(floor => floor.Points))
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
        if (things.Length == 0) return;
        (float x, float y)[] outline = [.. Outline];
        var chance = new Random(seed);
        int next = 0;
        foreach (var points in Floors.Select(floor => floor.Points))
            for (float x = points[0].x + clear + apart * 0.3f * chance.NextSingle(); x < points[^1].x - clear; x += apart * (0.7f + 0.6f * chance.NextSingle()))
            {
                var (art, deep) = things[next++ % things.Length];
                var (y, flip) = (HeightIn(points, x) + deep * (1 + 0.5f * chance.NextSingle()), chance.Next(2) == 0);
                if (Holds(outline, x, y) && !taken.Exists(place => MathF.Abs(place.x - x) < 1.3f * clear && MathF.Abs(place.y - y) < clear))
                    plane.Put(art, x, y, size, flip);
            }
    }

    // There is earth on both sides of what lies there, and under it.
    static bool Holds((float x, float y)[] outline, float x, float y)
    {
        const float aside = 75, below = 70;
        return IsInside(outline, x - aside, y + below) && IsInside(outline, x + aside, y + below);
    }

    static bool IsInside((float x, float y)[] outline, float x, float y)
    {
        bool isInside = false;
        var a = outline[^1];
        foreach (var b in outline)
        {
            if (a.y > y != b.y > y && x < a.x + (b.x - a.x) * (y - a.y) / (b.y - a.y)) isInside = !isInside;
            a = b;
        }
        return isInside;
    }
}
