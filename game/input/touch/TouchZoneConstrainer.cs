/// Keeps the movable stick on the touch screen within an area.
public class TouchZoneConstrainer : Behaviour
{
    public enum TouchMoveType { Static = 0, Dynamic = 1 }
    public enum ShapeType { Rect = 0, Circle = 1 }

    /// <summary>
    /// Static keeps the stick inside staticFollowZoneRect; Dynamic keeps it inside zoneShape around
    /// the place where the press began, so the shape and its sizes matter only there.
    /// </summary>
    public TouchMoveType followZoneType;
    public CanvasRect staticFollowZoneRect;
    public ShapeType zoneShape;
    public float zoneRadius, zoneWidth, zoneHeight;             // canvas units; the middle of the area is where the stick was when the finger came down

    [NotStored] public TouchStick touchJoystick;
    bool isTouch;
    Vector3 initialTouchPosition;

    public override void OnWake()
    {
        touchJoystick = Get<TouchStick>();
        initialTouchPosition = Transform.Position;
    }

    public override void OnEnabled()
    {
        touchJoystick.PressedChanged += OnPressedChanged;
        touchJoystick.Pressed += OnTouchedDown;
    }

    public override void OnDisabled()
    {
        touchJoystick.PressedChanged -= OnPressedChanged;
        touchJoystick.Pressed -= OnTouchedDown;
        // Once unsubscribed, this hears no release, so a press still held here must be forgotten
        // or the stick would stay bound to its old middle when enabled again.
        isTouch = false;
    }

    void OnTouchedDown() => isTouch = false;

    void OnPressedChanged(bool isPressed)
    {
        isTouch = isPressed;
        if (isPressed) initialTouchPosition = Transform.Position;
    }

    public override void OnFrame()
    {
        // Dynamic needs the rect too, because its world scale turns the zone sizes from canvas
        // units into world units. Without a rect nothing is limited.
        if (staticFollowZoneRect == null) return;
        Vector2 scale = staticFollowZoneRect.Transform.WorldScale.Flat();
        if (followZoneType == TouchMoveType.Static)
        {
            if (!isTouch) return;
            var (zone, area) = (staticFollowZoneRect.Transform.Position.Flat(), staticFollowZoneRect.Area);
            ContrainedInRect(zone.X + area.Min.X * scale.X, zone.X + area.Max.X * scale.X, zone.Y + area.Min.Y * scale.Y, zone.Y + area.Max.Y * scale.Y);
        }
        else if (!isTouch) initialTouchPosition = Transform.Position;
        else if (zoneShape == ShapeType.Circle) ConstrainInCircle(zoneRadius * scale.X);
        else
        {
            // Half the size reaches to each side of the middle: a width of 200 at scale 0.5 allows
            // 50 world units left and right.
            var half = new Vector2(zoneWidth, zoneHeight) * scale / 2;
            ContrainedInRect(initialTouchPosition.X - half.X, initialTouchPosition.X + half.X, initialTouchPosition.Y - half.Y, initialTouchPosition.Y + half.Y);
        }
    }

    void ContrainedInRect(float xMin, float xMax, float yMin, float yMax)
    {
        var at = Transform.Position;
        // The upper limit is applied first and the lower one last, so the lower one wins if they
        // ever cross. Depth stays as it was.
        Transform.Position = new(MathF.Max(xMin, MathF.Min(at.X, xMax)), MathF.Max(yMin, MathF.Min(at.Y, yMax)), at.Z);
    }

    void ConstrainInCircle(float radius)
    {
        var way = (Transform.Position - initialTouchPosition).Flat();
        // Beyond the radius the stick keeps its direction but is pulled back to the rim: with
        // radius 50, an offset of (60, 80) has length 100 and becomes (30, 40).
        if (way.Length() >= radius) Transform.Position = (initialTouchPosition.Flat() + Unit(way) * radius).WithZ(Transform.Position.Z);
    }
}
