namespace Brondelix.Engine;

/// A filled outline, concave too, in either direction.
public sealed class PolygonCollider : Collider
{
    [Stored] Vector2[] outline = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0.5f, 0.5f), new(-0.5f, 0.5f)];

    /// A copy; write it back to change the shape.
    public Vector2[] points { get => (Vector2[])outline.Clone(); set => outline = (Vector2[])value.Clone(); }
}
