using static AssetBundleCustomManager;
using static Projectile;

namespace Brondelix.Content;

/// All that the Potman stamps up, pours out, kicks and sneezes.
public sealed class PotmanShots : ContentPart
{
    const string PotBurst = PickupEffects.PotBroken;

    const float DustDistance = 42, DustTime = 1.5f;     // units that the dust runs; seconds that it takes
    const float PuddleTime = 6, PuddleWidth = 12;       // seconds, units

    public override Batch Batch => Batch.Creatures;

    public override void Add(Pack pack)
    {
        foreach (var shot in new[] { Dust(), Puddle(), KickedPot(), Clod(), Quake() })
            pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, shot.Name.ToLowerInvariant()), shot);
    }

    /// A ring of dust that runs along the ground both ways. Heroes jump over it.
    public static SceneObject Dust()
    {
        var ring = Template("DustRing").With<DestroyDelay>(d => d.delay = DustTime)
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Runs", DustTime).Place("Right", (0, 4, 0), (DustTime, DustDistance, 0))
                .Place("Left", (0, -4, 0), (DustTime, -DustDistance, 0))
                .Scale("Right", (0, 0.4f, 0.6f), (0.15f, 1, 1), (DustTime - 0.3f, 1, 1), (DustTime, 0.4f, 0.2f))
                .Scale("Left", (0, -0.4f, 0.6f), (0.15f, -1, 1), (DustTime - 0.3f, -1, 1), (DustTime, -0.4f, 0.2f)));
        return ring.Child("Right", Wave).Child("Left", Wave);

        static void Wave(SceneObject wave) => wave.OnLayer(Layers.DamageToPlayer).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(3.4f, 3.6f), new(0, 1.8f), true))
            .With<DamageTrigger>(t =>
            {
                (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), 8);
                (t.forceApplied, t.forceDependsOnDir) = (new(200, 120), true);
            })
            .Child("Art", o => o.Scaled(0.8f, 1.5f).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("potting/dust"), 2)));
    }

    /// The shock wave of the Potman's stamp once he is a friend: foes near him hop.
    public static SceneObject Quake()
    {
        const float reach = 14, time = 0.4f;
        var ring = Template("Quake").With<DestroyDelay>(d => d.delay = time).OnLayer(Layers.Projectile)
            .With<RigidBody>(b => b.Kind = BodyKind.Kinematic).With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(2 * reach, 4), new(0, 2), true))
            .With<DamageTrigger>(t =>
            {
                (t.layers, t.targetType, t.showFxs) = (LayerMask.Of(Layers.EnemyDamageReceiver), DamageTrigger.TargetType.Enemies, false);
                t.forceApplied = new(0, 420);
            });
        foreach (int side in new[] { -1, 1 })
            ring.Child("Dust" + side, o => o.With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("potting/dust"), 2)));
        return ring.With<ClipPlayer>(p => p.clip = new ObjectClip("Runs", time).Place("Dust-1", (0, -2, 0), (time, -reach, 0))
            .Place("Dust1", (0, 2, 0), (time, reach, 0))
            .Scale("Dust-1", (0, -0.4f, 0.6f), (0.15f, -0.8f, 1), (time, -0.4f, 0.2f)).Scale("Dust1", (0, 0.4f, 0.6f), (0.15f, 0.8f, 1), (time, 0.4f, 0.2f)));
    }

    /// A puddle: heroes who step into it slide on.
    public static SceneObject Puddle() => Template("Puddle").OnLayer(Layers.SlideZone).Tagged("SlideTrigger").With<DestroyDelay>(d => d.delay = PuddleTime)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(PuddleWidth, 2), new(0, 1), true)).With<SlideTrigger>(s => s.speedConserv = 1)
        .Child("Art", o => o.At(0, 0, -0.1f).Scaled(2.1f, 2.1f).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("potting/puddle"), 1)))
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Dries", PuddleTime)
            .Scale("Art", (0, 0.3f, 0.6f), (0.25f, 2.3f, 2.3f), (0.4f, 2.1f, 2.1f), (PuddleTime - 0.8f, 2.1f, 2.1f), (PuddleTime, 0.4f, 0.8f)));

    /// A pot with two fry in it, kicked in an arc. Heroes can strike it back at the Potman.
    public static SceneObject KickedPot() => FlyingShot("KickedPot", "grabs/pot", size: 1, radius: 2.2f, damage: 8)
        .With<ReturnableShot>(s => (s.damage, s.stunTime, s.speed) = (12, 3, 70))
        .Tuned<RigidBody>(b => (b.GravityScale, b.Drag) = (6, 0))
        .Tuned<Projectile>(p =>
        {
            (p.initialForce, p.compensateGravity) = (44, true);
            p.fxToSpawnOnCollision = p.fxToSpawnOnGroundCollision = PotBurst;
        })
        .With<HatchesFry>(h => (h.creature, h.number) = (Creatures.Reference("Fry"), 2));

    /// A clod of earth. Five fly at once, over the heads of heroes who stand close.
    public static SceneObject Clod() => FlyingShot("Clod", "fight/clod", size: 1.7f, radius: 1.2f, damage: 5)
        .Tuned<RigidBody>(b => (b.GravityScale, b.Drag) = (6, 0)).Tuned<Projectile>(p => (p.initialForce, p.canBeDestroyedByPlayerAttacks) = (40, true));

    static SceneObject FlyingShot(string name, string art, float size, float radius, float damage) => Template(name).OnLayer(Layers.Projectile)
        .Tagged(ProjectileTag)
        .With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art(art), 2)).Scaled(size, size)
        .With<RigidBody>(b => b.Interpolated = true).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (radius / size, true))
        .With<DamageTrigger>(t =>
        {
            (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), damage);
            (t.forceApplied, t.forceDependsOnDir) = (new(220, 0), true);
        })
        .With<Projectile>(p =>
        {
            (p.projectileType, p.timeToBeDestroyedOnHit, p.disableCollidersOnHit, p.freezeOnHit) = (ProjectileMovementType.InitialForce, 1, true, true);
            (p.maximumAliveTime, p.fxToSpawnOnCollision, p.fxToSpawnOnGroundCollision) = (5, FightEffects.ShotBurst, FightEffects.ShotBurst);
        });
}
