namespace Brondelix.Engine;

/// A drawing that hangs on a slot: stiff, or bending along a chain of bones like cloth and leaves.
public class Attachment
{
    public string slot = "";
    public string name = "";
    public string art = "";                        // the drawing's name
    public Rect area = new(0, 0, 1, 1);            // its part of the picture it was packed into
    public Vector2 size;                           // drawing units
    public Vector2 pivot;                          // lies on the bone; from the drawing's upper left corner, y down
    public Vector2 place;                          // shifts the pivot on the bone
    public float angle;                            // degrees
    public Vector2 scale = Vector2.One;
    public string[] chain = [];                    // the bones along which it bends
    public int columns = 1, rows = 1;              // how finely it can bend

    /// Lets the drawing bend softly along these bones, as they lie in the setup pose.
    public Attachment Bend(int columns, int rows, params string[] chain)
    {
        (this.columns, this.rows, this.chain) = (columns, rows, chain);
        return this;
    }

    public Attachment At(float x, float y, float angle = 0, float scale = 1)
    {
        (place, this.angle, this.scale) = (new(x, y), angle, new(scale));
        return this;
    }
}
