namespace Brondelix.Engine;

/// Passed to contact hooks: which colliders touch, where, and how fast. Triggers report no points.
public readonly struct Contact
{
    readonly Vector2 firstPoint, firstNormal, secondPoint, secondNormal;

    internal Contact(Meeting meeting, Collider own)
    {
        bool isA = ReferenceEquals(own, meeting.A);
        float side = isA ? 1 : -1;
        Own = own;
        Other = isA ? meeting.B : meeting.A;
        RelativeVelocity = meeting.Speed * side;
        Span<(Vector2 Position, Vector2 Normal)> points = stackalloc (Vector2, Vector2)[2];
        points.Clear();
        PointCount = meeting.ReadPoints(points);
        (firstPoint, firstNormal) = (points[0].Position, points[0].Normal * side);
        (secondPoint, secondNormal) = (points[1].Position, points[1].Normal * side);
    }

    /// The touching collider of the object whose hook is called. It lies on that object, or on another one that moves with the same body.
    public Collider Own { get; }

    public Collider Other { get; }

    /// Null if the collider has no body.
    public RigidBody? Body => Own.Body;

    /// The object with the other collider's body. If there is no body, the object with the other collider itself.
    public SceneObject OtherObject => Other.Body is { } body ? body.Object : Other.Object;

    /// Velocity of the other collider as seen from this one, just before the solver changed it.
    public Vector2 RelativeVelocity { get; }

    /// At most two.
    public int PointCount { get; }

    public ContactPoint this[int index] => index < 0 || index >= PointCount ? throw new ArgumentOutOfRangeException(nameof(index))
        : index == 0 ? new(firstPoint, firstNormal, Own, Other) : new(secondPoint, secondNormal, Own, Other);

    /// The normal of the first point; it points away from the other collider. Zero if there are no points.
    public Vector2 Normal => firstNormal;
    public Vector2 Point => firstPoint;
}

/// Where two colliders touch. The normal points away from the other collider.
public record struct ContactPoint(Vector2 Position, Vector2 Normal, Collider Own, Collider Other);
