// One physics step of an enemy toward its target: slower as it arrives, never into a wall or over a ledge.
public partial class AI2DController
{
    const float MinSpeedRatio = 0.05f;                          // share of its speed; below that it has arrived
    const float GaitChangeRate = 5;                             // how fast its walking clip follows a change of speed, per second
    const float ObstacleJumpInterval = 2;                       // seconds

    float lastJumpFlip;                                         // seconds until the next jump over an obstacle

    /// Whether it walks away from what it faces.
    public bool BackwardWalk { get; set; }

    /// The enemy slows down near its target, but never below `overrideRatioNearTarget`, a share of its speed. -1 sets no limit.
    public void NormalMovement(LayerMask layerGround, float boostRatio, float overrideRatioNearTarget)
    {
        Direction = GetDirectionToTarget();
        if (CurrentStateInfo.IsTag("Landing"))
        {
            DesiredSpeedX = 0;
            Animator.SetFloat("DesiredSpeedX", 0);
        }
        bool forward = GetSpriteDirection() == Direction, isBlocked = IsKeptFromWalking || forward && WallFront;
        float drive = GetSpeedRatio(boostRatio);
        if (NearCliff && StopsAtCliff()) (drive, isBlocked) = (0, true);
        drive = float.Max(drive, overrideRatioNearTarget);
        float pace = !forward && shouldBeSlowerWalkingBackward ? GlobalGameParam.singleton.backwardSpeedRatio : 1;

        var step = GroundMovementParameters(IsGrounded ? Direction : Direction * movementXForceFactorInAir, drive * pace);
        step.shouldNotMove = !hasTarget || isBlocked || !CanChooseToMove || !IsGrounded && !forward;
        if (step.shouldNotMove) step.maxRunSpeedX = float.Max(step.maxRunSpeedX, IsThrownAbout ? MaxRunSpeedX : 0);
        MovementUtility.AddForceX(ref step, debugDraws, layerGround, IsGrounded);
        DesiredSpeedX = Blend(DesiredSpeedX, step.shouldNotMove ? 0 : MathF.Abs(pace * float.Min(drive, 1)), GaitChangeRate * Clock.Step);

        ChooseSpriteDirection(Direction, false);
        JumpOverObstacle();
        UpdateEnemyJump();
    }

    /// Follows the slope and keeps to the top speeds, but doesn't make the enemy walk.
    public void OnlyComputeGround(LayerMask layerGround)
    {
        var step = GroundMovementParameters(0, 0);
        (step.maxRunSpeedX, step.shouldNotMove) = (maxRunSpeedX, true);
        MovementUtility.AddForceX(ref step, debugDraws, layerGround, IsGrounded);
    }

    /// Follows the slope, however fast something else pushes it.
    public void FollowGround(LayerMask layerGround)
    {
        var step = GroundMovementParameters(GetSpriteDirection(), 0);
        step.maxRunSpeedX = step.maxWalkSpeedX = step.maxSpeedY = float.MaxValue;
        MovementUtility.AddForceX(ref step, debugDraws, layerGround, IsGrounded);
    }

    /// Rushes ahead at this many times its running speed, over slopes of any angle.
    public void RushAhead(LayerMask layerGround, float speedRatio)
    {
        float side = GetSpriteDirection();
        var step = GroundMovementParameters(side, speedRatio);
        (step.direction, step.isJumping, step.xDirectionChangeMalusRatioInJump, step.maxSlopeAngle) = (side, false, 1, 360);
        MovementUtility.AddForceX(ref step, debugDraws, layerGround, IsGrounded);
    }

