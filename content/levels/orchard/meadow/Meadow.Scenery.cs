namespace Brondelix.Content;

// The backdrop: a wide field of straw, dandelions as tall as trees, and a mill in sight from everywhere.
public sealed partial class Meadow
{
    const float JourneyLength = (End - Start) * PixelsPerUnit;

    static readonly GroundKit straw =
        GroundKit.Orchard with { World = "meadow", DepthColor = "#3a1c38", RimColor = "#fff3b0", Plants = ["ears", "camomile", "ears", "cornflowers", "ears"], Jokes = [], DeepThings = [] };

    void Scenery()
    {
        Sky();
        FarAway();
        Dandelions();
        GrainField();
        new Terrain(straw, deepest: 1300).Lay(ground);
        Cellars();
        Foreground();
        Seeds();
    }

    // The sun goes down behind the mill.
    static void Sky()
    {
        var sky = FarScenery.Sky("meadow", "sky/sky", JourneyLength, "#f29a6e", "#fff6cc");
        FadeAtDusk(sky.Put("sky/sky-late", 0, 0, 1, alpha: 0), comesTo: 1);
    }

    static void FadeAtDusk(SceneObject seen, float comesTo) =>
        When(HeroPassed(930)).Then(seen.Add<SpriteFadingActivable>(f => (f.references, f.targetAlpha, f.fadeDuration) = ([seen], comesTo, 9)), stays: true);

    static void FarAway()
    {
        Plane hills = new("Far straw", 1500, world: "meadow"), far = new("Far dandelions", 900, world: "meadow"),
            near = new("Near straw", 400, world: "meadow");
        FarScenery.Repeat(hills, "sky/hills-far", 620, JourneyLength);
        far.AddMist("#fbe0a0", 300, 700, 0.55f, 0.6f);
        FarScenery.PlantTrees(far, 3, 260, 668, 0.13f, 0.24f, JourneyLength, "sky/clock-tree-1", "sky/clock-tree-2", "sky/clock-tree-3");
        float mill = FarScenery.PixelSeenAt(far, 700);
        // The mill in the distance fades before heroes stand at the door of the real one.
        FadeAtDusk(far.Put("mill/mill", mill, 672, 0.22f), comesTo: 0);
        FadeAtDusk(far.Put("mill/mill-sails", mill, 484, 0.22f).With<ClipPlayer>(p => p.clip = Turning), comesTo: 0);
        FarScenery.Repeat(near, "sky/hills-near", 700, JourneyLength);
    }

    static Clip Turning => new ObjectClip("Turn", 30, loops: true).Turn("", (0, 0, Ease.Linear), (30, -360));

    void Dandelions()
    {
        var trees = new Plane("Dandelions", 45, world: "meadow");
        trees.AddMist("#ffe9a8", 300, 860, 0.1f, 0.45f);
        var chance = new Random(5);
        for (float x = Start - 60; x < End + 60; x += 26 + 40 * chance.NextSingle())
            trees.Put("sky/clock-tree-" + chance.Next(1, 4), FarScenery.PixelSeenAt(trees, x), Y(FloorAt(x) - 3), 0.32f + 0.5f * chance.NextSingle())
                .With<Sway>(s => (s.degrees, s.seconds) = (1.6f, 6));
    }

    void GrainField()
    {
        const float Piece = 26;
        var ears = new Plane("Ears", 8, true, "meadow");
        ears.AddMist("#ffe08a", 300, 860, 0.2f, 0.3f);
        for (float x = Start - 70; x < End + 70; x += Piece)
            ears.Put("sky/ears", X(x), Y(Math.Min(FloorAt(x), FloorAt(x + Piece)) - 1.5f)).With<Sway>(s => (s.degrees, s.seconds) = (0.5f, 4));
    }

    // Parlours and larders under the turf.
    void Cellars()
    {
        var cellars = new Plane("Cellars", 0.44f, true);
        foreach (var (art, x) in new[] { ("parlour", 40f), ("larder", 290), ("parlour", 470), ("larder", 735), ("parlour", 985) })
        {
            float y = FloorAt(x) - 8;
            cellars.Put("things/glow", X(x), Y(y), 1.5f, own: FarScenery.Shine(0.2f));
            cellars.Put("ground/" + art, X(x), Y(y), 0.46f);
        }
    }

    void Foreground()
    {
        var near = new Plane("Foreground", -20, true, "meadow");
        var chance = new Random(2);
        for (float x = Start - 50; x < End + 40; x += 40 + 30 * chance.NextSingle())
            near.Put("sky/front-ears", X(x), Y(new[] { -30, 0, 30 }.Min(side => FloorAt(x + side)) - 11 - 2 * chance.NextSingle()), 0.42f,
                flip: chance.Next(2) == 0)
                .With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5));
    }

    // Seeds leave the dandelion clocks and sail to the mill.
    static void Seeds()
    {
        const float from = Start - 90, to = End + 60;
        FarScenery.Pollen(from, to, 20, 80);
        Place("Seeds", (from + to) / 2, 34, 30).With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize) = (ParticleShape.Box, new(to - from, 44, 0));
            (p.prewarmed, p.duration) = (true, 16);
            (p.rate, p.lifetime, p.startSpeed) = (0.004f * (to - from), new(12, 16), 0);
            (p.startSize, p.startAngle, p.angularVelocity) = (new(7, 10), new(-30, 15), new(-3, 5));
            (p.gravity, p.wander, p.wanderPeriod) = (new(0.5f, -0.04f, 0), new(1.5f, 1, 0), 5);
            p.sizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.08f, 1), new CurveKey(0.92f, 1), new CurveKey(1, 0));
            p.sprites = [Drawings.Art("meadow/sky/seed")];
        });
    }
}
