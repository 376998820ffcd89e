using System.Globalization;
using System.Xml;

namespace Brondelix.Content.Figures;

/// What a figure needs to know of an SVG file: its size, and the joint about which it turns.
public record Drawing(Vector2 Size, Vector2 Pivot)
{
    public const string FarEnding = "-far";

    /// A limb on the far side is the near one's drawing, shaded, unless it has a file of its own.
    public static string FileOf(string art)
    {
        string file = Path.Combine(Folder, art + ".svg");
        return !File.Exists(file) && art.EndsWith(FarEnding) ? Path.Combine(Folder, art[..^FarEnding.Length] + ".svg") : file;
    }

    public static Drawing Read(string art)
    {
        using var file = XmlReader.Create(FileOf(art));
        file.MoveToContent();
        var box = Numbers(file.GetAttribute("viewBox"));
        var pivot = Numbers(file.GetAttribute("data-pivot") ?? "0 0");
        return new(new(box[2], box[3]), new(pivot[0], pivot[1]));
    }

    static float[] Numbers(string text) => [.. text.Split(' ').Select(n => float.Parse(n, CultureInfo.InvariantCulture))];

    static string Folder => folder ??= FindFolder();

    static string folder;

    static string FindFolder([System.Runtime.CompilerServices.CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here), "..", "art");
}
