using static FightCollider;

/// How embers take hits: they are flung away, and then stand still for a while. A level may change who can hit them, until they go back to the pool.
public class LavaMonsterFight : SimpleFight, PrefabPool.IPooled
{
    public bool canBeHitByPlayers = true, canBeHitByEnemies;
    public bool hitOnlyOnePerGroup;                             // a hero's blow with `OnlyHitOneTime` spares this ember if the blow has already hit somebody

    (bool ByPlayers, bool ByEnemies) initiallyHittable;         // the template's values of `canBeHitByPlayers` and `canBeHitByEnemies`

    public Action OnHit { get; set; }

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    public override void OnWake()
    {
        base.OnWake();
        initiallyHittable = (canBeHitByPlayers, canBeHitByEnemies);
    }

    public void OnInstantiate() => (canBeHitByPlayers, canBeHitByEnemies) = initiallyHittable;

    public void OnRelease() { }

    public override bool CanOnlyHitOneTimeThisObject() => hitOnlyOnePerGroup;

    protected override bool IsEnemyOf(FightComponent attacker) => CustomBehavior.RigidB2D != null && CanLavaObjectBeHit(attacker);

    public bool CanLavaObjectBeHit(FightComponent attackerFightComp)
    {
        if (attackerFightComp == null) return true;
        if (!canBeHitByPlayers && attackerFightComp.IsOnHeroesSide) return false;
        if (canBeHitByEnemies) return true;
        return attackerFightComp.CustomBehavior is not LavaMonsterBehavior && (attackerFightComp.Controller2D == null || attackerFightComp.IsOnHeroesSide);
    }

    protected override float TakeDamage(AttackValues hit)
    {
        float damage = hit.powerUpDamage ? hit.damage * powerupDamageReceiveRatio : hit.damage;
        if (!LoseLife(damage, hit.attackerFightComponent))
            ApplyHitForceLight(hit.force * CustomBehavior.receiveForceFromHitsRatio, CustomBehavior.RigidB2D, CustomBehavior.hitForceDuration, this, CustomBehavior.hitForceCurve);
        return damage;
    }

    protected override bool FreezesAttacker(FightComponent attacker) => attacker.CustomBehavior != null && attacker.CustomBehavior.GetIsPlayer() || Tuning.stunWhenPlayersAreHit;

    protected override IEnumerator<Wait> AnnounceHit(Blow blow)
    {
        yield return Wait.NextFrame;
        if (this != null) OnHit?.Invoke();
    }

    /// Makes the ember's touch hurt foes if `foes` is true, or else heroes.
    public void SetHurtsFoes(bool foes)
    {
        if (!attackColliders.attackCol.Is(out var touch)) return;
        touch.Object.Layer = foes ? Layers.PlayerFightCollider : Layers.DamageToPlayer;
        if (touch.Get<FightCollider>().Is(out var edge)) (edge.attackOnlyEnemies, edge.attackOnlyPlayers) = (foes, !foes);
    }
}
