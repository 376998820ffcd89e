/// A simple map: players first choose a world and then one of its levels, and the camera flies to whatever they select.
public partial class MapSelector : AdditionalMenuUI
{
    public enum MenuSource { MainMenu = 0, PauseMenu = 1 }
    public enum ChooseMode { World = 0, Level = 1 }

    const float MINIMUM_TIME = 1.5f;                            // real seconds before any input counts
    const float ButtonDelayFactor = 3, LeaveDelayFactor = 2;    // multiples of the loading fade

    public WorldInfos[] allWorldInfos = [];
    public SceneObject allWorldHolder;
    public SceneObject iconSelector;                // marks the selected level
    public float transitionTimeLevelToWorld = 1;    // real seconds without input when changing between worlds and levels
    public SceneObject levelInfoUI;
    public Text levelName, coinsCollectiblesCount, scrollCollectiblesCount;
    public Image levelIcon;
    public SceneObject uiButton;                // appears a while after the menu opens, and fades when it closes

    int currentWorldInfoIndex, currentLevelInfoIndex;
    ChooseMode currentChooseMode;
    bool currentlyLoadingLevel, menuDisable, init;
    float inWorldLevelTransition, timeSinceStart;

    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    WorldInfos World => allWorldInfos[currentWorldInfoIndex];
    LevelInfos Level => currentLevelInfoIndex < World.allLevelsInfos.Length ? World.allLevelsInfos[currentLevelInfoIndex] : null;
    bool IsChoosingWorld => currentChooseMode == ChooseMode.World;

    public override void OnStart()
    {
        DesactivateNotUnlockedLevels();
        DisableAllWorldsLevels();
        if (ScenesLoader.singleton == null && !init) Init(null);
    }

    public override void OnEnabled()
    {
        if (uiButton != null) TavikUtility.RunAfterWithCoroutine(this, () => uiButton.SetActive(true), Tuning.loadingFadeTime * ButtonDelayFactor, unscaled: true);
    }

    public override void Init()
    {
        base.Init();
        Init(null);
    }

    public void Init(object param)
    {
        if (init) ReInit();
        Selection.Select(allWorldInfos[0].holder);
        ActivateAllWorldButton(true);
        ActivateAllLevelButton(false);
        if (allWorldInfos[0].worldLockCam.Is(out var view) && PlayerCamera.singleton.Is(out var camera)) camera.SetPosition(view.target.Position);
        SelectWorld(0, 1, true);
        init = true;
    }

    public void ReInit()
    {
        currentlyLoadingLevel = false;
        DesactivateNotUnlockedLevels();
        DisableAllWorldsLevels();
        if (IsChoosingWorld) return;
        Switch(ChooseMode.World);
        DisableAllWorldsLevels();
    }

    void Switch(ChooseMode mode) => (currentChooseMode, currentLevelInfoIndex, inWorldLevelTransition) = (mode, 0, transitionTimeLevelToWorld);

    // ---- which buttons work

    public void DesactivateNotUnlockedLevels()
    {
        foreach (var level in allWorldInfos.SelectMany(static world => world.allLevelsInfos))
        {
            if (level.IsSelectable()) continue;
            level.graphic.SetActive(false);
            level.button.Enabled = false;
        }
    }

    public void DisableAllWorldsLevels()
    {
        foreach (var world in allWorldInfos) world.allLevelsHolder.SetActive(false);
    }

    public void ActivateAllWorldButton(bool activate)
    {
        foreach (var world in allWorldInfos) world.button.Enabled = activate;
    }

    public void ActivateAllLevelButton(bool activate)
    {
        foreach (var world in allWorldInfos) Activate(world, activate);
    }

    public void ActivateCurrentLevelButton(bool activate) => Activate(World, activate);

    static void Activate(WorldInfos world, bool activate)
    {
        foreach (var level in world.allLevelsInfos) level.button.Enabled = activate && level.IsSelectable();
    }

    public void EnableCurrentWorldLevels()
    {
        DisableAllWorldsLevels();
        World.allLevelsHolder.SetActive(true);
    }

    // ---- each frame

    public override void OnFrame()
    {
        if (currentlyLoadingLevel || menuDisable || !init || Modal.Top != null) return;
        timeSinceStart += Clock.UnscaledDelta;
        if (timeSinceStart < MINIMUM_TIME) return;
        if (inWorldLevelTransition > 0)
        {
            inWorldLevelTransition -= Clock.UnscaledDelta;
            return;
        }
        if (Input.AnyPressed(ActionId.MenuCancel))
        {
            Input.ConsumePresses();
            GoBack();
        }
        else FollowSelection();
    }

    /// Goes back from the levels to the worlds, and from there out of the menu.
    public void GoBack()
    {
        if (currentlyLoadingLevel || menuDisable) return;
        if (IsChoosingWorld) Leave();
        else BackToWorlds();
    }

    void BackToWorlds()
    {
        Release(Level?.levelLockCam);
        Switch(ChooseMode.World);
        ActivateAllWorldButton(true);
        ActivateAllLevelButton(false);
        DisableAllWorldsLevels();
        SelectWorld(currentWorldInfoIndex, 1, true);
        Selection.Select(World.holder);
    }

    void Leave()
    {
        currentlyLoadingLevel = menuDisable = true;
        if (uiButton != null) menuGameObject = uiButton;
        Run(BackToPreviousMenu());
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
    }

    void FollowSelection()
    {
        var selected = Selection.Current;
        if (selected == null || !selected.Get<Button>().Is(out var button) || !button.Enabled) Selection.Select(IsChoosingWorld ? World.holder : Level?.holder);
        else if (IsChoosingWorld) SelectWorld(selected);
        else SelectLevel(selected);
    }

    // ---- leaving

    IEnumerator<Wait> BackToPreviousMenu()
    {
        if (menuGameObject != null) menuFadeOutCoroutine = Run(FadeOutMenu());
        yield return Wait.RealSeconds(Tuning.loadingFadeTime * LeaveDelayFactor);
        Exit();
        if (OpenMenuFrom == MenuSource.MainMenu) EffectiveBackToMainMenu();
        else EffectiveBackToPauseMenu();
    }

    public void EffectiveBackToMainMenu()
    {
        Release(World.worldLockCam);
        if (MainMenuReference == null || !MainMenuReference.Get<GameModeMenu>().Is(out var title)) return;
        title.BackFromMapSelection();
        EventManager.SendMessage(CustomMessage.CameraInit);
    }

    public void EffectiveBackToPauseMenu()
    {
        Release(World.worldLockCam);
        PauseManager.ResumeGame(true);
        if (PlayerUI.Current.Is(out var hud)) hud.EffectivePausePlayerUI(false, false);
    }
}
