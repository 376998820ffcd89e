/// Flips a toggle each time it is activated, like a lever with two positions.
public class FlipToggleActivable : Activable
{
    [Needed] public ToggleActivable toggle;
    public ToggleActivable lockToggle;              // while this one is on, `toggle` can't be flipped

    public override void Activate()
    {
        if (lockToggle == null || !lockToggle.activated) toggle.activated = !toggle.activated;
    }

    public override void Deactivate() { }
}
