using static FightCollider;

/// The base of all that hits or can be hit: it knows the running attack, and whether a hit may land now.
public abstract partial class FightComponent : Behaviour, IFxReferences
{
    /// Who hit whom. Listeners must not keep it: the next message uses the same object.
    public class HitInfo(SceneObject attacker = null, SceneObject victim = null, float damageValue = 0)
    {
        public SceneObject attacker = attacker, victim = victim;
        public float damageValue = damageValue;
    }

    /// The result of a hit, filled in by the victim.
    public class HitDoneInfo
    {
        public bool hitDone = true, hitBlocked;
        public Vector2 force;                                   // the force that the victim really takes
        public float age;                                       // seconds since the contact, counted frame by frame

        public void Reset() => (hitDone, hitBlocked, force, age) = (true, false, Vector2.Zero, 0);
    }

    public const float MAX_DAMAGE = 10;                         // damage of a hit whose effects are at their strongest
    protected const string SoundOrigin = "Event from FightComponent ";
    const float AssumedVictimDistance = 5;                      // units: the attacker's body freezes as long as a victim at this distance. Each unit adds `stunDurationBonusPerUnitSize` seconds

    protected static readonly IEnumerator<Wait> noReaction = Enumerable.Empty<Wait>().GetEnumerator();

    public float canReceiveDamageCooldown = 0.5f;               // seconds after a hit in which a hero takes no other hit, and a foe none from the same attacker
    public bool blockEveryThing;
    public float CurrentPowerUpRessource;
    public float allDamagesMultiplier = 1, grabMaxTimeMultiplier = 1;
    public bool canInterruptAnimsOfVictims = true;
    public float receiveDamageRatio = 1, powerupDamageReceiveRatio = 1;
    public bool takeIntoSpawnedEnemiesStats = true;
    public string overrideReceiveHitFx, overrideGiveHitFx;
    public float currentForceMouvementValue;                    // how hard its attacks push it forward

    [NotStored] public Routine lastHitRotationCoroutine;

    public CustomBehavior CustomBehavior { get; private set; }
    public Custom2DController Controller2D { get; private set; }

    // As a victim.
    public bool CanReceiveDamages { get; set; } = true;         // whether hits can land at all
    public bool CanApplyDamage { get; set; }                    // whether a hit can land just now
    public bool DelayCanApplyDamage { get; set; }

    // These describe the character's own attacks.
    public Attack CurrentAttack { get; set; }
    public bool HitSomethingThisAttack { get; set; }
    public int CurrentAttackIndex { get; set; }                 // its place in a row of attacks
    public int CurrentAnimAttackSetIndex { get; set; }

    readonly HitInfo hitInfoBuffer = new();
    protected Animator animator;
    protected RigidBody rigidBod2D;
    protected float currentAttackValue, currentStunValue;
    protected Vector2 currentForceValue;
    float waitBeforeCanApplyDamageTime;                         // seconds
    readonly List<(SceneObject From, float Until)> hitCooldowns = new();

    public virtual List<string> FxReferences => [overrideReceiveHitFx, overrideGiveHitFx];

    /// True for heroes, and for enemies that a hero steers.
    public bool IsOnHeroesSide => Controller2D != null && Controller2D.GetIsPlayerOrControlled();

    public override void OnWake() => CanApplyDamage = true;

    public override void OnStart()
    {
        CustomBehavior = Get<CustomBehavior>();
        Controller2D = CustomBehavior as Custom2DController;
        if (CustomBehavior != null) (rigidBod2D, animator) = (CustomBehavior.RigidB2D, CustomBehavior.Animator);
        FindFightColliders();
    }

    public override void OnFrame()
    {
        if (CanApplyDamage || waitBeforeCanApplyDamageTime <= 0) return;
        waitBeforeCanApplyDamageTime -= Clock.Delta;
        if (waitBeforeCanApplyDamageTime <= 0) CanApplyDamage = true;
    }

    public void SetCanReceiveDamages(bool can) => CanReceiveDamages = can;
    public void SetCanApplyDamage() => CanApplyDamage = true;

    /// Starts the time in which no other hit lands. If it is 0, hits land again from the next frame on.
    public void WaitAndSetCanApplyDamage() => waitBeforeCanApplyDamageTime = float.Max(canReceiveDamageCooldown, float.Epsilon);

    /// Whether a hit from this attacker lands now. If so, his next ones are ignored for a while, but not those of others.
    protected bool TryBeginHitCooldown(SceneObject attacker)
    {
        hitCooldowns.RemoveAll(static rest => rest.Until < Clock.Now);
        foreach (var rest in hitCooldowns)
            if (rest.From == attacker) return false;
        hitCooldowns.Add((attacker, Clock.Now + canReceiveDamageCooldown));
        return true;
    }

