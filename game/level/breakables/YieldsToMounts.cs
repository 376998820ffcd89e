/// A wall that no hero can break, but a ridden beast can, with its blows and its shots.
public class YieldsToMounts : Behaviour
{
    const float Pause = 0.3f;                       // seconds between two blows that count

    public Destructible wall;
    public float blow = 4, shot = 1;                // health that a blow or a shot takes from the wall

    float nextAt;

    public override void OnTriggerEnter(Contact contact)
    {
        if (wall.wasDestroyed) return;
        if (contact.Other.GetAbove<Projectile>().Is(out var thrown))
        {
            if (thrown.owner != null && thrown.owner.GetIsControlled()) wall.Hit(shot, null);
        }
        else if (Clock.Now >= nextAt && contact.Other.GetAbove<FightComponent>().Is(out var striker) && striker.Controller2D.GetIsControlled())
        {
            nextAt = Clock.Now + Pause;
            wall.Hit(blow, null);
        }
    }
}
