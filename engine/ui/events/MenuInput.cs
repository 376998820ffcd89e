namespace Brondelix.Engine;

/// Lets every player work the menus with stick and buttons, and with mouse and fingers. It runs before all hooks of a frame.
public static class MenuInput
{
    const float PushedFrom = 0.5f, HeldFrom = 0.3f;         // how far a stick must go, and stay
    const float FirstRepeat = 0.4f, NextRepeat = 0.11f;     // real seconds until a held stick moves again

    record struct Push(MoveWay? Way, float Due);

    static readonly Push[] pushes = new Push[Input.Players.Length];
    static int horizontal = -1, vertical = -1, submit = -1, cancel = -1;

    /// Off, menus hear nothing: while a key is being bound, for one. What is still held when it comes on again moves nothing.
    public static bool IsOn { get; set; } = true;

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
        Pointers.Follow();
        for (int i = 0; i < pushes.Length; i++)
            if (Pushed(Input.Players[i], ref pushes[i]) is { } way) Move(way);
        foreach (var player in Input.Players)
            if (player.Pressed(submit) && Submit() || player.Pressed(cancel) && Cancel()) Input.SpendPresses();
    }

    /// For a menu that opens in the middle of play: who is still running moves nothing in it.
    public static void ForgetHeld()
    {
        for (int i = 0; i < pushes.Length; i++) pushes[i] = new(WayOf(StickOf(Input.Players[i])), float.MaxValue);
    }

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
