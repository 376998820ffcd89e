namespace Tavik.Visual;

/// Turns gradients into textures, and mixes pictures on the graphics card.
public static class ShaderTool
{
    static readonly int Multiply = Shader.PropertyId("_Multiply"), TextureA = Shader.PropertyId("_TextureA"), TextureB = Shader.PropertyId("_TextureB"),
        BlendAmount = Shader.PropertyId("_BlendAmount");

    static Material blend2TexturesMat, blend2TexturesAlphaMat, multiplyTextureMat;

    /// Returns a texture one pixel high. Its last pixel is just before the gradient's end.
    public static Texture GradientToTexture2D(Gradient gradient, int resolution)
    {
        var pixels = new byte[resolution * 4];
        for (int i = 0; i < resolution; i++)
        {
            var color = gradient is null ? Color.Clear : gradient.At(i / (float)resolution);
            for (int part = 0; part < 4; part++) pixels[i * 4 + part] = ToByte(part == 3 ? color.A : ((Vector4)color)[part] * color.A);     // textures are premultiplied
        }
        var texture = new Texture(resolution, 1) { Name = "Gradient" };
        texture.Write(0, 0, resolution, 1, pixels);
        return texture;
    }

    static byte ToByte(float share) => (byte)MathF.Round(Math.Clamp(share, 0, 1) * 255);

    public static void MaterialCheck()
    {
        if (blend2TexturesMat != null && blend2TexturesAlphaMat != null && multiplyTextureMat != null) return;
        var shaders = GlobalEditorParam.instance;
        (blend2TexturesMat, blend2TexturesAlphaMat, multiplyTextureMat) = (new(shaders.blend2Textures), new(shaders.blend2TexturesAlphaShader), new(shaders.multiplyTextureShader));
    }

    /// Mixes both textures. `amount` is the share of texture B.
    public static void BlendTextures(Texture textureA, Texture textureB, float amount, Picture target)
    {
        MaterialCheck();
        blend2TexturesMat.Set(BlendAmount, amount);
        Mix(blend2TexturesMat, textureA, textureB, target);
    }

    /// Lays texture B over A, as far as B is opaque.
    public static void BlendTexturesAlpha(Texture textureA, Texture textureB, Picture target)
    {
        MaterialCheck();
        Mix(blend2TexturesAlphaMat, textureA, textureB, target);
    }

    static void Mix(Material material, Texture textureA, Texture textureB, Picture target)
    {
        material.Set(TextureA, textureA);
        material.Set(TextureB, textureB);
        Picture.RunPass(null, target, material);
    }

    public static void TextureMultiply(Texture source, Picture target, float multiply)
    {
        MaterialCheck();
        multiplyTextureMat.Set(Multiply, multiply);
        Picture.RunPass(source, target, multiplyTextureMat);
    }
}
