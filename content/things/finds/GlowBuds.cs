namespace Brondelix.Content;

/// Buds full of oil. They grow near lanterns that heroes can only light with oil.
public static class GlowBuds
{
    /// Stands on the ground. A blow picks it and gives two drops of oil; after a while it grows back.
    public static SceneObject GlowBud()
    {
        Clip grow = new ObjectClip("Grow", 0.6f).Switch("Ripe", (0, true)).Switch("Picked", (0, false))
            .Scale("Ripe", (0, 0.2f, 0.2f), (0.35f, 1.12f, 1.2f), (0.6f, 1, 1)),
            picked = new ObjectClip("Picked", 0.1f).Switch("Ripe", (0, false)).Switch("Picked", (0, true));
        return Template("GlowBud").OnLayer(Layers.EnemyDamageReceiver).With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(3, 5), new(0, 2.5f), true))
            .Child("Ripe", o => o.At(0, -0.2f, 0.3f).Drawn("bough/things/glow-bud").Child("Glow", glow => glow.At(0, 3.2f, 0.02f).Scaled(0.5f, 0.5f).Glows()))
            .Child("Picked", o => o.At(0, -0.2f, 0.3f).Drawn("bough/things/glow-bud-picked").Off())
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([grow, picked], false))
            .With<Destructible>(d =>
                (d.animationComp, d.toPlay, d.toSpawnOnDestruct) = (d.Get<ClipPlayer>(), new() { idle = grow, destroyed = picked }, PickupEffects.Oil))
            .With<DestroyOnCollision>(d =>
                (d.collisionType, d.collisionLayer, d.needFightColOrDamageTrigger) = (DestroyOnCollision.CollisionType.Trigger, Hoards.BlowLayers, false))
            .With<RegrowDestructible>(g => (g.restorationDelay, g.sound) = (7, "Grow_Again"));
    }
}
