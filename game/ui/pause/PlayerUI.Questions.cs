// Some menu buttons of the pause would cost players progress. The methods here first ask players whether they are sure.
public partial class PlayerUI
{
    const int QuestionShadeOpacity = 235;

    [I2Term] public string confirmRestartLevelTitleTerm = "Pause/Restart", confirmRestartLevelTerm = "Pause/RestartDesc";
    [I2Term] public string confirmBackToLevelSelectorTitleTerm = "Pause/Leave", confirmBackToLevelSelectorTerm = "Pause/LeaveDesc";
    [I2Term] public string confirmBackMainTitleTerm = "Pause/Leave", confirmBackMainDescTerm = "Pause/LeaveDesc";

    [I2Term] public string confirmOtherLanternTitleTerm = "Pause/Leave", confirmOtherLanternTerm = "Lanterns/LeaveDesc";

    InGameConfirmWindow confirmWndComp;

    /// Whether a question is open, or the action that players confirmed is still under way.
    public bool IsInConfirmationWindow { get; private set; }

    public void OpenRestartConfWindow()
    {
        if (canPause && !TryClosePauseForReload()) Ask(confirmRestartLevelTitleTerm, confirmRestartLevelTerm, RestartButtonDown);
    }

    public void OpenLevelSelectorConfWindow()
    {
        if (!TryClosePauseForReload() && CanOpenMenu) Ask(confirmBackToLevelSelectorTitleTerm, confirmBackToLevelSelectorTerm, LevelSelectorButtonDone);
    }

    public void GoBackToMainMenuButtonDone()
    {
        if (!TryClosePauseForReload() && canPause) Ask(confirmBackMainTitleTerm, confirmBackMainDescTerm, ConfirmBackToMainMenu);
    }

    /// Asks whether to go to a lantern of any level. At the lantern lit last, the current run goes on; at any other, a new run begins.
    public void AskBeforeGoingTo(Destination lantern, string name)
    {
        if (LevelLaunch.IsContinuePoint(lantern))
        {
            OpenRestartConfWindow();
            return;
        }
        if (TryClosePauseForReload() || !canPause) return;
        Ask(confirmOtherLanternTitleTerm, confirmOtherLanternTerm, () => Run(LeaveFor(lantern)));
        if (confirmWndComp != null) confirmWndComp.SetDescriptionLockParameterValue("PLACE", name);
    }

    // While the level is about to restart by itself, a menu button only closes the pause.
    bool TryClosePauseForReload()
    {
        if (!IsReloadDue) return false;
        EffectiveUnPausePlayerUI();
        return true;
    }

    void Ask(string title, string description, Action yes)
    {
        confirmWndComp = InGameConfirmWindow.InstantiateConfirmWindow(confirmationWindowPrefab, confirmWidowParent);
        if (confirmWndComp == null) return;
        confirmWndComp.IgnoresHastyPresses = true;
        confirmWndComp.ConfirmAction += yes;
        confirmWndComp.CancelAction += CancelBackToMainMenu;
        confirmWndComp.Init(title, description, null, null, QuestionShadeOpacity, true);
        SetQuestionOpen(true);
    }

    void SetQuestionOpen(bool asks)
    {
        AllowPauseButtons(!asks);
        IsInAdditionalMenu = IsInConfirmationWindow = asks;
    }

    /// Called by "no" in every question.
    public void CancelBackToMainMenu() => SetQuestionOpen(false);

    public void RestartButtonDown() => Run(EffectiveRestartButton());

    public void ConfirmBackToMainMenu() => Run(EffectiveBackToMainMenu());

    IEnumerator<Wait> EffectiveRestartButton()
    {
        MobileSpecialInputHandler.NeedToResetActivableButton();
        yield return Wait.For(DarkenPause());
        StatisticsManager.ResetAllHardwarePerMapData(true);
        if (!StatisticsManager.IsRunContinued) StatisticsManager.ResetLivesLostInRun();
        if (Adventure.Is(out var adventure))
        {
            if (!StatisticsManager.IsSameLevelAsLast()) adventure.ReinitLastCheckpointSessionStatistic();      // in the same level, pips collected before the last lantern still count
            adventure.DisableBossHelp();
        }
        PlayerNetSpawner.LoadLastCheckPoint();
        EffectiveUnPausePlayerUI();
    }

    IEnumerator<Wait> LeaveFor(Destination lantern)
    {
        MobileSpecialInputHandler.NeedToResetActivableButton();
        yield return Wait.For(DarkenPause());
        EventManager.SendMessage(lantern, CustomMessage.StartLoadingNewSceneFromMenu);
        LevelLaunch.Start(lantern);
        EffectiveUnPausePlayerUI();
    }

    IEnumerator<Wait> EffectiveBackToMainMenu()
    {
        yield return Wait.For(DarkenPause());
        if (Adventure.Is(out var adventure)) adventure.ResetCheckpointActivateValue();
        canPause = true;
        if (ScenesLoader.singleton != null) CustomSceneManager.ReturnToMainMenu();          // saves the game, too
        else if (Scenes.Exists(SplashScreen.LoaderScene)) PauseManager.RestartGame();       // a scene that was opened by itself has no title to return to
        else App.Quit();                                                                    // the loader may be missing too, if only this scene was built
    }

    // The pages stay faded until loading has ended, or they would flash up as they close.
    IEnumerator<Wait> DarkenPause()
    {
        SetQuestionOpen(true);
        if (PlayerCamera.singleton != null) PlayerCamera.singleton.FadeInCamera();
        FadePauseMenu(FadeOutInGamePauseMenu());
        ReleasePanelName();
        yield return Wait.RealSeconds(GlobalGameParam.singleton.loadingFadeTime * FadeWaitFactor);
        HidePauseBackground();
        SetQuestionOpen(false);
    }

    // Closes the question, because a load has begun meanwhile.
    void CloseQuestion()
    {
        if (confirmWndComp == null) return;
        confirmWndComp.DestroyWindow();
        SetQuestionOpen(false);
    }
}
