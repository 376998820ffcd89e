/// The lantern of somebody who has turned into something else. Its oil is the time that is left: the light sinks, and flickers at the end.
public class OilLantern : Behaviour
{
    const float Faint = 0.45f;                                  // of the glow, with the last drop
    const float Flickers = 0.2f;                                // of the gauge
    const float Beat = 6;                                       // times a second

    public SpriteRenderer flame, glow;
    public Sprite low;                                          // all but burnt out

    PlayerControllerCustom form;
    Sprite full;
    Vector3 size;

    public override void OnStart() => (form, full, size) = (GetAbove<PlayerControllerCustom>(), flame.sprite, glow.Transform.LocalScale);

    public override void OnLateFrame()
    {
        if (form == null || !form.transformationManager.Is(out var forms)) return;
        float oil = forms.OilLeft;
        bool isOut = oil < Flickers && Clock.Now * Beat % 1 > 0.3f + 2 * oil;
        flame.sprite = isOut ? low : full;
        glow.Enabled = !isOut;
        glow.Transform.LocalScale = size * Blend(Faint, 1, oil);
    }
}
