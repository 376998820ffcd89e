/*
 * Paints the finished garden as a backdrop and offers its lights to other screens. Paint works
 * from back to front: distance, beds, a dark veil, lit paths, then houses, trees and lanterns
 * sorted by depth, and fireflies over it all. The map's own tables supply the positions, measured
 * from the upper left corner with y pointing down. Flicker and Fireflies only make looping clips,
 * so nothing has to be updated while the garden is shown.
 */
namespace Brondelix.Content;

/// The garden of the map when everything is done: all flowers are open, all paths are lit, and a lantern burns at each place.
static class LitGarden
{
    /// <summary>
    /// Tint for houses and trees. They are made after the Dusk veil and so aren't darkened by it.
    /// </summary>
    static readonly Color dusk = Color.Hex("#c4b4e0");

    public static void Paint(SceneObject canvas)
    {
        GardenMap.Distance(canvas);
        var garden = canvas.Part("Garden").Put(0, 0, 1280, 720);
        GardenMap.Beds(garden);
        garden.Part("Dusk").Put(0, 0, 6000, 4000).With<Image>(i => (i.color, i.takesPointer) = (Palette.Night.WithAlpha(0.34f), false));
        var places = Garden.Worlds.SelectMany(static world => world.Places.Select(place => (place, world.Size))).ToArray();
        // Joins each place to the one before it, also across two worlds, at the size of the place
        // it leads to.
        for (int i = 1; i < places.Length; i++) Way(garden, places[i - 1].place, places[i].place, places[i].Size);

        // Houses, trees and lanterns are collected first and built later, in order of y, so that
        // what stands lower on the screen covers what stands behind it. Equal values keep the
        // order in which they were added.
        var standing = new List<(float foot, Action build)>();
        foreach (var (art, x, y, size) in GardenMap.housesAndTrees)
            standing.Add((y, () => garden.Piece("map/" + art, x, y, size).Get<Image>().color = dusk));
        foreach (var (place, size) in places) standing.Add((place.Y, () => Lantern(garden, place, size)));
        foreach (var (_, build) in standing.OrderBy(static thing => thing.foot)) build();
        Fireflies(canvas);
    }

    /// Lanterns in a tree or over a door. They burn once the Moth has given the light back.
    public static void HangLanterns(SceneObject garden, (string art, float x, float y, float size) at)
    {
        // Three lanterns if the name of the art starts with t, otherwise two.
        foreach (var (aside, up) in at.art[0] == 't' ? new[] { (-26f, 74f), (8, 96), (34, 66) } : [(-44, 60), (40, 66)])
        {
            // Turns map coordinates into an offset from the middle of a page of 1280 by 720, with
            // y pointing up. At 700, 300 and size 1, the lantern with -44, 60 lands at 16, 120.
            var lantern = garden.Part("Lantern").Put(at.x + aside * at.size - 640, 360 - at.y + up * at.size, 0, 0);
            lantern.PieceOn("orchard/things/glow", 0, 0, 0.3f).Plays(Flicker(at.x + aside));
            lantern.PieceOn("finds/lantern-awake", 0, 16, 0.15f);
        }
    }

    static void Way(SceneObject garden, Garden.Place from, Garden.Place to, float size)
    {
        if (to.Ways.Length > 0) return;         // no lights here: this path leads through a building
        // Both ends are given twice, so no other place can bend the path.
        foreach (var (x, y) in MapPieces.PointsAlong(27 * size, (from.X, from.Y), (from.X, from.Y), (to.X, to.Y), (to.X, to.Y)))
        {
            garden.Piece("orchard/things/glow", x, y + 14 * size, 0.16f * size);
            garden.Piece("map/stone-lit", x, y + 14 * size, size);
        }
    }

    static void Lantern(SceneObject garden, Garden.Place place, float size)
    {
        garden.Piece("map/level-done", place.X, place.Y, size);
        garden.Piece("orchard/things/glow", place.X - 48 * size, place.Y - 44 * size, 0.6f * size).Plays(Flicker(place.X));
        garden.Piece("finds/lantern-awake", place.X - 48 * size, place.Y - 12 * size, 0.2f * size);
    }

    // Each flame flickers at a pace of its own.
    static Clip Flicker(float seed) => new ObjectClip("Flicker", 1.6f + seed % 7 / 10, loops: true)
        .Scale("", (0, 1, 1), (0.4f, 1.12f, 1.12f), (0.9f, 0.94f, 0.94f), (1.6f + seed % 7 / 10, 1, 1));

    public static void Fireflies(SceneObject canvas)
    {
        // The fixed seed puts the fireflies in the same places each time. One draw more or less in
        // the loop would move all that follow.
        var dice = new Random(5);
        for (int i = 0; i < 30; i++)
        {
            float time = 4 + 4 * dice.NextSingle(), size = 20 + 26 * dice.NextSingle();
            var flight = new ObjectClip("Flight", time, loops: true)
                .Place("", (0, 0, 0), (time / 3, 30 * dice.NextSingle(), 26), (time * 2 / 3, -30 * dice.NextSingle(), 10), (time, 0, 0));
            // The flight moves the inner part around 0, 0, so the random place of the outer part
            // is kept.
            canvas.Part("Firefly").Put(0, 0, size, size, dice.NextSingle(), dice.NextSingle()).Part("Flies").Plays(flight).Picture("orchard/things/glow");
        }
    }
}
