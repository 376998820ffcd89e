// In the underworld, the hero's light can lie on something elastic. He hangs below it, pulls it back like a sling, lets go, and flies off with it.
public partial class PlayerControllerCustom
{
    const float ElasticJumpDelay = 0.3f, PullCooldown = 1;      // seconds
    const float WeakestPull = 0.25f;                            // tilt of the stick
    const float GravityInPull = 0.1f, MassInPull = 100;

    float lastMagn;                                             // only for keys: how hard the hero pulls, which grows over time

    void SoulSuperJump(Vector2 dir, Vector2 untouchedDir, Vector2 normalizedDir)
    {
        var soul = underworldSoul;
        if (soul.underSoulColList.GetCollidingObjectCount() == 0)
        {
            gravityBonusRatio = 1;
            if (soul.isElasticJumping) LeaveElasticPlatform(soul);
            return;
        }
        if (!soul.isElasticJumping) LandOnElasticPlatform(soul);
        else
        {
            CanJumpCd = ElasticJumpDelay;
            if (soul.isPullingElastic) Pull(soul, dir, untouchedDir, normalizedDir);
            else TryStartPull(soul, dir, untouchedDir);
        }
        ResetAvailableAirDash();
        if (soul.canPullIn <= 0 && !soul.isPullingElastic) (soul.rigid.Mass, soul.rigid.GravityScale) = (FreeSoulMass, SoulTuning.onPlatformGravity);
    }

    void LandOnElasticPlatform(SoulReferences soul)
    {
        gravityBonusRatio = 1;
        soul.Sound(soul.sounds.onSoulLand, "Soul land");
        if (soul.sounds.soundDuringSlide != null) soul.sounds.soundDuringSlide.Play(false);
        SetElasticJumping(soul, true);
    }

    void LeaveElasticPlatform(SoulReferences soul)
    {
        var flight = soul.rigid.Velocity;
        soul.StopSlideSound();
        SetIsPullingElastic(soul, false);
        SetElasticJumping(soul, false);
        (soul.canPullIn, soul.rigid.Mass, soul.rigid.Velocity) = (0, SoulTuning.normalSoulMass, flight);      // the light keeps the speed at which it was slung
    }

    void SetElasticJumping(SoulReferences soul, bool hangs)
    {
        soul.isElasticJumping = hangs;
        if (Animator != null) Animator.SetBool(AnimToHashCode.isElasticJump, hangs);
    }

    void TryStartPull(SoulReferences soul, Vector2 dir, Vector2 untouchedDir)
    {
        var tuning = SoulTuning;
        gravityBonusRatio = 1;
        if (soul.canPullIn > 0)
        {
            soul.canPullIn -= Clock.Delta;
            return;
        }
        if (CinematicManager.isInCinematic || !(tuning.holdButtonToJump ? Presses(tuning.holdButton) : dir.Y < -tuning.yTresholdJump)) return;
        float aside = Math.Clamp(untouchedDir.X, -1, 1);
        soul.lastPullingDir = tuning.holdButtonToJump ? new(aside, MathF.Sqrt(1 - aside * aside)) : -dir;
        SetIsPullingElastic(soul, true);
        MobileSpecialInputHandler.ApplyAimMode(this, MobileInputParam.OverrideStickParam.ActionType.ElasticJump);
    }

    void Pull(SoulReferences soul, Vector2 dir, Vector2 untouchedDir, Vector2 normalizedDir)
    {
        var tuning = SoulTuning;
        float strength = float.Min(untouchedDir.Length(), 1);
        if (!CinematicManager.isInCinematic && Presses(tuning.cancelJump))
        {
            soul.canPullIn = PullCooldown;
            SetIsPullingElastic(soul, false);
        }
        else if (CinematicManager.isInCinematic || (tuning.holdButtonToJump ? !Holds(tuning.holdButton) : dir.Y >= 0)) ReleaseSling(soul, strength);
        else Stretch(soul, UpdatePullStrength(soul, strength, dir, untouchedDir, normalizedDir));
    }

