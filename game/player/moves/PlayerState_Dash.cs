/// The hero darts a short way along the ground or through the air, and can't be hurt meanwhile.
public partial class PlayerState_Dash : PlayerState
{
    const float ClipEnd = 0.95f;                                // share of the clip after which the dash is over
    const float SidewaysStickTilt = 0.3f;
    const float SoulPull = 10;
    public const float StepForceFactor = 2 - 33 * Clock.Step;   // multiplies the curve's force in each physics step

    public static float minYForAirDashOnGround = 0.3f;          // a dash on the ground goes into the air if the stick is tilted upward at least this far

    // Durations are in seconds, and each curve runs over the time of its dash.
    // Run speed times curve is the force of the dash, which must be stronger than the drag.
    public bool animDriven;                                     // the clip moves the hero instead, scaled by the curve
    // Overridden in content/heroes/HeroMoves.cs.
    public float dashDuration = 0.5f, dodgeInvincibilityDuration = 0.5f;
    public Curve dashForceXDuringTime;
    public float airDashDuration = 0.5f, airDashInvincibilityDuration = 0.5f;
    public Curve airDashForceXDuringTime;
    public float YForceRatio = 1;
    public float miniAirDashDuration = 0.25f, miniAirDashInvincibilityDuration = 0.25f;      // for heroes who haven't learned the big air dash
    public Curve miniAirDashForceXDuringTime;
    public float miniAirDashYForceRatio = 1;

    DashType dashType;
    Vector2 dashDirection;
    Curve currentCurve;
    float currentDashDuration, maxDashX;
    int fixedUpdateCpt, maxAddForceCount;                       // physics steps in which the dash pushes the hero: done so far; needed in all
    bool overrideDashDirection, inDashAnim, jumpWaits, attackWaits, specialAttackWaits;
    bool wasAligning;                                           // whether `alignToGround` was on before an air dash. It is off during that dash, or it would turn the hero upright

    bool IsAirDash => dashType != DashType.Ground;

    /// Copies the force curves of another dash, and how long its ground dash and its big air dash last.
    public void CopySettings(PlayerState_Dash other)
    {
        (dashDuration, airDashDuration, animDriven) = (other.dashDuration, other.airDashDuration, other.animDriven);
        (dashForceXDuringTime, airDashForceXDuringTime) = (other.dashForceXDuringTime?.Copy(), other.airDashForceXDuringTime?.Copy());
        miniAirDashForceXDuringTime = other.miniAirDashForceXDuringTime?.Copy();
    }

    public override void Init()
    {
        base.Init();
        ResetDirection();
        StopInvincibilityTimer();
        flicker.Stop();
    }

