// Which places are open, which are done, and how the next one opens after a level.
public partial class AdventureMapSelection
{
    const string SCROLL_COLLECTIBLE_SUFFIX = "_00_Scroll";
    const float FinishAnimationTime = 0.9f, OpeningAnimationTime = 1.1f; // real seconds

    public Sprite[] rankImageRef = [];              // for ranks S, A, B and C, and for none
    public Sprite rankDiamondImageRef;
    public SceneObject coinsCompleteInfo, scrollCompleteInfo;       // badges of the selected place
    public Image rankCompleteInfo;
    public LocalizedText shutText;                  // why the selected place is shut
    [I2Term] public string shutTerm = "", notThereTerm = "";
    [AudioEvent] public string refusedSound = "";
    public string scrollUnlockStateToPlay = "Unlock";

    StonePath litPath;
    bool isShowSkipped;

    void UpdateLevelInfo()
    {
        OpenWhatFollowsDoneLevels();
        LevelInfos before = null;
        for (int world = 0; world < allWorldInfos.Length; world++)
            for (int i = 0; i < allWorldInfos[world].allLevelsInfos.Length; i++)
            {
                var level = allWorldInfos[world].allLevelsInfos[i];
                (level.index, level.AssociatedWorldIndex, level.AssociatedAdventureMapCmp) = (i, world, this);
                level.Unlocked = level.subLevelSet == null ? IsReached(level.destination) : IsSubLevelSetUnlocked(level.subLevelSet);
                if (level.Unlocked)
                {
                    level.graphic.SetActive(false);
                    TavikDebug.LogUI("Unlocking level : " + level.displayedName + " - " + level.destination.scene);
                }
                level.HolderAnimator = level.holder.Get<Animator>();
                level.ScrollAnimator = level.graphicScroll != null ? level.graphicScroll.Get<Animator>() : null;
                if (before is not null) LinkLevels(before, level);
                level.graphicScroll.SetActive(IsFirstScrollFound(level));
                if (GetMapLevelDescriptor(level).Is(out var known)) level.TotalCoinValueCollected = Save.CollectibleSaveData.GetMapCoinCollectibleTotalValue(known.levelName);
                level.InstantiateProgressionInfo();
                before = level;
            }
    }

    void LinkLevels(LevelInfos level, LevelInfos next)
    {
        (level.NextLevel, next.PreviousLevel) = (next, level);
        if (mobileDemoEnabled && level.changeNextLevel && GetLevelInfosByDestination(level.nextLevelChanged) is { } changed) level.NextLevel = changed;
        level.Finished = next.Unlocked;
        level.UpdateTransitionInfo();
    }

    // Unlocks the level after each finished one. This is needed if players left the game before the map could unlock it.
    // The level after the one just won stays locked here: the map unlocks it a moment later, while players watch.
    void OpenWhatFollowsDoneLevels()
    {
        Destination before = null;
        foreach (var start in AllLevels.SelectMany(static level => level.subLevelSet == null ? [level.destination] : level.subLevelSet.subLevels.Select(static part => part.subLevelDestination)))
        {
            if (before is not null && IsDone(before) && !WasJustWon(before) && LevelExists(start)) Save.savedCheckPointValues.UnlockCheckPoint(start);
            before = start;
        }
    }

    bool WasJustWon(Destination level) => OpenMenuFrom == MenuSource.FinishLevel && level.scene == Scenes.Active.Name;

    static bool IsDone(Destination level) => GetLevelDescriptor(level).Is(out var known) && Save.GetLevelIsDone(known.levelName);

    internal static bool IsReached(Destination start) => LevelExists(start) && Save.savedCheckPointValues.IsActivated(start);

    public static bool IsSubLevelSetUnlocked(SubLevelSet set) => set.subLevels.Exists(static part => IsReached(part.subLevelDestination));

    static bool IsFirstScrollFound(LevelInfos level) =>
        GlobalParam.CollectibleList.Is(out var finds) && Save.CollectibleSaveData.IsCollected(finds.GetCollectible(level.Name, 0, CollectibleData.CollectibleType.Scroll));

