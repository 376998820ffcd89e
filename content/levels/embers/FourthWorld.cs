namespace Brondelix.Content;

/// What all levels of the fourth world share: a night that is lit from below. Places are level coordinates, as in `LevelPart`.
/// The hot clay that heroes can fall into is in `ClayBeds`.
public static class FourthWorld
{
    public const string World = "embers";

    /// Gives the level its night look. Between `from` and `to`, heroes are brightened so that they stand out from the dark.
    public static void SetLight(float from, float to)
    {
        Ambience.SetForLevel(Ambience.Coals);
        Place("Dark stretch").With<DarkStretch>(d => (d.from, d.to) = (LevelPart.World(from, 0).X - 100, LevelPart.World(to, 0).X + 100));
    }

    /// The background: beds of embers and kilns as far as the eye can see, for a view that travels `journey` pixels. The great kiln moves with the view, like a sun;
    /// `kilnX` is its place at the start, in pixels of the screen. While the view moves along the stretch `towards`, in units, the great kiln becomes larger.
    public static void Background(float journey, float kilnX = 1130, (float from, float to)? towards = null)
    {
        Plane kiln = new("Great kiln", 2000, world: World), heaps = new("Heaps", 1300, world: World), hens = new("Kilns", 900, world: World),
            near = new("Near heaps", 620, world: World);
        var sky = FarScenery.Sky(World, "sky/1-night", journey, "#0e2029", "#7a2c22");
        var smoke = new Plane("Smoke", 2600, world: World);
        foreach (var plane in new[] { smoke, kiln }) FarScenery.KeepInView(plane, journey);
        foreach (int x in new[] { 0, 3840 }) sky.Put("sky/1-night", x, 0, 1, flip: true);       // mirrored copies continue the sky
        foreach (int x in new[] { -1920, 0, 1920 }) sky.Put("sky/stars", x, 0, 1);
        smoke.Put("sky/smoke-1", kilnX, 130, 1);
        smoke.Put("sky/smoke-2", kilnX - 660, 500, 0.8f);
        for (int x = -1920; x <= 1920; x += 1920) smoke.Put("sky/smoke-bank", x, -40, 1);

        const float foot = 397;                         // pixels from the kiln's mouth down to its foot
        var great = kiln.Put("sky/2-great-kiln", kilnX, 450, 0.62f).With<Sway>(s => (s.degrees, s.seconds) = (0.3f, 1.7f));
        if (towards is var (from, to))
            great.With<GrowsOnApproach>(n => (n.from, n.to, n.heightAboveFoot) = (LevelPart.World(from, 0).X, LevelPart.World(to, 0).X, kiln.ToWorld(foot)));
        heaps.AddMist("#e0602c", 600, 940, 0, 0.45f);
        FarScenery.Repeat(heaps, "sky/3-heaps", 430, journey);
        FarScenery.ExtendWithColour(heaps, "#5a2028", 985, journey: journey);
        hens.AddMist("#c8502c", 480, 900, 0.25f, 0.62f);
        hens.AddRimLight("#ff9a4a", 0.6f, 2, -2);
        var chance = new Random(4);
        for (float x = -500; x < 2200 + journey / hens.DepthScale; x += 300 + 420 * chance.NextSingle())
        {
            if (chance.Next(4) == 0) hens.Put("sky/4-pot-town", x, 800, 0.5f, chance.Next(2) == 0);
            else Hen(hens, x, 810, 0.13f + 0.06f * chance.NextSingle(), chance.Next(2) == 0);
        }
        near.AddMist("#ff7a34", 720, 1000, 0.1f, 0.5f);
        for (float x = -2560; x <= 1920 + journey / near.DepthScale; x += 1920)
            near.Put("sky/3-heaps", x, 600, 1).Tuned<SpriteRenderer>(s => s.color = Color.Hex("#8a5a5c"));
        FarScenery.ExtendWithColour(near, "#2c1420", 1150, journey: journey);
    }

    // A kiln in the shape of a hen. It sways and blows smoke rings.
    static void Hen(Plane plane, float x, float y, float size, bool flip)
    {
        plane.Put("works/kiln-hen", x, y, size, flip).With<Sway>(s => (s.degrees, s.seconds) = (0.6f, 4));
        SmokeRing(plane, x + (flip ? -200 : 200) * size, y - 760 * 2 * size, size * 3);
    }

