namespace Brondelix.Content;

/// What stands for a bud gate indoors: a blind that comes down from so high, 4 wide. Activated, it is rolled up.
public static class BlindGate
{
    const float Width = 4, Height = 26, Drawn = 13;         // units, and those of the drawing

    /// Its place is that of `LevelPart`.
    public static ClipActivable At(float x, float ground, bool startsOpen = false)
    {
        const float stretch = Height / Drawn;
        var gate = Template("BlindGate")
            .Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall).With<BoxCollider>(c => (c.size, c.offset) = (new(Width, Height), new(0, Height / 2))))
            .Child("Blind", o => o.At(0, Height, 0.5f).Scaled(0.62f, stretch).Drawn("glasshouse/things/blind"))
            .Child("Rolled", o => o.At(0, Height, 0.49f).Scaled(0.62f, 1).Drawn("glasshouse/things/blind-up").Off());
        var up = new ObjectClip("On", 0.45f).Switch("Wall", (0, true), (0.15f, false)).Scale("Blind", (0, 0.62f, 1.06f * stretch), (0.08f, 0.62f, 1.08f * stretch), (0.3f, 0.62f, 0.15f)).Switch("Blind", (0, true), (0.3f, false))
            .Switch("Rolled", (0, false), (0.3f, true)).Scale("Rolled", (0.3f, 0.7f, 1.3f), (0.45f, 0.62f, 1));
        var down = new ObjectClip("Off", 0.4f).Switch("Wall", (0, true)).Switch("Rolled", (0, false)).Switch("Blind", (0, true)).Scale("Blind", (0, 0.62f, 0.2f), (0.22f, 0.62f, 1.05f * stretch), (0.3f, 0.62f, 0.97f * stretch), (0.4f, 0.62f, stretch));
        gate.WithTwoLooks(up, "Drawer_Run", down, "Drawer_Stop").startsOn = startsOpen;
        return LevelPart.Put(gate, x, ground).Get<ClipActivable>();
    }
}
