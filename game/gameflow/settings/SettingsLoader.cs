using System.Globalization;
using System.Xml;
using Tavik.Visual;

/// Reads the "Settings" text at the start of the game: what a build shows, allows and leaves out.
public static partial class SettingsLoader
{
    static GlobalSettingsInfo Settings => GlobalSettingsInfo.singleton;

    public static void LoadAndApply()
    {
        GlobalParam.LoadAll();
        bool analytics = Settings.analyticsEnabled = GlobalGameParam.singleton.analyticsEnabled;
        TavikDebug.DebugLog(">>>Loading settings on Load...");
        if (GetSettings() is { } xmlDoc)
        {
            LoadDemoSettings(xmlDoc);
            LoadLevelSettings(xmlDoc);
            LoadMiscSettings(xmlDoc);
            LoadSoundSettings(xmlDoc);
        }
        ApplySettings();
        TavikDebug.DebugLogFormat(">>>Analytics at load : {0} ; after load : {1}", analytics, Settings.analyticsEnabled);
    }

    /// Returns null if there are no settings, or if they can't be read. Then the built-in settings stay.
    public static XmlDocument GetSettings()
    {
        var text = Resources.Load<TextAsset>("Settings");
        if (text == null)
        {
            TavikDebug.DebugLog("No settings file found in Resources Folder");
            return null;
        }
        try
        {
            var document = new XmlDocument();
            document.LoadXml(text.Text);
            return document;
        }
        catch (XmlException error)
        {
            TavikDebug.DebugLogWarning("The settings can't be read: " + error.Message);
            return null;
        }
    }

    /// Returns an empty list if there is no such section.
    public static List<XmlNode> LoadNodeHierarchy(XmlDocument xmlDoc, string rootElement) =>
        xmlDoc.SelectSingleNode(rootElement) is { } section ? [.. section.ChildNodes.Cast<XmlNode>()] : [];

    public static void LoadDemoSettings(XmlDocument xmlDoc)
    {
        foreach (var child in LoadNodeHierarchy(xmlDoc, "Settings/Demo"))
            switch (child.Name)
            {
                case "Enabled":
                    Settings.demoMode = child.InnerText == "true";
                    Settings.demoFirstLevel = new();
                    break;
                case "StartLevel":
                    string name = child.Attributes?["DisplayName"]?.Value;
                    Settings.demoFirstLevel ??= new();
                    Settings.demoFirstLevel.Add(new(name ?? child.InnerText, child.InnerText) { useTerm = name is not null });
                    break;
            }
    }

    public static void LoadLevelSettings(XmlDocument xmlDoc)
    {
        foreach (var child in LoadNodeHierarchy(xmlDoc, "Settings/Levels"))
            if (child.Name == "SceneOverride") OverrideNextLevel(child);
    }

    static void OverrideNextLevel(XmlNode level)
    {
        string name = level.Attributes?["Name"]?.Value;
        if (name is null)
        {
            TavikDebug.DebugLog("No attributes 'name' in child");
            if (level.Attributes is { } others)
                foreach (XmlAttribute other in others) TavikDebug.DebugLog(other);
            return;
        }
        TavikDebug.DebugLog("Found level Override for " + name);
        var levels = GlobalParam.LevelDescriptorList;
        if (levels.Find(name) is not { } found || found.descriptor == null)
        {
            TavikDebug.DebugLog("No level descriptor for " + name);
            return;
        }
        if (level["NextLevel"]?.InnerText is not { } next) return;
        (found.descriptor.overrideNextLevel, found.descriptor.forcedNextLevel) = (true, next);
        TavikDebug.DebugLog("Setting override for : " + name + ", new next level is : " + next);
        levels.ReplaceDescriptor(found);
    }

    public static void LoadMiscSettings(XmlDocument xmlDoc)
    {
        foreach (var child in LoadNodeHierarchy(xmlDoc, "Settings/Misc")) SetMisc(child.Name, child.InnerText);
    }

    static void SetMisc(string name, string text)
    {
        bool isTrue = text == "true";
        switch (name)
        {
            case "GodModeEnabled": Settings.godModeEnabled = isTrue; break;
            case "OnlineEnabled": Settings.onlineEnabled = isTrue; break;
            case "AnalyticsEnabled": Settings.analyticsEnabled |= isTrue; break;            // the settings can switch it on, but not off
            case "FpsCap":
                Settings.fpsCap = text switch { "Cap60" => FpsCap.Cap60, "Cap30" => FpsCap.Cap30, _ => FpsCap.None };
                TavikDebug.DebugLog("read FPS Cap settings : " + Settings.fpsCap);
                break;
            case "GraphToggle":
                TavikDebug.DebugLog(">>>>>>graph toggle :" + text);
                Settings.artQualitySetting = text switch
                {
                    "Nothing" => ArtSettingManager.eQualitySetting.Nothing,
                    "BlurOnly" => ArtSettingManager.eQualitySetting.BlurOnly,
                    "EverythingButNotBlur" => ArtSettingManager.eQualitySetting.EverythingButNotBlur,
                    _ => ArtSettingManager.eQualitySetting.Full,
                };
                break;
            case "Loading":
                TavikDebug.DebugLog(">>>>>>Loading toggle :" + text);
                Settings.parallelLoading = text == "Synchronous" ? LoadingType.Synchronous : LoadingType.Asynchronous;
                break;
            case "SkipLoadEnnemies": Settings.skipLoadEnnemies = isTrue; break;
            case "SkipLoadFxes": Settings.skipLoadFxes = isTrue; break;
            case "SkipLoadGpes": Settings.skipLoadGpes = isTrue; break;
            case "SkipLoadSounds": Settings.skipLoadSounds = isTrue; break;
            case "Quality":
                Settings.textureQuality = text switch { "HalfRes" => TextureQuality.HalfRes, "QuarterRes" => TextureQuality.QuarterRes, "EightRes" => TextureQuality.EightRes, _ => TextureQuality.FullRes };
                break;
            case "Language": Settings.startLanguage = text; break;
        }
    }

    public static void LoadSoundSettings(XmlDocument xmlDoc)
    {
        foreach (var child in LoadNodeHierarchy(xmlDoc, "Settings/Sound"))
            if (float.TryParse(child.InnerText, NumberStyles.Any, CultureInfo.InvariantCulture, out float value)) GlobalAudioManager.SetMixerVolume(child.Name, value);
    }

    /// Applies the settings that can take effect at once.
    public static void ApplySettings()
    {
        TavikDebug.EnableLogger();
        Screen.VSync = Settings.fpsCap != FpsCap.None;
        Screen.FrameCap = Settings.fpsCap == FpsCap.Cap30 ? 30 : 0;
        MiscellaneousOptions.SetDefaultSystemLanguage();
        Languages.Current = Settings.startLanguage;
        GameOption.LoadAllOptions();
    }
}
