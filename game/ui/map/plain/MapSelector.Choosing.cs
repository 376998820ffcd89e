// The worlds and levels, and what changes when players select another one.
public partial class MapSelector
{
    public class WorldInfos
    {
        public string Name = "";
        public int index;
        public Button button;
        public SceneObject holder;              // the object that players select
        public SceneObject toEnableOnSelect, toDisableOnSelect;
        public LockCameraActivable worldLockCam;
        public SceneObject allLevelsHolder;
        public LevelInfos[] allLevelsInfos = [];
    }

    public class LevelInfos
    {
        public string Name = "";
        public int index;
        public SceneObject graphic;             // hidden while the level is shut
        public Transform iconPosition;
        [I2Term] public string displayedName = "";
        public Image levelIcon;
        public Button button;
        public SceneObject holder, toEnableOnSelect, toDisableOnSelect;
        public Destination destination = new();
        public bool loadPlayerChooser;          // despite its name, changes to `gameMode` instead of starting the level
        public GlobalGameplayManager.GameMode gameMode;
        public LockCameraActivable levelLockCam;

        public bool IsSelectable() => SaveManager.GetSavedData().savedCheckPointValues.IsActivated(destination);
    }

    public bool SelectWorld(int index, float camSpeedRatio, bool force)
    {
        levelInfoUI.SetActive(false);
        if ((uint)index >= allWorldInfos.Length || index == currentWorldInfoIndex && !force) return false;
        Release(World.worldLockCam);
        Release(Level?.levelLockCam);
        if (index != currentWorldInfoIndex) Mark(World.toEnableOnSelect, World.toDisableOnSelect, false);
        currentWorldInfoIndex = index;
        LookAt(World.worldLockCam, camSpeedRatio);
        Mark(World.toEnableOnSelect, World.toDisableOnSelect, true);
        iconSelector.SetActive(false);
        return true;
    }

    public void SelectWorld(SceneObject selected) => SelectWorld(Array.FindIndex(allWorldInfos, world => world.holder == selected), 1, false);

    public bool SelectLevel(int indexLevel, float camSpeedRatio, bool force)
    {
        if ((uint)indexLevel >= World.allLevelsInfos.Length || indexLevel == currentLevelInfoIndex && !force) return false;
        Release(World.worldLockCam);
        Release(Level?.levelLockCam);
        if (indexLevel != currentLevelInfoIndex) Mark(Level?.toEnableOnSelect, Level?.toDisableOnSelect, false);
        currentLevelInfoIndex = indexLevel;
        LookAt(Level.levelLockCam, camSpeedRatio);
        Mark(Level.toEnableOnSelect, Level.toDisableOnSelect, true);
        if (iconSelector != null)
        {
            iconSelector.Active = true;
            iconSelector.Transform.Position = Level.iconPosition.Position - Vector3.UnitZ;
        }
        Describe(Level);
        return true;
    }

    public void SelectLevel(SceneObject selected) => SelectLevel(Array.FindIndex(World.allLevelsInfos, level => level.holder == selected), 1, false);

    static void Release(LockCameraActivable view)
    {
        if (view != null) view.Deactivate();
    }

    static void LookAt(LockCameraActivable view, float speed)
    {
        if (view == null) return;
        view.SpeedMultiplier = speed;
        view.Activate();
    }

    static void Mark(SceneObject whileSelected, SceneObject otherwise, bool isSelected)
    {
        whileSelected.SetActive(isSelected);
        otherwise.SetActive(!isSelected);
    }

    void Describe(LevelInfos level)
    {
        if (levelInfoUI != null)
        {
            levelInfoUI.Active = true;
            levelName.text = GetLocalized(level.displayedName, level.destination.scene);
            levelIcon.sprite = level.levelIcon.sprite;
        }
        if (coinsCollectiblesCount == null || scrollCollectiblesCount == null || !AdventureMapSelection.GetLevelDescriptor(level.destination).Is(out var known)) return;
        var found = SaveManager.GetSavedData().CollectibleSaveData;
        coinsCollectiblesCount.text = $"{found.GetMapCoinCollectibleTotalValue(known.levelName):000} / {known.collectibleCoinCount}";
        int scrolls = found.GetMapCollectibleCount(known.levelName, CollectibleData.CollectibleType.Scroll, known.collectibleScrollCount);
        scrollCollectiblesCount.text = $"{scrolls} / {known.collectibleScrollCount}";
    }

    public string GetLocalized(string name, string defaultValue) => Languages.TryTranslate(name, out string text) ? text : defaultValue;

    // ---- clicks

    /// Bound to the buttons of the worlds.
    public void SelectWorldFromClick(int index)
    {
        if (timeSinceStart < MINIMUM_TIME || menuDisable || inWorldLevelTransition > 0 || allWorldInfos[index].allLevelsInfos is not [var first, ..] || !first.IsSelectable()) return;
        Release(World.worldLockCam);
        currentWorldInfoIndex = index;
        Switch(ChooseMode.Level);
        ActivateAllWorldButton(false);
        ActivateCurrentLevelButton(true);
        EnableCurrentWorldLevels();
        SelectLevel(0, 1, true);
        Selection.Select(Level.holder);
    }

    /// Bound to the buttons of the levels.
    public void LoadLevel(int index)
    {
        if (currentlyLoadingLevel || inWorldLevelTransition > 0) return;
        currentLevelInfoIndex = index;
        PauseManager.ResumeGame(true);
        LoadLevel();
        fadeOnExit = false;
        Exit();
    }

    public void LoadLevel()
    {
        levelInfoUI.SetActive(false);
        if (uiButton != null) menuGameObject = uiButton;
        currentlyLoadingLevel = true;
        if (!Level.loadPlayerChooser) LevelLaunch.Start(Level.destination);
        else
        {
            if (PlayerCamera.singleton.Is(out var camera)) camera.FadeOutThenInCamera(false);
            GlobalGameplayManager.singleton.ChangeGameMode(Level.gameMode, false);
        }
    }
}
