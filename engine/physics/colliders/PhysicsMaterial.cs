namespace Brondelix.Engine;

/// Friction and bounce, shared by many colliders and swapped during play.
public sealed class PhysicsMaterial : Asset
{
    public const float UsualFriction = 0.4f;

    [Stored] float storedFriction = UsualFriction;

    public float bounce;

    public float friction
    {
        get => storedFriction;
        set
        {
            if (storedFriction == value) return;
            storedFriction = value;
            Physics.Changed(this);
        }
    }
}
