using System.Collections.Concurrent;
using System.Runtime;

namespace Brondelix.Engine;

/// A file with a scene, a set of templates or a set of assets. It is known by its path, such as "allfxs/dust", and only opened once.
public sealed class Bundle
{
    /// A file beside the bundles' folder. It notes what the bundles were built from, so that the builder can tell whether they are up to date.
    internal const string BuildStampFile = "stamp";

    static readonly Dictionary<string, Bundle> bundlesByPath = new();
    static readonly List<Bundle> opened = new();

    BundleHeader header;

    Bundle(BundleHeader header) => this.header = header;

    internal BundleHeader Header => header;

    /// The folder with the bundle files.
    public static string Root => System.IO.Path.Combine(Folders.Content, "AssetBundles");

    /// All bundles that are open now.
    public static IReadOnlyList<Bundle> Opened => opened;

    /// Such as "allfxs/dust": the folder for its type, then its name in lower case.
    public string Path => header.Path;

    /// The name of the scene in this bundle. Unlike `Path`, it keeps its capital letters. Empty for a set of templates or assets.
    public string SceneName => header.SceneName;

    public bool IsOpen { get; private set; }

    /// Turns a path into the form in which bundles are known, such as "allfxs/dust". Also accepts the full path of the file.
    static string ToBundlePath(string path)
    {
        if (System.IO.Path.IsPathRooted(path)) path = System.IO.Path.GetRelativePath(Root, path);
        return path.Replace('\\', '/').ToLowerInvariant();
    }

    static string FileOf(string path) => System.IO.Path.Combine(Root, path);

    public static bool Exists(string path) => File.Exists(FileOf(ToBundlePath(path)));

    /// Opens the bundle at once, or returns it if it is already open. Throws a `BundleException` if that fails.
    public static Bundle Load(string path)
    {
        var bundle = GetRefreshed(ToBundlePath(path));
        using var checks = bundle.Open(isUrgent: true);
        while (checks.MoveNext()) { }
        return bundle;
    }

    /// Opens the bundle over several frames. The operation reports any error.
    public static Operation<Bundle> LoadOverFrames(string path)
    {
        var operation = new Operation<Bundle>();
        return SlicedWork.Start(Steps(), operation);

        IEnumerator<float> Steps()
        {
            var bundle = GetRefreshed(ToBundlePath(path));
            using (var checks = bundle.Open(isUrgent: false))
                while (checks.MoveNext()) yield return checks.Current;
            yield return Operation.HeldProgress;
            operation.Result = bundle;
        }
    }

    // Returns the bundle for a path. If the content has been rebuilt since its header was read, the header is read again.
    static Bundle GetRefreshed(string path)
    {
        if (bundlesByPath.TryGetValue(path, out var bundle) && bundle.IsOpen) return bundle.Current();
        var header = ReadHeader(path);
        if (bundle is null) bundlesByPath.Add(path, bundle = new(header));
        else if (bundle.header.Sum != header.Sum) bundle.header = header;
        return bundle;
    }

    /// Returns a bundle that another bundle refers to. The returned bundle may be open or closed.
    internal static Bundle GetWithoutOpening(string path) => bundlesByPath.TryGetValue(path, out var bundle) ? bundle.Current() : GetRefreshed(path);

    // Reads the header again if the bundle's file has been replaced while the game is running.
    Bundle Current()
    {
        try
        {
            using var file = new FileStream(FileOf(Path), FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, bufferSize: 0);
            if (!header.IsStillIn(file)) header = ReadHeader(Path);
        }
        catch (Exception error) when (error is BundleException or IOException or UnauthorizedAccessException) { }      // what was read before stays valid; reading more will report the error
        return this;
    }

    static BundleHeader ReadHeader(string path)
    {
        try
        {
            using var file = File.OpenRead(FileOf(path));
            return BundleHeader.Read(file, path);
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException or UnauthorizedAccessException)
        {
            throw BundleHeader.Missing(path);
        }
        catch (Exception error) when (error is IOException or ArgumentException or IndexOutOfRangeException)
        {
            throw BundleHeader.Damaged(path, "can't be read");
        }
    }

