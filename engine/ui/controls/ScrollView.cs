namespace Brondelix.Engine;

/// Shows a part of something larger. Players scroll it by wheel, by dragging, or by selecting a control that lies outside the view.
/// Its own rectangle is the view; a `Mask` on the same object cuts off the rest.
public sealed class ScrollView : Widget
{
    const float BrakingRate = 5, GlidingRate = 16; // per second: how quickly the content slows down after a drag; how quickly it gets to where the wheel or a selected control moves it

    public CanvasRect? content;                 // a child
    public bool horizontal, vertical = true;    // the directions in which players can move it
    public bool followsSelection = true;
    public float unitsPerNotch = 62;            // units for each notch of the wheel
    public float margin = 10;                   // units that stay between the selected control and the edge

    Vector2 remainingGlide;                     // units that it still has to glide
    Vector2 speed, pulledDistance;
    bool isDragged;
    SceneObject? followed;

    /// The view and the content, both in the space of the view.
    public Rect ViewArea => Box.Area;
    public Rect ContentArea => content != null ? content.AreaIn(Transform) : ViewArea;

    /// How far the content can move.
    public Vector2 Play => Vector2.Max(ContentArea.Size - ViewArea.Size, Vector2.Zero);

    /// 0 to 1: (0, 1) shows the upper left corner of the content. Always (0, 1) if all of the content fits. Setting it ends all gliding.
    public Vector2 Position
    {
        get
        {
            Vector2 hidden = ViewArea.Min - ContentArea.Min, play = Play;
            return new(play.X > 0 ? hidden.X / play.X : 0, play.Y > 0 ? hidden.Y / play.Y : 1);
        }
        set
        {
            remainingGlide = speed = default;
            MoveContent((Position - value) * Play);
        }
    }

    /// 1 at the top, 0 at the bottom.
    public float Vertical { get => Position.Y; set => Position = Position with { Y = value }; }

    /// Scrolls just far enough to show a part of the content whole.
    public void Reveal(CanvasRect part, bool atOnce = false)
    {
        Rect view = ViewArea, wanted = part.AreaIn(Transform).Grown(margin);
        remainingGlide = LimitToAxes(Vector2.Max(view.Min - wanted.Min, Vector2.Zero) + Vector2.Min(view.Max - wanted.Max, Vector2.Zero));
        speed = default;
        if (!atOnce) return;
        MoveContent(remainingGlide);
        remainingGlide = default;
    }

    public override void OnDisabled() => (remainingGlide, speed, isDragged, followed) = (default, default, false, null);

    public override void OnLateFrame()
    {
        float passed = Clock.UnscaledDelta;
        if (passed <= 0) return;
        if (followsSelection) Follow(Selection.Current);
        if (isDragged)
        {
            (speed, pulledDistance) = (Numbers.Blend(speed, pulledDistance / passed, 0.4f), default);
            return;
        }
        var glided = remainingGlide.LengthSquared() < 0.25f ? remainingGlide : remainingGlide * MathF.Min(1, GlidingRate * passed);
        remainingGlide -= glided;
        speed = speed.LengthSquared() < 25 ? default : speed * MathF.Max(0, 1 - BrakingRate * passed);
        MoveContent(glided + speed * passed);
    }

    // A control selected by the pointer lies under the pointer already, and must not scroll away.
    void Follow(SceneObject? selected)
    {
        if (selected == followed) return;
        followed = selected;
        if (selected == null || content == null || !selected.Transform.IsWithin(content.Transform)) return;
        if (selected.Get<Selectable>() is { IsHovered: false } control) Reveal(control.Box);
    }

    public override bool OnWheel(float notches)
    {
        if (!Selectable.IsWithinReach(Object)) return false;
        remainingGlide += vertical ? new Vector2(0, -notches * unitsPerNotch) : new(notches * unitsPerNotch, 0);
        return true;
    }

    public override bool TakesDrag(Pointer pointer) =>
        isDragged = (pointer.GoesSideways ? horizontal : vertical) && Selectable.IsWithinReach(Object);

    public override void OnDrag(Pointer pointer)
    {
        var by = LimitToAxes(pointer.PositionIn(Box) - Box.PointFromScreen(pointer.LastPosition));
        (remainingGlide, pulledDistance) = (default, pulledDistance + by);
        MoveContent(by);
    }

    public override void OnPointerUp(Pointer pointer) => isDragged = false;

    Vector2 LimitToAxes(Vector2 by) => new(horizontal ? by.X : 0, vertical ? by.Y : 0);

    // Never leaves a gap between large content and the view's edges. Content that is smaller than the view stays in the upper left corner.
    void MoveContent(Vector2 by)
    {
        if (content == null) return;
        Rect view = ViewArea, area = ContentArea;
        var play = Play;
        var least = new Vector2(view.Left - area.Left - play.X, view.Top - area.Top);
        var allowed = Vector2.Clamp(by, least, least + play);
        allowed = new(horizontal || by.X != 0 ? allowed.X : 0, vertical || by.Y != 0 ? allowed.Y : 0);
        if (allowed.LengthSquared() > 1e-6f) content.AnchoredPosition += allowed;
    }
}
