/// Lifts an element at the lower edge of the screen while the boss's life bar is there.
public class RisesOverBossBar : Behaviour
{
    public float bossBarHeight;                     // units
    public float speed = 1100;                      // units a second

    CanvasRect box;

    public override void OnWake() => box = Get<CanvasRect>();

    public override void OnFrame()
    {
        float height = PlayerUI.Current.bossLifeBarActivated ? bossBarHeight : 0;
        box.AnchoredPosition = new(0, Approach(box.AnchoredPosition.Y, height, speed * Clock.Delta));
    }
}
