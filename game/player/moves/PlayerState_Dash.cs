/// The hero darts a short way along the ground or through the air, and nothing hurts him meanwhile.
public partial class PlayerState_Dash : PlayerState
{
    const float ClipEnds = 0.95f;                               // of the clip
    const float SidewaysStick = 0.3f;
    const float SoulPull = 10;
    public const float StepShare = 2 - 33 * Clock.Step;         // of the force that the curve names

    public static float minYForAirDashOnGround = 0.3f;          // of the stick

    // Seconds, and curves over each dash's time. The run's speed times a curve is a force: it must outweigh the drag.
    public bool animDriven;                                     // the clip carries him instead, as far as the curve says
    // The figures in force stand in content/heroes/HeroMoves.cs.
    public float dashDuration = 0.5f, dodgeInvincibilityDuration = 0.5f;
    public Curve dashForceXDuringTime;
    public float airDashDuration = 0.5f, airDashInvincibilityDuration = 0.5f;
    public Curve airDashForceXDuringTime;
    public float YForceRatio = 1;
    public float miniAirDashDuration = 0.25f, miniAirDashInvincibilityDuration = 0.25f;      // for heroes who haven't learned the great one
    public Curve miniAirDashForceXDuringTime;
    public float miniAirDashYForceRatio = 1;

    DashType dashType;
    Vector2 dashDirection;
    Curve currentCurve;
    float currentDashDuration, maxDashX;
    int fixedUpdateCpt, maxAddForceCount;                       // steps with force: done, and due
    bool overrideDashDirection, inDashAnim, jumpWaits, attackWaits;
    bool heldAlignment;                                         // he would right himself against the dash

    bool IsAirDash => dashType != DashType.Ground;

    /// One that goes as far and takes as long.
    public void CopyMoves(PlayerState_Dash other)
    {
        (dashDuration, airDashDuration, animDriven) = (other.dashDuration, other.airDashDuration, other.animDriven);
        (dashForceXDuringTime, airDashForceXDuringTime) = (other.dashForceXDuringTime?.Copy(), other.airDashForceXDuringTime?.Copy());
        miniAirDashForceXDuringTime = other.miniAirDashForceXDuringTime?.Copy();
    }

    public override void Init()
    {
        base.Init();
        ForgetWay();
        ForgetInvincibility();
        flicker.Stop();
    }

