/// An arrow that hops over something which heroes look for.
public class HereSign : Behaviour
{
    const float Hops = 1.2f, PerSecond = 2.5f;      // units

    /// Units by which such an arrow is away from its place now.
    public static float Hop => Hops * MathF.Abs(MathF.Sin(MathF.PI * PerSecond * Clock.Now));

    /// In each frame anew, with its tip there. While heroes hang from ceilings it comes from below.
    public void PointAt(Vector2 tip)
    {
        Object.Active = true;
        Transform.Angle = Footing.Up.Y > 0 ? 0 : 180;
        Transform.Position = (tip + Hop * Footing.Up).At(Transform.Position.Z);
    }

    public void Hide() => Object.Active = false;
}
