/// Damages the `Destructible` beside it when a blow or a hazard touches it. If the blow or hazard stays inside, it hits again after a while.
public class DestroyOnCollision : Behaviour, IChecked
{
    /// Which contacts count.
    [Flags]
    public enum CollisionType { Trigger = 1, NonTrigger = 2 }

    const float UnsetDamage = -1;

    public Collider destroyer;                      // this collider always counts, even if its layer isn't in `collisionLayer`
    public CollisionType collisionType;
    public LayerMask collisionLayer;
    public float cooldown = 0.5f;                   // seconds
    public bool needFightColOrDamageTrigger = true;
    public float baseDamage = 1;                    // for hits that bring no damage value of their own
    public bool onlyTag;
    [TagName] public string tagToTest;
    public List<SceneObject> excludeList = new();

    Destructible destructible;
    Collider myCol;
    float lastHitTime;
    bool didReset, nextNeedReactivate, wasOffForAStep;

    public override void OnEnabled() => (didReset, lastHitTime) = (false, Clock.Now);

    public override void OnStart() => (destructible, myCol) = (Get<Destructible>(), Get<Collider>());

    public override void OnTriggerEnter(Contact contact) => HandleContact(CollisionType.Trigger, contact.Other);
    public override void OnCollisionEnter(Contact contact) => HandleContact(CollisionType.NonTrigger, contact.Other);

    void HandleContact(CollisionType kind, Collider other)
    {
        if ((collisionType & kind) != 0 && (!onlyTag || other.Tag == tagToTest) && !excludeList.Contains(other.Object)) ManageCollision(other);
    }

    /// Returns whether the contact counted as a hit.
    public bool ManageCollision(Collider other)
    {
        if (!IsColliderValid(other)) return false;
        float damage = AtLeastOneDamageScript(other);
        if (damage == UnsetDamage)
        {
            if (needFightColOrDamageTrigger) return false;
            damage = baseDamage;
        }
        var fight = StrikerOf(other);
        if (fight != null && damage == baseDamage && fight.GetCurrentAttackValue() != 0) damage = fight.GetCurrentAttackValue();
        destructible.Hit(damage, fight != null ? fight.Controller2D : null);
        (lastHitTime, didReset) = (Clock.Now, false);
        return true;
    }

    // Returns the attacker behind a collider. A shot in flight still belongs to its shooter.
    static FightComponent StrikerOf(Collider other) => other.GetAbove<FightComponent>().Is(out var own) ? own
        : other.GetBelow<FightCollider>().Is(out var blow) && blow.attachedGameObject != null ? blow.attachedGameObject.Get<FightComponent>() : null;

    public bool IsColliderValid(Collider other) =>
        Enabled && destructible != null && !destructible.wasDestroyed && (destroyer != null && other == destroyer || collisionLayer.Has(other.Layer));

    /// Returns the damage that the other collider deals, or -1 if it deals none.
    public float AtLeastOneDamageScript(Collider other)
    {
        if (other.GetBelow<FightCollider>().Is(out var blow)) return blow.overrideDamageValue == UnsetDamage ? baseDamage : blow.overrideDamageValue;
        return other.Get<DamageTrigger>().Is(out var hazard) && hazard.layers.Has(Layer) ? hazard.damage : UnsetDamage;
    }

    // Switches the collider off and on, so that things still inside enter again.
    // Only a physics step notices that, and not every frame has one.
    public override void OnFrame()
    {
        if (nextNeedReactivate && wasOffForAStep) (nextNeedReactivate, myCol.Enabled) = (false, true);
        if (didReset || myCol == null || Clock.Now - lastHitTime <= cooldown) return;
        (didReset, nextNeedReactivate, wasOffForAStep, myCol.Enabled) = (true, true, false, false);
    }

    public override void OnPhysicsStep() => wasOffForAStep = true;

    public IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var mistake in this.Needs<Destructible>()) yield return mistake;
        if (collisionType == 0) yield return new(nameof(collisionType), "names no kind of contact, so nothing hits it");
    }
}
