namespace Brondelix.Content;

// Plants that grow on a ground, and things buried in it.
public sealed partial class Ground
{
    /// Small plants here and there, picked from those that `plantsAt` gives for each x; always the same ones for a seed. None grow close to an edge.
    public void Scatter(Plane plane, int seed, float apart, Func<float, string[]> plantsAt)
    {
        var chance = new Random(seed);
        foreach (var points in Floors.Select(floor => floor.Points))
            for (float x = points[0].x + 100; x < points[^1].x - 100; x += apart * (0.5f + chance.NextSingle()))
                if (plantsAt(x) is [_, ..] plants)
                    plane.Put(plants[chance.Next(plants.Length)], x, HeightIn(points, x) + 6, 0.3f + 0.15f * chance.NextSingle(), flip: chance.Next(2) == 0);
    }

    /// Keeps randomly buried things away from this place.
    public void KeepClear(float x, float y) => keptClear.Add((x, y));

    /// Buries things one after the other, always in the same way for a seed.
    /// `deep` is the least depth in pixels; things lie at most one and a half times as deep.
    public void Bury(Plane plane, int seed, float apart, float size, params (string art, float deep)[] things)
    {
        const float clear = 190;                // pixels to keep from cliffs, walls and the places given to `KeepClear`
        if (things.Length == 0) return;
        (float x, float y)[] outline = [.. Outline];
        var chance = new Random(seed);
        int next = 0;
        foreach (var points in Floors.Select(floor => floor.Points))
            for (float x = points[0].x + clear + apart * 0.3f * chance.NextSingle(); x < points[^1].x - clear; x += apart * (0.7f + 0.6f * chance.NextSingle()))
            {
                var (art, deep) = things[next++ % things.Length];
                var (y, flip) = (HeightIn(points, x) + deep * (1 + 0.5f * chance.NextSingle()), chance.Next(2) == 0);
                if (IsInEarth(outline, x, y) && !keptClear.Exists(place => MathF.Abs(place.x - x) < 1.3f * clear && MathF.Abs(place.y - y) < clear))
                    plane.Put(art, x, y, size, flip);
            }
    }

    // Whether there is earth under this place and on both sides.
    static bool IsInEarth((float x, float y)[] outline, float x, float y)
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
