/// Lifts what lies at the lower edge of the screen while a dialog is told there.
public class MakeRoomForDialog : Behaviour
{
    public float height = 160;
    public float speed = 1100;                      // units a second

    CanvasRect box;

    public override void OnWake() => box = Get<CanvasRect>();

    public override void OnFrame() => box.AnchoredPlace = new(0, Approach(box.AnchoredPlace.Y, PlayerUI.Current.DialogActive ? height : 0, speed * Clock.Delta));
}
