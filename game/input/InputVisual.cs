// later: the glyphs of each controller.
public class InputVisual : SingletonTavik<InputVisual>
{
    public class ControllerEntry;

    /// What the player used last; a pad when there is no telling.
    public static DeviceKind GetLastActiveControllerType(InputPlayer player) => player?.LastDevice?.Kind ?? DeviceKind.Joystick;
}
