namespace Brondelix.Engine;

/// A drawing that hangs on a slot. It is stiff, or bends along a chain of bones like cloth and leaves.
public class Attachment
{
    public string slot = "";
    public string name = "";
    public string art = "";                        // name of the drawing
    public Rect area = new(0, 0, 1, 1);            // where the drawing lies in its packed image, in shares of that image from the lower left
    public Vector2 size;                           // drawing units
    public Vector2 pivot;                          // the point that lies on the bone, from the drawing's upper left corner, y down
    public Vector2 place;                          // where the pivot lies, in the bone's space
    public float angle;                            // degrees
    public Vector2 scale = Vector2.One;
    public string[] chain = [];                    // bones along which the drawing bends
    public int columns = 1, rows = 1;              // cells of the grid that bends: more make it smoother

    internal Bending? Bending;                     // worked out when the skeleton is loaded, or when first drawn

    /// Lets the drawing bend softly along these bones, starting from how they lie in the setup pose.
    public Attachment Bend(int columns, int rows, params string[] chain)
    {
        (this.columns, this.rows, this.chain) = (columns, rows, chain);
        return this;
    }

    /// Turns a point of the drawing, 0 to 1 from the lower left, into a point in the bone's space.
    internal Vector2 PointOnBone(Vector2 share)
    {
        var point = new Vector2(share.X * size.X - pivot.X, pivot.Y - (1 - share.Y) * size.Y) * scale;
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return place + new Vector2(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }
}
