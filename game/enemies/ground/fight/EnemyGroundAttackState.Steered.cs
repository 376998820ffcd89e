// A hero who steers it may go on to another attack, or break off with a dash or a jump.
public partial class EnemyGroundAttackState
{
    const float PushedStick = 0.8f;

    // Whether he has asked for something else.
    bool ObeysHero()
    {
        if (Fight.ControlledAttacksCheck()) return true;
        if (!Attack.interuptibleByJumpDash && !GlobalGameParam.singleton.canAlwaysDashDuringAttacks) return false;
        if (AsksForDash)
        {
            controller.ResetDodgeTimer();
            GoTo(StateNames.Dash);
        }
        else if (AsksForJump)
        {
            controller.PerformJump(Quaternion.Identity);
            controller.FallFromRoof();
            GoTo(StateNames.NormalMovement);
        }
        else return false;
        return true;
    }

    bool IsPressed(InputType button) => controller.inputHandler.GetInputValue(button, DisabledType.none);

    bool AsksForDash => controller.IsAbilityAvailable(AbilityType.Dash) && controller.IsGrounded && controller.IsDodgeTimerGood()
        && (MathF.Abs(controller.inputHandler.data.dash) > PushedStick || IsPressed(InputType.dashButton)) && EnemyGroundControlledNormalMovement.CanDash(controller);

    bool AsksForJump => controller.IsAbilityAvailable(AbilityType.Jump) && (controller.IsGrounded || controller.AvailableJumps > 0) && IsPressed(InputType.jump);
}