    // The first level is always open. A level counts as done once the next one is open, or once players have won it.
    void ShowLocks()
    {
        var first = allWorldInfos[0].allLevelsInfos[0];
        first.Unlocked = true;
        first.graphic.SetActive(false);
        if (first.subLevelSet != null) first.subLevelSet.subLevels[0].forceUnlocked = true;
        first.UpdateProgressionInfo();
        foreach (var level in AllLevels)
        {
            if (!level.Unlocked) level.UnlockLevel(false, false, true);
            level.Finished |= level.Unlocked && IsDone(level.LastPart) && !WasJustWon(level.LastPart);
            if (level.Unlocked && level.HolderAnimator != null) level.HolderAnimator.Play(level.Finished ? "Done" : "Open");
            level.button.Refused += () => RefuseShutLevel(level);
        }
        ShowWorldSigns();
    }

    void ShowWorldSigns()
    {
        foreach (var world in allWorldInfos) world.shutSign.SetActive(!world.allLevelsInfos[0].Unlocked);
    }

    public LevelInfos GetLevelInfosByDestination(Destination destination) => AllLevels.FirstOrDefault(level => level.Owns(destination.scene));

    // ---- badges

    /// Whether players have all coins of the level, including those in webs.
    public static bool GetCoinsCompleted(LevelDescriptor level) => HasAllCoinsOutsideWebs(level) && Save.CollectibleSaveData.CountCoinsInWebs(level.levelName) is var (found, all) && found == all;

    static bool HasAllCoinsOutsideWebs(LevelDescriptor level) => level != null && IsThatAllCoins(level, Save.CollectibleSaveData.GetMapCoinCollectibleTotalValue(level.levelName));

    public static bool GetKeyCollected(LevelDescriptor level) => level is { collectibleKeyCount: > 0 } && Save.CollectibleSaveData.GetMapKeyCollectibleComplete(level.levelName, level.collectibleKeyCount);
    public static bool GetScrollsCollected(LevelDescriptor level) => level is { collectibleScrollCount: > 0 } && Save.CollectibleSaveData.GetMapScrollCollectibleComplete(level.levelName, level.collectibleScrollCount);
    public static bool GetBestTimeBeaten(LevelDescriptor level) => level != null && IsBelowTimeBeaten(level, Save.GetBestLevelTime(level.levelName));

    public static bool IsThatAllCoins(LevelDescriptor level, int value) => level != null && value == level.collectibleCoinCount;
    public static bool IsBelowTimeBeaten(LevelDescriptor level, int seconds) => level != null && seconds >= 1 && seconds <= LevelTime.Parse(level.bestRankTime).TotalSeconds;

    /// The rank is clamped, because a damaged save may hold one that doesn't exist.
    public Sprite GetRankImage(int rank, bool diamond) => diamond ? rankDiamondImageRef : rankImageRef[Math.Clamp(rank, 0, NoRank - 1)];

    void ShowRank(LevelProgressionUI badges, LevelDescriptor level)
    {
        ShowRank(badges.rankCompleteInfo, level);
        badges.rankEmptyInfo.SetActive(Save.savedGameValues.GetBestLevelRank(level.levelName) < 0);
    }

    /// Hides the image if the level has no rank yet.
    internal void ShowRank(Image image, LevelDescriptor level)
    {
        if (image == null) return;
        int rank = level != null ? Save.savedGameValues.GetBestLevelRank(level.levelName) : -1;
        image.Object.Active = rank >= 0;
        if (rank >= 0) image.sprite = GetRankImage(rank, Save.GotDiamondMedal(level.levelName));
    }

    void ShowCaptionBadges(LevelInfos level)
    {
        var known = GetMapLevelDescriptor(level);
        coinsCompleteInfo.SetActive(GetCoinsCompleted(known));
        scrollCompleteInfo.SetActive(GetScrollsCollected(known));
        ShowRank(rankCompleteInfo, known);
    }