    /// The small dash through the air doesn't go straight up or down. Who presses the button meanwhile dashes level.
    public override bool TransitionOverride(string tag) =>
        controller.IsAbilityAvailable(AbilityType.AirDash) || Inputs.data.verticalDash == 0 || MathF.Abs(Inputs.data.dash) >= SidewaysStick;

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is Vector2 direction) (dashDirection, overrideDashDirection) = (direction, true);
    }

    public override void Enter()
    {
        var stick = ReadStick();
        ChooseKind(overrideDashDirection ? dashDirection.Y : IsGravityReversed ? -stick.Y : stick.Y);
        inDashAnim = jumpWaits = attackWaits = controller.Ejected = false;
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

    // The button dashes where he steers; else the second stick tells the way.
    Vector2 ReadStick()
    {
        if (PauseManager.IsTimePaused) return Vector2.Zero;
        if (!IsPressed(InputType.dashButton)) return new(Inputs.data.dash, Inputs.data.verticalDash);
        Inputs.UpdateInputs();                                  // stick and button pressed at once: the last step may not know the stick yet
        var steered = new Vector2(Inputs.GetAxisInputValue(InputType.horizontal, DisabledType.none), Inputs.GetAxisInputValue(InputType.vertical, DisabledType.none));
        return MathF.Abs(steered.X) >= SidewaysStick || controller.IsAbilityAvailable(AbilityType.AirDash) ? steered : steered with { Y = 0 };
    }

    void ChooseKind(float up)
    {
        bool staysDown = controller.GetIsGrounded() && up < minYForAirDashOnGround;
        (dashType, currentDashDuration, currentCurve) = staysDown || !controller.canAirDash ? (DashType.Ground, dashDuration, dashForceXDuringTime)
            : controller.IsAbilityAvailable(AbilityType.AirDash) ? (DashType.Air, airDashDuration, airDashForceXDuringTime)
            : (DashType.MiniAir, miniAirDashDuration, miniAirDashForceXDuringTime);
    }

    void Aim(Vector2 stick)
    {
        controller.CanFlipCharacter = true;
        controller.MakeOwedTurn();
        float facing = IsGravityReversed ? -controller.GetSpriteDirection() : controller.GetSpriteDirection();
        if (!IsAirDash) stick.Y = 0;
        if (!overrideDashDirection) dashDirection = Same(stick, Vector2.Zero) ? new(facing, 0) : Unit(stick);
        if (dashDirection.X * facing <= 0) controller.FlipCharacter(true);
        controller.CanPerformUturn = controller.CanFlipCharacter = false;
        if (!IsAirDash) return;
        (heldAlignment, controller.alignToGround) = (controller.alignToGround, false);
        LeanIntoWay();
    }

    void LeanIntoWay()
    {
        float forward = IsGravityReversed ? -MathF.Abs(dashDirection.X) : MathF.Abs(dashDirection.X);
        controller.TurnAboutMiddle(Angles.OfDirection(new(forward, controller.GetSpriteDirection() * dashDirection.Y)));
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

    /// False when the clip is over.
    bool FollowClip()
    {
        if (controller.AnimationEventHandler.Is(out var events)) events.SetCanMoveTavikBox();
        bool plays = controller.IsAnimatorStateWithNameActive("Dash");
        float time = controller.GetAnimatorStateTime(false);
        if (inDashAnim)
        {
            controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = Strength(time);
            return plays && time <= ClipEnds;
        }
        if (plays) (inDashAnim, currentDashDuration) = (true, controller.GetAnimatorStateTotalTime());
        return true;
    }

    float Strength(float time) => currentCurve?.At(time) ?? 1;

    // What is pressed too early comes as soon as it may.
    bool TryLeave()
    {
        attackWaits |= IsPressed(InputType.attack);
        jumpWaits |= IsPressed(InputType.jump);
        if (jumpWaits && HasJump && timeSinceInState > GlobalGameParam.singleton.minimumTimeAfterDashToJump)
        {
            controller.PerformJump(Quaternion.Identity);
            GoTo(StateNames.NormalMovement);
        }
        else if (AsksToFly) GoTo(StateNames.FlyMode);
        return !isActive;
    }

    void EndOfDash()
    {
        if (controller.Slide && Is(StateNames.Slide)) GoTo(StateNames.Slide);
        else GoOn();
        playerStatemachine.SendMessageToStateMachine(IsAirDash ? PlayerStateMachineMessage.dashResetTimer : PlayerStateMachineMessage.dodgeResetTimer);
        if (attackWaits) playerStatemachine.walkRun.RememberAttack();
    }

    public override void FixedUpdateState()
    {
        controller.NotePush(controller.AsHeStands(Stick.X));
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
        float force = Strength((float)fixedUpdateCpt++ / maxAddForceCount) * maxDashX * StepShare;
        if (IsAirDash && Is(StateNames.Slide) && controller.SlideForceSign != Sign(dashDirection.X)) force /= 2;
        if (!IsAirDash) FollowSlope(speedLimit: float.MaxValue);
        MovementUtility.AddForceXY(dashDirection * new Vector2(force, force * YForceRatio), controller,
            controller.MaxRunSpeedX * Strength(timeSinceInState / currentDashDuration), controller.maxSpeedY);
    }

    public override void Exit()
    {
        controller.CanPerformUturn = controller.CanFlipCharacter = true;
        controller.EnableCharacterColliderWhenPossible();
        ForgetWay();
        if (animDriven)
        {
            controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
            if (controller.AnimationEventHandler.Is(out var events)) events.SetCannotMoveTavikBox();
        }
        StopShowing();
        base.Exit();
    }

    void ForgetWay()
    {
        controller.alignToGround |= heldAlignment;
        overrideDashDirection = heldAlignment = false;
    }

    /// For that many seconds he takes the ground's angle at once.
    public IEnumerator<Wait> FastAlignToGround(float duration)
    {
        float before = controller.alignToGroundSpeed;
        controller.alignToGroundSpeed = float.MaxValue;
        yield return Wait.Seconds(duration);
        controller.alignToGroundSpeed = before;
    }
}

/// The animator knows the numbers.
public enum DashType { Ground = 0, Air = 1, MiniAir = 2 }
