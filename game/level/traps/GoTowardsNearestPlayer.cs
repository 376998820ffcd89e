/// Hangs about for a moment, drifts after the nearest hero, and goes out after a while.
public class GoTowardsNearestPlayer : Behaviour
{
    public RigidBody rigid;                         // its own unless set
    public float waitBeforeGo = 1.5f;               // seconds
    public float speed = 5;                         // units a second, where its mass times its drag is 1
    public float maxAliveTime = 10;                 // seconds
    public bool updateTargetEachFrame;              // else it keeps its first way
    public Vector2 noTargetDir = -Vector2.UnitY;
    public bool constantMove;                       // else it is the faster the farther he is

    bool started;
    float startIn, timeSinceAlice;                  // seconds
    Vector2 trajectory;

    public override void OnEnabled()
    {
        if (rigid == null) rigid = Get<RigidBody>();
        (started, startIn, timeSinceAlice) = (false, waitBeforeGo, 0);
    }

    /// By steps, so that it is as quick at any frame rate.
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
