/// One kind of thing that a spawner brings, and how many of them. The kinds come in random order.
public abstract class SpawnShare
{
    public int quantity;
    [NotStored] public int needToBeSpawned;                     // still to come

    public void Refill() => needToBeSpawned = quantity;

    /// Picks the next thing at random: each one that is still to come is equally likely. Null when none is left.
    public static T PickRandom<T>(IReadOnlyList<T> shares, int left) where T : SpawnShare
    {
        int lot = left > 0 ? Dice.Shared.Int(0, left) : 0;
        for (int i = 0; i < shares.Count; i++)
            if (shares[i] is { needToBeSpawned: > 0 } share && (lot -= share.needToBeSpawned) < 0)
            {
                share.needToBeSpawned--;
                return share;
            }
        return null;
    }
}
