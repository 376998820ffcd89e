namespace Brondelix.Content;

/// The paths between places: dull stones that always lie there, and lit ones for the stretches that are open.
static class MapWays
{
    const float Spacing = 27;
    const float MinWalkTime = 0.7f;         // real seconds

    /// Lays the path between two places. `before` and `after` are their neighbours.
    public static SceneObject Build(SceneObject dull, SceneObject lit, SceneObject lights, Garden.Place before, Garden.Place from, Garden.Place to,
        Garden.Place after, float size)
    {
        var ways = to.Ways.Length > 0 ? to.Ways : [new(false, At(from), At(to))];
        bool isStraight = to.Ways.Length == 0;
        var path = lit.Part("Path");
        var stones = new List<Image>();
        foreach (var way in ways)
        {
            var spots = MapPieces.PointsAlong(Spacing * size, [isStraight ? At(before) : way.Points[0], .. way.Points, isStraight ? At(after) : way.Points[^1]]);
            foreach (var (i, (x, y)) in spots.Index())
            {
                if (way.Flies)
                {
                    stones.Add(path.Piece("orchard/things/glow", x, y, 0.12f).Get<Image>());
                    continue;
                }
                var (left, top, turn) = (x + i % 2 * 4 - 2, y + 14 * size + i * 7 % 5 - 2, i * 37 % 20 - 10);
                dull.Piece("map/stone", left, top, size, turn);
                var stone = path.Piece("orchard/things/glow", left, top, 0.16f * size);
                stone.PieceOn("map/stone-lit", 0, 0, size, turn);
                stones.Add(stone.Get<Image>());
            }
        }
        var light = lights.Piece("orchard/things/glow", from.X, from.Y, 0.3f);
        light.PieceOn("hud/wisp", 0, 0, 0.5f);
        path.With<StonePath>(p => (p.stones, p.light, p.stoneInterval) = ([.. stones], light.Off().Transform, MathF.Max(0.06f, MinWalkTime / stones.Count)));
        return path;

        static (float, float) At(Garden.Place place) => (place.X, place.Y);
    }
}
