namespace Brondelix.Engine;

/// For components, assets and plain records that tidy up their data around storing. Copying calls neither.
public interface IStoreHooks
{
    /// The content builder is about to write it.
    void BeforeStoring();

    /// It was read from a bundle; nothing has woken yet.
    void AfterLoading();
}
