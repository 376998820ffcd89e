namespace Cloth2D;

/// A thread between two points of a flat cloth.
public class Constraint(Point p1, Point p2)
{
    public readonly Point p1 = p1, p2 = p2;
    public readonly float restLength = Length(p2.current - p1.current), squaredRestLength = SquaredLength(p2.current - p1.current);

    /// Moves both ends so that the thread comes closer to its first length.
    public void Satisfy()
    {
        var way = p2.current - p1.current;
        float squared = SquaredLength(way);
        var pull = way * ((squared - squaredRestLength) / (2 * (squaredRestLength + squared)));
        p1.current += pull;
        p2.current -= pull;
    }

    public static float Length(Vector2 v) => v.Length();
    public static float SquaredLength(Vector2 v) => v.LengthSquared();
}
