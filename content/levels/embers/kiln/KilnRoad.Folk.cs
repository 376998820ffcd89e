using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The folk who live along the road, and what they say when the heroes come by with the big Potman.
public sealed partial class KilnRoad
{
    const float TableTop = 5.4f;

    // Guards off duty. Whenever somebody comes by, all cups go up at once.
    static void Guests()
    {
        const float left = 436, right = 466;
        Plane folk = new("Guests", 2.6f, true, "kiln"), table = new("Tea table", 1.1f, true, "kiln");
        foreach (var (i, x) in new[] { 439.5f, 447, 455, 462.5f }.Index())
            folk.PutCharacter("Guard", i % 2 == 0 ? "Idle" : "Joke", X(x), Y(3.2f), 1.15f, flip: i > 1);
        table.AddRimLight("#ffd890", 0.4f, -2, 2);
        table.Band("things/tea-table", $"M{X(left)} {Y(TableTop)}H{X(right)}", step: 100);
        table.Put("things/tea-table-end", X(right), Y(TableTop));
        table.Put("things/tea-table-end", X(left), Y(TableTop), flip: true);
        table.Put("things/tea-cake", X(450.7f), Y(5.3f), 0.5f);
        table.Put("things/teapot", X(458.8f), Y(8.6f), 0.36f);

        var guests = OnRoad("At the table", 451, 44);
        var isVisited = Prolonged(AnybodyIn(guests), 1);            // or cups and greeting would flicker while somebody stands at the table's edge
        var comes = When(isVisited);
        foreach (float x in new[] { 441.6f, 449, 453.2f, 460.4f }) comes.Then(Cup(x));
        Folk.Says("Kiln/Salute", 451, 23, When(isVisited).Unless(AnyFoeIn(OnRoad("Foes at the table", 451, 70))));
    }

    static ClipActivable Cup(float x)
    {
        const float high = 4.6f;
        var cup =
            Put(Template("Cup").Child("Stands", o => o.At(0, 0, 1).Drawn("kiln/things/tea-cup"))
                .Child("Salutes", o => o.At(0, 0, 1).Scaled(1.2f, 1.2f).Drawn("kiln/things/tea-salute").Off()), x, TableTop - 0.1f);
        var up = new ObjectClip("On", 0.6f).Switch("Stands", (0, false)).Switch("Salutes", (0, true))
            .Place("Salutes", (0, 0, 0), (0.22f, 0, high + 1), (0.36f, 0, high - 0.4f), (0.5f, 0, high))
            .Turn("Salutes", (0, 0), (0.22f, 16), (0.36f, -8), (0.5f, 0));
        return cup.WithOnOffClips(up, "Cup_Clink", new ObjectClip("Off", 0.3f).Place("Salutes", (0, 0, high), (0.3f, 0, 0))
            .Switch("Stands", (0, false), (0.3f, true)).Switch("Salutes", (0, true), (0.3f, false)), "");
    }

    // Mr Worm takes a mud bath, with cucumber on his eyes. Somebody always runs over him.
    static void MudBath(float x)
    {
        var bath = Template("MudBath")
            .Child("Bather",
                bather =>
                    bather.Child(MrWorm.In("bath-cap"), worm => worm.At(0, 1.6f, 0.04f)
                        .Child("Cucumber", o => o.At(0, 0, -0.015f).Drawn("kiln/things/cucumber"))))
            .Child("Tub", o => o.Drawn("kiln/things/mud-bath"));
        var runOver = new ObjectClip("On", 3.6f).Scale("Tub", (0, 1, 1), (0.1f, 1.3f, 0.25f), (0.7f, 1.3f, 0.25f), (0.85f, 0.9f, 1.2f), (1, 1, 1))
            .Switch("Bather/Worm/Cucumber", (0, false), (3.5f, true))
            .Place("Bather", (0, 0, 0), (0.35f, 1.5f, 13), (0.8f, 0, 0), (3.6f, 0, 0)).Turn("Bather", (0, 0), (0.8f, 360))
            .Scale("Bather", (0, 1, 1), (0.8f, 1.2f, 0.6f), (1, 1, 1));
        var trampled = Zone("Over the tub", x, 4, 6, 8).Add<CollisionSwitchCondition>(c => c.options.layers = LayerMask.Of(Layers.Enemy));
        MrWorm.PutScene(bath, x, 0, runOver.Faces("Bather/Worm", (0, "shocked"), (1, "cross"), (3.4f, "content")), "Worm_Shriek", trampled);
    }

    // Mr Worm's bathroom is above the start of the level, and the Centipede's hundred feet run over its roof.
    static void Bathroom(float x, float y)
    {
        var window = Template("Bathroom").Child("Window", o => o.At(0, 0, 0.2f).Drawn("clay/window-wide"))
            .Child(MrWorm.In("bath-cap"), o => o.At(-3, -1.6f, 0.15f)).Child("Tub", o => o.At(-3, -3.6f, 0.1f).Drawn("orchard/worm/tub"))
            .Child("Sill", o => o.At(0, 0, 0.05f).Drawn("clay/window-sill-wide"));
        var heard = new ObjectClip("On", 4)
            .Scale("Worm", (0, 1, 1), (0.2f, 0.8f, 1.3f), (0.4f, 1.2f, 0.6f), (0.6f, 0.85f, 1.2f), (0.8f, 1.15f, 0.7f), (1, 1, 1));
        MrWorm.PutScene(window, x, y, heard.Faces("Worm", (0, "shocked"), (2.4f, "cross")), "Worm_Scold",
            Reached(Zone("Over his bath", x - 14, RoofHeight + 12, 6, 30)));
    }

    // The weathercock sees the Centipede's shears come, and ducks.
    static void Weathercock(float x, float y)
    {
        var cock =
            Put(Template("Weathercock")
                .Child("Up", o => o.At(0, 0, 1).Drawn("kiln/things/weathercock").With<Sway>(s => (s.degrees, s.seconds) = (5, 2)))
                .Child("Ducks", o => o.At(0, 0, 1).Drawn("kiln/things/weathercock-ducking").Off()), x, y);
        var ducks = new ObjectClip("On", 0.3f).Switch("Up", (0, false)).Switch("Ducks", (0, true))
            .Scale("Ducks", (0, 1.1f, 0.8f), (0.12f, 0.96f, 1.08f), (0.3f, 1, 1));
        When(Reached(Zone("Well past the cock", x + 40, y + 14, 4, 36))).Then(cock.WithOnOffClips(ducks, "Bluebell_Ring", new ObjectClip("Off", 0.1f), ""));
    }

    // Loose tiles, which come down as soon as somebody has run over them.
    static void LooseTiles(float end, float y)
    {
        var row = Template("Loose tiles");
        var fall = new ObjectClip("On", 1.6f);
        foreach (var (i, x) in new[] { -11f, -7, -3 }.Index())
        {
            string tile = "Tile" + i;
            float starts = 0.12f * i;
            row.Child(tile, o => o.At(x, 0.4f, 0.2f).Drawn("kiln/things/roof-tile"));
            fall.Place(tile, (starts, x, 0.4f), (starts + 0.25f, x + 2, 6 + i), (starts + 0.5f, x + 6, 3), (1.3f, x + 15, -34))
                .Turn(tile, (starts, 0), (1.3f, -300 - 80 * i));
        }
        When(Reached(Zone("Over the loose tiles", end + 3, y + 14, 4, 34)))
            .Then(Put(row, end, y).WithOnOffClips(fall, "Pot_Rattle", new ObjectClip("Off", 0.1f), ""), stays: true);
    }
}
