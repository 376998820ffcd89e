/// What a blow sets off, a beast that a hero steers sets off by running into it.
public class TouchedByBeasts : Behaviour
{
    public CollisionSwitchCondition struck;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<AI2DController>() is { isControlled: true, playerIdInputs: >= 0 }) struck.Report();
    }
}
