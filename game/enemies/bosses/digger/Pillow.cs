/// Lobbed at the hero nearest to its thrower. It tells the thrower's `PillowFight` where it bursts.
public class Pillow : Behaviour
{
    public float airTime = 0.9f, maxSpeed = 32;                 // seconds of flight, at least; units a second to the side, at most

    Projectile flight;
    RigidBody body;
    bool isThrown, hasBurst;

    public override void OnWake() => (flight, body) = (Get<Projectile>(), Get<RigidBody>());

    public override void OnEnabled() => (isThrown, hasBurst) = (false, false);

    public override void OnPhysicsStep()
    {
        if (isThrown || flight.owner == null) return;
        isThrown = true;
        if (!((AI2DController)flight.owner).ClosestHero.Is(out var hero)) return;
        var way = hero.GetRigidPosition() - Transform.Position.Flat();
        float time = MathF.Max(airTime, MathF.Abs(way.X) / maxSpeed);
        body.Velocity = way / time - time / 2 * body.GravityScale * Physics.Gravity;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!hasBurst && flight.canHitEnemies && flight.owner != null && contact.Other.GetAbove<Custom2DController>() == flight.owner && flight.owner.Get<PillowFight>().Is(out var thrower)) thrower.Sneeze();
    }

    public override void OnFrame()
    {
        if (hasBurst || !flight.Destroyed) return;
        hasBurst = true;
        if (!flight.canHitEnemies && flight.owner != null && flight.owner.Get<PillowFight>().Is(out var thrower)) thrower.ReleaseSleepers(Transform.Position);
    }
}
