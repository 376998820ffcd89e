/// Two switches: touch controls over the game, and the mouse as a finger. A change takes effect immediately.
public class TouchSwitches : Behaviour
{
    public Toggle controls, mouse;

    public override void OnEnabled() => (controls.IsChecked, mouse.IsChecked) = (GameOption.TouchControls, GameOption.MouseActsAsFinger);

    public override void OnFrame()
    {
        if (controls.IsChecked != GameOption.TouchControls) GameOption.TouchControls = controls.IsChecked;
        if (mouse.IsChecked != GameOption.MouseActsAsFinger) GameOption.MouseActsAsFinger = mouse.IsChecked;
    }
}
