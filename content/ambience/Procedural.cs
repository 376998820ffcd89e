using System.Collections.Concurrent;
using SkiaSharp;

namespace Brondelix.Content;

/// Textures that are computed, not drawn.
static class Procedural
{
    [KeepOnReset] static readonly ConcurrentDictionary<(int across, int seed), float[]> grids = new();

    /// Makes a texture from `pixels`: four bytes for each pixel, the top row first.
    public static Texture Texture(string name, int width, int height, ReadOnlySpan<byte> pixels, TextureWrap wrap = TextureWrap.Clamp)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        pixels.CopyTo(bitmap.GetPixelSpan());
        using var packed = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return new(width, height, packed.ToArray()) { Name = name, wrap = wrap, isShownEnlarged = true };
    }

    /// Returns the height of hills and hollows, 0 to 1. The pattern repeats seamlessly. `at` is in shares of the texture; more detail adds smaller hills.
    public static float Noise(Vector2 at, int across, int detail, int seed)
    {
        float sum = 0, weight = 0.5f, whole = 0;
        for (; detail > 0; detail--, across *= 2, weight /= 2, seed++)
        {
            sum += weight * SampleGrid(at * across, across, seed);
            whole += weight;
        }
        return sum / whole;
    }

    static float SampleGrid(Vector2 at, int across, int seed)
    {
        int x = (int)MathF.Floor(at.X), y = (int)MathF.Floor(at.Y);
        Vector2 share = new(TavikGeometry.SmoothStep(0, 1, at.X - x), TavikGeometry.SmoothStep(0, 1, at.Y - y));
        var heights = grids.GetOrAdd((across, seed), static grid => MakeRandomGrid(grid.across, grid.seed));
        return Blend(Blend(Height(x, y), Height(x + 1, y), share.X), Blend(Height(x, y + 1), Height(x + 1, y + 1), share.X), share.Y);

        float Height(int column, int row) => heights[column % across * across + row % across];
    }

    static float[] MakeRandomGrid(int across, int seed)
    {
        var heights = new float[across * across];
        for (int i = 0; i < heights.Length; i++) heights[i] = new Random((i / across * 7919 + i % across) * 104729 + seed).NextSingle();
        return heights;
    }
}
