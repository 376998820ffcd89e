/// Something in the foreground that fades while it passes the middle of the view, so that it hides nobody.
public class FadesWhilePassing : Behaviour
{
    public float minOpacity = 0.25f;
    public float from = 0.2f, to = 0.4f;    // it fades between these distances from the middle, in shares of the view

    SpriteRenderer sprite;

    public override void OnWake() => sprite = Get<SpriteRenderer>();

    public override void OnLateFrame()
    {
        if (Camera.Main is not { } camera || sprite == null) return;
        float away = MathF.Abs(camera.WorldToView(sprite.Bounds.Center).X - 0.5f);
        sprite.color.A = Blend(minOpacity, 1, (away - from) / (to - from));
    }
}
