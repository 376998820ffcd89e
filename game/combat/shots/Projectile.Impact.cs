// What ends a projectile's flight, and what is left of it then.
public partial class Projectile
{
    const float ImpactBlendTime = 0.1f;                 // seconds
    const float AllySpread = 10;                        // units to each side of a stuck projectile over which allies spread out

    static readonly LayerMask heroLayers = LayerMask.Of(Layers.PlayerDamageReceiver, Layers.Player),
        enemyLayers = LayerMask.Of(Layers.EnemyDamageReceiver, Layers.Enemy, Layers.CharacterCollision, Layers.Water);

    public bool canHitEnemies, canHitPlayers = true, canBeDestroyedByPlayerAttacks;
    public LayerMask groundLayer = LayerMask.Of(Layers.Ground);
    public string groundTag = "";                       // if set, it passes through ground with any other tag
    public bool touchOneWayColliders = true, ignoneOneWayCollidersOwnerOn = true;
    public ZCondition ZOfOtherCondition = new();

    public string fxToSpawnOnCollision = "", fxToSpawnOnGroundCollision = "", fxToSpawnOnPlayerAttackProjectile = "";
    public float timeToBeDestroyedOnHit = 5;            // seconds until it is removed; at least a few frames, because its hit takes that long
    public bool disableSpriteRendererOnHit = true, disableCollidersOnHit, disableFightColliderOnHit, freezeOnHit;
    public bool canBeFollow;                            // allies run to where it sticks
    public Activable toActivateOnHit;

    public override void OnTriggerEnter(Contact contact) => HandleTouch(contact.Other);
    public override void OnCollisionEnter(Contact contact) => HandleTouch(contact.Other);

    void HandleTouch(Collider other)
    {
        if (ZOfOtherCondition.CheckZOfOther(other) && GoodLayer(other)) ExploseAndDestroy(other.Layer, other.Object);
    }

    /// Whether touching this collider ends the flight.
    public bool GoodLayer(Collider other) => !PassesOneWay(other) && IsOfStoppingKind(other) && !IsSpared(other);

    bool PassesOneWay(Collider other)
    {
        if (other.Effector == null || !other.UsesEffector) return false;
        if (touchOneWayColliders) return ignoneOneWayCollidersOwnerOn && owner != null && owner.GroundCheckComp != null && owner.GroundCheckComp.ContainsCollider(other);
        if (myCol != null) Physics.Ignore(myCol, other);
        return true;
    }

    bool IsOfStoppingKind(Collider other) =>
        canHitPlayers && heroLayers.Has(other.Layer) || canHitEnemies && enemyLayers.Has(other.Layer)
        || groundLayer.Has(other.Layer) && (string.IsNullOrEmpty(groundTag) || other.Tag == groundTag) && !(IsFromHeroOnFoot && StopsBeasts.IsRope(other))
        || canBeDestroyedByPlayerAttacks && other.Layer == Layers.PlayerFightCollider;

    bool IsFromHeroOnFoot => canHitEnemies && !canHitPlayers && owner is not AI2DController;      // heroes' own shots have no owner, but those of the beasts they ride do

    // Checks the character as well as the root object: in the hierarchy, a character may be below a spawner or a pool.
    bool IsSpared(Collider other)
    {
        var character = other.GetAbove<Custom2DController>();
        if (ShouldNotHitRootObjects.Contains(other.Transform.Root.Object) || character != null && ShouldNotHitRootObjects.Contains(character.Object)) return true;
        if (owner == null || character == null || !SpecialRules.IsRuleActive(SpecialRules.RuleType.EnemiesPasivity)) return false;
        bool fromHero = owner.GetIsPlayerOrControlled();
        return fromHero != character.GetIsPlayerOrControlled() && (fromHero ? character : owner) is AI2DController enemy && enemy.GetIsAlly();
    }

    public void ExploseAndDestroy(int layer, SceneObject target)
    {
        if (Destroyed) return;
        string effect = groundLayer.Has(layer) ? fxToSpawnOnGroundCollision
            : layer == Layers.PlayerFightCollider && !string.IsNullOrEmpty(fxToSpawnOnPlayerAttackProjectile) ? fxToSpawnOnPlayerAttackProjectile : fxToSpawnOnCollision;
        if (!string.IsNullOrEmpty(effect)) FxSpawner.SpawnFx(effect, Transform.Position, null);
        DestroyProjectile(layer, target);
    }

    public void DestroyProjectile(int layer, SceneObject target)
    {
        if (Destroyed) return;
        Destroyed = true;
        SetIntact(false);
        if (disableFightColliderOnHit && Object.ActiveInHierarchy) Run(DisarmSoon());
        if (toActivateOnHit != null) toActivateOnHit.Activate();
        if (animator != null) ShowImpact(groundLayer.Has(layer));
        CancelPendingCalls();
        pendingRelease = TavikUtility.RunAfter(returnToPool, timeToBeDestroyedOnHit);
    }

    void UndoImpact()
    {
        SetIntact(true);
        if (disableFightColliderOnHit) Arm(true);
        if (particles != null) particles.Play();
    }

    void SetIntact(bool whole)
    {
        if (disableSpriteRendererOnHit && sprite != null) sprite.Enabled = whole;
        if (particles != null) (particles.loops, particles.emits) = (whole, true);
        if (disableCollidersOnHit) Switch(colliders, whole);
        if (!freezeOnHit) return;
        body.IsKinematic = !whole;
        if (!whole) (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
    }

    // Waits a frame, so that the contact that ended the flight still hurts.
    IEnumerator<Wait> DisarmSoon()
    {
        yield return Wait.NextFrame;
        Arm(false);
    }

    void Arm(bool armed)
    {
        Switch(fightColliders, armed);
        Switch(damageTriggers, armed);
    }

    static void Switch(ReadOnlySpan<Behaviour> parts, bool on)
    {
        foreach (var part in parts)
            if (part != null) part.Enabled = on;
    }

    void ShowImpact(bool inGround)
    {
        if (animator.speed > 0) animator.CrossFade(inGround ? "StickOnGround" : "Destroy", ImpactBlendTime, 0);
        if (inGround && canBeFollow) UpdateAllyTarget();
    }

    public void UpdateAllyTarget()
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        foreach (var enemy in manager.GetAllEnemies(true))
            if (enemy != null && enemy.Get<AI2DController>().Is(out var ally) && ally.canBecomeAlly && ally.GetIsAlly()
                && ally.stateMachine.GetState(StateNames.FollowAlly) is EnemyGroundFollowAllyState follower)
                follower.SetTargetToFollow(Transform.Position.Flat() + new Vector2(Dice.Shared.Float(-AllySpread, AllySpread), 0));
    }
}