    /// Heroes who haven't learned the big air dash can't dash straight up or down.
    public override bool TransitionOverride(string tag) =>
        controller.IsAbilityAvailable(AbilityType.AirDash) || Inputs.data.verticalDash == 0 || MathF.Abs(Inputs.data.dash) >= SidewaysStickTilt;

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is Vector2 direction) (dashDirection, overrideDashDirection) = (direction, true);
    }

    public override void Enter()
    {
        var stick = ReadStick();
        ChooseDashType(overrideDashDirection ? dashDirection.Y : IsGravityReversed ? -stick.Y : stick.Y);
        inDashAnim = jumpWaits = attackWaits = specialAttackWaits = controller.Ejected = false;
        if (controller.FightP.Is(out var fight)) fight.ClearLastAttackFXs();
        controller.AvailableAirDash--;
        BecomeInvincible();
        Aim(stick);
        controller.EnableCharacterCollider(false);
        controller.ResetGravityInertia();
        controller.RigidB2D.Velocity = Vector2.Zero;
        controller.NoGravityNextFrame |= IsAirDash;
        (maxDashX, maxAddForceCount, fixedUpdateCpt) = (controller.MaxRunSpeedX, Math.Max(1, (int)(currentDashDuration / Clock.Step)), 0);
        Show();
        base.Enter();
    }

    // With the dash button, the hero dashes where the movement stick points. Without it, the second stick gives the direction.
    Vector2 ReadStick()
    {
        if (PauseManager.IsTimePaused) return Vector2.Zero;
        if (!IsPressed(InputType.dashButton)) return new(Inputs.data.dash, Inputs.data.verticalDash);
        Inputs.UpdateInputs();                                  // if stick and button were pressed at once, the last step may not know about the stick yet
        var steered = new Vector2(Inputs.GetAxisInputValue(InputType.horizontal, DisabledType.none), Inputs.GetAxisInputValue(InputType.vertical, DisabledType.none));
        return MathF.Abs(steered.X) >= SidewaysStickTilt || controller.IsAbilityAvailable(AbilityType.AirDash) ? steered : steered with { Y = 0 };
    }

    void ChooseDashType(float up)
    {
        bool staysDown = controller.GetIsGrounded() && up < minYForAirDashOnGround;
        (dashType, currentDashDuration, currentCurve) = staysDown || !controller.canAirDash ? (DashType.Ground, dashDuration, dashForceXDuringTime)
            : controller.IsAbilityAvailable(AbilityType.AirDash) ? (DashType.Air, airDashDuration, airDashForceXDuringTime)
            : (DashType.MiniAir, miniAirDashDuration, miniAirDashForceXDuringTime);
    }

    void Aim(Vector2 stick)
    {
        controller.CanFlipCharacter = true;
        controller.FinishPendingTurn();
        float facing = IsGravityReversed ? -controller.GetSpriteDirection() : controller.GetSpriteDirection();
        if (!IsAirDash) stick.Y = 0;
        if (!overrideDashDirection) dashDirection = Same(stick, Vector2.Zero) ? new(facing, 0) : Unit(stick);
        if (dashDirection.X * facing <= 0) controller.FlipCharacter(true);
        controller.CanPerformUturn = controller.CanFlipCharacter = false;
        if (!IsAirDash) return;
        (wasAligning, controller.alignToGround) = (controller.alignToGround, false);
        LeanIntoWay();
    }

    void LeanIntoWay()
    {
        float forward = IsGravityReversed ? -MathF.Abs(dashDirection.X) : MathF.Abs(dashDirection.X);
        controller.AlignAroundCenter(Angles.OfDirection(new(forward, controller.GetSpriteDirection() * dashDirection.Y)));
    }

    public override void UpdateState()
    {
        if (!IsAirDash && controller.IsGrounded && controller.canAirDash) controller.ResetAvailableAirDash();
        bool isOver = animDriven && !FollowClip() || timeSinceInState >= currentDashDuration;
        FadeColor();
        if (!PauseManager.IsPaused && controller.EnableInputs && TryLeave()) return;
        if (controller.underworldSoul != null) controller.SoulUpdateDuringDash(SoulPull);
        if (isOver) EndOfDash();
        else base.UpdateState();
    }

    /// Returns false when the clip is over.
    bool FollowClip()
    {
        if (controller.AnimationEventHandler.Is(out var events)) events.SetCanMoveTavikBox();
        bool plays = controller.IsAnimatorStateWithNameActive("Dash");
        float time = controller.GetAnimatorStateTime(false);
        if (inDashAnim)
        {
            controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = Strength(time);
            return plays && time <= ClipEnd;
        }
        if (plays) (inDashAnim, currentDashDuration) = (true, controller.GetAnimatorStateTotalTime());
        return true;
    }

    float Strength(float time) => currentCurve?.At(time) ?? 1;

    // Buttons that are pressed too early take effect as soon as they can.
    bool TryLeave()
    {
        if (IsPressed(InputType.attack)) (attackWaits, specialAttackWaits) = (true, false);
        else specialAttackWaits |= IsPressed(InputType.heavyAttack);
        if (IsPressed(InputType.jump))
        {
            jumpWaits = true;
            if (!HasJumpLeft) playerStatemachine.walkRun.BufferJump();
        }
        if (jumpWaits && HasJumpLeft && timeSinceInState > GlobalGameParam.singleton.minimumTimeAfterDashToJump)
        {
            PerformPressedJump();
            GoTo(StateNames.NormalMovement);
        }
        else if (WantsToFly) GoTo(StateNames.FlyMode);
        return !isActive;
    }

    void EndOfDash()
    {
        if (controller.Slide && IsInState(StateNames.Slide)) GoTo(StateNames.Slide);
        else ResumeMovement();
        playerStatemachine.SendMessageToStateMachine(IsAirDash ? PlayerStateMachineMessage.dashResetTimer : PlayerStateMachineMessage.dodgeResetTimer);
        if (specialAttackWaits && MayChargeAttack) playerStatemachine.walkRun.RememberSpecialAttack();
        else if (attackWaits) playerStatemachine.walkRun.RememberAttack();
    }

    public override void FixedUpdateState()
    {
        controller.RecordStickPush(controller.FlipIfUpsideDown(Stick.X));
        if (!animDriven && fixedUpdateCpt <= maxAddForceCount) Push();
        if (IsAirDash)
        {
            controller.NoGravityNextFrame = true;
            LeanIntoWay();
        }
        base.FixedUpdateState();
    }

    void Push()
    {
        float force = Strength((float)fixedUpdateCpt++ / maxAddForceCount) * maxDashX * StepForceFactor;
        if (IsAirDash && IsInState(StateNames.Slide) && controller.SlideForceSign != Sign(dashDirection.X)) force /= 2;
        if (!IsAirDash) FollowSlope(speedLimit: float.MaxValue);
        MovementUtility.AddForceXY(dashDirection * new Vector2(force, force * YForceRatio), controller,
            controller.MaxRunSpeedX * Strength(timeSinceInState / currentDashDuration), controller.maxSpeedY);
    }

    public override void Exit()
    {
        controller.CanPerformUturn = controller.CanFlipCharacter = true;
        controller.EnableCharacterColliderWhenPossible();
        ResetDirection();
        if (animDriven)
        {
            controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
            if (controller.AnimationEventHandler.Is(out var events)) events.SetCannotMoveTavikBox();
        }
        StopEffects();
        base.Exit();
    }

    void ResetDirection()
    {
        controller.alignToGround |= wasAligning;
        overrideDashDirection = wasAligning = false;
    }

    /// For `duration` seconds, the hero's body tilts with the ground without delay.
    public IEnumerator<Wait> FastAlignToGround(float duration)
    {
        float before = controller.alignToGroundSpeed;
        controller.alignToGroundSpeed = float.MaxValue;
        yield return Wait.Seconds(duration);
        controller.alignToGroundSpeed = before;
    }
}

/// The animator uses these numbers.
public enum DashType { Ground = 0, Air = 1, MiniAir = 2 }
