namespace Brondelix.Content.Sounding;

/// Somebody small who speaks through six pots.
sealed class PotmanVoice() : CreatureVoice("potman", pitch: 86)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1).Warm(5).Quiver(7, 0.25f)
        .Band(from * 3, to * 3, 1.4f);

    // All that is heard of him is clay, and somebody inside who has a cold.
    public override IEnumerable<Effect> Noises =>
    [
        new Effect("PotmanStep", 3, seed => Material.Clay.Strike(92, seed, 0.8f, 1.6f).With(Material.Stone.Strike(240, seed, 0.5f), 0, 0.4f))
            .On("Potman_Step").At(0.35f),
        new Effect("PotmanRing", 2, seed => Material.Clay.Strike(330, seed, 1, 2.4f).With(Material.Tine.Strike(660, seed, 0.5f, 0.4f), 0, 0.3f))
            .On("Potman_Ring").At(0.4f),
        new Effect("PotmanChink", 3, seed => Material.Clay.Strike(520, seed, 1, 0.9f)
            .With(Material.Clay.Strike(700, seed + 3, 0.7f, 0.6f), 0.05f, 0.5f))
            .On("Potman_Chink").At(0.3f),
        new Effect("PotmanBell", 2, seed => Material.Clay.Strike(74, seed, 1, 3).With(Material.Tine.Strike(196, seed, 1, 0.9f), 0, 0.5f)
            .With(Take.Noise(0.35f, seed).Band(300, 90, 0.8f).Ring(0.25f), 0, 0.7f))
            .On("Potman_Bell").At(0.7f),
        new Effect("PotmanClap", 2, seed => Material.Clay.Strike(420, seed, 1.2f, 0.7f).With(Material.Wood.Strike(620, seed), 0, 0.6f))
            .On("Potman_Clap").At(0.45f),
        new Effect("PotmanSwing", 2, seed => Take.Noise(0.4f, seed).Band(220, 900, 1.2f).Swell(0.2f, 0.18f)).On("Potman_Swing").At(0.45f),
        new Effect("PotmanGurgle", 1, seed => Enumerable.Range(0, 5)
            .Aggregate(Take.Noise(0.02f, seed),
                (all, i) => all.With(Take.Tone(0.09f, 190 + 40 * (i % 3), 330 + 50 * (i % 2), 0.3f).Swell(0.02f, 0.05f), 0.11f * i, 0.8f)))
            .On("Potman_Gurgle").At(0.45f),
        new Effect("PotmanPour", 1, seed => Take.Noise(0.7f, seed).Band(1500, 700, 0.9f).Quiver(13, 0.5f).Swell(0.08f, 0.4f)).On("Potman_Pour").At(0.4f),
        new Effect("PotmanHum", 1, _ => Take.Tone(1.4f, 110, 330, 0.8f, 0.02f).Warm(3).Quiver(9, 0.5f).Swell(0.2f, 0.1f)).On("Potman_Hum").At(0.4f),
        new Effect("PotmanSneeze", 1, seed => Take.Tone(0.12f, 420, 760, 0.8f)
            .With(Take.Noise(0.3f, seed).Band(1800, 500, 0.7f).Ring(0.2f), 0.12f, 1.2f).With(Material.Clay.Strike(180, seed), 0.12f, 0.7f))
            .On("Potman_Sneeze").At(0.6f),
    ];
}
