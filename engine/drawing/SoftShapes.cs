namespace Brondelix.Engine;

/// White shapes with soft edges, for things that have no drawing of their own.
internal static class SoftShapes
{
    static Texture? dot, band;

    /// Bright in the middle, fading to nothing at the rim.
    public static Texture Dot
    {
        get
        {
            if (dot == null) dot = Make("Dot", 64, 64, static (x, y) => Ease(1 - MathF.Sqrt(x * x + y * y)));
            return dot;
        }
    }

    /// The same brightness along its length, with soft edges on both sides.
    public static Texture Band
    {
        get
        {
            if (band == null) band = Make("Band", 4, 64, static (x, y) => Ease((1 - MathF.Abs(y)) * 5));
            return band;
        }
    }

    static float Ease(float share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }

    // Draws a shape from a function that returns the brightness at x and y, both from -1 to 1.
    static Texture Make(string name, int width, int height, Func<float, float, float> light)
    {
        var pixels = new byte[width * height * 4];
        for (int i = 0; i < width * height; i++)
            pixels.AsSpan(i * 4, 4).Fill((byte)(255 * light((i % width + 0.5f) * 2 / width - 1, (i / width + 0.5f) * 2 / height - 1)));
        var texture = new Texture(width, height) { Name = name, hasMipmaps = true };
        texture.Write(0, 0, width, height, pixels);
        return texture;
    }
}
