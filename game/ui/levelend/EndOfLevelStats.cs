using static StatisticsManager.PerMapStatistics;

/// Shows players their scores at an exit that asks for it. The game goes on when one of them presses a button.
public class EndOfLevelStats : SingletonNoEdit<EndOfLevelStats>
{
    public class CurrentMapPerHardwareInfo
    {
        public HardwareControllerAndInfo hardware;
        public AllData data;
        public float score;
        public ushort order;                    // 1 is the best
    }

    const float ShowDelay = 1, InputDelay = 1;              // seconds
    const float ContinueDelay = 1, HideDelay = 1.5f;        // seconds from the press

    // Overridden in content/menus/levelend/ScoreScreen.cs.
    public float maxGraphicScoreHeight = 500;               // height of the best player's bar
    public EndOfLevelScoreMenu endOfLevelUI;

    bool isClicked;

    /// Without a score screen in the scene, the game goes on at once.
    public static void EndOfLevel(Action toPerformAfter)
    {
        if (!singleton.Is(out var screen))
        {
            toPerformAfter();
            return;
        }
        var scores = CollectScores();
        if (GlobalGameplayManager.singleton.adventureBehavior.Is(out var adventure)) adventure.ReinitLastCheckpointSessionStatistic();
        if (PlayerUI.Current.Is(out var hud))
        {
            if (PauseManager.IsPaused) hud.EffectiveUnPausePlayerUI();
            hud.HideUI(null);
        }
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeOutThenInCamera(false);
        PlayerNetSpawner.canSpawnPlayer = false;
        PlayerNetSpawner.UnspawnAllPlayers();
        if (PlayerNetSpawner.MyInstance.Is(out var roster)) roster.firstPlayersAlreadySpawned = roster.loadingFinished = false;     // or the roster would bring the heroes back in
        screen.RunAfter(ShowDelay, () => screen.StartEndOfLevelUI(toPerformAfter, scores));
    }

    static List<CurrentMapPerHardwareInfo> CollectScores() =>
    [
        .. PlayerNetSpawner.PlayerSlots.Select(static slot => (slot, data: StatisticsManager.GetAllDataForCurrentMap(slot)))
            .OrderByDescending(static each => each.data.ConvertToScore())
            .Select(static (each, index) => new CurrentMapPerHardwareInfo { hardware = each.slot, data = each.data, score = each.data.ConvertToScore(), order = (ushort)(index + 1) }),
    ];

    public void StartEndOfLevelUI(Action toPerformAfter, List<CurrentMapPerHardwareInfo> hardwareInfos)
    {
        if (endOfLevelUI == null)
        {
            TavikDebug.DebugLogError("Couldn't find endOfLevelUI");
            toPerformAfter();
            return;
        }
        endOfLevelUI.SetEndOfLevelTotalScore((int)hardwareInfos.Sum(static info => info.score));
        if (hardwareInfos is [var alone]) endOfLevelUI.SetOnlyOnePlayerEndOfLevelData(alone.data);
        else if (hardwareInfos.Count > 1) ShowComparison(hardwareInfos);
        endOfLevelUI.ActiveEndOfLevelScoreSoloOnly(hardwareInfos.Count == 1);
        endOfLevelUI.ActiveEndOfLevelScoreMultiOnly(hardwareInfos.Count > 1);
        endOfLevelUI.Object.Active = true;
        RunAfter(InputDelay, () => Run(WaitGoNext(toPerformAfter)));
    }

    void ShowComparison(List<CurrentMapPerHardwareInfo> players)
    {
        float best = players.Max(static info => info.score);
        for (int slot = 0; slot < PlayerNetSpawner.SlotCount; slot++)
        {
            var player = players.Find(info => info.hardware.index == slot);
            endOfLevelUI.SetEndOfLevelScore((int)(player?.score ?? 0), slot);
            if (player is null)
            {
                endOfLevelUI.SetEndOfLevelGraphicHeight(0, slot);
                endOfLevelUI.ResetEndOfLevelData(slot);
                continue;
            }
            if (best > 0) endOfLevelUI.SetEndOfLevelGraphicHeight(player.score / best * (int)maxGraphicScoreHeight, slot);
            endOfLevelUI.SetEndOfLevelData(player.data, slot);
        }
    }

    /// Called when players click or tap the button.
    public void ContinueButtonDown() => isClicked = true;

    public IEnumerator<Wait> WaitGoNext(Action toPerformAfter)
    {
        isClicked = false;
        while (!isClicked && !Input.AnyPressed(ActionId.MenuValidate)) yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        if (endOfLevelUI.fadeAnimator != null) endOfLevelUI.fadeAnimator.Play("FadeOutMenu");
        RunAfter(ContinueDelay, toPerformAfter);
        RunAfter(HideDelay, () => endOfLevelUI.Object.Active = false);
    }

    // Runs on this object, so that the action is dropped if players leave the level in the meantime.
    void RunAfter(float seconds, Action action) => TavikUtility.RunAfterWithCoroutine(this, action, seconds);
}
