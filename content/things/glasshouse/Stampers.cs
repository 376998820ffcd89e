namespace Brondelix.Content;

/// They stamp whatever lies on the ground below, twelve hard.
public static class Stampers
{
    const float Width = 5, Height = 6, Beat = 0.8f;         // units, and seconds down and up

    /// It hangs `height` over the ground on which it stands, trembles over a mark that glows, and comes down.
    public static SceneObject Stamper(float height = 20, float rod = 60)
    {
        var (tremble, strike) = (0.75f * height, height);           // its clips last a second for each unit of their way
        var graph = new AnimatorGraph { Name = "Stamper" };
        var layer = graph.Layer("Base");
        layer.State(CrushTrap.Down, new ObjectClip("Down", height).Place("", (0, 0, height), (tremble, 0, height - 0.01f), (strike, 0, 0))
            .Turn("Art", (0, 0), (0.1f * height, 3), (0.2f * height, -3), (0.3f * height, 4), (0.4f * height, -4), (0.5f * height, 5), (0.6f * height, -5), (0.7f * height, 4), (tremble, 0))
            .Place("Mark", (0, 0, -height), (tremble, 0, 0.01f - height), (strike, 0, 0)).Switch("Mark", (0, true)).Switch("Bang", (0, false)));
        layer.State(CrushTrap.Up, new ObjectClip("Up", height).Place("", (0, 0, 0), (0.25f * height, 0, 0), (height, 0, height))
            .Scale("Art", (0, 1.18f, 0.8f), (0.12f * height, 0.95f, 1.08f), (0.25f * height, 1, 1)).Switch("Mark", (0, false)).Switch("Bang", (0, true), (0.7f * height, false)));
        var stamper = Template("Stamper").Child("Anvil");
        return stamper.Child("Weight", weight => weight.At(0, height).Stings(new(Width, 2.4f), new(0, 1), damage: 12, force: new(420, 0))
            .Child("Art", o => o.At(0, 0, -0.3f).Drawn("glasshouse/bench/stamper")).Child("Rod", o => o.At(0, Height, 0.3f).Rod(rod))
            .Child("Bang", o => o.At(0, 0.5f, -0.4f).With<SoundOnEnable>(b => b.sound = "Stamper_Hit").Cloud(8, size: 2.2f).Off())
            .Child("Mark", o => o.At(0, -height).Child("Glow", glow => glow.At(0, 0.5f, -0.35f).Scaled(0.9f, 1.7f).Drawn("glasshouse/bench/stamper-mark")))
            .With<Animator>(a => a.graph = graph).With<CrushTrap>(t => (t.target, t.duration) = (stamper.Transform.Find("Anvil"), Beat)));
    }

    static void Rod(this SceneObject o, float length)
    {
        const float piece = 4;                      // units of its drawing
        for (float up = 0; up < length; up += piece) o.Child("Rod", each => each.At(0, up).Turned(90).Drawn("glasshouse/bench/stamper-rod"));
    }
}
