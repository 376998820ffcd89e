namespace Brondelix.Engine;

/// A circle that stays round under any scale: the larger of x and y counts.
public sealed class CircleCollider : Collider
{
    [Stored] float storedRadius = 0.5f;

    public float radius { get => storedRadius; set { storedRadius = value; Changed(); } }

    private protected override void WriteShape(ColliderFigure figure, in Matrix3x2 toBody)
    {
        float scale = Math.Max(new Vector2(toBody.M11, toBody.M12).Length(), new Vector2(toBody.M21, toBody.M22).Length());
        figure.BecomeCircle(Vector2.Transform(offset, toBody), MathF.Abs(storedRadius) * scale);
    }
}
