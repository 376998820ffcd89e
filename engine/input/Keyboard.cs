namespace Brondelix.Engine;

/// The keyboard. There is one, and at most one player owns it.
public sealed class Keyboard() : InputDevice(256)
{
    /// Returns the label of a key in the player's own layout. The window provides it.
    public Func<KeyCode, string>? LabelOf { get; set; }

    public override DeviceKind Kind => DeviceKind.Keyboard;

    private protected override string NameOf(int element) => LabelOf?.Invoke((KeyCode)element) is { Length: > 0 } label ? label : ((KeyCode)element).ToString();

    // A key that does nothing in the game, such as a tablet's volume key, doesn't mean that its player now uses the keyboard.
    // Escape always does something, though it can't be bound.
    private protected override bool CountsAsUse(int key) => Owner is null || (KeyCode)key is KeyCode.Escape || Owner.Map(Kind).Binds(key);

    public bool Pressed(KeyCode key) => Pressed((int)key);
    public bool Held(KeyCode key) => Held((int)key);
    public bool Released(KeyCode key) => Released((int)key);

    public void Press(KeyCode key) => Press((int)key);
    public void Release(KeyCode key) => Release((int)key);
}
