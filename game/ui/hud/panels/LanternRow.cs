/// On the HUD, each hero has a lantern with his face in it. This component slides the lanterns together from the left, without gaps.
public class LanternRow : Behaviour
{
    public HeroLantern[] lanterns = [];
    public CanvasRect[] hooks = [];             // one per lantern
    public CanvasRect oil;                      // the gauge of oil: it hangs lower while the row reaches it, or it would cover the last hero's combo

    const float OilDepth = 106, LowOilDepth = 200;          // units from the upper edge
    const float OilMoveTime = 0.3f;                         // seconds in which it moves from one depth to the other

    public override void OnFrame()
    {
        float free = -lanterns[0].radius;
        for (int i = 0; i < lanterns.Length; i++)
        {
            if (!lanterns[i].Object.ActiveInHierarchy) continue;
            float at = free + lanterns[i].WidthLeftOfHook;
            hooks[i].AnchoredPosition = hooks[i].AnchoredPosition with { X = at };
            free = at + lanterns[i].WidthRightOfHook;
        }
        float end = Get<CanvasRect>().AnchoredPosition.X + free, oilStart = oil.Transform.Parent.Get<CanvasRect>().Width + oil.AnchoredPosition.X;
        float depth = Approach(-oil.AnchoredPosition.Y, end > oilStart ? LowOilDepth : OilDepth, (LowOilDepth - OilDepth) * Clock.Delta / OilMoveTime);
        oil.AnchoredPosition = oil.AnchoredPosition with { Y = -depth };
    }
}
