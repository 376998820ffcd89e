/// Makes a loose thing hurt its targets if it hits them in flight. A breakable thing breaks when it hits them.
public class HurtsInFlight : DamageTrigger
{
    public float leastSpeed = 12;                   // units a second below which it is harmless

    public override void PerformAction(Collider col)
    {
        if (!layers.Has(col.Layer) || GetAbove<RigidBody>().Velocity.Length() < leastSpeed) return;
        base.PerformAction(col);
        if (GetAbove<Destructible>().Is(out var thing)) thing.Hit(thing.currentHealth, null);
    }
}
