public class CanvasTests : GameTest
{
    readonly SceneObject root;
    readonly Canvas canvas;

    public CanvasTests()
    {
        root = new("Canvas");
        canvas = root.Add<Canvas>();
        root.Add<CanvasScaler>().referenceSize = new(960, 540);         // half of the screen
        canvas.FitToView();
    }

    CanvasRect Child(string name, Transform above) => new SceneObject(name, above).Add<CanvasRect>();

    [Fact]
    public void RectanglesFollowTheScreenAndEachOther()
    {
        var panel = Child("Panel", root.Transform).FillParent(10);
        var corner = Child("Corner", panel.Transform).AnchorAt(1, 1, new(-5, -5));
        corner.Size = new(40, 20);
        Assert.Equal(new Vector2(940, 520), panel.Size);
        Assert.Equal(new Vector3(1920 - 30, 1080 - 30, 0), corner.Transform.Position);
        panel.AnchorAt(0, 0).Size = new(200, 100);
        Assert.Equal(new Vector3(390, 190, 0), corner.Transform.Position);
        panel.FillParent(10);

        Screen.Width = 1000;
        GameLoop.RunFrame(0.02);
        Assert.Equal(new Vector2(1000, 1080) / canvas.Scale, canvas.Box.Size);
        Assert.Equal(MathF.Sqrt(1000 / 960f * 2), canvas.Scale, 3);
        Assert.Equal(1000 - 15 * canvas.Scale, corner.Transform.Position.X, 2);
        Assert.Equal(new Vector2(40, 20), corner.Size);
    }

    [Fact]
    public void MovingTheTransformMovesTheRectangle()
    {
        var box = Child("Box", root.Transform).AnchorAt(0, 0, new(10, 10));
        box.Transform.LocalPosition += new Vector3(5, 0, 0);
        Assert.Equal(new Vector2(15, 10), box.AnchoredPosition);
        Screen.Width = 2000;
        GameLoop.RunFrame(0.02);
        Assert.Equal(new Vector2(15, 10), box.AnchoredPosition);
        Assert.Equal(-canvas.Box.Width / 2 + 15, box.LocalPosition.X, 3);

        var panel = Child("Panel", root.Transform);
        var before = box.Transform.Position;
        box.Transform.SetParent(panel.Transform);
        GameLoop.RunFrame(0.02);
        Assert.Equal(before, box.Transform.Position, (a, b) => (a - b).Length() < 0.01f);
    }

    [Fact]
    public void ACopyHangsWhereItsTemplateSays()
    {
        var template = SceneObject.Template("Badge");
        template.Add<CanvasRect>().AnchorAt(1, 0, new(-20, 30));
        var badge = EngineObject.Copy(template, root.Transform);
        Assert.Equal(new Vector3(1920 - 40, 60, 0), badge.Transform.Position);
    }

    [Fact]
    public void ALoadedCanvasFitsBeforeTheFirstHook()
    {
        var template = SceneObject.Template("Menu");
        template.Add<Canvas>();
        new SceneObject("Corner", template.Transform).Add<CanvasRect>().AnchorAt(1, 1);
        var menu = EngineObject.Copy(template);
        Assert.Equal(new Vector3(1920, 1080, 0), menu.Transform.Child(0).Position);

        var sign = new SceneObject("Sign");
        sign.Transform.Position = new(5, 6, 7);
        sign.Add<Canvas>().Kind = CanvasKind.InWorld;
        GameLoop.RunFrame(0.02);
        Assert.Equal(new Vector3(5, 6, 7), sign.Transform.Position);
    }

    [Fact]
    public void ACanvasFillsTheViewOfItsCamera()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(100000, 50, -10);
        canvas.Kind = CanvasKind.BeforeCamera;
        canvas.camera = camera;
        canvas.distance = 20;
        var corner = Child("Corner", root.Transform).AnchorAt(0, 1);
        corner.Size = new(100, 50);
        GameLoop.RunFrame(0.02);
        var seen = camera.WorldToScreen(corner.Transform.Position);
        Assert.True((seen - new Vector3(0, 1080, 20)).Length() < 2, $"{seen}");
        Assert.True(corner.Contains(new(150, 1000), camera));
        Assert.False(corner.Contains(new(150, 900), camera));
        Assert.False(canvas.LiesOverScreen);

        var point = canvas.FromWorld(new(100000, 50, 90), camera);
        Assert.True(point.Length() < 0.5f, $"{point}");
    }

    [Fact]
    public void GroupsFadeAndLockWhatLiesBelow()
    {
        var outer = Child("Outer", root.Transform).Object.Add<CanvasGroup>();
        var inner = Child("Inner", outer.Transform).Object.Add<CanvasGroup>();
        (outer.alpha, inner.alpha) = (0.5f, 2);
        Assert.Equal(0.5f, CanvasGroup.AlphaOf(inner.Object));
        Assert.Equal(2, inner.alpha);
        outer.takesInput = false;
        Assert.False(CanvasGroup.TakesInput(inner.Object));
        Assert.True(CanvasGroup.BlocksInput(inner.Object));
        inner.ignoresParentGroups = true;
        Assert.True(CanvasGroup.TakesInput(inner.Object));
        Assert.Equal(1, CanvasGroup.AlphaOf(inner.Object));
    }

    [Fact]
    public void RowsMeasureWhatTheyHold()
    {
        Font.Standard = TestFont.Make();
        var row = Child("Row", root.Transform).Object.Add<Row>();
        (row.gap, row.margin, row.resizesChildren) = (10, new(5, 6, 7, 8), true);
        var label = new SceneObject("Label", row.Transform).Add<Text>();
        (label.text, label.size) = ("abcd", 20);
        var icon = Child("Icon", row.Transform);
        icon.Size = new(30, 50);
        row.Arrange();
        Assert.Equal(new Vector2(5 + 40 + 10 + 30 + 7, 50 + 14), row.Get<CanvasRect>().Size);
        Assert.Equal(-46 + 5 + 20, label.Box.LocalPosition.X);
        Assert.Equal(46 - 7 - 15, icon.LocalPosition.X);

        label.text = "ab";
        icon.Object.Active = false;
        Assert.Equal(new Vector2(32, 34), row.Measure());
    }
}
