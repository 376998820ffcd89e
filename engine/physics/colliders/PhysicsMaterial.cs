namespace Brondelix.Engine;

/// Friction and bounce, shared by many colliders and swapped during play.
public sealed class PhysicsMaterial : Asset
{
    public const float UsualFriction = 0.4f;

    public float friction = UsualFriction;
    public float bounce;
}
