/// A thing with two looks, and a clip and a sound that lead to each: a gate that opens and shuts, a lantern that is lit and goes out.
public class ClipActivable : Activable
{
    [Needed] public ClipPlayer player;
    public string onClip = "On", offClip = "Off";
    [AudioEvent] public string onSound = "", offSound = "";
    public bool startsOn;

    public bool IsActivated { get; private set; }

    public override void OnStart()
    {
        base.OnStart();
        if (startsOn) SwitchClip(true, onClip, sound: "");
    }

    public override void Activate() => SwitchClip(true, onClip, onSound);
    public override void Deactivate() => SwitchClip(false, offClip, offSound);

    void SwitchClip(bool on, string clip, string sound)
    {
        if (on == IsActivated) return;
        IsActivated = on;
        player.Play(clip);
        Audio.Fire(sound, Object);
    }
}
