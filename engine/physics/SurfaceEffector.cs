namespace Brondelix.Engine;

/// Carries along what touches the colliders of its object, like a conveyor belt.
public sealed class SurfaceEffector : Behaviour
{
    public float speed = 1;                 // units a second, to the right on an upper side
}
