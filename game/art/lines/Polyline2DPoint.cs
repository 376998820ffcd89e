namespace Tavik.Visual;

/// A control point of a line, with the data that the mesh along the line needs there.
public class Polyline2DPoint
{
    public Vector2 localPosition;
    public Polyline2DPointData data;

    public Polyline2DPoint() { }
    public Polyline2DPoint(Vector2 localPosition) => this.localPosition = localPosition;
}

public abstract class Polyline2DPointData { }

/// How wide a closed shape's soft edge is.
public class SizePointData : Polyline2DPointData
{
    public float size;
}

/// How wide a band is, and its colour.
public class ColorSizePoint : Polyline2DPointData
{
    public Color color;
    public float size;
}
