namespace Brondelix.Content;

/// Clips for lanterns, tags and counts on the HUD. An object that a clip moves must lie at (0, 0) within its parent.
static class GaugeMotions
{
    const float OffScreenHeight = 170;          // units above the screen
    const string Alpha = nameof(CanvasGroup.alpha);

    public static readonly Clip
        Drop = new ObjectClip("Drop", 0.5f).Place("", (0, 0, OffScreenHeight, Ease.In), (0.24f, 0, -4, Ease.Out), (0.36f, 0, 12, Ease.In), (0.5f, 0, 0)),
        Pull = new ObjectClip("Pull", 0.3f).Place("", (0, 0, 0), (0.06f, 0, -4, Ease.In), (0.3f, 0, OffScreenHeight)),
        Pop = new ObjectClip("Pop", 0.25f).Scale("", (0, 0.2f, 0.2f, Ease.Out), (0.13f, 1.25f, 1.25f), (0.25f, 1, 1)),
        Hop = new ObjectClip("Hop", 0.2f).Scale("", (0, 1.4f, 1.4f, Ease.Out), (0.2f, 1, 1)),
        Pulse = new ObjectClip("Pulse", 1, loops: true).Scale("", (0, 1, 1), (0.15f, 1.2f, 1.2f), (0.45f, 1, 1), (1, 1, 1)),
        Float = new ObjectClip("Float", 2, loops: true).Place("", (0, 0, -2), (1, 0, 3)),
        Beckon = new ObjectClip("Beckon", 0.8f, loops: true).Place("", (0, 0, 0), (0.3f, 0, -16), (0.8f, 0, 0)),
        SlowTurn = new ObjectClip("Turn", 18, loops: true).Turn("", (0, 0, Ease.Linear), (18, -360, Ease.Linear));

    // These need a canvas group.
    public static readonly Clip
        Breathe = new ObjectClip("Breathe", 0.9f, loops: true).Field<CanvasGroup>("", Alpha, (0, 1), (0.45f, 0.75f)),
        Rise = new ObjectClip("Rise", 0.5f).Place("", (0, 0, -44, Ease.Out), (0.5f, 0, 0)).Field<CanvasGroup>("", Alpha, (0, 0), (0.25f, 1)),
        Nightfall = new ObjectClip("Nightfall", 1.2f).Field<CanvasGroup>("", Alpha, (0, 0), (0.1f, 0), (1.2f, 1));

    /// A hero's lantern on the HUD lights up: its child "Flash" shines and fades, and its child "Face" pops up.
    public static readonly Clip LightUp = new ObjectClip("Light", 0.45f)
        .Field<CanvasGroup>("Flash", Alpha, (0, 1), (0.12f, 1, Ease.Out), (0.45f, 0))
        .Scale("Flash", (0, 0.6f, 0.6f, Ease.Out), (0.45f, 1.25f, 1.25f))
        .Scale("Face", (0, 0.9f, 0.9f, Ease.Out), (0.12f, 1.2f, 1.2f), (0.3f, 0.97f, 0.97f), (0.45f, 1, 1));

    /// Something was gained: "Glow" flashes over the tube, and "Sign" springs out of its end.
    public static readonly Clip Gain = new ObjectClip("Gain", 0.8f)
        .Field<CanvasGroup>("", Alpha, (0, 1), (0.45f, 1), (0.8f, 0))
        .Field<CanvasGroup>("Glow", Alpha, (0, 0.7f, Ease.Out), (0.25f, 0))
        .Scale("End/Sign", (0, 0.3f, 0.3f, Ease.Out), (0.16f, 1.25f, 1.25f), (0.3f, 1, 1))
        .Place("End/Sign", (0, 0, 0, Ease.Out), (0.8f, 0, 14));

    /// The clips of a combo: it jumps at a blow, rocks, flies into the power gauge `toGauge` units above, or drops.
    public static Clip[] Combo(float toGauge) =>
    [
        new ObjectClip("ComboMeterHit", 0.2f).Scale("", (0, 1.25f, 1.25f), (0.04f, 1.25f, 1.25f), (0.13f, 0.96f, 0.96f), (0.2f, 1, 1))
            .Place("", (0, 0, 0)).Turn("", (0, 6), (0.2f, 0)),
        new ObjectClip("ComboMeterIdle", 1.2f, loops: true).Turn("", (0, 0), (0.3f, -2), (0.9f, 2)),
        new ObjectClip("ComboMeterFadeOut", 0.5f).Place("", (0, 0, 0), (0.12f, 0, -8, Ease.In), (0.4f, 0, toGauge))
            .Scale("", (0, 1, 1), (0.12f, 1.15f, 1.15f, Ease.In), (0.4f, 0.35f, 0.35f), (0.5f, 0, 0)),
        new ObjectClip("ComboMeterInterupt", 0.75f).Place("", (0, 0, 0, Ease.Out), (0.1f, 0, 6, Ease.In), (0.75f, 8, -70))
            .Turn("", (0, 0, Ease.In), (0.75f, -35)).Scale("", (0, 1, 1), (0.75f, 0.8f, 0.8f)),
    ];
}
