namespace Brondelix.Engine;

public enum DeviceKind { Keyboard = 0, Mouse = 1, Joystick = 2, Custom = 20 }

/// Something held in the hands: a keyboard, a mouse, a pad or the controls on a touch screen.
/// The window writes what its elements do; a test does the same and so presses buttons.
public abstract class InputDevice
{
    internal const float PressedFrom = 0.5f;      // how far a trigger or stick counts as a pressed button

    readonly float[] levels;             // what the hardware says: 0 to 1, sticks -1 to 1
    readonly bool[] tapped;              // pressed since the last frame, even when already let go
    readonly ButtonState[] buttons;
    readonly string?[] names;

    protected InputDevice(int elements)
    {
        levels = new float[elements];
        tapped = new bool[elements];
        buttons = new ButtonState[elements];
        names = new string?[elements];
    }

    public abstract DeviceKind Kind { get; }

    /// Stays the same while the game runs, also when the device leaves and comes back.
    public int Id { get; internal set; }

    /// The model, as the hardware calls itself.
    public virtual string Name => Kind.ToString();

    /// The player who holds it, if any.
    public InputPlayer? Owner { get; internal set; }

    public int ElementCount => levels.Length;

    /// What stands on the key or the pad.
    public string ElementName(int element) => names[element] ??= NameOf(element);

    private protected abstract string NameOf(int element);

    /// The player may have switched to another layout.
    public void ForgetNames() => Array.Clear(names);

    /// Seconds of real time since the program started, when the player last used it.
    internal double LastUsed { get; set; } = -1;

    public bool WasEverUsed => LastUsed >= 0;

    /// Something of it is held, or was pressed since the last frame.
    public bool IsUsed => WasEverUsed && LastUsed >= Clock.RealNow;

    /// Players have said whose it is: it doesn't change hands by itself.
    public bool IsAssigned { get; set; }

    public bool WasUsedAfter(InputDevice other) => LastUsed > other.LastUsed;

    /// Where the element stands now; sticks and the mouse know both directions.
    public float Level(int element) => levels[element];

    /// Went down since the last frame, or step when a step asks.
    public bool Pressed(int element) => buttons[element].Seen.Down;

    /// Any of its elements did.
    public bool PressedAny()
    {
        foreach (var button in buttons)
            if (button.Seen.Down) return true;
        return false;
    }

    public bool Held(int element) => buttons[element].Seen.Held;
    public bool Released(int element) => buttons[element].Seen.Up;

    public void Press(int element) => Set(element, 1);
    public void Release(int element) => Set(element, 0);

    public void Set(int element, float level)
    {
        if (level >= PressedFrom && levels[element] < PressedFrom) tapped[element] = true;
        levels[element] = level;
    }

    /// Lets everything go, as when the device is unplugged or the window loses the focus.
    public void ReleaseAll() => Array.Clear(levels);

    internal bool WasTapped(int element) => tapped[element];

    internal virtual void Sample()
    {
        for (int i = 0; i < levels.Length; i++)
        {
            bool pressed = MathF.Abs(levels[i]) >= PressedFrom;
            if (pressed || tapped[i]) LastUsed = Clock.RealNow;
            buttons[i].Sample(pressed, tapped[i]);
        }
    }

    internal void SpendPresses()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Spend();
    }

    internal void Step()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Step();
    }

    /// After the players have read their actions.
    internal void Forget() => Array.Clear(tapped);
}
