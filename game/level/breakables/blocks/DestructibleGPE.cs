using Tavik.Visual;

/// A block of scenery that wobbles when brushed, shakes when struck, and bursts into flying pieces after a number of hits.
/// It has no health, and off screen it does nothing at all.
public partial class DestructibleGPE : UpdateOnVisible, IFxReferences, IForce2DReceiver, IChecked
{
    const float autoResetCooldown = 5;                      // seconds off screen until it is whole again; up to 5 more are added at random
    const float RescueReach = 25;                           // units: if only Pellwin can break the block, a beaten Pellwin comes back when another hero is this near to it

    public List<Transform> fxPositions = [null];            // every effect shows at each of these places; an empty entry means the block itself
    public List<SceneObject> fsmDestroyReceivers = new();
    public string fsmDestroyEvent;
    public bool enableCollectible;
    public int collectibleMultiplier = 1;
    public bool overrideCollectibleGlobalParam;
    public float overrideLifeManaRatio;
    [Needed] public Transform visualRoot;
    // Overridden in content/things/Barriers.cs.
    public int touchBeforeExplode = -1, hitBeforeExplode = 1;
    public float idleAmplitude, idleSpeed;
    public float touchDuration = 1.5f, hitDuration = 1.5f;  // seconds
    public float animationOnTouchMul = 2, animationOnHitMul = 2;
    public Curve paramAnimation;                            // strength of the push on the pieces (0 to 1) over the progress of the reaction
    public ShakeCam.ShakeCamPreset shakeCamIntensity = ShakeCam.ShakeCamPreset.normal;
    [FxName] public string spawnOnTouch, spawnOnHit, spawnOnDestroy, toSpawnWhenCantHit;
    public Vibration.VibrationType joystickVibrationTypeOnHit, joystickVibrationTypeOnDestroy;
    [AudioEvent] public string soundWhenHit, soundWhenCantHit, soundWhenDestroyed;
    public bool autoResetOffCam;                            // it becomes whole again after some time off screen

    public DestructibleGPEStatemachine Statemachine { get; private set; }
    public int TouchCount { get; set; }                     // touches left until it bursts
    public int HitCount { get; set; }
    public float AnimationTime { get; set; }                // progress of the reaction or burst, 0 to 1
    public bool IsExplosible { get; private set; }
    public bool WasInit { get; private set; }
    public bool isDestroyCompleted { get; private set; }

    [Stored] bool isPrepared;
    [Stored] RigidBody mainRigidbody2D;
    [Stored] Collider mainCollider;
    bool isVisualVisible;
    float resetTimeStart;

    public List<string> FxReferences => [spawnOnTouch, spawnOnHit, spawnOnDestroy, toSpawnWhenCantHit];

    bool IsSeen => always || visibleRendererCounter > 0;

    public override void BeforeStoring()
    {
        InitializePrebuild();
        base.BeforeStoring();
    }

    public void InitializePrebuild()
    {
        FinalizeDestructibleGPE();
        Statemachine.Enabled = false;
        for (int i = 0; i < fxPositions.Count; i++)
            if (fxPositions[i] == null) fxPositions[i] = Transform;
        if (visualRoot != null && fxPositions.Count > 0) GatherPieces();
        (Layer, mainCollider, isPrepared) = (Layers.LavaToStone, Get<Collider>(), true);
    }

    /// Makes sure that the object has exactly one state machine.
    public void FinalizeDestructibleGPE()
    {
        foreach (var extra in Object.GetAll<DestructibleGPEStatemachine>().Skip(1)) DestroyNow(extra);
        Statemachine = Object.GetOrAdd<DestructibleGPEStatemachine>();
        if (mainRigidbody2D == null) mainRigidbody2D = Get<RigidBody>();
    }

    public override void OnWake()
    {
        if (!isPrepared) InitializePrebuild();
        if (!WasInit)
        {
            (Statemachine, WasInit) = (Object.GetOrAdd<DestructibleGPEStatemachine>(), true);
            _OnBecameVisible += WakeOnScreen;
            _OnBecameInvisible += SleepOffScreen;
        }
        isVisualVisible = true;
        if (IsSeen) WakeOnScreen();
        else SleepOffScreen();
    }

    public override void StartVisible() => Statemachine.TransitionTo(DestructibleGPEState.Initialize);

    void WakeOnScreen()
    {
        if (isDestroyCompleted && !autoResetOffCam) return;
        if (autoResetOffCam && Clock.Now - resetTimeStart > autoResetCooldown + Dice.Shared.Float(0, autoResetCooldown)) ResetDestructible();
        Enabled = true;
        SetAwake(true);
    }

    void SleepOffScreen()
    {
        EnablePhysicalPart(false);
        resetTimeStart = Clock.Now;
        SetAwake(false);
    }

