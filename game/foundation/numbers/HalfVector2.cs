namespace Tavik.Helpers;

/// A vector of two 16-bit floats. Baked animations store their points in this way.
public struct HalfVector2
{
    public ushort x, y;

    public HalfVector2(Vector3 v) : this(new Vector2(v.X, v.Y)) { }
    public HalfVector2(Vector2 v) => (x, y) = (HalfHelper.FloatToHalf(v.X), HalfHelper.FloatToHalf(v.Y));

    /// Packs two halves into one number: `x` in the low 16 bits, `y` in the high ones.
    public static uint ToHalf(ushort x, ushort y) => x | (uint)y << 16;
}
