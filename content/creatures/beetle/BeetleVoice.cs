namespace Brondelix.Content.Sounding;

/// A drone that shakes, deep in its shell.
sealed class BeetleVoice() : CreatureVoice("beetle", pitch: 120)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1).Warm(4).Quiver(34, 0.8f).Below(1300);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Whirr", 1, _ => Take.Tone(0.8f, 90, 170, 1).Warm(3).Quiver(45, 0.7f).Below(1600).Swell(0.2f, 0.02f)).On("Beetle_Whirr").At(0.2f),
    ];
}
