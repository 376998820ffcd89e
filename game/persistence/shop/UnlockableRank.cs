/// How many levels of one world must have the required rank.
public class UnlockableRank
{
    public int worldId, numberRankNeed;
}
