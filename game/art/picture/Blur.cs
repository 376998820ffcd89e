/// Softens pictures: first along, then across.
public static class Blur
{
    static readonly int way = Shader.Property("_Way");
    static Material material;

    /// In place; the width is in pixels of the picture.
    public static void Apply(Picture picture, float width)
    {
        if (material == null) material = new Material("Blur");
        var between = Picture.Borrow(picture.Width, picture.Height, picture.HalfFloats);
        material.Set(way, new Vector4(1f / picture.Width, 0, width, 0));
        Picture.Pass(picture, between, material);
        material.Set(way, new Vector4(0, 1f / picture.Height, width, 0));
        Picture.Pass(between, picture, material);
        Picture.Return(between);
    }
}
