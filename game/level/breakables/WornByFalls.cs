/// Counts how often up and down change places while it is on. What it is told of falls each time, and the last fall breaks it.
public class WornByFalls : Behaviour
{
    public Destructible thing;
    public ToggleActivable isUp;
    public int falls = 3;
    public float landsAfter = 1;                    // seconds

    public override void OnEnabled() => isUp.Changed += Fall;
    public override void OnDisabled() => isUp.Changed -= Fall;

    void Fall()
    {
        if (--falls == 0) Run(Break());
    }

    IEnumerator<Wait> Break()
    {
        yield return Wait.Seconds(landsAfter);
        if (thing != null && !thing.wasDestroyed) thing.DoDestroy();
    }
}
