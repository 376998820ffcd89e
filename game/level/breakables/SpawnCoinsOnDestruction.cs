/// Coins burst out when the thing breaks.
public class SpawnCoinsOnDestruction : DestructionListener, IFxReferences
{
    public int Quantity = 6;
    public string coinPrefab = "Coin";              // an effect

    public List<string> FxReferences => [coinPrefab];

    protected override void OnBroken()
    {
        for (int i = 0; i < Quantity; i++) FxSpawner.SpawnFx(coinPrefab, Transform.Position, null);
    }
}
