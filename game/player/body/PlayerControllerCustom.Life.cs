// What the hero does at the start, in every frame and in every physics step.
public partial class PlayerControllerCustom
{
    const float RunningTurnThreshold = 10;                      // units a second: a hero who turns round at a higher speed than this uses the clip for running

    bool inputInitialised, lastEnableCollider;
    float lastHorizontal;
    EnemiesManager enemiesManager;
    Routine lastEnableCharacterColRoutine;

    public override void OnStart()
    {
        base.OnStart();
        lastNearlyDeadEnemy = new();
        enemiesManager = EnemiesManager.singleton;
        JumpWallDirection = 1;
        AirMove = null;
        EveryStartEndAnim = true;
        if (groundCheck == null) TavikDebug.DebugLogWarning("Cannot find groundCheck in PlayerController");
        if (Animator == null) TavikDebug.DebugLogWarning("Cannot find animator in PlayerController");
        if (GroundCheckComp == null) TavikDebug.DebugLogWarning("Cannot find groundCheckComp in PlayerController");
        onSpawnPlayer = Get<OnSpawnPlayer>();
        EnableCharacterCollider(true);
    }

    public override void OnFrame()
    {
        base.OnFrame();
        BeginPendingDeath();
        UseInputOfOriginalForm();
        if (EnableInputs && CinematicManager.isInCinematic && !GetIsPlayerIA()) EnableInputs = false;
        if (ShouldUpdateUI() && HealthManager != null && !IsDead) PlayerUI.UpdateLifeBar(HealthManager.CurrentLifeRatio, GetIdPlayerUI_ID(), this);
        UpdatePushed();
        UpdateFlyMode();
        UpdateArrowIcon();
        UpdateZOrdering();
        if (CinematicManager.isInCinematic) GoOutOfTransformation();
        UpdatePowerVisual(false);
        OnChangeSideSpeed();
        CheckArrowInAir();
        CheckFlyModeInput();
        if (isTransformation && IsDead && transformationManager != null) transformationManager.KillMainPlayer(Object);
    }

    public override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        XInertia();
        AirXInertia();
        CounterSoulLift();
        UpdateTurn();
        if (CanControlEnemyCooldown > 0) CanControlEnemyCooldown -= Clock.Step;
    }

    // A transformed hero listens to the same devices as before.
    void UseInputOfOriginalForm()
    {
        if (inputInitialised || transformationManager == null || transformationManager.gameObjects.Count == 0) return;
        var hero = transformationManager.gameObjects[0];
        if (hero == null) return;
        inputInitialised = true;
        UpdatePlayerInput(hero.Get<Custom2DController>().playerIdInputs);
    }

    /// While the hero steers an enemy, the HUD shows that enemy instead.
    public bool ShouldUpdateUI() => !IsInState(StateNames.Control);

    void UpdateFlyMode()
    {
        if (MaxFlyModeTime > 0 && CanEnterFlyMode && !IsInState(StateNames.FlyMode))
            FlyModeRemainingTime = float.Min(FlyModeRemainingTime + rechargeFlyModePerSecond * Clock.Delta, MaxFlyModeTime);
    }

    // While the rule `AlwaysFlyMode` is on, the button for taking off works even if something else has blocked it.
    void CheckFlyModeInput()
    {
        if (inputHandler != null && SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode))
            inputHandler.SetDisabledInputValue(InputType.controlledAction, DisabledType.none);
    }

    void OnChangeSideSpeed()
    {
        if (inputHandler == null) return;
        float horizontal = inputHandler.GetAxisInputValue(InputType.horizontal, DisabledType.none);
        bool changes = Sign(horizontal) != Sign(lastHorizontal) || horizontal != 0 && lastHorizontal == 0;
        if (changes && Animator != null && Animator.Object.ActiveInHierarchy)
            Animator.SetBool(AnimToHashCode.uturnRun, MathF.Abs(RigidB2D.Velocity.X) > RunningTurnThreshold);
        lastHorizontal = horizontal;
    }

    public override void UpdateAnimationParameters()
    {
        base.UpdateAnimationParameters();
        if (Animator == null || !Animator.IsOnAndActive || !updateAnimationParam) return;
        if (float.IsNaN(DesiredSpeedX)) DesiredSpeedX = 0;
        Animator.SetFloat(AnimToHashCode.desiredSpeedX, EnableInputs || AlwaysUpdateDesiredSpeedX ? DesiredSpeedX : 0);
        bool listens = inputHandler != null && EnableInputs && !PauseManager.IsTimePaused;
        Animator.SetFloat(AnimToHashCode.horizontal, listens ? MathF.Abs(inputHandler.data.horizontal) : 0);
        Animator.SetFloat(AnimToHashCode.vertical, listens ? inputHandler.data.vertical : 0);
    }

    // ---- the colliders with which characters push each other

    public override void EnableCharacterCollider(bool enabled)
    {
        if (enabled != lastEnableCollider && CharacterCollider is not null)
        {
            if (!enabled) lastEnableCharacterColRoutine.Stop();
            SwitchCharacterColliders(enabled);
        }
        lastEnableCollider = enabled;
    }

    /// Switches the collider on as soon as no character stands in its place.
    public override void EnableCharacterColliderWhenPossible()
    {
        if (CharacterCollider is not { Length: > 0 }) return;
        EnableCharacterCollider(false);
        lastEnableCharacterColRoutine.Stop();
        lastEnableCharacterColRoutine = Run(TavikGameObject.ApplyActionIfCollisionIfNotTouchingLayer(CharacterCollider[^1], Layers.CharacterCollision,
            switchCollidersOn ??= () => EnableCharacterCollider(true)));
    }
    Action switchCollidersOn;

    /// After a hero was carried or thrown, lets characters bump into him again. Waits `after` seconds, and until no friend is in the way.
    public void EnableCharacterColliderWhenClear(float after)
    {
        if (CharacterCollider is not { Length: > 0 }) return;
        lastEnableCharacterColRoutine.Stop();
        lastEnableCharacterColRoutine = Run(TavikUtility.RunWhenTrue(switchCollidersOn ??= () => EnableCharacterCollider(true), IsClearOfCharacters, after, 0));
    }

    bool IsClearOfCharacters()
    {
        var box = CharacterCollider[^1].Bounds;
        return !Physics.BoxCast(box.Center, box.Size, 0, -Vector2.UnitY, 0.1f, LayerMask.Of(Layers.PlayerCharacterCollision, Layers.CharacterCollision), out _);
    }

    void SwitchCharacterColliders(bool on)
    {
        foreach (var collider in CharacterCollider)
            if (collider != null) collider.Enabled = on;
    }

    // ---- power gained from hits

    public override void OnFightColliderHit(float attackValue, bool generatePowerup)
    {
        if (!generatePowerup || !GathersPower) return;
        FightP.AddPowerUpPoint(FightP.powerupPointPerDamageDone * attackValue);
        MultiplayerSpecialBehaviors.PlayerDealDamages(attackValue);
    }

    public override void OnReceiveDamage(float attackValue)
    {
        if (GathersPower)
        {
            FightP.AddPowerUpPoint(FightP.powerupPointPerDamageReceived * attackValue);
            MultiplayerSpecialBehaviors.PlayerReceivedDamages(attackValue);
        }
        FireOnReceiveHitEvent();
    }

    bool GathersPower => !isTransformation && FightP != null && !IsInState(StateNames.PowerUp);

    public void PowerUpChooseInput() { }
}
