/// Something in the foreground that fades while it passes the middle of the view, so that it hides nobody.
public class StepAside : Behaviour
{
    public float faintest = 0.25f;
    public float from = 0.2f, to = 0.4f;    // it fades between these distances from the middle, in shares of the view

    SpriteRenderer shown;

    public override void OnWake() => shown = Get<SpriteRenderer>();

    public override void OnLateFrame()
    {
        if (Camera.Main is not { } camera || shown == null) return;
        float away = MathF.Abs(camera.WorldToView(shown.Bounds.Center).X - 0.5f);
        shown.color.A = Blend(faintest, 1, (away - from) / (to - from));
    }
}
