/// The lantern of a transformed hero. Its oil is the time that is left: the light gets dimmer, and flickers at the end.
public class OilLantern : Behaviour
{
    const float FaintestGlow = 0.45f;                           // share of the glow left with the last drop of oil
    const float FlickerLevel = 0.2f;                            // the light flickers once less than this share of the oil is left
    const float FlickerRate = 6;                                // flickers a second

    public SpriteRenderer flame, glow;
    public Sprite low;                                          // flame that has almost burnt out

    PlayerControllerCustom form;
    Sprite full;
    Vector3 size;

    public override void OnStart() => (form, full, size) = (GetAbove<PlayerControllerCustom>(), flame.sprite, glow.Transform.LocalScale);

    public override void OnLateFrame()
    {
        if (form == null || !form.transformationManager.Is(out var forms)) return;
        float oil = forms.OilLeft;
        bool isOut = oil < FlickerLevel && Clock.Now * FlickerRate % 1 > 0.3f + 2 * oil;
        flame.sprite = isOut ? low : full;
        glow.Enabled = !isOut;
        glow.Transform.LocalScale = size * Blend(FaintestGlow, 1, oil);
    }
}
