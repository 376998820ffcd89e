namespace Brondelix.Content.Sounding;

/// The Digger's voice: somebody enormous, straight out of bed.
sealed class DiggerVoice() : CreatureVoice("digger", pitch: 62)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 1.3f, from, to, 1, 0.05f).Saturate(6).Tremolo(9, 0.35f)
        .BandPass(from * 3.4f, to * 3.4f, 1.1f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Step", 3, seed => Material.Wood.Strike(70, seed, 1).Mix(Take.Noise(0.16f, seed).BandPass(160, 80, 1.2f), 0.01f, 0.7f))
            .On("Digger_Step").WithVolume(0.5f),
        new Effect("Sniff", 2, seed => Take.Noise(0.13f, seed).BandPass(900, 1500, 1.6f).Mix(Take.Noise(0.17f, seed + 9).BandPass(1000, 1800, 1.6f), 0.2f))
            .On("Digger_Sniff").WithVolume(0.35f),
        new Effect("Roar", 1, seed => Take.Tone(0.95f, 70, 120, 1, 0.06f).Saturate(7).Tremolo(19, 0.5f)
            .Mix(Take.Noise(0.9f, seed).BandPass(320, 620, 1), 0.03f, 0.6f))
            .On("Digger_Roar").WithVolume(0.75f),
        new Effect("Paw", 2, seed => Take.Noise(0.22f, seed).BandPass(500, 180, 1).Mix(Material.Wood.Strike(90, seed, 1), 0.04f)).On("Digger_Paw").WithVolume(0.6f),
        new Effect("Yawn", 1, _ => Take.Tone(1.7f, 150, 60, 0.9f, 0.2f).Saturate(5).Tremolo(5, 0.3f).BandPass(420, 200, 1)).On("Digger_Yawn").WithVolume(0.5f),
        new Effect("Clock", 1, seed => Enumerable.Range(0, 14)
            .Aggregate(Take.Noise(0.02f, seed),
                (all, i) => all.Mix(Material.Glass.Strike(i % 2 == 0 ? 1850 : 2200, seed + i, 0.25f), 0.045f * i, 0.7f)))
            .On("Digger_Clock").WithVolume(0.5f),
        new Effect("Rock", 2, seed => Material.Stone.Strike(110, seed, 1).Mix(Take.Noise(0.3f, seed).BandPass(240, 90, 1.1f), 0.02f, 0.8f))
            .On("Rock_Land").WithVolume(0.6f),
        new Effect("Dust", 2, seed => Take.Noise(0.7f, seed).BandPass(900, 500, 1.2f).Tremolo(23, 0.7f)).On("Rock_Warning").WithVolume(0.25f),
        new Effect("Heart", 1, seed => Take.Tone(0.1f, 130, 62, 0.7f).FadeInOut(0.005f, 0.06f)
            .Mix(Take.Tone(0.12f, 110, 52, 0.7f).FadeInOut(0.005f, 0.07f), 0.17f, 0.8f))
            .On("Heart_Beat").Everywhere(0.3f),
        new Effect("Atchoo", 1, seed => Take.Noise(0.2f, seed).BandPass(500, 1500, 1.4f).FadeInOut(0.18f, 0.02f)
            .Mix(Take.Noise(0.25f, seed + 1).BandPass(3200, 900, 1), 0.24f).Mix(Take.Tone(0.2f, 700, 320, 0.2f, 0.02f), 0.24f, 0.6f))
            .On("Seedling_Sneeze").Everywhere(0.5f),
        new Effect("Plump", 2, seed => Take.Noise(0.14f, seed).BandPass(300, 160, 1.3f)).On("Digger_Plump").WithVolume(0.5f),
    ];
}
