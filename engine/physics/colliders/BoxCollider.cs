/*
 * Feeds a rectangle around the offset to the figure whenever the base class reshapes it.
 */
namespace Brondelix.Engine;

public sealed class BoxCollider : Collider
{
    const float LeastThickness = 0.02f;

    [Stored] Vector2 storedSize = Vector2.One;

    public Vector2 size { get => storedSize; set { storedSize = value; Changed(); } }

    private protected override void WriteShape(ColliderFigure figure, in Matrix3x2 toBody)
    {
        // Signs are dropped and thin sides widened before scaling: size (-2, 0) gives half (1,
        // 0.01).
        var half = Vector2.Max(Vector2.Abs(storedSize), new(LeastThickness)) / 2;
        figure.BecomePolygon([-half, new(half.X, -half.Y), half, new(-half.X, half.Y)], true, offset, toBody);
    }
}
