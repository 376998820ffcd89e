using System.Collections.Concurrent;

namespace Brondelix.Engine;

/// Texts, templates and assets that code asks for by name and type, wherever it runs.
public static class Resources
{
    internal const string Folder = "resources/";

    [Lasting] static readonly ConcurrentQueue<Asset> unused = new();

    /// Null when there is none of that name and type.
    public static T? Load<T>(string name) where T : EngineObject =>
        Find<T>(name) is var (bundle, entry) ? bundle.Get<T>(entry) : null;

    public static Operation<T> LoadOverFrames<T>(string name) where T : EngineObject =>
        Find<T>(name) is var (bundle, entry) ? bundle.ReadOverFrames([entry], entries => (T)entries[0].Content![0]) : Operation<T>.Ended(null);

    static (Bundle, BundleEntry)? Find<T>(string name)
    {
        if (string.IsNullOrEmpty(name) || !Bundle.Exists(Folder + name)) return null;
        var bundle = Bundle.Known(Folder + name.Replace('\\', '/').ToLowerInvariant());
        return bundle.Find(name, typeof(T)) is { } entry ? (bundle, entry) : null;
    }

    /// Frees the assets that nothing refers to any more, wherever they came from.
    public static void FreeUnused()
    {
        Bundle.WithoutHolding(static () =>
        {
            Collector.Run();
            GC.WaitForPendingFinalizers();
        });
        LetGo();
    }

    /// The collector found an asset that nothing refers to. It may do so at any time and on a thread of its own.
    internal static void FoundUnused(Asset asset) => unused.Enqueue(asset);

    internal static void LetGo()
    {
        while (unused.TryDequeue(out var asset)) EngineObject.DestroyNow(asset);
    }
}
