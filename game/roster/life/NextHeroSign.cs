/// A sign over the soul of a beaten hero: the next hero for its player, and the button to choose him.
public class NextHeroSign : Behaviour
{
    public DeadSoul soul;
    public SceneObject sign;                                    // shown while the player can choose
    public Transform spark;                                     // shown until the soul is fully grown; souls don't grow while all heroes are beaten
    public SpriteRenderer face;
    public Sprite[] faces = [];                                 // by hero
    public SceneObject button;                                  // parent of the button's picture

    const float Width = 7, Height = 10;                         // units that one sign takes

    static readonly List<NextHeroSign> shownSigns = [];

    SceneObject glyph;
    (DeviceKind, PadLabels) buttonStyle;                        // of the button that is shown

    public override void OnDisabled() => shownSigns.Remove(this);

    public override void OnFrame()
    {
        int next = PlayerNetSpawner.NextHeroAfter(soul.deadController);
        bool isAsked = (uint)next < faces.Length;
        if (sign.Active != isAsked)
        {
            sign.Active = isAsked;
            if (isAsked) shownSigns.Add(this);
            else shownSigns.Remove(this);
        }
        if (!isAsked) return;
        float grown = soul.Transform.LocalScale.X;
        (sign.Transform.LocalScale, spark.LocalScale) = (new(1 / grown), new(1 - grown));
        sign.Transform.LocalPosition = sign.Transform.LocalPosition with { X = SideOffset() / grown };
        var style = InputVisual.ButtonStyleOf(soul.deadController.PlayerInput);  // the soul may have belonged to another player before
        if (face.sprite == faces[next] && buttonStyle == style) return;
        (face.sprite, buttonStyle) = (faces[next], style);
        ShowButton();
    }

    // Puts the signs of heroes who were beaten at the same place side by side.
    float SideOffset()
    {
        var here = soul.Transform.Position.Flat();
        float sum = 0, before = 0, count = 0;
        foreach (var each in shownSigns)
        {
            var away = each.soul.Transform.Position.Flat() - here;
            if (MathF.Abs(away.X) > Width || MathF.Abs(away.Y) > Height) continue;
            (sum, count) = (sum + away.X, count + 1);
            if (each.soul.deadController.playerIdInputs < soul.deadController.playerIdInputs) before++;
        }
        return sum / count + (before - (count - 1) / 2) * Width;
    }

    void ShowButton()
    {
        if (glyph == null) glyph = InputVisual.InitInputGlyph(button);
        if (glyph == null) return;
        InputVisual.GetGlyph(out var shown, soul.deadController.PlayerInput, ActionId.Jump, false, InputVisual.GlyphEntry.GlyphType.Normal);
        InputVisual.ChangeSpriteAndSize(shown, glyph);
    }
}
