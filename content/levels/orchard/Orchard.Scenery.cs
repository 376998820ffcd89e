namespace Brondelix.Content;

// What is only looked at, all along the way. The stations grow their own trees.
public sealed partial class Orchard
{
    const float Journey = (End - Start) * Unit;

    void Scenery()
    {
        Background();
        Earth();
        Foreground();
        Evening.Pollen(Start - 60, End + 60, 20, 80);
        EngineObject.Copy(Effects.Fireflies(End - Start, 50, number: 180)).At((Start + End) / 2, 5, -1);
    }

    static void Background()
    {
        Evening.Distance(Journey, 1260);
        var far = new Plane("Far trees", 200);
        far.Mist("#ffb48c", 500, 830, 0.05f, 0.4f);
        Evening.Grow(far, 5, 330, 800, 0.28f, 0.5f, Journey, "trees/far-1", "trees/far-2");
        Evening.Repeat(far, "sky/6-meadow", 745, Journey);
        Evening.Repeat(new Plane("Far mist", 150), "sky/mist", 740, Journey);

        var middle = new Plane("Middle trees", 45);
        middle.Mist("#e07f94", 300, 900, 0.18f, 0.55f);
        foreach (var (art, x, size) in new[] { ("far-2", -60f, 0.8f), ("far-1", 2250f, 0.9f), ("far-2", 3700f, 0.8f), ("far-1", 4700f, 0.75f) }) middle.Put("trees/" + art, x, 900, size);
        for (int i = 0; 6100 + 1300 * i < 2200 + Journey / middle.Growth; i++) middle.Put("trees/far-" + (1 + i % 2), 6100 + 1300 * i, 900, 0.75f + 0.07f * (i % 3));
        Evening.Repeat(new Plane("Mist", 30), "sky/mist", 790, Journey, 0.55f);
    }

    void Earth()
    {
        Plane earth = new("Earth", 0.7f, true), loam = new("Loam", 0.6f, true), buried = new("Buried", 0.5f, true), turf = new("Turf", 0.4f, true);
        earth.Mist("#1d1838", 880, 1300, 0, 0.85f);
        buried.Mist("#4b3360", 0, 1, 0.42f, 0.42f);
        turf.Rim("#ff9a5a", 0.5f, -2, -2);
        ground.Dig(earth, loam);
        ground.Bury(loam, 8, 620, 0.5f, ("ground/burrow", 125), ("ground/root", 26));
        ground.Bury(buried, 4, 420, 0.4f, ("ground/stone-1", 260), ("ground/stone-2", 260), ("ground/stone-3", 260), ("ground/spoon", 300), ("ground/stone-3", 260));
        ground.Plant(turf);
        ground.Scatter(turf, 3, 260, "plants/clover", "plants/grass", "plants/daisies", "plants/fern", "plants/grass", "plants/mushrooms", "plants/daisies");
        foreach (var (art, x) in new[] { ("dandelion", -4f), ("bellflower", 52), ("dandelion", 84), ("fiddlehead", 122), ("bellflower", 173), ("dandelion", 226), ("dandelion", 258), ("bellflower", 276), ("fiddlehead", 298) })
            turf.Put("plants/" + art, X(x), ground.HeightAt(X(x)) + 4).With<Sway>();
        ground.Overgrow(new Plane("Blades", -0.8f, true));
    }

    // At the lower edge of the picture for whoever passes there.
    void Foreground()
    {
        const float deep = 25;                  // units under the ground
        var near = new Plane("Foreground", -20, true);
        var chance = new Random(2);
        for (float x = Start - 28; x < End + 40; x += 44 + 20 * chance.NextSingle())
            near.Put(chance.Next(2) == 0 ? "plants/front-umbels" : "plants/front-blades", X(x), ground.HeightAt(X(x)) + deep * Unit, 0.62f, chance.Next(2) == 0)
                .With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5)).With<StepAside>(s => s.faintest = 0);
    }
}
