/// Over all that a flyer does in a fight: it faces the hero, and gives up when he is out of sight.
public class EnemyFlyingFightGeneralState : EnemyState
{
    public override void Enter()
    {
        Fight.StartFight();
        Fight.GenerateRandomXValue();
        controller.SetAlwaysFace(true);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (!Is(StateNames.Attack) && controller.ClosestHero.Is(out var hero) && IsOutOfSight(PlaceOf(hero))) GoTo(StateNames.TargetLost);
        else base.FixedUpdateState();
    }

    public override void Exit()
    {
        controller.SetAlwaysFace(false);
        Fight.StopFight();
        base.Exit();
    }
}
