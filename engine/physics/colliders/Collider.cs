namespace Brondelix.Engine;

/// A shape that things bump into, or a zone that notices them. It belongs to the nearest body, on its own object or on a parent.
/// Without a body, it stands still.
public abstract partial class Collider : Behaviour
{
    [Stored] bool isTrigger;
    [Stored] Vector2 storedOffset;
    [Stored] PhysicsMaterial? material;
    [Stored] float surfaceSpeed;

    /// Whether things pass through the collider, which then only notices them.
    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            if (isTrigger == value) return;
            isTrigger = value;
            Changed(Stale.Membership);
        }
    }

    /// The shape's centre, relative to the object.
    public Vector2 offset { get => storedOffset; set { storedOffset = value; Changed(Stale.Shape); } }

    /// Without a material, friction is 0.4 and bounce is 0.
    public PhysicsMaterial? Material
    {
        get => material;
        set
        {
            if (!ReferenceEquals(material, value)) PhysicsWorld.WakeAround(this);
            material = value;
        }
    }

    internal float Friction => ReferenceEquals(material, null) ? PhysicsMaterial.UsualFriction : material.friction;
    internal float Bounce => ReferenceEquals(material, null) ? 0 : material.bounce;

    /// Units a second at which the surface carries things along, like a conveyor belt. Positive is to the right on its upper side.
    public float SurfaceSpeed
    {
        get => surfaceSpeed;
        set
        {
            if (surfaceSpeed != value) PhysicsWorld.WakeAround(this);
            surfaceSpeed = value;
        }
    }

    /// The body that moves this collider.
    public RigidBody? Body => isInPlay ? body : FindBody();

    /// The upright rectangle around the shape in the world, even while the collider is off.
    public Rect Bounds
    {
        get
        {
            UpdateFigure();
            return Rect.Between(figure.Extent.Min, figure.Extent.Max);
        }
    }

    /// The one-way platform on the same object, if it is switched on.
    public PlatformEffector? Effector => platform;

    public bool UsesEffector => platform != null;

    public bool Contains(Vector2 point)
    {
        UpdateFigure();
        return figure.Contains(point);
    }

    /// The nearest point of the shape. A point inside is returned as it is.
    public Vector2 ClosestPoint(Vector2 point)
    {
        UpdateFigure();
        if (figure.Contains(point)) return point;
        figure.DistanceFrom([point], 0, out _, out var nearest, out _);
        return nearest;
    }

    public Gap DistanceTo(Collider other) => Physics.Distance(this, other);

    /// Whether the two touched in the last physics step.
    public bool IsTouching(Collider other) => Meetings.Find(this, other, false) is { IsTouching: true } || Meetings.Find(this, other, true) is { IsTouching: true };

    /// Whether anything on these layers touched it in the last physics step.
    public bool IsTouching(LayerMask layers)
    {
        foreach (var meeting in meetings)
            if (meeting.IsTouching && layers.Has(meeting.Partner(this).Layer)) return true;
        return false;
    }

    /// Returns the points at which solid colliders touched this one in the last step.
    public int GetContacts(Span<ContactPoint> points)
    {
        int count = 0;
        foreach (var meeting in meetings)
        {
            if (!meeting.IsTouching) continue;
            var contact = new Contact(meeting, this);
            for (int i = 0; i < contact.PointCount && count < points.Length; i++) points[count++] = contact[i];
        }
        return count;
    }

    /// Sweeps the whole shape along a direction. Other colliders of the same body don't count.
    public int Cast(Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) =>
        Physics.World.Cast(this, direction, length, new(layers, triggers) { Self = this }, hits);

    /// Finds everything that shares a point with this collider. Other colliders of the same body don't count.
    public int Overlap(LayerMask layers, Span<Collider> found, bool triggers = true) =>
        Physics.World.Overlap(this, new(layers, triggers) { Self = this }, found);
}
