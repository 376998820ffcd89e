using SkiaSharp;

namespace Brondelix.Content;

/// Pictures in `content/art/prints/`: those of levels, 480 by 270 pixels and named after the scene, and larger ones for cutscenes.
static class LevelPictures
{
    [KeepOnReset] static readonly Dictionary<string, Texture> prints = new();

    /// Returns the scene's picture, or that of `otherwise` if it has none.
    public static Texture Of(string scene, string otherwise)
    {
        string name = File.Exists(FileOf(scene)) ? scene : otherwise;
        if (prints.TryGetValue(name, out var known)) return known;
        byte[] file = File.ReadAllBytes(FileOf(name));
        var size = SKBitmap.DecodeBounds(file);
        return prints[name] = new(size.Width, size.Height, file) { Name = "Print of " + name, hasMipmaps = true };
    }

    /// Returns the picture with this name, which must exist.
    public static Texture Of(string name) => Of(name, name);

    static string FileOf(string scene) => Drawings.FullPathOf($"prints/{scene}.webp");
}
