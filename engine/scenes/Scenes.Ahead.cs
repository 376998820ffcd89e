namespace Brondelix.Engine;

// What can be done for a scene before it is loaded. A missing or damaged one is left for its load to report.
public static partial class Scenes
{
    /// Reads the templates and assets that the scene refers to, over the next frames.
    public static void ReadAhead(string name)
    {
        SlicedWork.Start(Steps(), new Operation());

        IEnumerator<float> Steps()
        {
            foreach (var (bundle, entry) in Needs(name))
            {
                var load = ContentLoad.Of(bundle, [entry]);
                while (load.Step()) yield return load.Progress;
            }
            foreach (float pause in TypesAhead.Prepare(Bundle.Known(Folder + name.ToLowerInvariant()).Header.Types, static () => false)) yield return pause;
        }
    }

    /// Compiles what reads and copies a scene out of content that may be built anew meanwhile: type by type, for as long as it is asked to go on.
    public static IEnumerable<Type> ReadersOf(string content, string name)
    {
        if (!Directory.Exists(content)) yield break;
        string bundles = Path.Combine(Editions.Newest(content), "AssetBundles"), scene = Path.Combine(bundles, Folder + name.ToLowerInvariant());
        if (!File.Exists(scene)) yield break;
        foreach (var file in Directory.GetFiles(bundles, "*", SearchOption.AllDirectories).OrderBy(file => file != scene))
        {
            Type[] types;
            try
            {
                using var stream = File.OpenRead(file);
                types = BundleHeader.Read(stream, file).Types;
            }
            catch (Exception error) when (error is BundleException or IOException or UnauthorizedAccessException) { continue; }
            foreach (var type in types)
            {
                TypeTable.Of(type).Prepare();
                yield return type;
            }
        }
    }

    /// Those of the scene's textures that are there already. Whoever holds them saves it from unpacking them again.
    public static List<Texture> LoadedTexturesOf(string name)
    {
        try { return [.. Needs(name).Where(need => need.entry.IsLoaded).Select(need => need.entry.Content![0]).OfType<Texture>()]; }
        catch (BundleException) { return []; }
    }

    static IEnumerable<(Bundle bundle, BundleEntry entry)> Needs(string name)
    {
        if (!Exists(name)) yield break;
        var home = Bundle.Known(Folder + name.ToLowerInvariant());
        var bundles = new Dictionary<string, Bundle> { [home.Path] = home };
        var links = new Queue<OutsideLink>(home.Header.Entries.Find(entry => entry.Kind == EntryKind.Scene)!.Links);
        var seen = new HashSet<BundleEntry>();
        while (links.TryDequeue(out var link))
        {
            if (!bundles.TryGetValue(link.Bundle, out var bundle)) bundles[link.Bundle] = bundle = Bundle.Known(link.Bundle);
            var entry = bundle.EntryOf(link);
            if (!seen.Add(entry)) continue;
            foreach (var further in entry.Links) links.Enqueue(further);
            yield return (bundle, entry);
        }
    }
}
