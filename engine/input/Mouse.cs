namespace Brondelix.Engine;

/// The mouse goes with the keyboard from player to player.
public sealed class Mouse() : InputDevice(16)
{
    bool isVisible = true;
    float unreadNotches;
    Vector2 positionBefore;

    public override DeviceKind Kind => DeviceKind.Mouse;

    /// In pixels from the lower left corner of the screen.
    public Vector2 Position { get; set; }

    /// Notches that the wheel turned in this frame; positive if it turned away from the player.
    public float Wheel => Level((int)MouseElement.Wheel);

    public bool IsCursorVisible
    {
        get => isVisible;
        set
        {
            if (isVisible == value) return;
            isVisible = value;
            CursorVisibilityChanged?.Invoke(value);
        }
    }

    /// Raised when the cursor is to be shown or hidden. The window listens, as it owns the cursor.
    public event Action<bool>? CursorVisibilityChanged;

    private protected override string NameOf(int element) => ((MouseElement)element).ToString();

    // A mouse may also move because somebody bumps into the table.
    private protected override bool CountsAsUse(int element) => element >= (int)MouseElement.LeftButton;

    /// Whether a mouse button was pressed after the last press on any other device.
    public bool IsLastPressedDevice
    {
        get
        {
            foreach (var device in Input.Devices)
                if (device.LastUsed > LastUsed) return false;
            return WasEverUsed;
        }
    }

    /// Whether any mouse button is held.
    public bool IsAnyButtonHeld
    {
        get
        {
            for (int element = (int)MouseElement.LeftButton; element < ElementCount; element++)
                if (Held(element)) return true;
            return false;
        }
    }

    public bool Pressed(MouseElement element) => Pressed((int)element);
    public bool Held(MouseElement element) => Held((int)element);
    public bool Released(MouseElement element) => Released((int)element);

    /// Called by the window whenever the wheel turns.
    public void TurnWheel(float notches) => unreadNotches += notches;

    internal override void Sample()
    {
        Set((int)MouseElement.Horizontal, Position.X - positionBefore.X);
        Set((int)MouseElement.Vertical, Position.Y - positionBefore.Y);
        Set((int)MouseElement.Wheel, unreadNotches);
        (positionBefore, unreadNotches) = (Position, 0);
        base.Sample();
    }
}

/// Any further mouse buttons are 6, 7 and so on.
public enum MouseElement { Horizontal, Vertical, Wheel, LeftButton, RightButton, MiddleButton }
