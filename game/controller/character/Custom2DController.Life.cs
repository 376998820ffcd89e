// The life of a character, in the order in which it happens. When it comes back from the pool, it wakes and starts again.
public partial class Custom2DController
{
    const float SlideCheckEvery = 2;                            // seconds

    static readonly List<Custom2DController> allRealPlayers = new();

    IReadOnlyList<AnimatorParameter> animatorParams;
    bool hasSpeedAnimParam;
    float initialCustomGravity = float.NaN;                     // the value at the start, because levels change it later
    CollidingEnumerator groundCollidingEnumerator;              // notices the ground that the character hits while it is thrown about
    WallCheck[] wallchecks;
    BoxCollider wallFrontCollider, wallBackCollider;

    // Runs the character's routines that must go on while the character is switched off.
    internal Component LevelRoutineHost => GlobalGameplayManager.singleton.Is(out var manager) ? manager : this;

    protected bool IsInState(string state) => stateMachine != null && stateMachine.IsStateActive(state);

    public override void OnWake()
    {
        try { Wake(); }
        catch (Exception error) { TavikDebug.DebugLogError("Error occured during Custom2DController Awake: " + error.Message + " | " + error.StackTrace); }
    }

    void Wake()
    {
        base.OnWake();
        InitOneWayCollider();
        FindParts();
        PlayOverrideLayer();
        if (jumpValues is { Length: > 0 }) jumpDurationTimer = TavikTimer.Init(this, jumpValues[0].jumpMaximumDuration, false, jumpDurationTimer);
        if (float.IsNaN(initialCustomGravity)) initialCustomGravity = customGravity;
        if (Same(normalScale, Vector3.Zero)) normalScale = Transform.LocalScale;
        LocalAbilitySets ??= new();
        LocalAbilitySets.InitAbilitySet(null);
        hasSpeedAnimParam = Animator != null && animatorParams is not null && TavikAnimation.HasParameter(Animator, animatorParams, AnimToHashCode.speedX);

        CanFlipCharacter = CanPerformUturn = true;
        PerformUturn = 0;
        AvailableJumps = maxPossibleJumps - 1;
        IsJumping = IsGrounded = Jumped = WallFront = IsDead = false;
        CanChooseToMove = true;
        Direction = AlignToIdentityRatio = 1;
        LastAverageAngle = 0;
        CurrentXAnimMovementRatio = CurrentYAnimMovementRatio = jumpForceRandomRatioX = jumpForceRandomRatioY = JumpWallDirection = 1;
        IsInObstacleTrigger = AlwaysUpdateDesiredSpeedX = false;
        ResetGravityInertia();
        if (isPlayer)
        {
            CancelCalls(nameof(UpdateSlideCheck));
            CallLater(nameof(UpdateSlideCheck), SlideCheckEvery, SlideCheckEvery);
        }
        lastScale = Transform.LocalScale;
    }

    void FindParts()
    {
        if (Animator != null) animatorParams ??= Animator.Parameters;
        if (groundCheck != null)
        {
            GroundCheckComp = groundCheck.Get<GroundCheck>();
            GroundCheckCollider = groundCheck.Get<CircleCollider>();
        }
        if (graphics != null)
        {
            if (pixelShaderPresetsComponent == null) pixelShaderPresetsComponent = graphics.Get<PixelShaderPresets>();
            if (AnimationEventHandler == null) AnimationEventHandler = graphics.Get<AnimationEventsHandler>();
        }
        if (colliders != null) colliderBoneFollowers ??= colliders.GetAllBelow<BoneFollower>(true);
        if (physicCol != null)
        {
            physicColComp = physicCol.Object.GetAll<Collider>();
            if (nearCliffCheck == null) nearCliffCheck = physicCol.Object.GetOrAddComponent<NearCliffCheck>();
        }
        UpdatePlayerInput(playerIdInputs);
        if (stateMachine == null) stateMachine = Get<StateMachine>();
    }

    // All these animations play on the same layer, so only the last weight in `playOverrideAnim` takes effect.
    void PlayOverrideLayer()
    {
        if (Animator == null || playOverrideAnim is null) return;
        for (int i = 0; i < playOverrideAnim.Length && i < overrideLayerSwitches.Length; i++)
        {
            Animator.SetBool(overrideLayerSwitches[i], true);
            Animator.SetLayerWeight(1, playOverrideAnim[i]);
        }
    }
    static readonly string[] overrideLayerSwitches = ["alwaysPlayingOverride", "alwaysPlayingOverride2", "alwaysPlayingOverride3"];

    public override void OnEnabled()
    {
        foreach (var wall in Wallchecks)
        {
            if (wall == null) continue;
            if (wall.isFront) WallFrontComp = wall;
            else WallBackComp = wall;
        }
    }

    public override void OnStart()
    {
        try { ConnectParts(); }
        catch (Exception error)
        {
            TavikDebug.DebugLogError("Error occured during Custom2DController Start: " + error.Message + " | " + error.StackTrace);
            return;
        }
        UseGravityInertia = true;
        NoUturnTime = 0;
    }

    void ConnectParts()
    {
        wallFrontCollider = FindWallCollider(front: true);
        wallBackCollider = FindWallCollider(front: false);
        SetCollidersBoneFollowersToFixedUpdate(false);
        if (playerAI == null) playerAI = Get<PlayerIA>();
        if (characterColliderGameObject != null) CharacterCollider = characterColliderGameObject.GetAllBelow<Collider>(true);
        ListenForLandings();
        if (Animator != null) Animator.SetBool(AnimToHashCode.alwaysGrounded, AlwaysGrounded);
    }

