/// Helpers shared by `Destructible` and `DestructibleGPE`.
static class Breakables
{
    /// Characters that no player controls don't count, although `IsPlayerPrefabType` is true for them.
    public static bool IsPellwin(Custom2DController attacker) => attacker != null && attacker.GetIsPlayerOrControlled() && attacker.IsPlayerPrefabType(PlayerPrefabType.Pellwin);

    /// Draws whether a pickup falls out. Returns its name, or an empty one.
    public static string DrawPickup(float lifeShare, bool lifeOnly = false)
    {
        var tuning = GlobalParam.GlobalGameParam;
        if (Dice.Shared.Float() > tuning.CollectibleRatio) return "";
        return lifeOnly || Dice.Shared.Float() < lifeShare ? tuning.lifeCollectible : tuning.manaCollectible;
    }
}
