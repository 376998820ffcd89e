namespace Brondelix.Content;

/// Derive from it anywhere in `content/`, and what `Add` puts into the pack is built into the game. There is no list to keep.
public abstract class ContentPart
{
    public abstract void Add(Pack pack);

    /// Where scenes that are opened alone find it.
    public virtual Batch Batch => Batch.Game;
}
