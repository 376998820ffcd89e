/// Cheat: while this button is held, a hero who flies in god mode beats all enemies around him, in an ever wider circle.
public class DebugKillEnnemiesButton : Widget
{
    public static bool isPressed;

    public void ToggleButton(bool toggle) => isPressed = toggle;

    public override void OnPointerDown(Pointer pointer) => ToggleButton(true);
    public override void OnPointerUp(Pointer pointer) => ToggleButton(false);
    public override void OnDisabled() => ToggleButton(false);
}
