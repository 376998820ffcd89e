/// Sends up a projectile now and then while a hero is near.
public class SeedBlower : Behaviour
{
    public SceneObject shot;
    public float every = 1.2f;                          // seconds
    public float reach = 14;                            // units

    float next;

    public override void OnFrame()
    {
        if (Clock.Now < next || YardGuide.HeroNear(Transform, reach) == null) return;
        next = Clock.Now + every;
        var seed = PrefabPool.Instantiate(shot, Transform.Position, Quaternion.Identity);
        seed.Get<Projectile>().InitTrajectoryParam(new() { baseTrajectory = Vector2.UnitY, initialForceFactor = 1 });
    }
}
