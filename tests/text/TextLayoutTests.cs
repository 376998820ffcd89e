public class TextLayoutTests : GameTest
{
    readonly Font font = TestFont.Make();
    readonly TextLayout layout = new();

    string LinesOf(string text)
    {
        var letters = layout.Letters.ToArray().Select(letter => char.ConvertFromUtf32(letter.Code)).ToArray();
        return string.Join('|', layout.Lines.ToArray().Select(line => string.Concat(letters.Skip(line.FirstLetter).Take(line.Count)).TrimEnd()));
    }

    [Theory]
    [InlineData("The old orchard", 8, "The old|orchard")]
    [InlineData("wide  gap", 5, "wide|gap")]                            // spaces at a line's end take no room
    [InlineData("well-known path", 6, "well-|known|path")]
    [InlineData(@"C:\Old Games\photo.png", 11, @"C:\Old|Games\|photo.png")]      // the path of a file breaks between its folders
    [InlineData("one\n\ntwo", 20, "one||two")]
    [InlineData("chrysanthemum", 5, "chrys|anthe|mum")]
    [InlineData("Съешь ещё булок", 9, "Съешь ещё|булок")]
    [InlineData("숲속으로 가자", 6, "숲속으로|가자")]                        // Korean words stay whole
    [InlineData("森の奥へ、行こう。", 8, "森の|奥へ、|行こう。")]                  // words stay whole, and no line begins with a comma
    [InlineData("冒险开始，走进森林", 8, "冒险开|始，|走进森林")]
    [InlineData("冒\u2060险开\u2060始，走\u2060进森\u2060林", 8, "冒险|开始，|走进森林")]    // invisible marks hold some letters together
    [InlineData("Que faire ? Rien", 9, "Que|faire ?|Rien")]                // a French question mark stays on the line of its word, although there is a space before it
    [InlineData("見つけたポスターはここに掛かっている", 20, "見つけたポスターは|ここに掛かっている")]
    [InlineData("空いているコントローラーがありません。", 30, "空いているコントローラーが|ありません。")]
    [InlineData("もう一回！今のは準備運動。", 14, "もう一回！|今のは|準備運動。")]       // の and は stay on the line of the word before them
    [InlineData("いま「森」へ", 6, "いま|「森」|へ")]                      // no line ends with an opening bracket
    [InlineData("へえー、そう", 6, "へ|えー、|そう")]
    [InlineData("price 5\u00a0coins", 10, "price|5\u00a0coins")]
    public void LinesBreakWhereTheLanguageAllowsIt(string text, float halves, string lines)
    {
        layout.LayOut(text, font, new(2), new(halves, 100));
        Assert.Equal(lines, LinesOf(text));
    }

    [Fact]
    public void LinesStandWhereTheyShould()
    {
        layout.LayOut("abcd ef", font, new(10, Alignment: TextAlignment.Right, Level: VerticalTextAlignment.Bottom, LineHeight: 1.2f), new(24, 50));
        var lines = layout.Lines;
        Assert.Equal((12f - 20, 12f - 10), (lines[0].Left, lines[1].Left));
        Assert.Equal(new Vector2(20, 24), layout.Extent);
        Assert.Equal(-25 + 24, lines[0].Top, 3);
        Assert.Equal(-25 + 6 - 2.5f, lines[1].Baseline, 3);             // letters stand in the middle of their line
        Assert.Equal((0, 5), (lines[0].FirstLetter, lines[1].FirstLetter));
        Assert.Equal(35, layout.PreferredWidth, 3);
    }

    [Fact]
    public void TextShrinksUntilItFits()
    {
        layout.LayOut("four words of text", font, new(20, SmallestSize: 5), new(60, 30));
        Assert.InRange(layout.Size, 9, 15);
        Assert.True(layout.Extent.X <= 60.1f && layout.Extent.Y <= 30.1f);
        float fitting = layout.Size;
        layout.LayOut("four words of text", font, new(fitting + 0.5f), new(60, 30));
        Assert.True(layout.Extent.Y > 30);

        layout.LayOut("far too much for such a small place", font, new(20, SmallestSize: 5), new(10, 5));
        Assert.Equal(5, layout.Size);
    }

    [Fact]
    public void NoWordIsLeftAloneOnTheLastLineOfACenteredText()
    {
        layout.LayOut("One finger moves a button, two", font, new(2, Alignment: TextAlignment.Center), new(27, 50));
        Assert.Equal("One finger moves|a button, two", LinesOf(""));
    }

    [Fact]
    public void TagsSetLineHeightAndLinks()
    {
        layout.LayOut("<line-height=150%>See <link=\"http://a\">the rules</link>, a < b", font, new(2), new(100, 10));
        Assert.Equal("See the rules, a < b", LinesOf(""));
        Assert.Equal(3, layout.Extent.Y, 3);
        Assert.Equal("http://a", layout.LinkAt(new(-50 + 4.5f, 4)));
        Assert.Null(layout.LinkAt(new(-50 + 3.5f, 4)));
        Assert.Null(layout.LinkAt(new(-50 + 13.5f, 4)));
        Assert.Null(layout.LinkAt(new(-50 + 4.5f, 0)));
    }

    [Fact]
    public void TheBuiltFontWritesAllLanguages()
    {
        var built = Brondelix.Content.Fonts.Make();
        foreach (var text in new[] { "Ångström, “naïve” cœur: ¿Qué?", "Съешь ещё этих мягких булок", "冒険のはじまり、森の奥へ", "모험의 시작, 숲속으로", "冒险开始，走进森林深处", "冒險開始，走進森林深處" })
            foreach (char letter in text)
            {
                int code = letter;
                Assert.True(built.Find(ref code).width > 0 && code == letter, $"no {letter}");
            }
        int grass = '草';
        Assert.Equal("noto-japanese.otf", built.faces[built.Find(ref grass).face].name);
        Font.Language = "Chinese (Simplified)";
        Assert.Equal("noto-chinese-simplified.otf", built.faces[built.Find(ref grass).face].name);
        int unknown = 0x1F600;
        built.Find(ref unknown);
        Assert.Equal('□', unknown);
    }
}
