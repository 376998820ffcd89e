/// No hero breaks it. A beast that one rides does, with its own blows and with what it throws.
public class YieldsToMounts : Behaviour
{
    const float Pause = 0.3f;                       // seconds

    public Destructible wall;
    public float blow = 4, shot = 1;                // life that they take from it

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
