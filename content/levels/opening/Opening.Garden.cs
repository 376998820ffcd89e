using Brondelix.Content.Sounding;

namespace Brondelix.Content;

// The garden at supper time. Its lights go out row by row, and their flames fly off over the upper edge of the screen.
public sealed partial class Opening
{
    const float LawnLength = 480;                   // units of lawn to run along

    record Lamp(SceneObject Lit, SceneObject Out, SceneObject Flame, Vector2 FlameTarget);

    Lamp[] farLamps, middleLamps, nearLamps;
    SceneObject skyShade, gardenShade, frontShade, snail, radish;

    void Garden()
    {
        FarScenery.Distance(LawnLength * PixelsPerUnit);
        Lawn([[(-90, 0), (LawnLength, 0)]]);
        var trees = new Plane("Trees", 30);
        trees.AddRimLight("#ffb98c", 0.5f, 3, 2);
        trees.Put("trees/near-1", 110, 900, 0.5f, flip: true);
        trees.Put("trees/near-2", 1800, 860, 0.5f);
        foreach (var (x, y, size, flip) in new[]
        {
            (110f, -230f, 0.4f, false), (1790f, -240f, 0.45f, true),        // only seen on narrow screens, where the trunks would end in mid-air
            (960f, -160f, 0.6f, false), (230f, -50f, 0.62f, false), (1640f, -60f, 0.66f, true),
        })
            trees.Put("trees/canopy", x, y, size, flip);

        farLamps = LampRow("Far lights", 150, 21, 560, 70, 0.13f, areTaken: false);
        middleLamps = LampRow("Middle lights", 22, 14, 430, 90, 0.27f);
        nearLamps = LampRow("Near lights", 2, 6, 75, 130, 0.62f);
        (skyShade, gardenShade, frontShade) = (FarScenery.AddDarkSheet("Night behind", 900), FarScenery.AddDarkSheet("Night", 20.5f), FarScenery.AddDarkSheet("Night before", -2));
        Neighbours();
    }

    void Neighbours()
    {
        var folk = new Plane("Neighbours", 1);
        folk.AddRimLight("#ffd08a", 0.5f, 2, 2);
        folk.Put("things/door", 1500, 862, 0.62f);
        folk.Put("porch/cauldron", 1290, 866, 0.34f);
        folk.Put("plants/dandelion", 820, 860, 0.5f).With<Sway>();
        folk.Put("plants/mushrooms", 960, 862, 0.5f);
        snail = folk.PutCharacter("Snail", "Idle", 520, 850, 1.1f);
        radish = new Plane("Radish", 0.8f, world: "folk").Put("radish", 1130, 850, 0.42f).Sways(degrees: 3, seconds: 1.2f);
    }

    void Dusk(Storyboard story)
    {
        story.At(0).MoveCamera(FromPixels(960, 620), 75).Sound("Opening_Music");
        story.At(0, 2).MoveCamera(default, ease: Ease.Out);
        story.At(0, 4.2f).MoveBy(snail, new(3, 0), Ease.Linear);
    }

    void LightsGoOut(Storyboard story)
    {
        PutOut(story, farLamps, 2, 0.6f);
        PutOut(story, middleLamps, 2.5f, 0.7f);
        PutOut(story, nearLamps, 3.1f, 0.6f);
        story.At(2, 3.2f).Fade(skyShade, 0.3f).Fade(gardenShade, 0.64f);
        story.At(3, 4).Fade(frontShade, 0.45f);
        foreach (var light in FarScenery.Sunlight) story.At(2, 3).Fade(light, 0);
    }

    static void PutOut(Storyboard story, Lamp[] row, float from, float seconds)
    {
        foreach (var (i, lamp) in row.Index())
        {
            float at = from + seconds * i / row.Length;
            var moment = story.At(at).Hide(lamp.Lit).Show(lamp.Out);
            if (lamp.Flame == null) continue;
            moment.Show(lamp.Flame);
            if (row.Length < 10 || i % 2 == 0) moment.Sound(OpeningSounds.LightsOut[OpeningSounds.LightsOut.Length * i / row.Length]);
            story.At(at, at + 0.5f).Move(lamp.Flame, lamp.FlameTarget, Ease.In);
            story.At(at + 0.5f).Hide(lamp.Flame);
        }
    }

    static Lamp[] LampRow(string name, float depth, int count, float y, float sag, float size, bool areTaken = true)
    {
        Plane line = new(name + " line", depth + 0.3f), lit = new(name, depth), dark = new(name + " out", depth - 0.5f, world: "opening"),
            flames = new(name + " taken", depth - 0.9f, world: "opening");
        line.Band("things/rope", $"M-60 {y}Q960 {y + 2 * sag} 1980 {y}", size * 0.4f);
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            float share = (i + 0.6f) / (count + 0.2f), x = -60 + 2040 * share, at = y + 4 * sag * share * (1 - share), tilt = i * 5 % 7 - 3;
            var lamp = lit.Put("things/lantern", x, at, size, angle: tilt);
            lit.Put("things/glow", x, at + 130 * size, size * 1.5f).Transform.SetParent(lamp.Transform);
            var flame = areTaken ? flames.Put("light", x, at + 130 * size, size * 1.3f).Off() : null;
            return new Lamp(lamp, dark.Put("lantern-out", x, at, size, angle: tilt).Off(), flame, flames.ToWorld(1250, -160));
        })];
    }
}
