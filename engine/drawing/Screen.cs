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

    /// Each frame waits for the display.
    public static bool VSync { get; set; } = true;

    /// Frames a second at most; 0 is no cap.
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

    /// How finely textures are drawn: 0 whole, 2 at half their size, 3 at a quarter, 4 at an eighth.
    public static int Quality { get; set; }

    /// Saves the next whole picture, the HUD included, as a PNG file.
    public static void SavePicture(string file) => PictureFile = file;

    internal static string? PictureFile { get; set; }
}
