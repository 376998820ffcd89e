namespace Brondelix.Engine;

public sealed class BoxCollider : Collider
{
    const float Thinnest = 0.02f;

    [Stored] Vector2 extent = Vector2.One;

    public Vector2 size { get => extent; set { extent = value; Changed(); } }

    private protected override void WriteShape(Figure figure, in Matrix3x2 toBody)
    {
        var half = Vector2.Max(Vector2.Abs(extent), new(Thinnest)) / 2;
        figure.BecomePolygon([-half, new(half.X, -half.Y), half, new(-half.X, half.Y)], true, offset, toBody);
    }
}
