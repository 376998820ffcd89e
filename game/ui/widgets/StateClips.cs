/// Plays one clip of its object when a switch is on or a list is open, and another when it no longer is.
public class StateClips : Behaviour
{
    public Selectable control;              // a toggle or a drop-down
    public string on = "On", off = "Off";
    public string onAtRest = "Rests on", offAtRest = "Rests off";       // without motion, for when the control appears

    ClipPlayer player;
    bool? wasOn;

    public override void OnWake() => player = Get<ClipPlayer>();
    public override void OnEnabled() => wasOn = null;

    public override void OnFrame()
    {
        bool isOn = control is Toggle { IsChecked: true } or Dropdown { IsOpen: true };
        if (isOn == wasOn) return;
        player.Play(wasOn is null ? (isOn ? onAtRest : offAtRest) : isOn ? on : off);
        wasOn = isOn;
    }
}
