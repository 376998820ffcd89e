/// What things with health and blocks that burst have in common.
static class Breakables
{
    /// One who is no hero passes for every hero elsewhere, but not here.
    public static bool IsPellwin(Custom2DController attacker) => attacker != null && attacker.GetIsPlayerOrControlled() && attacker.IsPlayerPrefabType(PlayerPrefabType.Pellwin);

    /// The name of the pickup that falls out, or an empty one.
    public static string DrawPickup(float lifeShare, bool lifeOnly = false)
    {
        var tuning = GlobalParam.GlobalGameParam;
        if (Dice.Shared.Float() > tuning.CollectibleRatio) return "";
        return lifeOnly || Dice.Shared.Float() < lifeShare ? tuning.lifeCollectible : tuning.manaCollectible;
    }
}
