namespace Brondelix.Content;

/// Derive from it anywhere in `content/`, and what `Add` puts into the pack is built into the game. There is no list to keep.
public abstract class ContentPart
{
    public abstract void Add(Pack pack);

    /// The batch in which this part is built when a scene is opened alone: see `SharedContent`.
    public virtual Batch Batch => Batch.Game;
}
