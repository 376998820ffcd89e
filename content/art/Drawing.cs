using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Brondelix.Content;

/// One SVG file, painted. Its root element says how it is used:
/// `data-pivot="x y"`: the point it hangs on; `data-scale`: pixels for each unit of the drawing (1 if missing);
/// `data-repeat`: `"x"` repeats it sideways, `"y"` lets levels stack it, `"xy"` tiles it both ways (it then needs a texture of its own);
/// `data-border="left bottom right top"`: the widths of the borders that keep their size when the game stretches the drawing;
/// `data-cut="yes"`: its frame may cut it off, because it continues behind something or off screen;
/// `data-far="1"`: there is also a darker copy, NAME-far, for limbs on the far side of a body. A smaller number darkens the copy less.
sealed class Drawing : IDisposable
{
    /// Drawing units in one unit of the world. A hero is 300 drawing units high.
    public const float UnitsPerWorldUnit = 40;

    const int TransparentMargin = 8;        // empty pixels around each drawing: it shares a texture with others, whose colours would show at its edges when it is drawn small
    const byte VisibleAlpha = 24;           // 0 to 255: fainter pixels don't count when they lie outside the drawing's frame

    const string FarSuffix = "-far";

    public readonly string Name;
    public readonly Vector2 Pivot;          // pixels from the lower left
    public readonly Vector4 Border;         // pixels: left, bottom, right, top
    public readonly float Scale;
    public readonly int Width, Height;      // pixels without the padding
    public readonly bool IsTileable;
    public readonly bool IsSharedByWorlds;  // drawings that levels of other worlds show too
    public readonly bool IsEnlarged;        // painted small and stretched in the game: clouds and hills that repeat sideways
    public readonly bool IsCutOff;          // whether the frame cuts off parts of the drawing, and the file doesn't say that this is meant
    public readonly int Padding;            // pixels on each side
    public readonly SKBitmap Picture;       // with the padding

    /// Returns the drawings that a file holds.
    public static IEnumerable<(string name, string file)> In(string folder, string file)
    {
        string name = Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');
        yield return (name, file);
        if (ReadNumbers(File.ReadAllText(file), "data-far").Length > 0) yield return (name + FarSuffix, file);
    }

    public Drawing(string name, string file, string text)
    {
        Name = name;
        var box = ReadNumbers(text, "viewBox");
        if (box.Length != 4) throw new InvalidDataException($"{file}: the viewBox is missing");
        Scale = ReadNumbers(text, "data-scale") is [var scale] ? scale : 1;
        var pivot = ReadNumbers(text, "data-pivot") is [var x, var y] ? new Vector2(x, y) : new Vector2(box[2] / 2, box[3] / 2);
        Pivot = new Vector2(pivot.X - box[0], box[1] + box[3] - pivot.Y) * Scale;
        if (ReadNumbers(text, "data-border") is [var left, var bottom, var right, var top]) Border = new Vector4(left, bottom, right, top) * Scale;
        (Width, Height) = ((int)MathF.Ceiling(box[2] * Scale), (int)MathF.Ceiling(box[3] * Scale));
        IsTileable = text.Contains("data-repeat=\"xy\"");
        bool repeats = text.Contains("data-repeat=\"x\"");
        IsSharedByWorlds = text.Contains("data-borrowed");
        IsEnlarged = repeats && Scale <= 0.5f;
        Padding = IsTileable ? 0 : TransparentMargin;
        float shade = !name.EndsWith(FarSuffix) || file.EndsWith(FarSuffix + ".svg") ? 0 : ReadNumbers(text, "data-far")[0];
        if (Regex.Matches(text, "\\sd=\"([^\"]*)\"").Select(static path => path.Groups[1].Value).FirstOrDefault(static path => !IsPath(path)) is { } broken)
            throw new InvalidDataException($"{file}: the path \"{broken}\" can't be read");
        using var svg = new SKSvg();
        if (svg.FromSvg(text) is not { } drawing) throw new InvalidDataException($"{file} shows nothing");
        Picture = Paint(drawing, repeats, shade);
        bool mayBeCut = IsTileable || text.Contains("data-repeat=\"y\"") || text.Contains("data-cut=\"yes\"");
        IsCutOff = !mayBeCut && ExtendsBeyondFrame(drawing, repeats);
    }

    // The painter wouldn't complain about a path with a letter or number too few, but bend or shorten it.
    static bool IsPath(string text)
    {
        using var path = SKPath.ParseSvgPathData(text);
        return path is not null;
    }

    // Whether the drawing reaches beyond its frame. Drawings that repeat sideways may do so at the sides, where one copy joins the next.
    bool ExtendsBeyondFrame(SKPicture drawing, bool repeats)
    {
        using var whole = new SKBitmap(Picture.Info);
        using (var canvas = new SKCanvas(whole))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.ClipRect(SKRect.Create(Padding, Padding, Width, Height), SKClipOperation.Difference);         // paint only what lies outside the frame
            canvas.Translate(Padding, Padding);
            canvas.Scale(Scale);
            canvas.DrawPicture(drawing);
        }
        var pixels = whole.GetPixelSpan();
        int width = whole.Width, height = whole.Height, stride = whole.RowBytes, joined = repeats ? Padding : 0;
        for (int y = 0; y < height; y++)
            for (int x = joined; x < width - joined; x++)
                if (pixels[y * stride + x * 4 + 3] > VisibleAlpha) return true;
        return false;
    }

    SKBitmap Paint(SKPicture drawing, bool repeats, float shade)
    {
        var bitmap = new SKBitmap(new SKImageInfo(Width + 2 * Padding, Height + 2 * Padding, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var paint = new SKPaint { ColorFilter = shade > 0 ? SKColorFilter.CreateColorMatrix(ShadingMatrix(shade)) : null };
        if (!repeats) canvas.ClipRect(SKRect.Create(Padding, Padding, Width, Height));
        for (int i = repeats ? -1 : 0; i <= (repeats ? 1 : 0); i++)
        {
            canvas.Save();
            canvas.Translate(Padding + i * Width, Padding);
            canvas.Scale(Scale);
            canvas.DrawPicture(drawing, paint);
            canvas.Restore();
        }
        return bitmap;
    }

    // Darker and a little more violet: plain darkening turns orange to mud.
    static float[] ShadingMatrix(float share) =>
    [
        1 - 0.32f * share, 0, 0, 0, 0.05f * share,
        0, 1 - 0.32f * share, 0, 0, 0.01f * share,
        0, 0, 1 - 0.26f * share, 0, 0.09f * share,
        0, 0, 0, 1, 0,
    ];

    static float[] ReadNumbers(string text, string attribute)
    {
        var match = Regex.Match(text, $"<svg[^>]*\\b{attribute}=\"([^\"]*)\"");
        return match.Success
            ? Array.ConvertAll(match.Groups[1].Value.Split(' ', StringSplitOptions.RemoveEmptyEntries),
                n => float.Parse(n, CultureInfo.InvariantCulture))
            : [];
    }

    public void Dispose() => Picture.Dispose();
}
