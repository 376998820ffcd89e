using static FightCollider;

/// The base of all that hits or can be hit: it knows the running attack, and whether a hit may land now.
public abstract partial class FightComponent : Behaviour, IFxReferences
{
    /// Who hit whom. On the bus it is valid only during the send.
    public class HitInfo(SceneObject attacker = null, SceneObject victim = null, float damageValue = 0)
    {
        public SceneObject attacker = attacker, victim = victim;
        public float damageValue = damageValue;
    }

    /// The victim's answer to a hit.
    public class HitDoneInfo
    {
        public bool hitDone = true, hitBlocked;
        public Vector2 force;                                   // as it really takes it
        public float age;                                       // seconds since the contact, as far as frames have counted them

        public void Reset() => (hitDone, hitBlocked, force, age) = (true, false, Vector2.Zero, 0);
    }

    public const float MAX_DAMAGE = 10;                         // of a hit that shows at its strongest
    protected const string SoundOrigin = "Event from FightComponent ";
    const float FreezeDistance = 5;                             // units; the attacker freezes as long as a victim so far away

    protected static readonly IEnumerator<Wait> unhurt = Enumerable.Empty<Wait>().GetEnumerator();

    public float canReceiveDamageCooldown = 0.5f;               // seconds after a hit in which no other lands: on a hero nobody's, on a foe none of the same attacker
    public bool blockEveryThing;
    public float CurrentPowerUpRessource;
    public float allDamagesMultiplier = 1, grabMaxTimeMultiplier = 1;
    public bool canInterruptAnimsOfVictims = true;
    public float receiveDamageRatio = 1, powerupDamageReceiveRatio = 1;
    public bool takeIntoSpawnedEnemiesStats = true;
    public string overrideReceiveHitFx, overrideGiveHitFx;
    public float currentForceMouvementValue;                    // how hard its attacks push it forward

    [Runtime] public Routine lastHitRotationCoroutine;

    public CustomBehavior CustomBehavior { get; private set; }
    public Custom2DController Controller2D { get; private set; }

    // As a victim.
    public bool CanReceiveDamages { get; set; } = true;         // at all
    public bool CanApplyDamage { get; set; }                    // just now
    public bool DelayCanApplyDamage { get; set; }

    // As an attacker.
    public Attack CurrentAttack { get; set; }
    public bool HitSomethingThisAttack { get; set; }
    public int CurrentAttackIndex { get; set; }                 // in its row
    public int CurrentAnimAttackSetIndex { get; set; }

    readonly HitInfo hitInfoBuffer = new();
    protected Animator animator;
    protected RigidBody rigidBod2D;
    protected float currentAttackValue, currentStunValue;
    protected Vector2 currentForceValue;
    float waitBeforeCanApplyDamageTime;                         // seconds
    readonly List<(SceneObject From, float Until)> rests = new();

    public virtual List<string> FxReferences => [overrideReceiveHitFx, overrideGiveHitFx];

    /// A hero, or an enemy that a hero steers.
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

    /// Without a cooldown hits land again from the next frame on.
    public void WaitAndSetCanApplyDamage() => waitBeforeCanApplyDamageTime = float.Max(canReceiveDamageCooldown, float.Epsilon);

    /// Whether it feels a hit of that attacker now; from then on it rests from him, and from him alone.
    protected bool FeelsAgain(SceneObject attacker)
    {
        rests.RemoveAll(static rest => rest.Until < Clock.Now);
        foreach (var rest in rests)
            if (rest.From == attacker) return false;
        rests.Add((attacker, Clock.Now + canReceiveDamageCooldown));
        return true;
    }

    protected void ForgetRests() => rests.Clear();

    /// Read with all bonuses, written without.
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

    /// Whether a blow for one victim that has found another passes it by.
    public virtual bool CanOnlyHitOneTimeThisObject() => true;

    /// Who refuses the hit says so in `hitDoneInfo`, at best at once: then nobody waits for what follows.
    public abstract IEnumerator<Wait> ReceivedDamage(FightColliderInfo colliderInfo, AttackValues attackValues, HitDoneInfo hitDoneInfo, bool showFx, bool vibration);

    public virtual void ReceivedDamageFromTrigger(FightColliderInfo colliderInfo, AttackValues attackValues, SceneObject triggerGo, bool showFx, bool vibration) { }
    public virtual void ReceiveForceByAlly(FightColliderInfo colliderInfo, AttackValues attackValues, bool showFx, bool vibration) { }
    public virtual bool InterruptSelf(Vector2 toVictim, FightComponent attackerFightCompParam, Transform attackCol) => false;
    public virtual void InterruptLightSelf(Vector2 toVictim) { }
    public virtual bool InterruptSelfAnim(Vector2 toVictim, FightComponent attackerFightCompParam, bool canTakeNormalHits, Transform attackCol) => false;

    protected static bool IsNamed(string effect) => effect is not (null or "" or "None");
    protected static string Either(string effect, string otherwise) => IsNamed(effect) ? effect : otherwise;

    /// Seconds for which a stunning blow holds its striker still, his pose and his body; null for other blows.
    protected static (float Pose, float Body)? FreezeOf(Attack attack) => attack is null or { stunDuration: <= 0, stunPhysicDuration: <= 0 } ? null
        : (attack.stunDuration, attack.stunPhysicDuration + FreezeDistance * GlobalGameParam.singleton.stunDurationBonusPerUnitSize);

    /// Tells the game who hit it.
    protected void Announce(CustomMessage message, SceneObject attacker, float damage)
    {
        (hitInfoBuffer.attacker, hitInfoBuffer.victim, hitInfoBuffer.damageValue) = (attacker, Object, damage);
        EventManager.SendMessage(hitInfoBuffer, message);
    }

    /// A blow has met something of it that feels nothing.
    public void TellOfBlock(SceneObject attacker) => Announce(CustomMessage.EnemyDefendFromPlayer, attacker, 0);

    /// The character that answers for a weapon, a trap or a projectile; null for none.
    public static Custom2DController TryGetControllerOwner(SceneObject go)
    {
        if (go == null) return null;
        if (go.GetAbove<Custom2DController>().Is(out var character)) return character;
        if (go.Get<FightCollider>().Is(out var weapon) && weapon.attachedGameObject != null
            && weapon.attachedGameObject.GetAbove<Custom2DController>().Is(out var wielder)) return wielder;
        if (go.Get<DamageTrigger>().Is(out var trap) && trap.Owner != null) return trap.Owner;
        return go.Get<Projectile>().Is(out var projectile) ? projectile.owner : null;
    }

    /// A plain push, for bodies that know no more of hits.
    public static void ApplyHitForceLight(Vector2 force, RigidBody body, float duration, Component host, Curve curve)
    {
        if (body == null) return;
        body.Velocity = Vector2.Zero;
        host.Run(TavikAnimation.ApplyForce(body, force, duration, curve));
    }
}
