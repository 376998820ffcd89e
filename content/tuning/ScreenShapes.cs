namespace Brondelix.Content;

/// The shapes of screens, as bits for the masks of camera frames and zones.
public static class ScreenShapes
{
    public const int UsualMask = 1, TallMask = 2, WideMask = 4;

    public static CameraRatioHandler All => new()
    {
        allPossibleRatios = [new() { Name = "16:9" }, new() { Name = "4:3", ratio = 4 / 3f }, new() { Name = "21:9", ratio = 21 / 9f }],
    };
}