    BoxCollider FindWallCollider(bool front)
    {
        foreach (var wall in Wallchecks)
            if (wall != null && wall.isFront == front) return wall.Get<BoxCollider>();
        return null;
    }

    // Reports when the body hits the ground. The `CollidingEnumerator` notices this even while it is switched off.
    void ListenForLandings()
    {
        var body = GetPhysCol();
        if (body == null) return;
        var ground = groundCollidingEnumerator = body.Object.GetOrAddComponent<CollidingEnumerator>();
        ground.mask = LayerMask.Of(groundLayer);
        ground.needToBePlayerOrControlled = ground.onTrigger = ground.testRootObject = false;
        ground.onCollision = true;
        ground.StartCollisionEvent -= OnCollisionWithGround;        // removed first: this runs at every reuse, but a landing must be reported only once
        ground.StartCollisionEvent += OnCollisionWithGround;
        ground.Enabled = false;
    }

    public override void OnFrame()
    {
        UpdateAnimationParameters();
        UpdateTimeValues();
        AnimatorChecks();
        UpdateScale();
        UpdateCharacterCollider();
        UpdateAnimatorSpeed();
        UpdateTimeSinceGrounded();
        UpdateCanFlip();
        DoublePlayerCheck();
    }

    void UpdateTimeValues()
    {
        if (IsGrounded)
        {
            timeSinceNotGrounded = 0;
            if (!IsJumping) AvailableJumps = maxPossibleJumps;
            if (!canPowerUpInAir && !IsInState(StateNames.PowerUp)) canPowerUpInAir = true;
        }
        else
        {
            timeSinceNotGrounded += Clock.Delta;
            if (AvailableJumps == maxPossibleJumps && timeSinceNotGrounded > GlobalGameParam.singleton.timeAfterFallingWhenPlayerStillCanJump
                && !(isPlayer && IsInState(StateNames.FlyMode))) AvailableJumps--;
        }
        if (GetIsEnemy() && IsJumping) EndJumpWithItsAnimation();
        if (glidingCD > 0) glidingCD -= Clock.Delta;
        if (CanJumpCd > 0) CanJumpCd -= Clock.Delta;
    }

    void EndJumpWithItsAnimation()
    {
        bool isShown = IsAnimatorStateWithNameActive("Jump");
        if (isShown) startedJumpAnim = true;
        else if (startedJumpAnim) IsJumping = false;
    }

    void UpdateTimeSinceGrounded()
    {
        if (GetIsGrounded()) timeSinceGrounded = float.Max(timeSinceGrounded, 0) + Clock.Delta;
        else timeSinceGrounded = float.Min(timeSinceGrounded, 0) - Clock.Delta;
    }

    public override void OnPhysicsStep()
    {
        SimulateSlide();
        KeepPlatformSpeed();
        FreeWhenWedged();
        ApplyForces();
        if (PerformUturn > 0 && Clock.Now - PerformUturn > MAX_PERFORMUTURN_TIME) PerformUturn = 0;
    }

    public override void OnLateFrame() { }

    public override void OnDisabled() => allRealPlayers.Remove(this);

    public override void OnDestroyed()
    {
        ReinitOverrideAnim(null);
        foreach (var skin in allSkinData) LoadedSkins.Unload(skin);
        if (PlayerNetSpawner.disabledAnimators.Remove(Object, out var parked) && parked != null) Destroy(parked.Object);
    }

    /// A player can't have two characters: the one that came later is removed.
    void DoublePlayerCheck()
    {
        if (!GetIsPlayerOrControlled()) return;
        bool waiting = IsInState(StateNames.WaitForTrigger);
        for (int i = allRealPlayers.Count - 1; i >= 0; i--)
            if (waiting && allRealPlayers[i] == this || allRealPlayers[i] == null || !allRealPlayers[i].Object.ActiveInHierarchy) allRealPlayers.RemoveAt(i);
        if (waiting) return;
        allRealPlayers.AddUniqueList(this);
        foreach (var other in allRealPlayers)
        {
            if (!IsDuplicate(other)) continue;
            RemoveAsDuplicate();
            return;
        }
    }

    bool IsDuplicate(Custom2DController other) =>
        other != this && other.playerIdInputs == playerIdInputs && !other.IsDead && other.GetIsControlled() == GetIsControlled()
        && PlayerNetSpawner.SpawnedPlayers.Contains(other);

    void RemoveAsDuplicate()
    {
        TavikDebug.DebugLogError("DoublePlayerCheck Trigger, should not happen");
        Invisible = true;
        PlayerNetSpawner.TakeOutOfPlay(this);
        if (GlobalGameParam.singleton.poolPlayers) PrefabPool.Release(Object);
        else
        {
            PlayerNetSpawner.CompleteDestroy(this);
            UnspawnRelated();
        }
        if (PlayerNetSpawner.MyInstance.Is(out var roster)) roster.UpdatePlayerList(null);
    }

    public virtual void OnInstantiate() => ResetAll();
    public virtual void OnRelease() => BeforeRelease();

    // These do nothing here. Characters can override the virtual ones.
    public virtual void OnPrepareBuild() { }
    public virtual void ToPlayOnBounce() { }
    public virtual void EnableCharacterCollider(bool enabled) { }
    public virtual void EnableCharacterColliderWhenPossible() { }
    public virtual void IKDisable() { }
    public virtual void IKEnable() { }
    public void UpdateFluidEffector() { }
    public void UpdateRotation() { }

    public virtual void UpdateCharacterCollider()
    {
        if (GetIsPlayerOrControlled() && !IsGrounded) EnableCharacterCollider(false);
    }
}
