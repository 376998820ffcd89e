namespace Brondelix.Content.Sounding;

/// She hums through her nose, and has tea between attacks.
sealed class WaspVoice() : CreatureVoice("wasp", pitch: 290)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1, 0.04f).Saturate(5).Tremolo(70, 0.4f).HighPass(500)
        .LowPass(3800);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Cup", 1, seed => Material.Glass.Strike(2637, seed, 0.6f, 0.2f).Mix(Material.Glass.Strike(2794, seed, 0.5f, 0.2f), 0.07f, 0.6f))
            .On("Wasp_Cup").WithVolume(0.15f),
        new Effect("Sip", 1, seed => Take.Noise(0.4f, seed).BandPass(1200, 3200, 5).Tremolo(24, 0.8f).FadeInOut(0.05f, 0.08f)).On("Wasp_Sip").WithVolume(0.15f),
    ];
}
