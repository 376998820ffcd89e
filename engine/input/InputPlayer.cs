namespace Brondelix.Engine;

/// One of the people at the machine, with the devices they hold and what those do for them.
public sealed class InputPlayer
{
    const float DeadZone = 0.3f;         // how far from the middle worn sticks rest
    const float FullFrom = 0.8f;         // how far some worn sticks get at full push

    internal static readonly DeviceKind[] MapKinds = [DeviceKind.Keyboard, DeviceKind.Mouse, DeviceKind.Joystick, DeviceKind.Custom];

    readonly InputMap[] maps;
    ButtonState[] buttons = [];
    float[] levels = [], rawLevels = [];
    Push[] pushes = [];
    double lastPress = double.NegativeInfinity;

    /// What the elements bound to an action do: pressed since the last frame, or held for longer.
    [Flags] enum Push : byte { None, Fresh, Steady }

    internal InputPlayer(int id, string name)
    {
        (Id, Name) = (id, name);
        maps = Array.ConvertAll(MapKinds, kind => new InputMap(kind, []));
    }

    public int Id { get; }
    public string Name { get; }

    public List<InputDevice> Devices { get; } = new();

    /// Those connected now, in the order in which the player got them.
    public List<Pad> Pads { get; } = new();

    public bool HasKeyboard => Devices.Contains(Input.Keyboard);

    /// The one used last; before any was used, the first.
    public InputDevice? LastDevice
    {
        get
        {
            var last = Devices.Count > 0 ? Devices[0] : null;
            foreach (var device in Devices)
                if (device.LastUsed > last!.LastUsed) last = device;
            return last;
        }
    }

    /// Went down since the last frame, or since the last physics step when a step asks.
    public bool Pressed(int action) => Seen(action).Down;
    public bool Held(int action) => Seen(action).Held;
    public bool Released(int action) => Seen(action).Up;

    /// The same press, on that one of the devices.
    public bool PressedOn(InputDevice device, int action)
    {
        foreach (var binding in Map(device.Kind).Bindings)
            if (binding.Action == action && device.Pressed(binding.Element)) return true;
        return false;
    }

    /// Let go before it became a long press.
    public bool ShortPressed(int action) => Seen(action).Short;

    /// The moment in which a held button becomes a long press, and all the time after it.
    public bool LongPressed(int action) => Seen(action).LongDown;
    public bool LongHeld(int action) => Seen(action).Long;

    /// Held for that many seconds. Pauses count, hangs of the computer don't.
    public bool HeldFor(int action, float seconds) => Seen(action).HeldFor(seconds, Clock.UnscaledNow);

    /// Any action at all went down.
    public bool PressedAny()
    {
        foreach (var button in buttons)
            if (button.Seen.Down) return true;
        return false;
    }

    public bool HeldAny()
    {
        foreach (var button in buttons)
            if (button.Seen.Held) return true;
        return false;
    }

    /// Seconds of real time since a button went down. Sticks and the keys that steer are no buttons: whoever pushes them runs, or chooses.
    public double SincePress => Clock.RealNow - lastPress;

    /// How long the hands had rested when that button went down: short for whoever hammers.
    public double RestBeforePress { get; private set; } = double.PositiveInfinity;

    /// -1 to 1; 0 while a stick is near its middle.
    public float Axis(int action) => (uint)action < levels.Length ? levels[action] : 0;

    /// The same without dead zone.
    public float RawAxis(int action) => (uint)action < rawLevels.Length ? rawLevels[action] : 0;

    public float Axis(string action) => Axis(Input.Action(action)?.Id ?? -1);
    public float RawAxis(string action) => RawAxis(Input.Action(action)?.Id ?? -1);

    /// What that kind of device does for this player.
    public InputMap Map(DeviceKind kind) => maps[Array.IndexOf(MapKinds, kind)];

    public void SetMap(InputMap map) => maps[Array.IndexOf(MapKinds, map.Kind)] = map;

    /// Back to what the game set out with.
    public void ResetMap(DeviceKind kind) => SetMap(Input.DefaultMap(kind).Copy());

    /// Players want nobody there: no device comes by itself.
    public bool IsLeftOut { get; set; }

    /// Takes the device from whoever had it. The mouse goes with the keyboard. What is held on it is no press of the new owner's.
    public void Take(InputDevice device)
    {
        if (device.Owner == this) return;
        device.Owner?.Drop(device);
        device.Owner = this;
        Devices.Add(device);
        foreach (var binding in Map(device.Kind).Bindings)
            if (binding.Action < buttons.Length && MathF.Abs(device.Level(binding.Element)) >= InputDevice.PressedFrom) buttons[binding.Action].Ignore();
        if (device is Pad pad) Pads.Add(pad);
        if (device is Keyboard) Take(Input.Mouse);
    }

    public void Drop(InputDevice device)
    {
        if (!Devices.Remove(device)) return;
        device.Owner = null;
        if (device is Pad pad)
        {
            Pads.Remove(pad);
            pad.StopMotors();                   // whatever made them run no longer finds this pad to stop them
        }
        if (device is Keyboard) Drop(Input.Mouse);
    }

    Sight Seen(int action) => (uint)action < buttons.Length ? buttons[action].Seen : default;

    internal void Use(int actionCount)
    {
        buttons = new ButtonState[actionCount];
        levels = new float[actionCount];
        rawLevels = new float[actionCount];
        pushes = new Push[actionCount];
        (lastPress, RestBeforePress) = (double.NegativeInfinity, double.PositiveInfinity);
        foreach (var map in maps) ResetMap(map.Kind);
    }

    /// Once in a frame, after the Devices.
    internal void Sample()
    {
        Array.Clear(pushes);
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
            buttons[i].Sample(pushes[i] != 0, pushes[i] == Push.Fresh);
        }
    }

    void Read(InputDevice device, Binding binding)
    {
        bool tapped = binding.Range != AxisRange.Negative && device.WasTapped(binding.Element);
        float level = binding.Contribution(device.Level(binding.Element));
        if (tapped && level == 0) level = binding.Contribution(1);          // down and up again since the last frame
        rawLevels[binding.Action] += level;
        levels[binding.Action] += OutsideDeadZone(level);
        if (tapped && !Steers(device, binding.Element)) NotePress();
        if (tapped) pushes[binding.Action] |= Push.Fresh;
        else if (MathF.Abs(level) >= InputDevice.PressedFrom) pushes[binding.Action] |= Push.Steady;
    }

    /// Also for a finger, and a mouse's button that does nothing else.
    internal void NotePress()
    {
        if (lastPress < Clock.RealNow) (RestBeforePress, lastPress) = (SincePress, Clock.RealNow);
    }

    bool Steers(InputDevice device, int element)
    {
        foreach (var binding in Map(device.Kind).Bindings)
            if (binding.Element == element && Input.Action(binding.Action) is { IsAxis: true, IsSpare: false }) return true;
        return false;
    }

    static float OutsideDeadZone(float level)
    {
        float size = Math.Clamp((MathF.Abs(level) - DeadZone) / (FullFrom - DeadZone), 0, 1);
        return level < 0 ? -size : size;
    }

    internal void SpendPresses()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Spend();
    }

    internal void Step()
    {
        for (int i = 0; i < buttons.Length; i++) buttons[i].Step();
    }
}
