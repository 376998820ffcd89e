using static AdditionalMenuData;

// Other ways out of the map: back, and to the shops, the leaderboards and the options. Buttons to menus that the HUD lacks are hidden and do nothing.
public partial class AdventureMapSelection
{
    public const string ToldWhatIsLeftKey = "ToldWhatIsLeft";

    const float MessageTime = 3, RemainingFindsTime = 9, LeaderboardInputDelay = 0.1f; // real seconds

    public Text TotalCoinsRef, TotalScrollRef, TotalKeyRef;
    public SceneObject skinShopNotification, skinShopNewAvailableNotification;
    public SceneObject scrollShopNotification, scrollShopNewAvailableNotification;
    public SceneObject skillShopNotification, skillShopNewAvailableNotification;
    public SceneObject skinShopButton, scrollShopButton, skillShopButton, leaderboardButton;

    public Text skinShopPurse, skillShopPurse;              // coins and keys left to spend
    public Text scrollShopOpenableCount;                    // number of pictures that players can open in the playbill shop now

    public string totalStyle = "";                          // text tags in front of each total

    int remainingFindsMessage;                              // the message's number, to hide it when players leave the map

    void UpdateTotals()
    {
        Write(TotalCoinsRef, Save.savedGameValues.coinsCount, Tuning.totalCoins);
        Write(TotalScrollRef, Save.CollectibleSaveData.NumberOfscrollCollected(), Tuning.totalScrolls);
        Write(TotalKeyRef, Save.savedGameValues.keyCount, Tuning.totalKeys);
        if (skinShopPurse != null) skinShopPurse.text = Save.savedGameValues.GetAvalaibleCoinsCount().ToString();
        if (skillShopPurse != null) skillShopPurse.text = Save.savedGameValues.GetAvalaibleKeysCount().ToString();

        void Write(Text text, int count, int total)
        {
            if (text != null) text.text = $"{count}{totalStyle}/{total}";
        }
    }

    // Once the whole garden is done, tells players a single time what is left to find.
    void ShowRemainingFinds()
    {
        bool isThrough = AllLevels.LastOrDefault(static level => LevelExists(level.LastPart)) is { } last && IsDone(last.LastPart);
        if (isThrough == StoredSettings.Has(ToldWhatIsLeftKey)) return;
        if (!isThrough)
        {
            StoredSettings.Remove(ToldWhatIsLeftKey);           // players have started the garden again
            return;
        }
        StoredSettings.Set(ToldWhatIsLeftKey, 1);
        StoredSettings.Save();
        var values = Save.savedGameValues;
        (string term, int left)[] finds =
        [
            ("Results/Pips", Tuning.totalCoins - values.coinsCount),
            ("GardenMap/Playbills", Tuning.totalScrolls - Save.CollectibleSaveData.NumberOfscrollCollected()),
            ("Results/Keys", Tuning.totalKeys - values.keyCount),
        ];
        string all = string.Join(Languages.ListSeparator, finds.Where(static find => find.left > 0).Select(static find => $"{Languages.Translate(find.term)} {find.left}"));
        if (all != "") remainingFindsMessage = UIMessagesManager.StartShowingMessage(Languages.Format("GardenMap/Left", all), RemainingFindsTime, false, UIMessagesManager.InfoIconType.None);
    }

    // A shop's button has one of two marks: something new is there, or else players can afford something.
    void UpdateNotifications()
    {
        var values = Save.savedGameValues;
        skinShopButton.SetActive(HasMenu(AdditionalMenuType.SkinSelector));
        scrollShopButton.SetActive(HasMenu(AdditionalMenuType.ScrollViewer));
        skillShopButton.SetActive(HasMenu(AdditionalMenuType.SkillTree));
        leaderboardButton.SetActive(HasLeaderboards);
        Notify(skinShopNotification, skinShopNewAvailableNotification, CanBuySkin, values.needToDisplayNewSkinNotification);
        Notify(skillShopNotification, skillShopNewAvailableNotification, CanBuySkill, values.needToDisplayNewSkillNotification);
        int openable = ScrollViewerDatas.FindOpenable().Count;
        Notify(scrollShopNotification, scrollShopNewAvailableNotification, openable > 0, values.needToDisplayNewScrollNotification);
        if (scrollShopOpenableCount != null)
        {
            scrollShopOpenableCount.text = openable.ToString();
            scrollShopOpenableCount.Transform.Parent.Object.Active = openable > 0;
        }

        static void Notify(SceneObject affordable, SceneObject news, bool canBuy, bool hasNews)
        {
            affordable.SetActive(canBuy && !hasNews);
            news.SetActive(hasNews);
        }
    }

    static bool CanBuySkin => GlobalParam.BuyableList.Is(out var shop) && shop.All.Any(static item =>
        item.cost != 0 && item.cost <= Save.savedGameValues.GetAvalaibleCoinsCount() && !Save.BuyableSaveData.IsUnlocked(item.UniqueName));

