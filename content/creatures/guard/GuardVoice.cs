namespace Brondelix.Content.Sounding;

/// He speaks as if into a can.
sealed class GuardVoice() : CreatureVoice("guard", pitch: 180)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 0.85f, from, to, 1).Saturate(3).BandPass(from * 4, to * 3, 1.2f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Bonk", 2, seed => Material.Tine.Strike(470, seed, 1.5f, 0.2f).Mix(Material.Stone.Strike(1100, seed), 0, 0.6f)).On("Guard_Bonk").WithVolume(0.3f),
    ];
}
