/// How something is thrown. Kept for stored data; nothing reads it.
public class ThrowValues
{
    public int direction;
    public float duration;                                  // seconds
    public Vector2 force;
    public Curve xForceDuringTime, yForceDuringTime;
}
