using static CollectibleData;
using static PermanentAdventureBonuses;

namespace Brondelix.Content;

/// Every pip, key and playbill of the game, and the bonuses that playbills add up to.
public sealed class PickupCatalogue : ContentPart
{
    public const int FirstWebPip = 100;
    const int PlaybillsPerBonus = 4;

    public const PermanentAdventureBonusType Green = PermanentAdventureBonusType.Life, Gold = PermanentAdventureBonusType.PowerUp,
        Red = PermanentAdventureBonusType.Attack;

    static readonly (string scene, LevelPickups finds)[] levels = [.. Levels.All.Select(level => (level.Scene, level.Card.Pickups))];

    public static LevelPickups In(string scene) => Array.Find(levels, level => level.scene == scene).finds
        ?? throw new ContentException($"Nothing says which finds are in \"{scene}\": give it a card, as every level has");

    public static PermanentAdventureBonuses Bonuses => new()
    {
        allLifeBonuses = BonusSteps(Green, 0.1f, 0.2f, 0.3f),
        allPowerUpBonuses = BonusSteps(Gold, 0.15f, 0.3f),
        allAttackBonuses = BonusSteps(Red, 0.1f, 0.2f),
    };

    public static CollectibleList AllPickups => new()
    {
        AllCollectibleData = new()
        {
            subDirectories =
            [
                Group("Pips", CollectibleType.Coin, Pips),
                Group("Playbills", CollectibleType.Scroll, level => Numbered(0, level.Playbills)),
                Group("Keys", CollectibleType.Key, level => Numbered(0, level.Keys)),
                .. new[] { Green, Gold, Red }.Select(edge =>
                    Group(PlaybillGroupName(edge), CollectibleType.Scroll, level => Numbered(0, level.PlaybillColor == edge ? Math.Min(2, level.Playbills) : 0))),
            ],
        },
    };

    public static UnlockableList Rewards => new()
    {
        AllUnlockableData =
        [
            RewardDirectory(Green, UnlockableData.UnlockableType.Life, Bonuses.allLifeBonuses),
            RewardDirectory(Gold, UnlockableData.UnlockableType.PowerUp, Bonuses.allPowerUpBonuses),
            RewardDirectory(Red, UnlockableData.UnlockableType.Attack, Bonuses.allAttackBonuses),
            new() { Name = "Abilities", unlockables = [new() { UniqueName = "AirDash", howToUnlock = UnlockableData.UnlockType.OneTime, whatIsUnlocked = ["airDash"] }] },
        ],
    };

    public override void Add(Pack pack)
    {
        pack.AddResource(GlobalParam.Collectible_LIST_NAME, AllPickups);
        pack.AddResource(GlobalParam.PERMANENT_ADVENTURE_BONUSES, Bonuses);
        pack.AddResource(GlobalParam.UNLOCKABLE_LIST_NAME, Rewards);
    }

    // Web pips have no size, because only pips with a size count towards the level's total.
    static IEnumerable<CollectibleData> Pips(LevelPickups level) =>
        [.. Numbered(0, level.Small, SizeInfo.Small), .. Numbered(level.Small, level.Large, SizeInfo.Large), .. Numbered(FirstWebPip, level.WebPips)];

    static IEnumerable<CollectibleData> Numbered(int first, int count, SizeInfo size = SizeInfo.None) =>
        Enumerable.Range(first, count).Select(index => new CollectibleData { collectibleIndex = index, size = size });

    static CollectibleGroup Group(string name, CollectibleType type, Func<LevelPickups, IEnumerable<CollectibleData>> findsOf)
    {
        var maps = levels.Select(level => new CollectibleMapGroup { Name = level.scene, collectibleGroup = [.. findsOf(level.finds)] })
            .Where(map => map.collectibleGroup.Count > 0).ToList();
        foreach (var map in maps)
            foreach (var find in map.collectibleGroup) (find.associatedMap, find.type) = (map.Name, type);
        return new() { Name = name, type = type, collectibleMapGroup = maps };
    }

    static string PlaybillGroupName(PermanentAdventureBonusType edge) => edge + "Collectibles";

    static AdventureBonus[] BonusSteps(PermanentAdventureBonusType edge, params float[] ratios) =>
        [.. ratios.Select((ratio, step) => new AdventureBonus { Name = $"{edge} {step + 1}", totalBonusRatio = ratio })];

    static UnlockableDataDirectory RewardDirectory(PermanentAdventureBonusType edge, UnlockableData.UnlockableType type, AdventureBonus[] ladder) => new()
    {
        Name = edge.ToString(),
        unlockables = [.. ladder.Select((bonus, step) => new UnlockableData
        {
            UniqueName = bonus.Name,
            type = type,
            howToUnlock = UnlockableData.UnlockType.AtLeastCountOfCollectibleType,
            whatIsUnlocked = [bonus.Name],
            UnlockedByData = [PlaybillGroupName(edge), $"{(step + 1) * PlaybillsPerBonus}"],
        })],
    };
}