    MovementUtility.MouvementParameters GroundMovementParameters(float horizontal, float share) => new()
    {
        horizontal = horizontal,
        run = true,
        controller = this,
        rigidB2D = RigidB2D,
        maxSlopeAngle = maxSlopeAngle,
        direction = Direction,
        isJumping = IsJumping,
        xDirectionChangeMalusRatioInJump = xDirectionChangeMalusRatioJumps,
        runSpeed = share * RunSpeed,
        maxRunSpeedX = share * MaxRunSpeedX,
        walkSpeed = share * WalkSpeed,
        maxWalkSpeedX = share * MaxWalkSpeedX,
        maxSpeedY = maxSpeedY,
        compensateSlopeRatio = compensateSlopeRatio,
        compensateSlopeYRatio = compensateSlopeYRatio,
        slopeChecks = slopeChecks,
        slopeRatioPerAngle = slopeRatioPerAngle,
        useRaycast = !noRaycastSlopesHandling,
        raycastDist = 10,
    };

    // Whether a blow is throwing the enemy. If so, the enemy moves even while it can't walk.
    bool IsThrownAbout => CurrentStateInfo.IsTag("Hit");

    // Whether the enemy does something during which it can't walk, such as a hop aside in a fight.
    // The misspelt tag "Atack" is checked too, in case an enemy's `Animator` still uses it.
    bool IsKeptFromWalking => CurrentStateInfo is var shown && (shown.IsTag("Hit") || shown.IsTag("Defend") || shown.IsTag("Atack") || shown.IsName("Ready") || shown.IsName("Alive"))
        || Jumped && (uint)jumpIndex < jumpValues.Length && jumpValues[jumpIndex].randomXForce && enemyFight.imAmInFightZone;

    float GetSpeedRatio(float boost)
    {
        float left = GetXDistanceToTarget(), slowing = GetDistanceWhenStartSlowing();
        float drive = left >= slowing || IsJumping ? boost : boost * left / slowing;
        return drive < MinSpeedRatio ? 0 : drive;
    }

    bool StopsAtCliff()
    {
        if (jumpAtNearCliffIndex == -1) return stopNearCliff;
        if (!GetIsGrounded() || IsJumping) return false;
        if (AvailableJumps < 1) return stopNearCliff;
        PerformJump(jumpAtNearCliffIndex, jumpAtNearCliffIndex, Quaternion.Identity, false);
        return false;
    }

    public void ComputeNearCliff()
    {
        if (WalkOnRoof() || nearCliffCheck == null) return;
        NearCliff = Direction > 0 && nearCliffCheck.CliffRight || Direction < 0 && nearCliffCheck.CliffLeft;
        if (NearCliff) DisableShadow();
        else if (IsGrounded && !IsJumping) EnableShadow();
    }

    /// The first argument is ignored.
    public void ChooseSpriteDirection(float horizontal, bool canUturnInAir)
    {
        if (!AlwaysFaceTarget && !hasTarget) return;
        float wanted = AlwaysFaceTarget ? GetDirectionToFaceTarget() : Direction;
        if (IsGrounded || canUturnInAir) MeshDirectionChoose(wanted, false, false, 1, true);
        BackwardWalk = !characterCollider && Direction != (AlwaysFaceTarget ? wanted : GetSpriteDirection());
    }

    /// An enemy that has just turned to a hero attacks at once.
    public override void OnPerformUturn()
    {
        if (FightE.Is(out var fight)) fight.nextAttackInstant = true;
    }

    /// Jumps, but only from the ground.
    public void Hop()
    {
        if (IsGrounded && !IsJumping) PerformJump(Quaternion.Identity);
    }

    void JumpOverObstacle()
    {
        if (lastJumpFlip > 0) lastJumpFlip -= Clock.Step;
        else if (IsInObstacleTrigger && IsGrounded && !IsJumping)
        {
            lastJumpFlip = ObstacleJumpInterval;
            Hop();
        }
    }

    public override void StartAvoidObstacle(SceneObject obstacle)
    {
        base.StartAvoidObstacle(obstacle);
        if (MathF.Abs(DesiredSpeedX) > 0.1f && IsInState(StateNames.NormalMoveState) && canAvoidObstacle && !IsJumping) PerformJump(Quaternion.Identity);
    }
}
