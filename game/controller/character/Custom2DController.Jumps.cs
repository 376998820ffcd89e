// A jump is a push that lasts: short when the button is tapped, longer when it is held. In the air, characters can jump once more,
// and shortly after running off a ledge they can still jump as if from the ground.
public partial class Custom2DController
{
    const float ReferenceFrameTime = 1 / 60f;                   // seconds: how long frames were when jumps were tuned

    float jumpDuration;                                         // seconds of push, longer while the button is held
    TavikTimer jumpDurationTimer;
    Quaternion currentJumpRotation = Quaternion.Identity;
    float jumpForceRandomRatioX = 1, jumpForceRandomRatioY = 1;
    float movingGroundIntertiaJumpRatio;                        // factor by which a moving platform speeds up the run during a jump; 0 for none
    bool startedJumpAnim, isJumping;
    Vector2 jumpPush;
    float jumpPushSteps;                                        // physics steps of push still to come; a frame can have several steps, or none

    public bool IsJumping
    {
        get => isJumping;
        set
        {
            if (isJumping != value && Animator != null) Animator.SetBool(AnimToHashCode.isJumping, value);
            isJumping = value;
        }
    }

    JumpValues CurrentJump => jumpValues is not null && (uint)jumpIndex < jumpValues.Length ? jumpValues[jumpIndex] : null;

    float JumpProgress => jumpDurationTimer.GetElapsedTime() / jumpDurationTimer.GetTotaltime();

    /// Whether the character can jump as if from the ground. This stays true for a moment after the character has run off a ledge.
    public bool CanJumpFromGround => !IsJumping && (IsGrounded || timeSinceNotGrounded < GlobalGameParam.singleton.timeAfterFallingWhenPlayerStillCanJump && !Ejected);

    /// Jumps as the button asks: from the ground, or once more in the air.
    public bool PerformJump(Quaternion rot, bool forceJumpAnim = false)
    {
        if (CanJumpCd > 0 || !IsAbilityAvailable(AbilityType.Jump) || jumpValues is not { Length: > 0 }) return false;
        if (!IsJumping && IsGrounded) AvailableJumps = maxPossibleJumps;
        if (AvailableJumps < 1) return false;

        bool fromGround = CanJumpFromGround || jumpValues.Length < 2;
        if (!fromGround && !IsAbilityAvailable(AbilityType.DoubleJump)) return false;

        ResetGravityInertia();
        Ejected = false;
        jumpIndex = fromGround ? 0 : 1;
        ShowJump(forceJumpAnim);
        StartJumpPush();
        IsJumping = true;
        StopKnockback();
        currentJumpRotation = JumpRotation(rot);
        AvailableJumps--;
        EndOtherMoves();
        PushOff(fromGround);
        return true;
    }

    void ShowJump(bool forceJumpAnim)
    {
        if (Animator == null) return;
        Animator.SetFloat("JumpIndex", jumpIndex);
        if (jumpIndex > 0)
        {
            AnimatorPlay("DoubleJump");
            return;
        }
        Animator.SetBool(AnimToHashCode.isJumping, true);
        if (forceJumpAnim || GetIsControlled()) AnimatorCrossFade("Jump", 0.1f);
        else if (isPlayer) Animator.SetTrigger("PerformJump");
    }

    // Starts the push. A falling character stops falling at once.
    void StartJumpPush()
    {
        jumpDuration = CurrentJump.jumpMinimumDuration;
        jumpDurationTimer ??= TavikTimer.Init(this, CurrentJump.jumpMaximumDuration);
        jumpDurationTimer.ResetTimer(CurrentJump.jumpMaximumDuration, this);
        if (IsFalling) RigidB2D.Velocity = RigidB2D.Velocity with { Y = 0 };
        Jumped = true;
        PerformUturn = 0;
        startedJumpAnim = false;
        if (Animator == null) return;
        Animator.SetBool(AnimToHashCode.jumped, true);
        Animator.ResetTrigger("Uturn");
        Animator.ResetTrigger("Landing");
    }

    void StopKnockback()
    {
        if (Fight2D.Is(out var fight)) fight.lastHitMoveRun.Stop();
    }

    Quaternion JumpRotation(Quaternion wanted) => IsGravityReversed ? Angles.PlaneRotation(180) : wanted;

    void EndOtherMoves()
    {
        EnemyJumpRandom();
        StopFreezeCoroutines();
        if (AnimationEventHandler == null) return;
        AnimationEventHandler.ResetTavikBox();
        AnimationEventHandler.SetCannotMoveTavikBox();
    }

