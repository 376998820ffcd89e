/// An enemy stands about until it sees a hero.
/// An enemy tamed by a howl runs after the howler's rider instead, until no hero rides an enemy any more.
public class EnemyGroundIdleState : EnemyWatchingState
{
    public override void Enter()
    {
        controller.ResetTarget();
        (controller.AlwaysFaceTarget, controller.DesiredSpeedX) = (false, 0);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        var heroes = controller.Heroes;
        for (int i = 0; i < heroes.Count; i++)
            if (TryFollow(heroes[i]) || !IsPassive && TryPursue(heroes[i])) return;
        base.FixedUpdateState();
    }

    bool TryFollow(Custom2DController hero)
    {
        if (!controller.GetIsAlly() || hero == null || hero != controller.GetAllyToFollow()
            || !PlayerNetSpawner.SpawnedPlayers.Exists(static each => each != null && each.GetIsControlled())
            || SpecialRules.IsRuleActive(SpecialRules.RuleType.AlliesDontCopyShootSpecialRule)) return false;
        controller.UpdateAllyPosition();
        GoTo(StateNames.FollowAlly, new FastRunTransitionParam
        {
            speedRatio = 2,
            tolerance = Dice.Shared.Float(1, 5),
            target = PlaceOf(hero),
            directionAtEnd = 1,
            exitWhenReachingTarget = false,
            followOffset = new(-Dice.Shared.Float(10, 30), 0),
            followTarget = hero.Transform,
        });
        return true;
    }
}
