namespace Brondelix.Content.Sounding;

/// He sounds like somebody on a bad telephone line, although nobody is at the other end.
sealed class BomberVoice() : CreatureVoice("bomber", pitch: 260)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1).Saturate(5).BandPass(from * 4, to * 3, 1.4f)
        .Mix(Take.Noise(seconds, 11).BandPass(2400, 2600, 1.5f), 0, 0.25f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("BomberWhistle", 1, _ => Take.Tone(0.62f, 1250, 2300, 0.1f, 0.01f).FadeInOut(0.06f, 0.1f)).On("Bomber_Whistle").WithVolume(0.3f),
        new Effect("BomberFall", 1, _ => Take.Tone(1.1f, 2200, 620, 0.1f, 0.012f).FadeInOut(0.05f, 0.2f)).On("Bomber_Fall").WithVolume(0.35f),
        new Effect("BomberHum", 1,
            _ => Voices.Say([new(0, 0.12f, 1, 1), new(0.15f, 0.12f, 1.26f, 1.26f), new(0.3f, 0.26f, 1.5f, 1.48f)], 520,
                (seconds, from, to) => Take.Tone(seconds, from, to, 0.2f).FadeInOut(0.02f, 0.06f)))
            .On("Bomber_Hum").WithVolume(0.2f),
        new Effect("BomberBurr", 3, seed => Material.Skin.Strike(92, seed, 1.2f, 1.2f, bend: 1)
            .Mix(Footsteps.Scatter(seed, 0.35f, 22, grain => Material.Bamboo.Strike(1300 + grain % 5 * 180, grain, 0.7f, 0.3f)), 0.02f, 0.6f))
            .On("Burr_Burst").WithVolume(0.65f),
    ];
}
