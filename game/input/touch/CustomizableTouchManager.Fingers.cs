// One finger moves the control it touched, two fingers resize it. Forbidden zones block the way.
public partial class CustomizableTouchManager
{
    const float EdgeGap = 0.0001f;

    CustomizableTouchElement Selected => selectedElement >= 0 ? customizableElements[selectedElement].customTouchElement : null;

    public override void OnFrame()
    {
        if (disableUpdate) return;
        var touches = Input.Touches;
        if (touches.Count == 1) Drag(touches[0]);
        else if (touches.Count == 2 && Selected is { } element) Pinch(element, touches[0], touches[1]);
    }

    void Drag(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began) SelectAt(touch.Position);
        else if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled) moving = false;
        else if (moving && Selected is { } element) Move(element, touch.Movement * (mainCanvas.Width / Screen.Width));
    }

    void SelectAt(Vector2 point)
    {
        int touched = Array.FindIndex(customizableElements, link => link.customTouchElement.IsTouch(point));
        if (touched < 0) return;
        if (Selected is { } before) before.MarkAsSelected(false);
        selectedElement = touched;
        Selected.MarkAsSelected(true);
        moving = true;
    }

    void Move(CustomizableTouchElement element, Vector2 offset)
    {
        foreach (var zone in forbiddenZone)
            if (zone.Object.ActiveInHierarchy) offset = ClampOffset(offset, BoxOf(element), BoxOf(zone));
        element.elementRect.LocalPosition += offset;
    }

    static Rect BoxOf(CustomizableTouchElement element) => element.touchRegion.Area + element.elementRect.LocalPosition;
    static Rect BoxOf(CanvasRect zone) => zone.Area + zone.LocalPosition;

    static Vector2 ClampOffset(Vector2 offset, Rect box, Rect zone)
    {
        if (offset.X != 0 && IsEdgeWithin(box.Min.Y, box.Max.Y, zone.Min.Y, zone.Max.Y)) offset.X = ClampStep(offset.X, box.Min.X, box.Max.X, zone.Min.X, zone.Max.X);
        if (offset.Y != 0 && IsEdgeWithin(box.Min.X, box.Max.X, zone.Min.X, zone.Max.X)) offset.Y = ClampStep(offset.Y, box.Min.Y, box.Max.Y, zone.Min.Y, zone.Max.Y);
        return offset;
    }

    static bool IsEdgeWithin(float low, float high, float from, float to) => low > from && low < to || high > from && high < to;

    static bool Overlaps(float low, float high, float from, float to) => high > from && low < to;

    static float ClampStep(float step, float low, float high, float from, float to)
    {
        if (!Overlaps(low + step, high + step, from, to)) return step;
        return step > 0 ? step - (high + step - from + EdgeGap) : step + (to - (low + step) + EdgeGap);
    }

    void Pinch(CustomizableTouchElement element, Touch one, Touch other)
    {
        if (!element.canResize) return;
        float before = Vector2.Distance(one.Position - one.Movement, other.Position - other.Movement);
        float change = (Vector2.Distance(one.Position, other.Position) - before) * element.Transform.WorldScale.X;
        foreach (var zone in forbiddenZone)
            if (zone.Object.ActiveInHierarchy && !MayGrow(BoxOf(element), BoxOf(zone), change / 2)) return;
        element.EnlargeTouchRegion(change);
    }

    static bool MayGrow(Rect box, Rect zone, float by)
    {
        Vector2 min = box.Min - new Vector2(by), max = box.Max + new Vector2(by);
        if (IsEdgeWithin(box.Min.Y, box.Max.Y, zone.Min.Y, zone.Max.Y) && Overlaps(min.X, max.X, zone.Min.X, zone.Max.X)) return false;
        return !IsEdgeWithin(box.Min.X, box.Max.X, zone.Min.X, zone.Max.X) || !Overlaps(min.Y, max.Y, zone.Min.Y, zone.Max.Y);
    }
}
