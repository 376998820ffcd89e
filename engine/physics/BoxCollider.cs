namespace Brondelix.Engine;

public sealed class BoxCollider : Collider
{
    [Stored] Vector2 extent = Vector2.One;

    public Vector2 size { get => extent; set => extent = value; }
}
