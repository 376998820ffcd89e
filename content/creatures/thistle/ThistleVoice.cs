using static Brondelix.Content.Sounding.MovementSounds;

namespace Brondelix.Content.Sounding;

/// She hisses more than she sings.
sealed class ThistleVoice() : CreatureVoice("thistle", pitch: 440)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.7f, 0.07f)
        .Mix(Take.Noise(seconds, 3).BandPass(from * 7, to * 7, 2), 0, 1.2f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Dart", 3, seed => Rush(seed, 0.14f, 5200, 2200)).On("Thistle_Throw").WithVolume(0.35f),
    ];
}
