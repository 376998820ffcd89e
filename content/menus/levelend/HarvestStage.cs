using Tavik.Visual;

namespace Brondelix.Content;

/// The stage for the end of a level: upturned pots on a lawn at dusk, under a string of bulbs. Places are pixels of a picture of 1920 by 1080.
static class HarvestStage
{
    public const float LawnY = 854;
    const float PotHeight = 88, UnitsPerPixel = 1 / 20f;

    /// Where the heroes stand, from the winner to the last one: x, and the number of pots under the hero. The last one stands in the grass.
    public static readonly (float x, int pots)[] Places = [(462, 3), (184, 2), (740, 1), (1018, 0)];

    static readonly string[] bulbColors = ["#ffe07a", "#ff9a7a", "#b2e65a", "#8ae0f0", "#f0b0ff"];

    /// Returns the stage's own camera, because not every level has one to borrow.
    public static SceneObject Build(AdventureEndOfLevel screen, SceneObject stage)
    {
        Landscape(stage);
        Bulbs(stage);
        screen.characterVisuPosition = [.. Enumerable.Range(0, Places.Length).Select(place => PodiumStep(stage, place))];
        screen.normalCharacterOverrideScale = screen.cartoonCharacterOverrideScale = [2.3f, 2.15f, 2.2f, 2.15f];
        screen.normalCharacterOffsetPosition = screen.cartoonCharacterOffsetPosition = [new(0.6f, 0, 0), default, default, new(-0.8f, 0, 0)];
        Petals(new SceneObject("Petals", stage.Transform));
        stage.Child(Effects.Fireflies(110, 44), o => o.At(0, 2, 1.5f).Tuned<ParticleSystem>(p => p.inRealTime = true));
        return new SceneObject("Camera", stage.Transform).At(0, 0, Plane.CameraZ)
            .With<Camera>(c =>
            {
                (c.depth, c.fieldOfView) = (40, Plane.FieldOfView);
                (c.near, c.far, c.background) = (1, 5000, Palette.Night);
            })
            .With<KeepWidth>().With<RenderFinalComposition>();
    }

    // A layer with the same haze at every height. Haze that changes with the height is tied to the heights of the level,
    // and this stage is shown far away from the level.
    static Plane Layer(SceneObject stage, string name, float z, string haze = "#000000", float thick = 0, string world = "orchard")
    {
        var plane = new Plane(name, z, world: world);
        plane.Root.Transform.SetParent(stage.Transform);
        plane.AddMist(haze, 0, 1, thick, thick);
        return plane;
    }

    static void Landscape(SceneObject stage)
    {
        var sky = Layer(stage, "Sky", 3500, "#3a1f68", 0.12f);
        FarScenery.ExtendSky(sky);
        sky.Put("sky/1-sky", 0, 0, 1);
        sky.Put("sky/sun", 700, 560, 1);
        FarScenery.Repeat(Layer(stage, "Clouds", 2000), "sky/2-clouds", 0);
        FarScenery.Repeat(Layer(stage, "Far hills", 1500), "sky/3-hills-far", 470);
        Layer(stage, "Can town", 1000, "#e07f94", 0.15f).Put("sky/4-can-town", 1150, 655, 0.6f);
        FarScenery.Repeat(Layer(stage, "Near hills", 600), "sky/5-hills-near", 590);
        var trees = Layer(stage, "Trees", 200, "#e07f94", 0.3f);
        foreach (var (art, x, size) in new[] { ("far-1", 30f, 0.6f), ("far-2", 1800f, 0.56f), ("far-2", -420f, 0.5f), ("far-1", 2260f, 0.5f) })
            trees.Put("trees/" + art, x, 850, size);
        FarScenery.Repeat(trees, "sky/6-meadow", 750);
        FarScenery.Repeat(Layer(stage, "Mist", 60), "sky/mist", 720, alpha: 0.7f);
        var crown = Layer(stage, "Crown", 6, "#18134a", 0.7f);
        foreach (var (x, y) in new[] { (120f, -150f), (1720f, -110f), (-600f, -110f), (2500f, -150f) }) crown.Put("trees/canopy", x, y, 0.62f, flip: x > 1000);

        var ground = new Ground([(-1000, LawnY + 16), (0, LawnY + 2), (1100, LawnY), (1900, LawnY + 8), (2900, LawnY + 16)]);
        var terrain = new Terrain(GroundKit.Orchard, planeAt: (name, z) => Layer(stage, name, z + 4));
        terrain.Earth.AddMist("#1d1838", 0, 1, 0.6f, 0.6f);
        terrain.Loam.AddMist("#1d1838", 0, 1, 0.25f, 0.25f);
        terrain.Lay(ground, _ => ["plants/clover", "plants/grass", "plants/daisies", "plants/fern"]);
    }

