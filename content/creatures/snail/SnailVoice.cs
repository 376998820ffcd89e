namespace Brondelix.Content.Sounding;

/// Slow, low and wet.
sealed class SnailVoice() : CreatureVoice("snail", pitch: 190)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 1.2f, from, to, 0.4f, 0.09f).Tremolo(15, 0.7f).LowPass(900);
}
