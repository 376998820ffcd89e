namespace Brondelix.Engine;

/// The window as the game knows it. Without a window it is 1920 by 1080 pixels.
public static class Screen
{
    static Picture? picture;
    static float renderScale = 1;

    /// In pixels.
    public static int Width { get; internal set; } = 1920;
    public static int Height { get; internal set; } = 1080;

    public static Vector2 Size => new(Width, Height);
    public static float Aspect => Width / (float)Height;

    public static bool IsFullScreen { get; set; }

    /// Whoever launched the game said what its window is to be like: stored options leave it alone.
    public static bool IsAsLaunched { get; set; }

    /// 0 where the display doesn't tell.
    public static float DotsPerInch { get; set; }

    /// What the display can show.
    public static IReadOnlyList<Resolution> Resolutions { get; internal set; } = [new(1920, 1080, 60)];

    /// The size is that of the window; the full screen keeps the display's own.
    public static void SetResolution(int width, int height, bool isFullScreen) => (WantedSize, IsFullScreen) = ((width, height), isFullScreen);

    internal static (int Width, int Height)? WantedSize { get; set; }

    /// Each frame waits for the display.
    public static bool VSync { get; set; } = true;

    /// Frames a second at most; 0 is no cap. With vertical sync, the nearest rate that suits the display takes its place.
    public static int FrameCap { get; set; }

    /// The cameras' picture is drawn at this share of the window's size, 0.1 to 2; what lies over the screen keeps the window's.
    public static float RenderScale { get => renderScale; set => renderScale = Math.Clamp(value, 0.1f, 2); }

    /// What the cameras without a target draw into.
    public static Picture Picture
    {
        get
        {
            int width = Math.Max(1, (int)(Width * RenderScale)), height = Math.Max(1, (int)(Height * RenderScale));
            if (picture != null && picture.Width == width && picture.Height == height) return picture;
            EngineObject.DestroyNow(picture);
            return picture = new Picture(width, height) { Name = "Screen" };
        }
    }

    /// A graphics card draws. Without one the processor does it all.
    public static bool HasCard { get; internal set; } = true;

    /// How finely textures are drawn: 0 whole, 2 at half their size, 3 at a quarter, 4 at an eighth.
    public static int Quality { get; set; }

    /// Saves the next whole picture, the HUD included, as a PNG file.
    public static void SavePicture(string file) => PictureFile = file;

    internal static string? PictureFile { get; set; }
}

public readonly record struct Resolution(int Width, int Height, int RefreshRate);
