namespace Brondelix.Content;

/// A gate for levels indoors: a roller blind, 4 units wide, that hangs 26 units down to the ground. Activated, it is rolled up.
public static class RollerBlindGate
{
    const float Width = 4, Height = 26;                     // units
    const float Size = 0.62f;                               // scale of the drawings

    /// Places are level coordinates, as in `LevelPart`.
    public static ClipActivable At(float x, float ground, bool startsOpen = false)
    {
        var gate = Template("BlindGate")
            .Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                .With<BoxCollider>(c => (c.size, c.offset) = (new(Width, Height), new(0, Height / 2))))
            .Child("Blind", o => o.At(0, Height, 0.5f).Scaled(Size, Size).Drawn("glasshouse/things/blind-gate"))
            .Child("Rolled", o => o.At(0, Height, 0.49f).Scaled(Size, 1).Drawn("glasshouse/things/blind-up").Off());
        var up = new ObjectClip("On", 0.45f).Switch("Wall", (0, true), (0.15f, false))
            .Scale("Blind", (0, Size, Size), (0.08f, Size, 1.02f * Size), (0.3f, Size, 0.05f)).Switch("Blind", (0, true), (0.3f, false))
            .Switch("Rolled", (0, false), (0.3f, true)).Scale("Rolled", (0.3f, 0.7f, 1.3f), (0.45f, Size, 1));
        var down = new ObjectClip("Off", 0.4f).Switch("Wall", (0, true)).Switch("Rolled", (0, false)).Switch("Blind", (0, true))
            .Scale("Blind", (0, Size, 0.06f), (0.22f, Size, Size), (0.3f, Size, 0.97f * Size), (0.4f, Size, Size));
        gate.WithOnOffClips(up, "Drawer_Run", down, "Drawer_Stop").startsOn = startsOpen;
        return LevelPart.Put(gate, x, ground).Get<ClipActivable>();
    }
}
