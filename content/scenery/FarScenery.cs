namespace Brondelix.Content;

/// The background of the orchard's scenes, farther away than all trees: the evening sky, clouds and hills. It also adds pollen and light to the air.
public static class FarScenery
{
    const float PictureWidth = 1920;
    const float SkyMargin = 300;                // pixels by which the sky may slide before the widest window sees its end
    public const float TallWindowMargin = 4000; // pixels that the tallest window shows above and below a normal screen

    static readonly Material shine = new("Shine") { Name = "Shine" };

    /// The sky behind a scene that is one screen wide, with the sun at this place.
    public static void Sky(float sunX = 740, float sunY = 530)
    {
        DistantLayers(0, sunX, sunY);
        Repeat(new Plane("Near hills", 600), "sky/5-hills-near", 600);
    }

    static void DistantLayers(float journey, float sunX, float sunY, float sunset = 0)
    {
        var sky = new Plane("Sky", 3500);
        if (ParallaxShare(sky, journey) is var sliding and < 1) sky.Root.With<Parallax>(d => (d.followShare, d.sinkRatio) = (1 - sliding, SinkingShare(sky, sunset, journey)));
        ExtendSky(sky);
        sky.Put("sky/1-sky", 0, 0, 1);
        foreach (var (x, y, size) in new[]
        {
            (1240f, 170f, 3f), (1420f, 230f, 2f), (1360f, 126f, 2.6f), (1110f, 144f, 2f), (1730f, 228f, 3f), (820f, 96f, 1.8f), (1330f, 30f, 1.6f),
            (1650f, 214f, 1.6f), (2010f, 120f, 2.4f), (-90f, 150f, 2f),
        }) sky.Put("sky/mote", x, y, size * 0.08f);
        if (sunset > 0) AddNightSky(sky);
        sky.Put("sky/sun", sunX, sunY, 1);
        Repeat(new Plane("Clouds", 2000), "sky/2-clouds", 0, journey);
        Repeat(new Plane("Far hills", 1500), "sky/3-hills-far", 470, journey);
    }

    /// A sky that is painted for one level, with the colours that continue it above and below.
    /// The view may climb by `climb` pixels before it sees the upper end of the painting.
    public static Plane Sky(string world, string art, float journey, string above, string below, float climb = 0)
    {
        var ends = new Plane("Ends of the sky", 3600);
        ExtendWithColour(ends, above, -TallWindowMargin, 200);
        ExtendWithColour(ends, below, 900);
        var sky = new Plane("Sky", 3500, world: world);
        foreach (var plane in new[] { ends, sky }) KeepInView(plane, journey);
        sky.Put(art, 0, -climb / sky.DepthScale, 1);
        return sky;
    }

    /// Makes a layer of far scenery follow the camera in a very long level, so that its pictures stay on screen.
    public static void KeepInView(Plane plane, float journey)
    {
        if (ParallaxShare(plane, journey) is var sliding and < 1) plane.Root.With<Parallax>(d => d.followShare = 1 - sliding);
    }

    /// Continues the sky in plain colours above and below its drawing, because a tall game window shows more than the drawing.
    /// Call it before the drawing is added.
    public static void ExtendSky(Plane sky)
    {
        ExtendWithColour(sky, "#3c3784", -TallWindowMargin, 200);
        ExtendWithColour(sky, "#ffd596", 900);
    }

    /// Continues a plane in one colour where its drawings end.
    public static void ExtendWithColour(Plane plane, string color, float top, float bottom = TallWindowMargin, float journey = 0)
    {
        const float drawn = 64;                 // pixels that the stretched drawing is wide and high
        float way = journey / plane.DepthScale;
        var sheet = plane.Put("sky/sheet", (PictureWidth + way) / 2, (top + bottom) / 2, 1).Tuned<SpriteRenderer>(s => s.color = Color.Hex(color));
        sheet.Transform.LocalScale *= new Vector3((3 * PictureWidth + way) / drawn, (bottom - top) / drawn, 1);
    }

    // The moon and stars that come down into view as the sun sets.
    static void AddNightSky(Plane sky)
    {
        var chance = new Random(6);
        for (int i = 0; i < 40; i++) sky.Put("sky/mote", 2300 * chance.NextSingle(), 110 - 300 * chance.NextSingle(), 0.1f + 0.14f * chance.NextSingle());
        sky.Put("sky/moon", 1700, 50, 1);
    }

    static float SinkingShare(Plane plane, float sunset, float journey) => sunset > 0 ? sunset * plane.DepthScale / journey : 0;

    /// Share of its parallax that the sky keeps. On a very long journey it partly moves along with the camera, or its end would come into view.
    static float ParallaxShare(Plane sky, float journey) => Math.Min(1, SkyMargin * sky.DepthScale / journey);

