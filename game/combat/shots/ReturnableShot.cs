/// A shot that heroes can strike back: it then flies at its thrower, and hurts foes instead of heroes.
public class ReturnableShot : Behaviour
{
    public float speed = 60;                                    // units a second
    [AudioEvent] public string sound = "Thing_Struck";
    public bool aimsAtBody;                                     // aims at the thrower's body, not at his feet: a large shot would hit the ground in front of him
    public float damage, stunTime;                              // damage to the thrower when it comes back, and the seconds for which he is stunned

    [NotStored] public SceneObject thrower;                     // if empty, the projectile's owner

    Projectile projectile;
    DamageTrigger damageTrigger;                                // null if it hurts in another way
    RigidBody body;
    bool isReturned;
    float weight;

    public override void OnWake()
    {
        (projectile, damageTrigger, body) = (Get<Projectile>(), Get<DamageTrigger>(), Get<RigidBody>());
        weight = body.GravityScale;
    }

    /// When it comes out of the pool, it is on the foes' side again.
    public override void OnEnabled()
    {
        (thrower, body.GravityScale) = (null, weight);
        ChangeSides(false);
    }

    void ChangeSides(bool toHeroes)
    {
        isReturned = toHeroes;
        (projectile.canHitPlayers, projectile.canHitEnemies) = (!toHeroes, toHeroes);
        if (damageTrigger != null) damageTrigger.targetType = toHeroes ? DamageTrigger.TargetType.Enemies : DamageTrigger.TargetType.Players;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (isReturned && damage > 0 && !projectile.Destroyed) HitThrower(contact.Other);
        if (isReturned || projectile.canHitEnemies || projectile.Destroyed || contact.Other.Layer != Layers.PlayerFightCollider || contact.Other.GetAbove<Custom2DController>() is var hero && hero != null && !hero.GetIsPlayerOrControlled()) return;
        if (thrower == null && projectile.owner != null) thrower = projectile.owner.Object;
        ChangeSides(true);
        (body.GravityScale, body.Velocity) = (0, speed * ReturnDirection(contact.Other));
        Audio.Fire(sound, Object);
        FxSpawner.SpawnFx(GlobalFxReferences.Current.hitByPlayerFx, Transform.Position, null);
    }

    void HitThrower(Collider touched)
    {
        if (touched.Layer != Layers.EnemyDamageReceiver || !touched.GetAbove<AI2DController>().Is(out var victim) || victim.Object != thrower || victim.IsDead) return;
        if (!victim.HealthManager.ApplyDamage(damage, Object) || stunTime <= 0) return;
        victim.stateMachine.TransitionTo(StateNames.DisableTemporarily, stunTime);
        victim.AnimatorPlay("Stunned");
    }

    // Returns the direction to the thrower. If the thrower is gone, the shot flies up and away from the weapon that struck it.
    Vector2 ReturnDirection(Collider weapon) => thrower != null && thrower.ActiveInHierarchy
        ? Unit(MiddleOfThrower - Transform.Position.Flat())
        : Unit(new Vector2(Sign(Transform.Position.X - weapon.Transform.Position.X), 0.5f));

    Vector2 MiddleOfThrower => aimsAtBody && thrower.Get<Custom2DController>().Is(out var body) && body.damageReceiverCollider.Is(out var soft) ? soft.Bounds.Center
        : thrower.GetBelow<Collider>().Is(out var middle) ? middle.Bounds.Center : thrower.Transform.Position.Flat();
}
