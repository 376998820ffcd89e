/// Helpers shared by `Destructible` and `DestructibleGPE`.
static class Breakables
{
    /// Whether the attacker is Pellwin, controlled by a player. `IsPlayerPrefabType` alone is also true for characters that no player controls.
    public static bool IsPellwin(Custom2DController attacker) => attacker != null && attacker.GetIsPlayerOrControlled() && attacker.IsPlayerPrefabType(PlayerPrefabType.Pellwin);

    /// Decides by chance whether a pickup drops. Returns its name, or an empty text if none does.
    public static string PickRandomDrop(float lifeShare, bool lifeOnly = false)
    {
        var tuning = GlobalParam.GlobalGameParam;
        if (Dice.Shared.Float() > tuning.CollectibleRatio) return "";
        return lifeOnly || Dice.Shared.Float() < lifeShare ? tuning.lifeCollectible : tuning.manaCollectible;
    }
}
