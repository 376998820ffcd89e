using Tavik.Visual;
using static AdditionalMenuData;

/// The garden as a map. The heroes fly from place to place in a nutshell, and players choose the level that they enter.
public partial class AdventureMapSelection : AdditionalMenuUI
{
    /// Where players came from. This decides where they go when they leave the map.
    public enum MenuSource { MainMenu = 0, PauseMenu = 1, UnlockScroll = 2, FinishLevel = 3, SkinMenu = 4, ScrollMenu = 5 }

    public enum MenuMode { SimpleView = 0, HorizontalPanel = 1 }

    /// The name under which other code finds the map's template.
    public const string TemplateName = "Adv_MapSelectorPanelMenu_Mobile";

    static readonly Vector3 farAway = new(-25000, -25000, 0);

    public MenuMode displayMode;
    public WorldInfos[] allWorldInfos = [];
    public SceneObject levelProgressionPrefab;          // a level's badges
    public string selectedLevelParameter = "Selected";
    public Color lockColor = Color.White;               // tints the places that are shut
    public CanvasGroup worldInfos;                      // captions of the selected place
    public LockCameraActivable mapGlobalLockCam;
    public bool mobileDemoEnabled;                      // in a demo, some levels lead to another level than the next one on the map
    [NotStored] public bool everythingIsUnlocked;

    public ScriptMachine fsmRef;                        // runs the scenes on the map, such as the one in which the next level opens
    public string finishLevelFSMEvent = "levelFinish", unlockScrollFSMEvent = "unlockScroll";

    [AudioEvent] public string openMenuSound = "", closeMenuSound = "", openMapDescriptionSound = "", closeMapDescriptionSound = "", launchMapSound = "";
    [AudioEvent] public string unlockLevelSound = "", unlockSubLevelSound = "UI_Menu_Gen_Item2_Unlocked", gameMenuMusic = "Game_Menu_Music";

    // The game doesn't use these: they are for tools that edit maps.
    public Transform mapTransform;
    public SceneObject lockLevelVFXPrefab, changeWorldPlayerHelp;
    [AudioEvent] public string switchMapSound = "";
    public float moveStickTime = 0.5f, mobileScrollDistance, mobileScrollInertiaTime = 1, offsetToHideArrow;

