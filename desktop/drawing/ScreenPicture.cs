using Silk.NET.OpenGL;
using SkiaSharp;

namespace Brondelix.Desktop;

/// What the window is about to show.
static unsafe class ScreenPicture
{
    /// Four bytes for each pixel, the lowest row first.
    public static byte[] Read(GL gl)
    {
        var pixels = new byte[Screen.Width * Screen.Height * 4];
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
        fixed (byte* data = pixels) gl.ReadPixels(0, 0, (uint)Screen.Width, (uint)Screen.Height, PixelFormat.Rgba, PixelType.UnsignedByte, data);
        return pixels;
    }

    public static void Save(GL gl, string file)
    {
        int width = Screen.Width, height = Screen.Height, row = width * 4;
        var pixels = Read(gl);
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        for (int y = 0; y < height; y++) pixels.AsSpan((height - 1 - y) * row, row).CopyTo(picture.GetPixelSpan()[(y * row)..]);
        using var pixmap = picture.PeekPixels();
        using var packed = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 3))!;      // the game waits: a seventh more bytes, in a fifth of the time
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        packed.SaveTo(stream);
    }
}
