/// Passes its activation on to another activable, but not its deactivation.
public class LatchActivable : Activable
{
    [Needed] public Activable activable;
    public bool activate = true;                    // if off, `activable` is deactivated instead

    public override void Activate() => Set(activable, activate);
}
