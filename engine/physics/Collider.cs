namespace Brondelix.Engine;

/// A shape that things bump into, or a zone that notices them. It belongs to the nearest body on its object or above,
/// and without one it stands still.
public abstract class Collider : Behaviour
{
    [Stored] bool isTrigger;
    [Stored] Vector2 place;
    [Stored] PhysicsMaterial? material;

    /// Lets everything through and only notices it.
    public bool IsTrigger { get => isTrigger; set => isTrigger = value; }

    /// Where the shape's centre lies on its object.
    public Vector2 offset { get => place; set => place = value; }

    /// None is friction 0.4 and no bounce.
    public PhysicsMaterial? Material { get => material; set => material = value; }

    public RigidBody? Body => throw new NotImplementedException();

    /// The upright rectangle around the shape in the world, also while it is off.
    public Rect Bounds => throw new NotImplementedException();

    /// The one-way platform beside this collider, when it is switched on.
    public PlatformEffector? Effector => throw new NotImplementedException();

    public bool Contains(Vector2 point) => throw new NotImplementedException();

    /// The point itself when it lies inside.
    public Vector2 ClosestPoint(Vector2 point) => throw new NotImplementedException();

    public Gap DistanceTo(Collider other) => Physics.Distance(this, other);

    /// Whether the two touched at the last step.
    public bool IsTouching(Collider other) => throw new NotImplementedException();

    /// Whether anything of these layers touched at the last step.
    public bool IsTouching(LayerMask layers) => throw new NotImplementedException();

    /// The points at which solid colliders touch this one now.
    public int GetContacts(Span<ContactPoint> points) => throw new NotImplementedException();

    /// Sweeps the whole shape; the other colliders of its body don't count.
    public int Cast(Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) => throw new NotImplementedException();

    public int Overlap(LayerMask layers, Span<Collider> found, bool triggers = true) => throw new NotImplementedException();
}
