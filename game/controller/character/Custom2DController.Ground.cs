// How a character stands, lands and leaves the ground, and what it stands on.
public partial class Custom2DController
{
    float timeSinceNotGrounded, timeSinceGrounded;              // seconds; `timeSinceGrounded` is negative in the air
    DelayableManager.DelayableData landingReset;
    Action forgetLanding;
    int lastPhysicLayer;
    SceneObject lastGround;                                     // the ground that it stands on, or the moving wall that it clings to; null in the air
    Vector2 groundVelocity, groundMovement;

    protected static GlobalFxReferences Effects => GlobalParam.FxList != null ? GlobalParam.FxList.fxReferences : noEffects;
    static readonly GlobalFxReferences noEffects = new();

    /// Seconds on the ground, or minus the seconds in the air.
    public float TimeSinceGrounded() => timeSinceGrounded;

    /// How the ground under the character moves; zero if it doesn't carry characters along.
    public Vector2 GroundVelocity { get => IsCarriedByGround ? groundVelocity : Vector2.Zero; set => groundVelocity = value; }
    public Vector2 GroundMovement { get => IsCarriedByGround ? groundMovement : Vector2.Zero; set => groundMovement = value; }

    bool IsCarriedByGround => GroundCheckComp != null && GroundCheckComp.isOnPlatformMover;

    /// Called by the ground probe when the character touches the ground, and when the character leaves it.
    public void SetIsGrounded(bool isG)
    {
        if (isG || !AlwaysGrounded && !IsInState(StateNames.GrabCorner))
        {
            WasGrounded = IsGrounded;
            IsGrounded = isG;
            if (isG) StandOnGround();
            else if (WasGrounded) TakeOff();
        }
        if (Animator != null) Animator.SetBool(AnimToHashCode.isGrounded, AlwaysGrounded || IsGrounded);
    }

    void StandOnGround()
    {
        ResetGravityInertia();
        if (!IsJumping) AvailableJumps = maxPossibleJumps;
        if (isPlayer && PlayerController.Is(out var hero))
        {
            hero.wallJumpDoneSinceLastGrounded = false;
            if (hero.canAirDash) hero.ResetAvailableAirDash();
        }
        Jumped = false;
        if (!WasGrounded) Land();
        Ejected = false;
    }

    void Land()
    {
        if (!CurrentStateInfo.IsTag("Birth")) FxSpawner.SpawnFx(Effects.onLanding, this, null);      // not when it arrives in the level, as it is still shown in the air then
        bool hasOwnCharacterCollider = GetIsPlayerOrControlled() || Ai2DController.Is(out var enemy) && enemy.separatedPhysicAndCharacterCol;
        if (hasOwnCharacterCollider && !IsInState(StateNames.Dead)) EnableCharacterColliderWhenPossible();
        bool attacks = IsInState(StateNames.Attack);
        if (isPlayer && !attacks && FightP.Is(out var fight)) fight.EffectiveReadyForNextAttack(false);
        ShowLanding(attacks);
        if (GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null) manager.adventureBehavior.SetIsThrow(false);
    }

    void ShowLanding(bool attacks)
    {
        bool isWanted = !AlwaysGrounded && !SkipNextLandingAnim;
        if (isPlayer && attacks && AttackKind != PlayerAttackSetType.Crush) isWanted &= IsInState(StateNames.GrabCorner);
        SkipNextLandingAnim = false;
        if (!updateAnimationParam || Animator == null) return;
        Animator.SetBool(AnimToHashCode.isJumping, false);
        if (isWanted)
        {
            TavikUtility.CancelRunAfter(landingReset);
            Animator.SetTrigger("Landing");
            landingReset = TavikUtility.RunAfter(forgetLanding ??= () => { if (Animator != null) Animator.ResetTrigger("Landing"); }, 0.15f);
        }
        Animator.SetBool(AnimToHashCode.jumped, Jumped);
    }

    void TakeOff()
    {
        Jumped = true;
        if (!updateAnimationParam || Animator == null || !Animator.Object.ActiveInHierarchy) return;
        Animator.SetBool(AnimToHashCode.jumped, true);
        Animator.ResetTrigger("Landing");
    }

    /// Shows the impact when a hit knocks the character against the ground. A character that somebody has thrown lands without it.
    public virtual void OnCollisionWithGround(Contact col)
    {
        if (IsInState(StateNames.Thrown) || col.PointCount == 0 || !CurrentStateInfo.IsTag("Hit") && !Ejected) return;
        bool inFront = Sign(col.Point.X - GetPosition().X) == Sign(GetSpriteDirection());
        if (Animator != null) Animator.SetFloat("HitDirection", inFront ? 1 : -1);
        FxSpawner.SpawnFx(Effects.hitGroundFx, col.Point.WithZ(0), null);
    }

    // ---- the second ground: a layer that is solid only for characters that the level has moved to it

    public virtual void SetToSecondaryGround()
    {
        groundLayer = Layers.SecondaryGround;
        if (colliders != null) colliders.Active = true;
        if (PhysicColComp.Length > 0)
        {
            if (!UseSecondaryGround) lastPhysicLayer = PhysicColComp[0].Layer;         // or a second call in a row would store the second ground's layer as the old one
            SetPhysicLayer(Layers.SecondaryGroundCollider);
        }
        UpdateGroundProbes();
        if (!PhysicColComp.ContainsCustom(damageReceiverCollider)) DesactivateDamageReceiver(false);
        damageReceiverBlockedChanges = UseSecondaryGround = true;
        LookForGround();
    }

