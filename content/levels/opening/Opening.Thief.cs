namespace Brondelix.Content;

// A hat comes down over the last light. Then its owner shows himself, and flies off without his playbill.
public sealed partial class Opening
{
    const string MothFolder = "creatures/moth";

    void LastLightGoesOut(Storyboard story)
    {
        Plane light = new("Last light", -4), face = new("Its face", -4.2f, world: "opening"), moth = new("Hat", -5, world: MothFolder);
        SceneObject glow = light.Put("things/glow", 900, 800, 5), lantern = light.Put("things/lantern", 900, 500, 2),
            eyes = face.Put("eyes-3", 900, 810, 1.05f), mouth = face.Put("mouth", 900, 880, 1);
        SceneObject arm = moth.Put("arm", 1389, -229, 1.6f, angle: -20), forearm = moth.Put("forearm", 1314, -24, 1.6f, angle: -38),
            hat = moth.Put("hat", 900, 540, 1.72f, angle: 4), glove = moth.Put("glove-grip", 1150, 190, 1.6f, angle: -52);
        SceneObject[] last = [glow, lantern, eyes, mouth], hand = [arm, forearm, hat, glove], all = [.. last, .. hand];
        var black = FarScenery.AddDarkSheet("Black", -9, 1, "#0c0a24").Off();
        foreach (var thing in all) thing.Off();

        story.At(4.2f).Show(all).MoveCamera(default);
        foreach (var (from, way) in new[] { (4.25f, new Vector2(-1.2f, 0)), (4.5f, new(2.2f, 0)), (4.75f, new(-1, 1.2f)) })
            story.At(from, from + 0.1f).MoveBy(eyes, way).MoveBy(mouth, way);
        foreach (var part in hand)
        {
            story.At(4.2f).MoveBy(part, new(0, 34));
            story.At(4.4f, 5).MoveBy(part, new(0, -30), Ease.Out);
            story.At(5.3f, 5.5f).MoveBy(part, new(0, -19), Ease.In);
        }
        story.At(5.5f).Hide(last).Sound("Opening_Cork");
        story.At(5.7f).Hide(hand).Show(black);
        story.At(5.8f).Hide(black);
    }

    void ThiefShowsHimself(Storyboard story)
    {
        SceneObject moon = new Plane("Moon", 19, world: "greattree").Put("moon", 1500, 230, 1.1f).Off(), thief = MakeThief(960, 850, 0.54f).Off();
        new Plane("Moonshine", -2.1f).Put("things/glow", 1500, 250, 3, alpha: 0.5f).Transform.SetParent(moon.Transform);
        moon.Transform.SetParent(story.Camera.Transform);
        var paper = new Plane("Playbill", -6, world: "opening");
        paper.AddRimLight("#dfe8ff", 0.8f, 4, 5);
        var bill = paper.Put("playbill", 1180, 420, 0.2f).Off();

        story.At(5.8f).MoveCamera(default).Show(moon, thief).Hide(snail, radish).Sound("Opening_Wings");
        story.At(5.8f, 6.4f).MoveBy(thief, new(10, 6), Ease.Out);
        story.At(6.5f, 7.2f).MoveBy(thief, new(44, 40), Ease.In);
        story.At(7.2f).Hide(thief);

        story.At(6.3f).Show(bill).Sound("Opening_Paper");
        story.At(6.3f, 7.3f).Grow(bill, 4);
        foreach (var (from, until, x, y, angle) in new[]
        {
            (6.3f, 6.7f, 760f, 380f, 12f), (6.7f, 7.1f, 1080f, 480f, -12f), (7.1f, 7.5f, 900f, 540f, 8f), (7.5f, 7.8f, 930f, 560f, 2f),
        }) story.At(from, until).Move(bill, paper.ToWorld(x, y)).Turn(bill, angle);
        story.At(7.8f).Hide(bill);

        Eyes(story);
    }

    /// The Lamp Moth with his hat in his hands, and everybody's light in it.
    static SceneObject MakeThief(float x, float y, float size, float depth = -3)
    {
        var moth = new Plane("Thief", depth).PutFigure(MothFolder, "stance", x, y, size);
        foreach (var part in moth.GetAllBelow<SpriteRenderer>(true))
        {
            string name = part.Object.Name;
            if (name is "hat" or "smoke" or "wand" or "lantern" or "lantern-glow") part.Object.Active = false;
            if (name.StartsWith("wing")) part.Object.With<Sway>(s => (s.degrees, s.seconds, s.phase) = (9, 0.32f, 0));
            if (armAngles.TryGetValue(name, out float angle)) part.Object.Turned(angle);
        }
        Plane glow = new("His glow", depth - 0.1f), hat = new("His hat", depth - 0.2f, world: MothFolder), lights = new("His lights", depth - 0.3f, world: "opening");
        x += 270 * size;                        // where his hands are
        y -= 470 * size;
        SceneObject[] carried =
        [
            hat.Put("hat", x, y, size, angle: 180), lights.Put("hat-lit", x, y - 16 * size, size),
            lights.Put("light", x - 60 * size, y - 60 * size, 0.6f * size, angle: 14),
            lights.Put("light", x + 60 * size, y - 70 * size, 0.6f * size, angle: -14),
            lights.Put("light", x - 2 * size, y - 100 * size, 0.8f * size),
            glow.Put("things/glow", x, y - 50 * size, 3.4f * size),
        ];
        foreach (var thing in carried) thing.Transform.SetParent(moth.Transform);
        return moth;
    }

    // Angles of the moth's upper pair of arms, in degrees.
    static readonly Dictionary<string, float> armAngles = new() { ["arm"] = 20, ["forearm"] = 66, ["arm-far"] = -20, ["forearm-far"] = -66 };

    // Pairs of eyes open in the dark, one after another.
    static void Eyes(Storyboard story)
    {
        var dark = new Plane("Eyes", -2.4f, world: "opening");
        foreach (var (i, (x, y, size)) in new[]
        {
            (250f, 640f, 0.5f), (1700f, 620f, 0.6f), (130f, 330f, 0.7f), (1130f, 800f, 0.34f), (510f, 812f, 0.36f), (1420f, 690f, 0.36f),
            (1790f, 330f, 0.4f),
        }.Index())
        {
            var pair = dark.Put($"eyes-{i % 3 + 1}", x, y, size).Off();
            story.At(5.9f + 0.1f * i).Show(pair);
        }
    }
}
