/// Over the light of a beaten hero: with whom its player goes on, and the button for that.
public class NextHeroSign : Behaviour
{
    public DeadSoul soul;
    public SceneObject sign;                                    // shown while he can choose
    public Transform spark;                                     // stands in for the light, which grows only near friends
    public SpriteRenderer face;
    public Sprite[] faces = [];                                 // by the hero
    public SceneObject button;                                  // where the glyph hangs

    SceneObject glyph;

    public override void OnFrame()
    {
        int next = PlayerNetSpawner.NextHeroAfter(soul.deadController);
        bool isAsked = (uint)next < faces.Length;
        if (sign.Active != isAsked) sign.Active = isAsked;
        if (!isAsked) return;
        float grown = soul.Transform.LocalScale.X;
        (sign.Transform.LocalScale, spark.LocalScale) = (new(1 / grown), new(1 - grown));
        if (face.sprite == faces[next]) return;
        face.sprite = faces[next];
        ShowButton();
    }

    void ShowButton()
    {
        if (glyph == null) glyph = InputVisual.InitInputGlyph(button);
        if (glyph == null) return;
        InputVisual.GetGlyph(out var shown, soul.deadController.PlayerInput, ActionId.Jump, false, InputVisual.GlyphEntry.GlyphType.Normal);
        InputVisual.ChangeSpriteAndSize(shown, glyph);
    }
}