    /// Returns how hard the hero pulls.
    float UpdatePullStrength(SoulReferences soul, float strength, Vector2 dir, Vector2 untouchedDir, Vector2 normalizedDir)
    {
        float turn = Clock.Delta * SoulTuning.changeDirectionSpeed;
        bool byKeys = AimsByKeys;
        if (byKeys) strength = lastMagn = Blend(lastMagn, strength, turn / 2);
        var wanted = normalizedDir.Y < 0 ? -normalizedDir : strength < AimDeadZone ? Vector2.UnitY : untouchedDir;
        if (!byKeys) wanted.Y = Math.Clamp(wanted.Y, 0, 1);
        soul.lastPullingDir = byKeys || SoulTuning.holdButtonToJump ? Blend(soul.lastPullingDir, wanted, turn) : -dir;
        return strength;
    }

    void Stretch(SoulReferences soul, float strength)
    {
        var tuning = SoulTuning;
        gravityBonusRatio = GravityInPull;
        soul.rigid.Velocity = Vector2.Zero;
        soul.canPullIn = soul.soulModeStopMove = 2 * Clock.Delta;
        AddForceToRigidBodyAndOverrideSoul(-soul.lastPullingDir * (Clock.Delta * tuning.forceRatioPlayerFollowSoulPullingElastic * RunSpeed), 0);
        ShowSling(soul, 2 * strength);
        soul.joint.distance = Blend(tuning.anchorDistance, tuning.elasticJumpAnchorDistance, strength) + visualCenterOffset.Y;
    }

    static float SlingSign => SoulTuning.holdButtonToJump ? 1 : -1;

    static void ShowSling(SoulReferences soul, float size)
    {
        soul.JumpArrowMover.Angle = (SlingSign * Unit(soul.lastPullingDir)).AngleFromVector2() - 90;
        soul.JumpArrowMover.LocalScale = new(size);
    }

    void ReleaseSling(SoulReferences soul, float strength)
    {
        SetIsPullingElastic(soul, false);
        RigidB2D.Velocity = Vector2.Zero;
        if (strength <= WeakestPull) return;
        (CanJumpCd, soul.canPullIn) = (ElasticJumpDelay, PullCooldown);
        soul.Sound(soul.sounds.onElasticJump, "Soul Elasting jump");
        soul.Run(ElasticJump(Unit(soul.lastPullingDir), soul, strength));
        FxSpawner.SpawnFx(SoulTuning.fxOnJump, this, null);
    }

    void SetIsPullingElastic(SoulReferences soul, bool enable)
    {
        var (tuning, body) = (SoulTuning, soul.rigid);
        if (Animator != null) Animator.SetBool(AnimToHashCode.isElasticJumpReady, enable);
        soul.isPullingElastic = enable;
        soul.JumpArrow.color = soul.JumpArrow.color.WithAlpha(enable ? 1 : 0);
        (soul.joint.distance, body.Frozen, body.Velocity, lastMagn) = (SoulThreadLength, enable ? Freeze.Rotation : Freeze.None, Vector2.Zero, 0);
        soul.animationComp.Play(enable ? soul.soulPullingAnim : soul.idleAnim);
        if (!soul.overridedValues) (body.Drag, body.Mass) = enable ? (tuning.dragDuringPreparation, MassInPull) : (tuning.normalDrag, FreeSoulMass);
        if (enable) soul.Sound(soul.sounds.onPullElastic, "Start Elasting pulling");
        else body.GravityScale = tuning.baseGravity;
        ShowSling(soul, 0);
        ResetForceToRigidBody();
        canAirDash = !enable;
        if (PlayerCamera.singleton.Is(out var camera)) camera.AlwaysCenterOffset = enable;
    }

    IEnumerator<Wait> ElasticJump(Vector2 dir, SoulReferences soul, float magnitude)
    {
        var tuning = SoulTuning;
        if (Animator != null) Animator.SetFloat("JumpIndex", 1);
        for (float elapsed = 0; elapsed < tuning.jumpDuration; elapsed += Clock.Step)
        {
            IsJumping = true;
            if (elapsed < tuning.jumpNoMoveDuration) soul.soulModeStopMove = 2 * Clock.Delta;
            ResetGravityInertia();
            soul.rigid.AddForce(dir * (SlingSign * (tuning.jumpForceRatio?.At(elapsed / tuning.jumpDuration) ?? 1) * tuning.jumpForce * Clock.Step * magnitude));
            yield return Wait.NextStep;
        }
        IsJumping = false;
    }
}
