/*
 * Lays four kinds of ground along lists of points. `Station` runs while the arguments are worked
 * out, so the stretch is claimed before `Lay` builds on it, and the number added to its x is a
 * margin on the left.
 */
namespace Brondelix.Content;

// Ground along curves: pieces, corners and caps.
public sealed partial class ArtWalk
{
    Action[] CurveStations => [Bricks, Tiles, Pipes, Planks];

    void Bricks() => Lay(Masonry.Bricks, Station(76, "Bricks", "one closed line") + 6, true,
        (0, 0), (0, 6), (12, 6), (12, 12), (28, 12), (42, 8), (52, 8), (52, 0));

    void Tiles() => Lay(Masonry.Tiles, Station(80, "Tiles", "a band that bends") + 6, true,
        (0, 0), (0, 6), (12, 8), (24, 6), (34, 11), (54, 11), (54, 5), (42, 5), (37, 0));

    void Pipes() => Lay(Masonry.Pipes, Station(60, "Pipes", "corners and caps") + 4, false,
        (0, 6), (12, 6), (12, 12), (30, 12), (30, 6), (44, 6));

    void Planks() => Lay(Masonry.Planks, Station(60, "Planks", "jump through them") + 6, false,
        (0, 5), (14, 5), (24, 9), (42, 9));

    // Builds a ground, with a small plan of its line above it.
    void Lay(Func<(float x, float y)[], QuorCurve> build, float x, bool closed, params (float x, float y)[] points)
    {
        // `closed` affects the plan only, so it has to match what `build` makes.
        SizedLine(x, 24, 0.4f, closed, points);
        build(Array.ConvertAll(points, point => (x + point.x, point.y)));
    }
}
