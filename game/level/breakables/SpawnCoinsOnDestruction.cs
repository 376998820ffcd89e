/// Coins burst out when the thing breaks.
public class SpawnCoinsOnDestruction : DestructionListener, IFxReferences
{
    // Overridden in content/things/finds/Hoards.cs.
    public int Quantity = 6;
    [FxName] public string coinPrefab = "Coin";              // name of the coin in the list of effects
    public int coinIndex = -1;                               // number under which saves know these coins, the same for all of them; below 0, they keep the number of their template

    public List<string> FxReferences => [coinPrefab];

    protected override void OnBroken()
    {
        for (int i = 0; i < Quantity; i++) FxSpawner.SpawnFx(coinPrefab, Transform.Position, AssignIndex);
    }

    void AssignIndex(SceneObject coin)
    {
        if (coinIndex >= 0 && coin.Get<CoinCollectible>().Is(out var collectible)) (collectible.BatchSize, collectible.Index) = (Quantity, coinIndex);
    }
}
