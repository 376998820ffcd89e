/// An attack that carries the enemy to a character along one axis, slower as it comes near.
public class EnemyGroundGoToTargetAttackState : EnemyStrikeState
{
    public enum MovementType { OnlyY = 0, OnlyX = 1 }

    public MovementType movementType;
    public float speedRatio = 1;
    public bool waitGroundedBeforeLeavingState;
    public float maxRangeX = -1, maxRangeY = -1;                // units to the character at which the enemy gives up: `maxRangeX` with `OnlyY`, `maxRangeY` with `OnlyX`; 0 or less: never
    public Vector2 offsetTargetPosition;                        // units from the character to the point where the enemy stops
    public EnemyAttackSetType attackSet;
    public int attackIndex;

    Custom2DController target;
    bool startedOut;
    float direction, startDist;

    Vector2 Axis => movementType == MovementType.OnlyY ? Vector2.UnitY : Vector2.UnitX;
    Vector2 Way => PlaceOf(target) - Position;
    bool HasTarget => target != null && target.IsOnAndActive && !target.IsDead;

    public override void Init()
    {
        base.Init();
        target = null;
    }

    public override void GetTransitionParam(object param)
    {
        if (param is Custom2DController given) target = given;
    }

    public override void Enter()
    {
        if (target == null)
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        controller.StandStill();
        controller.CanChooseToMove = startedOut = false;
        Fight.ChooseAttack(attackIndex, (int)attackSet, true);
        if (Attack.removeCharacterCollider) controller.RevertCharacterCollision();
        controller.AnimatorCrossFade("EnterLoopAttack", 0.15f);
        Show("LoopAttack", true);
        float along = Vector2.Dot(Way, Axis);
        (direction, startDist) = (Sign(along), MathF.Abs(along));
        base.Enter();
    }

    public override void UpdateState()
    {
        if (!(waitGroundedBeforeLeavingState && startedOut && !IsPlayingTag("Attack"))) controller.NoGravityNextFrame = true;
        if (!startedOut && (!HasTarget || HasMissed || Sign(Vector2.Dot(Way + offsetTargetPosition, Axis)) != direction)) StartOut();
        base.UpdateState();
    }

    bool HasMissed => movementType == MovementType.OnlyY ? maxRangeX > 0 && MathF.Abs(Way.X) > maxRangeX : maxRangeY > 0 && MathF.Abs(Way.Y) > maxRangeY;

    void StartOut()
    {
        (startedOut, Body.Velocity) = (true, Vector2.Zero);
        controller.AnimatorPlay("ExitLoopAttack");
    }

    public override void FixedUpdateState()
    {
        if (!startedOut && HasTarget) AccelerateTowardTarget();
        else if (!startedOut) StartOut();
        else if (IsPlayingTag("Attack")) Body.Velocity = Vector2.Zero;
        else if (controller.IsGrounded || !waitGroundedBeforeLeavingState) GoTo(StateNames.AfterAttack);
        base.FixedUpdateState();
    }

    void AccelerateTowardTarget()
    {
        controller.NoGravityNextFrame = true;
        float left = startDist > 0 ? Math.Clamp(Vector2.Dot(Way, Axis) * direction / startDist, 0, 1) : 0;
        controller.AddForceToRigidBody(Axis * (left * direction * controller.RunSpeed * speedRatio), false);
    }

    public override void Exit()
    {
        if (IsPlayingTag("Attack")) controller.AnimatorPlay("Idle");
        Show("LoopAttack", false);
        Fight.EndOfAttack();
        base.Exit();
    }
}
