/// The hero stands, walks, runs, jumps and falls as his player wants. All other moves begin here and end here.
public partial class PlayerState_WalkRun : PlayerState
{
    const float IceSlideSpeed = 5;                              // units a second; a hero who stops running on ice counts as sliding until he is slower than this
    const string NoEasyWallJumpTag = "NoEasyWallJump";

    public float maxControlEnemyDistance = 10;                                  // units to a beaten enemy that the hero can take over
    public float minTimeBeforeWaitingAnim = 5, maxTimeBeforeWaitingAnim = 10;   // seconds of standing
    public bool jumpOnReleaseButton;
    public float minJumpAnimTimeToStickOnWall = 0.9f;           // share of the jump's clip that must have played before the hero can hold on to a wall
    public bool disableInputWaitForEndOfBirthAnim;              // the hero ignores the buttons until the clip in which he appears has ended

    public bool jumpNextFixedUpdate { get; set; }
    float timeSinceNotMoving, effectiveWaitBeforeWaitIdleAnim;
    bool playBirthAnim = true;

    public override void Init()
    {
        base.Init();
        PickIdleDelay();
        playBirthAnim = true;
        ForgetPresses();                                        // from the hero's last use, before he went back to the pool
        jumpedAt = float.NegativeInfinity;
        controller.InitDashTimer(controller.dashCooldown);
        controller.InitDodgeTimer(controller.dodgeCooldown);
    }

    void PickIdleDelay() => effectiveWaitBeforeWaitIdleAnim = Dice.Shared.Float(minTimeBeforeWaitingAnim, maxTimeBeforeWaitingAnim);

    public override void Enter()
    {
        (needToResetStickForNewDash, jumpReleasedSinceLastOne) = (!playerStatemachine.baseState.WasDashReleased, true);
        controller.CanPerformUturn = controller.CanFlipCharacter = true;
        controller.ResumesFlying = false;
        if (Clock.Now > jumpRememberedUntil) jumpRememberedUntil = 0;        // or a jump that was pressed long ago, during another move, would still come now
        timeSinceNotMoving = 0;
        if (playBirthAnim)
        {
            playBirthAnim = false;
            if (disableInputWaitForEndOfBirthAnim) controller.EnableInputs = false;
            controller.AnimatorPlay("Birth");
        }
        base.Enter();
    }

    public override void Exit()
    {
        ForgetPresses();
        base.Exit();
    }

    public override void UpdateState()
    {
        controller.UpdateChargedJump();
        if (controller.Fight != null) controller.Fight.AttackColliderOff();
        controller.UpdateJump(1);
        controller.UnderWorldSoulSpecificBehavior(timeSinceInState);
        if (!TryStartAction()) base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        UpdateRememberedJump();
        if (jumpNextFixedUpdate) Jump();
        bool ejected = GetIsEjectedCannotMove();
        float horizontal = controller.KeepDistanceToFriends(ReadStick(ejected), LayerGround);
        controller.KeepFooting(horizontal, LayerGround);
        controller.NormalMovement(horizontal, LayerGround, ejected);
        UpdateWaiting();
        if (controller.NextNeedRefreshWall > 0) FeelWallsAfterTurn();
        else if (TryStickOnWall(horizontal)) return;
        base.FixedUpdateState();
    }

    float ReadStick(bool ejected)
    {
        bool listens = !PauseManager.IsTimePaused && !PlayerUI.IsPauseMenuShown;
        float horizontal = listens ? controller.FlipIfUpsideDown(Inputs.data.horizontal) : 0, vertical = listens ? Inputs.data.vertical : 0;
        if (!controller.EnableInputs) horizontal = 0;
        else if (!ejected) controller.TurnToward(horizontal);
        return SidewaysPart(horizontal, vertical);
    }

    /// Whether a hit has thrown the hero: he must land and get up before he can move.
    bool GetIsEjectedCannotMove()
    {
        var tuning = GlobalGameParam.singleton;
        if (tuning.ejectedPlayersCannotMoveRatio >= 1 || IsInState(StateNames.Thrown)) return false;
        return controller.Ejected || controller.IsAnimatorStateWithNameActive("FallingHit")
            || controller.IsAnimatorStateWithNameActive("LandingHit") && controller.GetAnimatorStateTime(false) < tuning.animRatioCanMoveAgainEjected;
    }

    // ---- jumps

