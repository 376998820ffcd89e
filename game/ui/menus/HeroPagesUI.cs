using Tavik.Visual;

/// Heroes in a row, and a page for each with four things to learn or to wear. It runs on real time, as the game is paused.
public abstract partial class HeroPagesUI : AdditionalMenuUI
{
    public enum MenuSource { MainMenu = 0, PauseMenu = 1, FirstUnlock = 2, LevelSelector = 3 }
    public enum SelectionState { Character = 0, Skins = 1, FirstUnlock = 2 }

    const float BlackScreenTime = 0.1f;     // real seconds until the black screen clears
    const float CameraReturnTime = 1;       // seconds in which the camera undoes what the level's triggers changed

    protected static readonly Vector3 farAway = new(-100000, -100000, 0);

    /// One hero of the row.
    public class CharacterDataInfo
    {
        public Button button;                               // for pointers; stick and keys move the cursor
        public Transform slotPosition, selectionIconPos;    // where the hero stands, and where the cursor lies
        // Overridden in content/menus/packets/.
        public float normalScaleFactor = 1, cartoonScaleFactor = 1;
        public Vector2 cartoonBaseOffset;

        public SceneObject characterPrefab { get; set; }
    }

    public SceneObject menuRef;                     // holds the whole menu; the HUD shows it like one of its own pages
    public CharacterDataInfo[] characterData = [];  // one for each hero
    public Text coinCollectibleText;                // keys or coins left to spend
    public Animator coinInfoAnimator;
    public string noCoinAnimatorParam = "NoKey";
    public SceneObject PlayerHelphSelect;       // says what the confirm button does, unless the buy button says it
    public LocalizedText selectLabelLocalize;   // the words in `PlayerHelphSelect`
    [I2Term] public string selectLocaTerm = "";
    public SceneObject cancelButton;
    public SceneObject quitMenuButton;      // shown while players choose a hero

    [AudioEvent] public string enterCharacterSkin = "Menu_PVP_PC_Enter", exitCharacterSkin = "Menu_PVP_PC_Exit", switchSkinSound = "Menu_PVP_Switch_PC";
    [AudioEvent] public string confirmFirstSkin = "Menu_PVP_Butt_Valid_PC", enoughtMoneySound = "Menu_PVP_Butt_Valid_PC", notEnoughtMoneySound = "";
    [AudioEvent] public string validationSound = "Menu_PVP_Butt_Valid_PC", unlockNewSkinSound = "";

    [NotStored] public SelectionState currentSelectionState;
    [NotStored] public int selectedCharacter; // the hero under the cursor, or whose page is open

    protected bool isInit;
    protected bool menuDisable;             // the menu is closing, or a question is open
    protected bool needToPlaySound = true;  // off while the menu selects something by itself

    /// The code that opens the menu sets both of these before `Init`.
    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }

    protected static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    /// Keys or coins left to spend.
    protected abstract int Purse { get; }

    /// Whether to explain the menu, which happens only once. Calling this also removes the "new" mark from the menu's button on the map.
    protected abstract bool IsFirstVisit();

    public override void Init()
    {
        Transform.Position = farAway;
        base.Init();
        MenuManager.preventButtonSelection = true;
        page.Active = false;
        RememberColumnPlaces();
        HoldCamera();
        PlayerUI.GetPlayerUI().SelectMenu(menuRef);
        SpawnPrevisualizationCharacters();
        UpdateCollectibleInfoText();
        UpdateCharacterCursorPosition();
        RefreshRow();
        isInit = true;
        if (IsFirstVisit()) ShowFirstUnlockPanel();
        else firstSkinUnlock.SetActive(false);
        TavikUtility.RunAfterWithCoroutine(this, EffectiveDoFadeOut, BlackScreenTime, unscaled: true);
    }

    void HoldCamera()
    {
        ArtSettingManager.SetAnimateShadowUnscaledTimeUse(true);
        if (OpenMenuFrom != MenuSource.PauseMenu && CinematicManager.CameraSwitching.Is(out var switching)) switching.ResetChangesFromTrigger(CameraReturnTime);    // after a pause, play goes on with the same view
        if (PlayerCamera.singleton.Is(out var camera)) (camera.UpdateWhenGameInPause, camera.EnabledMovementBehavior) = (true, false);      // `Exit` lets it follow the heroes again
    }

    public void EffectiveDoFadeOut()
    {
        if (OpenMenuFrom == MenuSource.PauseMenu) PlayerUI.GetPlayerUI().HidePauseBackground();
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        camera.StopFadeInCamera();
        camera.FadeOutCamera();
    }

    public void UpdateCollectibleInfoText() => coinCollectibleText.text = Purse.ToString();

    protected void ShowTooExpensive()
    {
        coinInfoAnimator.SetTrigger(noCoinAnimatorParam);
        Audio.Fire(notEnoughtMoneySound, Object);
    }

    public override void Exit()
    {
        ArtSettingManager.SetAnimateShadowUnscaledTimeUse(false);
        PlayerNetSpawner.UpdateHardwareWithSavedSkin();
        foreach (var figure in Scenes.FindAll<SkinChanger>())           // the heroes on the title screen
            if (figure.autoAssignColorWhenEnable) figure.AutoAssignSkinAndColor();
        if (PlayerCamera.singleton.Is(out var camera)) camera.UpdateWhenGameInPause = false;
        base.Exit();
    }
}
