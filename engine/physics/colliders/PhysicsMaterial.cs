namespace Brondelix.Engine;

/// Friction and bounce, shared by many colliders and swapped during play.
public sealed class PhysicsMaterial : Asset
{
    public const float UsualFriction = 0.4f;

    [Stored] float grip = UsualFriction;

    public float bounce;

    public float friction
    {
        get => grip;
        set
        {
            if (grip == value) return;
            grip = value;
            Physics.Changed(this);
        }
    }
}
