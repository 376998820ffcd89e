/// Plays with changed keys, or with mouse buttons.
public sealed class OtherKeys(params (Thumbs.Buttons button, InputDevice device, int element)[] keys) : Thumbs
{
    protected override void Push(Buttons button, KeyCode key, bool isDown)
    {
        var (_, device, element) = Array.Find(keys, each => each.button == button);
        device.Set(element, isDown ? 1 : 0);
    }
}
