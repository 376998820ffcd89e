using Tavik.Visual;
using static AdditionalMenuData;

// The HUD opens and closes the menus that fill the screen, one at a time.
public partial class PlayerUI
{
    const float FadeWaitFactor = 2.5f;      // how long the screen takes to turn black, as a multiple of `loadingFadeTime`
    const float TemplateTimeout = 4.5f;     // real seconds to wait for a missing menu before going to the title
    const int FramesBeforeLevelEndMenu = 15;

    public AdditionalMenuData[] additionalMenu = [];
    public MenuManager menuManager;
    public Camera uiCamera;
    public SceneObject UIButtonControl, inputText, inputTextUI;         // templates: a button's glyph in the world, a key's name in the world, a key's name on a canvas
    public SceneObject confirmationWindowPrefab;
    public Transform confirmWidowParent;
    public string buttonChangeMusic = "UI_Menu_Option_Vol_Music";

    [NotStored] public bool canPause = true;
    [NotStored] public SceneObject lastMenu; // the page from which the current menu was opened

    Routine loadAdditionalMenuCoroutine;
    AdditionalMenuUI currentAdditionalMenu;
    SceneObject currentAdditionalMenuPrefab;
    bool oldWarningVisibility;

    /// On while a menu fills the screen, or while the pause menu asks a question.
    public static bool IsInAdditionalMenu { get; set; }

    /// The menu that is open; null when none is.
    public static AdditionalMenuUI GetCurrentAdditionalMenu => instance != null ? instance.currentAdditionalMenu : null;

    /// Whether the HUD has this menu. Buttons to a menu that it lacks are hidden and do nothing.
    public bool HasMenu(AdditionalMenuType type) => Array.Exists(additionalMenu, each => each.menuType == type);

    public void SelectMenu(SceneObject menu)
    {
        if (menuManager != null) menuManager.ShowMenu(menu);
    }

    public void GenericButtonDone() => Audio.Fire(GlobalGameParam.singleton.menu_validateLightSoundEvent);

    /// With `doFadeIn`, the screen goes black first; with `doFadeOut`, it clears once the menu is there.
    /// `toRunAfterCreation` runs just before the menu's `Init`.
    public void EnableAdditionalMenu(AdditionalMenuType type, bool doFadeIn, bool doFadeOut, bool fadePauseMenu, Action toRunAfterCreation)
    {
        if (Array.Find(additionalMenu, each => each.menuType == type) is not { } entry) return;
        canPause = false;
        lastMenu = menuManager.currentMenu;
        loadAdditionalMenuCoroutine.Stop();
        loadAdditionalMenuCoroutine = Run(LoadAdditionalMenuAsync(entry, doFadeIn, fadePauseMenu, doFadeOut, toRunAfterCreation));
        if (PlayerCamera.singleton.Is(out var camera))
        {
            if (doFadeIn) camera.FadeInCamera();
            if (!IsInAdditionalMenu) oldWarningVisibility = camera.GetPlayersOffCamWarningVisibility();
            camera.SetPlayersOffCamWarningVisibility(false);
        }
        IsInAdditionalMenu = true;
    }

