/// Records which of its hooks run. A test can attach an action to each of them.
class Diary : Behaviour
{
    public List<string> heard = new();
    public string label = "";
    public Dictionary<string, Action> acts = new();

    public string Told => string.Join(' ', heard);

    void Note(string hook)
    {
        heard.Add(label + hook);
        if (acts.TryGetValue(hook, out var act)) act();
    }

    public override void OnWake() => Note("wake");
    public override void OnEnabled() => Note("on");
    public override void OnStart() => Note("start");
    public override void OnPhysicsStep() => Note("step");
    public override void OnFrame() => Note("frame");
    public override void OnLateFrame() => Note("late");
    public override void OnDisabled() => Note("off");
    public override void OnDestroyed() => Note("gone");

    /// Makes a diary on an object that sleeps until the test wakes it.
    public static Diary Sleeping(string label = "", List<string> heard = null, Transform parent = null)
    {
        var diary = new SceneObject(label, parent) { Active = false }.Add<Diary>();
        diary.label = label;
        if (heard != null) diary.heard = heard;
        return diary;
    }
}
