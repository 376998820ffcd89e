namespace Tavik.Visual;

/// A point of a cloth. Its speed is the distance from its last place to this one.
public class Vertex(Vector3 position, float mass)
{
    public Vector3 lastPosition = position, currentPosition = position;
    public bool bFree = true;                   // false while something holds it
    public float mass = mass;                   // despite the name: share of its speed that the point keeps in a step

    public void MoveTo(Vector3 place) => (lastPosition, currentPosition) = (currentPosition, place);

    public void Teleport(Vector3 from, Vector3 to, Vector3 mirror) =>
        (lastPosition, currentPosition) = (to + (lastPosition - from) * mirror, to + (currentPosition - from) * mirror);

    /// Returns a place between the point's last one and this one.
    public Vector3 BlendPositions(float share) => Blend(lastPosition, currentPosition, share);
}
