namespace Tavik.Visual;

/// A thread between two points of a cloth. It keeps the length that it was made with.
public class Constraint(Vertex v1, Vertex v2)
{
    public Vertex v1 = v1, v2 = v2;
    public float lengh = Vector3.Distance(v1.currentPosition, v2.currentPosition);

    public void Solve()
    {
        var way = v2.currentPosition - v1.currentPosition;
        float length = way.Length();
        if (length == 0) return;                // both points are in one place: there is no direction to push them in
        var pull = way * ((length - lengh) / length) * (v1.bFree && v2.bFree ? 0.5f : 1);
        if (v1.bFree) v1.currentPosition += pull;
        if (v2.bFree) v2.currentPosition -= pull;
    }
}
