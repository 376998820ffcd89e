/// Something that players get for what they have found.
public class UnlockableData
{
    public enum UnlockableType { Skill = 0, Map = 1, Life = 2, PowerUp = 3, Attack = 4 }
    public enum UnlockType { SpecificCollectibles = 0, AtLeastCountOfCollectibleType = 1, OneTime = 2 }

    public string UniqueName = "";
    public UnlockableType type;
    public UnlockType howToUnlock;
    public string[] whatIsUnlocked = [];        // only the first one is used
    public string[] UnlockedByData = [];        // for `AtLeastCountOfCollectibleType`, a directory and a count; for `SpecificCollectibles`, finds like "Orchard/Key/2"

    /// Always false for `OneTime` rewards: to give one, call `UnlockAction`.
    public bool IsEarned(CollectibleSaveData found) => howToUnlock switch
    {
        UnlockType.SpecificCollectibles => UnlockedByData.All(name => found.IsCollected(FindCollectible(name))),
        UnlockType.AtLeastCountOfCollectibleType =>
            UnlockedByData is [var directory, var number, ..] && int.TryParse(number, out int count) && count >= 1 && found.CountInDirectory(directory) >= count,
        _ => false,
    };

    static CollectibleData FindCollectible(string name) =>
        name.Split('/') is [var map, var kind, var number] && Enum.TryParse(kind, out CollectibleData.CollectibleType type) && int.TryParse(number, out int index)
        && GlobalParam.CollectibleList.Is(out var list) ? list.GetCollectible(map, index, type) : null;
}
