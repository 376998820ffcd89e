namespace Brondelix.Engine;

/// One of the people at the machine, with their devices and what these do for them.
public sealed class InputPlayer
{
    const float DeadZone = 0.3f;         // some worn sticks rest this far from the middle
    const float FullThreshold = 0.8f;    // some worn sticks get no further than this when fully pushed

    internal static readonly DeviceKind[] MapKinds = [DeviceKind.Keyboard, DeviceKind.Mouse, DeviceKind.Joystick, DeviceKind.Custom];

    readonly InputMap[] maps;
    ButtonState[] buttons = [];
    float[] levels = [], rawLevels = [];
    PressAge[] pressAges = [];
    double lastPressTime = double.NegativeInfinity;

    /// How the elements bound to an action are pressed: since the last frame, or for longer.
    [Flags] enum PressAge : byte { None, Fresh, Old }

    internal InputPlayer(int id, string name)
    {
        (Id, Name) = (id, name);
        maps = Array.ConvertAll(MapKinds, kind => new InputMap(kind, []));
    }

    public int Id { get; }
    public string Name { get; }

    public List<InputDevice> Devices { get; } = new();

    /// Connected pads, in the order in which the player got them.
    public List<Pad> Pads { get; } = new();

    public bool HasKeyboard => Devices.Contains(Input.Keyboard);

    /// The device used last. Before any is used, it is the first one; touch controls only count once they are used.
    public InputDevice? LastDevice
    {
        get
        {
            var last = Devices.Count > 0 ? Devices[0] : null;
            foreach (var device in Devices)
                if (device.LastUsed > last!.LastUsed || last is TouchControls { WasEverUsed: false }) last = device;
            return last;
        }
    }

    /// Whether the action was pressed since the last frame; within a physics step, since the last step.
    public bool Pressed(int action) => ReadingOf(action).Down;
    public bool Held(int action) => ReadingOf(action).Held;
    public bool Released(int action) => ReadingOf(action).Up;

    /// Whether the action was pressed on this device.
    public bool PressedOn(InputDevice device, int action)
    {
        foreach (var binding in Map(device.Kind).Bindings)
            if (binding.Action == action && device.Pressed(binding.Element)) return true;
        return false;
    }

    /// Whether the button was released before the press became a long one.
    public bool ShortPressed(int action) => ReadingOf(action).ShortPressed;

    /// `LongPressed`: whether a press has just become a long one. `LongHeld`: whether the long press is still held.
    public bool LongPressed(int action) => ReadingOf(action).LongDown;
    public bool LongHeld(int action) => ReadingOf(action).LongHeld;

    /// Whether the button has been held for this many seconds. Pauses count, but not the time when the computer hangs.
    public bool HeldFor(int action, float seconds) => ReadingOf(action).HeldFor(seconds, Clock.ExactUnscaledNow);

    /// Whether any action at all was pressed.
    public bool PressedAny()
    {
        foreach (var button in buttons)
            if (button.Reading.Down) return true;
        return false;
    }

    public bool HeldAny()
    {
        foreach (var button in buttons)
            if (button.Reading.Held) return true;
        return false;
    }

    /// Real seconds since the last press of a button. Sticks and keys that steer don't count, as they are used all the time to run and to choose.
    public double SecondsSincePress => Clock.RealNow - lastPressTime;

    /// Seconds without any press before the last press: few if the player is hammering a button.
    public double IdleSecondsBeforePress { get; private set; } = double.PositiveInfinity;

    /// -1 to 1; 0 while a stick is near its middle.
    public float Axis(int action) => (uint)action < levels.Length ? levels[action] : 0;

    /// From -1 to 1, without a dead zone.
    public float RawAxis(int action) => (uint)action < rawLevels.Length ? rawLevels[action] : 0;

    public float Axis(string action) => Axis(Input.Action(action)?.Id ?? -1);
    public float RawAxis(string action) => RawAxis(Input.Action(action)?.Id ?? -1);

    /// Returns the player's bindings for this kind of device: which button or stick does what.
    public InputMap Map(DeviceKind kind) => maps[Array.IndexOf(MapKinds, kind)];

    public void SetMap(InputMap map) => maps[Array.IndexOf(MapKinds, map.Kind)] = map;

