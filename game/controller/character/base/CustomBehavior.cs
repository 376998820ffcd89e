/// The base of all characters: it knows their parts, where they are, and which winds push them.
public abstract partial class CustomBehavior : Behaviour, IWindPushable
{
    public delegate void NoParamDelegate();

    public SceneObject graphics;                            // the child that players see
    public SceneObject relatedGameObject;                   // holds the character's shadow and other things, but doesn't move with him: sounds played on it may be too far away to hear
    public StateMachine stateMachine;
    public int groundLayer = Layers.Ground;
    public float windForceRatio = 1;

    // How hits throw it about.
    public bool canBeHit = true;
    public int animHitCount = 2;
    public float receiveForceFromHitsRatio = 1, hitForceDuration = 0.25f, yHitForceRatio = 1, minimumYForceForJumpHitAnim = -1, minimumXForceForHitAnim = -1;
    public float receiveForceFromDeathRatio = 1;            // kept for stored data; nothing reads it
    public Curve hitForceCurve;

    public NoParamDelegate OnReceiveHit;

    // The character's parts, found when the character wakes.
    public HealthManager HealthManager { get; set; }
    public FightComponent Fight { get; set; }
    public RigidBody RigidB2D { get; set; }
    public Animator Animator { get; set; }
    public CustomAnimator customAnimator { get; set; }
    public FXEmitter FXEmitterComp { get; set; }

    public bool IsDead { get; set; }
    public bool Hidden { get; set; }

    public override void OnWake()
    {
        if (HealthManager == null) HealthManager = Get<HealthManager>();
        if (Fight == null) Fight = Get<FightComponent>();
        if (RigidB2D == null) RigidB2D = Get<RigidBody>();
        if (graphics != null)
        {
            if (Animator == null) Animator = graphics.Get<Animator>();
            if (customAnimator == null) customAnimator = graphics.Get<CustomAnimator>();
        }
        allWinds.Clear();
    }

    public virtual bool KillWhenOffCam() => true;
    public abstract void Death(SceneObject killer);
    public abstract void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset);
    public abstract void FlipCharacter(bool force);
    public abstract void AddForceToRigidBody(Vector2 force, bool fromExternal);
    public abstract bool CanBounce();
    public abstract bool GetIsGrounded();

    /// 1 when the character looks to the right, else -1; the other way round while it is upside down.
    public abstract float GetSpriteDirection();

    public abstract bool GetIsPlayer();
    public abstract bool GetIsControllable();
    public abstract bool GetIsControlled();
    public virtual bool GetIsPlayerIA() => false;
    public bool GetIsPlayerOrControlled() => GetIsPlayer() || GetIsControlled();

    public abstract void OnScaleChange(Vector3 change);
    public virtual float GetReceiveDamageMultiplier() => 1;

    /// Whether the character is gone, switched off or hidden.
    public bool IsNull() => this == null || !Object.ActiveInHierarchy || Hidden;

    public Custom2DController Custom2DController => this as Custom2DController;

    /// The object that holds the character's shadow and other things that are removed with the character.
    /// Without such an object, returns the character itself.
    public SceneObject RelatedGameObject => relatedGameObject != null ? relatedGameObject : Object;
    public SceneObject RelatedGameObjectOnly => relatedGameObject;

    public void FireOnReceiveHitEvent() => OnReceiveHit?.Invoke();

    public FXEmitter FXEmitter
    {
        get
        {
            if (FXEmitterComp == null) FXEmitterComp = Get<FXEmitter>();
            return FXEmitterComp;
        }
    }

    public bool TrySpawnCharacterFX(string characterEvent, out string fxName)
    {
        fxName = "";
        return FXEmitter != null && FXEmitter.TrySpawnCharacterFX(characterEvent, out fxName);
    }

    public bool TrySpawnGroundFX(string groundEvent, out string fxName)
    {
        fxName = "";
        return FXEmitter != null && FXEmitter.TrySpawnGroundFX(groundEvent, out fxName);
    }

    public void SetFXEmitterActive(bool active)
    {
        if (FXEmitter != null) FXEmitter.Enabled = active;
    }
}
