public class TextTests : GameTest
{
    /// Glyphs that are all the same square, with or without an outline.
    class Squares : Glyphs
    {
        public readonly Texture Page = new(1, 1);
        public int LastSize;
        public override bool TryFind(FontFace face, int letter, int size, float outline, out Glyph glyph)
        {
            LastSize = size;
            glyph = new() { Page = Page, Box = new(0, 0, 0.5f, 0.5f) };
            return true;
        }
    }

    class LetterCounter : Painter
    {
        public int Letters;
        public Vector3 LowerLeft;
        public override void BeginFrame() => Letters = 0;
        public override void Draw(Mesh mesh, Material material, Texture texture, in Matrix4x4 place, Color color)
        {
            Letters += mesh.VertexCount / 4;
            LowerLeft = Vector3.Transform(mesh.Vertices[0], place);
        }
    }

    readonly LetterCounter painter = new();
    readonly Text text;

    public TextTests()
    {
        Glyphs.Current = new Squares();
        Painter.Current = painter;
        Font.Standard = TestFont.Make();
        new SceneObject("Camera").Add<Camera>().Transform.Position = new(0, 0, -100);
        text = new SceneObject("Text").Add<Text>();
        (text.text, text.size, text.outlineWidth) = ("one two", 2, 0);
    }

    [Fact]
    public void ATypedTextKeepsItsLines()
    {
        text.Box.Size = new(4, 10);
        text.shownLetters = 5;
        GameLoop.RunFrame(0.02);
        Assert.Equal(4, painter.Letters);                       // a space draws nothing
        Assert.Equal(4, text.Layout.Lines[1].FirstLetter);
        text.shownLetters = int.MaxValue;
        text.outlineWidth = 0.1f;
        GameLoop.RunFrame(0.02);
        Assert.Equal(12, painter.Letters);
    }

    [Fact]
    public void ATextWithoutARectangleIsCentredOnItsPlace()
    {
        text.Transform.Position = new(10, 0, 0);
        GameLoop.RunFrame(0.02);
        Assert.Equal(6.5f, painter.LowerLeft.X, 3);
        text.side = TextAlignment.Left;
        GameLoop.RunFrame(0.02);
        Assert.Equal(10, painter.LowerLeft.X, 3);
    }

    [Fact]
    public void ATextIsLaidOutAtOnceWhenAsked()
    {
        Assert.Equal(7, text.PreferredSize.X, 3);
        text.text = "one";
        Assert.Equal(3, text.PreferredSize.X, 3);
        text.text = null;
        Assert.Equal(0, text.PreferredSize.X);
    }

    // On a large screen or at a lower quality, cameras draw fewer pixels than the window has. Letters made for the window would look jagged there.
    [Fact]
    public void LettersAreAsFineAsThePictureThatTheyAreDrawnInto()
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        text.Transform.Parent = canvas.Transform;
        text.size = 30;
        GameLoop.RunFrame(0.02);
        int SizeAt(float scale)
        {
            Screen.RenderScale = scale;
            GameLoop.RunFrame(0.02);
            return ((Squares)Glyphs.Current).LastSize;
        }
        Assert.Equal((30, 30), (SizeAt(1), SizeAt(0.5f)));      // over the screen
        (canvas.camera, canvas.Kind) = (Scenes.FindFirst<Camera>(), CanvasKind.BeforeCamera);
        Assert.Equal((30, 15), (SizeAt(1), SizeAt(0.5f)));
    }
}
