namespace Brondelix.Content.Sounding;

/// It sounds like a child by the fire who can't hold still for joy.
sealed class EmberSlugVoice() : CreatureVoice("slug", pitch: 510)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 0.8f, from, to, 0.35f, 0.07f)
        .Mix(Take.Noise(seconds * 0.8f, 9).BandPass(2400, 3600, 1.2f).Tremolo(40, 0.9f), 0, 0.25f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Light", 1, seed => Take.Noise(0.4f, seed).BandPass(1800, 5200, 1).Tremolo(50, 0.8f).FadeInOut(0.02f, 0.3f)).On("Slug_Light").WithVolume(0.25f),
        new Effect("Blow", 1, seed => Take.Noise(0.3f, seed).BandPass(700, 400, 1.6f).FadeInOut(0.03f, 0.2f)).On("Slug_Blow").WithVolume(0.3f),
        new Effect("Fizz", 2, seed => Take.Noise(0.5f, seed).BandPass(5200, 1400, 1).FadeInOut(0.01f, 0.42f)).On("Slug_Gone").WithVolume(0.4f),
    ];
}
