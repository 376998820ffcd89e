/// So many coins were ever collected.
public class CoinPickUpAchievement : Achievement
{
    public int NumberOfCoinCollected;

    public override bool CheckIsCompleted() => Reached(Values.coinsCount >= NumberOfCoinCollected);
}
