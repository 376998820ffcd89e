/*
 * Builds the four projectile templates that UnderworldSoul bundles beside the light itself, named
 * from the tuning object it passes in. Three go through Shot, which sets up body, trigger
 * collider, damage and flight, and then get visible drops as children. Seekers also takes a Shot
 * but hands the steering to an aiming component. Ribbon skips Shot and makes a beam tied to a
 * button.
 */
using static Projectile;

namespace Brondelix.Content;

/// What the heroes' lights shoot in the Underworld: Rasko's spits sparks, Yestin's draws a ribbon, Borrak's lobs a heavy blob, Pellwin's sends
/// three homing drops.
public static class SoulShots
{
    /// <summary>
    /// Only Shot's numbers set the two plain shots apart: Borrak's blob lives three times as long
    /// as Rasko's spark (1.8 against 0.6 seconds) but starts with 30 instead of 80.
    /// </summary>
    public static SceneObject[] Four(UnderworldSoulParam names) =>
    [
        Shot(names.SoulProjectileRaskoKingBundle, damage: 1, push: 40, radius: 0.8f, speed: 80, seconds: 0.6f).Child("Drop", o => ShowAsDrop(o, "#ffb35a", 0.5f)),
        Ribbon(names.SoulProjectileYestinBundle, names.shootButton),
        Shot(names.SoulProjectileBorrakBundle, damage: 5, push: 260, radius: 1.8f, speed: 30, seconds: 1.8f).Child("Drop", o => ShowAsDrop(o, "#ffd45e", 1.4f)),
        Seekers(names.SoulProjectilePellwinBundle),
    ];

    /// <summary>
    /// Leaves the shot invisible, so callers add the drops. Without gravity it flies straight, and
    /// push acts along x only. After a hit it stays 0.12 seconds, frozen and with colliders off, so
    /// the lingering shot cannot strike again.
    /// </summary>
    static SceneObject Shot(string name, float damage, float push, float radius, float speed, float seconds) => Template(name)
        .OnLayer(Layers.PlayerFightCollider)
        .With<RigidBody>(b => (b.GravityScale, b.Interpolated) = (0, true))
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (radius, true))
        .With<FightCollider>(f => (f.overrideDamageValue, f.overrideForceValue, f.attackOnlyEnemies) = (damage, new(push, 0), true))
        .With<Projectile>(p =>
        {
            (p.projectileType, p.initialForce, p.maximumAliveTime, p.canHitEnemies, p.canHitPlayers) =
                (ProjectileMovementType.InitialForce, speed, seconds, true, false);
            (p.timeToBeDestroyedOnHit, p.disableCollidersOnHit, p.freezeOnHit) = (0.12f, true, true);
            p.fxToSpawnOnCollision = p.fxToSpawnOnGroundCollision = PowerEffects.Sparks;
        });

    /// <summary>
    /// Scales o itself, so core and halo shrink with it: at size 0.5 the core ends up at 0.3. The
    /// collider sits on the parent and keeps its radius.
    /// </summary>
    static void ShowAsDrop(SceneObject o, string color, float size) => o.Scaled(size, size).Drawn("powers/blob", Color.Hex(color))
        .Child("Core", core => core.At(0.1f, 0, -0.01f).Scaled(0.6f, 0.6f).Drawn("powers/blob"))
        .Child("Halo", halo => halo.At(0, 0, 0.01f).Scaled(0.8f, 0.8f).Drawn("souls/halo", Color.Hex(color)));

    // Three drops that fly as one shot, weaving round each other.
    static SceneObject Seekers(string name)
    {
        const float Round = 0.45f;                  // seconds for one turn
        // Speed is 0 because AutoAimProj drives this shot. One collider of radius 1.4 serves all
        // three drops, whose centres stray at most 1.3 from the middle.
        var shot = Shot(name, damage: 3, push: 90, radius: 1.4f, speed: 0, seconds: 2);
        var weave = new ObjectClip("Weave", Round, loops: true);
        for (int i = 0; i < 3; i++)
        {
            shot.Child("Drop " + i, o => ShowAsDrop(o, "#6fe8d8", 0.45f));
            // The name must match the child made above. Nine keys cut the turn into eighths, and
            // the last repeats the first, so the loop closes without a jump.
            weave.Place("Drop " + i, [.. Enumerable.Range(0, 9).Select(key => OnCircle(key / 8f, i / 3f))]);
        }
        shot.Get<Projectile>().Enabled = false;
        return shot.With<ClipPlayer>(p => p.clip = weave)
            .With<AutoAimProj>(a =>
            {
                (a.proj, a.rigid) = (shot.Get<Projectile>(), shot.Get<RigidBody>());
                (a.moveSpeed, a.angleMove, a.noTargetSpeed) = (900, 7, 60);
            });

        // For drop 0, key 2 gives share 0.25: time 0.1125, x = 0, y = 1.3. Adding ahead = 1/3
        // starts the next drop a third of a turn further on.
        static PointKey OnCircle(float share, float ahead) =>
            (share * Round, MathF.Cos((share + ahead) * MathF.Tau), 1.3f * MathF.Sin((share + ahead) * MathF.Tau), Ease.Linear);
    }

    static SceneObject Ribbon(string name, int button)
    {
        var ribbon = Template(name).With<RigidBody>(b => b.Kind = BodyKind.Kinematic);       // otherwise the ribbon misses things that stand still: lanterns, shells, dewdrops
        // A target may be hit repeatedly, with 0.22 seconds between hits, so 1.5 damage comes to
        // about 6.8 a second.
        var beam = ribbon.Ribbon(width: 2, length: 42, Color.Hex("#d8ffd0"), heat => heat.OnLayer(Layers.PlayerFightCollider).With<FightCollider>(f =>
        {
            (f.overrideDamageValue, f.overrideForceValue) = (1.5f, new(20, 0));
            (f.attackOnlyEnemies, f.onlyHitOneTimePerTarget, f.stayCooldown) = (true, false, 0.22f);
        }));
        return ribbon.With<LaserWithInput>(l =>
        {
            (l.toRelease, l.throwLaser, l.actionNeeded) = (ribbon, beam, button);
            (l.rotOffset, l.maxDuration) = (90, 30);
        });
    }
}
