/// In some world, the first levels that were finished all have the required rank.
public class WorldRankAchievement : Achievement
{
    public List<UnlockableRank> worldRank = new();
    public AdventureEndOfLevel.Rank rankMaxNeed;

    int rankMaxCount;

    public override bool CheckIsCompleted() => worldRank.Exists(wanted =>
    {
        rankMaxCount = Ranks.Where(each => each.WorldId == wanted.worldId).TakeWhile(each => each.rank == (int)rankMaxNeed).Count();
        return rankMaxCount > 0 && CheckRankMaxNumber(wanted);
    });

    public bool CheckRankMaxNumber(UnlockableRank requirement) => rankMaxCount >= requirement.numberRankNeed;
}
