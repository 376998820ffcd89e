/// Makes a loose thing hurt those whom it meets while it flies, thrown or struck. One that can break breaks on them.
public class HurtsInFlight : DamageTrigger
{
    public float leastSpeed = 12;                   // units a second

    public override void PerformAction(Collider col)
    {
        if (!layers.Has(col.Layer) || GetAbove<RigidBody>().Velocity.Length() < leastSpeed) return;
        base.PerformAction(col);
        if (GetAbove<Destructible>().Is(out var thing)) thing.Hit(thing.currentHealth, null);
    }
}
