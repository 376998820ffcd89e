// Its jumps forgive as much as a hero's own: a press that comes a moment too early waits for the ground, and held the jump grows.
public partial class EnemyGroundControlledNormalMovement
{
    const float JumpBuffer = 0.15f;                             // seconds before the landing

    float jumpWaitsUntil;                                       // 0: none waits

    void ForgetJump() => jumpWaitsUntil = 0;

    bool TryJump()
    {
        if (!controller.IsAbilityAvailable(AbilityType.Jump)) return false;
        if (controller.IsPressed(InputType.jump)) jumpWaitsUntil = Clock.Now + JumpBuffer;
        if (!controller.HasJump || Clock.Now > jumpWaitsUntil) return false;
        ForgetJump();
        controller.PerformJump(Quaternion.Identity);
        controller.FallFromRoof();
        return true;
    }

    void KeepJump()
    {
        if (controller.IsJumping && controller.IsPressed(InputType.jumpHold)) controller.HoldJump(Clock.Step);
    }
}
