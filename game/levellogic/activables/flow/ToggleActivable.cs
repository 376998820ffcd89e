/// Remembers that it was set off, for those who ask later.
public class ToggleActivable : Activable
{
    public bool activated;

    public override void Activate() => activated = true;
    public override void Deactivate() => activated = false;
}
