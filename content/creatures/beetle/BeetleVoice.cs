namespace Brondelix.Content.Sounding;

/// A drone that shakes, deep in its shell.
sealed class BeetleVoice() : CreatureVoice("beetle", pitch: 120)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1).Saturate(4).Tremolo(34, 0.8f).LowPass(1300);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Whirr", 1, _ => Take.Tone(0.8f, 90, 170, 1).Saturate(3).Tremolo(45, 0.7f).LowPass(1600).FadeInOut(0.2f, 0.02f)).On("Beetle_Whirr").WithVolume(0.2f),
    ];
}
