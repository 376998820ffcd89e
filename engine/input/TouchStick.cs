namespace Brondelix.Engine;

/// How many directions a stick on the screen snaps to.
public enum SnapDirections { All = 0, Four = 4, Eight = 8, Sixteen = 16 }

/// A stick on the screen. It can follow a finger that moves too far, and returns when the finger leaves.
public sealed class TouchStick : TouchControl
{
    public float reach = 80;                 // canvas units from the middle to fully pushed
    public SnapDirections snapDirections;
    public bool followTouchPosition = true;

    Vector2 restPosition;

    /// Where the stick is pushed. Its length is at most 1.
    public Vector2 Value { get; private set; }

    private protected override void Grab() => restPosition = Box.AnchoredPosition;

    private protected override void Hold(Vector2 onScreen)
    {
        var pushed = Box.PointFromScreen(onScreen) / reach;
        float far = pushed.Length();
        if (far > 1)
        {
            pushed /= far;
            if (followTouchPosition) Box.AnchoredPosition += pushed * (far - 1) * reach;
        }
        Point(snapDirections == SnapDirections.All ? pushed : Snapped(pushed));
    }

    private protected override void Release()
    {
        Box.AnchoredPosition = restPosition;
        Point(default);
    }

    void Point(Vector2 where)
    {
        Value = where;
        Input.TouchControls.SetStick(where);
    }

    Vector2 Snapped(Vector2 pushed)
    {
        float each = 360f / (int)snapDirections;
        return Angles.ToDirection(MathF.Round(Angles.OfDirection(pushed) / each) * each) * pushed.Length();
    }
}
