namespace Brondelix.Content.Sounding;

/// Sounds that belong together. Derive from it anywhere in `content/`, and they are heard.
abstract class SoundBook
{
    public abstract IEnumerable<Effect> Effects { get; }
}