    /// A smoke ring that rises from a chimney, grows and fades, again and again.
    public static SceneObject SmokeRing(Plane plane, float x, float y, float size)
    {
        const float lasts = 6;                          // seconds
        Color shown = Color.Hex("#c89a90").WithAlpha(0.7f), gone = shown.WithAlpha(0);
        float late = x % 5;
        var ring = plane.Put("night/smoke-ring", x, y, size);
        var home = ring.Transform.LocalPosition;
        var grown = ring.Transform.LocalScale;
        float high = plane.ToWorld(190 * size);
        return ring.With<Tavik.Visual.RestsUnseen>().With<ClipPlayer>(p => p.clip = new ObjectClip("Ring", lasts + late, true)
            .Place("", (0, home.X, home.Y), (lasts, home.X + high / 4, home.Y + high), (lasts + late, home.X, home.Y))
            .Scale("", (0, 0.2f * grown.X, 0.2f * grown.Y), (lasts, 1.5f * grown.X, 1.5f * grown.Y), (lasts + late, 0, 0))
            .Tint("", (0, gone), (0.4f, shown), (3, shown), (lasts, gone), (lasts + late, gone)));
    }

    /// The night seen from the roofs: stars, the moon, and the whole garden dark below. Once activated, it fades in over the beds of embers.
    /// `moonX` is the moon's place on the screen, in pixels.
    public static Activable BackgroundFromRoofs(float journey, float moonX = 1010)
    {
        Plane sky = new("High sky", 560, world: World), garden = new("Garden below", 540, world: World);
        foreach (var plane in new[] { sky, garden }) FarScenery.KeepInView(plane, journey);
        FarScenery.ExtendWithColour(sky, "#0a1430", -FarScenery.TallWindowMargin, 10);
        sky.Put("night/sky-high", -960, -120, 2);
        sky.Put("night/moon", moonX, 300, 1.15f);
        foreach (int x in new[] { -1920, 0, 1920 }) garden.Put("night/garden-below", x, 640, 1);
        FarScenery.ExtendWithColour(garden, "#0c1c34", 1300);

        SpriteRenderer[] all = [.. new[] { sky, garden }.SelectMany(plane => plane.Root.GetAllBelow<SpriteRenderer>())];
        foreach (var each in all) each.color.A = 0;
        return Place("Night from above").Add<SpriteFadingActivable>(f => (f.references, f.targetAlpha, f.fadeDuration) = ([.. all], 1, 2.5f));
    }

    /// Sparks that rise as if over a fire, from x = `from` to x = `to`.
    public static void Sparkle(float from, float to, float middle, float height)
    {
        var light = FarScenery.Shine(0.9f);
        Place("Embers", LevelPart.World((from + to) / 2, middle).X, LevelPart.World(0, middle).Y, 3).With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize) = (ParticleShape.Box, new(to - from, height, 0));
            (p.prewarmed, p.duration) = (true, 8);
            (p.rate, p.lifetime, p.startSpeed) = (0.07f * (to - from), new(4, 8), 0);
            (p.gravity, p.startSize, p.wander, p.wanderPeriod) = (new(0, 1.2f, 0), new(0.3f, 1), new(2, 1, 0), 3);
            (p.startColor, p.otherColor) = (Color.Hex("#ffcf4e"), Color.Hex("#ff8a2e"));
            p.sizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.15f, 1), new CurveKey(0.6f, 0.7f), new CurveKey(1, 0));
            (p.sprites, p.SharedMaterial) = ([Drawings.Art("orchard/sky/mote")], light);
        });
    }

    /// A glazed wall that nobody can climb, with long wet shines on it.
    public static void GlazedWall(float x, float low, float high, bool facesLeft = true)
    {
        const float hold = 0.5f;                        // units below the edge where heroes can still catch hold
        LevelPart.Solid("Glaze", x, (low + high - hold) / 2, 2, high - low - hold).Tagged(GroundTags.NotWall);
        float at = LevelPart.X(x + (facesLeft ? -1 : 1)), top = LevelPart.Y(high - hold), foot = LevelPart.Y(low);
        new Plane("Glaze", 0.45f, true, World).Band("works/glaze", facesLeft ? $"M{at} {foot}V{top}" : $"M{at} {top}V{foot}");
    }
}
