/// Drifts a flyer toward the target that the states below this one choose, and away from other flyers. While it reels from a blow, all these states wait.
public class EnemyFlyingNormalMovement : EnemyState
{
    public override void FixedUpdateState()
    {
        if (controller.IsDead || Shows("Hit")) return;
        if (!Shows("Attack")) controller.GiveWayToFlyers();     // an attacking flyer keeps its line
        if (controller.GetHasTarget() && controller.CanChooseToMove) controller.Drift();
        else controller.DesiredSpeedX = 0;
        controller.ChooseSpriteDirection(controller.Direction, true);
        base.FixedUpdateState();
    }
}
