namespace Brondelix.Engine;

/// A line through its points, solid from both sides.
public sealed class EdgeCollider : Collider
{
    [Stored] Vector2[] line = [new(-0.5f, 0), new(0.5f, 0)];

    /// A copy; write it back to change the shape.
    public Vector2[] points { get => (Vector2[])line.Clone(); set => line = (Vector2[])value.Clone(); }
}
