namespace Brondelix.Engine;

/// What a contact hook is told: who touches whom, where, and how fast. Triggers tell no points.
public readonly struct Contact
{
    readonly ContactPoint first, second;

    internal Contact(Collider own, Collider other, Vector2 relativeVelocity, int pointCount, in ContactPoint first, in ContactPoint second) =>
        (Own, Other, RelativeVelocity, PointCount, this.first, this.second) = (own, other, relativeVelocity, pointCount, first, second);

    /// The collider that hears this: on the listening object, or on the body that stands there.
    public Collider Own { get; }

    public Collider Other { get; }

    /// None for a collider without a body.
    public RigidBody? Body => Own.Body;
    public RigidBody? OtherBody => Other.Body;

    /// The object that moves the other collider: its body's, else its own.
    public SceneObject OtherObject => Other.Body is { } body ? body.Object : Other.Object;

    /// Of the other collider as seen from this one, just before they met.
    public Vector2 RelativeVelocity { get; }

    /// At most two.
    public int PointCount { get; }

    public ContactPoint this[int index] => index < 0 || index >= PointCount ? throw new ArgumentOutOfRangeException(nameof(index)) : index == 0 ? first : second;

    /// Of the first point, away from the other collider; zero without points.
    public Vector2 Normal => first.Normal;
    public Vector2 Point => first.Position;
}

/// Where two colliders touch. The normal points away from the other collider.
public record struct ContactPoint(Vector2 Position, Vector2 Normal, Collider Own, Collider Other);
