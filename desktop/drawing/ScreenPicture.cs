using Silk.NET.OpenGL;
using SkiaSharp;

namespace Brondelix.Desktop;

/// Saves what the window is about to show.
static unsafe class ScreenPicture
{
    public static void Save(GL gl, string file)
    {
        int width = Screen.Width, height = Screen.Height, row = width * 4;
        var pixels = new byte[height * row];
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
        fixed (byte* data = pixels) gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, data);
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        for (int y = 0; y < height; y++) pixels.AsSpan((height - 1 - y) * row, row).CopyTo(picture.GetPixelSpan()[(y * row)..]);
        using var packed = picture.Encode(SKEncodedImageFormat.Png, 100);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        packed.SaveTo(stream);
    }
}
