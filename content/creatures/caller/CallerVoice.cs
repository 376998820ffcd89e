using static Brondelix.Content.Sounding.Voices;

namespace Brondelix.Content.Sounding;

/// He sounds like a reed, just as his horn does.
sealed class CallerVoice() : CreatureVoice("caller", pitch: 330)
{
    protected override Take Throat(float seconds, float from, float to) => Reed(seconds, from, to).Tremolo(11, 0.5f);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Breath", 1, seed => Take.Noise(0.75f, seed).BandPass(700, 2400, 2.5f).FadeInOut(0.55f, 0.05f)).On("Caller_Breath").WithVolume(0.35f),
        new Effect("Squeak", 1, _ => Reed(0.16f, 700, 1250).FadeInOut(0.01f, 0.04f)).On("Caller_Squeak").WithVolume(0.3f),
        new Effect("Horn", 1, _ =>
            Say([new(0, 0.17f, 0.97f, 1), new(0.3f, 0.17f, 1.3f, 1.335f), new(0.6f, 0.4f, 1.96f, 2)], Notes.Pitch("A3"), Reed).Reverb())
            .On("Caller_Horn").WithVolume(0.6f) with { PitchSpread = 0 },
    ];
}