    /// Deletes the builder's stamp, so that the next build compares every byte: a damaged file may still have the right size and time.
    internal static void DeleteBuildStamp()
    {
        if (!Folders.HasContent) return;            // a tool has only looked at the file, and no content folder is in use
        try { File.Delete(System.IO.Path.Combine(Folders.Content, BuildStampFile)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }      // installed games may not be allowed to delete the stamp, but have no builder that reads it
    }

    // All data is checked before anything relies on it.
    IEnumerator<float> Open(bool isUrgent)
    {
        if (IsOpen) yield break;
        var entries = header.Entries;
        foreach (float pause in SlicedWork.InBackground(() => entries.ForEach(entry => Read(entry)), () => isUrgent)) yield return pause;
        if (IsOpen) yield break;            // opened in the meantime by code that couldn't wait
        IsOpen = true;
        opened.Add(this);
    }

    /// For tests, which read the same files over and over: keeps all data in memory until the process ends.
    internal static bool CachesReads { get; set; }

    [KeepOnReset] static readonly ConcurrentDictionary<(string file, long position), byte[]> cache = new();

    internal byte[] Read(BundleEntry entry) => CachesReads ? cache.GetOrAdd((FileOf(Path), entry.Position), _ => ReadFile(entry)) : ReadFile(entry);

    byte[] ReadFile(BundleEntry entry)
    {
        var data = new byte[entry.Length];
        try
        {
            using var file = File.OpenHandle(FileOf(Path));
            if (RandomAccess.Read(file, data, entry.Position) == data.Length && Checksum.Of(data) == entry.Sum) return data;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        ReadHeader(Path);                   // throws a more exact error if the header is to blame
        throw BundleHeader.Damaged(Path, "is damaged");
    }

    internal BundleEntry EntryOf(EntryLink link) =>
        link.EntryIndex < header.Entries.Count && header.Entries[link.EntryIndex] is { } entry && entry.Name == link.Name ? entry
        : throw BundleHeader.Damaged(Path, $"no longer holds \"{link.Name}\", which another file needs");

    BundleEntry? Find<T>(string name)
    {
        if (!IsOpen) throw new InvalidOperationException($"The bundle {Path} is closed");
        return Current().Find(name, typeof(T));
    }

    internal BundleEntry? Find(string name, Type type) =>
        header.Entries.Find(entry => entry.IsFindableByName && type.IsAssignableFrom(entry.Type) && entry.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// Returns a template or an asset by name, or null if there is none of that type.
    public T? Get<T>(string name) where T : EngineObject => Find<T>(name) is { } entry ? Get<T>(entry) : null;

    internal T Get<T>(BundleEntry entry) where T : EngineObject
    {
        if (entry.Load is not null || !entry.IsLoaded) ContentLoad.Start(this, [entry]).Finish();
        return (T)entry.Content![0];
    }

    /// Returns all templates or assets of a type, in the order in which they were added.
    public T[] GetAll<T>() where T : EngineObject
    {
        var entries = EntriesOf<T>();
        ContentLoad.Start(this, entries).Finish();
        return ContentOf<T>(entries);
    }

    List<BundleEntry> EntriesOf<T>()
    {
        if (!IsOpen) throw new InvalidOperationException($"The bundle {Path} is closed");
        return Current().header.Entries.FindAll(entry => entry.IsFindableByName && typeof(T).IsAssignableFrom(entry.Type));
    }

    static T[] ContentOf<T>(List<BundleEntry> entries) where T : EngineObject => entries.ConvertAll(entry => (T)entry.Content![0]).ToArray();

    public Operation<T> GetOverFrames<T>(string name) where T : EngineObject
    {
        var entry = Find<T>(name);
        return entry is null ? Operation<T>.FromResult(null) : ReadOverFrames<T>([entry], entries => (T)entries[0].Content![0]);
    }

    public Operation<T[]> GetAllOverFrames<T>() where T : EngineObject => ReadOverFrames(EntriesOf<T>(), ContentOf<T>);

    internal Operation<R> ReadOverFrames<R>(List<BundleEntry> entries, Func<List<BundleEntry>, R> result) where R : class
    {
        var operation = new Operation<R>();
        return SlicedWork.Start(Steps(), operation);

        IEnumerator<float> Steps()
        {
            var load = ContentLoad.Start(this, entries);
            while (load.Step()) yield return load.Progress;
            yield return Operation.HeldProgress;
            operation.Result = result(entries);
        }
    }

    /// Closes the bundle. Content that was read from it stays in memory, unless `withAssets` is set.
    public void Close(bool withAssets = false)
    {
        if (!IsOpen) return;
        IsOpen = false;
        opened.Remove(this);
        if (!withAssets) return;
        foreach (var entry in header.Entries)
        {
            entry.Load?.Finish();
            if (entry.IsLoaded) EngineObject.DestroyNow(entry.Content![0]);
            entry.Content = null;
        }
    }

    /// Makes all bundles let go of their content while the action runs, so that unused content can be freed. Afterwards they keep what is left.
    internal static void ReleaseContentDuring(Action action)
    {
        var held = new List<(BundleEntry, DependentHandle)>();
        foreach (var bundle in bundlesByPath.Values)
            foreach (var entry in bundle.header.Entries)
                if (entry.Content is { } content)
                {
                    held.Add((entry, new(content[0], content)));
                    entry.Content = null;
                }
        action();
        foreach (var (entry, handle) in held)
        {
            entry.Content = (EngineObject[]?)handle.Dependent;
            handle.Dispose();
        }
    }
}

/// A bundle is missing, damaged or built for other code. The message says what to do.
public sealed class BundleException(string message) : Exception(message);