    public virtual void SetToNormalGround()
    {
        groundLayer = Layers.Ground;
        if (colliders != null) colliders.Active = true;
        if (lastPhysicLayer != 0) SetPhysicLayer(lastPhysicLayer);
        if (Ai2DController.Is(out var enemy) && enemy.characterCollider) enemy.ApplyCharacterCollision();
        UpdateGroundProbes();
        damageReceiverBlockedChanges = UseSecondaryGround = false;
        ActivateDamageReceiver();
        if (Fight != null) Fight.CanApplyDamage = true;
        LookForGround();
    }

    void SetPhysicLayer(int layer)
    {
        foreach (var collider in PhysicColComp)
            if (collider != null) collider.Layer = layer;
    }

    void UpdateGroundProbes()
    {
        var ground = LayerMask.Of(groundLayer);
        if (GroundCheckComp != null) GroundCheckComp.layers = ground;
        if (groundCollidingEnumerator != null) groundCollidingEnumerator.mask = ground;
        foreach (var wall in Wallchecks)
            if (wall != null) wall.layerGround = ground;
    }

    void LookForGround()
    {
        if (GroundCheckComp != null) GroundCheckComp.Clear();
        IsGrounded = false;
        CheckGroundCheckOnce();
    }

    public void CheckGroundCheckOnce()
    {
        if (GroundCheckComp != null) GroundCheckComp.CheckOnceGrounded();
    }

    public void EnableGroundCheck()
    {
        if (GroundCheckCollider != null) GroundCheckCollider.Enabled = true;
    }

    public void DisableGroundCheck()
    {
        if (GroundCheckCollider != null) GroundCheckCollider.Enabled = false;
        if (GroundCheckComp != null) GroundCheckComp.Clear();
    }

    // ---- platforms

    public void InitOneWayCollider()
    {
        if (OneWayColliderHandler == null) OneWayColliderHandler = GetBelow<OneWayColliderHandler>(true);
        if (OneWayColliderHandler == null && physicCol != null) OneWayColliderHandler = physicCol.Object.GetOrAddComponent<OneWayColliderHandler>();
        if (OneWayColliderHandler != null && OneWayColliderHandler.controller == null) OneWayColliderHandler.controller = this;
    }

    /// Drops through the platform underfoot, if it lets anybody through.
    public virtual void FallFromOnWayPlatform()
    {
        if (GroundCheckComp == null || !GroundCheckComp.isOnOneWay || GroundCheckComp.GetBestCol(true) is not { } ground || ground.col == null) return;
        IsGrounded = false;
        if (Animator != null) Animator.SetBool(AnimToHashCode.isGrounded, false);
        GroundCheckComp.excludeList.Add(ground.col);
        OneWayColliderHandler.ForceIgnore(ground.col, 0.5f);
    }

    /// Registers the character with the platform that it stands on, or the moving wall that it clings to, until it leaves.
    public void StickOnMovingPlatform()
    {
        if (!FindCarrier(out var register, out var carrier))
        {
            if (lastGround == null || IsInState(StateNames.GrabCorner)) return;
            UnregisterFromCarriers();
            lastGround = null;
            return;
        }
        if (register == null || !IsOn(register))
        {
            if (carrier != null && carrier != lastGround) UnregisterFromCarriers();
            if (register != null) register.AddControllerOnPlatform(this);
        }
        lastGround = carrier;
    }

    bool FindCarrier(out RegisterControllers register, out SceneObject carrier)
    {
        (register, carrier) = (null, null);
        if (isPlayer && !IsGrounded && WallBackComp != null && WallBackComp.lastWallRegister.Is(out var wall) && IsInState(StateNames.StickOnWall))
        {
            (register, carrier) = (wall, wall.Object);
            return true;
        }
        if (!IsGrounded || GroundCheckComp == null || GroundCheckComp.ColCount == 0 || GroundCheckComp.GetBestCol(false) is not { } ground) return false;
        register = ground.register;
        if (ground.col != null) carrier = ground.col.Object;
        return true;
    }

    bool IsOn(RegisterControllers register)
    {
        if (register.applySimilarForces is null) return false;
        foreach (var platform in register.applySimilarForces)
            if (platform.Contains(this)) return true;
        return false;
    }

    void UnregisterFromCarriers() => EventManager.SendMessage(this, CustomMessage.RemoveFromAllRegisterController);

    /// Whether another hero could safely appear where this character is. The character can only swap heroes or change form at such a place.
    public bool IsOnSafePlace(bool cornerIsSafe, bool canBeOffGroundParam)
    {
        if (IsDead) return false;
        bool holdsCorner = IsInState(StateNames.GrabCorner);
        bool mayFloat = canBeOffGroundParam || cornerIsSafe && holdsCorner
            || SpecialRules.IsRuleActive(SpecialRules.RuleType.CanSpawnInTheAir)
            || IsInState(StateNames.FlyMode) && SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode)
            || isPlayer && PlayerController.Is(out var hero) && hero.underworldSoul.Is(out var soul) && (soul.isElasticJumping || soul.glidingRatio > 0);
        if (!IsGrounded && !mayFloat || !IsGravityReversed && WalkOnRoof()) return false;
        return !IsInState(StateNames.StickOnWall) && (cornerIsSafe || !holdsCorner);
    }
}
