namespace Brondelix.Content;

/// How it all begins: an evening in the garden, and somebody puts out one light after the other.
// later: the playbill that sails down, the cold soup, and who sets out.
public sealed class Opening() : Showground("Opening")
{
    record Lamp(SceneObject Lit, SceneObject Out);

    protected override void Make()
    {
        Evening.Distance(0);
        Lawn([[(-90, 0), (90, 0)]]);
        var trees = new Plane("Trees", 30);
        trees.Rim("#ffb98c", 0.5f, 3, 2);
        trees.Put("trees/near-1", 110, 900, 0.5f, flip: true);
        trees.Put("trees/near-2", 1800, 860, 0.5f);
        foreach (var (x, y, size, flip) in new[] { (960f, -160f, 0.6f, false), (230f, -50f, 0.62f, false), (1640f, -60f, 0.66f, true) }) trees.Put("trees/canopy", x, y, size, flip);

        Lamp[] far = Row("Far lights", 150, 21, 560, 70, 0.13f), middle = Row("Middle lights", 22, 14, 430, 90, 0.27f), near = Row("Near lights", 2, 6, 75, 130, 0.62f);
        SceneObject sky = Darkness("Night behind", 900), garden = Darkness("Night", 24), play = Darkness("Night before", -2);

        var story = new Storyboard("Story", 6);
        (story.Cutscene.playsAtOnce, story.Camera.Enabled) = (true, true);
        story.Camera.Object.With<AudioListener>().With<PlaylistController>(m => m.playlist = "Lanterns");

        story.At(0).Look(new(0, 1), 84);
        story.At(0, 4.2f).Look(new(0, 0));
        GoOut(story, far, 2, 0.7f);
        GoOut(story, middle, 2.7f, 0.7f);
        GoOut(story, near, 3.4f, 0.7f);
        story.At(2, 3.4f).Fade(sky, 0.72f).Fade(garden, 0.66f);
        story.At(3, 4.1f).Fade(play, 0.55f);
        LastOne(story);
    }

    /// The last light looks up, and a hat comes down over it.
    static void LastOne(Storyboard story)
    {
        Plane light = new("Last light", -4), moth = new("Hat", -5, world: "opening");
        SceneObject glow = light.Put("things/glow", 900, 800, 5).Off(), lantern = light.Put("things/lantern", 900, 500, 2).Off(), face = moth.Put("eyes-3", 900, 810, 1.05f).Off();
        SceneObject arm = moth.Put("arm", 1389, -229, 1.6f, angle: -20), forearm = moth.Put("forearm", 1314, -24, 1.6f, angle: -38), hat = moth.Put("hat", 900, 540, 1.72f, angle: 4), glove = moth.Put("glove-grip", 1150, 190, 1.6f, angle: -52);
        SceneObject[] hand = [arm, forearm, hat, glove];

        story.At(4.2f).Show(glow, lantern, face).Look(new(0, -7), 70);
        story.At(4.2f, 5.7f).Look(new(0, -4), 78);
        foreach (var part in hand)
        {
            story.At(0).Push(part, new(0, 34));
            story.At(4.4f, 5).Push(part, new(0, -30), Ease.Out);
            story.At(5.3f, 5.55f).Push(part, new(0, -19), Ease.In);
        }
        story.At(5.5f).Hide(glow, lantern, face).Sound("Crate_Land");
        story.At(5.7f, 6).Grow(hat, 1.04f);
    }

    static void GoOut(Storyboard story, Lamp[] row, float from, float seconds)
    {
        foreach (var (i, lamp) in row.Index())
        {
            var moment = story.At(from + seconds * i / row.Length).Hide(lamp.Lit).Show(lamp.Out);
            if (i % 3 == 0) moment.Sound("PC_VO_Cloud_Out");
        }
    }

    static Lamp[] Row(string name, float depth, int count, float y, float sag, float size)
    {
        Plane line = new(name + " line", depth + 0.3f), lit = new(name, depth), dark = new(name + " out", depth - 0.5f, world: "opening");
        line.Band("things/rope", $"M-60 {y}Q960 {y + 2 * sag} 1980 {y}", size * 0.4f);
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            float share = (i + 0.6f) / (count + 0.2f), x = -60 + 2040 * share, at = y + 4 * sag * share * (1 - share), tilt = i * 5 % 7 - 3;
            var lamp = lit.Put("things/lantern", x, at, size, angle: tilt);
            lit.Put("things/glow", x, at + 130 * size, size * 1.5f).Transform.SetParent(lamp.Transform);
            return new Lamp(lamp, dark.Put("lantern-out", x, at, size, angle: tilt).Off());
        })];
    }

    // A sheet of night over all that lies behind it.
    static SceneObject Darkness(string name, float depth)
    {
        var plane = new Plane(name, depth);
        var sheet = plane.Put("sky/sheet", 960, 540, 1, alpha: 0);
        sheet.Transform.LocalScale *= new Vector3(60, 40, 1);
        sheet.Get<SpriteRenderer>().color = Color.Hex("#15134a").WithAlpha(0);
        return sheet;
    }
}
