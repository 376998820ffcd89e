using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Brondelix.Content;

/// The font of the game: round and friendly for Latin and Cyrillic, plain and heavy for the languages of Asia.
public class Fonts : ContentPart
{
    static readonly Lazy<SKFont[]> all =
        new(static () => [.. Directory.GetFiles(Folder(), "*.?tf").Select(static file => new SKFont(SKTypeface.FromFile(file)))]);

    static readonly (string name, string language)[] files =
    [
        ("nunito.ttf", ""), ("noto-japanese.otf", "Japanese"), ("noto-korean.otf", "Korean"),
        ("noto-chinese-simplified.otf", "Chinese (Simplified)"), ("noto-chinese-traditional.otf", "Chinese (Traditional)"),
    ];

    static readonly Lazy<Font> standard = new(Make);

    /// The one that texts are laid out with while they are built, too.
    public static Font Standard => standard.Value;

    public override void Add(Pack pack) => pack.Resource(Font.ResourceName, Standard);

    public static Font Make() => new()
    {
        Name = "Standard",
        faces = [.. files.AsParallel().AsOrdered().Select(static each => Face(each.name, each.language))],
    };

    /// The letters of a text that no face has: players would see boxes in their place.
    public static string MissingOf(string text) =>
        new([.. text.Distinct().Where(static letter => letter > '~' && !all.Value.Any(face => face.ContainsGlyph(letter)))]);

    static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here);

    static FontFace Face(string name, string language)
    {
        var file = File.ReadAllBytes(Path.Combine(Folder(), name));
        using var data = SKData.CreateCopy(file);
        using var typeface = SKTypeface.FromData(data);
        using var font = new SKFont(typeface, 1000);
        var letters = new List<int>();
        var widths = new List<ushort>();
        for (int letter = ' '; letter <= char.MaxValue; letter++)
        {
            ushort glyph = font.GetGlyph(letter);
            if (glyph == 0) continue;
            letters.Add(letter);
            widths.Add((ushort)MathF.Round(font.GetGlyphWidths([glyph])[0]));
        }
        return new() { name = name, language = language, file = file, letters = letters.ToArray(), widths = widths.ToArray() };
    }
}
