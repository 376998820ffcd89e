namespace Brondelix.Content;

// The backdrop: evening over a sea of clouds, a hall of moss below it, and the crown from which all boughs hang.
public sealed partial class CrookedBough
{
    const float JourneyLength = (End - Start) * PixelsPerUnit;

    static readonly GroundKit jade =
        GroundKit.Orchard with { World = "bough", DepthColor = "#0a1e30", RimColor = "#f4ffc0", Plants = ["grass", "fern", "bells", "grass", "fern"], Jokes = [], DeepThings = [] };

    void Scenery()
    {
        FarScenery.Sky("bough", "sky/sky", JourneyLength, "#174a5c", "#ffb088");
        SeaOfClouds();
        TheGiant();
        HallOfMoss();
        CloudsAroundTheGiant();
        Crown();
        new Terrain(jade, deepest: 1500).Lay(ground);
        LostThings();
        FarScenery.Pollen(Start - 60, End + 60, 10, 90);
    }

    static void SeaOfClouds()
    {
        Plane far = new("Far clouds", 1500, world: "bough"), near = new("Near clouds", 500, world: "bough");
        FarScenery.Repeat(far, "sky/clouds-1", 740, JourneyLength);
        near.AddMist("#ffe0b0", 500, 900, 0.3f, 0.3f);
        FarScenery.PlantTrees(near, 4, 900, 1010, 0.5f, 0.75f, JourneyLength, "sky/crown-1", "sky/crown-2");
        FarScenery.Repeat(near, "sky/clouds-2", 850, JourneyLength);
        Towers();
    }

    // Tall clouds that rise out of the sea of clouds, with an edge of light, and lower clouds in front of them.
    static void Towers()
    {
        Plane high = new("Towers of cloud", 330, world: "bough"), low = new("Low clouds", 170, world: "bough");
        high.AddRimLight("#fff6d0", 0.5f, 2, 3);
        high.AddMist("#ffd9a8", 300, 900, 0.1f, 0.35f);
        var chance = new Random(11);
        foreach (var (plane, apart, y, size) in new[] { (high, 760f, 640f, 0.75f), (low, 1150, 800, 1.1f) })
            for (float x = -700; x < 2300 + JourneyLength / plane.DepthScale; x += apart * (0.7f + 0.7f * chance.NextSingle()))
                plane.Put("sky/bank", x, y - 130 * chance.NextSingle(), size * (0.7f + 0.6f * chance.NextSingle()), chance.Next(2) == 0);
    }

    // A giant tree that fell long ago. Its trunk crosses the background at three places along the way.
    static void TheGiant()
    {
        var giant = new Plane("Giant", 70, world: "bough");
        giant.AddMist("#5fb0a0", 200, 1000, 0.3f, 0.5f);
        giant.AddRimLight("#fff0b0", 0.6f, -3, -3);
        foreach (float x in new[] { 120f, 470, 800 })
        {
            float at = FarScenery.PixelSeenAt(giant, x);
            giant.Band("things/bark", $"M{at - 1500} -500C{at - 900} 0 {at - 400} 560 {at} 700 {at + 340} 790 {at + 700} 880 {at + 1200} 1300", 0.62f);
        }
    }

    // The broken pieces of the giant tree stand in clouds, which hide their lower halves.
    static void CloudsAroundTheGiant()
    {
        Plane far = new("Bank of clouds", 0.9f, true, "bough"), near = new("Bank of clouds before it", 0.33f, true, "bough");
        foreach (var (x, y) in new[] { (852f, 26f), (880, 24), (906, 20), (934, 14) })
        {
            far.Put("sky/bank", X(x + 14), Y(y + 3), 0.9f, true);
            near.Put("sky/bank", X(MathF.Max(x, 869)), Y(y), 1);           // far enough right not to hide the springy cap under the seesaw
        }
    }

    // The moss under the boughs. From above it looks like a green depth below the clouds.
    static void HallOfMoss()
    {
        const float from = 76, to = 960, piece = 22.5f * 1.6f, beam = 96;
        var deep = new Material("Gloom") { Name = "Deep moss", Color = Color.Hex("#123f4c").WithAlpha(0.94f) };
        deep.Set("_Stretch", new Vector4(from - 16, to + 16, World(0, 12).Y, 18));
        var air = new Plane("Deep moss", 17, true, "bough");
        air.Fill("ground/fill", air.Area($"M{X(from - 40)} {Y(12)}H{X(to + 40)}V{Y(-70)}H{X(from - 40)}Z"), own: deep);
        Plane far = new("Far cushions", 15, true, "bough"), near = new("Near cushions", 7, true, "bough"), light = new("Shafts", 5, true, "bough");
        far.AddMist("#2a7a72", Y(8), Y(MossY), 0.55f, 0.3f);
        near.AddMist("#2a7a72", Y(4), Y(MossY), 0.3f, 0.1f);
        for (float x = from - 8; x < to; x += piece)
        {
            far.Put("sky/cushions-2", X(x), Y(MossY + 3), 0.8f);
            near.Put("sky/cushions-1", X(x + 9), Y(MossY), 0.8f);
        }
        var shine = FarScenery.Shine(0.3f);
        for (float x = from; x < to - beam / 2; x += beam) light.Put("sky/shafts", X(x), Y(20), 0.8f, own: shine);
    }

    // The leaves from which everything hangs, always just above the upper edge of the screen.
    static void Crown()
    {
        const float over = 33;                      // units over a hero's feet
        var crown = new Plane("Crown", 3.4f, true, "bough");
        crown.AddRimLight("#d8f8a0", 0.6f, -1, -3);
        var chance = new Random(7);
        for (float x = Start - 60; x < End + 40; x += 26 + 24 * chance.NextSingle())
        {
            float y = new[] { -20, 0, 20 }.Max(aside => RouteHeightAt(Math.Clamp(x + aside, 0, End))) + over + 3 * chance.NextSingle();
            if (chance.Next(3) == 0) crown.Put("sky/sprig", X(x + 12), Y(y + 2), 0.5f, chance.Next(2) == 0).With<Sway>(s => (s.degrees, s.seconds) = (3, 5));
            crown.Put("sky/canopy", X(x), Y(y + 6), 0.56f, chance.Next(2) == 0);
            if (chance.Next(3) < 2)
                crown.Put("things/beard-" + chance.Next(1, 3), X(x + 6), Y(y + 0.5f), 0.4f + 0.2f * chance.NextSingle())
                    .With<Sway>(s => (s.degrees, s.seconds) = (3, 4)).With<Tavik.Visual.RestsUnseen>();
        }
    }

    static float RouteHeightAt(float x)
    {
        int next = Math.Max(1, Array.FindIndex(path, point => point.x >= x));
        var (from, to) = (path[next - 1], path[next]);
        return Blend(from.y, to.y, (x - from.x) / (to.x - from.x));
    }

    // Gloves, umbrellas and the like, as big as houses. Nobody has come back for them.
    static void LostThings()
    {
        var lost = new Plane("Lost things", 2.2f, true, "bough");
        lost.AddMist("#3a8a78", 0, 1, 0.12f, 0.12f);
        foreach (var (art, x, size, angle) in new[]
        {
            ("glove", 130f, 0.9f, 0f), ("spectacles", 345, 0.9f, -6), ("umbrella", 452, 0.8f, 0), ("socks", 590, 0.8f, 0), ("glove", 690, 0.7f, 8),
            ("spectacles", 900, 0.8f, 5),
        }) lost.Put("things/lost-" + art, X(x), Y(MossY - 0.5f), size, angle: angle);
    }
}
