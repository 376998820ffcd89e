/// The parent of all states of a big bug in a fight. The bug gives up when the nearest hero is too far away, out of sight or behind a wall.
public class EnemyBigBugFightGeneralState : EnemyInFightState
{
    public override void Enter()
    {
        base.Enter();
        controller.FaceClosestHero();
    }

    public override void FixedUpdateState()
    {
        if (HasLostHero() && !IsIn(StateNames.Attack) && !IsIn(StateNames.SpecialAttack)) GoTo(StateNames.TargetLost);
        else base.FixedUpdateState();
    }

    bool HasLostHero()
    {
        if (!controller.ClosestHero.Is(out var hero)) return false;
        var place = PlaceOf(hero);
        return controller.IsTargetSameSideOfWall(place) || controller.GetDistanceToTarget(place) > controller.maxDistanceVisibility
            || controller.rayCastForDetection && !controller.HasLineOfSightTo(place);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is EnemyStateMachineMessage.HitReceived && controller.Animator != null) controller.Animator.SetTrigger("EggsHit");
    }
}
