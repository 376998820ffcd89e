/// Thrown by somebody with a `PillowFight`, whom it tells where it ends.
public class Pillow : Behaviour
{
    Projectile flight;
    bool hasBurst;

    public override void OnWake() => flight = Get<Projectile>();

    public override void OnEnabled() => hasBurst = false;

    public override void OnTriggerEnter(Contact contact)
    {
        if (!hasBurst && flight.canHitEnemies && flight.owner != null && contact.Other.GetAbove<Custom2DController>() == flight.owner && flight.owner.Get<PillowFight>().Is(out var thrower)) thrower.GetsItBack();
    }

    public override void OnFrame()
    {
        if (hasBurst || !flight.Destroyed) return;
        hasBurst = true;
        if (!flight.canHitEnemies && flight.owner != null && flight.owner.Get<PillowFight>().Is(out var thrower)) thrower.Burst(Transform.Position);
    }
}
