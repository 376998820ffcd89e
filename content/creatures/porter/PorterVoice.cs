namespace Brondelix.Content.Sounding;

/// He speaks through his trunk.
sealed class PorterVoice() : CreatureVoice("porter", pitch: 74)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(1.3f * seconds, from, to, 1).Saturate(3).Tremolo(17, 0.5f).LowPass(1500)
        .Mix(Take.Tone(seconds, from * 3, to * 3, 0.6f).Saturate(2).LowPass(1900), 0, 0.3f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("PorterStep", 3, seed => Footsteps.Thump(seed, 52, 0.2f).Mix(Material.Wood.Strike(90 + 8 * seed, seed, 0.6f), 0.01f, 0.4f))
            .On("Porter_Step").WithVolume(0.5f),
        new Effect("Munch", 2, seed => Material.Skin.Strike(420, seed).Mix(Material.Skin.Strike(360, seed + 1), 0.16f)
            .Mix(Material.Skin.Strike(400, seed + 2), 0.34f))
            .On("Porter_Munch").WithVolume(0.35f),
    ];
}
