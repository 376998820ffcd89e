/// A plain list of all levels: always open at the title.
// later: the real menus take its place.
public class LevelList : Behaviour
{
    public LoadMenu title;
    public Sprite playIcon, optionsIcon, quitIcon;

    PlayerUI Hud => GetAbove<PlayerUI>();
    static bool IsAway => ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp || PlayVideoWhenIdle.IsAnyOnStage;

    bool isWritten;

    public override void OnFrame()
    {
        if (IsAway || !PlayerUI.IsAtTitle)
        {
            isWritten = false;
            return;
        }
        if (Hud.IsOptionsShown()) isWritten = false;          // they may change the language
        else if (!isWritten) Write();
        if (PlayerUI.IsInAdditionalMenu || Modal.Top != null) return;
        if (Hud.menuManager.currentMenu == null) Hud.SelectMenu(title.Object);
        else if (title.Object.Active && Input.AnyPressed(ActionId.Start) && Selection.Current.Is(out var selected) && selected.Get<Button>().Is(out var button)) button.Click();
    }

    void Write()
    {
        isWritten = true;
        var entries = new Dictionary<string, (Sprite icon, Action act)>();
        foreach (var level in GlobalParam.LevelDescriptorList.levels)
            if (level.descriptor.levelType == LevelType.Level && level.name != NewGame.Table)
                Add(level.descriptor.inGameLevelName, playIcon, () => Enter(level.name));
        if (Scenes.FindFirst<LoadVideoAndPlayIfNeeded>().Is(out var opening)) Add("Videos/Opening", playIcon, opening.WaitForLoadedThenDisplayThenComeBack);
        Add("Pause/Options", optionsIcon, () => Hud.SelectMenu(Hud.optionMenu));
        Add("UI_MENU/Quit", quitIcon, Hud.Get<BackButtonOverrideAndroid>().OpenQuitWindow);
        title.SetButtons([.. entries.Keys], entry => entry.act(), entries);
        foreach (var (i, entry) in entries.Values.Index()) title.content.Child(i).Get<SelectableLook>().icon.sprite = entry.icon;
        Button first = title.content.Child(0).Get<Button>(), last = title.content.Child(entries.Count - 1).Get<Button>();
        foreach (var button in title.content.Object.GetAllBelow<Button>(true)) (button.up, button.down) = (button == first ? last : null, button == last ? first : null);

        void Add(string term, Sprite icon, Action act) => entries[Languages.TryTranslate(term, out string text) ? text : term[(term.LastIndexOf('/') + 1)..]] = (icon, act);
    }

    // The first level begins a new game as long as nobody has got anywhere.
    static void Enter(string level)
    {
        if (NewGame.IsDue && level == NewGame.FirstLevel) NewGame.Begin();
        else LevelLaunch.Start(new() { scene = level });
    }
}
