using Silk.NET.OpenGL;
using SkiaSharp;

namespace Brondelix.Desktop;

/// Reads or saves the image that the window is about to show.
static unsafe class ScreenPicture
{
    /// Four bytes for each pixel, the lowest row first.
    public static byte[] Read(GL gl)
    {
        var pixels = new byte[Screen.Width * Screen.Height * 4];
        fixed (byte* data = pixels) Read(gl, data);
        return pixels;
    }

    static void Read(GL gl, void* into)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
        gl.ReadPixels(0, 0, (uint)Screen.Width, (uint)Screen.Height, PixelFormat.Rgba, PixelType.UnsignedByte, into);
    }

    public static void Save(GL gl, string file)
    {
        using var picture = new SKBitmap(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Read(gl, (void*)picture.GetPixels());
        UnpackedTexture.FlipRows(picture.GetPixelSpan(), picture.RowBytes);
        using var pixmap = picture.PeekPixels();
        using var packed = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 3))!;      // packs quickly, because the game waits; the file is only a seventh larger
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        packed.SaveTo(stream);
    }
}
