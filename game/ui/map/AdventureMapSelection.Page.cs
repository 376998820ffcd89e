using static CollectibleData;
using static DifficultyMode;

// The page of a level: what players have found in it, the difficulty, and the way in.
public partial class AdventureMapSelection
{
    const int NoRank = 4;                                       // index of the rank picture for "no rank"
    const float CaptionFadeOutTime = 0.15f, CaptionFadeInTime = 0.25f, PageInputDelay = 0.25f, PageCloseTime = 0.75f; // real seconds
    const float DifficultyRepeatDelay = 0.4f;                   // real seconds between two steps while a stick is held
    const int ShadeOpacity = 200;                               // opacity (0 to 255) of the shade behind the question where to start
    [I2Term] const string PartTerm = "Mobile/SublevelMenuPart";

    static readonly int closeTrigger = Animator.Hash("Close");

    public SceneObject mapDescription;
    public Text mapDescriptionMapText, mapDescriptionCoinsText, mapDescriptionScrollText, mapDescriptionKeyText;
    public Image mapDescriptionRankImage;
    public Text mapDescriptionTimeText, mapDescriptionBestTimeText;
    public SceneObject mapDescriptorCoinMedal, mapDescriptorKeyMedal, mapDescriptorTimeMedal;
    public LocalizedText mapDescriptionDifficultyText;
    [I2Term] public string difficultyEasyTerm = "", difficultyNormalTerm = "", difficultyHardTerm = "";
    public SceneObject mapDescriptionDifficultyDescriptionText;
    public LocalizedText mapDescriptionDifficultyDescriptionLocalize;
    [I2Term] public string difficultyDescriptionEasyTerm = "", difficultyDescriptionNormalTerm = "", difficultyDescriptionHardTerm = "";
    public SceneObject mapDescriptorCancelButton;
    public SceneObject mapDescriptionOfKnownLevel, mapDescriptionOfUnknownLevel;        // the page's content for a level that exists, and for one that is still to come
    public Button mapDescriptorPlayButton;
    public Image mapDescriptionPicture;
    [I2Term] public string websTerm = "GardenMap/Webs";
    [I2Term] public string fromLanternTerm = "Lanterns/From", fromStartTerm = "Lanterns/FromDesc";

    bool mapDescriptionOpen, isSelectingSubLevel;
    Routine captionFade;
    Destination currentSubLevelDestination;

    Animator mapDescriptionAnimator => mapDescription != null ? mapDescription.Get<Animator>() : null;

    public bool MapDescriptionOpen => mapDescriptionOpen;

    // ---- descriptions of levels

    public LevelDescriptor GetMapLevelDescriptor(int world, int level) => GetMapLevelDescriptor(allWorldInfos[world].allLevelsInfos[level]);
    public static LevelDescriptor GetMapLevelDescriptor(LevelInfos level) => GetLevelDescriptor(level.destination);

    /// Null for a level without a description.
    public static LevelDescriptor GetLevelDescriptor(Destination destination)
    {
        if (destination is not { scene.Length: > 0 } || !GlobalParam.PreLoadingDataPerMap.Is(out var loads) || !loads.allMapping.Exists(map => map.Name == destination.scene)) return null;
        return GlobalParam.LevelDescriptorList.Find(destination.scene)?.descriptor;
    }

    public LevelDescriptor GetFirstSubLevelDescriptor(int world, int level) =>
        allWorldInfos[world].allLevelsInfos[level] is { isABoss: true } boss ? GlobalParam.LevelDescriptorList.Find(boss.destination.scene)?.descriptor
        : GetFirstSubLevelDescriptor(allWorldInfos[world].allLevelsInfos[level]);

    /// Returns the descriptor of the level's first part, or of the level itself if it isn't in parts.
    public static LevelDescriptor GetFirstSubLevelDescriptor(LevelInfos level) => GetLevelDescriptor(level.Start);

    // ---- opening and closing the page

