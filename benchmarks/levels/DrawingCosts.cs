using System.Diagnostics;
using Brondelix.Desktop;

/// How much processor time one frame takes without a graphics card: at the title, and at places all along the Lantern Orchard.
/// The times of all processor cores are added up. Other programs on the machine don't count.
public static class DrawingCosts
{
    const int Width = 640, Height = 360;
    const int SettlingFrames = 70, WarmUpFrames = 5, MeasuredFrames = 40; // frames
    const int FirstPlaceX = 5, PlaceSpacing = 48, PlaceCount = 20;        // the first place and the distance to each next one, in units; how many places

    public static void AtLowestQuality() => MeasurePreset(preset: 0);

    public static void AtFinestQuality() => MeasurePreset(GraphicsQuality.Finest);

    /// The title screen, as it asks for the first press.
    public static void TheTitle()
    {
        using var window = Open();
        Playthrough.Open();
        if (!GameLoop.RunUntil(() => Playthrough.IsAt(Playthrough.Title), 30)) throw new TimeoutException("No title has come");
        Play(window, SettlingFrames);
        Console.WriteLine($"  {MeasureFrame(window):0.00} ms a frame");
    }

    static void MeasurePreset(int preset)
    {
        using var window = Open();
        double all = 0;
        for (int place = 0; place < PlaceCount; place++)
        {
            StandaloneStart.startX = FirstPlaceX + place * PlaceSpacing;
            Scenes.Load("Orchard");
            Play(window, SettlingFrames);
            GraphicsQuality.Preset = preset;
            double each = MeasureFrame(window);
            all += each;
            Console.Write($"  {StandaloneStart.startX}: {each:0.0}");
        }
        Console.WriteLine($"\n  {all / PlaceCount:0.00} ms a frame");
    }

    internal static Window Open(int width = Width, int height = Height)
    {
        SDL.SDL3.SDL_setenv_unsafe("SDL_VIDEO_DRIVER", "offscreen", 1);
        var window = new Window(width, height);
        Painter.Current = new GlPainter(window.Gl);
        Font.Standard = Resources.LoadRequired<Font>(Font.ResourceName);
        Glyphs.Current = new GlyphAtlas();
        return window;
    }

    static double MeasureFrame(Window window)
    {
        Play(window, WarmUpFrames);
        var before = ProcessorTime;
        Play(window, MeasuredFrames);
        return (ProcessorTime - before).TotalMilliseconds / MeasuredFrames;
    }

    static void Play(Window window, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            GameLoop.RunFrame(1 / 60.0);
            window.Show();
        }
        window.Gl.Finish();
    }

    static TimeSpan ProcessorTime => Process.GetCurrentProcess().TotalProcessorTime;
}