    static void Bulbs(SceneObject stage)
    {
        const float Span = 360, Height = 140, Sag = 72;
        Plane cord = Layer(stage, "String", 3, world: "hud"), glow = Layer(stage, "Glow", 2.8f), glass = Layer(stage, "Bulbs", 2.2f, world: "end");
        var shine = FarScenery.Shine(0.55f);
        for (int i = 0; i < 24; i++)
        {
            float left = -510 + i / 3 * Span, share = (i % 3 + 0.5f) / 3, x = left + share * Span, y = Height + Sag * share * (1 - share) + 3;
            var color = Color.Hex(bulbColors[i * 2 % bulbColors.Length]);
            if (i % 3 == 0) cord.Put("string", left, Height, 1.5f);
            glow.Put("things/glow", x, y + 46, 0.55f, own: shine).Get<SpriteRenderer>().color = color;
            float seconds = 2.6f + i * 7 % 5 * 0.3f, swing = i % 2 == 0 ? 5 : -5;
            glass.Put("bulb", x, y, 1.26f).Tuned<SpriteRenderer>(s => s.color = color)
                .Plays(new ObjectClip("Sway", seconds, loops: true).Turn("", (0, swing), (seconds / 2, -swing)));
        }
    }

    /// Pixels from the lawn up to the feet of the hero who has this place on the podium.
    public static float HeightOf(int place) => Places[place].pots is var pots and > 0 ? pots * PotHeight + 22 : 0;

    // Returns the spot for the hero. Heroes to the right of the winner look at him.
    static Transform PodiumStep(SceneObject stage, int place)
    {
        float[] askew = [-1.4f, 1.6f, -0.9f];
        var (x, pots) = Places[place];
        var step = new SceneObject("Place " + place, stage.Transform).At((x - 960) * UnitsPerPixel, (540 - LawnY - 8) * UnitsPerPixel);
        step.Child("Shadow", o => o.At(0, 0, 0.5f).Scaled(pots > 0 ? 2.6f : 0, 2).Drawn("orchard/things/shadow"));
        for (int i = 0; i < pots; i++)
        {
            float turn = askew[(i + place) % askew.Length], size = 2.6f - 0.09f * i;
            step.Child("Pot", o => o.At(turn * 0.12f, i * PotHeight * UnitsPerPixel, 0.3f - 0.02f * i).Turned(turn).Scaled(size, size).Drawn("end/pot"));
        }
        var top = new SceneObject("Top", step.Transform).At(0, HeightOf(place) * UnitsPerPixel, -0.1f * place).Scaled(x > Places[0].x ? -1 : 1, 1);
        return new SceneObject("Spot", new SceneObject("Hop", top.Transform).Transform).Transform;
    }

    /// Makes a hero spring out of the grass onto his place.
    public static void AddHop(ObjectClip clip, int place, float start)
    {
        string hero = $"Place {place}/Top/Hop";
        float grass = -HeightOf(place) * UnitsPerPixel;
        clip.Place(hero, (0, 0, grass, Ease.Hold), (start, 0, grass, Ease.Out), (start + 0.26f, 0, 4, Ease.In), (start + 0.42f, 0, 0))
            .Scale(hero, (0, 0, 0, Ease.Hold), (start, 0, 0, Ease.Out), (start + 0.14f, 0.9f, 1.12f), (start + 0.4f, 1, 1),
                (start + 0.47f, 1.12f, 0.84f), (start + 0.62f, 1, 1));
    }

    // Petals burst out of the badge with the rank, and then rain softly on the podium.
    static void Petals(SceneObject petals)
    {
        foreach (string tone in new[] { "#ffcf4e", "#ff8a6a", "#b2e65a", "#ff9cc4", "#fff3d6" })
        {
            petals.Child("Rain", o => Petal(o.At(-17, 30, -1), tone, p =>
            {
                (p.shape, p.shapeSize) = (ParticleShape.Box, new(64, 4, 0));
                (p.rate, p.bursts) = (1.1f, [new(0, 3)]);
                (p.lifetime, p.startSpeed) = (new(5, 6), new(-10, -7));
                (p.wander, p.wanderPeriod) = (new(5, 2, 0), 2);
            }));
            petals.Child("Burst", o => Petal(o.At(28.5f, 16.5f, -1), tone, p =>
            {
                (p.shape, p.radius) = (ParticleShape.Circle, 5);
                (p.loops, p.rate, p.bursts) = (false, 0, [new(0, 12)]);
                (p.lifetime, p.startSpeed) = (new(1.4f, 2.4f), new(25, 80));
                (p.drag, p.gravity) = (2.4f, new(0, -16, 0));
            }));
        }
    }

    static void Petal(SceneObject o, string tone, Action<ParticleSystem> flight) => o.With(flight).Tuned<ParticleSystem>(p =>
    {
        (p.inRealTime, p.sprites, p.startColor) = (true, [Drawings.Art("end/petal")], Color.Hex(tone));
        (p.startSize, p.startAngle, p.angularVelocity) = (new(1.3f, 2.4f), new(0, 360), new(-160, 160));
        p.sizeOverLife = new(new CurveKey(0, 1), new(0.85f, 1), new(1, 0));
    });
}
