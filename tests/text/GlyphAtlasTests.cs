using Brondelix.Desktop;

public class GlyphAtlasTests : GameTest
{
    readonly FontFace face = Brondelix.Content.Fonts.Make().faces[1];

    [Fact]
    public void LettersLieWhereTheFontSays()
    {
        var atlas = new GlyphAtlas();
        Assert.True(atlas.TryFind(face, '口', 50, 0, out var plain));
        Assert.InRange(plain.Box.Width, 0.7f, 1);
        Assert.InRange(plain.Box.Center.Y, 0.3f, 0.45f);
        Assert.True(atlas.TryFind(face, '口', 50, 5, out var outlined));
        Assert.Equal(plain.Box.Width + 0.2f, outlined.Box.Width, 0.03f);
        Assert.False(atlas.TryFind(face, ' ', 50, 0, out _));
    }

    [Fact]
    public void AFullAtlasStartsAgain()
    {
        var atlas = new GlyphAtlas();
        atlas.TryFind(face, '口', 160, 0, out var first);
        for (int letter = 0x4E00; atlas.Revision == 0; letter++) atlas.TryFind(face, letter, 160, 8, out _);
        Assert.True(first.Page != null);                            // still there, as this frame's drawings may use it
        GameLoop.RunFrame(0.02);
        Assert.True(first.Page == null);
        Assert.True(atlas.TryFind(face, '口', 160, 0, out var again) && again.Page != null);
    }
}
