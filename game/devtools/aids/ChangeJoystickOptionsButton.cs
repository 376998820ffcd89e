/// A button that changes one setting of the stick on the touch screen. Each press chooses the next value.
public class ChangeJoystickOptionsButton : Behaviour
{
    public enum OptionsType { SnapDirection = 0, FollowTouch = 1, TouchConstrained = 2 }

    static readonly SnapDirections[] directions = Enum.GetValues<SnapDirections>();

    public OptionsType optionType;
    public Text textToUpdate;

    TouchStick touchJoystick;
    TouchZoneConstrainer touchZoneConstrainer;

    public override void OnEnabled()
    {
        touchJoystick = Scenes.FindFirst<TouchStick>(true);
        if (touchJoystick == null) return;
        touchZoneConstrainer = touchJoystick.Get<TouchZoneConstrainer>();
        UpdateText();
    }

    public void ChangeOptions()
    {
        if (touchJoystick == null) return;
        switch (optionType)
        {
            case OptionsType.SnapDirection: touchJoystick.snapDirections = directions[(Array.IndexOf(directions, touchJoystick.snapDirections) + 1) % directions.Length]; break;
            case OptionsType.FollowTouch: touchJoystick.followTouchPosition = !touchJoystick.followTouchPosition; break;
            default: ChangeZone(touchZoneConstrainer); break;
        }
        UpdateText();
    }

    static void ChangeZone(TouchZoneConstrainer zone)
    {
        if (zone == null) return;
        if (zone.followZoneType == TouchZoneConstrainer.TouchMoveType.Static) (zone.followZoneType, zone.zoneShape) = (TouchZoneConstrainer.TouchMoveType.Dynamic, TouchZoneConstrainer.ShapeType.Circle);
        else if (zone.zoneShape == TouchZoneConstrainer.ShapeType.Circle) zone.zoneShape = TouchZoneConstrainer.ShapeType.Rect;
        else zone.followZoneType = TouchZoneConstrainer.TouchMoveType.Static;
    }

    void UpdateText() => textToUpdate.text = optionType switch
    {
        OptionsType.SnapDirection => "Snap : " + (touchJoystick.snapDirections == SnapDirections.All ? "None" : touchJoystick.snapDirections),
        OptionsType.FollowTouch => "Follow : " + (touchJoystick.followTouchPosition ? "ON" : "OFF"),
        _ when touchZoneConstrainer == null => "",
        _ => "Constrained : " + (touchZoneConstrainer.followZoneType == TouchZoneConstrainer.TouchMoveType.Static ? "Static" : touchZoneConstrainer.zoneShape),
    };
}