    void ShowWhyShut(LevelInfos level)
    {
        if (shutText == null) return;
        shutText.Object.Active = !level.Unlocked;
        if (!level.Unlocked) shutText.Term = LevelExists(level.Start) ? shutTerm : notThereTerm;
    }

    void RefuseShutLevel(LevelInfos level)
    {
        if (level.Unlocked || IgnoresInput) return;
        Audio.Fire(refusedSound);
        UIMessagesManager.StartShowingMessage(LevelExists(level.Start) ? "LevelShut" : "LevelNotThere", MessageTime, true, UIMessagesManager.InfoIconType.None);
    }

    // ---- the show after a level, in which the next one opens: a script calls its steps

    // Whether the last part of the level was played. Always true for a level without parts.
    bool IsWholeLevelPlayed => Selected.subLevelSet == null || selectedSubLevel >= Selected.subLevelSet.subLevels.Count - 1;

    bool MayOpenNext => IsWholeLevelPlayed && Selected.NextLevel is { Unlocked: false } next && (LevelExists(next.Start) || everythingIsUnlocked);

    /// Real seconds that the latest step of the show takes; 0 if it has nothing to show.
    public float UnlockStepDuration { get; private set; }

    void Show(float seconds) => UnlockStepDuration = isShowSkipped ? 0 : seconds;

    /// Cuts the show short: everything left in it appears at once.
    public void SkipUnlockAnimation()
    {
        Input.ConsumePresses();
        isShowSkipped = true;
        UnlockStepDuration = 0;
        if (litPath != null) litPath.ShowWhole();
    }

    public void TriggerFinishCurrentLevel()
    {
        Show(0);
        if (Selected.Finished || !IsWholeLevelPlayed) return;
        Show(FinishAnimationTime);
        Selected.MarkAsFinished();
        Audio.Fire(unlockLevelSound, Object);
    }

    /// Sends the light along the path to the next place, unless that one stays shut.
    public void EnableTransition()
    {
        Show(0);
        if (!MayOpenNext || !Selected.nextLevelTransitionGraphic.Is(out var path)) return;
        path.Active = true;
        if (isShowSkipped || !path.Get<StonePath>().Is(out litPath)) return;
        litPath.StartLighting();
        Show(litPath.Duration);
    }

    public void TriggerUnlockNextLevel()
    {
        Show(0);
        if (!MayOpenNext) return;
        Show(OpeningAnimationTime);
        Selected.NextLevel.UnlockLevel(true, false, true);
        ShowWorldSigns();
        SelectNextLevel(unlockNext: true);
    }

    public void TriggerUnlockScroll()
    {
        Show(OpeningAnimationTime);
        if (AllLevels.LastOrDefault(each => each.Name + SCROLL_COLLECTIBLE_SUFFIX == ScrollToUnlockName) is not { } level) return;
        level.graphicScroll.SetActive(true);
        if (level.ScrollAnimator != null) level.ScrollAnimator.Play(scrollUnlockStateToPlay);
    }

    public void TriggerEndUnlockScroll()
    {
        if (OpenMenuFrom != MenuSource.UnlockScroll) return;
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
        Run(BackToPreviousMenu());
    }

    // ---- for developers

    /// Opens all levels that have parts, and saves that. With `alsoUnlockNormalLevels`, the other levels open too, but only until the map closes.
    public void DebugUnlockAllMobileLevels(bool alsoUnlockNormalLevels)
    {
        everythingIsUnlocked = true;
        foreach (var level in AllLevels)
            if (alsoUnlockNormalLevels || level.subLevelSet != null) level.UnlockLevel(true, true, false);
        ShowWorldSigns();
        SaveManager.SaveNormalSave();
    }

    /// Does as if the selected level had been won.
    public void DebugUnlockNextLevel()
    {
        if (Selected.NextLevel is null || disableUpdate) return;
        disableUpdate = true;
        DisableSelectionMenu(hideCursor: true);
        selectedSubLevel = Selected.subLevelSet != null ? Selected.subLevelSet.subLevels.Count - 1 : 0;
        SendScriptEvent(finishLevelFSMEvent);
    }
}
