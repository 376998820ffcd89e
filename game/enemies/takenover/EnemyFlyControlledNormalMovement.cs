/// A flying enemy goes where its hero steers.
public class EnemyFlyControlledNormalMovement : EnemySteeredState
{
    public float dashCooldown = -1;                             // seconds; below 0, there is no dash

    TavikTimer dashTimer;

    public override void Init()
    {
        base.Init();
        if (dashCooldown > 0) dashTimer = TavikTimer.Init(controller, dashCooldown, false, dashTimer);
    }

    public override void UpdateState()
    {
        if (controller.EnableInputs && !PauseManager.IsPaused && TryStartAction()) return;
        base.UpdateState();
    }

    bool TryStartAction()
    {
        if (controller.IsAbilityAvailable(AbilityType.Jump) && controller.IsPressed(InputType.jump))
        {
            GoTo(StateNames.FlySpecialJump);
            return true;
        }
        if (controller.isControlled && Fight.ControlledAttacksCheck()) return true;
        bool mayLeave = HasSatLongEnough;
        ShowLeaveButton(mayLeave);
        return mayLeave && TryLeave();
    }

    public override void FixedUpdateState()
    {
        if (controller.IsDead) return;
        var stick = PauseManager.IsPaused || !controller.EnableInputs ? Vector2.Zero : new Vector2(controller.inputHandler.data.horizontal, controller.inputHandler.data.vertical);
        controller.SteerInAir(stick with { X = FaceStickDirection(stick.X) });
        if (stick.X != 0 && controller.CanFlipCharacter && controller.GetSpriteDirection() != Sign(stick.X)) controller.FlipCharacter(true);     // in the air it flips without a turning clip
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.dashResetTimer) dashTimer?.ResetTimer(dashCooldown, controller);
    }
}
