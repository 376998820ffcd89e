namespace Brondelix.Engine;

/// The mouse or one finger, as the canvases feel it.
public sealed class Pointer
{
    const float DragFrom = 1 / 70f;         // share of the screen's height; smaller moves are only the trembling of a press

    readonly List<SceneObject> entered = new(), under = new();
    SceneObject? over, pressed;
    Widget? dragged;
    bool isDown, hasMovedOff;

    internal Pointer(bool isFinger) => IsFinger = isFinger;

    public bool IsFinger { get; }

    /// In pixels from the lower left corner of the screen: now, at its last move, and when it went down.
    public Vector2 Position { get; private set; }
    public Vector2 Before { get; private set; }
    public Vector2 Start { get; private set; }

    /// Whether it has moved more to the side than up or down since it went down.
    public bool GoesSideways => MathF.Abs(Position.X - Start.X) > MathF.Abs(Position.Y - Start.Y);

    internal long Finger { get; set; }
    internal bool IsDown => isDown;

    /// Its position in the space of a rectangle.
    public Vector2 PlaceIn(CanvasRect box) => box.PlaceOf(Position);

    internal void MoveTo(Vector2 position)
    {
        (Before, Position) = (Position, position);
        if (dragged == null) Hover(Canvases.Under(position));
        if (isDown) Drag();
    }

    internal void Hover(SceneObject? target)
    {
        over = target;
        under.Clear();
        for (var at = target != null ? target.Transform : null; at != null; at = at.Parent) under.Add(at.Object);
        foreach (var each in entered)
            if (!under.Contains(each)) Widget.Tell(each, static widget => widget.OnPointerLeave());
        foreach (var each in under)
            if (!entered.Contains(each)) Widget.Tell(each, static widget => widget.OnPointerEnter());
        entered.Clear();
        entered.AddRange(under);
    }

    internal void Press()
    {
        (isDown, hasMovedOff, Start) = (true, false, Position);
        MenuInput.Player?.NotePress();
        if (Modal.Top is { leavesOnPressOutside: true } && (over == null || !Modal.Allows(over))) Modal.DismissTop();
        else if (Widget.AskUpward(over, 0, static (_, _) => true).Is(out var widget)) pressed = widget.Object;
        else return;
        if (!IsFinger) Input.SpendPresses();        // or the hero would react to the mouse button too
        Widget.Tell(pressed, this, static (widget, pointer) => widget.OnPointerDown(pointer));
    }

    void Drag()
    {
        if (!hasMovedOff && Vector2.Distance(Position, Start) >= DragFrom * Screen.Height)
        {
            hasMovedOff = true;
            dragged = Widget.AskUpward(pressed, this, static (widget, pointer) => widget.TakesDrag(pointer));
            if (dragged != null && dragged.Object != pressed)
            {
                TellUp();                           // scrolling must not end in a click
                pressed = dragged.Object;
            }
        }
        if (dragged != null) Widget.Tell(dragged.Object, this, static (widget, pointer) => widget.OnDrag(pointer));
    }

    internal void Release(bool mayClick)
    {
        TellUp();
        if (mayClick && dragged == null && pressed != null && entered.Contains(pressed))
            Widget.Tell(pressed, this, static (widget, pointer) => widget.OnPointerClick(pointer));
        (isDown, pressed, dragged) = (false, null, null);
        if (IsFinger) Hover(null);
    }

    void TellUp() => Widget.Tell(pressed, this, static (widget, pointer) => widget.OnPointerUp(pointer));

    internal void Turn(float notches) => Widget.AskUpward(over, notches, static (widget, notches) => widget.OnWheel(notches));
}
