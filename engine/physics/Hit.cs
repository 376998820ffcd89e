namespace Brondelix.Engine;

/// What a cast found.
public struct Hit
{
    public Collider Collider;

    /// On the surface of the collider.
    public Vector2 Point;

    /// Out of the surface, also when the cast began inside.
    public Vector2 Normal;

    /// How far the cast came; 0 when it began inside.
    public float Distance;

    public readonly RigidBody? Body => Collider.Body;
    public readonly Transform Transform => Collider.Transform;
}

/// How far two colliders are apart, and where they are closest.
public record struct Gap(bool IsValid, float Distance, Vector2 PointA, Vector2 PointB, Vector2 Normal)
{
    /// Then the distance is below zero: so deep they are in each other.
    public readonly bool IsOverlapped => IsValid && Distance < 0;
}
