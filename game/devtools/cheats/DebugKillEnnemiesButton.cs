/// Held, a flying maker beats all enemies around him, farther and farther.
public class DebugKillEnnemiesButton : Behaviour
{
    public static bool isPressed;

    public void ToggleButton(bool toggle) => isPressed = toggle;
}
