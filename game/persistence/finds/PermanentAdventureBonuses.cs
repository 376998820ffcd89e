/// Three kinds of rewards for scrolls, each in several steps: more life, more power, harder blows.
public class PermanentAdventureBonuses : Asset
{
    public enum PermanentAdventureBonusType { Life = 0, PowerUp = 1, Attack = 2 }

    public class AdventureBonus
    {
        public string Name = "";
        public float totalBonusRatio;           // the whole bonus once this step is reached, as a share of the usual value

        /// Not saved: worked out from the collected finds at each load.
        public bool Unlocked { get; set; }
    }

    public AdventureBonus[] allLifeBonuses = [], allPowerUpBonuses = [], allAttackBonuses = [];
    public string lifeCollectibleDirectoryName = "LifeCollectibles", powerCollectibleDirectoryName = "PowerUpCollectibles", attackCollectibleDirectoryName = "AttackCollectibles";

    public static AdventureBonus[] GetAllBonusFromType(PermanentAdventureBonusType type) => GlobalParam.PermanentAdventureBonuses.Is(out var bonuses) ? bonuses.BonusSeriesOf(type).Steps : null;

    public static void UnlockBonus(PermanentAdventureBonusType type, string name) => UnlockBonus(GetAllBonusFromType(type), name);

    public static void UnlockBonus(AdventureBonus[] ladder, string name)
    {
        if (ladder?.FirstOrDefault(each => each?.Name == name) is { } bonus) bonus.Unlocked = true;
    }

    public static float GetMaxUnlockedBonusRatio(PermanentAdventureBonusType type) => GetMaxUnlockedRatio(GetAllBonusFromType(type));

    public static float GetMaxUnlockedRatio(AdventureBonus[] ladder)
    {
        float most = 0;
        foreach (var bonus in ladder ?? [])
            if (bonus is { Unlocked: true }) most = MathF.Max(most, bonus.totalBonusRatio);
        return most;
    }

    /// Call it when another save is loaded. After that, unlock the bonuses of the new save.
    public void LockAll()
    {
        foreach (var ladder in new[] { allLifeBonuses, allPowerUpBonuses, allAttackBonuses })
            foreach (var bonus in UnlockedOf(ladder)) bonus.Unlocked = false;
    }

    public int GetUnlockedBonusOfTypeCount(PermanentAdventureBonusType type) => UnlockedOf(BonusSeriesOf(type).Steps).Count();
    public int GetUnlockedCollectibleOfTypeCount(PermanentAdventureBonusType type) => SaveManager.GetSavedData().CollectibleSaveData.CountInDirectory(BonusSeriesOf(type).Directory);

    static IEnumerable<AdventureBonus> UnlockedOf(AdventureBonus[] ladder) => (ladder ?? []).Where(static bonus => bonus is { Unlocked: true });

    (AdventureBonus[] Steps, string Directory) BonusSeriesOf(PermanentAdventureBonusType type) => type switch
    {
        PermanentAdventureBonusType.Life => (allLifeBonuses, lifeCollectibleDirectoryName),
        PermanentAdventureBonusType.PowerUp => (allPowerUpBonuses, powerCollectibleDirectoryName),
        PermanentAdventureBonusType.Attack => (allAttackBonuses, attackCollectibleDirectoryName),
        _ => (null, ""),
    };
}
