/// No blow breaks it. Who runs into it at full speed does.
public class FallsToCharge : Behaviour
{
    const float FullSpeed = 20;                             // units a second

    public Destructible wall;

    public override void OnCollisionEnter(Contact contact)
    {
        if (wall.wasDestroyed || !contact.Other.GetAbove<AI2DController>().Is(out var runner) || runner.GetIsControlled()) return;
        if (runner.IsIn(StateNames.charge) || contact.RelativeVelocity.Length() > FullSpeed) wall.DoDestroy();
    }
}
