namespace Brondelix.Content.Sounding;

/// The diver's voice, muffled by his helmet.
sealed class DiverVoice() : CreatureVoice("diver", pitch: 210)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.7f).LowPass(900).Saturate(2).Tremolo(19, 0.5f)
        .Reverb(0.15f, 0.5f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("DiverBreath", 1, seed => Take.Noise(0.5f, seed).BandPass(600, 1300, 3).FadeInOut(0.3f, 0.1f).Reverb(0.15f, 0.4f)).On("Diver_Breath").WithVolume(0.3f),
        new Effect("DiverSqueak", 2, seed => Take.Tone(0.2f, 900 + 80 * seed, 1300, 0.3f, 0.03f).FadeInOut(0.03f, 0.08f)).On("Diver_Squeak").WithVolume(0.15f),
        new Effect("DiverBong", 1, seed => Material.Tine.Strike(196, seed, 1.3f, 0.7f).Mix(Material.Stone.Strike(700, seed), 0, 0.5f))
            .On("Diver_Bong").WithVolume(0.5f),
    ];
}