    /// Restores the game's default bindings.
    public void ResetMap(DeviceKind kind) => SetMap(Input.DefaultMap(kind).Copy());

    /// Whether this player is to stay out of the game. If so, the player only gets a device when somebody assigns it.
    public bool StaysOutOfGame { get; set; }

    /// If the action's button is held, ignores it until it is released. The press that chooses a new button for an action mustn't also trigger the action.
    internal void IgnoreHeld(int action) => buttons[action].Ignore();

    /// Takes the device from its previous owner. The mouse goes with the keyboard. Buttons that are already held don't count as pressed by the new owner.
    public void AddDevice(InputDevice device)
    {
        if (device.Owner == this) return;
        device.Owner?.RemoveDevice(device);
        device.Owner = this;
        Devices.Add(device);
        foreach (var binding in Map(device.Kind).Bindings)
            if (binding.Action < buttons.Length && MathF.Abs(device.Level(binding.Element)) >= InputDevice.PressThreshold) buttons[binding.Action].Ignore();
        if (device is Pad pad) Pads.Add(pad);
        if (device is Keyboard) AddDevice(Input.Mouse);
    }

    public void RemoveDevice(InputDevice device)
    {
        if (!Devices.Remove(device)) return;
        device.Owner = null;
        if (device is Pad pad)
        {
            Pads.Remove(pad);
            pad.StopMotors();                   // code that switched them on can't find this pad any more to stop them
        }
        if (device is Keyboard) RemoveDevice(Input.Mouse);
    }

    ButtonReading ReadingOf(int action) => (uint)action < buttons.Length ? buttons[action].Reading : default;

    internal void SetActionCount(int actionCount)
    {
        buttons = new ButtonState[actionCount];
        levels = new float[actionCount];
        rawLevels = new float[actionCount];
        pressAges = new PressAge[actionCount];
        (lastPressTime, IdleSecondsBeforePress) = (double.NegativeInfinity, double.PositiveInfinity);
        foreach (var map in maps) ResetMap(map.Kind);
    }

    /// Called once a frame, after the devices have been read.
    internal void Sample()
    {
        Array.Clear(pressAges);
        Array.Clear(rawLevels);
        Array.Clear(levels);
        foreach (var device in Devices)
        {
            if (device is Mouse && Input.MouseActsAsFinger) continue;
            foreach (var binding in Map(device.Kind).Bindings) Read(device, binding);
        }
        for (int i = 0; i < buttons.Length; i++)
        {
            rawLevels[i] = Math.Clamp(rawLevels[i], -1, 1);
            levels[i] = Math.Clamp(levels[i], -1, 1);
            buttons[i].Sample(pressAges[i] != 0, pressAges[i] == PressAge.Fresh);
        }
    }

    void Read(InputDevice device, Binding binding)
    {
        bool tapped = binding.Range != AxisRange.Negative && device.WasTapped(binding.Element);
        float level = binding.Contribution(device.Level(binding.Element));
        if (tapped && level == 0) level = binding.Contribution(1);          // pressed and released again since the last frame
        rawLevels[binding.Action] += level;
        levels[binding.Action] += LevelBeyondDeadZone(level);
        if (tapped && !IsSteeringElement(device, binding.Element)) RememberPress();
        if (tapped) pressAges[binding.Action] |= PressAge.Fresh;
        else if (MathF.Abs(level) >= InputDevice.PressThreshold) pressAges[binding.Action] |= PressAge.Old;
    }

    /// Notes the time of a press, for `SecondsSincePress`. Also called for fingers on the screen, and for mouse buttons without a binding.
    internal void RememberPress()
    {
        if (lastPressTime < Clock.RealNow) (IdleSecondsBeforePress, lastPressTime) = (SecondsSincePress, Clock.RealNow);
    }

    bool IsSteeringElement(InputDevice device, int element)
    {
        foreach (var binding in Map(device.Kind).Bindings)
            if (binding.Element == element && Input.Action(binding.Action) is { IsAxis: true, RepeatsAnotherAction: false }) return true;
        return false;
    }

    static float LevelBeyondDeadZone(float level)
    {
        float size = Math.Clamp((MathF.Abs(level) - DeadZone) / (FullThreshold - DeadZone), 0, 1);
        return level < 0 ? -size : size;
    }

    internal void ConsumePresses()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Consume();
    }

    internal void Step()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Step();
    }
}
