using Tavik.Visual;

namespace Brondelix.Content;

/// Sparks that come out of hot clay and go after the nearest hero. They shake the pips out of webs in their way, and any blow puts them out.
public static class Sparks
{
    const float HangTime = 1.5f, LifeTime = 10;         // seconds that a spark hangs in the air before it chases; seconds that it lives
    const float Pace = 11;                              // units a second
    const float ClackTime = 0.5f;                       // seconds from the warning clack to the next spark

    /// An iron nose on the ground that spits out a spark every few seconds while it is on screen.
    public static SceneObject Vent(float every = 5)
    {
        var breathing = new ObjectClip("Breathes", every, true)
            .Scale("Art", (0, 1.15f, 0.8f), (0.1f, 0.94f, 1.1f), (0.3f, 1, 1), (every - ClackTime, 1, 1), (every - 0.8f * ClackTime, 1.08f, 0.9f),
                (every - 0.6f * ClackTime, 0.95f, 1.06f), (every - 0.4f * ClackTime, 1.1f, 0.86f), (every, 1.2f, 0.75f))
            .Switch("Clack", (0, false), (every - ClackTime, true)).Call(every, nameof(Activable.Activate));
        return Template("Vent").Child("Art", o => o.At(0, 0, 0.3f).Drawn("beams/vent")).Child("Mouth", o => o.At(0.4f, 2.6f))
            .Child("Clack", o => o.Off().With<SoundOnEnable>(s => s.sound = "Can_Land"))
            .With<SpawnFxActivable>(f => (f.toSpawn, f.positionToSpawn) = (PickupEffects.Spark, f.Transform.Find("Mouth")))
            .With<ClipPlayer>(p => p.clip = breathing).With<RestsUnseen>();
    }

    /// A single spark, as an effect.
    public static SceneObject Spark(string name)
    {
        var living = new ObjectClip("Lives", LifeTime).Switch("Art/New", (0, true), (HangTime, false)).Switch("Art/Cross", (0, false), (HangTime, true))
            .Scale("Art", (0, 0.1f, 0.1f), (0.2f, 1.2f, 1.2f), (0.35f, 0.9f, 0.9f), (HangTime - 0.2f, 0.9f, 0.9f), (HangTime, 1.2f, 1.2f),
                (HangTime + 0.2f, 0.95f, 0.95f), (LifeTime - 0.5f, 0.95f, 0.95f), (LifeTime, 0, 0));
        return Template(name).OnLayer(Layers.Projectile).With<SoundOnEnable>(s => s.sound = "Spark_Pop")
            .With<RigidBody>(b => (b.GravityScale, b.Drag, b.Frozen, b.Interpolated) = (0, 1, Freeze.Rotation, true))
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1, true))
            .With<Destructible>(d => d.toSpawnOnDestruct = PickupEffects.SparkOut)
            .With<DestroyOnCollision>(d => (d.collisionType, d.collisionLayer, d.needFightColOrDamageTrigger) =
                (DestroyOnCollision.CollisionType.Trigger, LayerMask.Of(Layers.PlayerFightCollider, Layers.PlayerDamageReceiver), false))
            .With<GoTowardsNearestPlayer>(g =>
                (g.waitBeforeGo, g.speed, g.maxAliveTime, g.updateTargetEachFrame, g.constantMove) = (HangTime, Pace, LifeTime, true, true))
            // the heat comes first: it must hurt the hero before the spark goes out
            .Child("Heat", o => o.OnLayer(Layers.DamageToPlayer).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1.4f, true))
                .With<DamageTrigger>(t =>
                    (t.layers, t.targetType, t.damage, t.forceApplied, t.forceDependsOnDir) =
                        (LayerMask.Of(Layers.PlayerDamageReceiver), DamageTrigger.TargetType.Players, 5, new(160, 60), true)))
            .Child("Art", art => art.At(0, 0, -0.2f).Child("New", o => o.Drawn("beams/spark-new")).Child("Cross", o => o.Drawn("beams/spark").Off()))
            .With<ClipPlayer>(p => p.clip = living);
    }
}
