using System.Collections.Concurrent;

namespace Brondelix.Engine;

/// Texts, templates and assets that code asks for by name and type, wherever it runs.
public static class Resources
{
    internal const string Folder = "resources/";

    [Lasting] static readonly ConcurrentQueue<Asset> unused = new();

    static readonly HashSet<(string name, Type type)> hopeless = new();

    public static bool Exists(string name) => !string.IsNullOrEmpty(name) && Bundle.Exists(PathOf(name));

    /// Null when there is none of that name and type, or when it is damaged, which the log tells once.
    /// Both are remembered, so it may be asked for in every frame.
    public static T? Load<T>(string name) where T : EngineObject
    {
        if (hopeless.Contains((name, typeof(T)))) return null;
        BundleException? trouble = null;
        try
        {
            if (Find<T>(name) is var (bundle, entry)) return bundle.Get<T>(entry);
        }
        catch (BundleException error) when (Folders.HasContent) { trouble = error; }
        hopeless.Add((name, typeof(T)));
        if (trouble is not null) Log.Error(trouble.Message);
        return null;
    }

    /// For what the game can't go on without. Fails with a `BundleException`.
    public static T Need<T>(string name) where T : EngineObject =>
        Find<T>(name) is var (bundle, entry) ? bundle.Get<T>(entry) : throw BundleHeader.Missing(PathOf(name));

    public static Operation<T> LoadOverFrames<T>(string name) where T : EngineObject =>
        Find<T>(name) is var (bundle, entry) ? bundle.ReadOverFrames([entry], entries => (T)entries[0].Content![0]) : Operation<T>.Ended(null);

    /// Reads all that lies under these names over the next frames, for who will want it at once. What is missing or damaged is left for him to find.
    public static void ReadAhead(params string[] names)
    {
        SlicedWork.Start(Steps(), new Operation());

        IEnumerator<float> Steps()
        {
            foreach (string name in names.Where(Exists))
            {
                var bundle = Bundle.Known(PathOf(name));
                var load = ContentLoad.Of(bundle, bundle.Header.Entries.FindAll(static entry => entry.IsListed));
                while (load.Step()) yield return 0;
            }
        }
    }

    static string PathOf(string name) => Folder + name.Replace('\\', '/').ToLowerInvariant();

    static (Bundle, BundleEntry)? Find<T>(string name)
    {
        if (!Exists(name)) return null;
        var bundle = Bundle.Known(PathOf(name));
        return bundle.Find(name, typeof(T)) is { } entry ? (bundle, entry) : null;
    }

    /// Other content may hold what this one lacked.
    internal static void HopeAgain() => hopeless.Clear();

    /// Frees the assets that nothing refers to any more, wherever they came from. The system may get back the memory that is empty now.
    public static void FreeUnused(bool givesBack = false)
    {
        Bundle.WithoutHolding(() =>
        {
            if (givesBack) Collector.GiveBack();
            else Collector.Run();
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
