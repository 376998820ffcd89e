using Tavik.Visual;

/// How this build of the game is set up. The "Settings" text fills it in at the start.
public class GlobalSettingsInfo : Asset
{
    public static GlobalSettingsInfo singleton => GlobalParam.GlobalSettingsInfo;

    public bool demoMode;
    public List<LevelButton> demoFirstLevel = new();
    public bool godModeEnabled = true, onlineEnabled = true, analyticsEnabled = true;
    public FpsCap fpsCap;
    public ArtSettingManager.eQualitySetting artQualitySetting = ArtSettingManager.eQualitySetting.Full;
    public LoadingType parallelLoading;
    public bool skipLoadEnnemies, skipLoadGpes, skipLoadFxes, skipLoadSounds;
    public TextureQuality textureQuality;
    public string startLanguage = "";
}

public enum FpsCap { None = 0, Cap60 = 1, Cap30 = 2 }

public enum TextureQuality { FullRes = 0, HalfRes = 1, QuarterRes = 2, EightRes = 3 }

/// Whether loading spreads over frames or happens at once.
public enum LoadingType { Asynchronous = 0, Synchronous = 1 }
