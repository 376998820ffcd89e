/// The hero slides down a slope. He steers a little, and may jump, strike and dash on his way down.
public partial class PlayerState_Slide : PlayerState
{
    const string SLIDE_ENTER_BASE = "PC_Slide_Enter", SLIDE_EXIT_BASE = "PC_Slide_Exit", SLIDE_DEFAULT = "Default";
    [AudioEvent] const string DefaultEnterSound = $"{SLIDE_ENTER_BASE}_{SLIDE_DEFAULT}", DefaultExitSound = $"{SLIDE_EXIT_BASE}_{SLIDE_DEFAULT}";

    public float forceMultiplier = 1;
    public float alignToGroundSpeedMultiplier = 2;
    public float normalMovementForceMultiplier = 0.33f;         // share of his steering that the hero keeps on the ground
    public float groundCheckSizeMultiplier = 2.5f;              // a larger probe keeps the hero on the ground over bumps
    public float maximumGroundCheckColliderRadius = 5;
    public float minJumpAnimTimeToStickOnWall = 0.9f;           // share of the jump's clip after which the hero can stick to a wall; `Init` replaces it with the value of `PlayerState_WalkRun`

    SlideTriggerParam slideParam = new(), oldParamValues;
    int slideZones;
    bool jumpOnReleaseButton, isSoundPlaying, needToResetStickForNewDash = true, nextIsChangePlayer;
    (float gravity, float alignSpeed, float probeRadius)? own;  // the hero's own values, kept while the slide changes them

