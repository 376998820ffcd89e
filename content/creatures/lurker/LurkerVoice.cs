namespace Brondelix.Content.Sounding;

/// A butler in a jug: hollow, polite, and always a little hungry.
sealed class LurkerVoice() : CreatureVoice("lurker", pitch: 165)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 1.1f, from, to, 0.5f, 0.06f)
        .BandPass(from * 2.2f, to * 2.2f, 2.2f).Reverb();

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Snap", 2, seed => Material.Wood.Strike(300, seed, 1.2f, 0.4f).Mix(Material.Glass.Strike(900, seed, 0.3f), 0, 0.3f))
            .On("Lurker_Snap").WithVolume(0.55f),
        new Effect("Spit", 2, seed => Take.Tone(0.09f, 900, 300, 0.3f).FadeInOut(0.005f, 0.06f)
            .Mix(Take.Noise(0.08f, seed).BandPass(2600, 1200, 1.5f), 0, 0.8f))
            .On("Lurker_Spit").WithVolume(0.4f),
    ];
}
