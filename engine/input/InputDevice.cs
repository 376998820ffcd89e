namespace Brondelix.Engine;

public enum DeviceKind { Keyboard = 0, Mouse = 1, Joystick = 2, Custom = 20 }

/// Something a player uses: a keyboard, a mouse, a pad or the controls on a touch screen.
/// The window tells the device which buttons are held and how far sticks are pushed. Tests do the same to press buttons.
public abstract class InputDevice
{
    internal const float PressThreshold = 0.5f;   // how far a trigger or stick must move to count as pressed

    readonly float[] levels;             // what the hardware reports: 0 to 1, for sticks -1 to 1
    readonly bool[] tapped;              // pressed since the last frame, even if already released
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

    /// Stays the same while the game runs, even if the device is unplugged and comes back.
    public int Id { get; internal set; }

    /// The model name of a pad; for other devices, the name of their kind.
    public virtual string Name => Kind.ToString();

    /// The player who holds it, if any.
    public InputPlayer? Owner { get; internal set; }

    public int ElementCount => levels.Length;

    /// The label on the key or button.
    public string ElementName(int element) => names[element] ??= NameOf(element);

    private protected abstract string NameOf(int element);

    /// Whether pressing this shows that the player now uses the device.
    private protected virtual bool CountsAsUse(int element) => true;

    /// Call it when the player may have switched to another keyboard layout.
    public void ForgetNames() => Array.Clear(names);

    /// When the player last used it, in real seconds since the program started.
    internal double LastUsed { get; set; } = -1;

    public bool WasEverUsed => LastUsed >= 0;

    /// Whether anything on it is held, or was pressed since the last frame.
    public bool IsBeingUsed => WasEverUsed && LastUsed >= Clock.RealNow;

    /// Whether the players have decided who gets it. If so, it doesn't change hands by itself.
    public bool IsAssigned { get; set; }

    public bool WasUsedAfter(InputDevice other) => LastUsed > other.LastUsed;

    /// The current position of an element. For sticks and the mouse, it can be negative.
    public float Level(int element) => levels[element];

    /// Whether the element was pressed since the last frame; within a physics step, since the last step.
    public bool Pressed(int element) => buttons[element].Reading.Down;

    /// Whether any element was pressed since the last frame; within a physics step, since the last step.
    public bool PressedAny()
    {
        foreach (var button in buttons)
            if (button.Reading.Down) return true;
        return false;
    }

    public bool Held(int element) => buttons[element].Reading.Held;
    public bool Released(int element) => buttons[element].Reading.Up;

    public void Press(int element) => Set(element, 1);
    public void Release(int element) => Set(element, 0);

    public void Set(int element, float level)
    {
        if (level >= PressThreshold && levels[element] < PressThreshold) tapped[element] = true;
        levels[element] = level;
    }

    /// Releases everything, for example when the device is unplugged or the window loses focus.
    public void ReleaseAll() => Array.Clear(levels);

    internal bool WasTapped(int element) => tapped[element];

    internal virtual void Sample()
    {
        for (int i = 0; i < levels.Length; i++)
        {
            bool pressed = MathF.Abs(levels[i]) >= PressThreshold;
            if ((pressed || tapped[i]) && CountsAsUse(i)) LastUsed = Clock.RealNow;
            buttons[i].Sample(pressed, tapped[i]);
        }
    }

    internal void ConsumePresses()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Consume();
    }

    internal void Step()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Step();
    }

    /// Called after the players have read their actions.
    internal void ClearTaps() => Array.Clear(tapped);
}
