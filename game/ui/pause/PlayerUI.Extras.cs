using static AdditionalMenuData;

// Where else the pause leads: the options, the extras, and the menus that fill the screen.
public partial class PlayerUI
{
    [AudioEvent] const string UI_PhotoMode_Enter = "UI_Menu_Photo_Enter";

    public PhotoMode photoMode;
    public UserAgreementOption userAgreementOption;
    [NotStored] public bool isInPhotoMode;

    bool wasShownBeforePhoto;

    bool CanOpenMenu => !IsInAdditionalMenu && currentAdditionalMenuPrefab == null && canPause;

    public void OptionsButtonDone()
    {
        if (TryClosePauseForReload() || !canPause) return;
        inputInfoMenu.SetActive(false);
        pauseCollectibleInfo.SetActive(false);
        pausePhotoModeInfo.SetActive(false);
        SelectMenu(optionMenu);
    }

    public void ExtrasButtonDone()
    {
        if (!IsReloadDue && canPause) ShowPausePage(extraPauseMenu);
    }

    public void LanternsButtonDone()
    {
        if (IsReloadDue || !canPause) return;
        ShowPausePage(lanternsMenu);
        pauseCollectibleInfo.SetActive(false);          // it describes the current level, not the one that players choose here
    }

    /// Shows the bonuses. They need the space of the strip with the level's progress, so that strip is hidden.
    public void BonusesButtonDone()
    {
        ShowPausePage(bonusesMenu);
        pauseCollectibleInfo.SetActive(false);
    }

    public void ExitButtonDown() => App.Quit();
    public void ResetSavesButton() => SaveManager.ResetNormalSaves();

    public void LevelSelectorButtonDone()
    {
        MobileSpecialInputHandler.NeedToResetActivableButton();
        SetQuestionOpen(false);
        OpenMenu(AdditionalMenuType.MapSelector, clearsScreen: false, InitMapSelectorWhenLoaded);
    }

    public void SkinSelectorDone() => OpenMenu(AdditionalMenuType.SkinSelector, clearsScreen: false, InitSkinSelectorWhenLoaded);
    public void ScrollCollectionDone() => OpenMenu(AdditionalMenuType.ScrollViewer, clearsScreen: true, InitScrollCollectionWhenLoaded);
    public void MoveListButtonDone() => OpenMenu(AdditionalMenuType.MoveList, clearsScreen: true, null);
    public void MusicModeListButtonDone() => OpenMenu(AdditionalMenuType.Musician, clearsScreen: true, null);

    // If the new menu can't open, the pause menu stays.
    void OpenMenu(AdditionalMenuType type, bool clearsScreen, Action whenLoaded)
    {
        if (!CanOpenMenu) return;
        EnableAdditionalMenu(type, doFadeIn: true, doFadeOut: clearsScreen, fadePauseMenu: true, whenLoaded);
        if (!IsInAdditionalMenu) return;
        HideUI(null);
        FadePauseMenu(FadeOutInGamePauseMenu());
    }

    public void InitMapSelectorWhenLoaded()
    {
        if (currentAdditionalMenu is AdventureMapSelection map) map.OpenMenuFrom = AdventureMapSelection.MenuSource.PauseMenu;
        pauseMenuAlpha = 1;
    }

    public void InitSkinSelectorWhenLoaded()
    {
        if (currentAdditionalMenu is SkinSelectorUI skins) skins.OpenMenuFrom = SkinSelectorUI.MenuSource.PauseMenu;
    }

    public void InitScrollCollectionWhenLoaded()
    {
        if (currentAdditionalMenu is ScrollViewerUI viewer) viewer.OpenMenuFrom = ScrollViewerUI.MenuSource.PauseMenu;
    }

    public bool PhotoModeAvailable() => IsAdventure;

    /// Opens photo mode. The game stays paused, and the HUD doesn't show in the photo.
    public void PhotoModeDone()
    {
        if (!CanOpenMenu) return;
        Input.ConsumePresses();
        HidePauseBackground();
        pauseCollectibleInfo.SetActive(false);
        IsInAdditionalMenu = true;
        if (PlayerCamera.singleton.Is(out var camera))
        {
            oldWarningVisibility = camera.GetPlayersOffCamWarningVisibility();
            camera.SetPlayersOffCamWarningVisibility(false);
        }
        menuManager.HideCurrentMenu();
        inputInfoMenu.SetActive(false);
        wasShownBeforePhoto = interfaceGO.Active;
        HideUI(null);
        photoMode.Object.Active = true;
        isInPhotoMode = true;
        Audio.Fire(UI_PhotoMode_Enter);
    }

    public void ExitPhotoMode()
    {
        if (!isInPhotoMode) return;
        isInPhotoMode = false;
        canPause = true;
        if (PlayerCamera.singleton.Is(out var camera)) camera.SetPlayersOffCamWarningVisibility(oldWarningVisibility);
        photoMode.Object.Active = false;
        ShowInterface(wasShownBeforePhoto);
        pauseBackground.SetActive(true);
        IsInAdditionalMenu = false;
        ShowPausePage(pauseMenu);
        pauseMenuAlpha = 0;
        FadePauseMenu(FadeInInGamePauseMenu());
    }
}
