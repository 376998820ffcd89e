/// What is left out of the picture on slow machines: each lower preset in the options leaves out one thing more.
public static class GraphicsQuality
{
    public const int Finest = 4;

    public static int Preset { get; set; } = Finest;

    public static bool HasBlur => Preset >= Finest;
    public static bool HasMirrors => Preset >= Finest - 1;
    public static bool HasClouds => Preset >= Finest - 2;
    public static bool HasMotionBlur => Preset >= Finest - 3;
    public static bool HasGlow => Preset >= Finest - 3;
}
