// Draws glyphs, the images of buttons, in the world or on a canvas.
public partial class InputVisual
{
    public const string INPUT_GLYPH_NAME = "InputText";

    const float WorldLetterWidth = 0.3f, CanvasLetterWidth = 0.2f;                  // for each letter of its name, a key gets wider by this share of its height
    const float KeyNameMarginY = 0.4f, KeyNameMarginX = 0.32f, KeyNameLift = 0.07f; // shares of the key's height, for placing its name on the upper face
    const float FadeRate = 0.33f;                                                   // alpha a second at speed 1

    /// Returns the holder's glyph object, and creates it if there is none.
    public static SceneObject InitInputGlyph(SceneObject holder)
    {
        if (holder == null) return null;
        if (holder.Transform.Find(INPUT_GLYPH_NAME).Is(out var known))
        {
            if (known.GetBelow<SpriteRenderer>(true) != null && known.GetBelow<Text>(true) != null) return known.Object;
            DestroyNow(known.Object);
        }
        if (!TemplateOf(static hud => hud.UIButtonControl, nameof(PlayerUI.UIButtonControl)).Is(out var template)) return null;
        var made = Copy(template, holder.Transform);
        made.Name = INPUT_GLYPH_NAME;
        made.Transform.SetLocal(Vector3.Zero, made.Transform.LocalRotation, Vector3.One);
        return made;
    }

    public static void ChangeSpriteAndSize(GlyphInfo glyph, SceneObject holder) =>
        ChangeSpriteAndSize(glyph, holder.GetBelow<SpriteRenderer>(true), holder.GetBelow<Text>(true));

    /// Shows the glyph one unit wide. A key gets wider with each letter of its name.
    public static void ChangeSpriteAndSize(GlyphInfo glyph, SpriteRenderer renderer, Text text)
    {
        try
        {
            string name = glyph.txt ?? "";
            (renderer.Enabled, renderer.sprite) = (true, glyph.img);
            renderer.size = name != "" ? new(1 + WorldLetterWidth * WidthInLetters(name), 1) : new(1, glyph.img != null ? glyph.img.rect.Height / glyph.img.rect.Width : 1);
            text.text = name;
        }
        catch (Exception error) { TavikDebug.DebugLogError(error.Message); }
    }

    /// If `initialHeight` is 0, the image keeps its height.
    public static void ChangeImageSpriteAndSize(GlyphInfo glyph, Image image, Text text, float initialHeight)
    {
        image.Enabled = glyph.img != null;
        if (glyph.img == null)
        {
            TavikDebug.DebugLogError("Missing glyph sprite");
            return;
        }
        string name = glyph.txt ?? "";
        float height = initialHeight != 0 ? initialHeight : image.Box.Height, width = height * glyph.img.rect.Width / glyph.img.rect.Height;
        (image.sprite, image.kind) = (glyph.img, name != "" ? ImageKind.Sliced : ImageKind.Simple);
        image.Box.Size = new(width * (1 + CanvasLetterWidth * WidthInLetters(name)), name != "" ? width : height);
        image.borderScale = image.Box.Height / image.PreferredSize.Y;
        if (text == null) return;
        (text.text, text.Transform.LocalScale) = (name, Vector3.One);
        (text.Box.Pivot, text.Box.Size) = (new(0.5f), image.Box.Size - new Vector2(KeyNameMarginX, KeyNameMarginY) * width);
        text.Box.LocalPosition = image.Box.Area.Center + new Vector2(0, KeyNameLift * width);
    }

    // East Asian letters are twice as wide as others.
    static int WidthInLetters(string name)
    {
        const char firstWide = '\u2E80';
        int breadth = name.Length;
        foreach (char letter in name)
            if (letter >= firstWide) breadth++;
        return breadth;
    }

    public static void ChangeImageSpriteAndSizeToHiden(Image image, Text text)
    {
        if (image != null) image.Enabled = false;
        if (text != null) (text.text, text.Transform.LocalScale) = ("", Vector3.One);
    }

    /// Creates a text for the name of a key, on top of its image. Null without a template.
    public static Text MakeKeyText(Renderer picture)
    {
        var template = picture is Image ? TemplateOf(static hud => hud.inputTextUI, nameof(PlayerUI.inputTextUI)) : TemplateOf(static hud => hud.inputText, nameof(PlayerUI.inputText));
        if (template == null) return null;
        var made = Copy(template, picture.Transform);
        if (made.Get<CanvasRect>().Is(out var box)) box.FillParent();
        return made.Get<Text>();
    }

    // Takes the template from the HUD. A scene that was opened directly has no HUD, so the template is then loaded by its name.
    static SceneObject TemplateOf(Func<PlayerUI, SceneObject> held, string name) =>
        PlayerUI.Current.Is(out var hud) && held(hud).Is(out var template) ? template : Resources.Load<SceneObject>(name);

    public static void ClearGlyph(SceneObject holder)
    {
        if (holder != null) ClearGlyph(holder.GetBelow<SpriteRenderer>(true), holder.GetBelow<Text>(true));
    }

    public static void ClearGlyph(SpriteRenderer renderer, Text text)
    {
        if (renderer != null) renderer.sprite = null;
        if (text != null) text.text = "";
    }

    public static bool IsGlyphActive(SceneObject holder) => holder != null
        && (holder.GetBelow<SpriteRenderer>(true).Is(out var renderer) && renderer.sprite != null || holder.GetBelow<Text>(true).Is(out var text) && !string.IsNullOrEmpty(text.text));

    /// Fades a glyph in the world, and stops its previous fade.
    public static Routine ChangeImageSpriteAndTextAlpha(Routine previous, SpriteRenderer renderer, Text text, float speed, float desiredAlpha, bool clearAfter)
    {
        if (renderer == null || text == null) return default;
        previous.Stop();
        return GlobalGameplayManager.singleton.Run(Fade(renderer, text, speed, desiredAlpha, clearAfter));
    }

    static IEnumerator<Wait> Fade(SpriteRenderer renderer, Text text, float speed, float desiredAlpha, bool clearAfter)
    {
        while (renderer != null && renderer.color.A != desiredAlpha)
        {
            float step = Clock.Delta * FadeRate * speed;
            renderer.color.A = Approach(renderer.color.A, desiredAlpha, step);
            text.color.A = Approach(text.color.A, desiredAlpha, step);
            yield return Wait.NextFrame;
        }
        if (!clearAfter || renderer == null) yield break;
        ClearGlyph(renderer, text);
        renderer.color.A = text.color.A = 1;        // so that the next image can be shown at once
    }
}
