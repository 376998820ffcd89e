// Turns the tilt of the stick into forces. The states call these methods in each physics step.
public partial class PlayerControllerCustom
{
    const float SpeedSmoothing = 15;                            // the higher, the faster `DesiredSpeedX` follows the stick
    const float SlopeRayLength = 10;

    /// Moves the hero for one physics step, on the ground or in the air.
    /// A light touch of the stick gives one of two slow, even speeds.
    public void NormalMovement(float horizontal, LayerMask layerGround, bool ejectedPlayerCannotMove)
    {
        float vertical = inputHandler != null ? inputHandler.data.vertical : 0;
        if (IsGrounded && activateInertia) horizontal *= currentXAccelerationRatio;
        if (!LastHitWasStun)
        {
            horizontal = AdjustStick(horizontal, ejectedPlayerCannotMove);
            if (underworldSoul != null && underworldSoul.soulModeStopMove > 0) horizontal = vertical = 0;
            MoveByStick(horizontal, vertical, layerGround);
        }
        SmoothDesiredSpeed(horizontal);
    }

    float AdjustStick(float horizontal, bool ejectedPlayerCannotMove)
    {
        var tuning = GlobalGameParam.singleton;
        if (ejectedPlayerCannotMove) horizontal *= tuning.ejectedPlayersCannotMoveRatio;
        float pushed = MathF.Abs(horizontal);
        if (pushed < tuning.minimumHorizontalStickValueToMove) return 0;

        bool attacks = IsInState(StateNames.Attack), crushes = attacks && FightP != null && FightP.currentAttackSet is { type: PlayerAttackSetType.Crush };
        if (attacks && !crushes && !IsGrounded) horizontal *= tuning.XMoveAttackInAir;
        else if (!crushes && pushed > 0 && pushed < tuning.minimumHorizontalMove)
            horizontal = Sign(horizontal) * (pushed < tuning.minimumHorizontalStickValueToRun ? tuning.minimumHorizontalWalkMove : tuning.minimumHorizontalMove);
        return invertXMovement ? -horizontal : horizontal;
    }

    void MoveByStick(float horizontal, float vertical, LayerMask layerGround)
    {
        if (AirMove is { } zone && (zone.trigger == null || !zone.trigger.Enabled || !zone.trigger.Object.ActiveInHierarchy)) AirMove = null;
        var stick = new Vector2(horizontal, vertical) * RunSpeed;
        if (underworldSoul != null && underworldSoul.gliding) MovementUtility.AddForceXY(stick, this, MaxRunSpeedX, maxSpeedY);
        else if (AirMove is { } air) MovementUtility.AddForceXY(stick * new Vector2(air.xForceRatio, air.yForceRatio), this, MaxRunSpeedX, maxSpeedY);
        else Walk(horizontal, layerGround, GetPlayerDirection(horizontal), walkSpeed * RunSpeedModifiedByJumpRatio);
    }

    void Walk(float horizontal, LayerMask layerGround, float direction, float walkSpeed)
    {
        var step = GroundMovementParameters(direction) with { horizontal = horizontal, walkSpeed = walkSpeed };
        MovementUtility.AddForceX(ref step, debugDraws, layerGround, IsGrounded);
    }

    /// The values for one physics step in which the hero runs in that direction.
    public MovementUtility.MouvementParameters GroundMovementParameters(float direction) => new()
    {
        horizontal = direction,
        run = true,
        controller = this,
        rigidB2D = RigidB2D,
        slopeChecks = slopeChecks,
        maxSlopeAngle = maxSlopeAngle,
        compensateSlopeRatio = compensateSlopeRatio,
        slopeRatioPerAngle = slopeRatioPerAngle,
        compensateSlopeYRatio = compensateSlopeYRatio,
        direction = direction,
        isJumping = IsJumping,
        xDirectionChangeMalusRatioInJump = xDirectionChangeMalusRatioJumps,
        runSpeed = RunSpeed,
        maxRunSpeedX = MaxRunSpeedX,
        maxSpeedY = maxSpeedY,
        maxWalkSpeedX = MaxWalkSpeedX,
        walkSpeed = WalkSpeed,
        useRaycast = true,
        raycastDist = SlopeRayLength,
    };

    void SmoothDesiredSpeed(float horizontal) => DesiredSpeedX = Blend(DesiredSpeedX, MathF.Abs(horizontal), Clock.Step * SpeedSmoothing);

