/// On the HUD, each hero has a lantern with his face in it. This component slides the lanterns together from the left, without gaps.
public class LanternRow : Behaviour
{
    public HeroLantern[] lanterns = [];
    public CanvasRect[] hooks = [];             // one per lantern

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
    }
}
