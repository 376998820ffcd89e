using System.Runtime.CompilerServices;
using static Brondelix.Engine.Physics;
using static Layers;

/// Sets which layers ignore each other. Bodies stand on their ground and pass through one another; heroes and enemies block
/// each other with separate colliders. The probes of characters feel ground and ledges, but no other characters.
static class LayerRules
{
    [ModuleInitializer]
    internal static void Apply()
    {
        NeverCollide(Player, Player, Enemy, CharacterCollision, PlayerCharacterCollision, SecondaryGround, SecondaryGroundCollider);
        NeverCollide(Enemy, Enemy, CharacterCollision, PlayerCharacterCollision, OnlyPlayerGround, SecondaryGround, SecondaryGroundCollider);
        NeverCollide(CharacterCollision, CharacterCollision, OnlyPlayerGround, SecondaryGround, SecondaryGroundCollider);
        NeverCollide(PlayerCharacterCollision, PlayerCharacterCollision, Ground, OnlyPlayerGround, SecondaryGround, SecondaryGroundCollider);
        NeverCollide(SecondaryGroundCollider, SecondaryGroundCollider, Ground, OnlyPlayerGround);
        NeverCollide(IgnoreRaycast, IgnoreRaycast, Player, Enemy, CharacterCollision, PlayerCharacterCollision, SecondaryGroundCollider);
        NeverCollide(Water, Player, Enemy, CharacterCollision, PlayerCharacterCollision, SecondaryGroundCollider, IgnoreRaycast);   // despite the name, for ember slugs, which push only each other
        SetUpHitLayers();
        RestrictCollisions(Aura, Player, Enemy, Layers.Projectile, DamageToPlayer);
        RestrictCollisions(Soul, SoulGround, LevelDesign);
        RestrictCollisions(SoulGround, Soul);
        RestrictCollisions(SoulMagnet, SoulMagnet); // the soul magnet is a wide circle around a hero: it attracts souls, but must not set off zones
        RestrictCollisions(Finds, Player, Layers.Projectile, Magnet);
        RestrictCollisions(Magnet, Finds);
        RestrictCollisions(ArtSetting);             // zones of light are so large that they would touch half a level all the time; only the camera needs to find them
    }

    static void RestrictCollisions(int layer, params int[] others) => NeverCollide(layer, [.. Enumerable.Range(0, 32).Except(others)]);

    // A character is hit through its hurt box alone, and a hurt box feels nothing but blows. Heroes strike on "PlayerFightCollider",
    // enemies and traps on "DamageToPlayer". Blows pass through other blows, but heroes can strike projectiles.
    static void SetUpHitLayers()
    {
        int[] blows = [PlayerFightCollider, DamageToPlayer, Layers.Projectile, Player_HitPlayer];
        foreach (int blow in blows) NeverCollide(blow, blow, Player, Enemy, CharacterCollision, PlayerCharacterCollision, SecondaryGroundCollider, IgnoreRaycast, DamageToPlayer);
        NeverCollide(PlayerFightCollider, PlayerDamageReceiver, Player_HitPlayer);
        NeverCollide(PlayerFightCollider, LevelDesign);     // a zone would mistake the tip of a sword for the hero
        int[] others = [.. Enumerable.Range(0, 32).Except(blows)];
        NeverCollide(PlayerDamageReceiver, others);
        NeverCollide(EnemyDamageReceiver, others);
    }
}
