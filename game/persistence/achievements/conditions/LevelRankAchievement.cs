/// Some level has the best rank.
public class LevelRankAchievement : Achievement
{
    public override bool CheckIsCompleted() => Ranks.Any(static each => each.rank == (int)AdventureEndOfLevel.Rank.S);
}
