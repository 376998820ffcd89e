/// The page for the window, and for how finely and how often the picture is drawn.
/// It saves the game when it is applied: place it after the other pages.
public class GraphicOptions : OptionMenu
{
    static readonly int[] frameRates = [30, 45, 60];

    public Toggle fullScreenToggle;
    public StringValueChooser myResChooser;
    public StringValueChooser myQualityChooser;     // its index is the preset's
    public StringValueChooser myFpsChooser;
    public SceneObject fpsWarning;                  // shown with the highest rate
    public Slider brighnessSlider;                  // only shows what is stored
    public FPSControl fpsControl;                   // without one, the HUD's

    bool lastFullScreen;
    int lastScreenW, lastScreenH;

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

    /// Without frame rate and quality.
    public void Win10Init()
    {
        ShowFullScreen();
        ShowResolution();
        if (brighnessSlider != null) brighnessSlider.Value = Options.exposureLevel;
    }

    // Players also drag the window, and switch to the full screen by a key.
    public override void OnFrame()
    {
        if (lastFullScreen != Screen.IsFullScreen) ShowFullScreen();
        if (lastScreenW != Screen.Width || lastScreenH != Screen.Height) ShowResolution();
        if (myFpsChooser != null) fpsWarning.SetActive(myFpsChooser.currentIndex == frameRates.Length - 1);
    }

    void ShowFullScreen()
    {
        lastFullScreen = Screen.IsFullScreen;
        if (fullScreenToggle != null) fullScreenToggle.IsChecked = lastFullScreen;
    }

    // A window that was dragged to a size of its own has that one among the others.
    void ShowResolution()
    {
        (lastScreenW, lastScreenH) = (Screen.Width, Screen.Height);
        if (myResChooser == null) return;
        var sizes = GameOption.GetAllPosibleResolutions().Select(static each => (each.Width, each.Height)).Distinct().ToList();
        var present = (lastScreenW, lastScreenH);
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
        GameOption.SetNewResolution(int.Parse(width), int.Parse(height), fullScreenToggle == null || fullScreenToggle.IsChecked);
    }

    static bool IsShown(StringValueChooser chooser) => chooser != null && chooser.Object.ActiveInHierarchy;
}
