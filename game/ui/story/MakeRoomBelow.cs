/// Lifts what lies at the lower edge of the screen while the boss's bar or a dialog is there.
public class MakeRoomBelow : Behaviour
{
    public float forBossBar, forDialog;             // units; they add up
    public float speed = 1100;                      // units a second

    CanvasRect box;

    public override void OnWake() => box = Get<CanvasRect>();

    public override void OnFrame()
    {
        var hud = PlayerUI.Current;
        float height = (hud.bossLifeBarActivated ? forBossBar : 0) + (hud.DialogActive ? forDialog : 0);
        box.AnchoredPlace = new(0, Approach(box.AnchoredPlace.Y, height, speed * Clock.Delta));
    }
}
