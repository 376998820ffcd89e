/// Latin and Korean letters are half as wide as the font size. All others are as wide as the font size. The height of a line is the font size, too.
static class TestFont
{
    public static Font Make()
    {
        var letters = Enumerable.Range(' ', 0xFFFF - ' ').ToArray();
        var widths = letters.Select(letter => (ushort)(letter < 0x2000 || letter is >= 0xAC00 and < 0xD7A4 ? 500 : 1000)).ToArray();
        return new() { ascent = 0.75f, descent = 0.25f, faces = [new() { letters = letters, widths = widths }] };
    }
}
