namespace Brondelix.Content.Sounding;

/// The voice of the guard with the burning glass, and the sounds of his shades and his lens.
sealed class BurningGlassVoice() : CreatureVoice("burning-glass", pitch: 215)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.7f, 0.05f).Saturate(3).BandPass(from * 2.6f, to * 2.4f, 0.9f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Shades", 1, seed => Material.Wood.Strike(900, seed, 0.3f).Mix(Material.Wood.Strike(1150, seed, 0.25f), 0.06f)).On("Glass_Shades")
            .WithVolume(0.35f),
        new Effect("Catch", 1, seed => Material.Glass.Strike(1760, seed, 0.9f, 0.3f).Mix(Material.Glass.Strike(2637, seed, 0.8f, 0.3f), 0.06f, 0.7f))
            .On("Glass_Catch").WithVolume(0.3f),
    ];
}
