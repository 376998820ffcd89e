namespace Brondelix.Engine;

/// A switch that players turn on and off.
public sealed class Toggle : Selectable
{
    [Stored] bool isChecked;

    public List<StoredCall> onChanged = new();      // calls without an argument get the new state

    /// Called also when code changes the state.
    public event Action<bool>? Changed;

    public bool IsChecked
    {
        get => isChecked;
        set
        {
            if (isChecked == value) return;
            isChecked = value;
            onChanged.Run(value);
            Changed?.Invoke(value);
        }
    }

    public override void OnPointerClick(Pointer pointer) => OnSubmit();

    public override bool OnSubmit()
    {
        if (!TryUse()) return false;
        IsChecked = !isChecked;
        return true;
    }
}
