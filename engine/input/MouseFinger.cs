namespace Brondelix.Engine;

/// Makes the mouse act as fingers, to try out touch controls on a desktop.
static class MouseFinger
{
    const long FirstFinger = -1, Other = -2;
    const float PinchDistance = 60, PinchPerNotch = 10; // pixels from the middle of a pinch to each finger; pixels that each finger moves for one notch of the wheel

    static int pinchFramesLeft;                  // a pinch takes three frames: touch, move, release
    static float pinchChange;

    public static void Follow(Mouse mouse)
    {
        bool isDown = mouse.Level((int)MouseElement.LeftButton) >= InputDevice.PressThreshold;
        if (pinchFramesLeft == 0 && mouse.Wheel != 0 && !isDown) (pinchFramesLeft, pinchChange) = (3, mouse.Wheel * PinchPerNotch);
        if (pinchFramesLeft == 0) Input.SetFinger(FirstFinger, mouse.Position, isDown);
        else Pinch(mouse.Position, --pinchFramesLeft);
    }

    static void Pinch(Vector2 middle, int left)
    {
        var reach = new Vector2(PinchDistance + (left < 2 ? pinchChange : 0), 0);
        Input.SetFinger(FirstFinger, middle - reach, left > 0);
        Input.SetFinger(Other, middle + reach, left > 0);
    }
}
