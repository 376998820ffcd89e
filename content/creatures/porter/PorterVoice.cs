namespace Brondelix.Content.Sounding;

/// He speaks through his trunk.
sealed class PorterVoice() : CreatureVoice("porter", pitch: 74)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(1.3f * seconds, from, to, 1).Warm(3).Quiver(17, 0.5f).Below(1500)
        .With(Take.Tone(seconds, from * 3, to * 3, 0.6f).Warm(2).Below(1900), 0, 0.3f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("PorterStep", 3, seed => Steps.Thump(seed, 52, 0.2f).With(Material.Wood.Strike(90 + 8 * seed, seed, 0.6f), 0.01f, 0.4f))
            .On("Porter_Step").At(0.5f),
        new Effect("Munch", 2, seed => Material.Skin.Strike(420, seed).With(Material.Skin.Strike(360, seed + 1), 0.16f)
            .With(Material.Skin.Strike(400, seed + 2), 0.34f))
            .On("Porter_Munch").At(0.35f),
    ];
}
