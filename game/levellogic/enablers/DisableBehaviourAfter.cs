/// Switches some behaviours on for a moment, each time it is enabled.
public class DisableBehaviourAfter : Behaviour
{
    public float after = 0.1f;                      // seconds
    [Needed] public Behaviour[] toDisable = [];

    public override void OnEnabled()
    {
        EnableAll();
        TavikUtility.RunAfter(DisableAll, after);
    }

    public void EnableAll() => SetAll(true);
    public void DisableAll() => SetAll(false);

    void SetAll(bool enabled)
    {
        foreach (var each in toDisable)
            if (each != null) each.Enabled = enabled;
    }
}
