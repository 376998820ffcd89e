/// Remembers whether it is activated, so that others can check it later.
public class ToggleActivable : Activable
{
    [field: Stored] public bool activated { get; set => SetAndNotify(ref field, value); }

    /// Fired when `activated` changes, and when the toggle is destroyed.
    public event Action Changed;

    public override void Activate() => activated = true;
    public override void Deactivate() => activated = false;

    public override void OnDestroyed() => Changed?.Invoke();

    void SetAndNotify(ref bool field, bool value)
    {
        if (field == value) return;
        field = value;
        Changed?.Invoke();
    }
}
