/// Breaks a thing after it has fallen a few times. It falls each time that up and down are swapped.
public class BreaksAfterFalls : Behaviour
{
    public Destructible thing;
    public ToggleActivable upsideDownToggle;
    public int fallsLeft = 3;
    public float fallTime = 1;                      // seconds that the last fall takes; then the thing breaks

    public override void OnEnabled() => upsideDownToggle.Changed += CountFall;
    public override void OnDisabled() => upsideDownToggle.Changed -= CountFall;

    void CountFall()
    {
        if (--fallsLeft == 0) Run(Break());
    }

    IEnumerator<Wait> Break()
    {
        yield return Wait.Seconds(fallTime);
        if (thing != null && !thing.wasDestroyed) thing.DoDestroy();
    }
}
