namespace Brondelix.Engine;

/// A switch that players turn on and off.
public sealed class Toggle : Selectable
{
    [Stored] bool isChecked;

    public List<StoredCall> onChanged = new();      // those without an argument are given the new state

    /// Also when code wrote it.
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
