/// Hides an object that only level designers need to see. It is hidden during play.
public class HideRenderer : Behaviour
{
    public override void OnStart() => Show(false);
    public override void OnDestroyed() => Show(true);

    void Show(bool shown)
    {
        if (Get<Renderer>().Is(out var drawing)) drawing.Enabled = shown;
    }
}
