// In the underworld, each hero is tied to a light, his `underworldSoul`, and the two pull on each other.
public partial class PlayerControllerCustom
{
    /// A new light appears above the hero, at this many times the length of the stretched thread.
    public const float SoulStartHeightFactor = 1.25f;

    const float SoulSettlingTime = 0.5f;                        // seconds for which the hero's light weighs little after a dash or another move
    const float FarRatioSquared = 2, LostRatioSquared = 3;      // squared distance, in thread lengths, at which the light counts as far away; at which it counts as lost
    const float SoulLiftFactor = 1.5f;                          // force that holds the hero on the ground, as a multiple of his light's lift

    public SoulReferences underworldSoul { get; set; }

    static UnderworldSoulParam SoulTuning => UnderworldSoulParam.singleton;

    public float SoulThreadLength => SoulTuning.anchorDistance + visualCenterOffset.Y;

    float SoulDistanceSquared => Vector2.DistanceSquared(GetPosition().Flat(), underworldSoul.Transform.Position.Flat());
    float ThreadLengthSquared => underworldSoul.joint.distance * underworldSoul.joint.distance;
    float FreeSoulMass => underworldSoul.isElasticJumping ? SoulTuning.soulOnPlatformMass : SoulTuning.normalSoulMass;

    public void InitSoul()
    {
        if (!underworldSoul.Is(out var soul)) return;
        (soul.rigid.Velocity, soul.rigid.GravityScale, soul.rigid.Mass) = (Vector2.Zero, SoulTuning.groundedGravity, SoulTuning.groundedSoulMass);
        (soul.lastInitTime, soul.canTakeDamage) = (0, true);
    }

    /// Call it in each frame of walking, jumping and falling.
    public void UnderWorldSoulSpecificBehavior(float timeSinceInState)
    {
        if (!underworldSoul.Is(out var soul) || PauseManager.IsPaused) return;
        if (soul.soulModeStopMove > 0 && soul.gliding) RigidB2D.Frozen = Freeze.All;
        else UnfreezeBody();
        GetSoulDir(soul, out var dir, out var normalizedDir, out var untouchedDir, timeSinceInState);
        SoulShootShootBehavior(normalizedDir, untouchedDir);
        ShootArrowFade();
        SoulSuperJump(dir, untouchedDir, normalizedDir);
        SoulGlider();
        UpdateSoulGravity(timeSinceInState);
        UpdateSoulForcesFromPlayer();
        SoulDistanceCheck();
        CountDownSoulTimes();
    }

    public void SoulUpdateDuringDash(float timeSinceInState)
    {
        if (!underworldSoul.Is(out var soul)) return;
        UnfreezeBody();
        GetSoulDir(soul, out _, out _, out _, timeSinceInState);
        ShootArrowFade();
        UpdateSoulGravity(timeSinceInState);
        UpdateSoulForcesFromPlayer();
        CountDownSoulTimes();
    }

    void UnfreezeBody()
    {
        if (RigidB2D.Frozen == Freeze.All) RigidB2D.Frozen = Freeze.Rotation;
    }

    void CountDownSoulTimes()
    {
        nextFadeOut -= Clock.Delta;
        underworldSoul.soulModeStopMove -= Clock.Delta;
    }

    // Near a hero who stands on the ground, his light weighs little and doesn't tug at him.
    void UpdateSoulMass(SoulReferences soul, float timeSinceInState)
    {
        if (soul.overridedValues || soul.isPullingElastic || soul.isElasticJumping) return;
        bool isFar = soul.canPullIn > 0 || !IsGrounded || SoulDistanceSquared > FarRatioSquared * ThreadLengthSquared;
        if (isFar && timeSinceInState > SoulSettlingTime)
        {
            soul.rigid.Mass = SoulTuning.normalSoulMass;
            return;
        }
        if (soul.rigid.Mass == SoulTuning.normalSoulMass || soul.rigid.Mass == SoulTuning.soulOnPlatformMass) soul.rigid.Velocity = Vector2.Zero;
        soul.rigid.Mass = Blend(soul.rigid.Mass, SoulTuning.groundedSoulMass, Clock.Delta * SoulTuning.groundMassChangeSpeed);
    }

    void SoulGlider()
    {
        if (CinematicManager.isInCinematic) return;
        var soul = underworldSoul;
        bool glides = soul.glidingRatio > 0;
        if (glides && !soul.isPullingElastic) soul.rigid.Mass = FreeSoulMass;
        if (glides || soul.gliding) SetSoulGliding(soul, glides);
    }

    void SetSoulGliding(SoulReferences soul, bool glides)
    {
        (soul.gliding, UseGravityInertia) = (glides, !glides);
        if (Animator != null) Animator.SetBool("SoulCarries", glides);
    }

