public class RichTextTests : GameTest
{
    readonly Text text = new SceneObject().Add<Text>();

    public RichTextTests() => (text.font, text.size, text.Box.Size) = (TestFont.Make(), 20, new(55, 100));

    [Fact]
    public void Tags_nest_and_anything_else_is_shown_as_text()
    {
        (text.wraps, text.text) = (false, "<color=#ff0000>a<size=200%><color=#0000ff>b</color>c</size></color><b><size=10>d</size></b><color=x>");
        var letters = text.Layout.Letters.ToArray();
        Assert.Equal([Color.Red, Color.Blue, Color.Red, null], letters[..4].Select(letter => letter.Color));
        Assert.Equal([1, 2, 2, 0.5f], letters[..4].Select(letter => letter.Scale));
        Assert.Equal((13, true, false), (letters.Length, letters[3].IsBold, letters[4].IsBold));
        Assert.Equal((20, 40, true), (letters[2].X - letters[1].X, text.Layout.Extent.Y, text.Layout.FitsOneLine));
    }

    [Fact]
    public void Typing_can_hurry_pause_and_finish_and_its_lines_never_jump()
    {
        var (typewriter, heard) = (text.Object.Add<Typewriter>(), "");
        typewriter.Stepped += letters => heard += letters;
        typewriter.Completed += () => heard += ".";
        typewriter.Type("<b>ab</b> cde", 0.02f);
        GameLoop.RunFrames(2);
        Assert.Equal((2, 3), (text.shownLetters, text.Layout.Lines[1].FirstLetter));
        typewriter.Pause();
        GameLoop.RunFrames(5);
        typewriter.lettersPerStep = 3;
        typewriter.Resume();
        GameLoop.RunFrames(5);
        Assert.Equal("1131.", heard);
        typewriter.Type("again", 1);
        typewriter.Finish();
        typewriter.Finish();
        Assert.Equal(("1131..", false), (heard, typewriter.IsTyping));
    }
}
