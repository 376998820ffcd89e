namespace Brondelix.Engine;

/// The window as the game knows it. Without a window it is 1920 by 1080 pixels.
public static class Screen
{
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

    /// The level's picture is drawn at this share of the window's size; the HUD keeps its own.
    public static float RenderScale { get; set; } = 1;

    /// Saves the next whole picture, the HUD included, as a PNG file.
    public static void SavePicture(string file) => PictureFile = file;

    internal static string? PictureFile { get; set; }
}
