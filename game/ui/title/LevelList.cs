using static AdditionalMenuData;

/// A plain list of all levels: at the title it is always open, in a level it is the pause.
// later: the real menus take its place.
public class LevelList : Behaviour
{
    public LoadMenu title, pause;

    PlayerUI Hud => GetAbove<PlayerUI>();
    static bool IsTitle => PlayerUI.IsAtTitle;
    static bool IsAway => ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp;

    bool isWritten;

    public override void OnFrame()
    {
        if (IsAway)
        {
            isWritten = false;
            return;
        }
        if (!isWritten) Write();
        if (!IsTitle || PlayerUI.IsInAdditionalMenu || Modal.Top != null) return;
        if (Hud.menuManager.currentMenu == null) Hud.SelectMenu(title.Object);
        else if (Input.AnyPressed(ActionId.Start) && Selection.Current.Is(out var selected) && selected.Get<Button>().Is(out var button)) button.Click();
    }

    void Write()
    {
        isWritten = true;
        var entries = new Dictionary<string, Action>();
        if (!IsTitle) Add("UI_MENU/Continue", Hud.PauseUnPause);
        foreach (var level in GlobalParam.LevelDescriptorList.levels)
            if (level.descriptor.levelType == LevelType.Level && level.name != ScenesLoader.singleton.CurrentScene)
                Add(level.descriptor.inGameLevelName, () => PlayerNetSpawner.LoadCheckPoint(new() { scene = level.name }));
        if (IsTitle) Add("UI_MENU/Quit", Hud.Get<BackButtonOverrideAndroid>().OpenQuitWindow);
        else
        {
            Add("UI_MENU/MoveList", () => Host(AdditionalMenuType.MoveList));
            Add("UI_MENU/Musician", () => Host(AdditionalMenuType.Musician));
            Add("UI_MENU/Leave", CustomSceneManager.ReturnToMainMenu);
        }
        var page = IsTitle ? title : pause;
        page.SetButtons([.. entries.Keys], act => act(), entries);
        Button first = page.content.Child(0).Get<Button>(), last = page.content.Child(entries.Count - 1).Get<Button>();
        foreach (var button in page.content.Object.GetAllBelow<Button>(true)) (button.up, button.down) = (button == first ? last : null, button == last ? first : null);

        void Add(string term, Action act) => entries[Languages.TryTranslate(term, out string text) ? text : term[(term.LastIndexOf('/') + 1)..]] = act;
    }

    void Host(AdditionalMenuType type)
    {
        Hud.EnableAdditionalMenu(type, doFadeIn: true, doFadeOut: true, fadePauseMenu: true, null);
        Hud.menuManager.HideCurrentMenu();
    }
}
