/// An arrow that hops over something that heroes are looking for.
public class HoppingArrow : Behaviour
{
    const float HopHeight = 1.2f, HopsPerSecond = 2.5f; // units up in a hop; hops per second
    const float EdgeMargin = 2;                         // units between its tip and the edge of the screen

    /// Units by which the arrow is away from its place now.
    public static float HopOffset => HopHeight * MathF.Abs(MathF.Sin(MathF.PI * HopsPerSecond * Clock.Now));

    /// Puts the arrow's tip at this place; call it in each frame. While gravity is reversed, the arrow points up from below.
    public void PointAt(Vector2 tip)
    {
        Object.Active = true;
        Transform.Angle = Footing.Up.Y > 0 ? 0 : 180;
        Transform.Position = (tip + HopOffset * Footing.Up).WithZ(Transform.Position.Z);
    }

    /// Points at a spot in the level. If that is off screen, the arrow stands at the edge of the screen and points that way.
    public void ShowTheWayTo(Vector2 tip)
    {
        PointAt(tip);
        if (PlayerCamera.singleton is not { } camera) return;
        var view = camera.CurrentView;
        float side = tip.X < view.Left ? -1 : tip.X > view.Right ? 1 : 0;
        if (side == 0) return;
        Transform.Angle = 90 * side;
        Transform.Position = new Vector2((side < 0 ? view.Left : view.Right) - side * (EdgeMargin + HopOffset), tip.Y).WithZ(Transform.Position.Z);
    }

    public void Hide() => Object.Active = false;
}
