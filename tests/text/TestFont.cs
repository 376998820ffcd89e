/// Chinese and Japanese letters are as wide as the font size, and so are dashes and curly quotes. All other letters are half as wide.
/// A line is as high as the font size.
static class TestFont
{
    public static Font Make()
    {
        var letters = Enumerable.Range(' ', 0xFFFF - ' ').ToArray();
        var widths = letters.Select(letter => (ushort)(letter < 0x2000 || letter is >= 0xAC00 and < 0xD7A4 ? 500 : 1000)).ToArray();
        return new() { ascent = 0.75f, descent = 0.25f, faces = [new() { letters = letters, widths = widths }] };
    }
}
