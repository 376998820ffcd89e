using System.Runtime.CompilerServices;

namespace Brondelix.Content;

/// Gives the drawings in `content/art/` by their path: `Art("orchard/things/lantern")`. The first word names the atlas;
/// every hero and creature has one of its own, as a figure is drawn from a single picture. What lies in `creatures/common` is on that of each creature.
public static class Drawings
{
    [Lasting] static readonly Dictionary<string, Atlas> atlases = new();

    static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here);

    public static Sprite Art(string path)
    {
        int cut = path.IndexOf('/');
        if (path.StartsWith("heroes/") || path.StartsWith("creatures/")) cut = path.IndexOf('/', cut + 1);
        if (cut < 0) throw new ArgumentException($"\"{path}\" has no folder");
        return AtlasOf(path[..cut]).Find(path[(cut + 1)..]) is { } sprite ? sprite : throw new FileNotFoundException($"There is no drawing content/art/{path}.svg");
    }

    /// A file that stands among the drawings.
    public static string FileOf(string path) => Path.Combine(Folder(), path);

    static Atlas AtlasOf(string name)
    {
        if (!atlases.TryGetValue(name, out var atlas)) atlases[name] = atlas = name.StartsWith("creatures/") ? new(name, FileOf(name), FileOf("creatures/common")) : new(name, FileOf(name));
        return atlas;
    }
}
