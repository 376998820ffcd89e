// Resolution and quality of the graphics.
public partial class GlobalGameParam
{
    public ResolutionMode switchResolution = ResolutionMode.r1600x900;
    public int switchQuality;
    public bool switchResolutionChangesWithMode = true;

    /// Switches to the next smaller resolution, and from the smallest back to the largest.
    public void ToggleSwitchResolution()
    {
        switchResolution = switchResolution switch
        {
            ResolutionMode.r1920x1080 => ResolutionMode.r1600x900,
            ResolutionMode.r1600x900 => ResolutionMode.r1280x720,
            _ => ResolutionMode.r1920x1080,
        };
        ApplySwitchResolution();
        TavikDebug.DebugLog("Set resolution to " + PictureHeight + "p");
    }

    int PictureHeight => switchResolution switch { ResolutionMode.r1920x1080 => 1080, ResolutionMode.r1600x900 => 900, _ => 720 };

    /// The window fills the display; the level is drawn at a lower resolution and stretched to fit.
    public void ApplySwitchResolution()
    {
        Screen.IsFullScreen = true;
        Screen.RenderScale = float.Min(PictureHeight / (float)Screen.Height, 1);
    }

    public void ToggleSwitchQuality()
    {
        if (switchQuality is 0 or 2)
        {
            switchQuality = 2 - switchQuality;
            TavikDebug.DebugLog("Set quality to " + QualityToText());
        }
        Screen.TextureReductionLevel = switchQuality;
    }

    public string QualityToText() => switchQuality switch { 0 => "full", 2 => "half", 3 => "quarter", 4 => "eighth", _ => "-" };
}

public enum ResolutionMode { r1920x1080 = 0, r1600x900 = 1, r1280x720 = 2 }
