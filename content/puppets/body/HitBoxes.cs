using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// What a character needs to take hits and to deal them.
public static class HitBoxes
{
    public const float FoeHitCooldown = 0.2f;
    const float HeroHitCooldown = 0.5f;             // seconds after a hit in which a hero can't be hit again; foes have fewer, so that they feel every blow of a series
    const float MinLiftForce = 150;                 // the least upward force that takes a character off its feet
    const float MinSkidForce = 400;                 // the least sideways force that makes a hero skid back on his heels

    /// Call it once the character has its body and its fight component. Sizes are in units.
    public static SceneObject Vulnerable(this SceneObject o, float life, float width, float height)
    {
        o.GetOrAdd<HealthManager>().maxLife = life;
        return o.Hittable(width, height);
    }

    /// Call it instead of `Vulnerable` for a character that shares the life of another one.
    public static SceneObject Hittable(this SceneObject o, float width, float height)
    {
        var controller = o.Get<Custom2DController>();
        bool isHero = controller.isPlayer;
        o.Get<FightComponent>().canReceiveDamageCooldown = isHero ? HeroHitCooldown : FoeHitCooldown;
        if (isHero) controller.minimumXForceForHitAnim = MinSkidForce;
        else o.Get<Controller2DFightComponent>().maxRatioMultiplierOnCloseHitEnemies = 1.5f;
        (controller.canBeStunned, controller.minimumYForceForJumpHitAnim) = (true, MinLiftForce);
        (controller.hitForceDuration, controller.hitForceCurve) = (0.2f, Curve.Line(0, 1, 1, 0.3f));
        return o.Child("HurtBox", box =>
        {
            box.OnLayer(isHero ? Layers.PlayerDamageReceiver : Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(width, height), new(0, height / 2), true));
            controller.damageReceiverCollider = box.Get<Collider>();
        });
    }

    /// Gives a foe its attack collider: a box with this size and middle, in units.
    public static SceneObject WithAttackBox(this SceneObject o, Vector2 size, Vector2 middle) => o.Child("AttackCollider", box =>
    {
        box.At(middle.X, middle.Y).OnLayer(Layers.DamageToPlayer).With<BoxCollider>(c => (c.size, c.IsTrigger, c.Enabled) = (size, true, false))
            .With<FightCollider>(f => (f.attachedGameObject, f.attackOnlyPlayers) = (o, true));
        o.Get<FightComponent>().attackColliders.attackCol = box.Get<Collider>();
    });

    /// Gives a foe an attack collider that each clip puts where its blow lands. For foes that strike in many ways.
    public static SceneObject WithClipAttackBox(this SceneObject o)
    {
        var looks = o.Get<CustomBehavior>().graphics;
        return o.Tuned<FightComponent>(f => looks.Child("Blow", box =>
        {
            box.OnLayer(Layers.DamageToPlayer).With<BoxCollider>(c => (c.size, c.IsTrigger, c.Enabled) = (Vector2.One, true, false))
                .With<FightCollider>(c => (c.attachedGameObject, c.attackOnlyPlayers) = (o, true))
                .With<BoneFollower>(b => (b.customAnimator, b.boneName) = (looks.Get<CustomAnimator>(), Smearing.BlowBone));
            f.attackColliders.attackCol = box.Get<Collider>();
        }));
    }

    /// Lets a foe's attacks hit other foes, too.
    public static SceneObject AlsoHitsFoes(this SceneObject o)
    {
        var fight = o.Get<FightComponent>();
        var own = (BoxCollider)fight.attackColliders.attackCol;
        return o.Child("AttackOnFoes", box =>
        {
            box.At(own.Transform.LocalPosition.X, own.Transform.LocalPosition.Y).OnLayer(Layers.PlayerFightCollider)
                .With<BoxCollider>(c => (c.size, c.IsTrigger, c.Enabled) = (own.size, true, false))
                .With<FightCollider>(f => (f.attachedGameObject, f.attackOnlyEnemies) = (o, true));
            fight.attackColliders.additionnalAttackColliders = [new() { attackCol = box.Get<Collider>() }];
        });
    }
}
