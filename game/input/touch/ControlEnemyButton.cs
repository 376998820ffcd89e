/// The button on a touch screen that takes an enemy over, and leaves him again.
public class ControlEnemyButton : Behaviour
{
    public static bool controlButtonDown;       // for one frame

    public void OnButtonDown()
    {
        controlButtonDown = true;
        TavikUtility.RunAfterOneFrame(ControlButtonBackToNone);
    }

    public void ControlButtonBackToNone() => controlButtonDown = false;
}
