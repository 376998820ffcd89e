/// The button over a thing. It fades in for whoever may press it, and out again.
public class PromptGlyph
{
    const float FadeSpeed = 10;

    readonly SceneObject display;
    readonly SpriteRenderer img;
    readonly Text text;
    readonly Fading fading;

    public bool IsShown { get; private set; }

    /// One after the other may ask at the same place: who comes in ends the fade of who goes out.
    sealed class Fading : Component
    {
        public Routine run;
    }

    PromptGlyph(SceneObject display) =>
        (this.display, img, text, fading) = (display, display.GetBelow<SpriteRenderer>(true), display.GetBelow<Text>(true), display.GetOrAdd<Fading>());

    /// None without a place, or before there is a HUD to take its look from.
    public static PromptGlyph Under(SceneObject place) => InputVisual.InitInputGlyph(place).Is(out var display) ? new(display) : null;

    public void Show(Custom2DController reader, int action, bool isAxis, InputVisual.GlyphEntry.GlyphType type)
    {
        display.Active = GlobalGameParam.singleton.displayInputGlyph || InputVisual.singleton.Is(out var visual) && visual.AsValidControllerConnected;
        if (!InputVisual.IsGlyphActive(display)) img.color.A = text.color.A = 0;
        InputVisual.GetGlyph(out var glyph, reader.PlayerInput, action, isAxis, type);
        InputVisual.ChangeSpriteAndSize(glyph, img, text);
        if (!IsShown) Fade(GlobalGameParam.singleton.inputNeedImageAlpha);
        IsShown = true;
    }

    public void Hide()
    {
        if (IsShown) Fade(0);
        IsShown = false;
    }

    // On the manager, as its owner may be gone before it is.
    void Fade(float alpha) => fading.run = InputVisual.ChangeImageSpriteAndTextAlpha(fading.run, img, text, FadeSpeed, alpha, clearAfter: alpha == 0);
}
