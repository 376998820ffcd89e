public class Achieving : SaveTest
{
    sealed class Throwing : Achievement
    {
        public override bool CheckIsCompleted() => throw new InvalidOperationException("broken condition");
    }

    [Fact]
    public void OneIsTestedAtATimeAndABrokenOneHoldsNobodyUp()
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

    [Theory]
    [InlineData("AAA", true)]
    [InlineData("AA", false)]
    [InlineData("AASAAA", false)]
    public void AWorldsRanksMustComeInARow(string ranks, bool isMet)
    {
        Save.savedGameValues.rankPerScene = [new() { WorldId = 1, rank = 3 }, .. ranks.Select(rank => new SceneRank { WorldId = 2, rank = "SABC".IndexOf(rank) })];
        Assert.Equal(isMet, new WorldRankAchievement { rankMaxNeed = AdventureEndOfLevel.Rank.A, worldRank = [new() { worldId = 2, numberRankNeed = 3 }] }.CheckIsCompleted());
    }

    [Theory]
    [InlineData(0, "854x480", 0.444f)]
    [InlineData(9, "1920x1080", 1)]
    public void APresetScalesThePicture(int preset, string name, float scale)
    {
        (Save.optionsGameValues.benchmarkDone, Save.optionsGameValues.qualityPreset) = (true, preset);
        var control = new SceneObject("Frames").Add<FPSControl>();
        GameLoop.Frames(3);
        Assert.Equal((name, 45), (control.CurrentResolution.Name, Screen.FrameCap));
        Assert.Equal(scale, Screen.RenderScale, 0.001f);
    }
}
