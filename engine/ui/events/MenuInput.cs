namespace Brondelix.Engine;

/// Lets every player work the menus with stick and buttons, and with mouse and fingers. It runs before all hooks of a frame.
public static class MenuInput
{
    const float PushedFrom = 0.5f, HeldFrom = 0.3f;         // how far a stick must go, and stay
    const float FirstRepeat = 0.4f, NextRepeat = 0.11f;     // real seconds until a held stick moves again
    const float Rest = 0.4f;                                // real seconds without a press: who hammers makes none

    record struct Push(MoveWay? Way, float Due);

    static readonly Push[] pushes = new Push[Input.Players.Length];
    static readonly bool[] hammers = new bool[Input.Players.Length];        // since before the menu came
    static int horizontal = -1, vertical = -1, submit = -1, cancel = -1;

    /// Off, menus hear nothing: while a key is being bound, for one. What is still held when it comes on again moves nothing.
    public static bool IsOn { get; set; } = true;

    /// Who works the menus at this moment; null while they don't listen.
    public static InputPlayer? Player { get; private set; }

    /// Tells which actions move, confirm and go back.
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

    /// For whatever opens in the middle of play: who is still running moves nothing in it until he pushes anew.
    public static void ForgetHeld()
    {
        for (int i = 0; i < pushes.Length; i++) pushes[i] = new(WayOf(StickOf(Input.Players[i])), float.MaxValue);
    }

    /// The same for buttons: whoever was fighting when it opened, and fights on, presses and moves nothing in it until his hands have rested.
    public static void LetHandsRest()
    {
        foreach (var (i, player) in Input.Players.Index()) hammers[i] = (player.SincePress > 0 ? player.SincePress : player.RestBeforePress) < Rest;
    }

    /// Whether what that player presses now is meant for the menu.
    public static bool Hears(InputPlayer? player) => player is null || !(hammers[Array.IndexOf(Input.Players, player)] &= player.RestBeforePress < Rest);

    /// A player's axis, for a menu that reads it itself: 0 while he holds what he pushed before it opened.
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
