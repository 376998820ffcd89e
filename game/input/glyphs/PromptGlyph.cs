/// The button shown above an object. It fades in for heroes near enough to press it, and out again.
public class PromptGlyph
{
    const float FadeSpeed = 10;

    readonly SceneObject display;
    readonly SpriteRenderer img;
    readonly Text text;
    readonly Fading fading;

    static readonly List<PromptGlyph> allShown = [];

    public bool IsShown { get; private set; }

    /// All buttons that are visible now.
    public static List<PromptGlyph> AllShown
    {
        get
        {
            for (int i = allShown.Count - 1; i >= 0; i--)
                if (allShown[i] is var glyph && (!glyph.IsShown || glyph.display == null || !glyph.display.ActiveInHierarchy)) allShown.RemoveAt(i);
            return allShown;
        }
    }

    public Vector3 Place => display.Transform.Position;

    /// The fade that runs at a place. Several prompts can share the place, so a new fade must stop the one before.
    sealed class Fading : Component
    {
        public Routine run;
    }

    PromptGlyph(SceneObject display) =>
        (this.display, img, text, fading) = (display, display.GetBelow<SpriteRenderer>(true), display.GetBelow<Text>(true), display.GetOrAdd<Fading>());

    /// Returns null if `place` is null, or if no template for the button is found.
    public static PromptGlyph CreateAt(SceneObject place) => InputVisual.InitInputGlyph(place).Is(out var display) ? new(display) : null;

    /// Shows the button as it looks on the pad or keyboard of the nearest hero's player.
    public void Show(List<Custom2DController> readers, int action, bool isAxis, InputVisual.GlyphEntry.GlyphType type) =>
        Show(RaskoToTavikLib.RaskoToTavikGeometry.GetClosestController(readers, Place).Is(out var nearest) ? nearest : readers[0], action, isAxis, type);

    public void Show(Custom2DController reader, int action, bool isAxis, InputVisual.GlyphEntry.GlyphType type)
    {
        display.Active = GlobalGameParam.singleton.displayInputGlyph || InputVisual.singleton.Is(out var visual) && visual.AsValidControllerConnected;
        if (!InputVisual.IsGlyphActive(display)) img.color.A = text.color.A = 0;
        InputVisual.GetGlyph(out var glyph, reader.PlayerInput, action, isAxis, type);
        InputVisual.ChangeSpriteAndSize(glyph, img, text);
        if (!IsShown) Fade(GlobalGameParam.singleton.inputNeedImageAlpha);
        IsShown = true;
        allShown.AddUniqueList(this);
    }

    public void Hide()
    {
        if (IsShown) Fade(0);
        IsShown = false;
    }

    // The fade runs on `GlobalGameplayManager`, because the object with the prompt may be destroyed before the fade has ended.
    void Fade(float alpha) => fading.run = InputVisual.ChangeImageSpriteAndTextAlpha(fading.run, img, text, FadeSpeed, alpha, clearAfter: alpha == 0);
}
