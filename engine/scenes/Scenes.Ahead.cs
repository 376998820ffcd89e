namespace Brondelix.Engine;

// Prepares scenes before they are loaded. If a scene is missing or damaged, loading it will report that.
public static partial class Scenes
{
    /// Reads the templates and assets that the scene refers to, over the next frames.
    public static void Preload(string name)
    {
        SlicedWork.Start(Steps(), new Operation());

        IEnumerator<float> Steps()
        {
            foreach (var (bundle, entry) in EntriesNeededBy(name))
            {
                var load = ContentLoad.Start(bundle, [entry]);
                while (load.Step()) yield return load.Progress;
            }
            foreach (float pause in TypeWarmup.Prepare(Bundle.GetWithoutOpening(Folder + name.ToLowerInvariant()).Header.Types, static () => false)) yield return pause;
        }
    }

    /// Compiles, on other threads, the code that reads and copies a scene. It does no harm if the content is being rebuilt at the same time.
    public static void PrepareReading(string content, string name)
    {
        if (!Directory.Exists(content)) return;
        string bundles = Path.Combine(ContentEditions.Newest(content), "AssetBundles"), scene = Path.Combine(bundles, Folder + name.ToLowerInvariant());
        if (!File.Exists(scene)) return;
        foreach (var file in Directory.GetFiles(bundles, "*", SearchOption.AllDirectories).OrderBy(file => file != scene))
            try
            {
                using var stream = File.OpenRead(file);
                foreach (var table in BundleHeader.Read(stream, file).Types.Select(TypeTable.Of).Where(static table => table.ClaimPreparation()))
                {
                    table.FindReusableValues();
                    Task.Run(table.Prepare);
                }
            }
            catch (Exception error) when (error is BundleException or IOException or UnauthorizedAccessException) { }       // the file is being written right now
    }

    /// The scene's textures that are already loaded. Hold on to them, and the scene needn't unpack them again.
    public static List<Texture> LoadedTexturesOf(string name)
    {
        try { return [.. EntriesNeededBy(name).Where(need => need.entry.IsLoaded).Select(need => need.entry.Content![0]).OfType<Texture>()]; }
        catch (BundleException) { return []; }
    }

    static IEnumerable<(Bundle bundle, BundleEntry entry)> EntriesNeededBy(string name)
    {
        if (!Exists(name)) yield break;
        var home = Bundle.GetWithoutOpening(Folder + name.ToLowerInvariant());
        var bundles = new Dictionary<string, Bundle> { [home.Path] = home };
        var links = new Queue<EntryLink>(home.Header.Entries.Find(entry => entry.Kind == EntryKind.Scene)!.Links);
        var seen = new HashSet<BundleEntry>();
        while (links.TryDequeue(out var link))
        {
            if (!bundles.TryGetValue(link.Bundle, out var bundle)) bundles[link.Bundle] = bundle = Bundle.GetWithoutOpening(link.Bundle);
            var entry = bundle.EntryOf(link);
            if (!seen.Add(entry)) continue;
            foreach (var further in entry.Links) links.Enqueue(further);
            yield return (bundle, entry);
        }
    }
}
