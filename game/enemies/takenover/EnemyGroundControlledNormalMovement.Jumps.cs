// An enemy that a hero rides jumps like the hero himself: a press just before landing still counts, and holding the button makes the jump higher.
public partial class EnemyGroundControlledNormalMovement
{
    const float JumpBuffer = 0.15f;                             // seconds before the landing

    float jumpPressCountsUntil;                                 // game time until which an early press still counts; 0 if there is none

    void ForgetJump() => jumpPressCountsUntil = 0;

    bool TryJump()
    {
        if (!controller.IsAbilityAvailable(AbilityType.Jump)) return false;
        if (controller.IsPressed(InputType.jump)) jumpPressCountsUntil = Clock.Now + JumpBuffer;
        if (!controller.HasJump || Clock.Now > jumpPressCountsUntil) return false;
        ForgetJump();
        controller.PerformJump(Quaternion.Identity);
        controller.FallFromRoof();
        return true;
    }

    void UpdateHeldJump()
    {
        if (controller.IsJumping && controller.IsPressed(InputType.jumpHold)) controller.ProlongJump(Clock.Step);
    }
}
