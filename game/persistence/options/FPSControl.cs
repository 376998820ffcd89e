/// Applies the resolution and frame rate from the options, and shows developers a line about both.
public class FPSControl : Behaviour
{
    const int DesktopPreset = GraphicsQuality.Finest, DesktopFps = 60, TabletPreset = 2;
    const int SlowestFps = 15, FastestFps = 500;
    const float LargestPhoneDiagonal = 6.85f;   // inches

    static readonly int[] presetHeights = [480, 600, 720, 900, 1080];

    public int defaultAndroidPhoneQualityIndex = 1;
    public Gradient m_FPSColors;                // colours by the share of the wanted frame rate that is reached

    readonly List<ResolutionMetrics> m_Resolutions = new();
    int m_CurrentResolutionIndex = DesktopPreset;
    Text m_UI;
    Routine m_UpdateUICoroutine;

    static OptionsSaveValues Options => SaveManager.GetSavedData().optionsGameValues;

    public static bool BenchmarkSaved => Options.benchmarkDone;

    public int CurrentResolutionIndex => m_CurrentResolutionIndex;
    public ResolutionMetrics CurrentResolution => m_Resolutions[m_CurrentResolutionIndex];
    public int ScaledWidth => CurrentResolution.Width;
    public int ScaledHeight => CurrentResolution.Height;
    public float CurrentFps => 1 / (Clock.UnscaledDelta * GameLoop.FramesPerPicture);

    public string InfoString => $"{CurrentFps:00.0} FPS - RAM :{PerfTracker.RAM:F}Mo- Mono :{PerfTracker.ManagedRAM:F}Mo - Used :{PerfTracker.MemoryUsed:F}Mo\n {Screen.Width}x{Screen.Height}";
    public string LogString => $"{CurrentFps:00.0}FPS / {Screen.Width}x{Screen.Height}";

    public override void OnWake() => PrecomputePresetResolutions();

    public override void OnStart()
    {
        m_UI = Object.GetBelow<Text>(true);
        UpdateFPSUI();
        TavikUtility.RunWhenTrue(this, ApplyOptions, static () => SaveManager.InitDone);
    }

    void ApplyOptions()
    {
        if (!BenchmarkSaved) ChoosePresetAtFirstRun();
        m_CurrentResolutionIndex = (uint)Options.qualityPreset < presetHeights.Length ? Options.qualityPreset : DesktopPreset;
        Options.qualityPreset = m_CurrentResolutionIndex;
        ChangeTargetFPS(Options.fpsTarget);
        if (!Screen.KeepsLaunchSettings) Screen.SetResolution(Options.resolutionW, Options.resolutionH, Options.fullScreen);
        TavikDebug.LogPerformance("!!!! actual resolution : " + Screen.Width + "x" + Screen.Height);
        Run(RecordWindowChanges());
    }

    void ChoosePresetAtFirstRun()
    {
        if (App.Platform == Platform.Android) SelectAndroidResolution();
        else
        {
            (m_CurrentResolutionIndex, Options.fpsTarget) = (IsSlow ? 0 : DesktopPreset, DesktopFps);
            SaveBenchmark();
        }
    }

    // A machine without a graphics card is slow. That doesn't matter if the clock only advances with the frames, because then no frame can be late.
    static bool IsSlow => !Screen.HasGpu && !Clock.IsStepped;

    // Updates the options when players resize the window or switch to full screen with a key. A new size is stored with the next save,
    // full screen at once: players may choose it at the title and then close the game, and nothing else is saved there.
    IEnumerator<Wait> RecordWindowChanges()
    {
        while (true)
        {
            var (wasFull, size) = (Screen.IsFullScreen, (Screen.Width, Screen.Height));
            yield return Wait.NextFrame;
            if (wasFull != Screen.IsFullScreen && Options.fullScreen != Screen.IsFullScreen) GameOption.SaveResolution(Options.resolutionW, Options.resolutionH, Screen.IsFullScreen);
            if (size == (Screen.Width, Screen.Height)) continue;
            if (!Screen.IsFullScreen && !Screen.KeepsLaunchSettings) (Options.resolutionW, Options.resolutionH) = (Screen.Width, Screen.Height);
            ApplyResolution();
        }
    }

    public void PrecomputePresetResolutions()
    {
        foreach (int lines in presetHeights) m_Resolutions.Add(new(Screen.Width * lines / Screen.Height, lines));
    }

    public void ChangeTargetFPS(int fpsTarget)
    {
        ChangeTargetFrameRate(fpsTarget, false);
        ApplyResolution();
    }

    public static void ChangeTargetFrameRate(int newVal, bool force)
    {
        TavikDebug.LogPerformance("TRY New fps target : " + newVal);
        Screen.FrameCap = Math.Clamp(newVal, SlowestFps, FastestFps);
        TavikDebug.LogPerformance("EFFECTIVE New fps target : " + Screen.FrameCap);
    }

    public void RefreshResolution(int index)
    {
        m_CurrentResolutionIndex = Math.Clamp(index, 0, presetHeights.Length - 1);
        ApplyResolution();
    }

    /// Never renders more finely than the window can show.
    public void ApplyResolution()
    {
        Screen.RenderScale = Math.Min(1, ScaledHeight / (float)Screen.Height);
        GraphicsQuality.Preset = m_CurrentResolutionIndex;
    }

    public void UpScale() => StepResolution(1, "!!!! Upscale to ");
    public void DownScale() => StepResolution(-1, "!!!! Downscale to ");

    void StepResolution(int way, string line)
    {
        if ((uint)(m_CurrentResolutionIndex + way) >= presetHeights.Length) return;
        RefreshResolution(m_CurrentResolutionIndex + way);
        TavikDebug.DebugLog(line + CurrentResolution.Name);
    }

    /// Puts the result of the benchmark into the options. The next save writes them to the file.
    public void SaveBenchmark()
    {
        (Options.benchmarkDone, Options.qualityPreset) = (true, m_CurrentResolutionIndex);
        TavikDebug.LogPerformance("BenchMarkDone Saved");
    }

    public void SelectAndroidResolution()
    {
        m_CurrentResolutionIndex = IsTablet() ? TabletPreset : defaultAndroidPhoneQualityIndex;
        SaveBenchmark();
    }

    public void SelectIOSResolution() { }

    public static bool IsTablet() => DeviceDiagonalSizeInInches() > LargestPhoneDiagonal;
    public static float DeviceDiagonalSizeInInches() => Screen.DotsPerInch > 0 ? Screen.Size.Length() / Screen.DotsPerInch : 1;

    public void UpdateFPSUI()
    {
        if (m_UI == null) return;
        m_UI.Enabled = DebugParameters.ShowFPS;
        if (!m_UI.Enabled) m_UpdateUICoroutine.Stop();
        else if (!m_UpdateUICoroutine.IsRunning) m_UpdateUICoroutine = Run(ShowInfo());
    }

    IEnumerator<Wait> ShowInfo()
    {
        while (true)
        {
            m_UI.text = InfoString;
            if (m_FPSColors is not null) m_UI.color = m_FPSColors.At(CurrentFps / Options.fpsTarget);
            yield return Wait.NextFrame;
        }
    }
}
