// What the HUD tells of the level, and what it asks at its end.
// later: all of it.
public partial class PlayerUI
{
    [Runtime] public SceneObject panelNameInstance;         // the card with the level's name, while it shows

    public bool DialogActive { get; private set; }
    public bool HintActive { get; private set; }

    /// Nothing else is being told.
    public bool IsFree => !DialogActive && !HintActive && panelNameInstance == null && !bossLifeBarActivated;

    /// Texts in the level that show the time too.
    public List<Text> additionnalPvpTimerHolder { get; set; } = new();

    /// False while something else is being told.
    public static bool TryFirstDeathHint() => false;
    public static void RemoveFirstDeathHint() { }
    public static void DisplaySkipDialog() { }

    public void ShowUI(object param) { }
    public void HideUI(object param) { }
    public void ApplyHint(string hintID, float duration) { }
    public void EndOfDialog() { }
    public void RemoveHint() { }
    public void HideContinueArrow(bool forceStop) { }
    public void DisplayKeyUnlock() { }
    public void DisplayScrollUnlock() { }
    public void RemoveKeyUnlock() { }
    public void RemoveScrollUnlock() { }
}
