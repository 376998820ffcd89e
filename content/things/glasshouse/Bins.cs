namespace Brondelix.Content;

/// Bins are black inside, with two eyes that blink. Whoever falls in is beaten, and the bin burps.
public static class Bins
{
    const float Width = 14, Depth = 12;                 // units: the bin's width as drawn, and its depth

    /// Puts a bin into the gap between two floors whose height is `floor`.
    /// Leave at least 12 units of firm ground beside the bin, so that no conveyor belt carries heroes straight into it.
    public static SceneObject FillGap(float from, float to, float floor)
    {
        float width = to - from;
        var bin = LevelPart.Put(Template("Bin")
            .Child("Art", o => o.At(0, 0, 0.55f).Scaled((width + 0.6f) / Width, 1).Drawn("glasshouse/things/bin"))
            .Child("Eyes", eyes => eyes.At(0, -6.4f, 0.54f).With<ClipPlayer>(p => p.clip = Blinking).Child("Art", o => o.Drawn("glasshouse/things/bin-eyes")))
            .Child("Happy", o => o.At(0, -6.4f, 0.53f).Drawn("glasshouse/things/bin-eyes-shut").Off())
            .Child("Burp", o => o.At(0, -4, -0.4f).Drawn("glasshouse/things/burp").Off()), (from + to) / 2, floor);
        // walls that nobody can hold on to, so that nobody climbs out
        foreach (float x in new[] { -width / 2 - 0.5f, width / 2 + 0.5f })
            bin.Child("Side", o => o.At(x, -Depth / 2 - 2).OnLayer(Layers.Ground).Tagged(GroundTags.NotWall).With<BoxCollider>(c => c.size = new(1, Depth - 4)));
        bin.Child("Bottom", o => o.At(0, -Depth - 1).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(width, 2)));
        var throat = LevelPart.Zone("Throat", (from + to) / 2, floor - 9, width - 1, 5)
            .With<DamageTrigger>(d => (d.killInstantly, d.layers, d.cooldown) = (true, LayerMask.Of(Layers.Player, Layers.Enemy), 0));
        var fed =
            throat.Add<CollisionSwitchCondition>(c =>
                (c.options.layers, c.onlyActivateFirstTime, c.cooldown) = (LayerMask.Of(Layers.Player, Layers.Enemy), false, 1));
        var burping = new ObjectClip("On", 1.6f).Switch("Eyes", (0, false)).Switch("Happy", (0, true)).Switch("Burp", (0, false), (0.5f, true), (1.5f, false))
            .Place("Burp", (0, 0, -5), (0.5f, 0, -5), (1.5f, 1.4f, 5))
            .Scale("Burp", (0, 0.3f, 0.3f), (0.5f, 0.3f, 0.3f), (0.8f, 1, 1), (1.5f, 1.3f, 1.3f))
            .Scale("Art", (0, (width + 0.6f) / Width, 1), (0.5f, (width + 0.6f) / Width, 0.92f), (0.6f, (width + 0.6f) / Width, 1.06f),
                (0.8f, (width + 0.6f) / Width, 1));
        When(TimerAfter(fed, 1.7f).IsOn())
            .Then(bin.WithOnOffClips(burping, "Bin_Burp", new ObjectClip("Off", 0.1f).Switch("Eyes", (0, true)).Switch("Happy", (0, false))
                .Switch("Burp", (0, false)), ""));
        return bin;
    }

    static ObjectClip Blinking => new ObjectClip("Blink", 5.6f, true)
        .Scale("Art", (0, 1, 1), (2.2f, 1, 1), (2.28f, 1.05f, 0.08f), (2.4f, 1, 1), (4.9f, 1, 1), (4.97f, 1.05f, 0.08f), (5.05f, 1, 1),
            (5.12f, 1.05f, 0.08f), (5.22f, 1, 1), (5.6f, 1, 1))
        .Place("Art", (0, 0, 0), (1, 0, 0), (1.2f, 0.8f, 0.2f), (2.9f, 0.8f, 0.2f), (3.1f, -0.8f, 0), (4.6f, -0.8f, 0), (4.8f, 0, 0), (5.6f, 0, 0));
}
