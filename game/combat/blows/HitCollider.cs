using static FightCollider;

/// Turns the contacts of a collider into hits: it finds the victim, sends it the hit, and remembers what came of it.
public abstract class HitCollider : Behaviour
{
    /// The data of one hit. It is reused only when the victim no longer needs it.
    class HitMessage
    {
        public readonly FightColliderInfo info = new();
        public readonly AttackValues values = new();
        public readonly FightComponent.HitDoneInfo outcome = new();
    }

    public const string PushedByAlliesTag = "PlayerReceiveHitForceByOtherPlayers";      // tag of bodies that friends can shove
    const float NoOverride = -1;

    static readonly Stack<HitMessage> spareMessages = new();

    public SceneObject attachedGameObject;                      // the attacker
    public bool attackOnlyEnemies, attackOnlyPlayers;
    public LayerMask shouldNotHitMask;
    public bool damageDilution, forceDilution;                  // later victims get less
    public bool absoluteHitForce = true;                        // on: pushes victims at the angle of the force itself; off: pushes them straight away from the attacker
    public bool onlyHitOneTimePerTarget = true;
    public bool generatePowerup = true;
    public float overrideDamageValue = NoOverride;
    public Vector2 overrideForceValue;                          // zero means the attacker's own force

    [NotStored] public int touchCountSinceLastEnable = 1;       // hits that landed in the current blow. Each new blow sets the count to 0, so the 1 only lasts until the first blow

    public event Action<Collider> OnTriggerEnterEvent;

    public FightComponent fightComp { get; set; }

    readonly List<FightComponent> targetHit = new();
    readonly List<FightComponent> beingHit = new();                 // victims whose reaction is still running; it takes several frames
    readonly List<Transform> lastProtected = new();                 // victims who have blocked, which shields those behind them
    int resetCount;                                                 // number of the current blow: it rises with each reset
    (Attack attack, float damage, Vector2 force, float stun)? sent; // values of the attack that sent a shot; null for a weapon, which uses the running attack

    /// A new blow begins: everybody can be hit again.
    public virtual void ResetFightCollider()
    {
        resetCount++;
        touchCountSinceLastEnable = 0;
        targetHit.Clear();
        beingHit.Clear();
        lastProtected.Clear();
    }

    /// Keeps the values of the attack that sends a shot, because the attacker may be doing something else when it lands.
    public void RememberAttack() => sent = (fightComp.CurrentAttack, fightComp.CurrentAttackValue, fightComp.GetCurrentForceValue(), fightComp.GetCurrentStunValue());

    protected void ForgetAttack() => sent = null;

    // The attack behind this hit. Shots and copies of a hero keep theirs with `RememberAttack`.
    // Other things that a hero has sent out have none, because his current blow has nothing to do with them.
    Attack SourceAttack => sent is { } own ? own.attack : fightComp.IsOnHeroesSide && !fightComp.attackColliders.FightColliderInAttackColliders(Transform) ? null : fightComp.CurrentAttack;

    public bool AtLeastOneHit() => targetHit.Count > 0;

