namespace Brondelix.Content.Sounding;

/// It yaps through a blade of grass, and howls through a hollow one.
sealed class HoundVoice() : CreatureVoice("hound", pitch: 260)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from * 1.15f, to, 1).Warm(2.4f).Quiver(22, 0.25f).Below(2600);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Howl", 2, seed => Take.Tone(0.35f, 300, 620, 1).Warm(2).With(Take.Tone(0.9f, 620, 600, 1).Warm(2).Quiver(6, 0.1f), 0.3f)
            .With(Take.Tone(0.4f, 600, 380 + 20 * (seed % 2), 1).Warm(2), 1.15f).Below(2400).Swell(0.12f, 0.35f))
            .On("Hound_Howl").At(0.6f),
        new Effect("Pant", 2, seed => Take.Tone(0.09f, 500, 420, 0.5f).Below(1500)
            .With(Take.Tone(0.09f, 420, 480 + 10 * (seed % 2), 0.4f).Below(1500), 0.16f))
            .On("Hound_Pant").At(0.08f),
    ];
}
