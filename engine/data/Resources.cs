using System.Collections.Concurrent;

namespace Brondelix.Engine;

/// Texts, templates and assets that any code can load by name and type.
public static class Resources
{
    internal const string Folder = "resources/";

    [KeepOnReset] static readonly ConcurrentQueue<Asset> unused = new();

    static readonly HashSet<(string name, Type type)> missing = new();

    public static bool Exists(string name) => !string.IsNullOrEmpty(name) && Bundle.Exists(PathOf(name));

    /// Returns null if there is no resource of this name and type, or if the resource is damaged. Damage is logged once.
    /// If the result is null, that is remembered, so code may ask again in every frame.
    public static T? Load<T>(string name) where T : EngineObject
    {
        if (missing.Contains((name, typeof(T)))) return null;
        BundleException? trouble = null;
        try
        {
            if (Find<T>(name) is var (bundle, entry)) return bundle.Get<T>(entry);
        }
        catch (BundleException error) when (Folders.HasContent) { trouble = error; }
        missing.Add((name, typeof(T)));
        if (trouble is not null) Log.Error(trouble.Message);
        return null;
    }

    /// For things that the game can't run without. Throws a `BundleException` if they are missing or damaged.
    public static T LoadRequired<T>(string name) where T : EngineObject =>
        Find<T>(name) is var (bundle, entry) ? bundle.Get<T>(entry) : throw BundleHeader.Missing(PathOf(name));

    public static Operation<T> LoadOverFrames<T>(string name) where T : EngineObject =>
        Find<T>(name) is var (bundle, entry) ? bundle.ReadOverFrames([entry], entries => (T)entries[0].Content![0]) : Operation<T>.FromResult(null);

    /// Reads everything under these names over the next frames, for code that will soon need it. Errors are reported only when that code loads it.
    public static void Preload(params string[] names)
    {
        SlicedWork.Start(Steps(), new Operation());

        IEnumerator<float> Steps()
        {
            foreach (string name in names.Where(Exists))
            {
                var bundle = Bundle.GetWithoutOpening(PathOf(name));
                var load = ContentLoad.Start(bundle, bundle.Header.Entries.FindAll(static entry => entry.IsFindableByName));
                while (load.Step()) yield return 0;
            }
        }
    }

    static string PathOf(string name) => Folder + name.Replace('\\', '/').ToLowerInvariant();

    static (Bundle, BundleEntry)? Find<T>(string name)
    {
        if (!Exists(name)) return null;
        var bundle = Bundle.GetWithoutOpening(PathOf(name));
        return bundle.Find(name, typeof(T)) is { } entry ? (bundle, entry) : null;
    }

    /// Forgets what was missing, as new content may have it.
    internal static void ForgetMissing() => missing.Clear();

    /// Frees all assets that nothing refers to any more. Can also return the free memory to the system.
    public static void FreeUnused(bool givesBack = false)
    {
        Bundle.ReleaseContentDuring(() =>
        {
            if (givesBack) GarbageCollector.RunAndTrim();
            else GarbageCollector.Run();
            GC.WaitForPendingFinalizers();
        });
        DestroyUnused();
    }

    /// Called when the garbage collector finds an asset that nothing refers to: at any time, on a thread of its own.
    internal static void AddUnused(Asset asset) => unused.Enqueue(asset);

    internal static void DestroyUnused()
    {
        while (unused.TryDequeue(out var asset)) EngineObject.DestroyNow(asset);
    }
}
