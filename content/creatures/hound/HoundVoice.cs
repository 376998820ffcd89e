namespace Brondelix.Content.Sounding;

/// It yaps through a blade of grass, and howls through a hollow one.
sealed class HoundVoice() : CreatureVoice("hound", pitch: 260)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from * 1.15f, to, 1).Saturate(2.4f).Tremolo(22, 0.25f).LowPass(2600);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Howl", 2, seed => Take.Tone(0.35f, 300, 620, 1).Saturate(2).Mix(Take.Tone(0.9f, 620, 600, 1).Saturate(2).Tremolo(6, 0.1f), 0.3f)
            .Mix(Take.Tone(0.4f, 600, 380 + 20 * (seed % 2), 1).Saturate(2), 1.15f).LowPass(2400).FadeInOut(0.12f, 0.35f))
            .On("Hound_Howl").WithVolume(0.6f),
        new Effect("Pant", 2, seed => Take.Tone(0.09f, 500, 420, 0.5f).LowPass(1500)
            .Mix(Take.Tone(0.09f, 420, 480 + 10 * (seed % 2), 0.4f).LowPass(1500), 0.16f))
            .On("Hound_Pant").WithVolume(0.08f),
    ];
}