    // If the renderers tell when the block is on screen, its visuals must stay active, or nothing would tell when it comes back.
    void SetAwake(bool awake)
    {
        Statemachine.Enabled = awake;
        SetSolid(awake && isVisualVisible);
        if (mainRigidbody2D != null) mainRigidbody2D.Simulated = awake;
        if (isVisualVisible && !getAllRenderer) visualRoot.Object.Active = awake;
    }

    void SetSolid(bool solid)
    {
        if (mainCollider != null) mainCollider.Enabled = solid;
    }

    /// Only Pellwin can break some blocks, so a beaten Pellwin comes back when another hero reaches one.
    public override void UpdateVisible()
    {
        if (!isPellwinOnly || isDestroyCompleted || PlayerNetSpawner.DeadSouls is not { Count: > 0 } souls || !DifficultyMode.ResurectSoulsNearPlayerTriggers()) return;
        for (int i = souls.Count - 1; i >= 0; i--)
        {
            if (souls[i] == null || souls[i].HeroIndex != (int)PlayerType.Pellwin || !IsAHeroNear()) continue;
            souls[i].Transform.Position = Transform.Position;
            souls[i].ForceResurectThisDeadSoul();
        }
    }

    bool IsAHeroNear()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && Vector2.Distance(hero.GetRigidPosition(), Transform.Position.Flat()) < RescueReach) return true;
        return false;
    }

    public void NeutralExplosion() => DirectExplosion(Vector2.Zero);
    public void LeftExplosion() => DirectExplosion(-Vector2.UnitX);
    public void RightExplosion() => DirectExplosion(Vector2.UnitX);

    public void DirectExplosion(Vector2 force)
    {
        if (!IsExplosible) return;
        collisionDirection = force;
        Statemachine.TransitionTo(DestructibleGPEState.Exploding);
    }

    /// Makes the block whole again at once.
    public void ResetDestructible()
    {
        Statemachine = Object.GetOrAdd<DestructibleGPEStatemachine>();
        isDestroyCompleted = IsPhysicActivated = false;
        if (App.IsPlaying) Statemachine.TransitionTo(DestructibleGPEState.Initialize);
        ResetPhysicalPart();
        Statemachine.Enabled = IsSeen;
        if (mainRigidbody2D != null) mainRigidbody2D.Simulated = IsSeen;
        if (getAllRenderer) visualRoot.Object.Active = true;            // or no renderer could tell when the block is on screen
    }

    internal void BecomeWhole()
    {
        visualRoot.Object.Active = isVisualVisible = IsExplosible = true;
        (AnimationTime, HitCount, TouchCount) = (0, hitBeforeExplode, touchBeforeExplode);
        SetSolid(true);
        Fade(1);
        foreach (var sprite in spriteRenderers) sprite.Object.Active = true;
    }

    internal void Burst()
    {
        if (ShakeCam.ShakeCamInstance.Is(out var shaker)) shaker.StartCamShake(shakeCamIntensity);
        SpawnFx(spawnOnDestroy);
        Rumble(joystickVibrationTypeOnDestroy);
        SetSolid(false);
        float lifeShare = overrideCollectibleGlobalParam ? overrideLifeManaRatio : GlobalParam.GlobalGameParam.lifeManaCollectibleRatio;
        for (int i = 0; enableCollectible && i < collectibleMultiplier; i++) SpawnFx(Breakables.PickRandomDrop(lifeShare));
        Audio.Fire(soundWhenDestroyed, Object, "Destructible Destroy");
        ThrowPieces();
        if (!IsSeen) EnablePhysicalPart(false);
        visualRoot.Object.Active = isVisualVisible = IsExplosible = false;
        foreach (var receiver in fsmDestroyReceivers.RemoveNull())
            foreach (var script in receiver.GetAll<ScriptMachine>()) script.Send(fsmDestroyEvent);
    }

    internal void EndBurst()
    {
        EnablePhysicalPart(false);
        if (autoResetOffCam) ResetPhysicalPart();
        isDestroyCompleted = true;
    }

    /// The effect faces the direction of the last contact.
    public void SpawnFx(string fxName)
    {
        if (string.IsNullOrEmpty(fxName)) return;
        float side = Sign(collisionDirection.X);
        foreach (var place in fxPositions) FxSpawner.SpawnFx(fxName, place.Position, effect => { if (effect != null) effect.Transform.LocalScale = new(side, 1, 1); });
    }

    internal void Rumble(Vibration.VibrationType strength)
    {
        if (LastAttacker != null && LastAttacker.PlayerInput is { } player) Vibration.StartVibration(strength, player, true);
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (fxPositions.Count == 0) yield return new(nameof(fxPositions), "is empty: add an entry, and leave it empty if you mean the block itself");
        if (autoResetOffCam && getAllRenderer) yield return new(nameof(getAllRenderer), "is set, so a burst block is never seen again and never comes back: clear it, and give a cullingRadius");
        foreach (var mistake in this.Needs<Collider>()) yield return mistake;
    }
}
