/// An enemy leaps aside along the ground. Nothing can hurt it meanwhile.
public class EnemyGround_Dash : EnemyState
{
    const float ClipEnd = 0.95f;
    const float PushedStickTilt = 0.1f;

    static readonly Enum DodgeIsOver = PlayerStateMachineMessage.dodgeResetTimer;

    public float dashDuration = 0.5f;                           // seconds
    public Curve dashForceXDuringTime;                          // push and speed limit during the dash, as multiples of the enemy's running speed
    public bool flip = true;                                    // it turns to where it dashes

    float? givenDirection;
    float dashDirection;
    int fixedUpdateCpt;

    int MaxAddForceCount => int.Max(1, (int)(dashDuration / Clock.Step));
    static float TimeStepFactor => 2 - 33 * Clock.Step;

    public override void Init()
    {
        base.Init();
        givenDirection = null;
    }

    public override void GetTransitionParam(object param)
    {
        if (param is int side) givenDirection = side;
        else if (param is Vector2 way) givenDirection = way.X;
        else if (param is Custom2DController threat) givenDirection = -SideOf(threat.Transform.Position.X);
    }

    public override void Enter()
    {
        fixedUpdateCpt = 0;
        if (controller.damageReceiverCollider != null) controller.DesactivateDamageReceiver(true);
        dashDirection = Sign(givenDirection ?? SteeredDirection());
        if (flip && dashDirection != controller.GetSpriteDirection()) controller.FlipCharacter(true);
        controller.CanPerformUturn = controller.CanFlipCharacter = false;
        controller.EnableCharacterCollider(false);
        Show("Dashing", true);
        controller.AnimatorCrossFade("Dash", 0.1f);
        base.Enter();
    }

    float SteeredDirection()
    {
        float facing = controller.GetSpriteDirection();
        if (!controller.inputHandler.Is(out var inputs)) return facing;
        if (controller.IsPressed(InputType.dashButton)) return MathF.Abs(inputs.data.horizontal) > PushedStickTilt ? inputs.data.horizontal : facing;
        return PauseManager.IsTimePaused || !controller.isControlled ? facing : inputs.data.dash;
    }

    public override void UpdateState()
    {
        if (controller.isControlled && controller.EnableInputs && !PauseManager.IsTimePaused && controller.HasJump && controller.IsPressed(InputType.jump))
        {
            controller.PerformJump(Quaternion.Identity);
            GoTo(StateNames.NormalMovement);
        }
        else base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (timeSinceInState >= dashDuration || IsPlaying("Dash") && ClipProgress > ClipEnd && fixedUpdateCpt > 0)
        {
            GoTo(StateNames.NormalMovement);
            StateMachine.SendMessageToStateMachine(DodgeIsOver);
        }
        else if (fixedUpdateCpt <= MaxAddForceCount) Push();
    }

    void Push()
    {
        controller.FollowGround(LayerGround);
        float force = SpeedAt((float)fixedUpdateCpt++ / MaxAddForceCount) * dashDirection * TimeStepFactor;
        MovementUtility.AddForceXY(new Vector2(force, 0), controller, SpeedAt(timeSinceInState / dashDuration), controller.maxSpeedY);
    }

    float SpeedAt(float time) => controller.MaxRunSpeedX * (dashForceXDuringTime?.At(time) ?? 1);

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        controller.ActivateDamageReceiver();
        controller.CanPerformUturn = controller.CanFlipCharacter = true;
        Show("Dashing", false);
        controller.EnableCharacterColliderWhenPossible();
        givenDirection = null;
        base.Exit();
    }
}
