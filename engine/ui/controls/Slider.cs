namespace Brondelix.Engine;

/// A number between two ends. Players drag its knob, or push left and right while it is selected.
public sealed class Slider : Selectable
{
    const float GrabMargin = 28;            // units beyond the ends of the track in which a press still takes the knob

    [Stored] float value;

    public float min, max = 1;
    public float step = 0.05f;              // share of the range for each push; with 0, pushes move the selection instead
    public bool wholeNumbers;
    public CanvasRect? track;                   // the knob's path; if not set, the slider's own rectangle
    public CanvasRect? fill, knob;              // both are placed within the track
    public List<StoredCall> onChanged = new();  // each call gets the slider's new value, unless an argument is stored with the call

    bool isGrabbed;

    /// Called also when code changes the value.
    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(wholeNumbers ? MathF.Round(value) : value, MathF.Min(min, max), MathF.Max(min, max));
            bool isNew = this.value != value;
            this.value = value;
            Show();                                             // the range may have changed
            if (!isNew) return;
            onChanged.Run(value);
            Changed?.Invoke(value);
        }
    }

    /// 0 at the least value, 1 at the greatest.
    public float Normalized
    {
        get => max == min ? 0 : Math.Clamp((value - min) / (max - min), 0, 1);
        set => Value = Numbers.Blend(min, max, value);
    }

    CanvasRect Track => track != null ? track : Box;

    public override void OnEnabled() => Show();

    void Show()
    {
        if (fill != null) fill.AnchorMax = fill.AnchorMax with { X = Normalized };
        if (knob != null) knob.AnchorMin = knob.AnchorMax = knob.AnchorMin with { X = Normalized };
    }

    public override bool OnMove(MoveDirection way)
    {
        if (way is MoveDirection.Up or MoveDirection.Down || step <= 0 || !IsUsable) return false;
        float by = MathF.Max(step * (max - min), wholeNumbers ? 1 : 0);
        Value += way == MoveDirection.Left ? -by : by;
        return true;
    }

    // A finger may want to scroll, so it moves the knob only once it goes sideways, or when it is lifted.
    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        float x = pointer.PositionIn(Track).X;
        isGrabbed = IsUsable && x >= Track.Area.Left - GrabMargin && x <= Track.Area.Right + GrabMargin;
        if (!pointer.IsFinger) OnDrag(pointer);
    }

    public override void OnPointerClick(Pointer pointer) => OnDrag(pointer);

    public override bool TakesDrag(Pointer pointer) => isGrabbed && (!pointer.IsFinger || pointer.GoesSideways);

    public override void OnDrag(Pointer pointer)
    {
        var area = Track.Area;
        if (isGrabbed && area.Width > 0) Normalized = (pointer.PositionIn(Track).X - area.Left) / area.Width;
    }
}
