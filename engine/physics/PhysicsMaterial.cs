namespace Brondelix.Engine;

/// Friction and bounce, shared by many colliders and swapped during play.
public sealed class PhysicsMaterial : Asset
{
    public float friction = 0.4f;
    public float bounce;
}
