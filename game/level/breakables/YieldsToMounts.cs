/// A wall that no hero can break, but a ridden beast can, with its blows and its shots.
public class YieldsToMounts : Behaviour
{
    const float Pause = 0.3f;                       // seconds between two blows that count

    public Destructible wall;
    public float blowDamage = 4, shotDamage = 1;    // health that a blow or a shot takes from the wall

    float nextBlowAt;

    public override void OnTriggerEnter(Contact contact)
    {
        if (wall.wasDestroyed) return;
        if (contact.Other.GetAbove<Projectile>().Is(out var thrown))
        {
            if (thrown.owner != null && thrown.owner.GetIsControlled()) wall.Hit(shotDamage, null);
        }
        else if (Clock.Now >= nextBlowAt && contact.Other.GetAbove<FightComponent>().Is(out var striker) && striker.Controller2D.GetIsControlled())
        {
            nextBlowAt = Clock.Now + Pause;
            wall.Hit(blowDamage, null);
        }
    }
}
