namespace Brondelix.Engine;

/// Lets one try on a desktop what is made for fingers.
static class MouseFinger
{
    const long One = -1, Other = -2;
    const float Apart = 60, Notch = 10;          // pixels

    static int pinchFrame;                       // it takes three: to touch, to move, to let go
    static float widens;

    public static void Follow(Mouse mouse)
    {
        bool isDown = mouse.Level((int)MouseElement.LeftButton) >= InputDevice.PressedFrom;
        if (pinchFrame == 0 && mouse.Wheel != 0 && !isDown) (pinchFrame, widens) = (3, mouse.Wheel * Notch);
        if (pinchFrame == 0) Input.SetFinger(One, mouse.Position, isDown);
        else Pinch(mouse.Position, --pinchFrame);
    }

    static void Pinch(Vector2 middle, int left)
    {
        var reach = new Vector2(Apart + (left < 2 ? widens : 0), 0);
        Input.SetFinger(One, middle - reach, left > 0);
        Input.SetFinger(Other, middle + reach, left > 0);
    }
}
