namespace Brondelix.Engine;

/// The keyboard. There is one, and at most one player owns it.
public sealed class Keyboard() : InputDevice(256)
{
    /// Returns the label of a key in the player's own layout. The window provides it.
    public Func<KeyCode, string>? LabelOf { get; set; }

    public override DeviceKind Kind => DeviceKind.Keyboard;

    private protected override string NameOf(int element) => LabelOf?.Invoke((KeyCode)element) is { Length: > 0 } label ? label : ((KeyCode)element).ToString();

    public bool Pressed(KeyCode key) => Pressed((int)key);
    public bool Held(KeyCode key) => Held((int)key);
    public bool Released(KeyCode key) => Released((int)key);

    public void Press(KeyCode key) => Press((int)key);
    public void Release(KeyCode key) => Release((int)key);
}
