/// Flips a toggle each time it is activated, like a lever with two positions.
public class TurnOverActivable : Activable
{
    [Needed] public ToggleActivable toggle;
    public ToggleActivable jams;                    // while this one is on, nothing turns

    public override void Activate()
    {
        if (jams == null || !jams.activated) toggle.activated = !toggle.activated;
    }

    public override void Deactivate() { }
}