    void Jump()
    {
        controller.RefreshWalls();
        if (WantsWallJump())
        {
            if (controller.WallBack) JumpOffWall(controller.GetSpriteDirection());
            else
            {
                float away = -controller.GetSpriteDirection();
                controller.FlipCharacter(true);
                JumpOffWall(away);
            }
        }
        else if (controller.NoCanFlipTime <= 0.25f) controller.PerformJump(Quaternion.Identity);
        jumpReleasedSinceLastOne = jumpNextFixedUpdate = false;
    }

    /// The hero jumps off the wall if the stick points away from it, if he clings to it, or if no other jump is left.
    public bool WantsWallJump()
    {
        if (controller.IsGrounded || controller.NoCanFlipTime > 0.05f || !AllowsWallJump(controller.WallFront, controller.WallFrontComp) && !AllowsWallJump(controller.WallBack, controller.WallBackComp)) return false;
        return DirOtherSideOfWall() || (!controller.IsJumping || controller.jumpIndex != 1) && (controller.AvailableJumps <= 0 || IsInState(StateNames.StickOnWall));
    }

    static bool AllowsWallJump(bool touches, WallCheck wall) => touches && (wall == null || !wall.ContainsTag(NoEasyWallJumpTag));

    bool DirOtherSideOfWall()
    {
        float pushed = Inputs.GetAxisInputValue(InputType.horizontal, DisabledType.none);
        if (MathF.Abs(pushed) < 0.3f) return false;
        bool forward = Sign(pushed) == controller.GetSpriteDirection();
        if (IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule)) forward = !forward;
        return controller.WallFront && !forward || controller.WallBack && forward;
    }

    // ---- walls

    void FeelWallsAfterTurn()
    {
        if (--controller.NextNeedRefreshWall == 0) controller.RefreshWalls();
    }

    bool TryStickOnWall(float horizontal)
    {
        if (controller.NoStickOnWall > 0 || controller.Pushed || controller.IsGrounded || controller.IsJumping || MathF.Abs(horizontal) <= 0.5f) return false;
        bool forward = Sign(horizontal) == controller.GetSpriteDirection();
        if (!(forward ? controller.WallFront && IsUpright(controller.WallFrontComp) : controller.WallBack && IsUpright(controller.WallBackComp))) return false;
        if (!controller.IsFalling || controller.IsAnimatorStateWithNameActive("WallFront_Grounded") || controller.IsAnimatorStateWithTagActive("Hit")) return false;
        if (controller.IsAnimatorStateWithTagActive("Jump") && controller.GetAnimatorStateTime(false) <= minJumpAnimTimeToStickOnWall) return false;
        GoTo(StateNames.StickOnWall);
        return IsInState(StateNames.StickOnWall);
    }

    static bool IsUpright(WallCheck wall) => wall == null || wall.IsUpright;

    // ---- waiting

    void UpdateWaiting()
    {
        if (controller.IdleType is IdleType.pushedFront or IdleType.pushedBack) return;
        bool slides = controller.LastGroundWasSlippy && MathF.Abs(controller.RigidB2D.Velocity.X) >= IceSlideSpeed;
        if (controller.DesiredSpeedX > 0.1f || !controller.IsGrounded || controller.IdleType == IdleType.sliding && !controller.LastGroundWasSlippy)
        {
            timeSinceNotMoving = 0;
            controller.SetIdle(slides ? IdleType.sliding : IdleType.normal);
        }
        else if (controller.IdleType == IdleType.sliding)
        {
            if (!slides) controller.SetIdle(IdleType.normal);
        }
        else if (!CinematicManager.isInCinematic) Wait();
    }

    void Wait()
    {
        timeSinceNotMoving += Clock.Step;
        if (timeSinceNotMoving <= effectiveWaitBeforeWaitIdleAnim || controller.IdleType == IdleType.waiting) return;
        if (controller.Animator != null) controller.Animator.SetFloat("IdleWaitingIndex", Dice.Shared.Int(0, controller.IdleAnimCount));
        controller.SetIdle(IdleType.waiting);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        switch (enumValue)
        {
            case PlayerStateMachineMessage.dashResetTimer: controller.ResetDashTimer(); break;
            case PlayerStateMachineMessage.dodgeResetTimer: controller.ResetDodgeTimer(); break;
            case PlayerStateMachineMessage.StopIdleWaitingAnim:
                timeSinceNotMoving = 0;
                PickIdleDelay();
                break;
        }
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(true);
        base.FixedUpdatePlayerIAState();
    }
}
