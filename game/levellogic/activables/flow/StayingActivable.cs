/// Hands on that it is activated, and keeps to itself that it is taken back.
public class StayingActivable : Activable
{
    [Needed] public Activable activable;
    public bool activate = true;                    // else it takes the other back

    public override void Activate() => Set(activable, activate);
}
