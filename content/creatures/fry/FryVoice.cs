namespace Brondelix.Content.Sounding;

/// High and short, because many fry squeak at once.
sealed class FryVoice() : CreatureVoice("fry", pitch: 820)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 0.7f, from, to, 0.3f, 0.04f);
}
