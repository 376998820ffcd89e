/// Fills up while another condition is on, and empties while it is off. Once full, it stays on. A growing light shows how full it is.
public class FillingSwitchCondition : SwitchCondition
{
    [Needed] public SwitchCondition source;
    public float fillTime = 8, drainTime = 8;       // seconds from empty to full, and back
    public SpriteRenderer glowSprite;               // its alpha grows
    public Transform growingPart;
    public float from = 2, to = 8;                  // scale of `growingPart` when nearly empty, and when full

    public float FilledShare { get; private set; }

    public override void OnFrame()
    {
        if (LastStatus) return;
        FilledShare = Math.Clamp(FilledShare + (source.LastStatus ? Clock.Delta / fillTime : -Clock.Delta / drainTime), 0, 1);
        if (glowSprite != null) glowSprite.color = glowSprite.color.WithAlpha(FilledShare);
        if (growingPart != null) growingPart.LocalScale = Vector3.One * (FilledShare > 0 ? Blend(from, to, FilledShare) : 0);
        if (FilledShare >= 1) OnConditionChanged(true, false);
    }
}
