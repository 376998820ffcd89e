/// How many ranks are needed in one world.
public class UnlockableRank
{
    public int worldId, numberRankNeed;
}