    void UpdateSoulGravity(float timeSinceInState)
    {
        var soul = underworldSoul;
        if (soul.gliding || soul.overridedValues || soul.isElasticJumping) return;
        soul.rigid.GravityScale = timeSinceInState < SoulSettlingTime || IsGrounded ? SoulTuning.groundedGravity : SoulTuning.baseGravity;
    }

    void UpdateSoulForcesFromPlayer()
    {
        var (soul, tuning) = (underworldSoul, SoulTuning);
        if (soul.overridedValues) return;
        float wanted = soul.isPullingElastic ? tuning.forceFromPlayerRatioPullingElastic
            : IsInState(StateNames.Dash) ? tuning.forceFromPlayerRatioDash
            : soul.isElasticJumping ? tuning.forceFromPlayerRatioOnElasticPlatform
            : IsGrounded ? tuning.forceFromPlayerRatioOnGround : tuning.forceFromPlayerRatioOnAir;
        soul.currentForceFromPlayerRatio = Blend(soul.currentForceFromPlayerRatio, wanted, Clock.Delta * tuning.changeForceFromPlayerSpeed);
    }

    // If a new light is too far away in its first second, it is brought back, and can't be hurt on the way.
    void SoulDistanceCheck()
    {
        if (CinematicManager.isInCinematic) return;
        var soul = underworldSoul;
        bool isLost = SoulDistanceSquared > LostRatioSquared * ThreadLengthSquared;
        soul.canTakeDamage = !isLost || soul.lastInitTime >= 1;
        if (soul.lastInitTime >= 1) return;
        soul.lastInitTime += Clock.Delta;
        if (isLost) soul.rigid.Position = GetPosition().Flat() + Vector2.UnitY * SoulStartHeightFactor * SoulTuning.elasticJumpAnchorDistance;
    }

    // ---- forces

    public override void AddForceToRigidBody(Vector2 force, bool fromExternal) => AddForceToRigidBodyAndOverrideSoul(force,
        !underworldSoul.Is(out var soul) ? 0 : !fromExternal ? soul.currentForceFromPlayerRatio
        : soul.isPullingElastic ? SoulTuning.ratioPullingForceFromApplySimilarForces : SoulTuning.forceFromPlayerRatioApplySimilarForces);

    /// Pushes the hero, and his light with the given share of the force.
    public void AddForceToRigidBodyAndOverrideSoul(Vector2 force, float ratio)
    {
        if (underworldSoul.Is(out var soul)) soul.rigid.AddForce(force * soul.rigid.Mass * ratio);
        base.AddForceToRigidBody(force, false);
    }

    // A hero on the ground feels no gravity, so even the weakest pull of his light would lift him off his feet.
    void CounterSoulLift()
    {
        if (!underworldSoul.Is(out var soul) || !IsGrounded || IsJumping || soul.glidingRatio > 0 || soul.isElasticJumping || soul.rigid.GravityScale >= 0) return;
        RigidB2D.AddForce(Transform.Up.Flat() * (SoulLiftFactor * soul.rigid.Mass * soul.rigid.GravityScale * Physics.Gravity.Length()));
    }

    // ---- places

    public void TeleportSoulPlayerTo(Vector2 newSoulPos, Vector2 newPlayerPos)
    {
        if (underworldSoul != null) underworldSoul.rigid.Position = newSoulPos;
        SetPosition(newPlayerPos.WithZ(0));
    }

    void TeleportSoulTo(PlayerControllerCustom other)
    {
        var (mine, its) = (underworldSoul.rigid, other.underworldSoul.rigid);
        mine.Position = its.Position;
        mine.Velocity = its.Velocity;
        var below = its.Position - Vector2.UnitY * underworldSoul.joint.distance;
        bool isInGround = Footing.IsGroundBetween(other.GetCenterPosition().Flat(), below, other);     // lights pass through walls, heroes don't
        SetPosition((isInGround ? other.GetRigidPosition() : below).WithZ(0));
    }

    // ---- the hero loses his light

    /// Unties the hero from his light, even while he pulls it or glides with it.
    void DetachSoul()
    {
        if (!underworldSoul.Is(out var soul)) return;
        OnDeathEvent -= soul.OnDeath;
        if (soul.isElasticJumping) LeaveElasticPlatform(soul);
        if (soul.gliding) soul.Sound(soul.sounds.onSoulStopGrowing, "Stop Soul Growing - cut");
        SetSoulGliding(soul, false);
        gravityBonusRatio = 1;
        UnfreezeBody();
    }

    void DestroySoul()
    {
        DetachSoul();
        if (underworldSoul != null) Destroy(underworldSoul.Object);
        underworldSoul = null;                                  // set at once, because the hero may be back and need a new light before the frame ends
    }
}
