/// So many ranks in one world.
public class UnlockableRank
{
    public int worldId, numberRankNeed;
}
