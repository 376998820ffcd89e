namespace Brondelix.Engine;

/// For components, assets and plain records that prepare their data before storing or after loading. Copying calls neither method.
public interface IStoreHooks
{
    /// Called just before the content builder writes this object.
    void BeforeStoring();

    /// Called after this object has been read from a bundle, before anything wakes.
    void AfterLoading();
}
