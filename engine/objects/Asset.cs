namespace Brondelix.Engine;

/// Data that many objects share: parameter records, meshes, materials, clips. Loaded by name from a bundle.
public abstract class Asset : EngineObject
{
    /// Runs on the loaded or copied asset before anybody else sees it.
    public virtual void OnLoaded() { }

    /// The asset is gone: whoever keeps something for it, like the renderer, can let that go too.
    internal virtual void Freed() { }

    ~Asset() => Resources.FoundUnused(this);
}