    [NotStored] public int selectedLevel, selectedWorld, selectedSubLevel = -1;
    bool disableUpdate;                                 // players' input is ignored
    bool init, effectiveInitDone;
    bool currentlyLoadingLevel;                         // players are leaving the map
    bool canChangeLevel = true;
    bool needToReinitMainMenuCamera;
    LevelInfos[] allLevels;                             // all places in playing order

    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }
    public string ScrollToUnlockName { get; set; } = "";

    /// Whether the level after the one just won was open already.
    public bool LastLevelAlreadyUnlock { get; private set; }

    LevelInfos Selected => allWorldInfos[selectedWorld].allLevelsInfos[selectedLevel];
    LevelInfos[] AllLevels => allLevels ??= [.. allWorldInfos.SelectMany(static world => world.allLevelsInfos)];

    static GlobalGameParam Tuning => GlobalGameParam.singleton;
    static SavedData Save => SaveManager.GetSavedData();
    static PlayerUI Hud => PlayerUI.Current;
    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;
    static Transform CameraHolder => PlayerCamera.singleton.Is(out var camera) ? camera.toolAndCineOffsetHandler : null;

    public override void Init()
    {
        Transform.Position = farAway;
        base.Init();
        UpdateLevelInfo();
        ShowLocks();
        if (PlayerCamera.singleton.Is(out var camera))
        {
            if (mapGlobalLockCam != null) camera.SetPosition(mapGlobalLockCam.target.Position);
            camera.DisableCameraComp();                     // it would draw the whole map, and the map's own camera would draw over it
        }
        MakeCursor();
        ChooseFirstSelection();
        UpdateTotals();
        if (Selected.subLevelSet != null && selectedSubLevel >= 0 && selectedSubLevel < Selected.subLevelSet.subLevels.Count - 1) OpenSubLevelMenu(Selected.subLevelSet, OpenMenuFrom);
        SelectLevel(selectedWorld, selectedLevel, force: true, noSound: true);
        if (CameraHolder != null) CameraHolder.LocalPosition = new(targetOffset, CameraHolder.LocalPosition.Y, 0);
        SwitchCameraSway(false);
        DisableButton();
        if (OpenMenuFrom == MenuSource.PauseMenu && Hud != null) Hud.HidePauseBackground();
        FadeFromBlack();
        if (CameraHolder != null) mobileCameraTarget = CameraHolder.LocalPosition.Flat();
        UpdateNotifications();
        Run(EffectiveInitMenu());
        init = true;
    }

    // Selects the level in which the map was opened. If it wasn't opened in a level, selects the place that was selected last,
    // or else the farthest open level.
    void ChooseFirstSelection()
    {
        (selectedWorld, selectedLevel) = Hud != null && HasLevel(Hud.lastSelectedWorldInMenu, Hud.lastSelectedLevelInMenu) ? (Hud.lastSelectedWorldInMenu, Hud.lastSelectedLevelInMenu) : FarthestOpen;
        Selection.Select(Selected.holder);
        if (OpenMenuFrom != MenuSource.FinishLevel && Hud != null && Hud.lastSelectedSubLevelInMenu >= 0 && Selected.subLevelSet != null)
        {
            int part = Hud.lastSelectedSubLevelInMenu;
            OpenSubLevelMenu(Selected.subLevelSet, MenuSource.MainMenu);
            subLevelContainer.SelectSubLevel(part);
        }
        selectionCursor.SetActive(false);
        if (OpenMenuFrom is MenuSource.MainMenu or MenuSource.UnlockScroll or MenuSource.SkinMenu or MenuSource.ScrollMenu) return;
        InitCurrentLevel();
        if (OpenMenuFrom != MenuSource.FinishLevel) return;
        canChangeLevel = false;
        if (Adventure == null || Adventure.NextMapDestination is not { } next || !LevelExists(next)) return;
        LastLevelAlreadyUnlock = Save.savedCheckPointValues.IsActivated(next);
        SaveManager.SaveCheckPoint(next, true);
    }

    (int world, int level) FarthestOpen
    {
        get
        {
            int world = Math.Max(0, Array.FindLastIndex(allWorldInfos, static each => Array.Exists(each.allLevelsInfos, static level => level.Unlocked)));
            return (world, Math.Max(0, Array.FindLastIndex(allWorldInfos[world].allLevelsInfos, static level => level.Unlocked)));
        }
    }

    bool HasLevel(int world, int level) => (uint)world < allWorldInfos.Length && (uint)level < allWorldInfos[world].allLevelsInfos.Length;

    void InitCurrentLevel()
    {
        (selectedWorld, selectedLevel, selectedSubLevel) = (0, 0, -1);
        string scene = Scenes.Active.Name;
        for (int world = 0; world < allWorldInfos.Length; world++)
        {
            var levels = allWorldInfos[world].allLevelsInfos;
            int level = Array.FindIndex(levels, each => each.Owns(scene));
            if (level >= 0) (selectedWorld, selectedLevel, selectedSubLevel) = (world, level, levels[level].PartIndex(scene));
        }
    }

    public override void Exit()
    {
        base.Exit();
        SwitchCameraSway(true);
        if (needToReinitMainMenuCamera && Hud != null && Hud.MainMenuReference != null) Hud.MainMenuReference.ReinitCamera();
    }

    static void SwitchCameraSway(bool on)
    {
        if (ArtSettingManager.BrownianMotionReference.Is(out var noise)) noise.Enabled = on;
    }

    static void FadeFromBlack()
    {
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        camera.StopFadeInCamera();
        camera.FadeOutCamera();
    }

    /// Whether the level is built yet.
    static bool LevelExists(Destination start) => start is not null && Scenes.Exists(start.scene);

    /// Whether the HUD has such a menu.
    static bool HasMenu(AdditionalMenuType type) => Hud != null && Hud.HasMenu(type);
}