    // Adds the first push. A moving platform passes its speed on to the jump.
    void PushOff(bool fromGround)
    {
        var force = JumpForce(0);
        if (fromGround)
        {
            movingGroundIntertiaJumpRatio = 0;
            RememberPlatform();
            if (IsGrounded && IsCarriedByGround)
            {
                var carried = GroundVelocity * (RigidB2D.Mass * RigidB2D.Drag);
                movingGroundIntertiaJumpRatio = carried.X / RunSpeed + 1;
                if (IsGravityReversed) carried = -carried;      // cancels the turn by 180 degrees that `AddJumpForce` gives to the whole push
                force += new Vector2(carried.X, float.Max(carried.Y, 0));
            }
        }
        AddJumpForce(force, Clock.Delta);
    }

    Vector2 JumpForce(float time) => new(JumpWallDirection * CurrentJump.wallJumpXForce * ShareAt(CurrentJump.wallJumpForceXDuringTime, time),
        CurrentJump.jumpYForce * ShareAt(CurrentJump.jumpForceDuringTime, time));

    // A force without a curve stays the same.
    static float ShareAt(Curve curve, float time) => curve is { Count: > 0 } ? curve.At(time) : 1;

    // Adds a push. One that points into the ground is led along the ground instead.
    void AddJumpForce(Vector2 force, float seconds)
    {
        force = Vector2.Transform(force, currentJumpRotation);
        var up = Transform.Up.Flat();
        if (IsGrounded && Vector2.Dot(force, up) < 0)
        {
            var along = new Vector2(up.Y, -up.X);
            force = along * Vector2.Dot(force, along);
        }
        float steps = seconds / Clock.Step;
        if (steps <= 0) return;
        jumpPush = (jumpPush * jumpPushSteps + force * steps) / (jumpPushSteps + steps);
        jumpPushSteps += steps;
    }

    /// Makes a jump for a level element or an attack. It uses up none of the character's own jumps, and its push starts with the next update.
    public bool PerformJump(int jumpIndex, int animJumpIndex, Quaternion rot, bool force)
    {
        if (jumpValues is not { Length: > 0 }) return false;
        bool mayJump = CanJumpCd <= 0 && IsAbilityAvailable(AbilityType.Jump) && (jumpIndex != 1 || IsAbilityAvailable(AbilityType.DoubleJump));
        if (!mayJump && !force) return false;

        this.jumpIndex = (uint)jumpIndex < jumpValues.Length ? jumpIndex : 0;
        ResetGravityInertia();
        Ejected = false;
        if (Animator != null)
        {
            Animator.SetFloat("JumpIndex", animJumpIndex);
            if (this.jumpIndex == 1) Animator.SetTrigger("DoubleJump");
            else
            {
                Animator.SetBool(AnimToHashCode.isJumping, true);
                if (isPlayer && !(IsJumping && force)) Animator.SetTrigger("PerformJump");
            }
        }
        StartJumpPush();
        IsJumping = true;
        currentJumpRotation = JumpRotation(rot);
        EndOtherMoves();
        if (dodgeTimer is not null && !IsDodgeTimerGood()) ResetDodgeTimer();
        return true;
    }

    /// A wingbeat, for forms that fly: it uses up no jump. Characters that can jump can't fly.
    public void PerformInfiniteJump(Quaternion rot)
    {
        if (IsAbilityAvailable(AbilityType.Jump) || jumpValues is not { Length: > 0 }) return;
        jumpIndex = 0;
        ResetGravityInertia();
        Ejected = false;
        if (Animator != null)
        {
            Animator.SetFloat("JumpIndex", 0);
            Animator.SetBool(AnimToHashCode.isGrounded, AlwaysGrounded || IsGrounded);
        }
        StartJumpPush();
        IsJumping = true;
        currentJumpRotation = JumpRotation(rot);
        EndOtherMoves();
    }

    /// Lengthens the jump as if the button were held. A `ratio` of 0 adds nothing; 1 gives the longest jump.
    public void AddJumpDuration(float ratio)
    {
        if (CurrentJump is not { } jump) return;
        float more = Math.Clamp(ratio, 0, 1) * (jump.jumpMaximumDuration - jump.jumpMinimumDuration);
        jumpDuration = float.Min(jumpDuration + more, jump.jumpMaximumDuration);
    }

    /// For a steered enemy: call it in each step while the player holds the jump button. `seconds` is the length of the step.
    /// The push then goes on at least until the next step, but never beyond the longest jump.
    public void ProlongJump(float seconds)
    {
        if (CurrentJump is { } jump) jumpDuration = float.Min(float.Max(jumpDuration, jumpDurationTimer.GetElapsedTime() + 2 * seconds), jump.jumpMaximumDuration);
    }

    /// Call it in each frame in which a hero may jump. It keeps pushing him up during a jump, and lets him glide if the button stays held.
    public void UpdateJump(float ratio, bool hearsInFilms = false)
    {
        jumpDurationTimer ??= TavikTimer.Init(this, jumpValues is { Length: > 0 } ? jumpValues[0].jumpMaximumDuration : 0.5f);
        bool hold = inputHandler != null && !PauseManager.IsPaused && (hearsInFilms || !CinematicManager.isInCinematic)
            && inputHandler.GetInputValue(InputType.jumpHold, DisabledType.none);
        if (IsJumping ? KeepJumping(hold, ratio) : UpdateGlide(hold)) return;
        if (PlayerController != null) beginGlidPosX = PlayerController.GetPosition().X;
    }

