namespace Brondelix.Engine;

/// The mouse or one finger: what it points at, presses and drags on the canvases.
public sealed class Pointer
{
    const float DragThreshold = 1 / 70f;    // share of the screen's height; smaller moves are only the trembling of a press

    readonly List<SceneObject> entered = new(), hoveredChain = new();
    SceneObject? hovered, pressed;
    Widget? dragged;
    bool isDown, hasMovedOff;

    internal Pointer(bool isFinger) => IsFinger = isFinger;

    public bool IsFinger { get; }

    /// In pixels from the lower left corner of the screen: now, before the last move, and when the pointer went down.
    public Vector2 Position { get; private set; }
    public Vector2 LastPosition { get; private set; }
    public Vector2 Start { get; private set; }

    /// Whether the pointer has moved more to the side than up or down since the press began.
    public bool GoesSideways => MathF.Abs(Position.X - Start.X) > MathF.Abs(Position.Y - Start.Y);

    internal long FingerId { get; set; }
    internal bool IsDown => isDown;

    /// Its position in the space of a rectangle.
    public Vector2 PositionIn(CanvasRect box) => box.PointFromScreen(Position);

    internal void MoveTo(Vector2 position)
    {
        (LastPosition, Position) = (Position, position);
        if (dragged == null) Hover(Canvases.ObjectAt(position));
        if (isDown) Drag();
    }

    internal void Hover(SceneObject? target)
    {
        hovered = target;
        hoveredChain.Clear();
        for (var at = target != null ? target.Transform : null; at != null; at = at.Parent) hoveredChain.Add(at.Object);
        foreach (var each in entered)
            if (!hoveredChain.Contains(each)) Widget.Notify(each, static widget => widget.OnPointerLeave());
        foreach (var each in hoveredChain)
            if (!entered.Contains(each)) Widget.Notify(each, static widget => widget.OnPointerEnter());
        entered.Clear();
        entered.AddRange(hoveredChain);
    }

    internal void Press()
    {
        (isDown, hasMovedOff, Start) = (true, false, Position);
        MenuInput.Player?.RememberPress();
        if (Modal.Top is { closesOnPressOutside: true } && (hovered == null || !Modal.Allows(hovered))) Modal.DismissTop();
        else if (Widget.AskUpward(hovered, 0, static (_, _) => true).Is(out var widget)) pressed = widget.Object;
        else return;
        if (!IsFinger) Input.ConsumePresses();      // or the hero would react to the mouse button too
        Widget.Notify(pressed, this, static (widget, pointer) => widget.OnPointerDown(pointer));
    }

    void Drag()
    {
        if (!hasMovedOff && Vector2.Distance(Position, Start) >= DragThreshold * Screen.Height)
        {
            hasMovedOff = true;
            dragged = Widget.AskUpward(pressed, this, static (widget, pointer) => widget.TakesDrag(pointer));
            if (dragged != null && dragged.Object != pressed)
            {
                NotifyUp();                         // scrolling must not end in a click
                pressed = dragged.Object;
            }
        }
        if (dragged != null) Widget.Notify(dragged.Object, this, static (widget, pointer) => widget.OnDrag(pointer));
    }

    internal void Release(bool mayClick)
    {
        NotifyUp();
        if (mayClick && dragged == null && pressed != null && entered.Contains(pressed))
            Widget.Notify(pressed, this, static (widget, pointer) => widget.OnPointerClick(pointer));
        (isDown, pressed, dragged) = (false, null, null);
        if (IsFinger) Hover(null);
    }

    void NotifyUp() => Widget.Notify(pressed, this, static (widget, pointer) => widget.OnPointerUp(pointer));

    internal void TurnWheel(float notches) => Widget.AskUpward(hovered, notches, static (widget, notches) => widget.OnWheel(notches));
}
