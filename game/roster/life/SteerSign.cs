using static InputVisual.GlyphEntry;

/// Shows which buttons steer a beaten hero's soul to a friend, one on each side of the soul. They vanish once the player has steered the soul.
public class SteerSign : Behaviour
{
    public DeadSoul soul;
    public SceneObject sign;
    public SceneObject left, right;                             // parents of the buttons' pictures

    SceneObject leftGlyph, rightGlyph;

    public override void OnFrame()
    {
        sign.Active = soul.WaitsToBeSteered;
        if (!sign.Active) return;
        Show(ref leftGlyph, left, GlyphType.Negative);
        Show(ref rightGlyph, right, GlyphType.Positive);
        sign.Transform.LocalScale = new(1 / soul.Transform.LocalScale.X);
    }

    void Show(ref SceneObject glyph, SceneObject holder, GlyphType way)
    {
        if (glyph == null) glyph = InputVisual.InitInputGlyph(holder);
        if (glyph == null) return;
        InputVisual.GetGlyph(out var shown, soul.Steersman, ActionId.Move_Horizontal, true, way);
        InputVisual.ChangeSpriteAndSize(shown, glyph);
    }
}
