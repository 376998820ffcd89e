// A character's own gravity. It pulls towards the ground underfoot, even on a slope, and stops while the character stands firmly.
// It grows in a long fall, and is weaker in glides. On a moving platform, heroes feel no gravity.
public partial class Custom2DController
{
    const float StandingDistance = 0.2f;                        // units between body and ground within which it still counts as standing
    const float FastFallStick = -0.8f;

    float effectiveCustomGravity, gravityInertiaDamping, timeSinceFastFall;

    /// Units a second that each physics step adds; negative while gravity is reversed.
    /// While gravity is reversed, the sign of a new value makes no difference.
    public float CustomGravity
    {
        get => IsGravityReversed ? -customGravity : customGravity;
        set => customGravity = IsGravityReversed ? MathF.Abs(value) : value;
    }

    /// False for flyers, which don't care which way things fall.
    public virtual bool FeelsGravity => true;

    bool IsGravityReversed => SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule) && FeelsGravity;

    public void ResetGravityInertia()
    {
        effectiveCustomGravity = CustomGravity;
        gravityInertiaDamping = 0;
    }

    /// Applies one step of gravity, and returns whether there was any.
    public bool HandleGravity(int layerGround, bool useEntityRotation)
    {
        if (NoGravityNextFrame)
        {
            NoGravityNextFrame = false;
            return false;
        }
        float factor = GetGravityFactor(layerGround, useEntityRotation);
        bool isReversed = IsGravityReversed;
        float strength = ApplyGravityBonus(ApplyGravityInertia(factor, isReversed ? MathF.Abs(CustomGravity) : CustomGravity));
        if (!GetIsGrounded() || IsJumping) GravityDirection = isReversed ? Vector2.UnitY : -Vector2.UnitY;
        else
        {
            var down = -Transform.Up.Flat();
            GravityDirection = strength < 0 ? new(down.X, -down.Y) : down;
        }
        ApplyGravity(factor, strength);
        return factor > 0;
    }

    /// Returns the share of the usual gravity that acts in this step.
    public float GetGravityFactor(int layerGround, bool useEntityRotation)
    {
        float share = CharacterGravityShare(FastFallGravityShare(GroundGravityShare()));
        if (Frozen && !GetIsGrounded())
        {
            ResetGravityInertia();
            share = 0;
        }
        return share * (Clock.Step * 50);
    }

    // Standing characters need no gravity. An enemy on a slope is still pulled while it hovers a little above the ground.
    float GroundGravityShare()
    {
        if (!raycastForStickToGround)
        {
            bool standsAnywhere = isPlayer || Ai2DController == null || Ai2DController.noRaycastSlopesHandling;
            return GetIsGrounded() && (standsAnywhere || LastDistanceToGround <= maxDistanceToGround) ? 0 : 1;
        }
        float distance = 99;
        if (GroundCheckComp != null && GroundCheckComp.ColCount > 0)
        {
            var ground = GroundCheckComp.GetBestCol(false);
            distance = ground.distanceToController;
            if (!isPlayer && ground.colDist.IsValid && Ai2DController.Is(out var enemy) && enemy.noRaycastSlopesHandling)
            {
                float angle = SlopeOf(ground.normal);
                if (MathF.Abs(angle) < maxSlopeAngle) LastAverageAngle = angle;
            }
            LastHitToGround = ground.colDist;
        }
        LastDistanceToGround = distance;
        return GetIsGrounded() && distance <= StandingDistance ? 0 : 1;
    }

    float FastFallGravityShare(float share)
    {
        bool wantsDown = !PauseManager.IsPaused && inputHandler != null && inputHandler.data.vertical < FastFallStick
            && !IsJumping && !GetIsGrounded() && !IsInState(StateNames.Attack);
        if (!wantsDown)
        {
            timeSinceFastFall = 0;
            return share;
        }
        timeSinceFastFall += Clock.Step;
        var tuning = GlobalGameParam.singleton;
        if (timeSinceFastFall <= tuning.delayBeforeFastFall) return share;
        return share > 0 ? share * tuning.fastFallGravityRatio : share / tuning.fastFallGravityRatio;
    }

    float CharacterGravityShare(float share)
    {
        bool attacks = IsInState(StateNames.Attack), isGrounded = GetIsGrounded();
        if (!isPlayer)
        {
            if (IsInState(StateNames.Stun)) return 0;
            bool isLifted = attacks && CurrentStateInfo.NormalizedTime < 0.5f && AnimationEventHandler != null && AnimationEventHandler.OverrideForcesWithYMovement();
            return isLifted ? 0 : share;
        }
        if (attacks && !isGrounded && CurrentStateInfo.IsTag("Attack") && HangsInTheAir) return share * GlobalGameParam.singleton.ratioGravityAttackInAir;
        if (IsInState(StateNames.StickOnWall) && !IsJumping && IsFalling) return share * GlobalGameParam.singleton.ratioGravityStickOnWall;
        if (DisabledGravity) return 0;
        if (isGrounded && Slide && !IsJumping) return 0;
        if (isGrounded && !Same(GroundVelocity, Vector2.Zero)) return 0;
        if (gliding && !isGrounded && !IsJumping) return jumpValues[jumpIndex].gravityRatioDuringGliding;
        return share;
    }

    // During attacks made for the air, the hero falls more slowly.
    bool HangsInTheAir => FightP == null || AttackKind is PlayerAttackSetType.Air or PlayerAttackSetType.AirHeavy or PlayerAttackSetType.AirUp;

    PlayerAttackSetType? AttackKind => FightP.Is(out var fight) ? fight.currentAttackSet?.type : null;

    /// Whether the character moves down, or up while gravity is reversed.
    public bool IsFalling => IsGravityReversed ? RigidB2D.Velocity.Y > 0 : RigidB2D.Velocity.Y < 0;

    /// Gravity pulls harder the longer a fall lasts.
    public float ApplyGravityInertia(float gravityFactor, float gravityToApply)
    {
        if (GetIsGrounded() || Pushed || !UseGravityInertia || gliding && IsFalling || IsInState(StateNames.StickOnWall))
        {
            ResetGravityInertia();
            return CustomGravity == 0 ? 0 : gravityToApply;
        }
        if (isPlayer && !SpecialRules.IsRuleActive(SpecialRules.RuleType.PlayerSubtype))
        {
            gravityInertiaSpeed = GlobalGameParam.singleton.gravityInertiaPlayer;
            gravityInertiaDampingSpeed = GlobalGameParam.singleton.gravityInertiaDampingPlayer;
        }
        if (CustomGravity == 0) return 0;
        if (gravityFactor >= 0 && !IsFalling) return gravityToApply;
        float rate = Blend(gravityInertiaDamping, gravityInertiaSpeed, Clock.Step * gravityInertiaDampingSpeed * 25);
        return effectiveCustomGravity = Blend(MathF.Abs(effectiveCustomGravity), maxSpeedY * maxSpeedRatio_GravityInertia, Clock.Step * rate);
    }

    public void ApplyGravity(float gravityFactor, float gravityToApply)
    {
        if (gravityFactor != 0)
        {
            var pull = GravityDirection * (gravityToApply * gravityFactor);
            if (IsMovedByAnimation) AnimationEventHandler.AddOffsetToNextTavikBoxPos(pull * 0.1f);
            else
            {
                var velocity = RigidB2D.Velocity + pull;
                float mostX = MaxRunSpeedX;
                RigidB2D.Velocity = new(Math.Clamp(velocity.X, -mostX, mostX), Math.Clamp(velocity.Y, -maxSpeedY, maxSpeedY));
            }
        }
        if (gravityToApply == 0 && RigidB2D.Velocity.Y < 0 && GetIsGrounded() && !IsInState(StateNames.Spawning)) RigidB2D.Velocity = RigidB2D.Velocity with { Y = 0 };
    }
}