    /// Sky, hills and the town in the can, for a view that travels `journey` pixels to the right. On the way, the sun may sink by `sunset` pixels.
    public static void Distance(float journey, float? townX = 1160, float sunset = 0)
    {
        DistantLayers(journey, 740, 530, sunset);
        if (townX is { } x) new Plane("Can town", 1000).Put("sky/4-can-town", x, 655, 0.66f);
        Repeat(new Plane("Near hills", 600), "sky/5-hills-near", 570, journey);
        Plane beams = new("Sunbeams", 160), sun = new("Sun", 3500);
        beams.Put("sky/rays", 740, 530, 1, own: Shine(0.4f))
            .With<Parallax>(d => (d.followShare, d.sinkRatio) = (1 - ParallaxShare(sun, journey) * beams.DepthScale / sun.DepthScale, SinkingShare(beams, sunset, journey)));
    }

    /// The sun and its rays.
    public static IEnumerable<SceneObject> Sunlight => Scenes.FindAll<SpriteRenderer>().Where(static each => each.Name is "sky/sun" or "sky/rays")
        .Select(static each => each.Object);

    /// Adds a dark sheet, which shades everything farther away.
    public static SceneObject AddDarkSheet(string name, float depth, float alpha = 0, string color = "#15134a")
    {
        var shade = new Plane(name, depth).Put("sky/sheet", 960, 540, 1);
        shade.Transform.LocalScale *= new Vector3(600, 40, 1);
        shade.Get<SpriteRenderer>().color = Color.Hex(color).WithAlpha(alpha);
        return shade;
    }

    /// Repeats a drawing whose ends fit together, from one screen before the start to the end of the journey.
    public static void Repeat(Plane plane, string art, float y, float journey = 0, float alpha = 1)
    {
        for (float x = -PictureWidth; x <= PictureWidth + journey / plane.DepthScale; x += PictureWidth) plane.Put(art, x, y, 1, alpha: alpha);
    }

    /// Trees here and there, always the same ones for a seed. Returns the x of each.
    public static List<float> PlantTrees(Plane plane, int seed, float apart, float y, float smallest, float largest, float journey, params string[] trees)
    {
        var chance = new Random(seed);
        var places = new List<float>();
        for (float x = -600; x < PictureWidth + 300 + journey / plane.DepthScale; x += apart * (0.6f + 0.8f * chance.NextSingle()))
        {
            plane.Put(trees[chance.Next(trees.Length)], x, y, Blend(smallest, largest, chance.NextSingle()), chance.Next(2) == 0);
            places.Add(x);
        }
        return places;
    }

    /// Returns the place in `plane`, in pixels, that is in the middle of the screen once the view has moved `x` units to the right.
    public static float PixelSeenAt(Plane plane, float x) => PictureWidth / 2 + x * LevelPart.PixelsPerUnit / plane.DepthScale;

    /// A material for things made of light.
    public static Material Shine(float strength)
    {
        var material = new Material(shine) { Name = $"Shine {strength}" };
        material.Color = Color.White.WithAlpha(strength);
        return material;
    }

    static Material light;

    /// Adds pollen that floats in the light between `from` and `to`, in units.
    public static void Pollen(float from, float to, float middle, float height)
    {
        const float most = 60;          // units in one piece, so that pieces off screen can rest
        int pieces = (int)MathF.Ceiling((to - from) / most);
        if (pieces > 1)
        {
            for (int i = 0; i < pieces; i++) Pollen(from + (to - from) * i / pieces, from + (to - from) * (i + 1) / pieces, middle, height);
            return;
        }
        if (light == null) light = Shine(0.8f);
        foreach (var (z, size, thick) in new[] { (40f, 2.4f, 0.055f), (-3f, 1.5f, 0.073f) })         // depth; size of the motes; new motes a second for each unit of width
            Place("Pollen", (from + to) / 2, middle, z).With<ParticleSystem>(p =>
            {
                (p.shape, p.shapeSize) = (ParticleShape.Box, new(to - from, height, 0));
                (p.prewarmed, p.duration) = (true, 14);
                (p.rate, p.lifetime, p.startSpeed) = (thick * (to - from), new(8, 14), 0);
                (p.startSize, p.wander, p.wanderPeriod) = (new(size * 0.3f, size), new(1.2f, 0.8f, 0), 5);
                p.sizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.2f, 1), new CurveKey(0.5f, 0.7f), new CurveKey(0.8f, 1), new CurveKey(1, 0));
                (p.sprites, p.SharedMaterial) = ([Drawings.Art("orchard/sky/mote")], light);
            });
    }
}
