/// A walking enemy runs and jumps as its hero steers.
public partial class EnemyGroundControlledNormalMovement : EnemySteeredState
{
    const float DropThreshold = -0.9f;                              // share of the full stick: pushed down at least this far, jump drops through a thin platform
    const float RestingStickTilt = 0.65f, PushedStickTilt = 0.8f;   // shares of the full dash stick: released below the first, pushed above the second
    const float StillStickTilt = 0.1f, MinStickAlongBody = 0.5f;

    public float dashCooldown = -1;                             // seconds; below 0, it can't dash
    public bool reverseStickXWhenWalkingOnRoof;                 // on a ceiling, left and right swap once the stick has been released for a moment
    public bool movementFromStick;                              // for enemies that walk on walls: the stick is pushed along the enemy's body, not just left or right
    public bool cannotMoveIfWall;                               // if on, walls stop the enemy, however the ground slopes there

    float timeNotMoving;                                        // seconds
    bool needToResetStickForNewDash = true;

    public bool ReverseXControl { get; set; }

    public static bool CanDash(Custom2DController controller) =>
        controller.stateMachine.GetState(StateNames.NormalMovement) is EnemyGroundControlledNormalMovement { dashCooldown: > 0 };

    public override void Init()
    {
        base.Init();
        if (dashCooldown > 0) controller.InitDodgeTimer(dashCooldown);
        (timeNotMoving, ReverseXControl) = (0, false);
        ForgetJump();
    }

    public override void Enter()
    {
        needToResetStickForNewDash = true;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (controller.EnableInputs && TryStartAction()) return;
        base.UpdateState();
    }

    bool TryStartAction()
    {
        if (TryDropThrough() || CanAct && (TryJump() || TryDash() || controller.isControlled && Fight.ControlledAttacksCheck())) return true;
        bool mayLeave = CanAct && controller.IsGrounded && HasSatLongEnough;
        ShowLeaveButton(mayLeave);
        return mayLeave && TryLeave();
    }

    // ---- what the buttons start

    bool TryDropThrough()
    {
        if (!controller.IsGrounded || controller.GroundCheckComp is not { isOnOneWay: true } || controller.inputHandler.data.vertical >= DropThreshold
            || !controller.IsPressed(InputType.jumpHold) || !controller.IsAbilityAvailable(AbilityType.FallFromOneWay)) return false;
        controller.FallFromOnWayPlatform();
        return true;
    }

    bool TryDash()
    {
        if (dashCooldown <= 0 || !controller.IsAbilityAvailable(AbilityType.Dash)) return false;
        float stick = MathF.Abs(controller.inputHandler.data.dash);
        bool button = controller.IsPressed(InputType.dashButton);
        if (needToResetStickForNewDash) needToResetStickForNewDash = stick >= RestingStickTilt || button;
        if (needToResetStickForNewDash || !controller.IsGrounded || !controller.IsDodgeTimerGood() || stick <= PushedStickTilt && !button) return false;
        controller.ResetDodgeTimer();
        GoTo(StateNames.Dash);
        return true;
    }

    // ---- moving

    public override void FixedUpdateState()
    {
        if (controller.IsDead) return;
        UpdateHeldJump();
        controller.ComputeNearCliff();
        float wanted = IsPlaying("Ready") ? 0 : ReadStick();
        var along = WallPush(wanted);
        controller.Steer(wanted = FaceStickDirection(wanted), along);
        controller.UpdateEnemyJump();
        base.FixedUpdateState();
    }

    float ReadStick()
    {
        if (!CanAct) return 0;
        var stick = new Vector2(controller.inputHandler.data.horizontal, controller.inputHandler.data.vertical);
        if (reverseStickXWhenWalkingOnRoof)
        {
            timeNotMoving = MathF.Abs(stick.X) < StillStickTilt ? timeNotMoving + Clock.Step : 0;
            if (timeNotMoving > GlobalGameParam.singleton.resetDirectionRoofCD) ReverseXControl = controller.WalkOnRoof();
            if (ReverseXControl) stick.X = -stick.X;
        }
        if (!movementFromStick) return stick.X;
        if (stick.LengthSquared() > 1) stick = Unit(stick);
        float along = Vector2.Dot(stick, controller.Transform.Right.Flat());
        return MathF.Abs(along) > MinStickAlongBody ? Sign(along) * stick.Length() : 0;
    }

    Vector2 WallPush(float wanted)
    {
        bool isAtWall = cannotMoveIfWall && controller.IsGrounded && !controller.IsJumping && (controller.WallFront && wanted > 0 || controller.WallBack && wanted < 0);
        return isAtWall ? controller.Transform.Right.Flat() * Sign(wanted) : Vector2.Zero;
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.dashResetTimer) controller.ResetDashTimer();
        else if (enumValue is PlayerStateMachineMessage.dodgeResetTimer) controller.ResetDodgeTimer();
    }
}
