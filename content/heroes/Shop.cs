namespace Brondelix.Content;

/// What pips buy: three skins for each hero, besides the one that he comes in.
public sealed class Shop : ContentPart
{
    static readonly int[] prices = [0, 100, 200, 300];

    public static BuyableList AllSkins =>
        new() { AllBuyableData = [.. new[] { PlayerType.Rasko, PlayerType.Yestin, PlayerType.Borrak, PlayerType.Pellwin }.Select(SkinsOf)] };

    public override void Add(Pack pack) => pack.AddResource(GlobalParam.BUYABLE_LIST_NAME, AllSkins);

    static BuyableDataDirectory SkinsOf(PlayerType hero) => new()
    {
        Name = hero.ToString(),
        buyables = [.. prices.Select((price, skin) => new BuyableData { UniqueName = BuyableList.GetBuyableSkinName((int)hero, skin), cost = price })],
    };
}
