/// Remembers that it was set off, for those who ask later.
public class ToggleActivable : Activable
{
    [field: Stored] public bool activated { get; set => Turn(ref field, value); }

    /// It was turned over, or is about to go.
    public event Action Changed;

    public override void Activate() => activated = true;
    public override void Deactivate() => activated = false;

    public override void OnDestroyed() => Changed?.Invoke();

    void Turn(ref bool field, bool value)
    {
        if (field == value) return;
        field = value;
        Changed?.Invoke();
    }
}
