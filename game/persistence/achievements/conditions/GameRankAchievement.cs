/// Every level has the best rank.
public class GameRankAchievement : Achievement
{
    public override bool CheckIsCompleted() => Ranks.All(static each => each.rank == (int)AdventureEndOfLevel.Rank.S)
        && Ranks.Count() >= GlobalParam.LevelDescriptorList.levels.Count(static level => level.descriptor.levelType == LevelType.Level);
}
