using System.Diagnostics;
using Brondelix.Desktop;

/// What the title and the Lantern Orchard, at places all along it, cost to draw without a graphics card:
/// milliseconds of all cores, whatever else the machine is doing.
public static class Places
{
    const int Width = 640, Height = 360;
    const int Settled = 70, FirstTimes = 5, Measured = 40;          // frames
    const int First = 5, Apart = 48, Number = 20;   // the first place and the distance to each next one, in units; how many places

    public static void AtTheLowestStep() => Draw(preset: 0);

    public static void AtTheFinest() => Draw(PictureSteps.Finest);

    /// The title screen, as it asks for the first press.
    public static void TheTitle()
    {
        using var window = Open();
        Playthrough.Open();
        if (!GameLoop.RunUntil(() => Playthrough.IsAt(Playthrough.Title), 30)) throw new TimeoutException("No title has come");
        Play(window, Settled);
        Console.WriteLine($"  {Cost(window):0.00} ms a frame");
    }

    static void Draw(int preset)
    {
        using var window = Open();
        double all = 0;
        for (int place = 0; place < Number; place++)
        {
            OpenedAlone.beginAt = First + place * Apart;
            Scenes.Load("Orchard");
            Play(window, Settled);
            PictureSteps.Preset = preset;
            double each = Cost(window);
            all += each;
            Console.Write($"  {OpenedAlone.beginAt}: {each:0.0}");
        }
        Console.WriteLine($"\n  {all / Number:0.00} ms a frame");
    }

    internal static Window Open(int width = Width, int height = Height)
    {
        SDL.SDL3.SDL_setenv_unsafe("SDL_VIDEO_DRIVER", "offscreen", 1);
        var window = new Window(width, height);
        Painter.Current = new GlPainter(window.Gl);
        Font.Standard = Resources.Need<Font>(Font.ResourceName);
        Glyphs.Current = new GlyphAtlas();
        return window;
    }

    static double Cost(Window window)
    {
        Play(window, FirstTimes);
        var before = Used;
        Play(window, Measured);
        return (Used - before).TotalMilliseconds / Measured;
    }

    static void Play(Window window, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            GameLoop.Frame(1 / 60.0);
            window.Show();
        }
        window.Gl.Finish();
    }

    static TimeSpan Used => Process.GetCurrentProcess().TotalProcessorTime;
}
