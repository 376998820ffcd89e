// What the HUD tells of the level, and what it asks at its end.
// later: all of it.
public partial class PlayerUI
{
    public BossLifeBarInfo bossLifeBarInfo = new();
    [Runtime] public bool bossLifeBarActivated;
    [Runtime] public SceneObject panelNameInstance;         // the card with the level's name, while it shows

    public bool DialogActive { get; private set; }
    public bool HintActive { get; private set; }

    /// Nothing else is being told.
    public bool IsFree => !DialogActive && !HintActive && panelNameInstance == null && !bossLifeBarActivated;

    /// Texts in the level that show the time too.
    public List<Text> additionnalPvpTimerHolder { get; set; } = new();

    public void UpdateComboMeterValue(int playerPrefabIndex, int newVal, bool getMana, bool hitAnim) { }

    /// False while something else is being told.
    public static bool TryFirstDeathHint() => false;
    public static void RemoveFirstDeathHint() { }
    public static void DisplaySkipDialog() { }

    public void ActivateBossLifeBar(bool activate, BossLifeBarInfo.BossLifeBarColorType overrideColor) => bossLifeBarActivated = activate;
    public void UpdateBossLifeBar(float newRatio) => bossLifeBarInfo.LastLifeRatio = (1 - bossLifeBarInfo.LifeMalusRatio) * newRatio;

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
