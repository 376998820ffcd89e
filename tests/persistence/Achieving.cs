public class Achieving : SaveTest
{
    sealed class Throwing : Achievement
    {
        public override bool CheckIsCompleted() => throw new InvalidOperationException("broken condition");
    }

    [Fact]
    public void DeedsAreCheckedOneByOneAndABrokenOneHoldsNothingUp()
    {
        Start();
        GlobalParam.AchievementList.GetAchievement(AchievementName.Combo).achievement = new Throwing();
        Coins = 100;
        foreach (var name in new[] { AchievementName.Combo, AchievementName.Combo, AchievementName.ThousandCoins, AchievementName.PickUp100Coins }) AchievementManager.Check(name);
        GameLoop.RunFor(4);
        Assert.DoesNotContain(Save.AchievementSaveData.achievementsActivated, each => each.activated);
        GameLoop.RunFor(1);
        Assert.Equal(AchievementName.PickUp100Coins, Assert.Single(Save.AchievementSaveData.achievementsActivated, each => each.sent).achievementName);
        Assert.Single(Errors);
        ExpectError("broken condition");
    }

    [Fact]
    public void AOneShotDeedIsCheckedOnlyAtItsMoment()
    {
        Start();
        GlobalParam.AchievementList.GetAchievement(AchievementName.Combo).achievement = new EnemyGrabAchievement { isOneShoot = true };
        bool IsDone() => Save.AchievementSaveData.achievementsActivated.Exists(static each => each.activated);
        AchievementManager.Check(AchievementName.PickUp100Coins);
        AchievementManager.Check(AchievementName.Combo);
        GameLoop.RunFor(5);
        Assert.False(IsDone());
        AchievementManager.Check(AchievementName.Combo);
        Assert.True(IsDone());
    }

    [Theory]
    [InlineData("AAA", true)]
    [InlineData("AA", false)]
    [InlineData("AASAAA", false)]
    public void RanksOfAWorldMustComeInARow(string ranks, bool isMet)
    {
        Save.savedGameValues.rankPerScene = [new() { WorldId = 1, rank = 3 }, .. ranks.Select(rank => new SceneRank { WorldId = 2, rank = "SABC".IndexOf(rank) })];
        Assert.Equal(isMet, new WorldRankAchievement { rankMaxNeed = AdventureEndOfLevel.Rank.A, worldRank = [new() { worldId = 2, numberRankNeed = 3 }] }.CheckIsCompleted());
    }
}
