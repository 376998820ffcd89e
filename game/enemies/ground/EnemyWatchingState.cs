/// A state in which an enemy looks out for heroes.
public abstract class EnemyWatchingState : EnemyState
{
    public override void Enter()
    {
        Fight.SetFightZoneTarget(null);                         // gives up its place beside a hero, so that another enemy can take that place
        base.Enter();
    }

    /// Goes after the hero if the enemy sees him. Returns whether it does.
    protected bool TryPursue(Custom2DController hero, bool mindsWalls = true)
    {
        if (hero == null || hero.Hidden || hero.stateMachine != null && hero.stateMachine.IsStateActive(StateNames.Control)) return false;
        var place = PlaceOf(hero);
        bool isSeen = controller.GetDistanceToTarget(place) < controller.maxDistanceVisibility || controller.rayCastForDetection && controller.HasLineOfSightTo(place);
        if (!isSeen || mindsWalls && controller.IsTargetSameSideOfWall(place)) return false;
        controller.SetTarget(place);
        GoTo(StateNames.GoToTarget);
        return true;
    }
}
