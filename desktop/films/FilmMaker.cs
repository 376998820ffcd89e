using Silk.NET.OpenGL;
using SkiaSharp;

namespace Brondelix.Desktop;

/// Films the game with its sound. Each frame counts as a sixtieth of a second, and every third frame becomes a picture of the film.
sealed class FilmMaker
{
    const int Width = 640, PicturesPerSecond = 20, Quality = 30;
    const int FramesPerPicture = 60 / PicturesPerSecond;
    const int PicturesAtOnce = 16;           // most pictures that are packed at the same time

    readonly SoundTape tape = new();
    readonly List<Task<byte[]>> pictures = [];
    int frames;

    static int Height => Width * Screen.Height / Screen.Width;

    public SoundOutput Sound => tape;

    /// Call it before the first frame of the film: from then on, sound is recorded too.
    public void Begin() => tape.IsRecording = true;

    /// Whether the next frame falls between two pictures of the film, so that nobody will see it.
    public bool SkipsNextFrame => tape.IsRecording && frames % FramesPerPicture > 0;

    /// Films the frame that the window is about to show.
    public void Capture(GL gl)
    {
        if (!tape.IsRecording || frames++ % FramesPerPicture > 0) return;
        var (size, pixels) = (new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque), ScreenPicture.Read(gl));
        pictures.Add(Task.Run(() => Pack(size, pixels)));
        if (pictures.Count > PicturesAtOnce) pictures[^PicturesAtOnce].Wait();
    }

    static byte[] Pack(SKImageInfo size, byte[] pixels)
    {
        UnpackedTexture.FlipRows(pixels, size.RowBytes);
        using var whole = SKImage.FromPixelCopy(size, pixels);
        using var picture = new SKBitmap(size.WithSize(Width, Width * size.Height / size.Width));
        whole.ScalePixels(picture.PeekPixels(), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var packed = picture.Encode(SKEncodedImageFormat.Webp, Quality);
        return packed.ToArray();
    }

    public void Save(string file)
    {
        byte[][] packed = [.. pictures.Select(picture => picture.Result)];
        var samples = tape.Samples;
        Array.Resize(ref samples, packed.Length * SoundMix.SampleRate / PicturesPerSecond * 2);
        int end = 0;
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        FilmFile.Write(file, new()
        {
            width = Width,
            height = Height,
            picturesPerSecond = PicturesPerSecond,
            pictureEnds = [.. packed.Select(picture => end += picture.Length)],
            pictureBytes = [.. packed.SelectMany(picture => picture)],
            song = new() { channels = 2, sampleCount = samples.Length / 2, blocks = SoundPacker.PackBlocks(samples, 2) },
        });
    }
}
