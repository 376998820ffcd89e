// Settings for pickups: how many there are and what they are worth.
public partial class GlobalGameParam
{
    public int maxCheckpointBonus = 20, coinSmallValue = 1, coinMediumValue = 2, coinLargeValue = 5;
    public float CollectibleRatio = 0.7f, lifeManaCollectibleRatio = 0.4f;
    public int totalCoins, totalScrolls, totalKeys;             // of all levels on the map: the builder adds them up
    public int tutorialCoinCount = 150, tutoriallKeyCount = 3;
    public string lifeCollectible = "", manaCollectible = "";
}
