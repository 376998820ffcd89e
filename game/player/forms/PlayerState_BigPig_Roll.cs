/// It rolls, and whatever it rolls over is hit.
public class PlayerState_BigPig_Roll : PlayerState
{
    const float SlopeRay = 20, SpeedSmoothing = 15;             // units; a second

    public bool rollMovement = true;                            // else it walks as heroes do

    public override void Enter()
    {
        AllowTurning(true);
        controller.PerformUturn = 0;
        controller.EnableInputs = true;
        base.Enter();
    }

    public override void UpdateState()
    {
        controller.UpdateJump(1);
        if (!controller.TransformationManager.Is(out var forms) || !forms.IsInTransitionTransform_In && !forms.IsInTransitionTransform_Out) controller.Fight.AttackColliderOn(false, false);
        if (controller.EnableInputs && HasJump && IsPressed(InputType.jump)) controller.PerformJump(Quaternion.Identity);
        else base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        float horizontal = PlayerUI.IsPauseMenuShown ? 0 : Stick.X;
        if (IsGravityReversed && !GlobalGameParam.singleton.inversedInputInInvGrav) horizontal = -horizontal;
        if (controller.EnableInputs) controller.MeshDirectionChoose(horizontal, false, true, 1, true);
        else horizontal = 0;
        if (rollMovement) Roll(horizontal);
        else controller.NormalMovement(horizontal, LayerGround, false);
        if (controller.HollywoodMode) controller.HollywoodMode = false;
        controller.EnableAllPhysCol(true);
        controller.SetAllPhysColAsTrigger(false);
        base.FixedUpdateState();
    }

    void Roll(float horizontal)
    {
        var step = controller.GroundStep(controller.GetPlayerDirection(horizontal)) with { horizontal = horizontal, raycastDist = SlopeRay };
        MovementUtility.AddForceXRoll(ref step, controller.debugDraws, LayerGround, controller.IsGrounded);
        controller.DesiredSpeedX = Blend(controller.DesiredSpeedX, MathF.Abs(horizontal), Clock.Step * SpeedSmoothing);
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(false);
        base.FixedUpdatePlayerIAState();
    }
}
