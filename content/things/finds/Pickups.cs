using static CoinCollectible;

namespace Brondelix.Content;

/// Finds that are taken once and kept in the save. Place each of them by its middle.
/// `number` tells the finds of a level apart: all pips share one series of numbers, and keys and playbills each have their own.
public static class Pickups
{
    public const string PipArt = "icons/coin-1", WebPipArt = "icons/coin-2", LargePipArt = "icons/coin-5";

    [KeepOnReset] static readonly Material fresh = new(Material.Default) { Name = "Not found yet" };
    [KeepOnReset] static readonly Material pale = new(Material.Default) { Name = "Found before", Color = Color.Hex("#d8d0ff").WithAlpha(0.5f) };

    /// Worth 1. It can be taken from a little farther away than it looks, so that no jump just misses it.
    public static SceneObject Pip(int number) => Hanging("Pip", number, PipArt, size: 1.45f, reach: 1.9f, PickupEffects.PipTaken);

    /// Worth 5.
    public static SceneObject LargePip(int number) => Hanging("LargePip", number, LargePipArt, size: 2.3f, reach: 2.4f, PickupEffects.LargePipTaken)
        .Tuned<CoinCollectible>(c => c.value = CollectibleValue.Large).Haloed(0.9f);

    /// Worth 2. Heroes can't take it by touch: something has to fly into it, such as an apple that they knock up. Put a `Web` behind it.
    public static SceneObject WebPip(int number) => Hanging("WebPip", number, WebPipArt, size: 1.5f, reach: 2.2f, PickupEffects.WebPipTaken)
        .Tuned<CoinCollectible>(c => (c.value, c.layerMask) = (CollectibleValue.Medium, LayerMask.Of(Layers.Projectile)));

    /// It gives way to a blow and springs back. Its `CollisionSwitchCondition` pulses at each blow; activating the web makes it quiver.
    public static SceneObject Web(float width)
    {
        var web = Template("Web").OnLayer(Layers.EnemyDamageReceiver).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (0.4f * width, true))
            .With<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false))
            .Child("Threads", threads => threads.Child("Art", o => o.At(0, 0, 0.2f).Scaled(width / 5.5f, width / 5.5f).Drawn("finds/web")));
        var quivering = new ObjectClip("On", 0.4f)
            .Scale("Threads", (0, 1, 1), (0.06f, 1.22f, 0.82f), (0.16f, 0.88f, 1.12f), (0.27f, 1.06f, 0.95f), (0.4f, 1, 1));
        web.WithOnOffClips(quivering, "Web_Twang", new ObjectClip("Off", 0), "");
        return web;
    }

    public static SceneObject Key(int number)
    {
        var key = Treasure("Key", number, CollectibleType.Key, "icons/key", "Key_Pick");
        return key.With<PaleOnceFound>(p =>
            (p.pickup, p.art, p.pale, p.sparkles) =
                (key.Get<CoinCollectible>(), key.GetBelow<Renderer>(true), pale,
                    [key.Transform.Find("Glow").Object, key.Transform.Find("Sparks").Object]));
    }

    public static SceneObject Playbill(int number) => Treasure("Playbill", number, CollectibleType.Scroll, "icons/scroll", "Scroll_Pick");

    /// Bursts out of something, hops about, and can be taken after a second.
    public static SceneObject SpilledPip(string name) => Hanging(name, 0, PipArt, size: 1.45f, reach: 1.9f, PickupEffects.SpilledPipTaken)
        .With<RigidBody>(b =>
        {
            (b.GravityScale, b.Drag) = (9, 0.4f);
            (b.Frozen, b.Interpolated) = (Freeze.Rotation, true);
        }).With<LeapsOnAppearing>()
        .Child("Body", body => body.OnLayer(Layers.IgnoreRaycast)
            .With<CircleCollider>(c => (c.radius, c.Material) = (1.2f, new() { Name = "Pip", friction = 0.6f, bounce = 0.5f })))
        .Tuned<CoinCollectible>(c => (c.delayMagnetTrigger, c.physicCollider) = (true, c.Transform.Find("Body").Get<Collider>()));

    /// A magnet around a hero: once he has learned the skill, pips fly to him.
    public static SceneObject AttractsPips(this SceneObject hero) => hero.Child("PipMagnet", o => o.At(0, 3).OnLayer(Layers.Magnet)
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (0.1f, true))
        .With<CoinMagnetTrigger>(m => (m.layers, m.controller) = (LayerMask.Of(Layers.Finds), hero.Get<Custom2DController>())));

    static SceneObject Treasure(string name, int number, CollectibleType type, string art, string sound) =>
        Hanging(name, number, art, size: 2.7f, reach: 2.6f, PickupEffects.TreasureTaken).Haloed(1.3f)
            .Tuned<CoinCollectible>(c => (c.type, c.pickScrollSound) = (type, sound))
            .Child("Sparks", o => o.At(0, 0, 0.05f).With<ParticleSystem>(p =>
            {
                HeroSpawnLights.MakeTrail(p, perSecond: 5, perUnit: 0);
                p.radius = 2.4f;
            }));

    static SceneObject Haloed(this SceneObject find, float size) => find.Child("Glow", o => o.At(0, 0, 0.1f).Scaled(size, size).Glows());

    static SceneObject Hanging(string name, int number, string art, float size, float reach, string effect) => Template(name).OnLayer(Layers.Finds)
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (reach, true))
        .Child("Art", o => o.Scaled(size, size).Drawn(art).Sways(degrees: 13, seconds: 1.5f))
        .With<CoinCollectible>(c =>
        {
            (c.index, c.layerMask, c.fxToSpawnOnPickUp) = (number, LayerMask.Of(Layers.Player), effect);
            (c.meshRenderer, c.normalVisual, c.alreadyUnlockedVisual) = (c.GetBelow<Renderer>(true), fresh, pale);
        });
}
