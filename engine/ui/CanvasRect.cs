namespace Brondelix.Engine;

/// The place and size of something on a canvas. It hangs between anchors on its parent's rectangle and follows them.
/// Moving the object's transform moves the rectangle too.
public sealed class CanvasRect : Component
{
    [Stored] Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    [Stored] Vector2 anchoredPosition, sizeOffset = new(100);
    [Stored] Vector2 size = new(100);       // as worked out from the anchors
    [Stored] Vector2 lastPosition;          // where the transform was last put: if it's elsewhere, somebody moved it
    CanvasRect? parentRect;

    /// The lower left and the upper right anchor, in shares of the parent's rectangle.
    public Vector2 AnchorMin { get => anchorMin; set => Write(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Write(ref anchorMax, value); }

    /// The point by which the rectangle is placed and around which it turns, in shares of its size.
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value) return;
            pivot = value;
            UpdateLayout(true);
        }
    }

    /// From the anchors to the pivot.
    public Vector2 AnchoredPosition
    {
        get { UpdateLayout(); return anchoredPosition; }
        set { UpdateLayout(); Write(ref anchoredPosition, value); }
    }

    /// From the pivot of the parent's rectangle to this one's pivot.
    public Vector2 LocalPosition
    {
        get { UpdateLayout(); return lastPosition; }
        set { UpdateLayout(); AnchoredPosition += value - lastPosition; }
    }

    /// How much larger the rectangle is than the room between its anchors.
    public Vector2 SizeOffset { get => sizeOffset; set => Write(ref sizeOffset, value); }

    public Vector2 Size
    {
        get { UpdateLayout(); return size; }
        set { UpdateLayout(); SizeOffset += value - size; }
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// The rectangle in its own space, around the pivot.
    public Rect Area { get { UpdateLayout(); return new(-pivot * size, size); } }

    /// From the lower left anchor to the lower left corner.
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - sizeOffset * pivot;
        set => SetCorners(value, OffsetMax);
    }

    /// From the upper right anchor to the upper right corner.
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + sizeOffset * (Vector2.One - pivot);
        set => SetCorners(OffsetMin, value);
    }

    void SetCorners(Vector2 min, Vector2 max)
    {
        sizeOffset = max - min;
        AnchoredPosition = min + sizeOffset * pivot;
    }

    /// Puts both anchors and the pivot at one point: (0, 1) hangs the rectangle into the upper left corner.
    public CanvasRect AnchorAt(float x, float y, Vector2 offset = default)
    {
        UpdateLayout();
        anchorMin = anchorMax = pivot = new(x, y);
        anchoredPosition = offset;
        UpdateLayout(true);
        return this;
    }

    /// Covers the parent's rectangle, up to a margin.
    public CanvasRect FillParent(float margin = 0)
    {
        (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
        SetCorners(new(margin), new(-margin));
        return this;
    }

    /// The parent's rectangle; null if the parent has none.
    public CanvasRect? ParentRect
    {
        get
        {
            if (Transform.Parent is not { } parent) return null;
            if (parentRect == null || parentRect.Transform != parent) parentRect = parent.Get<CanvasRect>();
            return parentRect;
        }
    }

    void Write(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        UpdateLayout();
    }

    internal override void JoinPlay() => UpdateLayout();

    /// With `keptWorld`, the rectangle stays where it is in the world. Otherwise it takes the same place on the new parent as it had on the old one.
    internal override void OnParentChanged(bool keptWorld)
    {
        if (keptWorld) (anchoredPosition, lastPosition) = (Transform.LocalPosition.Flat() - AnchorIn(ParentArea), Transform.LocalPosition.Flat());
        UpdateLayout();
    }

    Rect ParentArea => ParentRect is { } above ? new(-above.pivot * above.size, above.size) : default;

    Vector2 AnchorIn(Rect room) => room.Min + room.Size * (anchorMin + (anchorMax - anchorMin) * pivot);

    /// Fits the size and the transform to the parent's rectangle, then its children's rectangles to this one.
    internal void UpdateLayout(bool areaChanged = false)
    {
        var room = ParentArea;
        var at = Transform.LocalPosition;
        if (at.Flat() != lastPosition) anchoredPosition += at.Flat() - lastPosition;
        lastPosition = AnchorIn(room) + anchoredPosition;
        if (at.Flat() != lastPosition) Transform.LocalPosition = lastPosition.WithZ(at.Z);

        var newSize = sizeOffset + (anchorMax - anchorMin) * room.Size;
        if (newSize == size && !areaChanged) return;
        size = newSize;
        foreach (var child in Transform)
            if (child.Get<CanvasRect>() is { } below) below.UpdateLayout();
    }

    /// Updates this rectangle now, with all rectangles and rows among its children. Call it to read their sizes before the frame is drawn.
    public void Rebuild() => Canvases.Arrange(Transform, null);

    /// The bounds of its corners in the world.
    public Bounds WorldBounds => BoundsThrough(Transform.Matrix);

    /// The bounds of its corners, in the local space of `above`: its parent, or an object farther up in the hierarchy.
    public Rect AreaIn(Transform above)
    {
        UpdateLayout();
        var place = Matrix4x4.Identity;
        for (Transform? at = Transform; at != null && at != above; at = at.Parent) place *= at.LocalMatrix;
        var bounds = BoundsThrough(place);
        return Rect.Around(bounds.Center.Flat(), bounds.Size.Flat());
    }

    Bounds BoundsThrough(in Matrix4x4 place) => new Bounds(Area.Center.WithZ(0), Area.Size.WithZ(0)).Transformed(place);

    /// Converts a point of the screen to the rectangle's own space, as seen by the camera of its canvas.
    public Vector2 PointFromScreen(Vector2 screenPoint)
    {
        TryPointFromScreen(screenPoint, GetAbove<Canvas>().Is(out var canvas) ? canvas.ViewingCamera : null, out var place);
        return place;
    }

    /// Whether a point of the screen lies on the rectangle, seen through a camera; without a camera, the canvas lies over the screen.
    public bool Contains(Vector2 screenPoint, Camera? camera = null) => TryPointFromScreen(screenPoint, camera, out var place) && Area.Contains(place);

    /// Converts a point of the screen to the rectangle's own space; it may lie outside the rectangle.
    /// Returns false when the camera looks along the rectangle's plane.
    public bool TryPointFromScreen(Vector2 screenPoint, Camera? camera, out Vector2 place)
    {
        Vector3 from = new(screenPoint, -1), to = new(screenPoint, 1);
        if (camera != null)
        {
            float distance = camera.WorldToScreen(Transform.Position).Z;
            (from, to) = (camera.ScreenToWorld(new(screenPoint, distance / 2)), camera.ScreenToWorld(new(screenPoint, distance)));
        }
        (from, to) = (Transform.PointToLocal(from), Transform.PointToLocal(to));
        float depth = to.Z - from.Z;
        place = default;
        if (depth == 0) return false;
        place = (from - (to - from) * (from.Z / depth)).Flat();
        return true;
    }
}
