/// Drifts a flyer toward the target that its child states choose, and away from other flyers. While it reels from a blow, all these states wait.
public class EnemyFlyingNormalMovement : EnemyState
{
    public override void FixedUpdateState()
    {
        if (controller.IsDead || IsPlayingTag("Hit")) return;
        if (!IsPlayingTag("Attack")) controller.AvoidFlyers();  // an attacking flyer keeps its line
        if (controller.GetHasTarget() && controller.CanChooseToMove) controller.FlyTowardTarget();
        else controller.DesiredSpeedX = 0;
        controller.ChooseSpriteDirection(controller.Direction, true);
        base.FixedUpdateState();
    }
}
