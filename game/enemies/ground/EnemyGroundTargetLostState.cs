/// An enemy walks on to where it last saw a hero, and soon gives up.
public class EnemyGroundTargetLostState : EnemyWatchingState
{
    const float MIN_DIST_LOST = 0.1f;                           // units
    const float MAX_TIME_LOST = 2;                              // seconds

    float timeSinceLost;

    protected virtual bool GivesUp => timeSinceLost > MAX_TIME_LOST || controller.GetXDistanceToTarget() < MIN_DIST_LOST;

    public override void Enter()
    {
        timeSinceLost = 0;
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        timeSinceLost += Clock.Step;
        if (GivesUp)
        {
            controller.ResetTarget();
            GoTo(StateNames.NormalMovement);
            return;
        }
        var heroes = controller.Heroes;
        for (int i = 0; i < heroes.Count; i++)
            if (TryPursue(heroes[i])) return;
        base.FixedUpdateState();
    }
}
