namespace Brondelix.Engine;

/// Stays round under any scale: the larger of x and y counts.
public sealed class CircleCollider : Collider
{
    [Stored] float reach = 0.5f;

    public float radius { get => reach; set => reach = value; }
}
