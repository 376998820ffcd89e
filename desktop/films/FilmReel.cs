using SkiaSharp;

namespace Brondelix.Desktop;

/// Unpacks a film's next pictures on a thread of its own.
sealed unsafe class FilmReel : IDisposable
{
    const int PicturesAhead = 4;            // pictures kept ready, including the one on screen

    readonly Film film;
    readonly SKBitmap[] pictures = new SKBitmap[PicturesAhead];
    readonly int[] pictureNumbers = new int[PicturesAhead]; // for each of these pictures, its number in the film; -1 while there is none
    readonly object gate = new();
    int wanted;
    bool isOver;

    public FilmReel(Film film, int from)
    {
        (this.film, wanted) = (film, from);
        Array.Fill(pictureNumbers, -1);
        for (int i = 0; i < PicturesAhead; i++) pictures[i] = new(new SKImageInfo(film.width, film.height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        new Thread(Unpack) { IsBackground = true, Name = "Film" }.Start();
    }

    /// Returns false if the picture isn't ready yet. If `waits` is true, waits for the picture instead.
    public bool TryShow(int number, bool waits, Textures textures, Picture on)
    {
        lock (gate)
        {
            wanted = number;
            Monitor.PulseAll(gate);
            while (waits && pictureNumbers[number % PicturesAhead] != number) Monitor.Wait(gate);
            if (pictureNumbers[number % PicturesAhead] != number) return false;
            textures.Write(on, pictures[number % PicturesAhead].GetPixels());
            return true;
        }
    }

    void Unpack()
    {
        while (true)
        {
            int number;
            lock (gate)
            {
                while (!isOver && Next() < 0) Monitor.Wait(gate);
                if (isOver) break;
                number = Next();
                pictureNumbers[number % PicturesAhead] = -1;
            }
            Unpack(number, pictures[number % PicturesAhead]);
            lock (gate)
            {
                pictureNumbers[number % PicturesAhead] = number;
                Monitor.PulseAll(gate);
            }
        }
        foreach (var picture in pictures) picture.Dispose();
    }

    int Next()
    {
        for (int number = wanted; number < Math.Min(wanted + PicturesAhead, film.Count); number++)
            if (pictureNumbers[number % PicturesAhead] != number) return number;
        return -1;
    }

    // A damaged picture doesn't stop the film. An older picture may be shown in its place, upside down.
    void Unpack(int number, SKBitmap into)
    {
        var packed = film.pictureBytes.AsSpan()[film.RangeOf(number)];
        fixed (byte* bytes = packed)
        {
            using var data = SKData.Create((nint)bytes, packed.Length);
            using var codec = SKCodec.Create(data);
            codec?.GetPixels(into.Info, into.GetPixels());
        }
        UnpackedTexture.FlipRows(into.GetPixelSpan(), into.RowBytes);
    }

    public void Dispose()
    {
        lock (gate)
        {
            isOver = true;
            Monitor.PulseAll(gate);
        }
    }
}
