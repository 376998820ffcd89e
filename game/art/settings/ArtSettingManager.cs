namespace Tavik.Visual;

/// Blends the look of a scene as the camera moves through its zones.
// later: the zones and the blend.
public class ArtSettingManager : Behaviour
{
    public enum eQualitySetting { Nothing = 0, BlurOnly = 1, EverythingButNotBlur = 2, EverythingButNotBloom = 3, Full = 4 }

    /// The camera that the look follows.
    public static SceneObject MainCamera { get; set; }

    /// What lets the camera drift a little; none where it stands still.
    public static SceneObject BrownianMotionReference { get; set; }

    public static void SetAnimateShadowUnscaledTimeUse(bool isUnscaled) { }
    public static void TemporaryResetDirectArtsetting() { }
    public static void ReApplyTempResetDirectArtsetting() { }
    public static void AddDirectArtSetting(ArtSetting artsetting, bool isFadeInOut) { }
    public static void FadeOutDirectArtSetting(ArtSetting artsetting) { }
    public static void RemoveEffectOfArtSetting(ArtSetting artsetting) { }
}
