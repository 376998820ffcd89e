namespace Brondelix.Engine;

/// The controls drawn on a touch screen. Game code and the buttons on the screen set its elements by number.
public sealed class TouchControls() : InputDevice(StickVertical + 1)
{
    public const int StickHorizontal = 30, StickVertical = 31;     // all lower numbers are buttons

    public override DeviceKind Kind => DeviceKind.Custom;

    /// Whether any touch control is on the screen.
    public bool AreShown => TouchControl.IsAnyShown;

    /// Whether a finger holds one of them.
    public bool AreHeld => TouchControl.IsAnyHeld;

    /// Whether a finger was on the screen after the last press on any other device of the same player.
    public bool IsLastUsedDevice
    {
        get
        {
            foreach (var device in Input.Devices)
                if (device.Owner == Owner && device.LastUsed > LastUsed) return false;
            return WasEverUsed;
        }
    }

    private protected override string NameOf(int element) => element switch
    {
        StickHorizontal => "Stick X",
        StickVertical => "Stick Y",
        _ => $"Button {element}",
    };

    public void SetButton(int element, bool pressed) => Set(element, pressed ? 1 : 0);

    public void SetStick(Vector2 direction)
    {
        Set(StickHorizontal, direction.X);
        Set(StickVertical, direction.Y);
    }
}
