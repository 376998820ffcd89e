/// Plays on a touch screen: one finger on the stick, and one on each button.
public sealed class Fingers : Thumbs
{
    const long StickFinger = 100;

    static readonly (Buttons button, TouchElement element)[] layout =
        [(Buttons.Jump, TouchElement.Jump), (Buttons.Strike, TouchElement.Attack), (Buttons.Dash, TouchElement.Dash), (Buttons.Grab, TouchElement.Grab)];

    Buttons before;
    Vector2 home;

    public override void Hold(Buttons held)
    {
        Steer(held);
        foreach (var (button, element) in layout)
        {
            bool isDown = held.HasFlag(button);
            if (isDown != before.HasFlag(button) && (!isDown || Find(element) != null)) Input.SetFinger((long)element, isDown ? Hands.On(Find(element)) : default, isDown);
        }
        before = held;
    }

    static TouchButton Find(TouchElement element) => Array.Find(Scenes.FindAll<TouchButton>(), button => button.element == (int)element);

    void Steer(Buttons held)
    {
        var way = new Vector2(Way(held, Buttons.Right) - Way(held, Buttons.Left), Way(held, Buttons.Up) - Way(held, Buttons.Down));
        if (Scenes.FindFirst<TouchStick>().Is(out var stick) && !stick.IsPressed) home = Hands.On(stick);
        Input.SetFinger(StickFinger, home + way * 72, way != default);
    }

    static int Way(Buttons held, Buttons button) => held.HasFlag(button) ? 1 : 0;
}

/// Plays with changed keys, or with mouse buttons.
public sealed class OtherKeys(params (Thumbs.Buttons button, InputDevice device, int element)[] keys) : Thumbs
{
    protected override void Push(Buttons button, KeyCode key, bool isDown)
    {
        var (_, device, element) = Array.Find(keys, each => each.button == button);
        device.Set(element, isDown ? 1 : 0);
    }
}
