namespace Brondelix.Engine;

/// A box with two round ends; its long side is the taller one of its size.
public sealed class CapsuleCollider : Collider
{
    [Stored] Vector2 extent = new(1, 2);

    public Vector2 size { get => extent; set => extent = value; }
}
