namespace Brondelix.Engine;

/// An upright rail. Its knob shows which part of a scroll view is seen, and moves that part when dragged. Hidden when there is no more to see.
public sealed class ScrollBar : Widget
{
    public ScrollView? view;
    public CanvasRect? knob;                // a child
    public float shortestKnob = 48;

    float gripOffset;                       // from the knob's middle to where the pointer holds it

    public override void OnLateFrame()
    {
        if (view == null || knob == null) return;
        bool isNeeded = knob.Object.Active = view.Play.Y > 0;
        if (Get<Graphic>().Is(out var rail)) rail.Enabled = isNeeded;
        if (!isNeeded) return;
        var area = Box.Area;
        knob.Height = MathF.Max(shortestKnob, area.Height * view.ViewArea.Height / view.ContentArea.Height);
        knob.LocalPosition = new(area.Center.X, area.Bottom + knob.Height * knob.Pivot.Y + (area.Height - knob.Height) * view.Vertical);
    }

    public override void OnPointerDown(Pointer pointer)
    {
        if (knob == null) return;
        gripOffset = pointer.PositionIn(Box).Y - knob.AreaIn(Transform).Center.Y;
        if (MathF.Abs(gripOffset) > knob.Height / 2) gripOffset = 0;
        OnDrag(pointer);
    }

    public override bool TakesDrag(Pointer pointer) => true;

    public override void OnDrag(Pointer pointer)
    {
        if (view == null || knob == null || Box.Height <= knob.Height || !Selectable.IsWithinReach(Object)) return;
        view.Vertical = (pointer.PositionIn(Box).Y - gripOffset - knob.Height / 2 - Box.Area.Bottom) / (Box.Height - knob.Height);
    }
}
