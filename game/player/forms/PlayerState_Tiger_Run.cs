/// The tiger can't stand still: it always runs, and the player only chooses the direction.
public class PlayerState_Tiger_Run : PlayerState
{
    public float dashCooldown = 0.5f;                           // seconds

    float direction = 1;
    bool needToResetStickForNewDash = true;
    TavikTimer dashTimer;

    public override void Init()
    {
        base.Init();
        dashTimer = TavikTimer.Init(controller, dashCooldown, true, dashTimer);
    }

    public override void Enter()
    {
        AllowTurning(true);
        controller.PerformUturn = 0;
        needToResetStickForNewDash = true;
        base.Enter();
    }

    public override void UpdateState()
    {
        controller.UpdateJump(1);
        if (controller.EnableInputs)
        {
            float dash = PauseManager.IsTimePaused ? 0 : IsPressed(InputType.dashButton) ? 1 : MathF.Abs(Inputs.data.dash);
            if (needToResetStickForNewDash) needToResetStickForNewDash = dash >= RestingStickTilt;
            else if (dash > PushedStickTilt && (!dashTimer.IsTimerStarted() || dashTimer.IsElapsed()) && MayDash)
            {
                GoTo(StateNames.Dash);
                return;
            }
            if (TryFormJump()) return;
            TryStrike();
        }
        base.UpdateState();
    }

    // The tiger attacks while it runs, without stopping.
    void TryStrike()
    {
        if (!PauseManager.IsTimePaused && (IsPressed(InputType.attack) || IsPressed(InputType.heavyAttack))) controller.FightP.PerformAttack(true, false, false);
    }

    bool MayDash => controller.IsGrounded || controller.canAirDash && (controller.AvailableAirDash > 0 || controller.maxAirDashPerJump < 1);

    public override void FixedUpdateState()
    {
        float horizontal = controller.FlipIfUpsideDown(Stick.X);
        if (controller.EnableInputs) controller.MeshDirectionChoose(horizontal, false, true, 1, true);
        CatSense.TurnAtObstacles(controller);
        direction = controller.EnableInputs && horizontal != 0 ? Sign(horizontal) : controller.GetSpriteDirection();
        var step = controller.GroundMovementParameters(direction);
        MovementUtility.AddForceX(ref step, controller.debugDraws, LayerGround, controller.IsGrounded);
        controller.DesiredSpeedX = 1;
        base.FixedUpdateState();
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(true);
        base.FixedUpdatePlayerIAState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.dashResetTimer) dashTimer.ResetTimer();
    }
}
