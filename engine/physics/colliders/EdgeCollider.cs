namespace Brondelix.Engine;

/// A line through its points, solid from both sides.
public sealed class EdgeCollider : Collider
{
    [Stored] Vector2[] line = [new(-0.5f, 0), new(0.5f, 0)];
    Vector2[]? corners;

    /// Returns a copy; write it back to change the shape. There must be at least two points.
    public Vector2[] points
    {
        get => (Vector2[])line.Clone();
        set
        {
            if (value.Length < 2) throw new ArgumentException($"{Name}: an edge has at least 2 points, not {value.Length}");
            line = (Vector2[])value.Clone();
            corners = null;
            Changed();
        }
    }

    private protected override void WriteShape(ColliderFigure figure, in Matrix3x2 toBody)
    {
        corners ??= ColliderFigure.WithoutRepeats(line, false);
        if (corners.Length < 2) figure.BecomeCircle(Vector2.Transform(corners[0] + offset, toBody), 0);
        else figure.BecomeLine(corners, offset, toBody);
    }
}
