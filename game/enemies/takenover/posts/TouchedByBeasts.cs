/// A beast that a hero steers sets off this switch by running into it, as a blow would.
public class TouchedByBeasts : Behaviour
{
    public CollisionSwitchCondition condition;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<AI2DController>() is { isControlled: true, playerIdInputs: >= 0 }) condition.ReportTouch();
    }
}
