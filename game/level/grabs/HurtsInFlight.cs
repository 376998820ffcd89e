/// Makes a loose thing hurt anybody it hits while it flies. A breakable thing breaks on impact.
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
