namespace Brondelix.Content.Sounding;

/// Sounds that belong together. Derive from this class anywhere in `content/`, and they are in the game.
abstract class SoundBook
{
    public abstract IEnumerable<Effect> Effects { get; }
}
