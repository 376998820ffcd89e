namespace Brondelix.Content.Sounding;

/// Somebody enormous, straight out of bed.
sealed class DiggerVoice() : CreatureVoice("digger", pitch: 62)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 1.3f, from, to, 1, 0.05f).Warm(6).Quiver(9, 0.35f)
        .Band(from * 3.4f, to * 3.4f, 1.1f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Step", 3, seed => Material.Wood.Strike(70, seed, 1).With(Take.Noise(0.16f, seed).Band(160, 80, 1.2f), 0.01f, 0.7f))
            .On("Digger_Step").At(0.5f),
        new Effect("Sniff", 2, seed => Take.Noise(0.13f, seed).Band(900, 1500, 1.6f).With(Take.Noise(0.17f, seed + 9).Band(1000, 1800, 1.6f), 0.2f))
            .On("Digger_Sniff").At(0.35f),
        new Effect("Roar", 1, seed => Take.Tone(0.95f, 70, 120, 1, 0.06f).Warm(7).Quiver(19, 0.5f)
            .With(Take.Noise(0.9f, seed).Band(320, 620, 1), 0.03f, 0.6f))
            .On("Digger_Roar").At(0.75f),
        new Effect("Paw", 2, seed => Take.Noise(0.22f, seed).Band(500, 180, 1).With(Material.Wood.Strike(90, seed, 1), 0.04f)).On("Digger_Paw").At(0.6f),
        new Effect("Yawn", 1, _ => Take.Tone(1.7f, 150, 60, 0.9f, 0.2f).Warm(5).Quiver(5, 0.3f).Band(420, 200, 1)).On("Digger_Yawn").At(0.5f),
        new Effect("Clock", 1, seed => Enumerable.Range(0, 14)
            .Aggregate(Take.Noise(0.02f, seed),
                (all, i) => all.With(Material.Glass.Strike(i % 2 == 0 ? 1850 : 2200, seed + i, 0.25f), 0.045f * i, 0.7f)))
            .On("Digger_Clock").At(0.5f),
        new Effect("Rock", 2, seed => Material.Stone.Strike(110, seed, 1).With(Take.Noise(0.3f, seed).Band(240, 90, 1.1f), 0.02f, 0.8f))
            .On("Rock_Land").At(0.6f),
        new Effect("Dust", 2, seed => Take.Noise(0.7f, seed).Band(900, 500, 1.2f).Quiver(23, 0.7f)).On("Rock_Warning").At(0.25f),
        new Effect("Heart", 1, seed => Take.Tone(0.1f, 130, 62, 0.7f).Swell(0.005f, 0.06f)
            .With(Take.Tone(0.12f, 110, 52, 0.7f).Swell(0.005f, 0.07f), 0.17f, 0.8f))
            .On("Heart_Beat").OnScreen(0.3f),
        new Effect("Atchoo", 1, seed => Take.Noise(0.2f, seed).Band(500, 1500, 1.4f).Swell(0.18f, 0.02f)
            .With(Take.Noise(0.25f, seed + 1).Band(3200, 900, 1), 0.24f).With(Take.Tone(0.2f, 700, 320, 0.2f, 0.02f), 0.24f, 0.6f))
            .On("Seedling_Sneeze").OnScreen(0.5f),
        new Effect("Plump", 2, seed => Take.Noise(0.14f, seed).Band(300, 160, 1.3f)).On("Digger_Plump").At(0.5f),
    ];
}
