/// The button on a touch screen that takes an enemy over.
// later: the button itself.
public class ControlEnemyButton : Behaviour
{
    public static bool controlButtonDown;       // for one frame
}
