/// A corner of the screen that developers hold to open their panel.
public class DebugActivatorButton : Widget
{
    public bool pressed;

    public void OnButtonDown() => pressed = true;
    public void OnButtonUp() => pressed = false;

    public override void OnPointerDown(Pointer pointer) => OnButtonDown();
    public override void OnPointerUp(Pointer pointer) => OnButtonUp();
}
