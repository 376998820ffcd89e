/// The hero clings to a wall and slides down slowly, as long as the stick points at it.
public class PlayerState_StickOnWall : PlayerState
{
    const string ClingingState = "Wall_GrabIdle";
    const float GripGraceTime = 0.25f;                          // seconds at the start in which the stick may rest
    const float LeavingTilt = 0.65f, PointingTilt = 0.5f;       // least tilt of the stick that counts, from 0 to 1: away from the wall; towards the wall
    const float TurningTime = 0.1f;                             // seconds until the hero's back is to the wall

    public float minTimeToGetOff = 0.5f;                        // seconds of pushing away from the wall until the hero lets go; has no effect unless it is shorter than `GripGraceTime`
    public float noGlideAndStickOnWallOnExit = 0.25f;           // seconds

    float wallDirection, timeStickOffWall;
    bool firstTime, flipDone, hasBeenWallBack;

    public override void Enter()
    {
        controller.RefreshWalls();
        wallDirection = controller.WallFront ? controller.GetSpriteDirection() : -controller.GetSpriteDirection();
        if (IsGravityReversed) wallDirection = -wallDirection;
        controller.IsJumping = false;
        if (controller.Animator != null)
        {
            controller.Animator.SetBool("WallGrab", true);
            controller.Animator.SetBool(AnimToHashCode.wallBack, true);
            controller.Animator.ResetTrigger("Uturn");
        }
        controller.AnimatorPlay(ClingingState);
        timeStickOffWall = 0;
        firstTime = true;
        flipDone = hasBeenWallBack = false;
        controller.SetCanFlipCharacter(false);
        controller.ResetGravityInertia();
        Audio.Fire("PC_Slide_Wall_Enter", controller.Object);
        base.Enter();
    }

    public override void UpdateState()
    {
        FlipIfNeeded();
        if (!controller.IsAnimatorStateWithNameActive(ClingingState)) controller.AnimatorPlay(ClingingState);
        hasBeenWallBack |= controller.WallBack;
        controller.UpdateJump(1);
        if (!controller.EnableInputs) GoTo(StateNames.NormalMovement);
        else if (PauseManager.IsTimePaused) base.UpdateState();
        else if (IsPressed(InputType.jump)) JumpOff();
        else if (!TryAttack()) base.UpdateState();
    }

    /// Turns the hero's back to the wall.
    public void FlipIfNeeded()
    {
        flipDone = true;
        if (controller.NextNeedRefreshWall > 1)
        {
            controller.NextNeedRefreshWall--;
            return;
        }
        controller.RefreshWalls();
        if (!controller.WallFront || controller.WallBack) return;
        controller.FlipCharacter(true);
        controller.RefreshWalls();
    }

    void JumpOff()
    {
        controller.RefreshWalls();
        controller.NoStickOnWall = 0.25f;
        JumpOffWall(controller.GetSpriteDirection());
        controller.UpdateJump(1);                               // so that the push begins at once
        if (controller.GetIsPlayerIA()) controller.playerAI.currentWallJumpZoneDirection *= -1;
        GoTo(StateNames.NormalMovement);
    }

    public override void FixedUpdateState()
    {
        if (flipDone)
        {
            float pushed = Inputs.data.horizontal;
            bool pushesAway = MathF.Abs(pushed) >= LeavingTilt && Sign(pushed) == -wallDirection;
            timeStickOffWall = pushesAway ? timeStickOffWall + Clock.Step : 0;
            if (!ShouldStay)
            {
                GoTo(StateNames.NormalMovement);
                return;
            }
            firstTime = false;
        }
        base.FixedUpdateState();
    }

    bool ShouldStay
    {
        get
        {
            bool touches = controller.WallFront || controller.WallBack || timeSinceInState < TurningTime && !hasBeenWallBack;
            if (!firstTime && (controller.IsGrounded || !touches || timeStickOffWall >= minTimeToGetOff)) return false;
            return timeSinceInState <= GripGraceTime || PointsAtWall;
        }
    }

    bool PointsAtWall
    {
        get
        {
            float pushed = Inputs.GetAxisInputValue(InputType.horizontal, DisabledType.none);
            if (IsGravityReversed) pushed = -pushed;
            if (MathF.Abs(pushed) < PointingTilt) return false;
            bool forward = Sign(pushed) == controller.GetSpriteDirection();
            return (!controller.WallFront || forward) && (!controller.WallBack || !forward);
        }
    }

    public override void Exit()
    {
        controller.PerformUturn = 0;
        controller.SetGlindingCD(noGlideAndStickOnWallOnExit);
        controller.NoStickOnWall = float.Max(controller.NoStickOnWall, noGlideAndStickOnWallOnExit);
        controller.NoUturnTime = float.Max(controller.NoUturnTime, 2 * noGlideAndStickOnWallOnExit);
        controller.ResetGravityInertia();
        Audio.Fire("PC_Slide_Wall_Exit", controller.Object);
        if (controller.Animator != null) controller.Animator.SetBool("WallGrab", false);
        controller.SetCanFlipCharacter(true);
        base.Exit();
    }

    /// When the computer plays, the hero climbs by jumping from wall to wall.
    public override void FixedUpdatePlayerIAState()
    {
        if (!controller.IsJumping && controller.playerAI.lastTarget.Y > controller.GetPosition().Y) Inputs.SetInputValue(InputType.jump, true);
        base.FixedUpdatePlayerIAState();
    }
}
