/// A plain list of all levels: at the title it is always open, in a level it comes with the pause.
// later: the real menus take its place.
public class LevelList : Behaviour
{
    const float Step = 62;                          // units from one tag to the next

    public SceneObject tag;                         // an entry, copied for each
    public SceneObject panel, shade;
    public Color resting = Color.Hex("#573a6b"), chosen = Color.Hex("#c03a4e");

    readonly List<(SceneObject tag, Text label)> tags = new();
    readonly List<(string label, Action act)> entries = new();
    int at;
    bool isOpen;

    static bool IsTitle => ScenesLoader.singleton.CurrentScene == CustomSceneManager.c_MainMenuSceneName;
    static bool IsAway => ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp;

    public override void OnStart() => Close();

    public override void OnFrame()
    {
        if (IsAway)
        {
            if (isOpen) Close();
            return;
        }
        if (!isOpen)
        {
            if (IsTitle || Input.AnyPressed(ActionId.Start) || Input.Keyboard.Pressed(KeyCode.Escape)) Open();
            return;
        }
        Move();
        if (Input.AnyPressed(ActionId.MenuValidate) || IsTitle && Input.AnyPressed(ActionId.Start)) Choose();
        else if (!IsTitle && (Input.AnyPressed(ActionId.Start) || Input.AnyPressed(ActionId.MenuCancel) || Input.Keyboard.Pressed(KeyCode.Escape))) Resume();
    }

    void Open()
    {
        entries.Clear();
        if (!IsTitle) entries.Add(("Play on", () => Audio.Fire(GlobalGameParam.singleton.pauseMenuExit)));
        foreach (var level in GlobalParam.LevelDescriptorList.levels)
            if (level.descriptor.levelType == LevelType.Level && level.name != ScenesLoader.singleton.CurrentScene)
                entries.Add((NameOf(level.descriptor), () => CustomSceneManager.StartLoadingScene(level.name, true)));
        entries.Add(IsTitle ? ("Quit", () => App.Quit()) : ("Back to the title", CustomSceneManager.ReturnToMainMenu));
        if (!IsTitle)
        {
            PauseManager.PauseGame();
            Audio.Fire(GlobalGameParam.singleton.pauseMenuEnter);
        }
        (isOpen, at) = (true, 0);
        panel.Active = true;
        shade.Active = !IsTitle;
        Write();
    }

    static string NameOf(LevelDescriptor level) => level.inGameLevelName[(level.inGameLevelName.LastIndexOf('/') + 1)..];

    void Write()
    {
        while (tags.Count < entries.Count)
        {
            var made = EngineObject.Copy(tag, tag.Transform.Parent);
            made.Get<CanvasRect>().AnchoredPlace = new(0, -Step * tags.Count);
            tags.Add((made, made.GetBelow<Text>(inactiveToo: true)));
        }
        for (int i = 0; i < tags.Count; i++)
        {
            tags[i].tag.Active = i < entries.Count;
            if (i >= entries.Count) continue;
            tags[i].label.text = entries[i].label;
            tags[i].label.color = i == at ? chosen : resting;
            tags[i].tag.Get<CanvasRect>().AnchoredPlace = new(i == at ? 26 : 0, -Step * i);
        }
    }

    void Move()
    {
        int before = at;
        foreach (var player in Input.Players)
            if (player.Pressed(ActionId.Move_Vertical)) at -= player.Axis(ActionId.Move_Vertical) < 0 ? -1 : 1;
        if (at == before) return;
        at = (at + entries.Count) % entries.Count;
        Audio.Fire("Menu_Switch");
        Write();
    }

    void Choose()
    {
        Audio.Fire("Menu_Validate");
        var act = entries[at].act;
        PauseManager.ResumeGame(true);
        Close();
        act();
    }

    void Resume()
    {
        Audio.Fire(GlobalGameParam.singleton.pauseMenuExit);
        PauseManager.ResumeGame(true);
        Close();
    }

    void Close()
    {
        isOpen = panel.Active = shade.Active = false;
        tag.Active = false;
    }
}