    /// A reset doesn't call `Exit`, so the hero's own values are restored here, too.
    public override void Init()
    {
        base.Init();
        RevertPlayerValues();
        (slideLastForce, slideLastForceTransfert, currentBoost, controller.SlideForceSign) = (Vector2.Zero, Vector2.Zero, default, 0);
        (slideParam, oldParamValues) = (new(), null);
        if (playerStatemachine.GetState(StateNames.NormalMovement) is not PlayerState_WalkRun run) return;
        (jumpOnReleaseButton, minJumpAnimTimeToStickOnWall) = (run.jumpOnReleaseButton, run.minJumpAnimTimeToStickOnWall);
        controller.InitDashTimer(controller.dashCooldown);
        controller.InitDodgeTimer(controller.dodgeCooldown);
    }

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is SlideTriggerParam zone) (slideParam, oldParamValues) = (zone, null);
    }

    /// Called when the slide begins, and again after each dash.
    public override void Enter()
    {
        needToResetStickForNewDash = fisrtTimeSlideGrounded = controller.Slide = true;
        nextIsChangePlayer = false;
        slideZones = 1;
        ApplySlideValues();
        base.Enter();
    }

    void ApplySlideValues()
    {
        var probe = controller.GroundCheckCollider;
        own ??= (controller.customGravity, controller.alignToGroundSpeed, probe.radius);
        UseZone(slideParam);
        controller.alignToGroundSpeed = own.Value.alignSpeed * alignToGroundSpeedMultiplier;
        probe.radius = float.Min(own.Value.probeRadius * groundCheckSizeMultiplier, maximumGroundCheckColliderRadius);
        controller.SetCollidersBoneFollowersToFixedUpdate(true);
        controller.EnableCollidersBoneFollowers(false);
    }

    void UseZone(SlideTriggerParam zone)
    {
        slideParam = zone;
        if (own is { } before) controller.customGravity = before.gravity * zone.gravityRatio;
    }

    public void RevertPlayerValues()
    {
        if (own is not { } before) return;
        own = null;
        (controller.customGravity, controller.alignToGroundSpeed, controller.GroundCheckCollider.radius) = before;
        controller.EnableCollidersBoneFollowers(true);
        controller.SetCollidersBoneFollowersToFixedUpdate(false);
        Sound(false);
    }

    // ---- what the buttons do

    public override void UpdateState()
    {
        controller.UpdateChargedJump();
        controller.UpdateJump(1);
        bool listens = !PauseManager.IsTimePaused && controller.EnableInputs && !IsInState(StateNames.SlideDash);
        if (!listens || !TryStartAction()) base.UpdateState();
    }

    bool TryStartAction()
    {
        if (IsDashReleased) needToResetStickForNewDash = false;
        if (HasJumpLeft && IsPressed(jumpOnReleaseButton ? InputType.jumpRelease : InputType.jump))
        {
            PerformPressedJump();
            Sound(false);
        }
        else if (controller.FightP.Is(out var fight) && (IsPressed(InputType.attack) || IsPressed(InputType.heavyAttack)))
            fight.PerformAttack(true, !IsPressed(InputType.attack), false);
        else if (MeetsWall) GoTo(StateNames.StickOnWall);
        else if (WantsToFly) GoTo(StateNames.FlyMode);
        else if (!needToResetStickForNewDash && WantsDash && IsDashReady)
        {
            GoTo(StateNames.SlideDash);
            if (IsInState(StateNames.SlideDash)) RevertPlayerValues();
        }
        else return false;
        return true;
    }

    bool MeetsWall
    {
        get
        {
            if (controller.NoStickOnWall > 0 || controller.IsGrounded || controller.Pushed || !controller.WallFront && !controller.WallBack) return false;
            bool isJumpShown = controller.IsAnimatorStateWithNameActive("WallFront_Grounded")
                || controller.IsAnimatorStateWithTagActive("Jump") && controller.GetAnimatorStateTime(false) <= minJumpAnimTimeToStickOnWall;
            return (controller.IsFalling || !controller.IsJumping || !isJumpShown) && !controller.IsAnimatorStateWithTagActive("Hit");
        }
    }

    public override void FixedUpdateState()
    {
        float horizontal = ReadStick();
        if (controller.IsGrounded)
        {
            if (!controller.IsJumping && own is not null) Sound(true);
            horizontal *= normalMovementForceMultiplier;
        }
        UpdateSlideBehavior();
        if (IsInState(StateNames.SlideDash))
        {
            needToResetStickForNewDash = true;
            controller.ResetDashTimer();
            controller.ResetDodgeTimer();
        }
        else
        {
            if (!controller.IsGrounded) controller.MeshDirectionChoose(horizontal, false, false, 1, true);
            controller.NormalMovement(horizontal, LayerGround, false);
        }
        if (controller.IsGrounded && (!controller.Slide || slideZones < 1)) GoTo(StateNames.NormalMovement);
        bool goesAlong = controller.SlideForceSign == controller.Facing || MathF.Abs(controller.DesiredSpeedX) < 0.1f;
        ShowSlide(controller.Slide && goesAlong && controller.RigidB2D.Velocity.Length() > 0.1f);
        base.FixedUpdateState();
    }

    float ReadStick() => controller.EnableInputs ? controller.FlipIfUpsideDown(SidewaysPart(Stick.X, Stick.Y)) : 0;

    void ShowSlide(bool slides)
    {
        if (controller.Animator != null) controller.Animator.SetBool(AnimToHashCode.slide, slides);
    }

    // Each kind of ground may have its own sound.
    void Sound(bool on)
    {
        if (isSoundPlaying == on) return;
        isSoundPlaying = on;
        string name = $"{(on ? SLIDE_ENTER_BASE : SLIDE_EXIT_BASE)}_{controller.GroundCheckComp.GetGroundType()}";
        Audio.Fire(Audio.Exists(name) ? name : on ? DefaultEnterSound : DefaultExitSound, controller.Object);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        switch (enumValue)
        {
            case PlayerStateMachineMessage.dashResetTimer: controller.ResetDashTimer(); break;
            case PlayerStateMachineMessage.dodgeResetTimer: controller.ResetDodgeTimer(); break;
            case PlayerStateMachineMessage.SlideBoost when value is SlideBoostValues boost: currentBoost = boost; break;
            case PlayerStateMachineMessage.SlideEnterNew:
                slideZones++;
                if (value is not SlideTriggerParam zone) break;
                oldParamValues = slideParam;
                UseZone(zone);
                break;
            case PlayerStateMachineMessage.SlideExit:
                slideZones--;
                if (oldParamValues is not null) UseZone(oldParamValues);
                break;
        }
    }

    public override bool CanExitState(string nextStateTag)
    {
        nextIsChangePlayer = nextStateTag == StateNames.ChangePlayer;
        return base.CanExitState(nextStateTag);
    }

    public override void Exit()
    {
        RevertPlayerValues();
        controller.Slide = false;
        slideLastForceTransfert = nextIsChangePlayer ? slideLastForce : Vector2.Zero;
        (slideLastForce, currentBoost) = (Vector2.Zero, default);
        ShowSlide(false);
        base.Exit();
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(true);
        base.FixedUpdatePlayerIAState();
    }
}
