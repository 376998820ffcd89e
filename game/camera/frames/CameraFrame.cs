/// A rectangle that the view stays in. It takes hold as soon as any of it is seen, so leave open the sides by which heroes come and go.
public partial class CameraFrame : CameraRatioDependant, IChecked
{
    public int priority = -1;                       // a designer's note: nothing reads it
    public float width, height;
    public bool autoUpdateMinMax;                   // moves along with its object
    public bool fastSpeed;                          // pulls harder if it is the only frame in view
    public bool blockUp = true, blockDown = true, blockLeft = true, blockRight = true;

    Routine updateMinMaxRun;

    public Vector2 Min { get; private set; }
    public Vector2 Max { get; private set; }

    // When a side of the frame stops blocking the camera, the camera starts moving gently.
    public bool BlockUpChange { get => blockUp; set => SetBlocking(ref blockUp, value, PlayerCamera.AllMov.y); }
    public bool BlockDownChange { get => blockDown; set => SetBlocking(ref blockDown, value, PlayerCamera.AllMov.y); }
    public bool BlockLeftChange { get => blockLeft; set => SetBlocking(ref blockLeft, value, PlayerCamera.AllMov.x); }
    public bool BlockRightChange { get => blockRight; set => SetBlocking(ref blockRight, value, PlayerCamera.AllMov.x); }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (width <= 0) yield return new(nameof(width), $"is {width}, so it frames nothing: say how many units of the level are to be seen");
        if (height <= 0) yield return new(nameof(height), $"is {height}, so it frames nothing: say how many units of the level are to be seen");
    }

    public override void OnWake()
    {
        base.OnWake();
        RefreshMinMax();
    }

    public override void OnEnabled()
    {
        enabledFrames.AddUniqueList(this);
        updateMinMaxRun.Stop();
        if (autoUpdateMinMax) updateMinMaxRun = Run(UpdateMinMax());
    }

    public override void OnDisabled()
    {
        if (lastFrames.Contains(this)) DisabledCameraFrameEvent(0, GetLastBlockedType(true), false);
        enabledFrames.Remove(this);
        updateMinMaxRun.Stop();
    }

    public void RefreshMinMax()
    {
        Vector2 middle = Transform.Position.Flat(), half = new Vector2(width, height) / 2;
        (Min, Max) = (middle - half, middle + half);
    }

    public IEnumerator<Wait> UpdateMinMax()
    {
        while (true)
        {
            RefreshMinMax();
            yield return Wait.NextFrame;
        }
    }

    void SetBlocking(ref bool side, bool blocks, PlayerCamera.AllMov axis)
    {
        if (side && !blocks && lastFrames.Contains(this)) DisabledCameraFrameEvent(0, axis, true);
        side = blocks;
    }

    // ---- collisions; the frame's borders count as inside

    public bool Contains(Vector2 point) => Collide(point, point);
    public bool Collide(Vector2 min, Vector2 max) => max.X >= Min.X && min.X <= Max.X && max.Y >= Min.Y && min.Y <= Max.Y;
    public bool Collide(BoxCollider box) => box != null && Collide(box.Bounds.Min, box.Bounds.Max);

    public bool Collide(CircleCollider circle)
    {
        if (circle == null) return false;
        Vector2 upLeft = new(Min.X, Max.Y), bottomRight = new(Max.X, Min.Y);
        return Contains(CenterOf(circle)) || IntersectCircle(circle, upLeft, Max) || IntersectCircle(circle, Max, bottomRight)
            || IntersectCircle(circle, bottomRight, Min) || IntersectCircle(circle, Min, upLeft);
    }

    /// Whether the circle touches the side from A to B, not counting its corners.
    public bool IntersectCircle(CircleCollider circle, Vector2 A, Vector2 B)
    {
        Vector2 center = CenterOf(circle), direction = Unit(B - A);
        float along = Vector2.Dot(center - A, direction);
        return along >= 0 && along <= Vector2.Distance(A, B) && Vector2.Distance(center, A + along * direction) <= circle.radius;
    }

    static Vector2 CenterOf(CircleCollider circle) => circle.Transform.Position.Flat() + circle.offset;
}
