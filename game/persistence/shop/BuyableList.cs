/// The things that coins buy: the heroes' skins.
public class BuyableList : Asset
{
    public BuyableDataDirectory[] AllBuyableData = [];

    public IEnumerable<BuyableData> All => AllBuyableData.SelectMany(static each => each.buyables);

    public BuyableData GetBuyable(string name) => All.FirstOrDefault(each => each.UniqueName == name);

    public static string GetBuyableSkinName(int characterIndex, int skinIndex) =>
        $"Skin_{characterIndex switch { 0 => "RK_", 1 => "YS_", 2 => "BR_", 3 => "PW_", _ => "" }}{skinIndex:00}";
}

public class BuyableDataDirectory
{
    public string Name = "";
    public BuyableData[] buyables = [];
}

public class BuyableData
{
    public string UniqueName = "";
    public int cost;                            // coins
}
