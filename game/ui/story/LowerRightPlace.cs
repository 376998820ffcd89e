/// Moves an element in the lower right corner of the screen: up while the boss's life bar is there, and aside while the buttons for fingers are.
public class RisesOverBossBar : Behaviour
{
    public float bossBarHeight;                     // units
    public float touchButtonsWidth;                 // units
    public float speed = 1100;                      // units a second

    CanvasRect box;

    public override void OnWake() => box = Get<CanvasRect>();

    public override void OnFrame()
    {
        float height = PlayerUI.Current.bossLifeBarActivated ? bossBarHeight : 0;
        float aside = PlayerUI.Current.AreTouchControlsShown ? -touchButtonsWidth : 0;
        box.AnchoredPosition = new(aside, Approach(box.AnchoredPosition.Y, height, speed * Clock.Delta));
    }
}
