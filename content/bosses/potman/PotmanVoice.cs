namespace Brondelix.Content.Sounding;

/// Somebody small who speaks through six pots.
sealed class PotmanVoice() : CreatureVoice("potman", pitch: 86)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1).Warm(5).Quiver(7, 0.25f).Band(from * 3, to * 3, 1.4f);
}
