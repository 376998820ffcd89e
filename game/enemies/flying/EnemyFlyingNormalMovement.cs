/// Drifts the flyer toward the target that the states below it choose. While it reels from a blow, they all wait.
public class EnemyFlyingNormalMovement : EnemyState
{
    public override void FixedUpdateState()
    {
        if (controller.IsDead || Shows("Hit")) return;
        if (controller.GetHasTarget() && controller.CanChooseToMove) Drift();
        else controller.DesiredSpeedX = 0;
        controller.ChooseSpriteDirection(controller.Direction, true);
        base.FixedUpdateState();
    }

    void Drift()
    {
        controller.Direction = controller.GetDirectionToTarget();
        float pace = controller.GetSpriteDirection() == controller.Direction ? 1 : GlobalGameParam.singleton.backwardSpeedRatio;
        controller.DesiredSpeedX = pace;                        // it leans into its way
        var step = new MovementUtility.FlyingMovementParameters
        {
            horizontal = controller.Direction,
            vertical = controller.GetYDirectionToTarget(),
            controller = controller,
            run = controller.GetRun(),
            rigidB2D = Body,
            runSpeed = pace * controller.RunSpeed,
            maxRunSpeedX = pace * controller.MaxRunSpeedX,
            walkSpeed = pace * controller.WalkSpeed,
            maxWalkSpeedX = pace * controller.MaxWalkSpeedX,
            maxSpeedY = controller.maxSpeedY,
        };
        MovementUtility.AddForceXY(ref step, controller.debugDraws);
    }
}
