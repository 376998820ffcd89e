/// The page for the window, the picture quality and the frame rate.
/// Place this page after the others: a new window size saves the game at once, and that save must include their changes.
public class GraphicOptions : OptionMenu
{
    const float LockedAlpha = 0.4f;

    static readonly int[] frameRates = [30, 45, 60];

    public Toggle fullScreenToggle;
    public StringValueChooser myResChooser;
    public CanvasGroup resolutionRow;               // locked in full screen, which always has the display's size
    public StringValueChooser myQualityChooser;     // its index is that of the quality preset
    public StringValueChooser myFpsChooser;
    public SceneObject fpsWarning;                  // shown with the highest rate
    public Slider brighnessSlider;                  // shows the stored brightness; moving it changes nothing
    public FPSControl fpsControl;                   // if null, the HUD's is used

    bool lastFullScreen;
    int lastScreenW, lastScreenH;
    bool wasLeavingFullScreen;

    bool WantsFullScreen => fullScreenToggle == null || fullScreenToggle.IsChecked;
    bool IsLeavingFullScreen => Screen.IsFullScreen && !WantsFullScreen;

    public static int FpsValueToIndex(int fps) => Math.Max(0, Array.IndexOf(frameRates, fps));
    public static int FpsChooserIndexToValue(int index) => frameRates[(uint)index < frameRates.Length ? index : 0];

    public override void OnEnabled() => Init();

    public void Init()
    {
        Win10Init();
        if (fpsControl == null && PlayerUI.Current != null) fpsControl = PlayerUI.Current.fpsControl;
        if (fpsControl == null) return;
        if (myFpsChooser != null) myFpsChooser.SetAsIndex(FpsValueToIndex(Options.fpsTarget));
        if (myQualityChooser == null) return;
        if (Options.qualityPreset == -1) Options.qualityPreset = fpsControl.CurrentResolutionIndex;
        myQualityChooser.SetAsIndex(Options.qualityPreset);
    }

    /// Shows all settings but frame rate and quality.
    public void Win10Init()
    {
        UpdateFullScreenToggle();
        UpdateResolutionChooser();
        if (brighnessSlider != null) brighnessSlider.Value = Options.exposureLevel;
    }

    // Follows the window, as players may also resize it by hand or press a key for full screen.
    public override void OnFrame()
    {
        if (lastFullScreen != Screen.IsFullScreen) UpdateFullScreenToggle();
        if (lastScreenW != Screen.Width || lastScreenH != Screen.Height || wasLeavingFullScreen != IsLeavingFullScreen) UpdateResolutionChooser();
        if (resolutionRow != null && fullScreenToggle != null) LockResolution(WantsFullScreen);
        if (myFpsChooser != null) fpsWarning.SetActive(myFpsChooser.currentIndex == frameRates.Length - 1);
    }

    void LockResolution(bool isLocked)
    {
        (resolutionRow.takesInput, resolutionRow.alpha) = (!isLocked, isLocked ? LockedAlpha : 1);
        if (isLocked && Selection.Current == resolutionRow.Object) Selection.Reselect(fullScreenToggle.Object);
    }

    void UpdateFullScreenToggle()
    {
        lastFullScreen = Screen.IsFullScreen;
        if (fullScreenToggle != null) fullScreenToggle.IsChecked = lastFullScreen;
    }

    // If players dragged the window to a size that isn't in the list, that size is added.
    // When they leave full screen, their former window size is added instead.
    void UpdateResolutionChooser()
    {
        (lastScreenW, lastScreenH, wasLeavingFullScreen) = (Screen.Width, Screen.Height, IsLeavingFullScreen);
        if (myResChooser == null) return;
        var sizes = GameOption.GetAllPosibleResolutions().Select(static each => (each.Width, each.Height)).Distinct().ToList();
        var present = IsLeavingFullScreen ? (Options.resolutionW, Options.resolutionH) : (lastScreenW, lastScreenH);
        if (!sizes.Contains(present)) sizes.Insert(sizes.FindLastIndex(size => size.CompareTo(present) < 0) + 1, present);
        myResChooser.allPossibleValues = [.. sizes.Select(static size => $"{size.Width}x{size.Height}")];
        myResChooser.SetAsIndex(sizes.IndexOf(present));
    }

    public override void ApplyAllChanges()
    {
        if (fpsControl != null && IsShown(myFpsChooser)) fpsControl.ChangeTargetFPS(Options.fpsTarget = FpsChooserIndexToValue(myFpsChooser.currentIndex));
        if (fpsControl != null && myQualityChooser != null) fpsControl.RefreshResolution(Options.qualityPreset = myQualityChooser.currentIndex);
        if (!IsShown(myResChooser) || myResChooser.GetCurrentValue().Split('x') is not [var width, var height]) return;
        TavikDebug.LogUI($"w:{width}  h:{height}");
        bool isAsItWas = WantsFullScreen == Screen.IsFullScreen && (WantsFullScreen || (int.Parse(width), int.Parse(height)) == (Screen.Width, Screen.Height));
        if (!isAsItWas) GameOption.SetNewResolution(int.Parse(width), int.Parse(height), WantsFullScreen);       // an unchanged size isn't saved: it may be meant for this launch only
    }

    static bool IsShown(StringValueChooser chooser) => chooser != null && chooser.Object.ActiveInHierarchy;
}
