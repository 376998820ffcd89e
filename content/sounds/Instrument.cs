namespace Brondelix.Content.Sounding;

/// Plays single notes from its place in the room: -1 stands at the left, 1 at the right.
sealed class Instrument(float place, float far, Func<float, float, int, Take> note)
{
    const int Ways = 3;                  // no note sounds twice quite the same

    readonly Dictionary<(float, float, int), float[]> played = new();

    public float Place => place;

    /// How much of it comes back from the walls.
    public float Far => far;

    /// The pitch, the seconds it is held, and a number that varies the touch.
    public float[] Play(float pitch, float seconds, int touch)
    {
        var key = (pitch, seconds, touch % Ways);
        if (!played.TryGetValue(key, out var samples)) played[key] = samples = note(pitch, seconds, touch % Ways + 1).Samples;
        return samples;
    }

    public static Instrument Marimba => new(-0.25f, 0.25f, (pitch, _, touch) =>
        Material.Bar.Strike(pitch, touch, 1.5f, MathF.Sqrt(330 / pitch)).Loud(0.9f));

    public static Instrument Kalimba => new(0.35f, 0.3f, (pitch, _, touch) =>
        Material.Tine.Strike(pitch, touch, 1.3f, 0.7f * MathF.Sqrt(440 / pitch)).Loud(0.6f));

    public static Instrument Bells => new(0.15f, 0.6f, (pitch, _, touch) =>
        Material.Glass.Strike(pitch, touch, 0.5f, 1.3f).Loud(0.5f));

    /// Wet fingers on the rims of glasses.
    public static Instrument Glasses => new(0.2f, 0.7f, (pitch, seconds, touch) =>
        Take.Tone(seconds + 0.5f, pitch, pitch, 0.06f, 0.004f).With(Take.Tone(seconds + 0.5f, pitch * 1.003f, pitch * 1.003f, 0.02f, 0.003f), 0, 0.6f)
            .With(Take.Noise(seconds + 0.5f, touch).Band(pitch * 2, pitch * 2, 12), 0, 0.5f).Swell(Math.Min(0.22f, seconds / 2), 0.5f).Loud(0.2f));

    /// A blade of grass between two thumbs, or a whistle cut from elder.
    public static Instrument Whistle => new(-0.1f, 0.45f, (pitch, seconds, touch) =>
        Take.Tone(seconds + 0.1f, pitch * 0.99f, pitch, 0.14f, 0.006f)
            .With(Take.Noise(seconds + 0.1f, touch).Band(pitch, pitch, 5), 0, 0.7f).Swell(0.05f, Math.Min(0.14f, seconds / 2)).Loud(0.27f));

    /// A gut string over a gourd.
    public static Instrument Bass => new(0, 0.08f, (pitch, seconds, touch) =>
        Take.Tone(seconds + 0.12f, pitch * 1.012f, pitch, 0.55f).Ring(1.5f).Below(1200).With(Material.Wood.Strike(pitch * 4, touch, 0.3f, 0.4f), 0, 0.1f).Swell(0.004f, 0.1f).Loud(0.7f));

    public static Instrument Drum => new(-0.05f, 0.15f, (_, _, touch) => Material.Skin.Strike(68, touch, 0.8f, 0.8f, 0.8f));
    public static Instrument HandDrum => new(0.4f, 0.25f, (_, _, touch) => Material.Skin.Strike(176, touch, 1.1f, 0.4f, 0.25f).Loud(0.7f));
    public static Instrument Blocks => new(-0.5f, 0.3f, (pitch, _, touch) => Material.Wood.Strike(pitch, touch, 0.7f, 0.5f).Loud(0.5f));

    public static Instrument Leaves => new(0.55f, 0.2f, (_, _, touch) =>
        Take.Noise(0.09f, touch).Band(5200, 6800, 1.2f).Swell(0.015f, 0.07f).Loud(1.3f));

    /// Wind that goes through a whole tree.
    public static Instrument Wind => new(0, 0.3f, (pitch, seconds, touch) =>
        Take.Noise(seconds, touch).Band(pitch, pitch * 1.8f, 1.3f).Quiver(0.9f, 0.4f).Swell(seconds * 0.5f, seconds * 0.45f).Loud(1.5f));
}
