/// Waits for a moment, drifts towards the nearest hero, and disappears after a while.
public class GoTowardsNearestPlayer : Behaviour
{
    public RigidBody rigid;                         // if not set, the one on this object
    public float waitBeforeGo = 1.5f;               // seconds
    public float speed = 5;                         // units a second if mass times drag is 1
    public float maxAliveTime = 10;                 // seconds
    public bool updateTargetEachFrame;              // if off, it keeps its first direction
    public Vector2 noTargetDir = -Vector2.UnitY;
    public bool constantMove;                       // if off, it is faster the farther away the hero is

    bool started;
    float startIn, timeSinceAlice;                  // seconds until it starts, and since it appeared
    Vector2 trajectory;

    public override void OnEnabled()
    {
        if (rigid == null) rigid = Get<RigidBody>();
        (started, startIn, timeSinceAlice) = (false, waitBeforeGo, 0);
    }

    /// Runs in physics steps, so that the frame rate doesn't change its speed.
    public override void OnPhysicsStep()
    {
        if (rigid == null) return;
        if ((timeSinceAlice += Clock.Step) > maxAliveTime)
        {
            PrefabPool.Release(Object);
            return;
        }
        if (startIn > 0)
        {
            startIn -= Clock.Step;
            return;
        }
        if (!started || updateTargetEachFrame) trajectory = WayToNearest();
        started = true;
        rigid.AddForce(trajectory * speed);
    }

    Vector2 WayToNearest()
    {
        if (!RaskoToTavikLib.RaskoToTavikGeometry.GetClosestController(PlayerNetSpawner.SpawnedPlayers, Transform.Position).Is(out var hero)) return noTargetDir;
        var way = (hero.Transform.Position - Transform.Position).Flat();
        return constantMove ? Unit(way) : way;
    }
}
