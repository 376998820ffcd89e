/// A page of switches for developers: what the log records, and which effects are drawn. The switches apply to this run only.
/// Any of the texts below may be null.
public class DebugParamButtons : SingletonNoEdit<DebugParamButtons>
{
    public Text m_LogAnimData, m_LogArtSettings, m_LogAssetBundle, m_LogAudio, m_LogCustomAnimator, m_LogFX, m_LogLoading, m_LogNetwork, m_LogPerformance,
        m_LogPlatform, m_LogPooling, m_LogPrefab, m_LogSave, m_LogSettings, m_LogSkin, m_LogSpawning, m_LogUI, m_ShowFPS, m_AutoScaleResolution,
        m_WorldFX, m_DynamicFX, saveToggle;
    public Text m_TargetFPS, m_BenchmarkSaved;

    public override void OnEnabled() => RefreshUI();

    public void RefreshUI()
    {
        Show(m_LogAnimData, "AnimData", DebugParameters.LogAnimData);
        Show(m_LogArtSettings, "ArtSettings", DebugParameters.LogArtSettings);
        Show(m_LogAssetBundle, "AssetBundle", DebugParameters.LogAssetBundle);
        Show(m_LogAudio, "Audio", DebugParameters.LogAudio);
        Show(m_LogCustomAnimator, "Custom Animator", DebugParameters.LogCustomAnimator);
        Show(m_LogFX, "FX", DebugParameters.LogFX);
        Show(m_LogLoading, "Loading", DebugParameters.LogLoading);
        Show(m_LogNetwork, "Network", DebugParameters.LogNetwork);
        Show(m_LogPerformance, "Performance", DebugParameters.LogPerformance);
        Show(m_LogPlatform, "Platform", DebugParameters.LogPlatform);
        Show(m_LogPooling, "Pooling", DebugParameters.LogPooling);
        Show(m_LogPrefab, "Prefab", DebugParameters.LogPrefab);
        Show(m_LogSave, "Save", DebugParameters.LogSave);
        Show(m_LogSettings, "Settings", DebugParameters.LogSettings);
        Show(m_LogSkin, "Skin", DebugParameters.LogSkin);
        Show(m_LogSpawning, "Spawning", DebugParameters.LogSpawning);
        Show(m_LogUI, "UI", DebugParameters.LogUI);
        Show(m_ShowFPS, "FPS", DebugParameters.ShowFPS);
        Show(m_AutoScaleResolution, "AutoScaleResolution", DebugParameters.AutoScaleResolution);
        Show(m_WorldFX, "World FX", !DebugParameters.SimplerScenes);
        Show(m_DynamicFX, "Dynamic FX", !DebugParameters.DeActivateAllDynamicFX);
        Show(saveToggle, "Save", SaveManager.singleton is { saveEnabled: true });
        if (m_TargetFPS != null) m_TargetFPS.text = "Target FPS :" + Screen.FrameCap;
        if (m_BenchmarkSaved == null) return;
        (m_BenchmarkSaved.text, m_BenchmarkSaved.color) = FPSControl.BenchmarkSaved ? ("Bench Saved", Color.Black) : ("No Bench Saved", Color.Red);
    }

    static void Show(Text button, string label, bool isOn)
    {
        if (button != null) (button.text, button.color) = isOn ? (label + " On", Color.Red) : (label + " Off", Color.Black);
    }

    public void ToggleLogAnimData()
    {
        DebugParameters.LogAnimData = !DebugParameters.LogAnimData;
        RefreshUI();
    }

    public void ToggleLogArtSettings()
    {
        DebugParameters.LogArtSettings = !DebugParameters.LogArtSettings;
        RefreshUI();
    }

    public void ToggleLogAssetBundle()
    {
        DebugParameters.LogAssetBundle = !DebugParameters.LogAssetBundle;
        RefreshUI();
    }

    public void ToggleLogAudio()
    {
        DebugParameters.LogAudio = !DebugParameters.LogAudio;
        RefreshUI();
    }

    public void ToggleLogCustomAnimator()
    {
        DebugParameters.LogCustomAnimator = !DebugParameters.LogCustomAnimator;
        RefreshUI();
    }

    public void ToggleLogFX()
    {
        DebugParameters.LogFX = !DebugParameters.LogFX;
        RefreshUI();
    }

    public void ToggleLogLoading()
    {
        DebugParameters.LogLoading = !DebugParameters.LogLoading;
        RefreshUI();
    }

    public void ToggleLogNetwork()
    {
        DebugParameters.LogNetwork = !DebugParameters.LogNetwork;
        RefreshUI();
    }

    public void ToggleLogPerformance()
    {
        DebugParameters.LogPerformance = !DebugParameters.LogPerformance;
        RefreshUI();
    }

    public void ToggleLogPlatform()
    {
        DebugParameters.LogPlatform = !DebugParameters.LogPlatform;
        RefreshUI();
    }

    public void ToggleLogPooling()
    {
        DebugParameters.LogPooling = !DebugParameters.LogPooling;
        RefreshUI();
    }

    public void ToggleLogPrefab()
    {
        DebugParameters.LogPrefab = !DebugParameters.LogPrefab;
        RefreshUI();
    }

    public void ToggleLogSave()
    {
        DebugParameters.LogSave = !DebugParameters.LogSave;
        RefreshUI();
    }

    public void ToggleLogSettings()
    {
        DebugParameters.LogSettings = !DebugParameters.LogSettings;
        RefreshUI();
    }

    public void ToggleLogSkin()
    {
        DebugParameters.LogSkin = !DebugParameters.LogSkin;
        RefreshUI();
    }

    public void ToggleLogSpawning()
    {
        DebugParameters.LogSpawning = !DebugParameters.LogSpawning;
        RefreshUI();
    }

    public void ToggleLogUI()
    {
        DebugParameters.LogUI = !DebugParameters.LogUI;
        RefreshUI();
    }

    public void ToggleShowFPS()
    {
        DebugParameters.ShowFPS = !DebugParameters.ShowFPS;
        if (PlayerUI.Current.Is(out var hud)) hud.fpsControl.UpdateFPSUI();
        RefreshUI();
    }

    public void ToggleAutoScaleResolution()
    {
        DebugParameters.AutoScaleResolution = !DebugParameters.AutoScaleResolution;
        RefreshUI();
    }

    public void ToggleDeactivateWorldFX()
    {
        DebugParameters.SimplerScenes = !DebugParameters.SimplerScenes;
        RefreshUI();
        if (OptionalArtList.singleton.Is(out var art)) art.ShowOptionalArt(!DebugParameters.SimplerScenes);
    }

    public void ToggleDeactivateDynamicFX()
    {
        DebugParameters.DeActivateAllDynamicFX = !DebugParameters.DeActivateAllDynamicFX;
        RefreshUI();
    }

    public void ToggleSave()
    {
        if (SaveManager.singleton.Is(out var saves)) saves.saveEnabled = !saves.saveEnabled;
        RefreshUI();
    }
}
