/// The options screen. Leaving it applies and saves all that was changed, and leads back to where it was opened.
public class OptionTypeSelectionMenu : Behaviour
{
    public OptionSettingsMenu settingsMenu;
    public OptionPCControlsMenu controlsMenu;
    public SceneObject movesSheet;                              // beside the settings, with a button to the controls page
    public SceneObject customizableTouchMenu;
    public CustomizableTouchManager customizableTouchManager;
    public SceneObject backButton, userTermButton, privacyPolicyButton;
    public Image backgroundImage;
    public Color pauseBackgroundColor, mainMenuBackgroundColor;

    bool inCustomizableMenu;

    bool IsInControls => controlsMenu != null && controlsMenu.Object.Active;

    static bool IsInMap => CustomSceneManager.CurrentMapType != CustomSceneManager.MapType.MainMenu;

    public override void OnWake()
    {
        if (customizableTouchManager != null) customizableTouchManager.onExitCustimizeMenu += BackFromCustomizableTouchMenu;
    }

    public override void OnEnabled()
    {
        if (PlayerUI.Current != null) PlayerUI.Current.OverrideOnCancelInMenu += CancelButtonPressed;
        App.Quitting += ApplyChanges;
        if (backgroundImage != null) backgroundImage.color = IsInMap ? pauseBackgroundColor : mainMenuBackgroundColor;
    }

    public override void OnDisabled()
    {
        App.Quitting -= ApplyChanges;
        if (PlayerUI.Current != null) PlayerUI.Current.OverrideOnCancelInMenu -= CancelButtonPressed;
    }

    // Called when the game quits, because players may close the game's window while this page is open.
    void ApplyChanges()
    {
        settingsMenu.ApplyModification();
        if (IsInControls) controlsMenu.ApplyModification();
    }

    // Reads the cancel button itself, because the HUD ignores it while the map is open, and players can open this page from the map too.
    public override void OnFrame()
    {
        if (!MenuInput.IsOn || !Input.AnyPressed(ActionId.MenuCancel) || Modal.Top != null) return;
        Input.ConsumePresses();
        CancelButtonPressed();
    }

    public void CancelButtonPressed()
    {
        if (inCustomizableMenu) customizableTouchManager.ApplyModification();
        else if (IsInControls)
        {
            if (!controlsMenu.CanCancel) return;
            LeaveControls();
        }
        else if (!settingsMenu.CanCancel) return;
        else
        {
            settingsMenu.ApplyModification();
            GoBack(PlayerUI.GetPlayerUI());
        }
        Audio.Fire(GlobalGameParam.singleton.menu_cancelLightSoundEvent);
    }

    static void GoBack(PlayerUI hud)
    {
        if (PlayerUI.IsInAdditionalMenu)
        {
            hud.menuManager.HideCurrentMenu();
            if (PlayerUI.GetCurrentAdditionalMenu is AdventureMapSelection map) map.BackFromOptions();
        }
        else if (IsInMap) hud.ShowPausePage(hud.pauseMenu);
        else
        {
            hud.menuManager.ShowLastMenu();
            PauseManager.ResumeGame(true);
            if (hud.MainMenuReference.Is(out var title)) title.BackFromOption();
        }
    }

    public void OpenControlsMenu()
    {
        settingsMenu.ApplyModification();
        ShowControls(true);
        controlsMenu.SelectFirstItem();
    }

    void LeaveControls()
    {
        controlsMenu.ApplyModification();
        ShowControls(false);
        Selection.Reselect(movesSheet.GetBelow<Button>().Object);               // the button that leads to the controls
    }

    void ShowControls(bool shown)
    {
        controlsMenu.Object.SetActive(shown);
        new[] { settingsMenu.Object, movesSheet }.SetActive(!shown);
    }

    public void OpenCustomizableTouchMenu()
    {
        if (IsInControls) LeaveControls();
        else settingsMenu.ApplyModification();
        ShowTouchEditor(true);
    }

    public void BackFromCustomizableTouchMenu() => ShowTouchEditor(false);

    void ShowTouchEditor(bool shown)
    {
        inCustomizableMenu = shown;
        customizableTouchMenu.SetActive(shown);
        new[] { settingsMenu.Object, movesSheet, backButton, userTermButton, privacyPolicyButton }.SetActive(!shown);
        if (!shown) settingsMenu.SelectFirstItem();
    }
}
