using SkiaSharp;

namespace Brondelix.Content;

/// Pictures taken in the levels: `content/art/prints/`, 480 by 270, by the name of the scene.
static class Prints
{
    [Lasting] static readonly Dictionary<string, Texture> prints = new();

    /// A level that has none shows another's.
    public static Texture Of(string scene, string otherwise)
    {
        string name = File.Exists(FileOf(scene)) ? scene : otherwise;
        if (prints.TryGetValue(name, out var known)) return known;
        byte[] file = File.ReadAllBytes(FileOf(name));
        var size = SKBitmap.DecodeBounds(file);
        return prints[name] = new(size.Width, size.Height, file) { Name = "Print of " + name, mipmaps = true };
    }

    /// One that is there for certain.
    public static Texture Of(string name) => Of(name, name);

    static string FileOf(string scene) => Drawings.FileOf($"prints/{scene}.webp");
}
