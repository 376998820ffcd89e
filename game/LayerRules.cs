using System.Runtime.CompilerServices;
using static Brondelix.Engine.Physics;
using static Layers;

/// Which layers don't meet. Bodies stand on their ground and pass through one another; heroes and enemies get into
/// each other's way by colliders of their own. The probes of characters feel grounds alone.
static class LayerRules
{
    [ModuleInitializer]
    internal static void Apply()
    {
        KeepApart(Player, Player, Enemy, CharacterCollision, PlayerCharacterCollision, SecondaryGround, SecondaryGroundCollider);
        KeepApart(Enemy, Enemy, CharacterCollision, PlayerCharacterCollision, OnlyPlayerGround, SecondaryGround, SecondaryGroundCollider);
        KeepApart(CharacterCollision, CharacterCollision, OnlyPlayerGround, SecondaryGround, SecondaryGroundCollider);
        KeepApart(PlayerCharacterCollision, PlayerCharacterCollision, Ground, OnlyPlayerGround, SecondaryGround, SecondaryGroundCollider);
        KeepApart(SecondaryGroundCollider, SecondaryGroundCollider, Ground, OnlyPlayerGround);
        KeepApart(IgnoreRaycast, IgnoreRaycast, Player, Enemy, CharacterCollision, PlayerCharacterCollision, SecondaryGroundCollider);
    }
}
