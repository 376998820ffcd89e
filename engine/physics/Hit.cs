namespace Brondelix.Engine;

/// What a cast has hit.
public struct Hit
{
    public Collider Collider;

    /// On the surface of the collider.
    public Vector2 Point;

    /// Points out of the surface, even if the cast began inside.
    public Vector2 Normal;

    /// How far the cast got before the hit; 0 if it began inside.
    public float Distance;

    public readonly RigidBody? Body => Collider.Body;
    public readonly Transform Transform => Collider.Transform;
}

/// The distance between two colliders, and the points where they are closest.
public record struct Gap(bool IsValid, float Distance, Vector2 PointA, Vector2 PointB, Vector2 Normal)
{
    /// Whether the two overlap. The distance is then negative, and says how deep.
    public readonly bool IsOverlapped => IsValid && Distance < 0;
}
