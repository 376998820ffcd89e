using System.Diagnostics;
using Brondelix.Desktop;

/// What the Lantern Orchard costs to draw where no graphics card helps, at places all along it: milliseconds of all cores, whatever else the machine is at.
public static class Places
{
    const int Width = 640, Height = 360;
    const int Settled = 70, FirstTimes = 5, Measured = 40;          // frames
    const int First = 5, Apart = 48, Number = 20;   // units along the level

    public static void AtTheLowestStep() => Draw(preset: 0);

    public static void AtTheFinest() => Draw(PictureSteps.Finest);

    static void Draw(int preset)
    {
        SDL.SDL3.SDL_setenv_unsafe("SDL_VIDEO_DRIVER", "offscreen", 1);
        using var window = new Window(Width, Height);
        Painter.Current = new GlPainter(window.Gl);
        Font.Standard = Resources.Need<Font>(Font.ResourceName);
        Glyphs.Current = new GlyphAtlas();
        double all = 0;
        for (int place = 0; place < Number; place++)
        {
            OpenedAlone.beginAt = First + place * Apart;
            Scenes.Load("Orchard");
            Play(Settled);
            PictureSteps.Preset = preset;
            Play(FirstTimes);
            var before = Used;
            Play(Measured);
            double each = (Used - before).TotalMilliseconds / Measured;
            all += each;
            Console.Write($"  {OpenedAlone.beginAt}: {each:0.0}");
        }
        Console.WriteLine($"\n  {all / Number:0.00} ms a frame");

        void Play(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                GameLoop.Frame(1 / 60.0);
                window.Show();
            }
            window.Gl.Finish();
        }
    }

    static TimeSpan Used => Process.GetCurrentProcess().TotalProcessorTime;
}
