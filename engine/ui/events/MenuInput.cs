namespace Brondelix.Engine;

/// Lets every player use the menus with stick and buttons, or with mouse and fingers. It runs before all hooks of a frame.
public static class MenuInput
{
    const float PushedFrom = 0.5f, HeldFrom = 0.3f;         // how far a stick must go for a push, and how far out it must stay to hold it; 0 to 1
    const float FirstRepeat = 0.4f, NextRepeat = 0.11f;     // real seconds until a held stick moves the selection for the second time, and then for each further time
    const float Rest = 0.4f;                                // real seconds without a press; players who hammer on a button never pause that long

    record struct Push(MoveWay? Way, float Due);

    static readonly Push[] pushes = new Push[Input.Players.Length];
    static readonly bool[] hammers = new bool[Input.Players.Length];        // players who have been hammering since before the menu opened
    static int horizontal = -1, vertical = -1, submit = -1, cancel = -1;

    /// While this is off, menus ignore all input, for instance while a key is being bound. Sticks still held when it comes on again move nothing.
    public static bool IsOn { get; set; } = true;

    /// The player whose input the menus are handling right now; null at all other times.
    public static InputPlayer? Player { get; private set; }

    /// Sets which actions move, confirm and go back.
    public static void Use(int horizontalAction, int verticalAction, int submitAction, int cancelAction) =>
        (horizontal, vertical, submit, cancel) = (horizontalAction, verticalAction, submitAction, cancelAction);

    internal static void Run()
    {
        if (!IsOn)
        {
            Pointers.LetGo();
            ForgetHeld();
            return;
        }
        Player = Pointers.Player;
        Pointers.Follow();
        for (int i = 0; i < pushes.Length; i++)
        {
            Player = Input.Players[i];
            if (Pushed(Player, ref pushes[i]) is { } way && !(hammers[i] && Player.SincePress < Rest)) Move(way);
        }
        foreach (var player in Input.Players)
        {
            Player = player;
            if ((player.Pressed(submit) || player.Pressed(cancel)) && Hears(player) && (player.Pressed(submit) && Submit() || player.Pressed(cancel) && Cancel())) Input.SpendPresses();
        }
        Player = null;
    }

    /// For menus that open in the middle of play: players who are still running move nothing in them until they push again.
    public static void ForgetHeld()
    {
        for (int i = 0; i < pushes.Length; i++) pushes[i] = new(WayOf(StickOf(Input.Players[i])), float.MaxValue);
    }

    /// Does the same for buttons: players who go on fighting while a menu opens can't press or move anything in it until their hands have rested.
    public static void LetHandsRest()
    {
        foreach (var (i, player) in Input.Players.Index()) hammers[i] = (player.SincePress > 0 ? player.SincePress : player.RestBeforePress) < Rest;
    }

    /// Whether this player's presses are meant for the menu.
    public static bool Hears(InputPlayer? player) => player is null || !(hammers[Array.IndexOf(Input.Players, player)] &= player.RestBeforePress < Rest);

    /// Returns a player's axis, for a menu that reads it itself: 0 while the player still holds a push from before the menu opened.
    public static float Tilt(InputPlayer player, int axis) => IsForgotten(pushes[Array.IndexOf(Input.Players, player)]) ? 0 : player.Axis(axis);

    static bool IsForgotten(Push push) => push is { Way: not null, Due: float.MaxValue };

    static MoveWay? Pushed(InputPlayer player, ref Push push)
    {
        var stick = StickOf(player);
        if (push.Way is { } held && Vector2.Dot(stick, Navigation.StepOf(held)) >= HeldFrom)
        {
            if (Clock.UnscaledNow < push.Due) return null;
            push.Due = Clock.UnscaledNow + NextRepeat;
            return held;
        }
        push = new(WayOf(stick), Clock.UnscaledNow + FirstRepeat);
        return push.Way;
    }

    static Vector2 StickOf(InputPlayer player) => new(player.RawAxis(horizontal), player.RawAxis(vertical));

    static MoveWay? WayOf(Vector2 stick)
    {
        var far = Vector2.Abs(stick);
        if (MathF.Max(far.X, far.Y) < PushedFrom) return null;
        if (far.X > far.Y) return stick.X < 0 ? MoveWay.Left : MoveWay.Right;
        return stick.Y < 0 ? MoveWay.Down : MoveWay.Up;
    }

    static void Move(MoveWay way)
    {
        var from = Selection.Current.Is(out var selected) && selected.ActiveInHierarchy && Modal.Allows(selected) ? selected : null;
        if (from != null && !CanvasGroup.TakesInput(from)) return;
        if (Widget.Ask(from, way, static (widget, way) => widget.OnMove(way)) != null) return;
        var next = from != null && from.Get<Selectable>().Is(out var control) ? control.Next(way) : Navigation.First();
        if (next == null) return;
        Pointers.ForgetMouse();
        next.SelectByPlayer();
    }

    static bool Submit() => Widget.Ask(Listening, 0, static (widget, _) => widget.OnSubmit()) != null;

    static bool Cancel()
    {
        if (Modal.Top is { leavesOnCancel: true }) return Modal.DismissTop();
        return Widget.Ask(Listening, 0, static (widget, _) => widget.OnCancel()) != null;
    }

    static SceneObject? Listening => Selection.Current.Is(out var selected) && Selectable.IsWithinReach(selected) ? selected : null;
}
