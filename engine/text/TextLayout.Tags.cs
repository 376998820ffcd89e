/*
 * Takes tags out of the text while Read goes through it. ReadTag moves past a tag and returns true
 * if its name is known and its value valid; otherwise it leaves the position alone, and Read
 * writes the bracket as a letter. Tags change the pen, the links or the stacks of colours and
 * scales, and MakeLetter copies the state in force into each letter.
 */
namespace Brondelix.Engine;

// The tags of rich text. Anything else in angle brackets is written as it is.
public sealed partial class TextLayout
{
    const float BoldWidth = 0.05f;          // share of the font size by which a bold letter is wider

    /// The style of the letters that follow.
    record struct Pen(float LineHeight, byte Link = 0, int BoldDepth = 0);

    readonly Stack<Color> colors = new();
    readonly Stack<float> scales = new();

    bool ReadTag(ReadOnlySpan<char> text, ref int at, ref Pen pen)
    {
        int length = text[at..].IndexOf('>');
        if (length < 0) return false;
        var tag = text.Slice(at + 1, length - 1);
        int equals = tag.IndexOf('=');
        bool isKnown = equals < 0 ? ReadPlainTag(tag, ref pen) : ReadValueTag(tag[..equals], tag[(equals + 1)..].Trim('"'), ref pen);
        if (isKnown) at += length + 1;
        return isKnown;
    }

    bool ReadPlainTag(ReadOnlySpan<char> name, ref Pen pen)
    {
        switch (name)
        {
            // Counts the depth, so that closing an inner bold tag leaves the outer one in force.
            case "b": pen.BoldDepth++; break;
            case "/b": pen.BoldDepth = Math.Max(0, pen.BoldDepth - 1); break;
            case "/link": pen.Link = 0; break;
            case "/color": colors.TryPop(out _); break;
            case "/size": scales.TryPop(out _); break;
            default: return false;
        }
        return true;
    }

    bool ReadValueTag(ReadOnlySpan<char> name, ReadOnlySpan<char> value, ref Pen pen)
    {
        bool isNumber = float.TryParse(value.TrimEnd('%'), System.Globalization.CultureInfo.InvariantCulture, out float number) && number > 0;
        switch (name)
        {
            case "link":
                // Link numbers start at 1 because 0 means no link; LinkAt takes the 1 off again.
                links.Add(value.ToString());
                pen.Link = (byte)links.Count;
                break;
            case "line-height" when isNumber: pen.LineHeight = number / 100; break;
            // At a text size of 32, 130% gives 1.3 and 40 gives 1.25. An inner size replaces the
            // outer one instead of multiplying it. LayOut must set the size before Read for this.
            case "size" when isNumber: scales.Push(number / (value.EndsWith('%') ? 100 : size)); break;
            case "color" when Color.TryHex(value, out var color): colors.Push(color); break;
            default: return false;
        }
        return true;
    }

    Letter MakeLetter(int code, Font font, Pen pen)
    {
        // Find gets the code by reference and may change it, so it must run before the code is
        // stored. A line break has no width.
        var (face, width) = code == '\n' ? default : font.Find(ref code);
        float scale = scales.TryPeek(out float set) ? set : 1;
        return new()
        {
            Code = code,
            Face = face,
            Width = (pen.BoldDepth > 0 ? width + BoldWidth : width) * scale,
            Scale = scale,
            IsBold = pen.BoldDepth > 0,
            Color = colors.TryPeek(out var color) ? color : null,
            Link = pen.Link,
            LineHeight = pen.LineHeight * font.LineHeight * scale,
        };
    }
}