    protected void ClearHitCooldowns() => hitCooldowns.Clear();

    /// The damage of the running attack. Reading it includes all bonuses; set it to the value without them.
    public float CurrentAttackValue
    {
        get => (Controller2D != null ? Controller2D.ApplyDamageBonus(currentAttackValue) : currentAttackValue) * allDamagesMultiplier;
        set => currentAttackValue = value;
    }

    public float GetCurrentAttackValue() => CurrentAttackValue;
    public void SetCurrentAttackValue(float value) => currentAttackValue = value;
    public Vector2 GetCurrentForceValue() => currentForceValue;
    public void SetCurrentForceValue(Vector2 value) => currentForceValue = value;
    public float GetCurrentStunValue() => currentStunValue;
    public void SetCurrentStunValue(float value) => currentStunValue = value;
    public float GetCurrentForceMouvementValue() => currentForceMouvementValue;

    /// Some blows may hit only one character. Returns true if this character is safe from such a blow once somebody else has been hit.
    public virtual bool CanOnlyHitOneTimeThisObject() => true;

    /// Takes a hit. A victim that refuses it sets `hitDone` to false, if possible at once, so that the attacker needn't wait.
    public abstract IEnumerator<Wait> ReceivedDamage(FightColliderInfo colliderInfo, AttackValues attackValues, HitDoneInfo hitDoneInfo, bool showFx, bool vibration);

    public virtual void ReceivedDamageFromTrigger(FightColliderInfo colliderInfo, AttackValues attackValues, SceneObject triggerGo, bool showFx, bool vibration) { }
    public virtual void ReceiveForceByAlly(FightColliderInfo colliderInfo, AttackValues attackValues, bool showFx, bool vibration) { }
    public virtual bool InterruptSelf(Vector2 toVictim, FightComponent attackerFightCompParam, Transform attackCol) => false;
    public virtual void InterruptLightSelf(Vector2 toVictim) { }
    public virtual bool InterruptSelfAnim(Vector2 toVictim, FightComponent attackerFightCompParam, bool canTakeNormalHits, Transform attackCol) => false;

    protected static bool IsNamed(string effect) => effect is not (null or "" or "None");
    protected static string FirstNamed(string effect, string otherwise) => IsNamed(effect) ? effect : otherwise;

    /// Seconds for which a stunning blow freezes the attacker's pose and his body; null for other blows.
    protected static (float Pose, float Body)? HitFreezeOf(Attack attack) => attack is null or { stunDuration: <= 0, stunPhysicDuration: <= 0 } ? null
        : (attack.stunDuration, attack.stunPhysicDuration + AssumedVictimDistance * GlobalGameParam.singleton.stunDurationBonusPerUnitSize);

    /// Tells the rest of the game who has hit this character.
    protected void Announce(CustomMessage message, SceneObject attacker, float damage)
    {
        (hitInfoBuffer.attacker, hitInfoBuffer.victim, hitInfoBuffer.damageValue) = (attacker, Object, damage);
        EventManager.SendMessage(hitInfoBuffer, message);
    }

    /// Tells the game that a blow has hit a part that can't be hurt.
    public void AnnounceBlock(SceneObject attacker) => Announce(CustomMessage.EnemyDefendFromPlayer, attacker, 0);

    /// Returns the character to whom a weapon, a trap or a projectile belongs, or null.
    public static Custom2DController TryGetControllerOwner(SceneObject go)
    {
        if (go == null) return null;
        if (go.GetAbove<Custom2DController>().Is(out var character)) return character;
        if (go.Get<FightCollider>().Is(out var weapon) && weapon.attachedGameObject != null
            && weapon.attachedGameObject.GetAbove<Custom2DController>().Is(out var wielder)) return wielder;
        if (go.Get<DamageTrigger>().Is(out var trap) && trap.Owner != null) return trap.Owner;
        return go.Get<Projectile>().Is(out var projectile) ? projectile.owner : null;
    }

    /// Stops a body that was hit, and pushes it for `duration` seconds. Small things such as embers and apples need no more than that.
    public static void ApplyHitForceLight(Vector2 force, RigidBody body, float duration, Component host, Curve curve)
    {
        if (body == null) return;
        body.Velocity = Vector2.Zero;
        host.Run(TavikAnimation.ApplyForce(body, force, duration, curve));
    }
}
