/// Softens pictures: each pass mixes four places round each pixel.
public static class Blur
{
    static readonly int tapsAId = Shader.PropertyId("_TapsA"), tapsBId = Shader.PropertyId("_TapsB");
    static Material material;

    /// Blurs the picture itself. `width` is in its own pixels. Each pass reaches farther than the last, so a few are enough.
    public static void Apply(Picture picture, float width)
    {
        if (width <= 0) return;
        if (material == null) material = new Material("Blur");
        int passes = 0;
        float spread = 0;                           // square of the blur's width: the squares of all passes add up
        while (passes % 2 == 1 || spread < width * width) spread += MathF.Pow(passes++ + 0.5f, 2);
        float scale = width / MathF.Sqrt(spread);
        var between = Picture.Borrow(picture.Width, picture.Height, picture.HasHalfFloats);
        for (int i = 0; i < passes; i++)
        {
            float reach = (i + 0.5f) * scale;
            var (from, to) = i % 2 == 0 ? (picture, between) : (between, picture);
            RunPass(from, to, material, [new(-reach, -reach), new(-reach, reach), new(reach, reach), new(reach, -reach)], from.Height);
        }
        Picture.Return(between);
    }

    /// Mixes four places around each pixel. `taps` says where they are, in pixels of a picture that is `lines` high.
    public static void RunPass(Picture source, Picture target, Material material, ReadOnlySpan<Vector2> taps, float lines)
    {
        var pixel = new Vector2(source.Height / (float)source.Width, 1) / lines;
        material.Set(tapsAId, new Vector4(taps[0] * pixel, (taps[1] * pixel).X, (taps[1] * pixel).Y));
        material.Set(tapsBId, new Vector4(taps[2] * pixel, (taps[3] * pixel).X, (taps[3] * pixel).Y));
        Picture.RunPass(source, target, material);
    }
}
