namespace Brondelix.Engine;

/// A box with two round ends. It stands upright if it is taller than wide, otherwise it lies.
public sealed class CapsuleCollider : Collider
{
    [Stored] Vector2 storedSize = new(1, 2);

    public Vector2 size { get => storedSize; set { storedSize = value; Changed(); } }

    private protected override void WriteShape(ColliderFigure figure, in Matrix3x2 toBody)
    {
        Vector2 right = Vector2.TransformNormal(new(storedSize.X / 2, 0), toBody), up = Vector2.TransformNormal(new(0, storedSize.Y / 2), toBody);
        var (along, across) = MathF.Abs(storedSize.Y) >= MathF.Abs(storedSize.X) ? (up, right) : (right, up);
        float radius = across.Length(), core = Math.Max(0, along.Length() - radius);
        figure.BecomeCapsule(Vector2.Transform(offset, toBody), Numbers.Unit(along) * core, radius);
    }
}
