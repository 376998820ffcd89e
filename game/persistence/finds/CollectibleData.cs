/// A coin, scroll or key that a level holds.
public class CollectibleData
{
    public enum CollectibleType { Coin = 0, Scroll = 1, Key = 2 }
    public enum SizeInfo { None = 0, Small = 1, Large = 2 }

    public string associatedMap = "";
    public int collectibleIndex;                // its number among the finds of the same type in the same level
    public CollectibleType type;
    public SizeInfo size;
}
