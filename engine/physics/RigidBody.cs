namespace Brondelix.Engine;

/// Moves its object by the laws of physics, together with all colliders on it and below it.
public sealed partial class RigidBody : Component
{
    [Stored] BodyKind kind;
    [Stored] float mass = 1, drag, angularDrag = 0.05f, gravityScale = 1;
    [Stored] Freeze frozen;
    [Stored] bool simulated = true, smooth;
    [Stored] Vector2 centerOfMass;

    public BodyKind Kind { get => kind; set => kind = value; }

    /// As set, whatever colliders the body has.
    public float Mass { get => mass; set => mass = value; }

    /// A body pushed by speed x mass x drag settles at that speed.
    public float Drag { get => drag; set => drag = value; }
    public float AngularDrag { get => angularDrag; set => angularDrag = value; }

    public float GravityScale { get => gravityScale; set => gravityScale = value; }

    public Freeze Frozen { get => frozen; set => frozen = value; }

    /// In the body's own space.
    public Vector2 CenterOfMass { get => centerOfMass; set => centerOfMass = value; }

    /// Off, the body keeps its place under its parent and meets nothing.
    public bool Simulated { get => simulated; set => simulated = value; }

    /// Drawn between its last two steps, for an even motion at any frame rate.
    public bool Smooth { get => smooth; set => smooth = value; }

    /// Always the body's own place, not the drawn one. Writing it moves the body at once.
    public Vector2 Position { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// Degrees; a full turn more is 360 more.
    public float Angle { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public Vector2 Velocity { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// Degrees a second.
    public float Spin { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// Gets there in the next step, unless something solid is in the way, and keeps its velocity.
    public void MoveTo(Vector2 position) => throw new NotImplementedException();
    public void TurnTo(float angle) => throw new NotImplementedException();

    /// A lasting push for the next step; all pushes add up.
    public void AddForce(Vector2 force) => throw new NotImplementedException();
    public void AddForceAt(Vector2 force, Vector2 point) => throw new NotImplementedException();
    public void AddTorque(float torque) => throw new NotImplementedException();

    /// A knock that changes the velocity at once.
    public void AddImpulse(Vector2 impulse) => throw new NotImplementedException();
    public void AddImpulseAt(Vector2 impulse, Vector2 point) => throw new NotImplementedException();
    public void AddSpinImpulse(float impulse) => throw new NotImplementedException();

    /// Of the point of the body that is there now.
    public Vector2 VelocityAt(Vector2 point) => throw new NotImplementedException();

    /// Every collider that belongs to this body. Adds to the list, which the caller clears.
    public void GetColliders(List<Collider> into) => throw new NotImplementedException();

    public bool IsAsleep => throw new NotImplementedException();
    public void WakeUp() => throw new NotImplementedException();
}