    /// Opens the page of a level or of one of its parts. `subLevelNumber` counts the parts from 1.
    public void OpenMapDescriptor(bool isSubLevel, Destination subLevelDestination, int subLevelNumber)
    {
        if (mapDescriptionOpen || mapDescription.Active) return;
        if (isSubLevel) (isSelectingSubLevel, currentSubLevelDestination) = (true, subLevelDestination);
        Audio.Fire(openMapDescriptionSound, Object);
        mapDescriptionOpen = mapDescription.Active = true;
        DisableButton();
        string name = Languages.Translate(Selected.displayedName);
        mapDescriptionMapText.text = isSubLevel ? $"{name} - {PartName(subLevelNumber)}" : name;
        var level = isSubLevel ? GetLevelDescriptor(subLevelDestination) : GetMapLevelDescriptor(Selected);
        mapDescriptionOfKnownLevel.SetActive(level != null);
        mapDescriptionOfUnknownLevel.SetActive(level == null);
        if (mapDescriptionPicture != null) mapDescriptionPicture.texture = Selected.pictures.ElementAtOrDefault(Math.Max(subLevelNumber - 1, 0));
        if (level != null && mapDescriptionCoinsText != null && mapDescriptionScrollText != null) Describe(level, isSubLevel);
        if (mapDescriptionDifficultyText != null) ChangeDifficultyDisplay(CurrentDifficulty);
        if (mapDescriptionAnimator != null) mapDescriptionAnimator.Play("Open");
        if (mapDescriptorPlayButton != null) Selection.Select(mapDescriptorPlayButton.Object);
        FadeCaptions(0, CaptionFadeOutTime);
        IgnoreInputFor(PageInputDelay);
    }

    static string PartName(int number)
    {
        string part = Languages.Translate(PartTerm);
        return Languages.IsChinese ? part.Insert(1, number.ToString()) : $"{part} {number}";
    }

    void Describe(LevelDescriptor level, bool isSubLevel)
    {
        var found = Save.CollectibleSaveData;
        int coins = isSubLevel ? found.GetMapCoinCollectibleTotalValue(level.levelName) : Selected.TotalCoinValueCollected;
        bool onlyWebsAreLeft = HasAllCoinsOutsideWebs(level) && !GetCoinsCompleted(level);
        mapDescriptionCoinsText.text = onlyWebsAreLeft ? WebsOf(level) : $"{coins:000} / {level.collectibleCoinCount}";
        mapDescriptionScrollText.text = $"{found.GetMapCollectibleCount(level.levelName, CollectibleType.Scroll, level.collectibleScrollCount)} / {level.collectibleScrollCount}";
        if (mapDescriptionKeyText != null) mapDescriptionKeyText.text = $"{found.GetMapCollectibleCount(level.levelName, CollectibleType.Key, level.collectibleKeyCount)} / {level.collectibleKeyCount}";
        mapDescriptorKeyMedal.SetActive(GetKeyCollected(level));
        mapDescriptorCoinMedal.SetActive(GetCoinsCompleted(level));
        mapDescriptorTimeMedal.SetActive(GetBestTimeBeaten(level));
        int rank = Save.savedGameValues.GetBestLevelRank(level.levelName), best = Save.GetBestLevelTime(level.levelName);
        mapDescriptionRankImage.sprite = rank < 0 ? rankImageRef[NoRank] : GetRankImage(rank, Save.GotDiamondMedal(level.levelName));
        mapDescriptionRankImage.Object.Active = mapDescriptionRankImage.sprite != null;
        if (mapDescriptionTimeText != null) mapDescriptionTimeText.text = best > 0 ? LevelTime.Format(TimeSpan.FromSeconds(best)) : "";
        if (mapDescriptionBestTimeText != null) mapDescriptionBestTimeText.text = LevelTime.Format(LevelTime.Parse(level.bestRankTime));
    }

    string WebsOf(LevelDescriptor level)
    {
        var (found, all) = Save.CollectibleSaveData.CountCoinsInWebs(level.levelName);
        return $"{Languages.Translate(websTerm)} {found}/{all}";
    }

    void FadeCaptions(float alpha, float seconds)
    {
        if (menuGameObject == null || !menuGameObject.Get<CanvasGroup>().Is(out var captions)) return;
        menuFadeInCoroutine.Stop();
        captionFade.Stop();
        captionFade = TavikAnimation.CrossFadeAlphaCanvasGroup(this, captions, alpha, seconds, unscaleTime: true);
    }

