/// No blow breaks it. Who runs into it at full speed does.
public class FallsToCharge : Behaviour
{
    const float FullSpeed = 20;                             // units a second

    public Destructible wall;

    public override void OnCollisionEnter(Contact contact)
    {
        if (wall.wasDestroyed || !contact.Other.GetAbove<AI2DController>().Is(out var runner) || runner.GetIsControlled()) return;
        if (!runner.IsIn(StateNames.charge) && contact.RelativeVelocity.Length() < FullSpeed) return;
        wall.currentHealth = 0;
        wall.DoDestroy();
        runner.HealthManager.SetLifeTo(0);                  // one wall is enough for one head
    }
}
