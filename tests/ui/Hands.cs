/// What players do with a menu.
static class Hands
{
    public static Pad PlugPad(string name = "Pad", PadLabels labels = PadLabels.Xbox)
    {
        var pad = new Pad(name, labels);
        Input.Plug(pad);
        return pad;
    }

    public static void Tap(params KeyCode[] keys)
    {
        foreach (var key in keys) Together((Input.Keyboard, (int)key));
    }

    public static void Tap(Pad pad, params PadElement[] buttons)
    {
        foreach (var button in buttons) Together((pad, (int)button));
    }

    /// Presses all the given keys or buttons in the same frame, and then releases them.
    public static void Together(params (InputDevice device, int element)[] presses)
    {
        foreach (var (device, element) in presses) device.Press(element);
        GameLoop.RunFrames(2);
        foreach (var (device, element) in presses) device.Release(element);
        GameLoop.RunFrames(2);
    }

    /// A point on a rectangle of a canvas that covers the screen; x and y are shares of the rectangle.
    public static Vector2 On(Component part, float x = 0.5f, float y = 0.5f)
    {
        var area = part.Get<CanvasRect>().Area;
        return part.Transform.PointToWorld((area.Min + area.Size * new Vector2(x, y)).WithZ(0)).Flat();
    }

    /// Presses a finger or the mouse button at the first point, moves through the others, and lets go at the last.
    public static void Stroke(bool byFinger, params Vector2[] points)
    {
        foreach (var point in points) Put(point, true);
        Put(points[^1], false);

        void Put(Vector2 point, bool isDown)
        {
            if (byFinger) Input.SetFinger(1, point, isDown);
            else
            {
                Input.Mouse.Position = point;
                Input.Mouse.Set((int)MouseElement.LeftButton, isDown ? 1 : 0);
            }
            GameLoop.RunFrames(2);
        }
    }
}