    static bool CanBuySkill => GlobalParam.SkillList.Is(out var skills) && Array.Exists(skills.SkillToUnlock, static skill =>
        skill != null && (skill.SkillIsUnlock ? skill.IsPowerUpSkill && (CanPay(skill, 1) || CanPay(skill, 2)) : CanPay(skill, 0)));

    static bool CanPay(BaseSkill skill, int level) => !SkillList.GetSkillIsUnlock(skill.skillType, level)
        && SkillList.GetSkillKeyCost(skill.skillType, level) is >= 0 and var cost && Save.savedGameValues.GetAvalaibleKeysCount() >= cost;

    // ---- to the shops: each takes the map's place

    public void EnableSkinMenu() => Open(AdditionalMenuType.SkinSelector, static () =>
    {
        if (PlayerUI.GetCurrentAdditionalMenu is SkinSelectorUI skins) skins.OpenMenuFrom = SkinSelectorUI.MenuSource.LevelSelector;
    });

    public void EnableScrollMenu() => Open(AdditionalMenuType.ScrollViewer, static () =>
    {
        if (PlayerUI.GetCurrentAdditionalMenu is ScrollViewerUI playbills) playbills.OpenMenuFrom = ScrollViewerUI.MenuSource.LevelSelector;
    });

    public void EnableSKillMenu() => Open(AdditionalMenuType.SkillTree, static () =>
    {
        if (PlayerUI.GetCurrentAdditionalMenu is SkillTreeUI skills) skills.OpenMenuFrom = SkillTreeUI.MenuSource.LevelSelector;
    });

    void Open(AdditionalMenuType menu, Action tellIt)
    {
        if (!init || currentlyLoadingLevel || !HasMenu(menu)) return;
        Audio.Fire(Tuning.menu_validateMediumSoundEvent);
        FadeAway();
        if (subLevelCanvasGroup != null && subLevelCanvasGroup.Object.ActiveInHierarchy) TavikAnimation.CrossFadeAlphaCanvasGroup(this, subLevelCanvasGroup, 0, SubLevelFadeTime, unscaleTime: true);
        currentlyLoadingLevel = true;
        Hud.EnableAdditionalMenu(menu, doFadeIn: true, doFadeOut: true, fadePauseMenu: false, tellIt);
    }

    public void OpenOptionsMenu()
    {
        if (IgnoresInput || !effectiveInitDone || Hud == null || Hud.optionMenu == null) return;
        disableUpdate = true;
        UIMessagesManager.HideMessage(remainingFindsMessage);
        Hud.SelectMenu(Hud.optionMenu);
    }

    public void BackFromOptions()
    {
        disableUpdate = false;
        Selection.Select(Selected.button.Object);
    }

    // ---- to the leaderboards

    static bool HasLeaderboards => LeaderboardManager.singleton.Is(out var boards) && !IsMissing(boards.leaderboard);

    public void ShowSpecificLeaderboard()
    {
        if (!init || currentlyLoadingLevel || !HasLeaderboards) return;
        currentlyLoadingLevel = true;
        Run(() => currentlyLoadingLevel = false, LeaderboardInputDelay, unscaled: true);
        if (!PlatformManager.Current.IsStartOK() || !PlatformManager.Current.IsAuthFinished())
        {
            UIMessagesManager.StartShowingMessage("ConnectToGooglePlayError", MessageTime, true, UIMessagesManager.InfoIconType.None);
            return;
        }
        TavikDebug.DebugLog("selected world " + selectedWorld + " selected level " + selectedLevel);
        var level = GetFirstSubLevelDescriptor(selectedWorld, selectedLevel);
        if (level == null)
        {
            TavikDebug.DebugLog("!!!! couldnt find descriptor");
            return;
        }
        TavikDebug.DebugLog("!!!! opening leaderboard UI for " + level.levelName + "with id " + level.leaderboardID);
        LeaderboardManager.singleton.OpenLeaderboardUI(level.leaderboardID);
    }

    // ---- leaving the map

    public void InitiateBackToPreviousMenu()
    {
        if (currentlyLoadingLevel) return;
        currentlyLoadingLevel = disableUpdate = true;
        DisableButton();
        Run(BackToPreviousMenu());
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
        ForgetSelection();
        Audio.Fire(Tuning.menu_cancelMediumSoundEvent);
    }

    static void ForgetSelection()
    {
        if (Hud != null) (Hud.lastSelectedWorldInMenu, Hud.lastSelectedLevelInMenu, Hud.lastSelectedSubLevelInMenu) = (-1, -1, -1);
    }

    public void EffectiveBackToMainMenu()
    {
        LockCamera(false);
        if (Hud != null && Hud.MainMenuReference != null) Hud.MainMenuReference.BackFromMapSelection();
        needToReinitMainMenuCamera = true;
        EventManager.SendMessage(CustomMessage.CameraInit);
        ForgetSelection();
    }

    public void EffectiveBackToPauseMenu()
    {
        LockCamera(false);
        PauseManager.ResumeGame(true);
        if (Hud != null) Hud.EffectivePausePlayerUI(extraMenu: false, fromAdditionalMenu: true);
    }
}
