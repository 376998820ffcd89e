/// In some world, the players got the required rank in enough levels.
/// Levels are counted in the order of the save. At the first one without the required rank, counting stops.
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
