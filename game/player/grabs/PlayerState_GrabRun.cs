/// The hero charges with the character that he holds, runs down everything in his way, and throws the character at the end.
/// This state belongs under "Grab", and is entered with the transform of the held character.
public class PlayerState_GrabRun : PlayerState
{
    const float TurnPause = 0.25f;                              // seconds between two turns
    const float DashingStickTilt = 0.4f;

    public float grabRunDuration = 1;                           // seconds
    public Curve grabRunForceXDuringTime;                       // multiplies the run speed
    public float attackValue = 1;
    public Vector2 attackForceValue;

    PlayerState_Grab grabState;
    TavikTimer grabRunTimer;
    Transform target;
    bool startedThrowing;
    float lastSpriteFlip;                                       // despite the name, seconds until the hero may turn again

    public override void Init()
    {
        base.Init();
        grabState = (PlayerState_Grab)ParentState;
        grabRunTimer ??= TavikTimer.Init(playerStatemachine, grabRunDuration);
        target = null;
    }

    public override void GetTransitionParam(object param)
    {
        if (param is Transform held) target = held;
    }

    public override void Enter()
    {
        grabRunTimer.ResetTimer(grabRunDuration, playerStatemachine);
        PerformGrabRun();
        base.Enter();
    }

    public void PerformGrabRun()
    {
        if (target != null)
        {
            if (target.GetBelow<Custom2DController>(true).Is(out var held) && held.Animator != null) held.Animator.SetBool("Grabbed_Run", true);
            grabState.AttachEnemy();
        }
        (controller.PerformUturn, controller.CanFlipCharacter, controller.CanPerformUturn) = (0, true, false);
        (lastSpriteFlip, startedThrowing) = (0, false);
        Show("Grab_Run", true);

        var fight = controller.Fight;
        fight.CurrentAttack = new PlayerAttack { onlyHitOneTimePerTarget = false };
        fight.SetCurrentAttackValue(attackValue);
        fight.SetCurrentForceValue(attackForceValue);
        controller.DesactivateDamageReceiver(true);
        fight.AttackColliderOn(false, false);
    }

    public override void UpdateState()
    {
        bool asks = controller.PlayerInput is { } player && MathF.Abs(player.Axis(ActionId.Dash)) > DashingStickTilt || IsPressed(InputType.dashButton);
        if (asks && !PauseManager.IsTimePaused && controller.CanDash()) GoTo(StateNames.Dash);
        else base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        MovementUtility.AddForceX(UpdateGrabRun(), controller, Speed, controller.maxSpeedY);
        CheckDirection();
        if (target == null && !startedThrowing) playerStatemachine.SendMessageToStateMachine(PlayerStateMachineMessage.endOfGrab);
        else base.FixedUpdateState();
    }

    float Speed => controller.maxRunSpeedX * (grabRunForceXDuringTime is { Count: > 0 } curve ? curve.At(grabRunTimer.GetElapsedTime() / grabRunDuration) : 1);

    /// Returns the force that drives the hero forwards.
    public float UpdateGrabRun()
    {
        if (grabRunTimer.GetElapsedTime() < grabRunDuration && !startedThrowing) return controller.Facing * Speed;
        if (!startedThrowing && target != null) ThrowEnemy();
        return 0;
    }

    public void CheckDirection()
    {
        if (lastSpriteFlip > 0) lastSpriteFlip -= Clock.Step;
        else if (controller.CanFlipCharacter && controller.PerformUturn <= 0) Steer(controller.FlipIfUpsideDown(Stick.X));
    }

    void Steer(float horizontal)
    {
        float facing = controller.GetSpriteDirection();
        controller.Direction = MathF.Abs(horizontal) > 0.3f ? Sign(horizontal) : facing;
        if (horizontal * facing >= 0) return;
        controller.FlipCharacter(false);
        lastSpriteFlip = TurnPause;
        playerStatemachine.SendMessageToStateMachine(PlayerStateMachineMessage.FlipGrabbedCharacter);
    }

    public void ThrowEnemy()
    {
        AllowTurning(false);
        startedThrowing = true;
        Show("Grab_Run", false);
        Show("Grab_Project", true);
        if (target.Get<StateMachine>().Is(out var held)) held.TransitionTo(StateNames.Thrown, new Vector2(controller.Facing, 0));
        else grabState.ReleaseEnemy();                          // a held thing has no state machine: if it weren't released, it would stay weightless
        target = grabState.target = null;
    }

    public override void Exit()
    {
        target = null;
        controller.Fight.AttackColliderOff();
        controller.ActivateDamageReceiver();
        AllowTurning(true);
        Show("Grab_Project", false);
        Show("Grab_Run", false);
        base.Exit();
    }
}
