/// Players have collected enough coins, counted over all levels.
public class CoinPickUpAchievement : Achievement
{
    public int NumberOfCoinCollected;

    public override bool CheckIsCompleted()
    {
        Trace($"coin collected : {Values.coinsCount}");
        Trace($"Total coin need : {NumberOfCoinCollected}");
        return NoteIfReached(Values.coinsCount >= NumberOfCoinCollected);
    }
}