    protected void FindAttacker()
    {
        if (attachedGameObject != null) fightComp = attachedGameObject.Get<FightComponent>();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!Notices(contact.Other, isSolid: false)) return;
        if (CanHitLayer(contact.Other.Layer)) ApplyCollision(contact.Other.Transform, contact.Other, false);
        OnTriggerEnterEvent?.Invoke(contact.Other);
    }

    public override void OnCollisionEnter(Contact contact)
    {
        if (Notices(contact.Other, isSolid: true) && CanHitLayer(contact.Other.Layer)) ApplyCollision(contact.Other.Transform, null, false);
    }

    protected virtual bool Notices(Collider other, bool isSolid) =>
        Enabled && !shouldNotHitMask.Has(other.Layer) && fightComp != null && fightComp.CustomBehavior != null;

    protected virtual bool CanHitLayer(int layer) => layer != fightComp.CustomBehavior.groundLayer;

    /// Sends a hit to whatever was touched. `receiverCol` is null for a solid contact.
    public abstract void ApplyCollision(Transform other, Collider receiverCol, bool fromTriggerStay);

    protected FightComponent FindVictim(Transform other, out DamageReceiver weakSpot)
    {
        var victim = other.GetAbove<FightComponent>();
        weakSpot = victim == null ? DamageReceiver.On(other, Layer) : null;
        return weakSpot != null ? weakSpot.fightComp : victim;
    }

    protected void HitTarget(Transform other, Collider receiverCol, bool fromTriggerStay, FightComponent victim, DamageReceiver weakSpot)
    {
        if (attachedGameObject == null || fightComp == null) return;
        if (!fromTriggerStay && other.Tag == PushedByAlliesTag && fightComp.IsOnHeroesSide) HitFromAlly(other, receiverCol, victim, weakSpot);
        else if (Object.ActiveInHierarchy && victim.CanReceiveDamages && IsTarget(victim)) Hit(other, receiverCol, fromTriggerStay, victim, weakSpot);
    }

    bool IsTarget(FightComponent victim) => (!attackOnlyEnemies || AttackEnemy(victim)) && (!attackOnlyPlayers || victim.IsOnHeroesSide);

    public abstract bool AttackEnemy(FightComponent otherFight);

    public bool AlreadyHit(FightComponent otherFight)
    {
        bool oncePerTarget = HitsOncePerTarget;
        if (oncePerTarget && (targetHit.Contains(otherFight) || beingHit.Contains(otherFight))) return true;
        if (IsSpent && (otherFight == null || otherFight.IsOnHeroesSide || otherFight.CanOnlyHitOneTimeThisObject())) return true;
        return oncePerTarget && IsBehindBlocker(otherFight);
    }

    protected virtual bool HitsOncePerTarget => onlyHitOneTimePerTarget;

    /// Whether this is a hero's blow that can hit only one victim, and has already hit one.
    protected virtual bool IsSpent => AtLeastOneHit() && fightComp != null && fightComp.CurrentAttack is PlayerAttack { OnlyHitOneTime: true }
        && fightComp.CustomBehavior != null && fightComp.CustomBehavior.GetIsPlayer();

    bool IsBehindBlocker(FightComponent victim)
    {
        if (attachedGameObject == null || victim == null) return false;
        float toVictim = OffsetFromAttacker(victim.Transform);
        foreach (var blocker in lastProtected)
            if (blocker != null && OffsetFromAttacker(blocker) is var toBlocker && Sign(toBlocker) == Sign(toVictim) && float.Abs(toVictim) > float.Abs(toBlocker)) return true;
        return false;
    }

    float OffsetFromAttacker(Transform other) => other.Position.X - attachedGameObject.Transform.Position.X;

    void Hit(Transform other, Collider receiverCol, bool fromTriggerStay, FightComponent victim, DamageReceiver weakSpot)
    {
        var message = spareMessages.TryPop(out var spare) ? spare : new();
        var force = GetAttackForce(other);
        message.info.Set(attackOnlyEnemies, attackOnlyPlayers, fromTriggerStay, Transform, generatePowerup);
        message.values.Set(GetDamageValue(), GetStunValue(), force, other.Position.X - Transform.Position.X, receiverCol, fightComp, IsPowerUpDamage, HitSound, "");
        message.values.attack = SourceAttack;
        message.outcome.Reset();

        var answer = victim.ReceivedDamage(message.info, message.values, message.outcome, true, true);
        if (message.outcome.hitDone)
        {
            Run(FinishHit(answer, message, other, fromTriggerStay, victim, weakSpot));
            return;
        }
        if (weakSpot != null) weakSpot.SpawnFxOnMe();           // shown here, not in `FinishHit`: one more routine for every refused hit would slow the game down in a crowd
        spareMessages.Push(message);
    }

    IEnumerator<Wait> FinishHit(IEnumerator<Wait> answer, HitMessage message, Transform other, bool fromTriggerStay, FightComponent victim, DamageReceiver weakSpot)
    {
        int ownWindow = resetCount;
        beingHit.Add(victim);
        yield return Wait.For(answer);
        if (weakSpot != null) weakSpot.SpawnFxOnMe();
        if (ownWindow == resetCount)                            // otherwise a new blow has begun, and this old hit must not count for it
        {
            beingHit.Remove(victim);
            AfterHit(other, fromTriggerStay, victim, message.outcome);
        }
        spareMessages.Push(message);
    }

    public void AfterHit(Transform other, bool fromTriggerStay, FightComponent otherFight, FightComponent.HitDoneInfo hitInfo)
    {
        if (!hitInfo.hitDone) return;
        if (!fromTriggerStay) touchCountSinceLastEnable++;
        targetHit.AddUniqueList(otherFight);
        if (hitInfo.hitBlocked) lastProtected.AddUniqueList(other);
    }

    /// A friend is shoved, not hurt.
    public void HitFromAlly(Transform other, Collider receiverCol, FightComponent otherFight, DamageReceiver weakSpot)
    {
        if (otherFight == null || fightComp == null || attachedGameObject == null) return;
        float middle = other.Position.Y + (other.Get<Collider>().Is(out var shape) ? shape.offset.Y : 0);
        var force = fightComp.GetCurrentForceValue() * new Vector2(Sign(OffsetFromAttacker(other)), Sign(middle - attachedGameObject.Transform.Position.Y) * Footing.Up.Y);
        var message = spareMessages.TryPop(out var spare) ? spare : new();
        message.info.Set(false, false, false, Transform, false);
        message.values.Set(0, 0, force, other.Position.X - Transform.Position.X, receiverCol, fightComp, IsPowerUpDamage, "", "");
        otherFight.ReceiveForceByAlly(message.info, message.values, true, true);
        spareMessages.Push(message);
        if (weakSpot != null) weakSpot.SpawnFxOnMe();
        targetHit.AddUniqueList(otherFight);
    }

    protected virtual bool IsPowerUpDamage => false;
    protected virtual string HitSound => "";
    protected virtual Transform ForceOrigin => attachedGameObject.Transform;

    // Share of the damage and the force: all of it for the first victim, less for each later one, but always more than half.
    float ShareForThisVictim => 0.5f + 0.5f / (touchCountSinceLastEnable + 1);

    public float GetDamageValue()
    {
        float damage = overrideDamageValue != NoOverride ? overrideDamageValue : sent?.damage ?? (fightComp != null ? fightComp.CurrentAttackValue : 0);
        return damageDilution ? damage * ShareForThisVictim : damage;
    }

    public virtual float GetStunValue() => sent?.stun ?? (fightComp != null ? fightComp.GetCurrentStunValue() : 0);

    public Vector2 GetAttackForce(Transform other)
    {
        var own = sent?.force ?? (fightComp != null ? fightComp.GetCurrentForceValue() : Vector2.Zero);
        var given = Same(overrideForceValue, Vector2.Zero) ? own : overrideForceValue;
        var force = absoluteHitForce
            ? given with { X = given.X * Sign(OffsetFromAttacker(other)) }
            : Unit(other.Position - ForceOrigin.Position).Flat() * new Vector2(given.X, given.X * Footing.Up.Y) + new Vector2(0, own.Y);
        if ((sent?.attack ?? (fightComp != null ? fightComp.CurrentAttack : null)) is { } attack)
        {
            force.X += Sign(force.X) * Dice.Shared.Float(attack.addForceRandomX.X, attack.addForceRandomX.Y);
            force.Y += Sign(force.Y) * Dice.Shared.Float(attack.addForceRandomY.X, attack.addForceRandomY.Y);
        }
        return forceDilution ? force * ShareForThisVictim : force;
    }
}
