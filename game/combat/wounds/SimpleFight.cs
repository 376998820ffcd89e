using static FightCollider;

/// How creatures without a character's body take hits: the damage comes at once, effects and sounds a frame later.
public abstract class SimpleFight : FightComponent
{
    /// The data of a hit, kept in order to show it a frame later.
    protected readonly record struct Blow(FightComponent Attacker, Attack Attack, Transform Weapon, Collider Receiver, float Damage, float LostLife, bool ShowsFx, bool Vibration);

    public override IEnumerator<Wait> ReceivedDamage(FightColliderInfo colliderInfo, AttackValues attackValues, HitDoneInfo hitDoneInfo, bool showFx, bool vibration)
    {
        hitDoneInfo.hitDone = IsOpenTo(colliderInfo, attackValues);
        if (!hitDoneInfo.hitDone) return noReaction;
        CanApplyDamage = false;
        WaitAndSetCanApplyDamage();
        var attacker = attackValues.attackerFightComponent;
        float wound = TakeDamage(attackValues);
        if (attacker != null)
        {
            if (FreezesAttacker(attacker)) FreezeAttacker(attacker, attackValues.attack);
            if (attacker.IsOnHeroesSide) Announce(CustomMessage.PlayerHitEnemy, attacker.Object, attackValues.damage);
            attacker.HitSomethingThisAttack = true;
        }
        return AnnounceHit(new(attacker, attackValues.attack, colliderInfo.colliderTransform, attackValues.receiverCollider, attackValues.damage, wound, showFx, vibration));
    }

    public override void ReceivedDamageFromTrigger(FightColliderInfo colliderInfo, AttackValues attackValues, SceneObject triggerGo, bool showFx, bool vibration)
    {
        if (CanReceiveDamages && CustomBehavior != null && CustomBehavior.canBeHit) Run(ReceivedDamage(colliderInfo, attackValues, new(), showFx, vibration));
    }

    bool IsOpenTo(FightColliderInfo info, AttackValues hit) =>
        CanReceiveDamages && CanApplyDamage && CustomBehavior != null && CustomBehavior.canBeHit && !CustomBehavior.IsDead && CustomBehavior.HealthManager != null
        && hit.attackerFightComponent != this && !info.attackOnlyPlayers && IsEnemyOf(hit.attackerFightComponent);

    protected virtual bool IsEnemyOf(FightComponent attacker) => true;

    /// Takes the damage, and returns how much life is lost.
    protected abstract float TakeDamage(AttackValues hit);

    /// Returns whether the creature dies.
    protected bool LoseLife(float damage, FightComponent attacker)
    {
        if (blockEveryThing || CustomBehavior.HealthManager.ApplyDamage(damage, attacker != null ? attacker.Object : null)) return false;
        if (takeIntoSpawnedEnemiesStats && attacker != null && attacker.Controller2D != null) StatisticsManager.EnemyKilled(attacker.Controller2D);
        return true;
    }

    protected abstract bool FreezesAttacker(FightComponent attacker);

    // Freezes the attacker. He can't be frozen again before his blow is over.
    static void FreezeAttacker(FightComponent striker, Attack attack)
    {
        if (striker.Controller2D != null && HitFreezeOf(attack) is { } freeze)
            striker.Controller2D.StartFreezeCoroutines(freeze.Pose, freeze.Body, attack.duration + float.Max(freeze.Pose, freeze.Body), true);
    }

    protected abstract IEnumerator<Wait> AnnounceHit(Blow blow);
}
