namespace Tavik.Visual;

/// A point of a cloth. Its speed is the way from its last place to this one.
public class Vertex(Vector3 position, float mass)
{
    public Vector3 lastPosition = position, currentPosition = position;
    public bool bFree = true;                   // off: it is held
    public float mass = mass;                   // the share of its speed that it keeps from one step to the next

    public void MoveTo(Vector3 place) => (lastPosition, currentPosition) = (currentPosition, place);

    public void Carry(Vector3 from, Vector3 to, Vector3 mirror) =>
        (lastPosition, currentPosition) = (to + (lastPosition - from) * mirror, to + (currentPosition - from) * mirror);

    /// Between its last place and this one.
    public Vector3 At(float share) => Blend(lastPosition, currentPosition, share);
}
