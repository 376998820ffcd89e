/// Switches other components on and off together with `from`.
public class CopyEnabledComponent : Behaviour
{
    public Behaviour from;
    public Behaviour[] to = [];
    [NotStored] public bool fromEnabled;

    /// Runs in every frame, in case other code has switched the components too.
    public override void OnFrame()
    {
        if (from == null) return;
        if (from.Enabled) EnableAll();
        else DisableAll();
    }

    public void EnableAll() => SetAll(true);
    public void DisableAll() => SetAll(false);

    void SetAll(bool enabled)
    {
        fromEnabled = enabled;
        foreach (var each in to)
            if (each != null) each.Enabled = enabled;
    }
}
