/// Drifts the flyer toward the target that the states below it choose, and away from other flyers. While it reels from a blow, they all wait.
public class EnemyFlyingNormalMovement : EnemyState
{
    public override void FixedUpdateState()
    {
        if (controller.IsDead || Shows("Hit")) return;
        if (!Shows("Attack")) controller.GiveWayToFlyers();     // who stings keeps its line, and is seen alone
        if (controller.GetHasTarget() && controller.CanChooseToMove) controller.Drift();
        else controller.DesiredSpeedX = 0;
        controller.ChooseSpriteDirection(controller.Direction, true);
        base.FixedUpdateState();
    }
}
