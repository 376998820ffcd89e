namespace Brondelix.Engine;

/// A button on the screen. It presses one element of the touch controls.
public sealed class TouchButton : TouchControl
{
    public int element;

    private protected override void Hold(Vector2 onScreen) => Input.TouchControls.SetButton(element, true);
    private protected override void Release() => Input.TouchControls.SetButton(element, false);
}
