/// A player's thumbs on the keyboard, or on a pad. Their presses are recorded in the form that `--press` reads, so that anybody can watch them again.
/// As with `--press`, a pad is plugged in when it is first used.
public class Thumbs(Pad pad = null)
{
    [Flags]
    public enum Buttons { None = 0, Left = 1, Right = 2, Up = 4, Down = 8, Jump = 16, Strike = 32, Dash = 64, Grab = 128, Heavy = 256, Back = 512, Power = 1024, Tool = 2048 }

    static readonly (Buttons button, KeyCode key, PadElement element)[] layout =
    [
        (Buttons.Left, KeyCode.A, PadElement.DpadLeft), (Buttons.Right, KeyCode.D, PadElement.DpadRight),
        (Buttons.Up, KeyCode.W, PadElement.DpadUp), (Buttons.Down, KeyCode.S, PadElement.DpadDown),
        (Buttons.Jump, KeyCode.Space, PadElement.South), (Buttons.Strike, KeyCode.J, PadElement.West),
        (Buttons.Dash, KeyCode.LeftShift, PadElement.RightStickButton), (Buttons.Grab, KeyCode.L, PadElement.East), (Buttons.Heavy, KeyCode.K, PadElement.North),
        (Buttons.Back, KeyCode.Backspace, PadElement.East), (Buttons.Power, KeyCode.I, PadElement.RightTrigger), (Buttons.Tool, KeyCode.O, PadElement.LeftTrigger),
    ];

    const float Early = 0.008f;                 // seconds that presses are recorded too early, so that they fall between two frames

    readonly List<string> presses = new();
    readonly Dictionary<Buttons, float> heldSince = new();

    public Pad Pad => pad;
    public string Recorded => string.Join(' ', presses);

    protected virtual void Push(Buttons button, KeyCode key, bool isDown) => Input.Keyboard.Set((int)key, isDown ? 1 : 0);

    /// Holds these buttons down, and releases all others.
    public virtual void Hold(Buttons held)
    {
        float now = MathF.Max(0, Clock.UnscaledNow - Early);
        foreach (var (button, key, element) in layout)
        {
            bool isDown = held.HasFlag(button);
            if (isDown == heldSince.ContainsKey(button)) continue;
            if (pad is not null && presses.Count + heldSince.Count == 0 && !Input.Pads.Contains(pad)) Input.Plug(pad);
            if (pad is not null) pad.Set(element, isDown ? 1 : 0);
            else Push(button, key, isDown);
            if (heldSince.Remove(button, out float since)) presses.Add($"{(pad is null ? key.ToString() : $"{pad.Name}.{element}")}:{since:0.000}-{now:0.000}");
            else heldSince[button] = now;
        }
    }
}
