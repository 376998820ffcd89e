// How an enemy obeys the hero who steers it.
public partial class AI2DController
{
    const float PushedStickTilt = 0.8f;

    public bool HasJump => IsGrounded || AvailableJumps > 0;

    /// The hero who gets on gives the orders: through his player, or through the computer that plays him.
    public void Obey(PlayerControllerCustom hero)
    {
        if (playerAI == null) playerAI = Get<PlayerIA>();
        bool isFriend = playerAI != null && hero.GetIsPlayerIA();
        if (playerAI != null) playerAI.Activate(isFriend);
        UpdatePlayerInput(hero.playerIdInputs);
        if (!isFriend) return;
        playerAI.type = hero.playerAI.type;
        playerAI.InitAI(this);
    }

    public bool IsPressed(InputType button) => inputHandler.GetInputValue(button, DisabledType.none);

    bool WantsDash => IsAbilityAvailable(AbilityType.Dash) && IsGrounded && IsDodgeTimerGood()
        && (MathF.Abs(inputHandler.data.dash) > PushedStickTilt || IsPressed(InputType.dashButton)) && EnemyGroundControlledNormalMovement.CanDash(this);

    bool WantsJump => IsAbilityAvailable(AbilityType.Jump) && HasJump && IsPressed(InputType.jump);

    /// Moves the enemy for one physics step: the farther the stick is pushed, the faster.
    /// If a wall stops the enemy, `wallPush` is the direction toward that wall; otherwise it is zero.
    public void Steer(float horizontal, Vector2 wallPush)
    {
        var step = GroundMovementParameters(horizontal, 1);
        step.overrideDir = wallPush;
        MovementUtility.AddForceX(ref step, debugDraws, LayerMask.Of(groundLayer, Layers.OnlyPlayerGround), IsGrounded);
        DesiredSpeedX = Blend(DesiredSpeedX, MathF.Abs(horizontal), GaitChangeRate * Clock.Step);
    }

    public void SteerInAir(Vector2 stick)
    {
        MovementUtility.AddForceXY(RunSpeed * stick, this, MaxRunSpeedX, maxSpeedY);
        DesiredSpeedX = Blend(DesiredSpeedX, MathF.Abs(stick.X), GaitChangeRate * Clock.Step);
    }

    /// Ends the attack with a dash or a jump, if the hero asks for one and the attack allows it. Returns whether it did.
    public bool TryBreakOffAttack()
    {
        if (!enemyFight.CurrentAttack.interuptibleByJumpDash && !GlobalGameParam.singleton.canAlwaysDashDuringAttacks) return false;
        if (WantsDash)
        {
            ResetDodgeTimer();
            stateMachine.TransitionTo(StateNames.Dash);
        }
        else if (WantsJump)
        {
            PerformJump(Quaternion.Identity);
            FallFromRoof();
            stateMachine.TransitionTo(StateNames.NormalMovement);
        }
        else return false;
        return true;
    }
}
