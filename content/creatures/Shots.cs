using static AssetBundleCustomManager;
using static Projectile;

namespace Brondelix.Content;

/// Everything that foes throw and shoot, each with its own way of flying.
public sealed class Shots : ContentPart
{
    public override Batch Batch => Batch.Creatures;

    public override void Add(Pack pack)
    {
        foreach (var shot in new[] { Berry(), Thorn(), Apple(), Burr(), BurrBomb(), TossedApple(), MissedApple(), Hat(), Pillow(), TurfWave() })
            pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, shot.Name.ToLowerInvariant()), shot);
    }

    /// The reference that an attack's `projectile` needs.
    public static BundleReference Of(Func<SceneObject> shot) => new() { bundleType = AssetBundleType.Enemy, bundleName = shot().Name.ToLowerInvariant() };

    /// A berry that a foe spits. It flies in waves to where its target stood, and falls to the ground behind that place.
    public static SceneObject Berry() => Shot("Berry", "fight/berry", radius: 0.8f, ProjectileMovementType.NeedTarget, (p, body) =>
    {
        (body.Drag, p.projectileSpeed, p.gravityAfterEnd, p.canBeDestroyedByPlayerAttacks) = (5, new(130, 130), 1.2f, true);
        p.yDisplacementCurveDuringTime.yDisplacementDuringTime = [Waver(0.7f), Waver(0.35f)];
    });

    static Curve Waver(float height) => new(new CurveKey(0, height), new(0.35f, 0), new(0.65f, -height), new(1, 0));

    /// Straight ahead, slower and slower.
    public static SceneObject Thorn() => Shot("Thorn", "fight/thorn", radius: 0.6f, ProjectileMovementType.Absolute, (p, _) =>
    {
        (p.speedXDuringTime, p.speedYDuringTime) = (Curve.Line(0, 1, 1, 0.5f), Curve.Constant(0));
        (p.movementDuration, p.gravityToApply, p.maximumAliveTime) = (1.5f, 1, 1.5f);
    });

    /// Lobbed; it can be struck out of the air.
    public static SceneObject Apple() => Shot("Apple", "fight/apple", radius: 1.1f, ProjectileMovementType.InitialForce, (p, body) =>
    {
        (body.GravityScale, p.initialForce) = (5, 24);
        p.onlyTargetX = p.rotationFollowVelocity = p.canBeDestroyedByPlayerAttacks = true;
    }, size: 0.65f);

    /// An apple from a basketful. Its thrower decides whom it hurts. If a hero strikes it back, it lands on the thrower's own nose.
    public static SceneObject TossedApple() => FlyingShot("TossedApple", "fight/apple", radius: 1.1f, ProjectileMovementType.NoMove, size: 0.65f)
        .With<DamageTrigger>(t =>
        {
            (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver, Layers.EnemyDamageReceiver), 6);
            (t.forceApplied, t.forceDependsOnDir) = (new(160, 0), true);
        })
        .With<ReturnableShot>(s => (s.damage, s.stunTime) = (6, 1.6f))
        .With<SpecialSpawnOnCollide>(s =>
        {
            (s.options.layers, s.noColTime, s.forceOnSpawnedObject) = (LayerMask.Of(Layers.Ground), 0.2f, 900);
            s.objectToSpawnRef = Of(MissedApple);
        })
        .Tuned<RigidBody>(b => (b.GravityScale, b.Drag) = (7, 0.1f)).Tuned<Projectile>(p => p.maximumAliveTime = 5);

    /// An apple that hit nobody. It lies about for a while, and a blow sends it off.
    /// It hurts nobody, or heroes could beat the thrower just by striking all the time.
    public static SceneObject MissedApple() => Template("MissedApple").OnLayer(Layers.Projectile)
        .With<RigidBody>(b => (b.GravityScale, b.Drag, b.AngularDrag, b.Interpolated) = (9, 0.1f, 16, true))
        .With<CircleCollider>(c => (c.radius, c.Material) = (1.1f, new() { Name = "Missed apple", friction = 2, bounce = 0.35f }))
        .Child("Art", o => o.Scaled(0.65f, 0.65f).Drawn("fight/apple"))
        .Child("Skin", skin => skin.OnLayer(Layers.Projectile).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1.1f, true)).FliesWhenStruck<Windfall>(speed: 43))
        .With<Destructible>(d => (d.autoDestroyAfter, d.toSpawnOnDestruct) = (7, FightEffects.Wither));

    /// A burr that hangs in the way for a while.
    public static SceneObject Burr() => Shot("Burr", "fight/burr", radius: 1.1f, ProjectileMovementType.NoMove, (p, _) =>
        (p.maximumAliveTime, p.canBeDestroyedByPlayerAttacks) = (2.2f, true), size: 0.7f);

    /// It drops from above, and flies back up if a hero strikes it. It bursts on whatever it touches.
    public static SceneObject BurrBomb() => FlyingShot("BurrBomb", "creatures/bomber/bomb", radius: 1.3f, ProjectileMovementType.InitialForce, size: 1)
        .With<SoundOnEnable>(s => s.sound = "Bomber_Fall").With<ReturnableShot>()
        .Tuned<RigidBody>(b => (b.GravityScale, b.Drag) = (3, 2.2f))
        .Tuned<Projectile>(p => p.fxToSpawnOnCollision = p.fxToSpawnOnGroundCollision = FoeEffects.BurrBurst);

    /// It is lobbed at a hero, and flies back if he strikes it.
    public static SceneObject Pillow() => Shot("Pillow", "creatures/digger/pillow", radius: 2.4f, ProjectileMovementType.NoMove, (p, body) =>
    {
        body.GravityScale = 2;                  // less than for other shots that are lobbed: a pillow falls slowly, so that heroes have time to hit it
        p.fxToSpawnOnCollision = p.fxToSpawnOnGroundCollision = FoeEffects.Feathers;
    }, size: 0.95f).With<ReturnableShot>(s => s.aimsAtBody = true).With<Pillow>();

    /// Thrown and called back. Its thrower decides where it flies.
    public static SceneObject Hat() => Template("Hat").OnLayer(Layers.Projectile).Tagged(ProjectileTag).Scaled(0.8f, 0.8f)
        .With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("creatures/moth/hat"), 2))
        .With<RigidBody>(b => (b.GravityScale, b.Drag, b.Interpolated) = (0, 3, true))
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2, true))
        .With<FightCollider>(f => f.shouldNotHitMask = LayerMask.Of(Layers.PlayerFightCollider))
        .With<PhysicObjectMoveTo>(m => (m.speed, m.reachTargetDist) = (150, 2.5f));

    /// Stamped out of the ground: it runs along, and heroes jump over it.
    public static SceneObject TurfWave() => Shot("TurfWave", "orchard/hedge/hole-front", radius: 1.5f, ProjectileMovementType.NoMove, (p, _) =>
        (p.maximumAliveTime, p.canHitPlayers, p.groundLayer) = (3.4f, false, default), size: 0.36f).With<RunsAlongGround>();

    /// The Centipede spits many of these at once. Each rolls about for a while, and can be struck back.
    public static SceneObject Gooseberry() => RollingShot("Gooseberry", "fight/berry");

    /// Rolls about like a gooseberry. Somebody lost all his marbles, long ago.
    public static SceneObject Marble() => RollingShot("Marble", "fight/marble");

    static SceneObject RollingShot(string name, string art) => FlyingShot(name, art, radius: 1, ProjectileMovementType.NoMove, size: 1.3f)
        .With<DamageTrigger>(t =>
        {
            (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver, Layers.EnemyDamageReceiver), 5);
            (t.forceApplied, t.forceDependsOnDir) = (new(120, 0), true);
        }).With<ReturnableShot>()
        .Child("Skin", skin => skin.OnLayer(Layers.Projectile)
            .With<CircleCollider>(c => (c.radius, c.Material) = (0.75f, new() { Name = "Rolling", friction = 0.6f, bounce = 0.45f })))
        .Tuned<RigidBody>(b => (b.GravityScale, b.Drag) = (5, 0.4f)).Tuned<Projectile>(p => (p.maximumAliveTime, p.groundLayer) = (4, default));

    /// A berry that the level itself shoots at heroes. It needs no shooter.
    public static SceneObject Stray() => FlyingShot("Stray", "fight/berry", radius: 0.8f, ProjectileMovementType.NeedTarget, size: 1)
        .With<DamageTrigger>(t =>
        {
            (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), 6);
            (t.forceApplied, t.forceDependsOnDir) = (new(120, 0), true);
        })
        .Tuned<RigidBody>(b => b.Drag = 5).Tuned<Projectile>(p => (p.projectileSpeed, p.gravityAfterEnd, p.maximumAliveTime) = (new(130, 130), 1.2f, 4));

    /// On the heroes' side: it seeks the nearest foe. It needs no shooter.
    public static SceneObject Seeker()
    {
        var seed = FlyingShot("Seeker", "orchard/things/pip", radius: 0.7f, ProjectileMovementType.InitialForce, size: 0.8f)
            .With<DamageTrigger>(t =>
            {
                (t.layers, t.damage) = (LayerMask.Of(Layers.EnemyDamageReceiver), 3);
                (t.forceApplied, t.forceDependsOnDir) = (new(90, 0), true);
            });
        var flight = seed.Get<Projectile>();
        (flight.Enabled, flight.canHitEnemies, flight.canHitPlayers, flight.maximumAliveTime) = (false, true, false, 3);
        return seed.With<AutoAimProj>(a =>
        {
            (a.proj, a.rigid, a.moveSpeed) = (flight, seed.Get<RigidBody>(), 700);
            (a.angleMove, a.noTargetSpeed) = (5, 35);
        });
    }

    static SceneObject Shot(string name, string art, float radius, ProjectileMovementType law, Action<Projectile, RigidBody> tune, float size = 1)
    {
        var shot = FlyingShot(name, art, radius, law, size).With<FightCollider>(f => f.shouldNotHitMask = LayerMask.Of(Layers.PlayerFightCollider));
        tune(shot.Get<Projectile>(), shot.Get<RigidBody>());
        return shot;
    }

    static SceneObject FlyingShot(string name, string art, float radius, ProjectileMovementType law, float size) => Template(name)
        .OnLayer(Layers.Projectile).Tagged(ProjectileTag).Scaled(size, size)
        .With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art(art), 2))
        .With<RigidBody>(b => (b.GravityScale, b.Interpolated) = (0, true))
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (radius / size, true))
        .With<Projectile>(p =>
        {
            (p.projectileType, p.timeToBeDestroyedOnHit, p.disableCollidersOnHit, p.freezeOnHit) = (law, 1, true, true);
            p.fxToSpawnOnCollision = p.fxToSpawnOnGroundCollision = FightEffects.ShotBurst;
        });
}
