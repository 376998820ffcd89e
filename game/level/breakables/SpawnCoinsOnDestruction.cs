/// Coins burst out when the thing breaks.
public class SpawnCoinsOnDestruction : DestructionListener, IFxReferences
{
    // The figures in force stand in content/things/finds/Hoards.cs.
    public int Quantity = 6;
    [FxName] public string coinPrefab = "Coin";              // an effect
    public int coinIndex = -1;                      // their common number in the level; below 0 that of the effect

    public List<string> FxReferences => [coinPrefab];

    protected override void OnBroken()
    {
        for (int i = 0; i < Quantity; i++) FxSpawner.SpawnFx(coinPrefab, Transform.Position, Number);
    }

    void Number(SceneObject coin)
    {
        if (coinIndex >= 0 && coin.Get<CoinCollectible>().Is(out var collectible)) (collectible.Siblings, collectible.Index) = (Quantity, coinIndex);
    }
}
