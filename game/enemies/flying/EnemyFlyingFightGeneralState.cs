/// The parent of all that a flyer does in a fight. The flyer gives up when the hero is out of sight.
public class EnemyFlyingFightGeneralState : EnemyInFightState
{
    public override void FixedUpdateState()
    {
        if (!IsIn(StateNames.Attack) && controller.ClosestHero.Is(out var hero) && IsOutOfSight(PlaceOf(hero))) GoTo(StateNames.TargetLost);
        else base.FixedUpdateState();
    }

    public override void Exit()
    {
        controller.SetAlwaysFace(false);
        base.Exit();
    }
}
