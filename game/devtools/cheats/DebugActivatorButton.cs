/// A corner of the screen that makers hold to open their panel.
public class DebugActivatorButton : Widget
{
    public bool pressed;

    public void OnButtonDown() => pressed = true;
    public void OnButtonUp() => pressed = false;

    public override void OnPointerDown(Pointer pointer) => OnButtonDown();
    public override void OnPointerUp(Pointer pointer) => OnButtonUp();
}
