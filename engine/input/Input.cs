namespace Brondelix.Engine;

/// Who plays with what. Reads in frames and in physics steps each see every press exactly once.
public static class Input
{
    public const int SystemPlayer = 9999999;
    public const int PlayerCount = 4;

    public static Keyboard Keyboard { get; } = new();
    public static Mouse Mouse { get; } = new();
    public static TouchControls TouchControls { get; } = new();

    static readonly InputPlayer[] players =
    [
        new(0, "Player 0"), new(1, "Player 1"), new(2, "Player 2"), new(3, "Player 3"), new(SystemPlayer, "System"),
    ];
    static readonly List<Pad> pads = new(), absent = new();
    static readonly List<InputDevice> devices = [Keyboard, Mouse, TouchControls];
    static readonly Fingers fingers = new();
    static InputAction[] actions = [];
    static InputMap[] defaults = [];
    static int padCount;

    internal static List<InputDevice> Devices => devices;
    internal static InputPlayer[] All => players;

    /// Players 0 to 3, then the system player.
    public static IReadOnlyList<InputPlayer> Players => players;

    public static IReadOnlyList<InputAction> Actions => actions;

    /// The pads connected now.
    public static IReadOnlyList<Pad> Pads => pads;

    /// The fingers on the screen in this frame, those that just left it included.
    public static IReadOnlyList<Touch> Touches => fingers.Touches;

    /// Whether the game has said what there is to do.
    public static bool IsReady => actions.Length > 0;

    /// The pad already has its owner.
    public static event Action<Pad>? PadConnected;

    /// The pad no longer counts among the connected ones, but its owner still holds it.
    public static event Action<Pad>? PadDisconnected;

    /// Null for a number that nobody has.
    public static InputPlayer? Player(int id)
    {
        foreach (var player in players)
            if (player.Id == id) return player;
        return null;
    }

    public static InputAction? Action(int id)
    {
        foreach (var action in actions)
            if (action.Id == id) return action;
        return null;
    }

    public static InputAction? Action(string name)
    {
        foreach (var action in actions)
            if (action.Name == name) return action;
        return null;
    }

    /// Any of the players, the system player included.
    public static bool AnyPressed(int action)
    {
        foreach (var player in players)
            if (player.Pressed(action)) return true;
        return false;
    }

    /// Any player pressed anything that does something.
    public static bool AnyPressed()
    {
        foreach (var player in players)
            if (player.PressedAny()) return true;
        return false;
    }

    /// Tells what there is to do and which elements do it at first. The first player gets the keyboard.
    public static void Use(InputAction[] newActions, params InputMap[] maps)
    {
        (actions, defaults) = (newActions, maps);
        int count = actions.Max(action => action.Id) + 1;
        foreach (var player in players) player.Use(count);
        players[0].Take(Keyboard);
        players[0].Take(TouchControls);
    }

    internal static InputMap DefaultMap(DeviceKind kind) => Array.Find(defaults, map => map.Kind == kind) ?? new(kind, []);

    /// A pad that comes back has its old number and its old owner; a new one goes to the first player without.
    public static void Plug(Pad pad)
    {
        if (pads.Contains(pad)) return;
        int known = absent.FindIndex(gone => gone.Mark == pad.Mark);
        InputPlayer? owner;
        if (known >= 0)
        {
            (pad.Id, owner) = (absent[known].Id, absent[known].LastOwner);
            absent.RemoveAt(known);
        }
        else (pad.Id, owner) = (padCount++, FirstWithoutPad());
        pad.IsConnected = true;
        pads.Add(pad);
        devices.Add(pad);
        owner?.Take(pad);
        PadConnected?.Invoke(pad);
    }

    public static void Unplug(Pad pad)
    {
        if (!pads.Remove(pad)) return;
        devices.Remove(pad);
        pad.IsConnected = false;
        pad.ReleaseAll();
        pad.LastOwner = pad.Owner;
        absent.Add(pad);
        PadDisconnected?.Invoke(pad);
        pad.Owner?.Drop(pad);
    }

    /// The window tells of each finger that comes, moves or leaves, in pixels from the lower left corner.
    public static void SetFinger(long finger, Vector2 position, bool touches) => fingers.Set(finger, position, touches);

    internal static void SampleFingers() => fingers.Sample();

    static InputPlayer? FirstWithoutPad()
    {
        for (int i = 0; i < PlayerCount; i++)
            if (players[i].Pads.Count == 0) return players[i];
        return null;
    }
}
