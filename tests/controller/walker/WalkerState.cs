/// Turns the stick and the jump button into forces, just as the game does for its heroes.
public class WalkerState : State
{
    Custom2DController controller;

    InputHandler Inputs => controller.inputHandler;

    public override void Init() => controller = StateMachine.Get<Custom2DController>();

    public override void UpdateState()
    {
        base.UpdateState();
        if (controller.EnableInputs && Inputs.GetInputValue(InputType.jump, DisabledType.none)) JumpOrDrop();
        controller.UpdateJump(1);
    }

    void JumpOrDrop()
    {
        bool down = Inputs.data.vertical < -GlobalGameParam.singleton.yDownFallPlatform;
        if (down && controller.IsGrounded && controller.GroundCheckComp.isOnOneWay) controller.FallFromOnWayPlatform();
        else controller.PerformJump(Quaternion.Identity);
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        float horizontal = controller.EnableInputs ? Inputs.data.horizontal : 0;
        if (horizontal != 0) controller.Direction = Sign(horizontal);
        controller.MeshDirectionChoose(horizontal, false, true, 1, true);
        Move(horizontal);
        controller.HandleGravity(controller.groundLayer, true);
        controller.StickOnMovingPlatform();
        if (controller.alignToGround) controller.AlignToGround(1);
    }

    void Move(float horizontal)
    {
        var step = new MovementUtility.MouvementParameters
        {
            horizontal = horizontal,
            run = horizontal == 0 || MathF.Abs(horizontal) > GlobalGameParam.singleton.minimumHorizontalStickValueToRun,
            controller = controller,
            rigidB2D = controller.RigidB2D,
            slopeChecks = controller.slopeChecks,
            maxSlopeAngle = controller.maxSlopeAngle,
            direction = Sign(horizontal),
            compensateSlopeRatio = controller.compensateSlopeRatio,
            compensateSlopeYRatio = controller.compensateSlopeYRatio,
            slopeRatioPerAngle = controller.slopeRatioPerAngle,
            isJumping = controller.IsJumping,
            xDirectionChangeMalusRatioInJump = controller.xDirectionChangeMalusRatioJumps,
            runSpeed = controller.RunSpeed,
            maxRunSpeedX = controller.MaxRunSpeedX,
            walkSpeed = controller.WalkSpeed,
            maxWalkSpeedX = controller.MaxWalkSpeedX,
            maxSpeedY = controller.maxSpeedY,
            useRaycast = true,
        };
        MovementUtility.AddForceX(ref step, false, LayerMask.Of(controller.groundLayer), controller.IsGrounded);
    }
}
