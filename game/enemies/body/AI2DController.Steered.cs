// What the hero who steers it asks for.
public partial class AI2DController
{
    const float PushedStick = 0.8f;

    public bool HasJump => IsGrounded || AvailableJumps > 0;

    public bool IsPressed(InputType button) => inputHandler.GetInputValue(button, DisabledType.none);

    bool AsksForDash => IsAbilityAvailable(AbilityType.Dash) && IsGrounded && IsDodgeTimerGood()
        && (MathF.Abs(inputHandler.data.dash) > PushedStick || IsPressed(InputType.dashButton)) && EnemyGroundControlledNormalMovement.CanDash(this);

    bool AsksForJump => IsAbilityAvailable(AbilityType.Jump) && HasJump && IsPressed(InputType.jump);

    /// Ends its attack with a dash or a jump, if he wants that and the attack allows it; answers whether it did.
    public bool BreaksOffAttack()
    {
        if (!enemyFight.CurrentAttack.interuptibleByJumpDash && !GlobalGameParam.singleton.canAlwaysDashDuringAttacks) return false;
        if (AsksForDash)
        {
            ResetDodgeTimer();
            stateMachine.TransitionTo(StateNames.Dash);
        }
        else if (AsksForJump)
        {
            PerformJump(Quaternion.Identity);
            FallFromRoof();
            stateMachine.TransitionTo(StateNames.NormalMovement);
        }
        else return false;
        return true;
    }
}
