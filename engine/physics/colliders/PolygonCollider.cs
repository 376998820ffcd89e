namespace Brondelix.Engine;

/// A filled outline. It may be concave, and its points may run in either direction.
public sealed class PolygonCollider : Collider
{
    [Stored] Vector2[] outline = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0.5f, 0.5f), new(-0.5f, 0.5f)];
    Vector2[]? corners;
    bool isConvex;

    /// Returns a copy; write it back to change the shape. There must be at least three points.
    public Vector2[] points
    {
        get => (Vector2[])outline.Clone();
        set
        {
            if (value.Length < 3) throw new ArgumentException($"{Name}: a polygon has at least 3 points, not {value.Length}");
            outline = (Vector2[])value.Clone();
            corners = null;
            Changed();
        }
    }

    private protected override void WriteShape(ColliderFigure figure, in Matrix3x2 toBody)
    {
        if (corners is null)
        {
            corners = ColliderFigure.WithoutRepeats(outline, true);
            isConvex = ColliderFigure.IsConvex(corners);
        }
        if (corners.Length < 3) figure.BecomeCircle(Vector2.Transform(corners[0] + offset, toBody), 0);
        else figure.BecomePolygon(corners, isConvex, offset, toBody);
    }
}
