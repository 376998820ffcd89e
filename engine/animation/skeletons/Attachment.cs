namespace Brondelix.Engine;

/// A drawing that hangs on a slot: stiff, or bending along a chain of bones like cloth and leaves.
public class Attachment
{
    public string slot = "";
    public string name = "";
    public string art = "";                        // the drawing's name
    public Rect area = new(0, 0, 1, 1);            // its part of the picture it was packed into, from the lower left
    public Vector2 size;                           // drawing units
    public Vector2 pivot;                          // lies on the bone; from the drawing's upper left corner, y down
    public Vector2 place;                          // shifts the pivot on the bone
    public float angle;                            // degrees
    public Vector2 scale = Vector2.One;
    public string[] chain = [];                    // the bones along which it bends
    public int columns = 1, rows = 1;              // how finely it can bend

    internal Bending? Bending;                     // worked out with the skeleton, or else when first drawn

    /// Lets the drawing bend softly along these bones, as they lie in the setup pose.
    public Attachment Bend(int columns, int rows, params string[] chain)
    {
        (this.columns, this.rows, this.chain) = (columns, rows, chain);
        return this;
    }

    /// Where a point of the drawing lies on the bone; 0 to 1 from the lower left.
    internal Vector2 PointOnBone(Vector2 share)
    {
        var point = new Vector2(share.X * size.X - pivot.X, pivot.Y - (1 - share.Y) * size.Y) * scale;
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return place + new Vector2(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }
}
