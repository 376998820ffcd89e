/// The eagle stays up by flapping: each press is a beat of its wings.
public class PlayerState_Eagle_Fly : PlayerState
{
    public override void UpdateState()
    {
        controller.UpdateJump(1);
        if (controller.EnableInputs && !PauseManager.IsTimePaused)
        {
            if (IsPressed(InputType.jump)) controller.PerformInfiniteJump(Quaternion.Identity);
            if (IsPressed(InputType.attack)) controller.FightP.PerformAttack(false, false, false);
            if (IsPressed(InputType.heavyAttack)) controller.FightP.PerformAttack(false, true, false);
        }
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        var step = controller.GroundStep(controller.GetSpriteDirection()) with { horizontal = controller.EnableInputs ? Stick.X : 0, useRaycast = false };
        MovementUtility.AddForceX(ref step, controller.debugDraws, LayerGround, controller.IsGrounded);
        base.FixedUpdateState();
    }
}
