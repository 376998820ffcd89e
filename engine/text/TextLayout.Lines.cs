/*
 * Turns the text into letters, then divides them into lines. Read fills the letters once per
 * LayOut; BreakLines may then run many times over them, since it starts its lines and totals
 * afresh and leaves the letters as they are. Shrink repeats it with other sizes, BalanceLines with
 * other widths. The size must be set before, and PlaceLines comes last because it turns the line
 * widths from multiples of the font size into real units.
 */
using System.Text;

namespace Brondelix.Engine;

// Reading letters, and breaking them into lines. Widths are multiples of the font size here.
public sealed partial class TextLayout
{
    const float LeastLineShare = 0.4f;      // share of the width; in Japanese and Chinese, emptier lines don't end early just to keep a word whole

    bool splitsWord;                        // a word was too wide for a line of its own

    void Read(ReadOnlySpan<char> text, Font font, float lineHeight)
    {
        letterCount = 0;
        links.Clear();
        colors.Clear();
        scales.Clear();
        var pen = new Pen(lineHeight);
        for (int at = 0; at < text.Length;)
        {
            if (text[at] == '<' && ReadTag(text, ref at, ref pen)) continue;
            Rune.DecodeFromUtf16(text[at..], out var rune, out int used);
            at += used;
            if (rune.Value == '\r') continue;
            if (rune.Value == LineBreaks.WordJoiner)
            {
                if (letterCount > 0) letters[letterCount - 1].IsJoinedToNext = true;
                continue;
            }
            if (letterCount == letters.Length) Array.Resize(ref letters, letterCount * 2);
            letters[letterCount++] = MakeLetter(rune.Value, font, pen);
        }
    }

    void BreakLines(bool wraps, float room, Font font)
    {
        (lineCount, widestLine, totalHeight, unbrokenWidth, splitsWord) = (0, 0, 0, 0, false);
        // A room of 320 at size 32 gives 10 font sizes; the small extra absorbs rounding errors.
        float limit = wraps ? room / size + 0.001f : float.MaxValue;
        // Indexes of the line's first letter, of the last allowed break and of the last preferred
        // one. A break at or before start counts as none, so the two needn't be reset for a new
        // line.
        int start = 0, mayEnd = 0, endsWell = 0;
        float width = 0, paragraph = 0;
        for (int i = 0; i < letterCount; i++)
        {
            ref var letter = ref letters[i];
            if (letter.Code == '\n')
            {
                EndLine(start, i - start, font);
                (start, width, paragraph) = (i + 1, 0, 0);
                continue;
            }
            bool isSpace = LineBreaks.IsSpace(letter.Code);
            if (i > start && !letters[i - 1].IsJoinedToNext && LineBreaks.IsAllowed(letters[i - 1].Code, letter.Code))
            {
                mayEnd = i;
                if (width > LeastLineShare * limit && LineBreaks.IsPreferred(i > 1 ? letters[i - 2].Code : 0, letters[i - 1].Code, letter.Code)) endsWell = i;
            }
            // Spaces may hang over the edge. Requiring i > start leaves at least one letter on a
            // wrapped line, even if that letter is wider than the room.
            if (!isSpace && i > start && width + letter.Width > limit)
            {
                splitsWord |= mayEnd <= start;
                int next = endsWell > start ? endsWell : mayEnd > start ? mayEnd : i;
                EndLine(start, next - start, font);
                start = next;
                width = 0;
                for (int at = start; at < i; at++) width += letters[at].Width;
            }
            width += letter.Width;
            paragraph += letter.Width;
            if (!isSpace) unbrokenWidth = Math.Max(unbrokenWidth, paragraph);
        }
        EndLine(start, letterCount - start, font);
    }

    // Makes the lines about as long as each other, so that no word is left alone on the last one.
    void BalanceLines(float room, Font font)
    {
        int lines = lineCount;
        // Searches for the narrowest width that keeps the number of lines, between half the widest
        // line and the whole room. Six halvings leave 1/64 of that range.
        float tooNarrow = widestLine * size / 2, fits = room;
        for (int i = 0; i < 6; i++)
        {
            float between = (tooNarrow + fits) / 2;
            BreakLines(true, between, font);
            if (lineCount == lines && !splitsWord && widestLine * size <= between + 0.01f) fits = between;
            else tooNarrow = between;
        }
        // The last width tried may have failed, so the lines are made again with the best one.
        BreakLines(true, fits, font);
    }

    void EndLine(int first, int count, Font font)
    {
        float width = 0, used = 0, height = 0, scale = 0;
        for (int i = first; i < first + count; i++)
        {
            width += letters[i].Width;
            // Spaces at the end don't count, so they don't shift centred or right-aligned lines.
            if (!LineBreaks.IsSpace(letters[i].Code)) used = width;
            height = Math.Max(height, letters[i].LineHeight);
            scale = Math.Max(scale, letters[i].Scale);
        }
        // An empty line takes its height from the line break that ends it, or from the text's last
        // letter if nothing follows. An empty text uses the font's height.
        if (height == 0) height = letterCount > 0 ? letters[Math.Min(first, letterCount - 1)].LineHeight : font.LineHeight;
        if (lineCount == lines.Length) Array.Resize(ref lines, lineCount * 2);
        lines[lineCount++] = new() { FirstLetter = first, Count = count, Width = used, Height = height, Scale = count > 0 ? scale : 1 };
        widestLine = Math.Max(widestLine, used);
        totalHeight += height;
    }
}
