/// A control's sounds when a player moves onto it, uses it, or is refused. An empty name means silence.
public class SelectableSounds : Widget
{
    public string selected = "", used = "", refused = "";

    public override void OnWake()
    {
        var control = Get<Selectable>();
        control.Used += () => Audio.Fire(used);
        control.Refused += () => Audio.Fire(refused);
    }

    public override void OnSelect()
    {
        if (Selection.IsByPlayer) Audio.Fire(selected);
    }
}
