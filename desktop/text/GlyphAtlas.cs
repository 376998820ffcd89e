using SkiaSharp;

namespace Brondelix.Desktop;

/// Draws letters when they are first needed and keeps them in textures. When all of these are full, it clears them and starts again.
internal sealed class GlyphAtlas : Glyphs
{
    const int PageSize = 2048, MostPages = 3;
    const int Padding = 1;                      // clear pixels around each letter, so that none bleeds into another

    record struct Key(FontFace Face, int Letter, int Size, float OutlineWidth);

    readonly Dictionary<Key, Glyph> glyphs = new();
    readonly Dictionary<FontFace, SKTypeface> typefaces = new();
    readonly List<Texture> pages = new();
    int x, y, rowHeight;

    public override bool TryFind(FontFace face, int letter, int size, float outline, out Glyph glyph)
    {
        var key = new Key(face, letter, size, outline);
        if (!glyphs.TryGetValue(key, out glyph)) glyphs[key] = glyph = Draw(key);
        return glyph.Page != null;
    }

    Glyph Draw(Key key)
    {
        using var font = new SKFont(TypefaceOf(key.Face), key.Size) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None, Subpixel = true };
        using var shape = font.GetGlyphPath(font.GetGlyph(key.Letter));
        if (shape is null || shape.IsEmpty) return default;

        var bounds = shape.Bounds;
        float reach = key.OutlineWidth + Padding;
        int left = (int)MathF.Floor(bounds.Left - reach), top = (int)MathF.Floor(bounds.Top - reach);
        int width = (int)MathF.Ceiling(bounds.Right + reach) - left, height = (int)MathF.Ceiling(bounds.Bottom + reach) - top;
        var page = MakeRoom(width, height);
        page.Write(x, y, width, height, Paint(shape, key.OutlineWidth, left, top, width, height));

        var glyph = new Glyph
        {
            Page = page,
            Uv = new Rect(x, PageSize - y - height, width, height) * (1f / PageSize),
            Box = new Rect(left, -top - height, width, height) * (1f / key.Size),
        };
        x += width;
        rowHeight = Math.Max(rowHeight, height);
        return glyph;
    }

    static byte[] Paint(SKPath shape, float outline, int left, int top, int width, int height)
    {
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeWidth = outline * 2, StrokeJoin = SKStrokeJoin.Round };
        paint.Style = outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(-left, -top);
        canvas.DrawPath(shape, paint);
        canvas.Flush();
        return picture.Bytes;
    }

    Texture MakeRoom(int width, int height)
    {
        if (x + width > PageSize)
        {
            x = 0;
            y += rowHeight;
            rowHeight = 0;
        }
        if (pages.Count == 0 || y + height > PageSize) AddPage();
        return pages[^1];
    }

    // Texts that were laid out with the old pages use them until the end of the frame, and are laid out again in the next.
    void AddPage()
    {
        if (pages.Count == MostPages)
        {
            foreach (var page in pages) EngineObject.Destroy(page);
            pages.Clear();
            glyphs.Clear();
            Revision++;
        }
        pages.Add(new Texture(PageSize, PageSize, isWhite: true) { Name = "Letters" });
        (x, y, rowHeight) = (0, 0, 0);
    }

    SKTypeface TypefaceOf(FontFace face)
    {
        if (typefaces.TryGetValue(face, out var typeface)) return typeface;
        using var data = SKData.CreateCopy(face.fileBytes);
        return typefaces[face] = SKTypeface.FromData(data) ?? throw new InvalidDataException($"The font {face.name} can't be read");
    }
}
