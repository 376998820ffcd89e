namespace Brondelix.Engine;

/// Lets every player use the menus with stick and buttons, or with mouse and fingers. It runs before all hooks of a frame.
public static class MenuInput
{
    const float PushThreshold = 0.5f, HoldThreshold = 0.3f; // shares of a stick's full tilt: from the first on, the stick counts as pushed; until it falls below the second, it still counts as held
    const float FirstRepeatDelay = 0.4f, RepeatInterval = 0.11f; // real seconds until a held stick moves the selection for the second time, and then for each further time
    const float RestTime = 0.4f;                            // real seconds without a press; players who hammer on a button never pause that long

    record struct StickPush(MoveDirection? Way, double RepeatsAt);

    static readonly StickPush[] stickPushes = new StickPush[Input.Players.Length];
    static readonly bool[] isMashing = new bool[Input.Players.Length];      // players who have been hammering since before the menu opened
    static int horizontal = -1, vertical = -1, submit = -1, cancel = -1;

    /// While this is off, menus ignore all input, for instance while a key is being bound. Sticks still held when it comes on again move nothing.
    public static bool IsOn { get; set; } = true;

    /// The player whose input the menus are handling right now; null at all other times.
    public static InputPlayer? Player { get; private set; }

    /// Sets which actions move, confirm and go back.
    public static void SetActions(int horizontalAction, int verticalAction, int submitAction, int cancelAction) =>
        (horizontal, vertical, submit, cancel) = (horizontalAction, verticalAction, submitAction, cancelAction);

    internal static void Run()
    {
        if (!IsOn)
        {
            Pointers.ReleaseAll();
            IgnoreHeldSticks();
            return;
        }
        Player = Pointers.Player;
        Pointers.Follow();
        for (int i = 0; i < stickPushes.Length; i++)
        {
            Player = Input.Players[i];
            if (Pushed(Player, ref stickPushes[i]) is { } way && !(isMashing[i] && Player.SecondsSincePress < RestTime)) Move(way);
        }
        foreach (var player in Input.Players)
        {
            Player = player;
            if ((player.Pressed(submit) || player.Pressed(cancel)) && AcceptsPressOf(player) && (player.Pressed(submit) && Submit() || player.Pressed(cancel) && Cancel())) Input.ConsumePresses();
        }
        Player = null;
    }

    /// For menus that open in the middle of play: a stick that is already held then moves nothing in the menu until the player lets go and pushes it again.
    public static void IgnoreHeldSticks()
    {
        for (int i = 0; i < stickPushes.Length; i++) stickPushes[i] = new(DirectionOf(StickOf(Input.Players[i])), double.MaxValue);
    }

    /// For menus that open in the middle of play: players who go on hammering buttons can't press or move anything in them until their hands have rested.
    public static void IgnoreButtonMashing()
    {
        foreach (var (i, player) in Input.Players.Index()) isMashing[i] = (player.SecondsSincePress > 0 ? player.SecondsSincePress : player.IdleSecondsBeforePress) < RestTime;
    }

    /// Whether this player's presses are meant for the menu.
    public static bool AcceptsPressOf(InputPlayer? player) => player is null || !(isMashing[Array.IndexOf(Input.Players, player)] &= player.IdleSecondsBeforePress < RestTime);

    /// Returns a player's axis, for a menu that reads it itself: 0 while the player still holds a push from before the menu opened.
    public static float MenuAxis(InputPlayer player, int axis) => IsIgnored(stickPushes[Array.IndexOf(Input.Players, player)]) ? 0 : player.Axis(axis);

    static bool IsIgnored(StickPush push) => push is { Way: not null, RepeatsAt: double.MaxValue };

    static MoveDirection? Pushed(InputPlayer player, ref StickPush push)
    {
        var stick = StickOf(player);
        if (push.Way is { } held && Vector2.Dot(stick, Navigation.VectorOf(held)) >= HoldThreshold)
        {
            if (Clock.ExactUnscaledNow + Clock.Tolerance < push.RepeatsAt) return null;
            push.RepeatsAt = Clock.ExactUnscaledNow + RepeatInterval;
            return held;
        }
        push = new(DirectionOf(stick), Clock.ExactUnscaledNow + FirstRepeatDelay);
        return push.Way;
    }

    static Vector2 StickOf(InputPlayer player) => new(player.RawAxis(horizontal), player.RawAxis(vertical));

    static MoveDirection? DirectionOf(Vector2 stick)
    {
        var far = Vector2.Abs(stick);
        if (MathF.Max(far.X, far.Y) < PushThreshold) return null;
        if (far.X > far.Y) return stick.X < 0 ? MoveDirection.Left : MoveDirection.Right;
        return stick.Y < 0 ? MoveDirection.Down : MoveDirection.Up;
    }

    static void Move(MoveDirection way)
    {
        var from = Selection.Current.Is(out var selected) && selected.ActiveInHierarchy && Modal.Allows(selected) ? selected : null;
        if (from != null && !CanvasGroup.TakesInput(from)) return;
        if (Widget.Ask(from, way, static (widget, way) => widget.OnMove(way)) != null) return;
        var next = from != null && from.Get<Selectable>().Is(out var control) ? control.Next(way) : Navigation.FirstReachable();
        if (next == null) return;
        Pointers.ForgetMouse();
        next.SelectByPlayer();
    }

    static bool Submit() => Widget.Ask(SubmitTarget, 0, static (widget, _) => widget.OnSubmit()) != null;

    static bool Cancel()
    {
        if (Modal.Top is { closesOnCancel: true }) return Modal.DismissTop();
        return Widget.Ask(SubmitTarget, 0, static (widget, _) => widget.OnCancel()) != null;
    }

    static SceneObject? SubmitTarget => Selection.Current.Is(out var selected) && Selectable.IsWithinReach(selected) ? selected : null;
}
