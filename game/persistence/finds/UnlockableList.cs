using static AbilitiesHardSaveValues.GlobalAbilities;
using static PermanentAdventureBonuses;
using static UnlockableData;

/// The rewards for finds: abilities, levels and permanent bonuses.
public class UnlockableList : Asset
{
    public UnlockableDataDirectory[] AllUnlockableData = [];

    Dictionary<string, UnlockableData> unlockableDictionary;

    public Dictionary<string, UnlockableData> UnlockableDictionary
    {
        get => unlockableDictionary ??= NameIndex.ByName(AllUnlockableData?.SelectMany(static each => each.unlockables), static each => ref each.UniqueName);
        set => unlockableDictionary = value;
    }

    public override void OnLoaded() => RefreshUnlocked();

    public UnlockableData GetUnlockable(string name) => UnlockableDictionary.GetValueOrDefault(name ?? "");

    public void RefreshUnlocked()
    {
        foreach (var each in UnlockableDictionary.Values)
            if (each.IsEarned(SaveManager.GetSavedData().CollectibleSaveData)) UnlockAction(each);
    }

    public void UnlockAction(UnlockableData data)
    {
        if (data?.whatIsUnlocked is not [var what, ..]) return;
        var save = SaveManager.GetSavedData();
        switch (data.type)
        {
            case UnlockableType.Skill when Enum.IsDefined(typeof(GlobalAbilitiesType), what):
                save.abilitiesHardSaveValues.globalAbilities.SetGlobalAbility(Enum.Parse<GlobalAbilitiesType>(what), true);
                break;
            case UnlockableType.Map: save.savedCheckPointValues.UnlockMap(what); break;
            case UnlockableType.Life: UnlockBonus(PermanentAdventureBonusType.Life, what); break;
            case UnlockableType.PowerUp: UnlockBonus(PermanentAdventureBonusType.PowerUp, what); break;
            case UnlockableType.Attack: UnlockBonus(PermanentAdventureBonusType.Attack, what); break;
        }
    }
}

public class UnlockableDataDirectory
{
    public string Name = "";
    public UnlockableData[] unlockables = [];
}
