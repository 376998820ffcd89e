namespace Brondelix.Content;

/// Parts of menus that fill the screen. Such a menu brings its own camera, because the title has none to borrow.
public static class FullScreenMenus
{
    /// Returns a new canvas for everything visible of the menu.
    public static SceneObject AddCanvas(this AdditionalMenuUI menu)
    {
        var eye = new SceneObject("Camera", menu.Transform).At(0, 0, -100).With<CameraTargetEditor>().Add<Camera>();
        (eye.depth, eye.background, eye.mask) = (40, Palette.Dusk, LayerMask.Of(Layers.Default));
        return menu.menuGameObject = new SceneObject("Canvas", menu.Transform)
            .With<Canvas>(c => (c.camera, c.Kind) = (eye, CanvasKind.BeforeCamera)).With<CanvasScaler>(s => s.fitsWholePage = true).With<CanvasGroup>();
    }

    /// Hills at dusk, behind a veil.
    public static void EveningBackground(this SceneObject canvas, float veil = 0.5f)
    {
        canvas.Part("Sky").With<Image>(i => i.sprite = Drawings.Art("orchard/sky/1-sky"));
        foreach (var (art, y) in new[] { ("3-hills-far", 430f), ("5-hills-near", 350f), ("6-meadow", 230f) })
        {
            var band = canvas.Part(art).Picture("orchard/sky/" + art).Get<Image>();
            var size = band.PreferredSize * (1760 / band.PreferredSize.X);
            band.Object.Put(0, y - size.Y / 2, size.X, size.Y, level: 0);
        }
        canvas.Part("Veil").Veil(veil);
    }
}
