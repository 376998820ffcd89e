/// Sits down and lets the slope do the running, until it ends or the button is pressed.
// later: the heroes' own slide takes its place.
public class PlainSlide : PlayerState
{
    const float Speed = 1.5f;                               // of a run
    const float Flat = 5;                                   // degrees

    public override void Enter()
    {
        base.Enter();
        controller.AnimatorPlay("Landing");
        controller.FreezeAnimation(false);
    }

    public override void Exit()
    {
        controller.UnFreezeAnimation();
        controller.Slide = false;
        base.Exit();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        bool jumps = IsPressed(InputType.jump);
        if (!jumps && controller.TimeSinceGrounded() > -0.3f) return;
        GoTo(StateNames.NormalMovement);
        if (jumps) controller.PerformJump(Quaternion.Identity);
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        float way = controller.GroundCheckComp.GetBestCol(false) is { } ground && MathF.Abs(ground.angle) > Flat ? Sign(ground.angle) : 0;
        var step = new MovementUtility.MouvementParameters
        {
            horizontal = way,
            direction = way,
            run = true,
            controller = controller,
            rigidB2D = controller.RigidB2D,
            maxSlopeAngle = controller.maxSlopeAngle,
            compensateSlopeRatio = 1,
            compensateSlopeYRatio = 1,
            runSpeed = controller.runSpeed * Speed,
            maxRunSpeedX = controller.maxRunSpeedX * Speed,
            maxSpeedY = controller.maxSpeedY,
            useRaycast = true,
        };
        MovementUtility.AddForceX(ref step, false, LayerGround, controller.IsGrounded);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.SlideExit) GoTo(StateNames.NormalMovement);
    }
}
