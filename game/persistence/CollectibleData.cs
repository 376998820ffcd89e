/// A coin, scroll or key that a level holds.
// later: which one.
public class CollectibleData
{
    public enum CollectibleType { Coin = 0, Scroll = 1, Key = 2 }
    public enum SizeInfo { None = 0, Small = 1, Large = 2 }
}
