namespace Cloth2D;

/// A point of a flat cloth. Its speed is the distance from its place a step ago.
public class Point(Vector2 position, Cloth2D cloth)
{
    public Vector2 current = position, previous = position;
    public readonly Cloth2D cloth = cloth;

    public void Move() => (previous, current) = (current, current + (current - previous) * (1 - cloth.speedSpacing) + cloth.globalForce);
}
