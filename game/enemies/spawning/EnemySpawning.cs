/// It comes into the level.
// later: its way to the spawning target, and the wait for its clip.
public class EnemySpawning : EnemyState
{
    public bool skipSpawning;

    public override void Enter()
    {
        skipSpawning = false;
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        controller.ActivateDamageReceiver();
        GoTo(StateNames.NormalMovement);
    }
}
