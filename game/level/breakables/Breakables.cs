/// Helpers shared by `Destructible` and `DestructibleGPE`.
static class Breakables
{
    /// Whether the attacker is Pellwin, or an enemy that a hero steers. `IsPlayerPrefabType` alone is also true for all other enemies.
    public static bool IsPellwin(Custom2DController attacker) => attacker != null && attacker.GetIsPlayerOrControlled() && attacker.IsPlayerPrefabType(PlayerPrefabType.Pellwin);

    /// Decides by chance whether a pickup drops. Returns its name, or an empty text if none does.
    public static string PickRandomDrop(float lifeShare, bool lifeOnly = false)
    {
        var tuning = GlobalParam.GlobalGameParam;
        if (Dice.Shared.Float() > tuning.CollectibleRatio) return "";
        return lifeOnly || Dice.Shared.Float() < lifeShare ? tuning.lifeCollectible : tuning.manaCollectible;
    }
}
