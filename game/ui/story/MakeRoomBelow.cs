/// Lifts an element at the lower edge of the screen while the boss's life bar is there.
public class MakeRoomBelow : Behaviour
{
    public float forBossBar;                        // units
    public float speed = 1100;                      // units a second

    CanvasRect box;

    public override void OnWake() => box = Get<CanvasRect>();

    public override void OnFrame()
    {
        float height = PlayerUI.Current.bossLifeBarActivated ? forBossBar : 0;
        box.AnchoredPlace = new(0, Approach(box.AnchoredPlace.Y, height, speed * Clock.Delta));
    }
}
