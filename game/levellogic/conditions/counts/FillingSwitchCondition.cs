/// Fills while another condition holds, and sinks while it doesn't. Full, it holds for good. A light grows with it, so that all see how far it is.
public class FillingSwitchCondition : SwitchCondition
{
    [Needed] public SwitchCondition source;
    public float fillTime = 8, sinkTime = 8;        // seconds from empty to full, and back
    public SpriteRenderer brightens;                // by its alpha
    public Transform swells;
    public float from = 2, to = 8;                  // its size

    public float Share { get; private set; }

    public override void OnFrame()
    {
        if (LastStatus) return;
        Share = Math.Clamp(Share + (source.LastStatus ? Clock.Delta / fillTime : -Clock.Delta / sinkTime), 0, 1);
        if (brightens != null) brightens.color = brightens.color.WithAlpha(Share);
        if (swells != null) swells.LocalScale = Vector3.One * (Share > 0 ? Blend(from, to, Share) : 0);
        if (Share >= 1) OnConditionChanged(true, false);
    }
}
