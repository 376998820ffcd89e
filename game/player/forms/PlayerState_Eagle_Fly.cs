/// The eagle stays up by flapping: each press is a beat of its wings.
public class PlayerState_Eagle_Fly : PlayerState
{
    // Normal jumps are switched off, because the jump button flaps the wings.
    public override void Enter()
    {
        controller.LocalAbilitySets?.EnableAbility(AbilityType.Jump, false);
        AllowTurning(true);
        base.Enter();
    }

    public override void UpdateState()
    {
        controller.UpdateJump(1);
        if (controller.EnableInputs && !PauseManager.IsTimePaused)
        {
            if (IsPressed(InputType.jump)) Flap();
            if (IsPressed(InputType.attack)) controller.FightP.PerformAttack(true, false, false);
            if (IsPressed(InputType.heavyAttack)) controller.FightP.PerformAttack(true, true, false);
        }
        base.UpdateState();
    }

    void Flap()
    {
        controller.PerformInfiniteJump(Quaternion.Identity);
        if (!controller.IsAnimatorStateWithTagActive("Attack")) controller.AnimatorPlay("Flap");
    }

    public override void FixedUpdateState()
    {
        float horizontal = controller.EnableInputs ? Stick.X : 0;
        controller.MeshDirectionChoose(horizontal, false, true, 1, true);
        var step = controller.GroundMovementParameters(controller.GetSpriteDirection()) with { horizontal = horizontal, useRaycast = false };
        MovementUtility.AddForceX(ref step, controller.debugDraws, LayerGround, controller.IsGrounded);
        base.FixedUpdateState();
    }
}