    /// Moves a flying hero for one physics step. Once `currentTimeInAirRemaning` has run out, he moves as he does on foot.
    public void SemiFlyingMovement(ref float currentTimeInAirRemaning, float horizontal, float vertical, LayerMask layerGround, float ySpeedFactor)
    {
        currentTimeInAirRemaning -= Clock.Step;
        if (vertical <= 0.3f && IsGrounded || currentTimeInAirRemaning <= 0) Walk(horizontal, layerGround, Direction, WalkSpeed);
        else
        {
            var step = new MovementUtility.FlyingMovementParameters
            {
                horizontal = horizontal,
                vertical = vertical * ySpeedFactor,
                run = true,
                controller = this,
                rigidB2D = RigidB2D,
                runSpeed = RunSpeed,
                maxRunSpeedX = maxRunSpeedX,
                maxSpeedY = maxSpeedY,
                maxWalkSpeedX = maxWalkSpeedX,
                walkSpeed = walkSpeed,
            };
            MovementUtility.AddForceXY(ref step, debugDraws);
        }
        SmoothDesiredSpeed(horizontal);
    }

    /// Updates the direction from the stick. A resting stick keeps the last direction.
    public float GetPlayerDirection(float horizontal)
    {
        if (horizontal != 0) Direction = Sign(horizontal);
        return Direction;
    }

    public virtual void MeshDirectionChooseInAttack(float horizontal)
    {
        if (CanPerformUturn && horizontal * GetSpriteDirection() < 0) FlipCharacter(false);
    }

    // ---- dashes

    public bool CanDash() => IsAbilityAvailable(AbilityType.Dash) && (IsGrounded || canAirDash && (AvailableAirDash >= 1 || maxAirDashPerJump < 1));

    public void ResetAvailableAirDash() => AvailableAirDash = maxAirDashPerJump;

    public override void ToPlayOnBounce()
    {
        base.ToPlayOnBounce();
        ResetAvailableAirDash();
    }

    // ---- jumps

    float timeSinceHoldJumpButton;
    public bool IsChargingJump { get; private set; }

    /// Call it in each frame in which the hero may jump. Holding the button on the ground charges the next jump.
    public void UpdateChargedJump()
    {
        IsChargingJump = false;
        if (!canChargeJump || PauseManager.IsTimePaused || !EnableInputs || IsJumping || AvailableJumps < 0 || !IsGrounded) return;
        if (!inputHandler.GetInputValue(InputType.jumpHold, DisabledType.none))
        {
            timeSinceHoldJumpButton = 0;
            return;
        }
        IsChargingJump = true;
        timeSinceHoldJumpButton += Clock.Delta;
        chargedJumpRatio = Math.Clamp(Blend(1, maxRatioChargeJump, timeSinceHoldJumpButton / maxDurationToMaxChargeJump), 1, maxRatioChargeJump);
    }

    public void SetIsJumping(bool value) => IsJumping = value;
    public void SetJumped(bool value) => Jumped = value;

    // ---- ground and ledges

    bool nearCliffBack;

    /// Drops the hero through the platform he stands on, without grabbing the wall below it.
    public override void FallFromOnWayPlatform()
    {
        if (GroundCheckComp == null || !GroundCheckComp.isOnOneWay || GroundCheckComp.GetBestCol(true) is not { } ground || ground.col == null) return;
        NoStickOnWall = 0.5f;
        jumpIndex = 0;                                          // or the held button would make him glide, if his last jump was in mid-air
        base.FallFromOnWayPlatform();
    }

    public void NearCliffCheck()
    {
        if (nearCliffCheck == null) return;
        var (before, beforeBack) = (NearCliff, nearCliffBack);
        bool looksRight = GetSpriteDirection() > 0, right = nearCliffCheck.CliffRight, left = nearCliffCheck.CliffLeft;
        NearCliff = looksRight ? right : left;
        nearCliffBack = looksRight ? left : right;

        bool isNear = NearCliff || nearCliffBack;
        if (isNear && !before && !beforeBack || IsInState(StateNames.GrabCorner)) DisableShadow();
        else if (!isNear && IsGrounded && !IsJumping) EnableShadow();
        if (before == NearCliff && beforeBack == nearCliffBack || Animator == null) return;
        Animator.SetBool(AnimToHashCode.nearCliff, NearCliff);
        Animator.SetBool(AnimToHashCode.nearCliffBack, nearCliffBack);
    }

    public void RemoveGroundCheckValues()
    {
        if (GroundCheckComp != null) GroundCheckComp.Clear();
    }
}
