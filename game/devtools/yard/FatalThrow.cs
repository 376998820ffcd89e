/// Throws a character up, and it doesn't survive the landing.
public class FatalThrow : Activable
{
    const float SafeTime = 0.4f, PushTime = 0.15f;      // seconds

    public Custom2DController victim;
    public Vector2 force = new(200, 1400);

    public override void Activate()
    {
        if (!victim.IsDead && victim.Get<CollisionDeath>() == null) Run(Throw());
    }

    IEnumerator<Wait> Throw()
    {
        var landing = victim.Object.Add<CollisionDeath>();
        landing.Init(victim, SafeTime);
        victim.Run(RaskoToTavikLib.RaskoToTavikAnimation.ApplyForce(victim, force, PushTime));
        while (!victim.IsDead) yield return Wait.NextFrame;
        Destroy(landing);
    }
}
