/// The game mode of the story. Knows what the heroes have collected in this level, how long they have played, and how the level ends.
public partial class AdventureBehavior : GlobalGameplayManager.MultiplayerGameMode
{
    public static SingletonVar<AdventureBehavior> singleton;
    public static bool lastLevelWasSkipped;

    LevelDescriptor currentLevel;
    Routine readingLevel;
    bool levelFinished, bossHelpEnable, playerIsThrow;

    /// Where the game goes after the level.
    public Destination NextMapDestination { get; set; }

    public LevelDescriptor CurrentLevelDescriptor => currentLevel;

    /// Whether the current run began at the start of the level. A run that began at a lantern is too short to count for records.
    public bool IsWholeRun { get; private set; } = true;

    /// The name that saves use for the current level. Menus have such a name too; a scene without a `LevelDescriptor` has an empty one.
    public static string LevelName =>
        GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null && manager.adventureBehavior.currentLevel.Is(out var level) ? level.levelName : "";

    /// False while a level loads, and for one more frame after that: `LevelName` isn't the new level's name yet.
    public static bool KnowsLevel => !ScenesLoader.LoadingInProgress && !(GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null && manager.adventureBehavior.readingLevel.IsRunning);

    /// Whether a race has interrupted this mode in the middle of a level. Players then keep their heroes and panels, and the time runs on.
    public bool IsInterrupted { get; private set; }

    public bool LevelFinished => levelFinished;
    public bool BossHelpEnable => bossHelpEnable;

    /// Whether one hero has thrown another, and no character has landed since.
    public bool GetIsThrow => playerIsThrow;
    public void SetIsThrow(bool isThrow) => playerIsThrow = isThrow;

    static PlayerUI Hud => PlayerUI.Current;

    public override void OnWake() => singleton = new(this);
    public override void OnEnabled() => EventManager.AddListener(CustomMessage.AllScenesLoaded, BeginLevel);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, BeginLevel);

    public override void Init()
    {
        levelFinished = lastLevelWasSkipped = false;
        base.Init();
    }

    public override void RevertChanges()
    {
        base.RevertChanges();
        IsInterrupted = currentLevel != null;
    }

    public override void ApplyChanges()
    {
        base.ApplyChanges();
        if (IsInterrupted) return;
        GlobalGameplayManager.singleton.CutAllTimers();
        PlayerNetSpawner.InitHardwareController(true);
    }

    /// Seconds of play in this level.
    public override float GetElapsedTime() => timeSinceStarted;

    void BeginLevel(object obj)
    {
        currentLevel = null;
        bool goesOn = HasCheckpoint && StatisticsManager.IsSameLevelAsLast();
        if (!goesOn && CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap) IsWholeRun = !HasCheckpoint;
        (spawnedCoinCpt, spawnedLargeCoinCpt) = goesOn ? (saveSpawnedCoinCpt, saveSpawnedLargeCoinCpt) : (0, 0);
        readingLevel = Run(ReadLevel(goesOn));
    }

    static bool HasCheckpoint => SaveManager.GetSavedData().savedGameValues.checkPointID > 0;

    IEnumerator<Wait> ReadLevel(bool goesOn)
    {
        yield return Wait.NextFrame;
        string scene = Scenes.Active.Name;
        if (scene != "" && GlobalParam.LevelDescriptorList.Is(out var levels)) currentLevel = levels.Find(scene)?.descriptor;
        if (currentLevel == null)
        {
            TavikDebug.DebugLogError("[Adventure Behaviour] Can't find Leveldescriptor for the current map : " + scene);
            (mapCollectedCoin, mapCollectedScroll, mapCollectedKey) = (0, 0, 0);
        }
        else Enter(currentLevel, goesOn);
        if (Hud != null) Hud.UpdateCollectibleInfoText();
        ResetCheckpointBonus();
        if (!HasCheckpoint) ReinitCurrentSessionStatistic();
    }

    /// From now on, everything collected counts for this level.
    public void Enter(LevelDescriptor level, bool goesOn)
    {
        currentLevel = level;
        ReadCollectedCounts();
        if (level != visitedLevel) (visitedLevel, coinsBeforeVisit) = (level, CoinsEverFound);
        if (!goesOn) spawnedLargeCoinCpt = level.smallCoinCountToSpawn;         // large coins are numbered after the small ones
    }

    public void DisplayEndOfLevelMenu(Destination nextDestination, bool doFadeIn, bool skipped, bool checkEndLevelAchievement)
    {
        levelFinished = true;
        if (checkEndLevelAchievement) CheckAchievements();
        NextMapDestination = nextDestination;
        lastLevelWasSkipped = skipped;
        if (!skipped) TimeGhostManager.SaveRecord();
        if (Hud != null) Clear(Hud);
        EventManager.SendMessage(CustomMessage.DisplayEndLevelMenu);
        if (Hud != null) Hud.EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.LevelEnd, doFadeIn, true, false, null);
    }

    /// Saves that the level is finished, in case players close the game before they see the results.
    public void SaveWin()
    {
        CheckAchievements();
        if (CurrentLevelDescriptor.Is(out var level)) SaveManager.GetSavedData().MarkDone(level);
        SaveManager.SaveNormalSave();
    }

    static void Clear(PlayerUI hud)
    {
        hud.HideUI(null);
        hud.EndOfDialog();
        hud.RemoveHint();
        hud.ReleasePanelName();
        hud.HideContinueArrow(true);
        hud.RemoveKeyUnlock();
        hud.RemoveScrollUnlock();
    }

    static void CheckAchievements()
    {
        if (AchievementManager.singleton != null) AchievementManager.singleton.CheckEndLevelAchievement();
        else Log.Info("!!!! NO ACHIEVEMENT MANAGER");
    }

    /// Bosses become easier, for players who ask for it.
    public void ActiveBossHelp()
    {
        if (bossHelpEnable) return;
        bossHelpEnable = true;
        if (Hud != null) Hud.bossLifeBarInfo.ApplyLifeMalus(GlobalParam.SkipDialogsDatas.bossLifeMalusRatio);
    }

    public void DisableBossHelp()
    {
        bossHelpEnable = false;
        if (Hud == null) return;
        Hud.bossLifeBarInfo.LifeMalusRatio = 0;
        Hud.bossLifeBarInfo.NeedDisplayLightSkipButton = false;
    }
}
