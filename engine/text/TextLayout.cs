namespace Brondelix.Engine;

/// A text laid out into lines. Positions are relative to the rectangle's centre, y up.
/// Text may contain the tags `<line-height=120%>`, `<b>`, `<color=#c23a56>`, `<size=130%>`, `<size=40>` and `<link=id>`.
/// All but the first need an end tag, such as `</b>`. Tags don't count as letters.
public sealed partial class TextLayout
{
    Letter[] letters = new Letter[32];
    TextLine[] lines = new TextLine[2];
    readonly List<string> links = new();
    int letterCount, lineCount;
    float size, widestLine, unbrokenWidth, totalHeight;
    Vector2 corner;                         // upper left of the text within its rectangle

    public ReadOnlySpan<TextLine> Lines => lines.AsSpan(0, lineCount);

    public ReadOnlySpan<Letter> Letters => letters.AsSpan(0, letterCount);

    /// The size of the letters: smaller than asked for when the text had to shrink.
    public float Size => size;

    /// Width and height of the laid-out text.
    public Vector2 Extent => new(widestLine * size, totalHeight * size);

    /// The width that the text would have if no line were wrapped.
    public float PreferredWidth => unbrokenWidth * size;

    public bool FitsOneLine => lineCount <= 1;

    /// Whether the whole text lies within its room, with no word split.
    public bool FitsRoom { get; private set; }

    public void LayOut(ReadOnlySpan<char> text, Font font, in TextStyle style, Vector2 room)
    {
        size = style.Size;
        Read(text, font, style.LineHeight);
        BreakLines(style.Wraps, room.X, font);
        if (style.SmallestSize > 0 && style.SmallestSize < style.Size && !Fits(room)) Shrink(style, room, font);
        if (style is { Wraps: true, Alignment: TextAlignment.Center } && lineCount > 1 && !splitsWord) BalanceLines(room.X, font);
        FitsRoom = Fits(room);
        PlaceLines(style, room, font);
    }

    // Finds the largest size that fits by halving the range of sizes seven times: the result is true to a hundredth of that range.
    void Shrink(in TextStyle style, Vector2 room, Font font)
    {
        float fits = style.SmallestSize, tooLarge = style.Size;
        for (int i = 0; i < 7; i++)
        {
            size = (fits + tooLarge) / 2;
            BreakLines(style.Wraps, room.X, font);
            if (Fits(room)) fits = size;
            else tooLarge = size;
        }
        size = fits;
        BreakLines(style.Wraps, room.X, font);
    }

    bool Fits(Vector2 room) => widestLine * size <= room.X + 0.01f && totalHeight * size <= room.Y + 0.01f && !splitsWord;

    void PlaceLines(in TextStyle style, Vector2 room, Font font)
    {
        float free = room.Y - totalHeight * size;
        corner = new(-room.X / 2, room.Y / 2 - free * style.Level switch { VerticalTextAlignment.Top => 0, VerticalTextAlignment.Middle => 0.5f, _ => 1 });
        float top = corner.Y;
        for (int i = 0; i < lineCount; i++)
        {
            ref var line = ref lines[i];
            float height = line.Height * size;
            line.Left = corner.X + (room.X - line.Width * size) * style.Alignment switch { TextAlignment.Left => 0, TextAlignment.Center => 0.5f, _ => 1 };
            line.Baseline = top - height / 2 - (font.ascent - font.descent) / 2 * size * line.Scale;
            line.Top = top;
            top -= height;
            float x = line.Left;
            for (int at = line.FirstLetter; at < line.FirstLetter + line.Count; at++)
            {
                letters[at].X = x;
                x += letters[at].Width * size;
            }
            line.Width *= size;
        }
    }

    /// The id of the link under a point of the rectangle, or null.
    public string? LinkAt(Vector2 point)
    {
        if (links.Count == 0) return null;
        foreach (ref readonly var line in Lines)
        {
            if (point.Y > line.Top || point.Y <= line.Top - line.Height * size) continue;
            for (int at = line.FirstLetter; at < line.FirstLetter + line.Count; at++)
                if (point.X >= letters[at].X && point.X < letters[at].X + letters[at].Width * size)
                    return letters[at].Link > 0 ? links[letters[at].Link - 1] : null;
        }
        return null;
    }
}

/// A letter in its place, on the baseline of its line.
public struct Letter
{
    public int Code;                        // code point
    public float Width;                     // as a multiple of the font size
    public float X;
    public float Scale;                     // 1 is the size of the text
    public Color? Color;                    // instead of the text's colour
    public bool IsBold;
    public byte Face;                       // the font file that draws it
    public byte Link;                       // 0 outside links
    internal float LineHeight;
    internal bool IsJoinedToNext;           // no line ends between this letter and the next
}

/// A line of a laid out text.
public struct TextLine
{
    public int FirstLetter, Count;          // index of its first letter, and how many it has
    public float Left, Width, Top, Baseline;
    internal float Height;                  // as a multiple of the font size
    internal float Scale;                   // of its largest letter
}
