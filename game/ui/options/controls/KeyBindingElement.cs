/// A row for one action, or for one direction of a stick. A press on the row asks for the new key.
public class KeyBindingElement : Behaviour
{
    public ChangeImgDependingOnAction changeImgCmp;             // the glyph: it knows the action, the player and the kind of device

    public OptionPCControlsMenu pcControlsMenu { get; set; }

    InputPlayer Player => Input.Player(changeImgCmp.playerId);

    public void ChangeInput()
    {
        if (pcControlsMenu != null) pcControlsMenu.ChangeInput(changeImgCmp, GetActionElement());
    }

    /// Returns what triggers the action now. If both a key and a mouse button do, returns the key.
    public Binding GetActionElement() => changeImgCmp.controllerType switch
    {
        DeviceKind.Keyboard => FirstBindingOn(DeviceKind.Keyboard) ?? Player.Map(DeviceKind.Mouse).First(changeImgCmp.actionNeeded),
        DeviceKind.Joystick => FirstBindingOn(DeviceKind.Joystick),
        _ => null,
    };

    Binding FirstBindingOn(DeviceKind kind)
    {
        var map = Player.Map(kind);
        return changeImgCmp.isAxis ? map.First(changeImgCmp.actionNeeded, changeImgCmp.axisContribution) : map.First(changeImgCmp.actionNeeded);
    }
}
