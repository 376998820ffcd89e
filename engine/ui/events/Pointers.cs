namespace Brondelix.Engine;

/// Moves the mouse and the fingers over the canvases. A mouse that lies still selects nothing, or it would take the selection from the keys.
internal static class Pointers
{
    static readonly Pointer mouse = new(isFinger: false);
    static readonly Pointer[] fingers = [new(true), new(true), new(true), new(true)];

    /// The player who is pointing.
    internal static InputPlayer? Player => (Input.Touches.Count > 0 ? (InputDevice)Input.TouchControls : Input.Mouse).Owner;

    public static void Follow()
    {
        if (!Input.MouseActsAsFinger) FollowMouse(Input.Mouse);
        foreach (var touch in Input.Touches) Follow(touch);
    }

    /// Releases everything that is held, without a click.
    public static void ReleaseAll()
    {
        if (mouse.IsDown) mouse.Release(mayClick: false);
        foreach (var finger in fingers)
            if (finger.IsDown) finger.Release(mayClick: false);
    }

    /// Acts as if the mouse pointed at nothing, until it moves again.
    public static void ForgetMouse()
    {
        if (!mouse.IsDown) mouse.Hover(null);
    }

    static void FollowMouse(Mouse device)
    {
        bool goesDown = device.Pressed(MouseElement.LeftButton), goesUp = mouse.IsDown && device.Released(MouseElement.LeftButton);
        if (goesDown || device.Wheel != 0 || device.Position != mouse.Position) mouse.MoveTo(device.Position);
        if (goesUp) mouse.Release(mayClick: true);
        if (goesDown) mouse.Press();
        if (device.Wheel != 0) mouse.TurnWheel(device.Wheel);
    }

    static void Follow(Touch touch)
    {
        if (PointerOf(touch) is not { } finger) return;
        finger.FingerId = touch.FingerId;
        if (touch.Phase == TouchPhase.Began || touch.Position != finger.Position) finger.MoveTo(touch.Position);
        if (touch.Phase == TouchPhase.Began) finger.Press();
        else if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled) finger.Release(mayClick: touch.Phase == TouchPhase.Ended);
    }

    static Pointer? PointerOf(Touch touch)
    {
        foreach (var finger in fingers)
            if (touch.Phase == TouchPhase.Began ? !finger.IsDown : finger.IsDown && finger.FingerId == touch.FingerId) return finger;
        return null;
    }
}
