// At fairs and on consoles, this menu can offer a few single levels instead of the adventure.
public partial class GameModeMenu
{
    public enum DisplayType { OnFirstMenu = 0, AdventureSubMenu = 1 }

    /// A button that leads to a level.
    public class MapToLoad
    {
        public string ButtonText = "";
        public Destination destination = new();
    }

    public bool DemoMode, alwaysDemo;           // on consoles, the title offers single levels instead of the adventure; with `alwaysDemo`, on any machine
    public DisplayType displayType = DisplayType.AdventureSubMenu;
    public Platform platform;
    public Button AdventureDemoButton;
    public Button[] MapSelectionButtons = [];
    public MapToLoad[] XboxOneMaps = [], SwitchMaps = [];
    public SceneObject mapSelectionMenu;        // a page with the buttons of a demo
    public SceneObject loadLevelButtonPrefab;
    public SceneObject loadSceneComp;

    LoadSceneActivable loadSceneAct;

    static GlobalSettingsInfo Settings => GlobalSettingsInfo.singleton;
    static bool IsDemoMode => Settings != null && Settings.demoMode;

    bool ShowsMapButtons => platform is Platform.XboxOne or Platform.Switch || alwaysDemo;

    MapToLoad[] Maps => platform switch
    {
        Platform.WindowsDesktop or Platform.XboxOne => XboxOneMaps,
        Platform.Switch => SwitchMaps,
        _ => null,
    };

    // At a fair, every visitor starts with a new game.
    void PrepareDemo()
    {
        if (!IsDemoMode) return;
        TavikDebug.LogUIError("Start demo mode : ");
        if (Settings.demoFirstLevel is { } levels)
        {
            TavikDebug.LogUIError("demo levels : " + levels.Count);
            foreach (var (i, level) in levels.Index()) AddDemoButton(i, level);
        }
        PutDemoInPlaceOfAdventure();
        SaveManager.StartNewGame();
    }

    void AddDemoButton(int index, LevelButton level)
    {
        var button = Copy(loadLevelButtonPrefab, mapSelectionMenu.Transform);
        button.Transform.SiblingIndex = index;
        (button.Get<LoadLevelButton>().toLoad, button.Get<LoadLevelButton>().menuToDisable) = (level.levelToLoad, Object);
        var label = button.GetBelow<Text>(true);
        if (level.useTerm) label.Object.GetOrAdd<LocalizedText>().Term = level.displayName;
        else label.text = level.displayName;
    }

    void PutDemoInPlaceOfAdventure()
    {
        AdventureDemoButton.Object.Active = true;
        AdventureButton.Object.Active = false;
        LinkButtons(AdventureButton.up, AdventureDemoButton);
        LinkButtons(AdventureDemoButton, AdventureButton.down);
    }

    // Lets the stick go from one button down to the next, and back up.
    static void LinkButtons(Selectable above, Selectable below)
    {
        if (above != null) above.down = below;
        if (below != null) below.up = above;
    }

    void StartDemo()
    {
        TavikDebug.LogUI("mode demo on, loading : " + Settings.demoFirstLevel?.Count);
        if (Settings.demoFirstLevel is [var first, ..]) CustomSceneManager.StartLoadingScene(first.levelToLoad, true);
    }

    public void GoToConventionMapSelection() => Hud.SelectMenu(mapSelectionMenu);

    // ---- consoles

    public void InitMenu()
    {
        platform = App.Platform;
        if (loadSceneComp != null) loadSceneAct = loadSceneComp.Get<LoadSceneActivable>();
        if (AdventureDemoButton != null) AdventureDemoButton.Object.Active = false;
        if (!ShowsMapButtons) return;
        if (displayType == DisplayType.AdventureSubMenu) PutDemoInPlaceOfAdventure();
        else PutMapsInPlaceOfAdventure();
        LabelMapButtons();
        loadSceneAct.type = LoadType.MapFromMainMenu;
    }

    void PutMapsInPlaceOfAdventure()
    {
        AdventureButton.Object.Active = false;
        var above = AdventureButton.up;
        foreach (var (i, button) in MapSelectionButtons.Index())
        {
            button.Transform.SetParent(Transform);
            button.Transform.SiblingIndex = i;
            LinkButtons(above, button);
            above = button;
        }
        LinkButtons(above, AdventureButton.down);
    }

    void LabelMapButtons()
    {
        if (Maps is not { } maps) return;
        for (int i = 0; i < MapSelectionButtons.Length && i < maps.Length; i++) MapSelectionButtons[i].GetBelow<Text>(true).text = maps[i].ButtonText;
    }

    /// Chooses the level to load. `index` is the number of its button in `MapSelectionButtons`.
    public void SetUpMapToLoad(int index)
    {
        if (Maps is { } maps) loadSceneAct.checkPointToLoad = maps[index].destination;
    }
}
