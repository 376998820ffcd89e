using System.Globalization;
using System.Text;
using static ActionId;

/// The developers' overlay: the frame rate and, on request, details of the running level.
public partial class buildTools : SingletonNoEdit<buildTools>
{
    public enum LogMode { None = 0, FPS = 1, Full = 2 }

    const float Smoothing = 0.1f, SlowFrame = 0.04f;            // weight of a new frame time in the average, 0 to 1; seconds above which a frame is slow
    const float MutedVolume = -80;                              // decibels

    public static Dictionary<string, int> maxPoolRefs;          // the largest size that each pool has reached

    public Text mainInfo2;
    public LogMode logMode;
    public float deltaTimeWarningDuration = 1;                  // seconds
    public bool logRespawnPathIndex = true, logCamPath = true;

    static readonly CultureInfo InvariantCulture = CultureInfo.InvariantCulture;

    readonly StringBuilder sb = new();
    bool hideInfos, lastDeltaTimeLong, muted;
    float deltaTime, lastTimeFreeze, lastMusicVolume;
    InputPlayer input;

    static bool IsForPlayers => !App.IsDevelopment;

    SceneObject Panel => mainInfo2.Transform.Parent.Object;

    public bool HideInfos
    {
        get => hideInfos;
        set
        {
            if (hideInfos == value) return;
            hideInfos = value;
            Panel.SetActive(!value);
        }
    }

    public LogMode LogModeCurrent
    {
        get => logMode;
        set
        {
            if (logMode == value) return;
            logMode = value;
            HideInfos = value == LogMode.None;
        }
    }

    public void ChangeLogMode() => LogModeCurrent = logMode switch
    {
        LogMode.None => LogMode.FPS,
        LogMode.FPS => LogMode.Full,
        LogMode.Full => LogMode.None,
        _ => throw new ArgumentOutOfRangeException(nameof(logMode)),
    };

    public static void ChangePoolMaxSize(string objectName, int nb)
    {
        if (maxPoolRefs is null) return;
        maxPoolRefs[objectName] = int.Max(nb, maxPoolRefs.GetValueOrDefault(objectName));
    }

    public override void OnEnabled()
    {
        maxPoolRefs ??= new();
        sb.Clear().Append(Scenes.Active.Name);
        HideInfos = TavikUtility.IsCmdArgumentSet("noDebugHud") || IsForPlayers || logMode == LogMode.None;
        Panel.SetActive(!hideInfos);
        input = Input.Players[0];
    }

    public override void OnDisabled() => FrameTimes.IsMeasuring = false;

    public override void OnFrame()
    {
        if (IsForPlayers)
        {
            HideInfos = true;
            Panel.SetActive(false);
            return;
        }
        deltaTime += (Clock.UnscaledDelta * GameLoop.FramesPerPicture - deltaTime) * Smoothing;
        ListenForShortcuts();
        bool isShown = !hideInfos && logMode != LogMode.None;
        Panel.SetActive(isShown);
        FrameTimes.IsMeasuring = isShown && logMode == LogMode.Full;
        if (!isShown) return;
        WatchForSlowFrames();
        sb.Clear();
        if (logMode == LogMode.FPS) ShowFrameRate();
        else AppendDetails();
        ApplyTextInfo();
    }

    void ListenForShortcuts()
    {
        var keys = Input.Keyboard;
        if (keys.Pressed(KeyCode.F3)) HideInfos = !hideInfos;
        if (input.Pressed(Change_Player) && input.Held(DashButton) || input.Held(Change_Player) && input.Pressed(DashButton)) ChangeLogMode();
        if (keys.Held((int)KeyCode.LeftAlt) && keys.Pressed(KeyCode.I)) ToggleHud();
        if (keys.Held((int)KeyCode.RightAlt) && keys.Pressed(KeyCode.M)) ToggleMusic();
    }

    /// Hides the HUD for filming, or shows it again.
    public static void ToggleHud()
    {
        PlayerUI.alwaysHideUI = !PlayerUI.alwaysHideUI;
        if (!PlayerUI.Current.Is(out var hud)) return;
        hud.interfaceGO.SetActive(!PlayerUI.alwaysHideUI);
        PlayerUI.PlayerUIUpdate(true, true);
    }

    void ToggleMusic()
    {
        if (!muted) lastMusicVolume = GlobalAudioManager.GetMusicVolume();
        GlobalAudioManager.SetMusicVolume(muted ? lastMusicVolume : MutedVolume);
        muted = !muted;
    }

    void WatchForSlowFrames()
    {
        if (lastDeltaTimeLong && Clock.Now > lastTimeFreeze + deltaTimeWarningDuration) lastDeltaTimeLong = false;
        if (!lastDeltaTimeLong && Clock.Delta > SlowFrame) (lastDeltaTimeLong, lastTimeFreeze) = (true, Clock.Now);
    }

    void ShowFrameRate()
    {
        mainInfo2.color = lastDeltaTimeLong ? Color.Red : Color.White;
        AppendFrameRate();
    }

    void AppendFrameRate() => sb.Append(InvariantCulture, $"{deltaTime * 1000:F1} ms - {(deltaTime > 0 ? 1 / deltaTime : -1):F2} fps");

    public void ApplyTextInfo() => mainInfo2.Write(sb);
}
