/// An enemy has seen a hero and walks up to him, until he is near enough to fight.
public class EnemyGroundGoToTargetState : EnemyState
{
    float FightDistance => controller.overrideDistanceEnemiesStartAttack >= 0 ? controller.overrideDistanceEnemiesStartAttack : GlobalGameParam.singleton.distanceEnemiesStartAttack;

    protected virtual Vector2 GoalAt(Custom2DController hero) => PlaceOf(hero);
    protected virtual bool IsWalledOffFrom(Vector2 place) => controller.IsTargetSameSideOfWall(place);

    public override void FixedUpdateState()
    {
        if (!controller.ClosestHero.Is(out var hero))
        {
            GoTo(StateNames.TargetLost);
            return;
        }
        var place = GoalAt(hero);
        controller.SetTarget(place);
        if (!IsPlaying("LightHit")) controller.CanChooseToMove = true;          // a hit from afar may have stopped it
        if (IsWalledOffFrom(place) || IsOutOfSight(PlaceOf(hero))) GoTo(StateNames.TargetLost);
        else if (controller.GetDistanceToTarget() < FightDistance) GoTo(StateNames.FightGoNearPlayer);
        else base.FixedUpdateState();
    }
}
