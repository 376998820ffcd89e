/// The parent of all states in a fight: the enemy faces the hero, and its `IsInFight` returns true.
public abstract class EnemyInFightState : EnemyState
{
    public override void Enter()
    {
        Fight.StartFight();
        Fight.GenerateRandomXValue();
        controller.SetAlwaysFace(true);
        base.Enter();
    }

    public override void Exit()
    {
        Fight.StopFight();
        base.Exit();
    }
}
