using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Brondelix.Content;

/// Gives the drawings in `content/art/` by their path: `Art("orchard/things/lantern")`. The first word names the atlas;
/// every hero, form and creature has its own, because a figure is drawn from a single texture. Drawings in `creatures/common` are added to each creature's atlas.
public static class Drawings
{
    const string Playbills = "playbills";           // players rarely look at them, so they needn't stay on the graphics card

    [KeepOnReset] static readonly ConcurrentDictionary<string, Lazy<Atlas>> atlases = new();
    [KeepOnReset] static readonly ConcurrentDictionary<string, Lazy<Sprite>> alone = new();

    static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here);

    public static Sprite Art(string path)
    {
        int cut = FolderNameEnd(path);
        if (cut < 0 || !Directory.Exists(FullPathOf(path[..cut]))) throw new ContentException($"The drawing \"{path}\" is in no folder of content/art/");
        var atlas = AtlasOf(path[..cut]);
        return atlas.Find(path[(cut + 1)..]) is { } sprite ? sprite
            : throw new ContentException($"There is no drawing content/art/{path}.svg{Spelling.Hint(path, atlas.Sprites.Select(each => each.Name))}");
    }

    /// Returns the drawing on a small texture of its own, for what all levels keep in memory: with `Art`, they would keep its whole atlas.
    public static Sprite ArtAlone(string path) => alone.GetOrAdd(path, static path => new(() =>
    {
        var sprite = new Atlas(path, FullPathOf(path + ".svg")).Sprites.First();
        sprite.Name = path;
        return sprite;
    })).Value;

    // Returns where the folder's name ends in the path.
    static int FolderNameEnd(string path)
    {
        int cut = path.IndexOf('/');
        return path.StartsWith("heroes/") || path.StartsWith("forms/") || path.StartsWith("creatures/") ? path.IndexOf('/', cut + 1) : cut;
    }

    /// Returns the full path of a file or a folder among the drawings.
    public static string FullPathOf(string path)
    {
        Footprint.AddSource(Path.Combine(Folder(), FolderNameEnd(path) is > 0 and var cut ? path[..cut] : path));
        return Path.Combine(Folder(), path);
    }

    /// Whether the asset is a page of an atlas.
    public static bool IsAtlasPage(EngineObject asset) => asset is Texture page && atlases.Values.Any(atlas => atlas.Value.Pages.Contains(page));

    static Atlas AtlasOf(string name) => atlases.GetOrAdd(name, static name => new(() =>
    {
        var atlas = name.StartsWith("creatures/") ? new Atlas(name, FullPathOf(name), FullPathOf("creatures/common")) : new(name, FullPathOf(name));
        if (name == Playbills) atlas.Pages.ForEach(static page => page.isTransient = true);
        return atlas;
    })).Value;
}
