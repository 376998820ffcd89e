// The counts of the level's pips and keys are shown for a while after heroes find some.
public partial class PlayerUI
{
    const float COL_INFO_FADEIN_DURATION = 0.5f, COL_INFO_FADEOUT_DURATION = 2, COL_INFO_HIDING_DELAY = 4;      // seconds

    public SceneObject collectibleInfo;                         // with a canvas group
    public Text coinCollectibleText, keyCollectibleText;
    public string coinTotalStyle = "";                          // formatting of the total, such as the "/150" in "12/150"
    public FlightGoal pipCountGoal;
    public PurseTag purse;
    public ClipPlayer keyIcon;                                  // hops for a new key

    CanvasGroup collectibleInfoGroup;
    [NotStored] public float collectibleinfoHidingTimer = COL_INFO_HIDING_DELAY;
    Routine collectibleInfoFadeInCoroutine, collectibleInfoFadeOutCoroutine;

    CanvasGroup CollectibleGroup => GroupOf(collectibleInfo, ref collectibleInfoGroup);

    public float collectibleInfoAlpha { get => CollectibleGroup.alpha; set => CollectibleGroup.alpha = value; }

    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;

    /// Without `instant`, calling it again while the finds are shown doesn't keep them longer.
    public void SetCollectibleInfoVisibility(bool show, bool instant)
    {
        if (collectibleInfo == null || show && alwaysHideUI) return;
        bool isOnItsWay = (show ? collectibleInfoFadeInCoroutine : collectibleInfoFadeOutCoroutine).IsRunning;
        bool isThere = show ? collectibleInfoAlpha >= 1 && !collectibleInfoFadeOutCoroutine.IsRunning : collectibleInfoAlpha <= 0;
        if (!instant && collectibleInfo.ActiveInHierarchy == show && (isOnItsWay || isThere)) return;
        (collectibleInfo.Active, collectibleinfoHidingTimer) = (show, COL_INFO_HIDING_DELAY);
        collectibleInfoFadeOutCoroutine.Stop();
        collectibleInfoFadeInCoroutine.Stop();
        if (!show) return;
        UpdateCollectibleInfoText();
        if (instant) collectibleInfoAlpha = 1;
        else collectibleInfoFadeInCoroutine = Run(TavikAnimation.FadeAlpha(CollectibleGroup, collectibleInfoAlpha, 1, COL_INFO_FADEIN_DURATION));
    }

    public void UpdateCollectibleInfoVisibility()
    {
        if (collectibleInfo != null && (collectibleinfoHidingTimer -= Clock.Delta) <= 0) StartFadingCollectibleInfo();
    }

    public void StartFadingCollectibleInfo()
    {
        if (collectibleInfoFadeOutCoroutine.IsRunning || collectibleInfo == null || !collectibleInfo.ActiveInHierarchy) return;
        collectibleInfoFadeInCoroutine.Stop();
        collectibleInfoFadeOutCoroutine = Run(TavikAnimation.FadeAlpha(CollectibleGroup, collectibleInfoAlpha, 0, COL_INFO_FADEOUT_DURATION, collectibleInfo));
    }

    public void UpdateCollectibleInfoText()
    {
        if (coinCollectibleText != null) coinCollectibleText.text = GetCoinCollectibleText(true).Replace("/", coinTotalStyle + "/");
        if (keyCollectibleText != null) keyCollectibleText.text = Adventure.MapCollectedKey.Digits();
    }

    /// Shows the counts at once. If they are already on screen, their time there starts again, so that players notice the new key.
    public void ShowFoundKey()
    {
        SetCollectibleInfoVisibility(true, true);
        if (keyIcon != null) keyIcon.Replay();
    }

    /// Null if there is no such place on the HUD.
    public static FlightGoal PipCountGoal => instance != null ? instance.pipCountGoal : null;
    public static FlightGoal PurseGoal => instance != null && instance.purse != null ? instance.purse.goal : null;

    public static void ShowPurse()
    {
        if (instance != null && instance.purse != null) instance.purse.Show();
    }

    // ---- the counts in words

    /// The pips found in this run of the level, or in all runs.
    public static string GetCoinCollectibleText(bool sessionCount)
    {
        int collected = sessionCount ? PlayerNetSpawner.hardwareController.Sum(static slot => slot.perMapStatistics.CollectedCoinsCount) : Adventure.MapCollectedCoin;
        return Adventure.CurrentLevelDescriptor.Is(out var level) ? $"{collected}/{level.collectibleCoinCount}" : $"{collected}/??";
    }

    public static string GetDeathCountText() => PlayerNetSpawner.hardwareController.Sum(static slot => slot.perMapStatistics.LivesLostInRun).ToString();
}
