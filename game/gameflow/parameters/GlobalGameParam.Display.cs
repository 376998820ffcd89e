public partial class GlobalGameParam
{
    public static GlobalGameParam singleton => GlobalParam.GlobalGameParam;

    /// The sound of a hit by a hero of that type; empty for several heroes at once.
    public string GetHitSoundEventDependingOnPlayerType(PlayerPrefabType type, bool heavy) => type switch
    {
        PlayerPrefabType.Rasko => heavy ? rk_HitHeavySoundEvent : rk_HitSoundEvent,
        PlayerPrefabType.Yestin => heavy ? ys_HitHeavySoundEvent : ys_HitSoundEvent,
        PlayerPrefabType.Borrak => heavy ? br_HitHeavySoundEvent : br_HitSoundEvent,
        PlayerPrefabType.Pellwin => heavy ? pw_HitHeavySoundEvent : pw_HitSoundEvent,
        _ => "",
    };

    public float GetAimingSpeed(bool slow) => slow ? aimingSpeedSlow : aimingSpeed;

    /// On to the next smaller resolution, and from the smallest back to the largest.
    public void ToggleSwitchResolution()
    {
        switchResolution = switchResolution switch
        {
            ResolutionMode.r1920x1080 => ResolutionMode.r1600x900,
            ResolutionMode.r1600x900 => ResolutionMode.r1280x720,
            _ => ResolutionMode.r1920x1080,
        };
        ApplySwitchResolution();
        TavikDebug.DebugLog("Set resolution to " + Lines + "p");
    }

    int Lines => switchResolution switch { ResolutionMode.r1920x1080 => 1080, ResolutionMode.r1600x900 => 900, _ => 720 };

    /// The window fills the display; the level is drawn with fewer lines and stretched.
    public void ApplySwitchResolution()
    {
        Screen.IsFullScreen = true;
        Screen.RenderScale = float.Min(Lines / (float)Screen.Height, 1);
    }

    public void ToggleSwitchQuality()
    {
        if (switchQuality is 0 or 2)
        {
            switchQuality = 2 - switchQuality;
            TavikDebug.DebugLog("Set quality to " + QualityToText());
        }
        Screen.Quality = switchQuality;
    }

    public string QualityToText() => switchQuality switch { 0 => "full", 2 => "half", 3 => "quarter", 4 => "eighth", _ => "-" };
}
