// Presses that come a moment too early wait for their turn.
public partial class PlayerState_WalkRun
{
    const float JumpBuffer = 0.12f;                             // seconds before the landing in which a jump is remembered
    const float MountBuffer = 0.4f;                             // seconds for which a press to get on an enemy is remembered
    const float GroundDetectionDelay = 2 * Clock.Step;          // extra seconds, because the ground is noticed a little late
    public const float SamePressTime = 0.08f;                   // seconds between two presses that are meant as one

    float jumpedAt = float.NegativeInfinity;                    // time on the game's clock
    float jumpRememberedUntil;                                  // 0: no jump is waiting
    float mountRememberedUntil;
    bool isAttackRemembered, isSpecialAttackRemembered;

    /// Called when another move has ended. The hero then makes the attack that the player pressed during that move.
    public void RememberAttack() => isAttackRemembered = isActive;

    /// Called when another move has ended. The hero then makes the special attack that the player asked for during that move.
    public void RememberSpecialAttack() => (isSpecialAttackRemembered, holdSpecialAttackButtons) = (isActive, false);

    /// Remembers for a moment that the player wants to get on an enemy, even if the hero is attacking or has just got off it.
    public void BufferMountPress() => mountRememberedUntil = Clock.Now + MountBuffer;

    /// Remembers a jump for a moment, in case the hero is about to land.
    public void BufferJump() => jumpRememberedUntil = Clock.Now + JumpBuffer + GroundDetectionDelay;

    /// Returns whether a jump is remembered, and forgets it.
    public bool ConsumeJump()
    {
        bool waits = Clock.Now < jumpRememberedUntil;
        jumpRememberedUntil = 0;
        return waits;
    }

    /// Forgets everything that waits for its turn.
    public void ForgetPresses() =>
        (jumpNextFixedUpdate, isAttackRemembered, isSpecialAttackRemembered, jumpRememberedUntil, mountRememberedUntil) = (false, false, false, 0, 0);

    bool TryRememberedAttack()
    {
        if (!isAttackRemembered) return false;
        isAttackRemembered = false;
        return controller.FightP != null && controller.FightP.PerformAttack(false, false, false);
    }

    /// Whether the player has just pressed jump, and the hero can jump or already did. The jump then wins over an attack pressed with it, because the attack would end the jump.
    bool PrefersJump => IsPressed(InputType.jump) && (HasJumpLeft || WantsWallJump()) || Clock.Now - jumpedAt < SamePressTime;

    /// Records that a press has just made the hero jump. An earlier press then no longer waits, or he would jump twice.
    public void NoteJumpTime() => (jumpedAt, jumpRememberedUntil) = (Clock.Now, 0);

    /// Jumps with the next physics step, or just after a landing that is near.
    public void AskForJump()
    {
        bool canJumpNow = HasJumpLeft || controller.WallFront || controller.WallBack;
        if (!canJumpNow || !controller.CanJumpFromGround && IsAboutToLand()) BufferJump();
        else
        {
            jumpNextFixedUpdate = true;
            NoteJumpTime();
        }
    }

    // A jump that was pressed just before the landing begins once the hero has landed.
    // If he doesn't land in time, he jumps in mid-air, if he still can.
    void UpdateRememberedJump()
    {
        if (jumpRememberedUntil == 0 || !controller.IsGrounded && Clock.Now < jumpRememberedUntil) return;
        jumpRememberedUntil = 0;
        jumpNextFixedUpdate = HasJumpLeft && controller.EnableInputs;
    }

    bool IsAboutToLand()
    {
        if (controller.IsJumping || !controller.IsFalling || !controller.GroundCheckCollider.Is(out var probe)) return false;
        var way = controller.RigidB2D.Velocity * JumpBuffer;
        return Physics.CircleCast(probe.GetCenter(), probe.GetRadius(), Unit(way), way.Length(), LayerGround, out var hit) && !hit.Collider.IsTrigger
            && Vector2.Dot(hit.Normal, -controller.GravityDirection) >= MathF.Cos(controller.maxSlopeAngle * Angles.ToRadians);
    }
}
