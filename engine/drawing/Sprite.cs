namespace Brondelix.Engine;

/// A piece of an atlas, with its pivot and its size in the world.
public sealed class Sprite : Asset
{
    public Texture texture = null!;
    public Rect rect;                       // the full area in the texture, in pixels from the lower left
    public Vector2 pivot;                   // in pixels from the lower left corner of the area
    public float pixelsPerUnit = 100;
    public Vector4 border;                  // left, bottom, right, top: pixels that slicing doesn't stretch
    public Mesh mesh = null!;               // fits tightly around the visible part; in units from the pivot

    /// The outline of the visible part, in units from the pivot, counter-clockwise.
    public Vector2[] outline = [];

    /// In units.
    public Vector2 Size => rect.Size / pixelsPerUnit;

    /// In units from the pivot.
    public Bounds Bounds => new(((rect.Size / 2 - pivot) / pixelsPerUnit).WithZ(0), Size.WithZ(0));
}
