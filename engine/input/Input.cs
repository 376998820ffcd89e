namespace Brondelix.Engine;

/// Knows who plays with which device. Frames see every press exactly once, and so do physics steps.
/// Looping over its lists allocates no memory. Only this class may change them.
public static class Input
{
    public const int SystemPlayerId = 9999999;
    public const int PlayerCount = 4;

    static readonly List<Pad> disconnectedPads = new();
    static readonly Fingers fingers = new();
    static InputMap[] defaultMaps = [];
    static int padCount;

    public static Keyboard Keyboard { get; } = new();
    public static Mouse Mouse { get; } = new();
    public static TouchControls TouchControls { get; } = new();

    internal static List<InputDevice> Devices { get; } = [Keyboard, Mouse, TouchControls];

    /// The pads connected now.
    public static List<Pad> Pads { get; } = new();

    /// The fingers on the screen in this frame, including those that have just left it.
    public static List<Touch> Touches => fingers.Touches;

    /// Players 0 to 3, then the system player.
    public static InputPlayer[] Players { get; } =
        [new(0, "Player 0"), new(1, "Player 1"), new(2, "Player 2"), new(3, "Player 3"), new(SystemPlayerId, "System")];

    /// Everything that players can do.
    public static InputAction[] Actions { get; private set; } = [];

    /// Whether the game has defined its actions.
    public static bool IsReady => Actions.Length > 0;

    /// Raised when a pad is connected, and when a pad without an owner gets one. `Pad.Owner` is already up to date.
    public static event Action<Pad>? PadConnected;

    /// Raised when a pad is disconnected. It has left the list of pads, but its owner still has it.
    public static event Action<Pad>? PadDisconnected;

    /// Raised after the devices are read, but before the players' actions are. If a player is given a device now, its presses count for him at once.
    public static event Action? DevicesRead;

    /// Returns null if no player has this number.
    public static InputPlayer? Player(int id)
    {
        foreach (var player in Players)
            if (player.Id == id) return player;
        return null;
    }

    public static InputAction? Action(int id)
    {
        foreach (var action in Actions)
            if (action.Id == id) return action;
        return null;
    }

    public static InputAction? Action(string name)
    {
        foreach (var action in Actions)
            if (action.Name == name) return action;
        return null;
    }

    /// Whether any player pressed this action, including the system player.
    public static bool AnyPressed(int action)
    {
        foreach (var player in Players)
            if (player.Pressed(action)) return true;
        return false;
    }

    /// Whether any player pressed any action.
    public static bool AnyPressed()
    {
        foreach (var player in Players)
            if (player.PressedAny()) return true;
        return false;
    }

    /// Ends the presses of this frame: whoever asks later doesn't see them. Held buttons still count as held.
    public static void ConsumePresses()
    {
        foreach (var player in Players) player.ConsumePresses();
        foreach (var device in Devices) device.ConsumePresses();
    }

    /// Defines the game's actions and their default bindings. The first player gets the keyboard.
    public static void SetActions(InputAction[] actions, params InputMap[] maps)
    {
        (Actions, defaultMaps) = (actions, maps);
        int count = actions.Max(action => action.Id) + 1;
        foreach (var player in Players) player.SetActionCount(count);
        Players[0].AddDevice(Keyboard);
        Players[0].AddDevice(TouchControls);
    }

    internal static InputMap DefaultMap(DeviceKind kind) => Array.Find(defaultMaps, map => map.Kind == kind) ?? new(kind, []);

    /// A returning pad gets its old number and its old owner back. A new one goes to the first player without a pad.
    public static void Plug(Pad pad)
    {
        if (Pads.Contains(pad)) return;
        int known = disconnectedPads.FindIndex(gone => gone.HardwareId == pad.HardwareId);
        InputPlayer? owner;
        if (known >= 0)
        {
            (pad.Id, owner, pad.IsAssigned) = (disconnectedPads[known].Id, disconnectedPads[known].LastOwner ?? FirstWithoutPad(), disconnectedPads[known].IsAssigned);
            disconnectedPads.RemoveAt(known);
        }
        else (pad.Id, owner) = (padCount++, FirstWithoutPad());
        pad.IsConnected = true;
        Pads.Add(pad);
        Devices.Add(pad);
        owner?.AddDevice(pad);
        RaisePadEvent(PadConnected, pad);
    }

    public static void Unplug(Pad pad)
    {
        if (!Pads.Remove(pad)) return;
        Devices.Remove(pad);
        pad.IsConnected = false;
        pad.ReleaseAll();
        pad.LastOwner = pad.Owner;
        disconnectedPads.Add(pad);
        RaisePadEvent(PadDisconnected, pad);
        pad.Owner?.RemoveDevice(pad);
    }

    /// Whether a pad without an owner goes to a player as soon as somebody uses it. If off, it waits until the game assigns it.
    public static bool AssignsSparePads { get; set; } = true;

    /// Gives a spare pad to the first player who has neither a pad nor the keyboard, as soon as somebody uses it.
    internal static void AssignSparePads()
    {
        if (!AssignsSparePads) return;
        for (int i = 0; i < Pads.Count; i++)
        {
            var pad = Pads[i];
            if (pad.Owner is not null || !pad.IsBeingUsed || Array.Find(Players, static player => player is { Id: < PlayerCount, Pads.Count: 0, HasKeyboard: false, StaysOutOfGame: false }) is not { } player) continue;
            player.AddDevice(pad);
            RaisePadEvent(PadConnected, pad);
        }
    }

    internal static void RaiseDevicesRead()
    {
        try { DevicesRead?.Invoke(); }
        catch (Exception error) { Log.Exception(error, null); }
    }

    static void RaisePadEvent(Action<Pad>? listeners, Pad pad)
    {
        try { listeners?.Invoke(pad); }
        catch (Exception error) { Log.Exception(error, pad); }
    }

    /// Called by the window when a finger comes, moves or leaves, in pixels from the lower left corner. A touch is cancelled
    /// when the system takes it over for a gesture of its own.
    public static void SetFinger(long finger, Vector2 position, bool touches, bool cancelled = false) => fingers.Set(finger, position, touches, cancelled);

    /// If on, the left button acts as a finger and the wheel as two fingers that pinch. The mouse does nothing else then.
    public static bool MouseActsAsFinger { get; set; }

    internal static void SampleFingers()
    {
        if (MouseActsAsFinger) MouseFinger.Follow(Mouse);
        fingers.Sample();
        if (Touches.Count > 0) TouchControls.LastUsed = Clock.RealNow;
    }

    static InputPlayer? FirstWithoutPad()
    {
        for (int i = 0; i < PlayerCount; i++)
            if (Players[i] is { Pads.Count: 0, StaysOutOfGame: false }) return Players[i];
        return null;
    }
}
