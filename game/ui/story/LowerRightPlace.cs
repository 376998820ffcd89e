/// Places an element in the lower right corner of the screen: above the boss's life bar, and beside the buttons for fingers.
public class LowerRightPlace : Behaviour
{
    public float bossBarHeight;                     // units
    public float speed = 1100;                      // units a second, upward and downward

    CanvasRect box;

    public override void OnWake() => box = Get<CanvasRect>();

    public override void OnFrame()
    {
        float height = PlayerUI.Current.bossLifeBarActivated ? bossBarHeight : 0;
        box.AnchoredPosition = new(-PlayerUI.Current.TouchMargins.right, Approach(box.AnchoredPosition.Y, height, speed * Clock.Delta));
    }
}