    // Seconds of push that were left when this frame began. The last frame counts only in part, so that jumps are equally high at every frame rate.
    float RemainingPushTime(bool hold)
    {
        if (!jumpDurationTimer.IsTimerStarted() || CurrentJump is not { } jump) return 0;
        float end = hold ? jump.jumpMaximumDuration : float.Min(jumpDuration, jump.jumpMaximumDuration);
        return end - jumpDurationTimer.GetElapsedTime() + Clock.Delta;
    }

    // Returns whether the character glides.
    bool KeepJumping(bool hold, float ratio)
    {
        if (RemainingPushTime(hold) is > 0 and var left) ContinueJumpPush(hold, ratio, float.Min(left, Clock.Delta));
        else EndJump();
        if (!hold) StopGliding();
        return hold && gliding;
    }

    // How much of the jump has passed, from 0 to 1, when its push is read from the curve.
    // It depends on the frame's length, or jumps would be higher at high frame rates.
    float PushTime => JumpProgress + (ReferenceFrameTime - Clock.Delta) / 2 / jumpDurationTimer.GetTotaltime();

    void ContinueJumpPush(bool hold, float ratio, float seconds)
    {
        var jump = CurrentJump;
        if (hold && MathF.Abs(jumpDurationTimer.GetElapsedTime() - jumpDuration) <= 2 * ReferenceFrameTime) jumpDuration += 2 * ReferenceFrameTime;
        float range = jump.randomXForce ? Dice.Shared.Float(-1, 1) : 1;
        if (MathF.Abs(RigidB2D.Velocity.Y) < MathF.Abs(maxSpeedY))
        {
            AddJumpForce(JumpForce(PushTime) * new Vector2(range, 1) * (ratio * chargedJumpRatio * AllJumpRatio), seconds);
            RunSpeedModifiedByJumpRatio = RunSpeedFactorOf(jump);
        }
        if (hold && jump.canGlide && IsAbilityAvailable(AbilityType.DoubleJump)) ShowGliding(true);
        RigidB2D.Velocity = RigidB2D.Velocity with { Y = Math.Clamp(RigidB2D.Velocity.Y, -maxSpeedY, maxSpeedY) };
    }

    // Factor on the running speed during a jump. It is 1 while the stick points against the movement.
    float RunSpeedFactorOf(JumpValues jump)
    {
        if (inputHandler != null && Sign(inputHandler.data.horizontal) != Sign(RigidB2D.Velocity.X)) return 1;
        float share = jump.runXForceMultiplier * ShareAt(jump.wallJumpForceXDuringTime, JumpProgress);
        return movingGroundIntertiaJumpRatio == 0 ? share : share * MathF.Abs(movingGroundIntertiaJumpRatio);
    }

    void EndJump()
    {
        IsJumping = false;
        chargedJumpRatio = 1;
        jumpDurationTimer.StopTimer();
        if (Animator != null) Animator.SetBool(AnimToHashCode.isJumping, false);
    }

    /// Call it in each physics step of an enemy that may jump.
    public void UpdateEnemyJump()
    {
        if (IsJumping && jumpDurationTimer is not null && !jumpDurationTimer.IsElapsed() && jumpDurationTimer.GetElapsedTime() < jumpDuration)
        {
            if (AnimationEventHandler != null) AnimationEventHandler.SetCannotMoveTavikBox();
            var force = JumpForce(JumpProgress) * new Vector2(jumpForceRandomRatioX, jumpForceRandomRatioY);
            AddForceToRigidBody(Vector2.Transform(force, Transform.Rotation) * AllJumpRatio, false);
            RunSpeedModifiedByJumpRatio = CurrentJump.runXForceMultiplier * ShareAt(CurrentJump.wallJumpForceXDuringTime, JumpProgress);
            return;
        }
        if (IsJumping)
        {
            IsJumping = false;
            movingGroundIntertiaJumpRatio = 0;
            jumpDurationTimer?.StopTimer();
        }
        RunSpeedModifiedByJumpRatio = 1;
    }

    /// Lets an enemy hop to a random side during a fight, and straight up at other times.
    public void EnemyJumpRandom()
    {
        if (!GetIsEnemy()) return;
        jumpForceRandomRatioX = jumpForceRandomRatioY = 1;
        if (CurrentJump is not { randomXForce: true }) return;
        bool fights = FightE.Is(out var fight) && fight.imAmInFightZone;
        jumpForceRandomRatioX = fights ? Dice.Shared.Float(-1, 1) : 0;
        jumpForceRandomRatioY = fights ? 0 : 1;
    }
}
