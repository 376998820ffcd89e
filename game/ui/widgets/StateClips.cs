/// Plays one clip of its object when a switch is on or a list is open, and another when it no longer is.
public class StateClips : Behaviour
{
    public Selectable control;              // a toggle or a drop-down
    public string on = "On", off = "Off";
    public string restsOn = "Rests on", restsOff = "Rests off";         // without motion, for when the control appears

    ClipPlayer player;
    bool? shown;

    public override void OnWake() => player = Get<ClipPlayer>();
    public override void OnEnabled() => shown = null;

    public override void OnFrame()
    {
        bool isOn = control is Toggle { IsChecked: true } or Dropdown { IsOpen: true };
        if (isOn == shown) return;
        player.Play(shown is null ? (isOn ? restsOn : restsOff) : isOn ? on : off);
        shown = isOn;
    }
}
