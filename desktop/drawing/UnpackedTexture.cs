using SkiaSharp;

namespace Brondelix.Desktop;

/// A packed texture's pixels as the graphics card wants them, the lowest row first. The garbage collector doesn't manage their memory.
/// Any thread may unpack a texture.
sealed class UnpackedTexture : IDisposable
{
    /// The image, halved `SkippedMipLevels` times, then smaller versions, each half as wide and high as the one before.
    public readonly List<SKBitmap> MipLevels = new();
    public readonly int SkippedMipLevels;

    /// A damaged texture is left transparent.
    public readonly bool IsDamaged;

    public UnpackedTexture(Texture texture, int skipped)
    {
        SkippedMipLevels = skipped;
        var level = Add(Math.Max(1, texture.Width >> skipped), Math.Max(1, texture.Height >> skipped));
        using var file = SKData.CreateCopy(PackedImageOf(texture));
        using var codec = SKCodec.Create(file);
        IsDamaged = !Read(codec, level);
        if (IsDamaged) level.Erase(SKColors.Transparent);
        FlipRows(level.GetPixelSpan(), level.RowBytes);
        while (texture.hasMipmaps && level.Width * level.Height > 1)
        {
            var smaller = Add(Math.Max(1, level.Width / 2), Math.Max(1, level.Height / 2));
            level.ScalePixels(smaller, new SKSamplingOptions(SKFilterMode.Linear));
            level = smaller;
        }
    }

    // The decoder can shrink WebP images while it reads them, which takes a third of the time. Other images are read whole and then shrunk.
    static bool Read(SKCodec? codec, SKBitmap level)
    {
        var result = codec?.GetPixels(level.Info, level.GetPixels());
        if (result != SKCodecResult.InvalidScale) return result == SKCodecResult.Success;
        using var whole = new SKBitmap(level.Info.WithSize(codec!.Info.Width, codec.Info.Height));
        return codec.GetPixels(whole.Info, whole.GetPixels()) == SKCodecResult.Success && whole.ScalePixels(level, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    }

    static byte[] PackedImageOf(Texture texture)
    {
        try { return texture.PackedImage; }
        catch (BundleException) { return []; }      // the content has been rebuilt since
    }

    SKBitmap Add(int width, int height)
    {
        MipLevels.Add(new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul)));
        return MipLevels[^1];
    }

    /// Reverses the order of the rows.
    public static void FlipRows(Span<byte> pixels, int rowLength)
    {
        Span<byte> held = stackalloc byte[rowLength];
        for (int top = 0, bottom = pixels.Length - rowLength; top < bottom; top += rowLength, bottom -= rowLength)
        {
            pixels.Slice(top, rowLength).CopyTo(held);
            pixels.Slice(bottom, rowLength).CopyTo(pixels[top..]);
            held.CopyTo(pixels[bottom..]);
        }
    }

    public void Dispose() => MipLevels.ForEach(level => level.Dispose());
}
