/// Helpers that all states of a hero share.
public abstract class PlayerState : State
{
    protected const float PushedStickTilt = 0.8f, RestingStickTilt = 0.65f; // least tilt of the second stick that makes heroes dash; below `RestingStickTilt`, the stick counts as released

    protected PlayerStateMachine_Generic playerStatemachine;
    protected PlayerControllerCustom controller;

    public override void Init()
    {
        playerStatemachine = (PlayerStateMachine_Generic)StateMachine;
        controller = playerStatemachine.controller;
        base.Init();
    }

    /// Everything that a hero can stand on: the ground of his layer, and platforms that carry only heroes.
    protected LayerMask LayerGround => LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround);

    protected InputHandler Inputs => controller.inputHandler;

    protected bool IsPressed(InputType type) => Inputs.GetInputValue(type, DisabledType.none);

    protected bool IsInState(string state) => playerStatemachine.IsStateActive(state);

    protected static bool IsRuleActive(SpecialRules.RuleType rule) => SpecialRules.IsRuleActive(rule);

    protected static bool IsGravityReversed => IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule);

    protected void GoTo(string state, object param = null) => playerStatemachine.TransitionTo(state, param);

    /// Ends a move. If the move interrupted a flight, the hero flies on.
    protected void ResumeMovement() => GoTo(controller.ResumesFlying && controller.CanEnterFlyMode ? StateNames.FlyMode : StateNames.NormalMovement);

    /// Whether a transformation is over and the hero must turn back now.
    protected bool MustLeaveForm => controller.TransformationManager.Is(out var forms) && forms.IsInTransitionTransform_Out
        && !IsInState(StateNames.Transform) && !IsInState(StateNames.FastRunTransition) && !IsInState(StateNames.Slide);

    /// At rest while the game is paused.
    protected Vector2 Stick => PauseManager.IsTimePaused ? Vector2.Zero : new(Inputs.data.horizontal, Inputs.data.vertical);

    protected void AllowTurning(bool allowed) => controller.CanPerformUturn = controller.CanFlipCharacter = allowed;

    /// Sets a bool of the hero's animator.
    protected void Show(string parameter, bool on)
    {
        if (controller.Animator != null) controller.Animator.SetBool(parameter, on);
    }

    /// Sets a trigger of the hero's animator.
    protected void SetTrigger(string trigger)
    {
        if (controller.Animator != null) controller.Animator.SetTrigger(trigger);
    }

    /// Returns on which side of the hero `x` is: 1 for right, -1 for left.
    protected float SideOf(float x) => Sign(x - controller.GetPosition().X);

    /// A stick that points mostly up or down doesn't steer.
    protected static float SidewaysPart(float horizontal, float vertical) => MathF.Abs(vertical) > 0.5f && MathF.Abs(horizontal) < 0.5f ? 0 : horizontal;

    /// Whether the hero can jump now. In levels without a second jump, he can't in mid-air.
    protected bool HasJumpLeft => controller.IsGrounded
        || controller.AvailableJumps > 0 && (controller.CanJumpFromGround || controller.IsAbilityAvailable(AbilityType.DoubleJump));

    protected bool MayChargeAttack => !controller.IsJumping && controller.IsGrounded && !controller.IsAnimatorStateWithNameActive("ReleaseSpecialAttack");

    protected float DashTilt => PauseManager.IsTimePaused ? 0 : MathF.Abs(Inputs.data.dash) + MathF.Abs(Inputs.data.verticalDash);

    /// Holding the stick or the button starts only one dash, so it must be released first.
    protected bool IsDashReleased => DashTilt < RestingStickTilt && !IsPressed(InputType.dashButton);

    protected bool WantsDash => (DashTilt > PushedStickTilt || IsPressed(InputType.dashButton)) && controller.CanDash();

    /// Whether the cooldown of the requested kind of dash is over.
    protected bool IsDashReady => controller.IsIsDodgeOrDashGood(Inputs.data.verticalDash, IsPressed(InputType.dashButton), Inputs.data.vertical);

    protected bool WantsToFly => IsPressed(InputType.controlledAction) && controller.CanEnterFlyMode && (controller.FlyModeRemainingTime > 0 || controller.MaxFlyModeTime <= 0);

    /// Lets the hero's body follow the slope without pushing it, and keeps its speed within the limit.
    protected void FollowSlope(float speedLimit)
    {
        var step = controller.GroundMovementParameters(controller.GetSpriteDirection());
        (step.runSpeed, step.maxRunSpeedX, step.maxSpeedY) = (0, speedLimit, speedLimit);
        MovementUtility.AddForceX(ref step, false, LayerGround, controller.IsGrounded);
    }

    /// Returns whether the player asked for an attack, even if it wasn't allowed.
    protected bool TryAttack()
    {
        if (controller.FightP is not { } fight || fight == null) return false;
        if (IsPressed(InputType.attack)) fight.PerformAttack(false, false, false);
        else if (fight.CanPerformHeavyAttack()) fight.PerformAttack(false, true, false);
        else return false;
        return true;
    }

    /// Makes the jump that the player has just asked for, and returns whether the hero could jump. The jump wins over a blow that is pressed together with it.
    protected bool PerformPressedJump()
    {
        playerStatemachine.walkRun.NoteJumpTime();
        return controller.PerformJump(Quaternion.Identity);
    }

    /// Makes a transformed hero jump if the player presses jump, or pressed it just before the landing. Returns whether the hero jumps.
    protected bool TryFormJump()
    {
        if (IsPressed(InputType.jump)) playerStatemachine.walkRun.BufferJump();
        if (!HasJumpLeft || !playerStatemachine.walkRun.ConsumeJump()) return false;
        controller.PerformJump(Quaternion.Identity);
        return true;
    }

    /// Jumps away from the wall. Turning is blocked for a moment, because it would spoil the jump.
    protected void JumpOffWall(float direction)
    {
        playerStatemachine.walkRun.NoteJumpTime();
        controller.JumpWallDirection = direction;
        SaveManager.GetSavedData().savedGameValues.IncreaseWallJumpCount(controller);
        controller.NoCanFlipTime = 0.25f;
        controller.NoUturnTime = 0.5f;
        bool glides = controller.underworldSoul != null && controller.underworldSoul.gliding;
        controller.PerformJump(2, glides ? 0 : 2, Quaternion.Identity, false);
        controller.wallJumpDoneSinceLastGrounded = true;
    }
}
