/// A row for one action, or for one way of a stick. Pressed, it asks for the key that shall do it from now on.
public class KeyBindingElement : Behaviour
{
    public ChangeImgDependingOnAction changeImgCmp;             // the glyph: it knows the action, the player and the kind of device

    public OptionPCControlsMenu pcControlsMenu { get; set; }

    InputPlayer Player => Input.Player(changeImgCmp.playerId);

    public void ChangeInput()
    {
        if (pcControlsMenu != null) pcControlsMenu.ChangeInput(changeImgCmp, GetActionElement());
    }

    /// What does it now. A key comes before a button of the mouse.
    public Binding GetActionElement() => changeImgCmp.controllerType switch
    {
        DeviceKind.Keyboard => FirstOn(DeviceKind.Keyboard) ?? Player.Map(DeviceKind.Mouse).First(changeImgCmp.actionNeeded),
        DeviceKind.Joystick => FirstOn(DeviceKind.Joystick),
        _ => null,
    };

    Binding FirstOn(DeviceKind kind)
    {
        var map = Player.Map(kind);
        return changeImgCmp.isAxis ? map.First(changeImgCmp.actionNeeded, changeImgCmp.axisContribution) : map.First(changeImgCmp.actionNeeded);
    }
}
