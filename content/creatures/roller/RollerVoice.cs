namespace Brondelix.Content.Sounding;

/// A tired clerk who speaks into his collar.
sealed class RollerVoice() : CreatureVoice("roller", pitch: 128)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 0.9f, from, to, 0.8f, 0.03f).Saturate(4).Tremolo(38, 0.5f)
        .BandPass(from * 4, to * 4, 0.9f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Tuck", 1, seed => Material.Wood.Strike(420, seed, 0.5f).Mix(Material.Wood.Strike(360, seed, 0.5f), 0.05f)
            .Mix(Material.Wood.Strike(300, seed, 0.6f), 0.1f).Mix(Material.Wood.Strike(230, seed, 0.9f), 0.15f))
            .On("Roller_Tuck").WithVolume(0.45f),
        new Effect("Drum", 1, seed => Enumerable.Range(0, 11)
            .Aggregate(Take.Noise(0.02f, seed), (all, i) => all.Mix(Material.Wood.Strike(500 + 24 * i, seed, 0.35f), 0.045f * i, 0.6f)))
            .On("Roller_Drum").WithVolume(0.35f),
        new Effect("Roll", 1, seed => Take.Noise(0.9f, seed).BandPass(130, 130, 1.4f).Tremolo(11, 0.8f).Loop()).Between("Roller_Roll", "Roller_Stop", 0.2f).WithVolume(0.5f),
    ];
}
