namespace Brondelix.Engine;

/// Data that many objects share: parameter records, meshes, materials, clips. Loaded by name from a bundle.
public abstract class Asset : EngineObject
{
    /// Called on a loaded or copied asset before anything else uses it.
    public virtual void OnLoaded() { }

    /// Called when the asset is destroyed, to free whatever is kept for it, for example on the graphics card.
    internal virtual void OnFreed() { }

    ~Asset() => Resources.AddUnused(this);
}
