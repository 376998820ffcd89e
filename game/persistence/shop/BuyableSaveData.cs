/// What players have bought with coins.
public class BuyableSaveData
{
    public class BuyableItem
    {
        public bool unlock;
        public string buyableName = "";
    }

    public List<BuyableItem> buyablesActivated = new();

    public BuyableSaveData() => AddMissingEntries();

    /// Things that cost nothing are unlocked from the start.
    public bool IsUnlocked(string name) => DataOf(name) is { } item && buyablesActivated.Exists(each => each.buyableName == name && (each.unlock || item.cost == 0));

    public void SetUnlocked(string name, bool hardSaveAfter)
    {
        if (DataOf(name) is null || IsUnlocked(name)) return;
        EntryOf(name).unlock = true;
        if (hardSaveAfter) SaveManager.SaveNormalSave();
    }

    public void AddMissingEntries()
    {
        if (!GlobalParam.BuyableList.Is(out var list)) return;
        foreach (var item in list.All) EntryOf(item.UniqueName);
    }

    static BuyableData DataOf(string name) => GlobalParam.BuyableList.Is(out var list) ? list.GetBuyable(name) : null;

    BuyableItem EntryOf(string name)
    {
        var entry = buyablesActivated.Find(each => each.buyableName == name);
        if (entry is null) buyablesActivated.Add(entry = new() { buyableName = name });
        return entry;
    }
}
