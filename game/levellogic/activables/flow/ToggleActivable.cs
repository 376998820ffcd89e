/// Stays on until it is set off again.
// later: what it switches.
public class ToggleActivable : Activable
{
    public bool activated;

    public override void Activate() => activated = true;
    public override void Deactivate() => activated = false;
}
