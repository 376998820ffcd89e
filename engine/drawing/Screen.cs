namespace Brondelix.Engine;

/// The game's window. If there is none, the size is 1920 by 1080 pixels.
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

    /// Whether the launch options decided about the window. If so, the stored options leave it alone.
    public static bool KeepsLaunchSettings { get; set; }

    /// 0 if the display doesn't say.
    public static float DotsPerInch { get; set; }

    /// The resolutions that the display can show.
    public static IReadOnlyList<Resolution> Resolutions { get; internal set; } = [new(1920, 1080, 60)];

    /// The size is for the window only; full screen always uses the display's own.
    public static void SetResolution(int width, int height, bool isFullScreen) => (WantedSize, IsFullScreen) = ((width, height), isFullScreen);

    internal static (int Width, int Height)? WantedSize { get; set; }

    /// Whether each frame waits for the display.
    public static bool VSync { get; set; } = true;

    /// The most frames a second; 0 for no limit. With vertical sync, the nearest rate that suits the display is used.
    public static int FrameCap { get; set; }

    /// Share of the window's size at which cameras draw, 0.1 to 2. A canvas of the kind `OverScreen` is always drawn at full size.
    public static float RenderScale { get => renderScale; set => renderScale = Math.Clamp(value, 0.1f, 2); }

    /// The picture that cameras without a target of their own draw into.
    public static Picture Picture
    {
        get
        {
            int width = Math.Max(1, (int)(Width * RenderScale)), height = Math.Max(1, (int)(Height * RenderScale));
            if (picture != null && picture.Width == width && picture.Height == height) return picture;
            EngineObject.DestroyNow(picture);
            Picture.DropUnused(keptFrames: 0);      // nearly all had the old size: a window that is dragged for two seconds would leave gigabytes of them
            return picture = new Picture(width, height) { Name = "Screen" };
        }
    }

    /// Whether a graphics card draws. Without one, the processor does everything.
    public static bool HasGpu { get; internal set; } = true;

    /// Size at which textures are drawn: 0 and 1 are full size, 2 is a half, 3 a quarter, 4 an eighth.
    public static int TextureReductionLevel { get; set; }

    /// Saves the next complete frame, including the HUD, as a PNG file.
    public static void SavePicture(string file) => PictureFile = file;

    internal static string? PictureFile { get; set; }
}

public readonly record struct Resolution(int Width, int Height, int RefreshRate);
