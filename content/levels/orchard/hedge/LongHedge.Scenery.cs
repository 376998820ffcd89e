namespace Brondelix.Content;

// The backdrop: a night sky with a moon, and hedges as straight as a ruler.
public sealed partial class LongHedge
{
    const float JourneyLength = (End - Start) * PixelsPerUnit;
    const float WallEndX = 168;                     // units: the wall ends before the centipede's gate, so that the gate and the moon stay in sight

    static readonly GroundKit clippedGround =
        GroundKit.Orchard with { World = "hedge", StepSound = "Stone", DepthColor = "#0c0a26", RimColor = "#d8ccff", Plants = [], Jokes = [], DeepThings = [], ShadeColor = null };

    void Scenery()
    {
        BrightenHeroes(Start - 200, End + 200);
        Sky();
        FarHedge();
        Wall();
        Niches();
        Jokes();
        WayOut();
        new Terrain(clippedGround, deepest: 1200).Lay(ground);
        Foreground();
    }

    static void Sky()
    {
        var sky = FarScenery.Sky("hedge", "sky/sky", JourneyLength, "#141038", "#2a2350");
        foreach (int side in new[] { -1, 1 }) sky.Put("sky/sky", 1920 * side, 0, 1);
        sky.Put("sky/moon", 720, 270, 1);
    }

    static void FarHedge()
    {
        var far = new Plane("Far hedge", 300, world: "hedge");
        FarScenery.ExtendWithColour(new Plane("Earth behind", 200), "#241d4c", 840, journey: JourneyLength); // seen in the ditch
        far.AddMist("#6a4a8a", 200, 700, 0.45f, 0.2f);
        float end = 1920 + 400 + JourneyLength / far.DepthScale;
        for (float x = -400; x < end; x += 320) far.Put("sky/hedge", x, 560, 0.403f);
        string[] kinds = ["cone", "balls", "hen", "balls", "cone", "boot"];
        for (int i = 0; -160 + 240 * i < end; i++) far.Put("things/topiary-" + kinds[i % kinds.Length], -160 + 240 * i, 610, 0.34f);
    }

    void Wall()
    {
        const float piece = 480;                    // pixels
        var wall = new Plane("Hedge wall", 9, true, "hedge");
        wall.AddRimLight("#c8b8ff", 0.4f, -2, 3);
        for (float x = X(WallEndX) - piece; x > X(-220); x -= piece) wall.Put("sky/hedge", x, Y(21), 0.603f);
        wall.Put("things/box-hedge", X(WallEndX), Y(-0.3f), 0.44f);
    }

    void Niches()
    {
        var niches = new Plane("Niches", 5, true, "hedge");
        niches.AddRimLight("#ffdca0", 0.6f, 0, 2);
        string[] kinds = ["bust", "topiary-hen-looks", "topiary-spiral"];
        foreach (var (i, x) in new[] { -106f, -70, -34, 2, 38, 74, 110 }.Index())
        {
            niches.Put("things/niche", X(x), Y(-0.3f), 0.6f);
            if (x != LittleHedgeX) niches.Put("things/" + kinds[i % kinds.Length], X(x), Y(-0.1f), 0.44f);
        }
        foreach (float x in new[] { -97f, -61, -22, 29, 65, 101, 158 })
        {
            niches.Put("things/lamp", X(x), Y(0), 0.56f);
        }
    }

    // Sleepers in their cellars, a pair of boots that fits Borrak, and a sign that asks heroes not to strike boots.
    static void Jokes()
    {
        var jokes = new Plane("Jokes", 2, true, "hedge");
        jokes.AddRimLight("#ffdca0", 0.5f, 2, 2);
        jokes.Put("things/sign", X(-97.6f), Y(0), 0.44f);
        foreach (float x in new[] { 303f, 309.5f }) jokes.Put("boots/laced", X(x), Y(0), 0.6f);
        var cellars = new Plane("Cellars", 0.44f, true, "hedge");
        foreach (float x in new[] { -70f, 24, 176 }) cellars.Put("things/sleeper", X(x), Y(-7.5f));
    }

    // The way out: a door in the hedge to the right of the centipede's garden.
    static void WayOut()
    {
        var hedge = new Plane("Hedge behind", 6.5f, true, "hedge");
        hedge.AddRimLight("#c8b8ff", 0.5f, -2, 3);
        for (int i = 0; i < 4; i++) hedge.Put("sky/hedge", X(301) + 480 * i, Y(19), 0.603f);
        foreach (var (x, size) in new[] { (304f, 0.56f), (297f, 0.44f), (290.5f, 0.32f) }) hedge.Put("things/box-hedge", X(x), Y(-0.3f), size);
        hedge.Put("things/topiary-hen", X(290.5f), Y(16.5f), 0.3f);
        var door = new Plane("Door", 5, true, "hedge");
        door.AddRimLight("#ffdca0", 0.6f, 0, 2);
        door.Put("things/niche", X(End), Y(-0.3f), 0.6f);
        door.Put("things/doormat", X(End), Y(0), 0.3f);
    }

    static void Foreground()
    {
        var near = new Plane("Foreground", -20, true, "hedge");
        var chance = new Random(4);
        for (float x = Start - 60; x < End + 40; x += 50 + 30 * chance.NextSingle())
            near.Put("sky/front-hedge", X(x), Y(-19 - 2 * chance.NextSingle()), 0.66f, flip: chance.Next(2) == 0);
    }
}
