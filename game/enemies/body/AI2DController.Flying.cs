// One physics step of a flying enemy toward its target, clear of other flyers.
public partial class AI2DController
{
    const float FlyerSpacing = 9;                               // units within which another flyer is in its way
    const float AvoidanceForce = 6, MaxAvoidance = 2;           // multiples of `RunSpeed`: near another flyer, the push away from it grows toward the first value, but stops at the second

    public override bool FeelsGravity => stateMachine is not (EnemyFlyingStateMachine or EnemyGroundAndAirStatemachine { haveGroundState: false });

    /// Flies toward its target, slower while it faces the other way.
    public void FlyTowardTarget(float speedRatio = 1, bool climbs = true)
    {
        Direction = GetDirectionToTarget();
        float pace = speedRatio * (GetSpriteDirection() == Direction ? 1 : GlobalGameParam.singleton.backwardSpeedRatio);
        DesiredSpeedX = pace;                                   // makes its clip lean the body forward
        var step = new MovementUtility.FlyingMovementParameters
        {
            horizontal = Direction,
            vertical = GetYDirectionToTarget() is var up && up > 0 && !climbs ? 0 : up,
            controller = this,
            run = GetRun(),
            rigidB2D = RigidB2D,
            runSpeed = pace * RunSpeed,
            maxRunSpeedX = pace * MaxRunSpeedX,
            walkSpeed = pace * WalkSpeed,
            maxWalkSpeedX = pace * MaxWalkSpeedX,
            maxSpeedY = maxSpeedY,
        };
        MovementUtility.AddForceXY(ref step, debugDraws);
    }

    /// Lets an enemy attack as if it stood on the ground, though it comes out of the earth or hangs in the air.
    public void TreatAsGrounded() => AlwaysGrounded = IsGrounded = true;

    public void AvoidFlyers()
    {
        if (!EnemiesManager.singleton.Is(out var manager) || manager.GetEnemiesFightCompPerCategory(enemyFight.enemySizeType) is not { } flyers) return;
        var push = Vector2.Zero;
        foreach (var other in flyers)
        {
            if (other == null || other == enemyFight || other.controller.IsDead) continue;
            var away = (Transform.Position - other.Transform.Position).Flat();
            push += Unit(away) * Math.Clamp(AvoidanceForce * (1 - away.Length() / FlyerSpacing), 0, MaxAvoidance);
        }
        if (!Same(push, Vector2.Zero)) AddForceToRigidBody(push * RunSpeed, false);
    }
}
