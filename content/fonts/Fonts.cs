using System.Buffers.Binary;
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

    /// The font for all texts; their layout is computed with it during the build, too.
    public static Font Standard => standard.Value;

    public override void Add(Pack pack) => pack.AddResource(Font.ResourceName, Standard);

    public static Font Make() => new()
    {
        Name = "Standard",
        faces = Array.ConvertAll(files, static each => Face(each.name, each.language)),
    };

    /// Returns the letters in a text that are missing from all font files: players would see boxes in their place.
    public static string MissingLetters(string text) =>
        new([.. text.Distinct().Where(static letter => letter > '~' && !all.Value.Any(face => face.ContainsGlyph(letter)))]);

    static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here);

    static FontFace Face(string name, string language)
    {
        var file = File.ReadAllBytes(Path.Combine(Folder(), name));
        using var data = SKData.CreateCopy(file);
        using var typeface = SKTypeface.FromData(data);
        using var font = new SKFont(typeface);
        var widths = WidthsIn(typeface);
        int[] letters = [.. Enumerable.Range(' ', char.MaxValue + 1 - ' ').Where(font.ContainsGlyph)];
        return new() { name = name, language = language, fileBytes = file, letters = letters, widths = Array.ConvertAll(letters, letter => widths(font.GetGlyph(letter))) };
    }

    // The width of each glyph, in thousandths of the font's size. It is read from a table, because `SKFont` would draw every glyph to measure it.
    static Func<int, ushort> WidthsIn(SKTypeface typeface)
    {
        byte[] widths = typeface.GetTableData(0x686d7478), header = typeface.GetTableData(0x68686561);          // "hmtx", "hhea"
        int last = BinaryPrimitives.ReadUInt16BigEndian(header.AsSpan(34)) - 1;                                 // all later glyphs are as wide as this one
        return glyph => (ushort)MathF.Round(BinaryPrimitives.ReadUInt16BigEndian(widths.AsSpan(4 * Math.Min(glyph, last))) * 1000f / typeface.UnitsPerEm);
    }
}
