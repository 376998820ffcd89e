namespace Brondelix.Engine;

/// A picture that cameras draw into and materials read from.
public class Picture : Texture
{
    /// With half floats, colours may go beyond 1.
    public Picture(int width, int height, bool halfFloats = false)
    {
        Resize(width, height);
        HalfFloats = halfFloats;
    }

    public bool HalfFloats { get; }

    /// For a moment: give it back with `Return`, best within the same frame. It may hold an old picture.
    public static Picture Borrow(int width, int height, bool halfFloats = false) => throw new NotImplementedException();

    public static void Return(Picture picture) => throw new NotImplementedException();

    /// Draws a full-screen pass: the source, if any, goes through the material into the target, or onto the screen without one.
    public static void Pass(Texture? source, Picture? target, Material? material = null) => throw new NotImplementedException();
}
