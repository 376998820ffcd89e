/// Drifts the flyer toward the target that the states below it choose, and away from other flyers. While it reels from a blow, they all wait.
public class EnemyFlyingNormalMovement : EnemyState
{
    const float Apart = 9;                                      // units within which another is in its way
    const float Shyness = 6, MostShy = 2;                       // times its own force: as it grows toward the other, and at most

    public override void FixedUpdateState()
    {
        if (controller.IsDead || Shows("Hit")) return;
        if (!Shows("Attack")) GiveWay();
        if (controller.GetHasTarget() && controller.CanChooseToMove) Drift();
        else controller.DesiredSpeedX = 0;
        controller.ChooseSpriteDirection(controller.Direction, true);
        base.FixedUpdateState();
    }

    // Who stings keeps its line, and is seen alone.
    void GiveWay()
    {
        if (!EnemiesManager.singleton.Is(out var manager) || manager.GetEnemiesFightCompPerCategory(Fight.enemySizeType) is not { } flyers) return;
        var push = Vector2.Zero;
        foreach (var other in flyers)
        {
            if (other == null || other == Fight || other.Controller2D.IsDead) continue;
            var away = Position - other.Transform.Position.Flat();
            push += Unit(away) * Math.Clamp(Shyness * (1 - away.Length() / Apart), 0, MostShy);
        }
        if (!Same(push, Vector2.Zero)) controller.AddForceToRigidBody(push * controller.RunSpeed, false);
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
