/// No blow breaks it. A charger at full run does.
public class FallsToCharge : Behaviour
{
    public Destructible wall;

    public override void OnCollisionEnter(Contact contact) => Meet(contact);
    public override void OnTriggerEnter(Contact contact) => Meet(contact);

    void Meet(Contact contact)
    {
        if (!wall.wasDestroyed && contact.Other.GetAbove<AI2DController>().Is(out var runner) && runner.stateMachine.IsStateActive(StateNames.charge)) wall.DoDestroy();
    }
}