    IEnumerator<Wait> LoadAdditionalMenuAsync(AdditionalMenuData entry, bool doFadeIn, bool fadePauseMenu, bool doFadeOut, Action toRunAfterCreation)
    {
        try { AssetBundleCustomManager.PreloadPrefab(entry.assetbundletype, entry.bundleName); }
        catch (Exception error) { TavikDebug.DebugLogError("RANDOM CRASH ISSUE !!! Errror when loading async menu : " + error.Message); }
        if (doFadeIn) yield return Wait.RealSeconds(GlobalGameParam.singleton.loadingFadeTime * FadeWaitFactor);
        ArtSettingManager.TemporaryResetDirectArtsetting();
        if (currentAdditionalMenu != null) currentAdditionalMenu.GiveCameraBack();
        DestroyAdditionalMenu();
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;

        SceneObject template = null;
        for (float left = TemplateTimeout; template == null && left > 0; left -= Clock.UnscaledDelta)
        {
            template = AssetBundleCustomManager.GetPrefab(entry.assetbundletype, entry.bundleName);
            yield return Wait.NextFrame;
        }
        if (template == null)
        {
            TavikDebug.DebugLogError("RANDOM CRASH ISSUE !!! Error when trying to get prefab for " + (entry.menuType == AdditionalMenuType.LevelEnd ? "Adv_LevelEnd" : entry.bundleName));
            Run(EffectiveBackToMainMenu());
            yield break;
        }

        MakeWayForMenu(fadePauseMenu, doFadeOut);
        yield return Wait.NextFrame;
        IsInAdditionalMenu = true;
        currentAdditionalMenuPrefab = Copy(template);
        for (int i = 0; i < FramesBeforeLevelEndMenu && entry.menuType == AdditionalMenuType.LevelEnd; i++) yield return Wait.NextFrame;
        if (doFadeOut && PlayerCamera.singleton != null) PlayerCamera.singleton.FadeOutCamera();
        currentAdditionalMenu = currentAdditionalMenuPrefab.GetBelow<AdditionalMenuUI>();
        toRunAfterCreation?.Invoke();
        if (currentAdditionalMenu != null) currentAdditionalMenu.Init();
    }

    void MakeWayForMenu(bool fadePauseMenu, bool doFadeOut)
    {
        StopPauseMenuFade();
        if (fadePauseMenu) pauseMenuAlpha = 0;          // before its page is switched off, or the page's afterimage would flash up over the map
        menuManager.HideCurrentMenu();
        if (fadePauseMenu)
        {
            if (doFadeOut) HidePauseBackground();
            pauseCollectibleInfo.SetActive(false);
        }
        pausePhotoModeInfo.SetActive(false);
        inputInfoMenu.SetActive(false);
    }

    /// Leads from another menu to the map. If the HUD has no map, leads to the title, because nothing else would end the pause.
    public void BackToMap(bool afterLevel)
    {
        if (HasMenu(AdditionalMenuType.MapSelector))
        {
            EnableAdditionalMenu(AdditionalMenuType.MapSelector, false, false, false, () => PrepareMap(afterLevel));
            return;
        }
        PauseManager.ResumeGame(true);
        LevelLaunch.ReturnToTitle();
    }

    void PrepareMap(bool afterLevel)
    {
        if (currentAdditionalMenu is not AdventureMapSelection map) return;
        map.OpenMenuFrom = afterLevel ? AdventureMapSelection.MenuSource.FinishLevel
            : CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.MainMenu ? AdventureMapSelection.MenuSource.MainMenu : AdventureMapSelection.MenuSource.SkinMenu;
    }

    public void ExitCurrentAdditionalMenu()
    {
        if (currentAdditionalMenu == null) return;
        currentAdditionalMenu.FadeOnExit = false;
        currentAdditionalMenu.Exit();
    }

    /// Removes the menu, a frame after its `Exit`. If players opened it from the pause, the pause fades in again.
    public void DisableAdditionalMenu(bool doFadeOut)
    {
        bool isNextComing = loadAdditionalMenuCoroutine.IsRunning;      // the menu opened another one as it closed
        (canPause, IsInAdditionalMenu) = (!isNextComing, isNextComing);
        pauseMenuAlpha = 0;
        FadePauseMenu(FadeInInGamePauseMenu());
        if (PlayerCamera.singleton.Is(out var camera))
        {
            camera.SetPlayersOffCamWarningVisibility(oldWarningVisibility && !isNextComing);
            if (doFadeOut)
            {
                camera.StopFadeInCamera();
                camera.FadeOutCamera();
            }
        }
        DestroyAdditionalMenu();
    }

    public void EffectiveDestroyAdditionalMenu()
    {
        DestroyAdditionalMenu();
        IsInAdditionalMenu = false;
    }

    void DestroyAdditionalMenu()
    {
        currentAdditionalMenuPrefab.SetActive(false);       // so that it has gone in this very frame
        Destroy(currentAdditionalMenuPrefab);
        (currentAdditionalMenu, currentAdditionalMenuPrefab) = (null, null);
    }
}
