public class CanvasDrawingTests : GameTest
{
    /// Remembers what was drawn, and how.
    class Notes : Painter
    {
        public readonly List<(string name, float alpha, Vector3 place)> Drawn = new();
        public override void Draw(Mesh mesh, Material material, Texture texture, in Matrix4x4 place, Color color) =>
            Drawn.Add((texture.Name, color.A * Opacity, Vector3.Transform(mesh.Vertices[0], place)));
    }

    readonly Notes notes = new();
    readonly SceneObject root;

    public CanvasDrawingTests()
    {
        Painter.Current = notes;
        root = new("Canvas");
        root.Add<Canvas>();
    }

    static Image Picture(string name, Transform above)
    {
        var image = new SceneObject(name, above).Add<Image>();
        image.texture = new Texture(4, 4) { Name = name };
        return image;
    }

    string Drawn()
    {
        notes.Drawn.Clear();
        GameLoop.RunFrame(0.02);
        return string.Join(' ', notes.Drawn.Select(each => $"{each.name}{each.alpha:0.##}"));
    }

    [Fact]
    public void ChildrenAreDrawnInTheirOrderWithTheirGroups()
    {
        var back = Picture("back", root.Transform);
        var front = Picture("front", root.Transform);
        Picture("inside", back.Transform);
        back.Object.Add<CanvasGroup>().alpha = 0.5f;
        front.color = Color.White.WithAlpha(3);
        Assert.Equal("back0.5 inside0.5 front1", Drawn());
        front.Transform.SetAsFirstSibling();
        Assert.Equal("front1 back0.5 inside0.5", Drawn());
        back.Object.Active = false;
        front.Enabled = false;
        Assert.Equal("", Drawn());
    }

    [Fact]
    public void ACanvasWithinACanvasIsSortedByItself()
    {
        var above = new SceneObject("Above", root.Transform);
        above.Add<Canvas>().order = 1;
        Picture("top", above.Transform);
        Picture("under", root.Transform);
        root.Add<CanvasGroup>().alpha = 0.5f;
        Assert.Equal("under0.5 top0.5", Drawn());
    }

    [Fact]
    public void AnImageInTheWorldIsSeenByCameras()
    {
        var image = Picture("sign", null);
        image.Box.Size = new(10);
        Assert.Equal("", Drawn());
        new SceneObject("Camera").Add<Camera>().Transform.Position = new(0, 0, -100);
        Assert.Equal("sign1", Drawn());
        image.Transform.SetParent(root.Transform);
        Assert.Equal("sign1", Drawn());
    }

    [Fact]
    public void EffectsOnACanvasAreDrawnThereAndNowhereElse()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new(960, 540, -100);
        Picture("under", root.Transform);
        var sprite = new SceneObject("Sprite", root.Transform).Add<SpriteRenderer>();
        sprite.sprite = new() { texture = new Texture(1, 1) { Name = "sprite" }, rect = new(0, 0, 1, 1), mesh = new() };
        sprite.sprite.mesh.SetVertices([default]);
        sprite.Object.Add<CanvasGroup>().alpha = 0.5f;
        Picture("over", root.Transform);
        Assert.Equal("under1 sprite0.5 over1", Drawn());
        Assert.True(sprite.IsInView);
        sprite.Transform.SetParent(null);
        Assert.Equal("sprite1 under1 over1", Drawn());
    }

    [Theory]
    [InlineData(FillDirection.Right, 0.25f, 0.25f)]
    [InlineData(FillDirection.Down, 0.5f, 0.5f)]
    [InlineData(FillDirection.Clockwise, 0.25f, 0.25f)]
    [InlineData(FillDirection.Counterclockwise, 0.625f, 0.625f)]
    [InlineData(FillDirection.Clockwise, 1, 1)]
    public void AFilledImageCoversItsShare(FillDirection way, float amount, float share)
    {
        var mesh = new Mesh();
        FilledMesh.Make(mesh, new(0, 0, 10, 10), new(0, 0, 1, 1), amount, way, 90);
        float area = 0;
        for (int i = 0; i < mesh.IndexCount; i += 3)
        {
            Vector3 a = mesh.Vertices[mesh.Triangles[i]], b = mesh.Vertices[mesh.Triangles[i + 1]], c = mesh.Vertices[mesh.Triangles[i + 2]];
            area += MathF.Abs(Vector3.Cross(b - a, c - a).Z) / 2;
        }
        Assert.Equal(share * 100, area, 2);
    }

    [Fact]
    public void AShownCanvasAllocatesNothing()
    {
        Font.Standard = TestFont.Make();
        var row = new SceneObject("Row", root.Transform).Add<Row>();
        for (int i = 0; i < 5; i++) Picture("icon", row.Transform).kind = ImageKind.Filled;
        var text = new SceneObject("Text", row.Transform).Add<Text>();
        text.text = "Orchard";
        Painter.Current = new();
        GameLoop.RunFrames(5);
        Assert.Equal(0, Allocated.By(() =>
        {
            for (int i = 0; i < 20; i++)
            {
                row.gap = i;
                text.size = 20 + i;
                GameLoop.RunFrame(0.02);
            }
        }));
    }
}
