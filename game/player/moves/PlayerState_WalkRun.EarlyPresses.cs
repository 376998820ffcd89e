// Presses that come a moment too early wait for their turn.
public partial class PlayerState_WalkRun
{
    const float JumpBuffer = 0.12f;                             // seconds before the landing
    const float MountBuffer = 0.4f;                             // seconds after a press
    const float Patience = 2 * Clock.Step;                      // the probe tells of the ground a little later
    const float Together = 0.08f;                               // seconds between two presses that are meant as one

    float jumpedAt = float.NegativeInfinity;                    // on the game's clock
    float jumpWaitsUntil;                                       // 0: none waits
    float mountWaitsUntil;
    bool attackWaits;

    /// An attack that was pressed in another move comes now that he is free.
    public void RememberAttack() => attackWaits = isActive;

    /// Who strikes beside his beast, or has just got off it, wants to get on all the same.
    public void RememberMount() => mountWaitsUntil = Clock.Now + MountBuffer;

    void ForgetPresses() => (jumpNextFixedUpdate, attackWaits, jumpWaitsUntil, mountWaitsUntil) = (false, false, 0, 0);

    bool TryRememberedAttack()
    {
        if (!attackWaits) return false;
        attackWaits = false;
        return controller.FightP != null && controller.FightP.PerformAttack(false, false, false);
    }

    /// Whether jump was pressed together with strike. The jump wins, because a blow would end it.
    bool PrefersJump => controller.IsGrounded && IsPressed(InputType.jump) || Clock.Now - jumpedAt < Together;

    /// Notes that a press has just made him jump.
    public void NoteJump() => jumpedAt = Clock.Now;

    void AskForJump()
    {
        bool canJumpNow = HasJump || controller.WallFront || controller.WallBack;
        if (!canJumpNow || !controller.HasJumpFromGround && IsAboutToLand()) jumpWaitsUntil = Clock.Now + JumpBuffer + Patience;
        else
        {
            jumpNextFixedUpdate = true;
            NoteJump();
        }
    }

    // When the ground doesn't come after all, he jumps in the air if he still can.
    void UpdateWaitingJump()
    {
        if (jumpWaitsUntil == 0 || !controller.IsGrounded && Clock.Now < jumpWaitsUntil) return;
        jumpWaitsUntil = 0;
        jumpNextFixedUpdate = HasJump && controller.EnableInputs;
    }

    bool IsAboutToLand()
    {
        if (controller.IsJumping || !controller.IsFalling || !controller.GroundCheckCollider.Is(out var probe)) return false;
        var way = controller.RigidB2D.Velocity * JumpBuffer;
        return Physics.CircleCast(probe.GetCenter(), probe.GetRadius(), Unit(way), way.Length(), LayerGround, out var hit) && !hit.Collider.IsTrigger
            && Vector2.Dot(hit.Normal, -controller.GravityDirection) >= MathF.Cos(controller.maxSlopeAngle * Angles.ToRadians);
    }
}