    public void CloseMapDescritor()
    {
        if (!mapDescriptionOpen) return;
        if (mapDescriptionAnimator != null) mapDescriptionAnimator.SetTrigger(closeTrigger);
        (mapDescriptionOpen, isSelectingSubLevel, currentSubLevelDestination) = (false, false, null);
        Audio.Fire(closeMapDescriptionSound, Object);
        FadeCaptions(1, CaptionFadeInTime);
        Run(ReinitControlAfterClosingMapDescr, PageCloseTime, unscaled: true);
    }

    // Lets players use the map again, unless they are already on their way into a level or out of the map.
    void ReinitControlAfterClosingMapDescr()
    {
        mapDescription.Active = false;
        if (currentlyLoadingLevel) return;
        if (!isSubLevelContainerOpen) EnableButton();
        Selection.Select(Selected.button.Object);
    }

    // ---- difficulty

    public void ChangeDifficultyDisplay(Difficulty difficulty)
    {
        (string name, string description) = difficulty switch
        {
            Difficulty.Easy => (difficultyEasyTerm, difficultyDescriptionEasyTerm),
            Difficulty.Normal => (difficultyNormalTerm, difficultyDescriptionNormalTerm),
            Difficulty.Hard => (difficultyHardTerm, difficultyDescriptionHardTerm),
            _ => (null, null),
        };
        if (name is null) return;
        mapDescriptionDifficultyText.Term = name;
        if (mapDescriptionDifficultyDescriptionLocalize != null) mapDescriptionDifficultyDescriptionLocalize.Term = description;
        mapDescriptionDifficultyDescriptionText.SetActive(true);
    }

    void ChooseDifficulty()
    {
        int way = 0;
        foreach (var player in Input.Players)
            if (way == 0) way = PushDirection(player);
        if (way == 0) timeSinceMoveStick = 0;
        else if (timeSinceMoveStick <= 0)
        {
            timeSinceMoveStick = DifficultyRepeatDelay;
            StepDifficulty(way);
        }
    }

    /// Steps to a harder or easier difficulty, and saves the choice. After the hardest comes the easiest.
    public void StepDifficulty(int way)
    {
        int count = Enum.GetValues<Difficulty>().Length;
        Save((Difficulty)(((int)CurrentDifficulty + way + count) % count));
        Audio.Fire(Tuning.menu_switchMediumSoundEvent);
        ChangeDifficultyDisplay(CurrentDifficulty);
    }

    // ---- into the level

    /// If the game doesn't contain the level's scene, shows a message and stays on the page.
    public void LoadLevel(int level)
    {
        if (currentlyLoadingLevel) return;
        if (!isSelectingSubLevel && !LevelExists(allWorldInfos[selectedWorld].allLevelsInfos[level].destination) || currentSubLevelDestination is not null && !LevelExists(currentSubLevelDestination))
        {
            UIMessagesManager.StartShowingMessage("LevelNotThere", MessageTime, true, UIMessagesManager.InfoIconType.None);
            return;
        }
        selectedLevel = level;
        var start = isSelectingSubLevel ? currentSubLevelDestination : Selected.destination;
        if (LevelLaunch.LanternOf(start.scene) is not { } lantern || !AskWhereToStart(lantern, start)) Launch(start);
    }

    void Launch(Destination start)
    {
        currentlyLoadingLevel = true;
        ForgetSelection();
        Audio.Fire(launchMapSound, Object);
        Run(EffectiveLoadLevel(start));
    }

    // Asks whether to begin at the last lantern or at the start. Going back leaves the page open.
    bool AskWhereToStart(Destination lantern, Destination start)
    {
        if (Hud == null || !InGameConfirmWindow.InstantiateConfirmWindow(Hud.confirmationWindowPrefab, Hud.confirmWidowParent).Is(out var window)) return false;
        (window.ConfirmAction, window.CancelAction, window.BackAction) = (() => Launch(lantern), () => Launch(start), static () => { });
        window.Init(null, fromStartTerm, null, null, ShadeOpacity, true);
        window.SetTitle(Languages.Format(fromLanternTerm, lantern.checkpointID.Digits()));
        return true;
    }
}
