/// A page of the pause that leads back to any lantern ever lit: players choose a level, then one of its lanterns. Developers can reach all lanterns.
public class LoadMenu : Behaviour
{
    const float MinScrollShare = 0.1f;      // share of the scroll speed at both ends of the list

    public SceneObject loadButton;          // a template
    public float joystickScrollSpeed = 0.1f, joystickScrollDeadzone = 0.5f;
    [I2Term] public string startTerm = "", lanternTerm = "", titleTerm = "";
    public LocalizedText title;             // names the level whose lanterns are shown

    [NotStored] public bool showCheckpoints; // lists the lanterns of one level, not the levels

    PlayerUI playerUI;
    Transform content;
    ScrollView scrollRect;

    static bool IsUnlocked(Destination lantern) => Scenes.Exists(lantern.scene) && (App.IsDevelopment || SaveManager.GetSavedData().savedCheckPointValues.IsActivated(lantern));

    public override void OnWake()
    {
        playerUI = GetAbove<PlayerUI>();
        scrollRect = GetBelow<ScrollView>(true);
        content = scrollRect.content.Transform;
    }

    public override void OnEnabled()
    {
        title.Term = titleTerm;
        if (!GlobalParam.CheckPointsList.Is(out var all) || all.checkPoints.Count == 0) return;
        SetSceneButtons(all.checkPoints.Where(IsUnlocked).GroupBy(static each => each.scene));
        scrollRect.Vertical = 0;
        showCheckpoints = false;
    }

    public override void OnFrame()
    {
        foreach (var player in Input.Players)
            if (player.RawAxis(ActionId.VerticalDash) is var tilt && MathF.Abs(tilt) > joystickScrollDeadzone) Scroll(Sign(tilt));
    }

    // Scrolls fastest in the middle of the list.
    void Scroll(float way)
    {
        float fromMiddle = 2 * scrollRect.Vertical - 1;
        scrollRect.Vertical = Math.Clamp(scrollRect.Vertical + MathF.Max(1 - fromMiddle * fromMiddle, MinScrollShare) * way * joystickScrollSpeed, 0, 1);
    }

    public void SetSceneButtons(IEnumerable<IGrouping<string, Destination>> scenes) =>
        SetButtons(scenes.DistinctBy(static scene => NameOf(scene.Key)).ToDictionary(static scene => NameOf(scene.Key), static scene => scene.ToList()), SetCheckpointsButtons);

    public void SetCheckpointsButtons(List<Destination> checkpoints)
    {
        Selection.Clear();
        title.Term = "";
        title.Get<Text>().text = NameOf(checkpoints[0].scene);
        SetButtons(checkpoints.OrderBy(static each => each.checkpointID).DistinctBy(static each => each.descriptor).ToDictionary(NameOf), LoadCheckpoint);
        if (content.Child(0).Get<Button>().Is(out var first)) first.Select();
        showCheckpoints = true;
    }

    static LevelDescriptor DescriptorOf(string scene) => GlobalParam.LevelDescriptorList.Find(scene)?.descriptor;

    static string NameOf(string scene) => DescriptorOf(scene).Is(out var level) ? PlayerUI.GetFormatedLevelName(level, true) : scene;

    string NameOf(Destination lantern) => lantern.checkpointID == 0 ? Languages.Translate(startTerm) : Languages.Format(lanternTerm, lantern.checkpointID.Digits());

    // Makes one button for each text. A press passes that text's value to `choose`.
    void SetButtons<T>(Dictionary<string, T> choices, Action<T> choose)
    {
        foreach (var child in content) child.Object.Active = false;
        while (content.ChildCount < choices.Count) Copy(loadButton, content);
        foreach (var (i, (text, meant)) in choices.Index())
        {
            var button = content.Child(i).Get<Button>();
            button.RemoveListeners();
            button.Clicked += () => playerUI.GenericButtonDone();
            button.Clicked += () => choose(meant);
            button.GetBelow<Text>(true).text = text;
            button.Object.Active = true;
        }
    }

    public void LoadCheckpoint(Destination lantern) => playerUI.AskBeforeGoingTo(lantern, NameOf(lantern.scene) + Languages.ListSeparator + NameOf(lantern));
}
