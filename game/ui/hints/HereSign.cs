/// An arrow that hops over something which heroes look for.
public class HereSign : Behaviour
{
    const float Hops = 1.2f, PerSecond = 2.5f;      // units
    const float Rim = 2;                            // units between its tip and the picture's edge

    /// Units by which such an arrow is away from its place now.
    public static float Hop => Hops * MathF.Abs(MathF.Sin(MathF.PI * PerSecond * Clock.Now));

    /// In each frame anew, with its tip there. While heroes hang from ceilings it comes from below.
    public void PointAt(Vector2 tip)
    {
        Object.Active = true;
        Transform.Angle = Footing.Up.Y > 0 ? 0 : 180;
        Transform.Position = (tip + Hop * Footing.Up).At(Transform.Position.Z);
    }

    /// The same. What lies beside the picture it shows from the picture's edge.
    public void ShowTheWayTo(Vector2 tip)
    {
        PointAt(tip);
        if (PlayerCamera.singleton is not { } camera) return;
        var view = camera.LiveView;
        float side = tip.X < view.Left ? -1 : tip.X > view.Right ? 1 : 0;
        if (side == 0) return;
        Transform.Angle = 90 * side;
        Transform.Position = new Vector2((side < 0 ? view.Left : view.Right) - side * (Rim + Hop), tip.Y).At(Transform.Position.Z);
    }

    public void Hide() => Object.Active = false;
}
