namespace Brondelix.Content.Sounding;

/// The voice of the Potman: a little creature inside him speaks through his six pots.
sealed class PotmanVoice() : CreatureVoice("potman", pitch: 86)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1).Saturate(5).Tremolo(7, 0.25f)
        .BandPass(from * 3, to * 3, 1.4f);

    // His clay pots ring and clap, and the little creature inside them hums and sneezes.
    public override IEnumerable<Effect> Noises =>
    [
        new Effect("PotmanStep", 3, seed => Material.Clay.Strike(92, seed, 0.8f, 1.6f).Mix(Material.Stone.Strike(240, seed, 0.5f), 0, 0.4f))
            .On("Potman_Step").WithVolume(0.35f),
        new Effect("PotmanRing", 2, seed => Material.Clay.Strike(330, seed, 1, 2.4f).Mix(Material.Tine.Strike(660, seed, 0.5f, 0.4f), 0, 0.3f))
            .On("Potman_Ring").WithVolume(0.4f),
        new Effect("PotmanChink", 3, seed => Material.Clay.Strike(520, seed, 1, 0.9f)
            .Mix(Material.Clay.Strike(700, seed + 3, 0.7f, 0.6f), 0.05f, 0.5f))
            .On("Potman_Chink").WithVolume(0.3f),
        new Effect("PotmanBell", 2, seed => Material.Clay.Strike(74, seed, 1, 3).Mix(Material.Tine.Strike(196, seed, 1, 0.9f), 0, 0.5f)
            .Mix(Take.Noise(0.35f, seed).BandPass(300, 90, 0.8f).Decay(0.25f), 0, 0.7f))
            .On("Potman_Bell").WithVolume(0.7f),
        new Effect("PotmanClap", 2, seed => Material.Clay.Strike(420, seed, 1.2f, 0.7f).Mix(Material.Wood.Strike(620, seed), 0, 0.6f))
            .On("Potman_Clap").WithVolume(0.45f),
        new Effect("PotmanSwing", 2, seed => Take.Noise(0.4f, seed).BandPass(220, 900, 1.2f).FadeInOut(0.2f, 0.18f)).On("Potman_Swing").WithVolume(0.45f),
        new Effect("PotmanGurgle", 1, seed => Enumerable.Range(0, 5)
            .Aggregate(Take.Noise(0.02f, seed),
                (all, i) => all.Mix(Take.Tone(0.09f, 190 + 40 * (i % 3), 330 + 50 * (i % 2), 0.3f).FadeInOut(0.02f, 0.05f), 0.11f * i, 0.8f)))
            .On("Potman_Gurgle").WithVolume(0.45f),
        new Effect("PotmanPour", 1, seed => Take.Noise(0.7f, seed).BandPass(1500, 700, 0.9f).Tremolo(13, 0.5f).FadeInOut(0.08f, 0.4f)).On("Potman_Pour").WithVolume(0.4f),
        new Effect("PotmanHum", 1, _ => Take.Tone(1.4f, 110, 330, 0.8f, 0.02f).Saturate(3).Tremolo(9, 0.5f).FadeInOut(0.2f, 0.1f)).On("Potman_Hum").WithVolume(0.4f),
        new Effect("PotmanSneeze", 1, seed => Take.Tone(0.12f, 420, 760, 0.8f)
            .Mix(Take.Noise(0.3f, seed).BandPass(1800, 500, 0.7f).Decay(0.2f), 0.12f, 1.2f).Mix(Material.Clay.Strike(180, seed), 0.12f, 0.7f))
            .On("Potman_Sneeze").WithVolume(0.6f),
    ];
}
