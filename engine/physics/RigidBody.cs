namespace Brondelix.Engine;

/// Moves its object by the laws of physics, together with all colliders on it and below it.
public sealed partial class RigidBody : Component
{
    [Stored] BodyKind kind;
    [Stored] float mass = 1, drag, angularDrag = 0.05f, gravityScale = 1;
    [Stored] Freeze frozen;
    [Stored] bool simulated = true, interpolated;
    [Stored] bool hasOwnCenter;
    [Stored] Vector2 ownCenter;

    public BodyKind Kind
    {
        get => kind;
        set
        {
            if (kind == value) return;
            kind = value;
            UpdateSolverBody();
        }
    }

    public bool IsKinematic { get => kind == BodyKind.Kinematic; set => Kind = value ? BodyKind.Kinematic : BodyKind.Dynamic; }

    /// Stays as it is set, whatever colliders the body has.
    public float Mass
    {
        get => mass;
        set
        {
            mass = Math.Max(value, LeastMass);
            isMassStale = true;
        }
    }
    const float LeastMass = 0.0001f;

    /// How strongly movement is slowed down. Under a steady force, the body reaches a speed of force / (mass x drag).
    public float Drag { get => drag; set => drag = Math.Max(value, 0); }
    public float AngularDrag { get => angularDrag; set => angularDrag = Math.Max(value, 0); }

    public float GravityScale
    {
        get => gravityScale;
        set
        {
            if (gravityScale == value) return;
            gravityScale = value;
            WakeUp();
        }
    }

    public Freeze Frozen
    {
        get => frozen;
        set
        {
            if (frozen == value) return;
            frozen = value;
            isMassStale = true;
            UpdateRail();
            WakeUp();
        }
    }

    /// In the body's own space. Until it is set, it is worked out from the solid colliders.
    public Vector2 CenterOfMass
    {
        get
        {
            UpdateMass();
            return center;
        }
        set
        {
            (ownCenter, hasOwnCenter) = (value, true);
            isMassStale = true;
        }
    }

    /// While off, the body keeps its place under its parent and touches nothing.
    public bool Simulated
    {
        get => simulated;
        set
        {
            if (simulated == value) return;
            simulated = value;
            UpdateSolverBody();
        }
    }

    /// Whether the body is drawn between its last two steps, so that it moves evenly at any frame rate.
    public bool Interpolated { get => interpolated; set => interpolated = value; }
}
