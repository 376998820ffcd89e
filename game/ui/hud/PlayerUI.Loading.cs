// While a level loads, its loading screen covers everything.
public partial class PlayerUI
{
    /// Whether the loading screen covers everything, from the start of a load until players may move.
    public static bool IsLoadingScreenUp => LoadingCover != null && LoadingCover.IsUp;

    public static void OnStartLoading()
    {
        HideOrShowLoadingScreen(true);
        if (instance != null) instance.MakeWayForLoading();
        PauseManager.ResumeGame(true);      // ends any pause: a load waits in game time, which stands still during a pause
    }

    void MakeWayForLoading()
    {
        CloseQuestion();
        EffectiveUnPausePlayerUI();
        ClosePause();                       // closes the title's page too
        HideUI(null);
        SetPlayerInfoVisibility(false, true);
        arePanelsKeptHidden = false;
        ForceNoBossLifeBar();
    }

    /// Clears everything left over from the last level.
    public void AllSceneLoadedShowUI(object param)
    {
        if (DontLoadUI.me == null || !DontLoadUI.me.dontLoad) ShowUI(null);
        ForceNoBossLifeBar();
        HideMoveToUIFX();
        DisableAllPlayerPortraitCallToAction();
        firstcharacterTutoDisplay = false;
        DisableFirstTimeCallToAction();
        forcePlayerInfoVisibility = false;
        ShowAllComboMeterVFX(hide: true);
        StopPauseMenuFade();
        pauseMenuAlpha = 1;
        mobileDeathArtSetting.SetActive(false);
        TavikUtility.RunAfter(ShowLevelNameAtStart, GlobalGameParam.singleton.loadingFadeTime * 2);
    }

    void ShowLevelNameAtStart()
    {
        bool isInLevel = CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap && IsAdventure && !IsLoadingScreenUp;
        if (isInLevel && SaveManager.GetSavedData().savedGameValues.checkPointID <= 0) DisplayLevelName(false);
    }

    public static void OnGameFirstLoaded()
    {
        if (instance != null) instance.hideSave = false;
    }

    public static void SetupUIForNewLevel(string _SceneName)
    {
        if (instance == null) return;
        InitSprites();
        instance.EndOfDialog();
        instance.RemoveHint();
        if (instance.Get<InputNeededFromEveryOne>().Is(out var prompt)) prompt.StopInputFromEveryOneNeeded(null);
        instance.HideContinueArrow(true);
        instance.RemoveScrollUnlock();
        instance.RemoveKeyUnlock();
        if (LoadingCover != null) LoadingCover.ConfigureLoadingScreen(_SceneName);
        CleanAllPlayerUI();
    }

    public static void HideOrShowLoadingScreen(bool show)
    {
        if (LoadingCover == null) return;
        if (show) LoadingCover.Show();
        else LoadingCover.Hide();
    }

    public static void OverrideNextLoading()
    {
        if (LoadingCover != null) LoadingCover.OverrideNextLoading();
    }

    public static void ChangeLoadingScreen(LoadingScreen.ChangeLoadingScreenParam newParams)
    {
        if (LoadingCover != null) LoadingCover.SetNewLoadingScreenParam(newParams);
    }

    static LoadingScreen LoadingCover => instance != null && instance.loadingScreen != null ? instance.loadingScreen : null;
}
