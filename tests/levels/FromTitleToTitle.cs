/// The first visit to the first level, and what the save still holds the next day.
public class FromTitleToTitle : FlowTest
{
    const string Level = Playthrough.Level;

    record Harvest(int Pips, int Purse, int Keys, int Playbills, int Seconds, int Rank, int WallJumps, bool IsDone);

    static Harvest Saved
    {
        get
        {
            var save = SaveManager.GetSavedData();
            var (finds, values) = (save.collectibleSaveData, save.savedGameValues);
            return new(finds.GetMapCoinCollectibleTotalValue(Level), values.coinsCount, values.keyCount, finds.NumberOfscrollCollected(),
                save.GetBestLevelTime(Level), values.GetBestLevelRank(Level), values.wallJumpCount, save.GetLevelIsDone(Level));
        }
    }

    [WindowFact]
    public void TheProgramReplaysTheRecordedPressesAndSavesTheSameHarvest()
    {
        string presses = Playthrough.Record(players: 1);
        var (brought, end) = (Saved, Clock.UnscaledNow);
        Assert.True(brought is { IsDone: true, Pips: > 40, Keys: >= 3, Seconds: > 90, Rank: >= 0 } && brought.Purse >= brought.Pips, $"{brought}");
        Quit();

        Directory.Delete(Folders.Data, true);
        using (var program = new RealGame($"--steady --scene SceneLoader --data \"{Folders.Data}\" --screenshot \"{Folders.Data}/title.png\" --after {end} --press \"{presses}\""))
            program.AwaitEnd(time: 240);

        Boot();
        Assert.Equal(brought, Saved);
        Assert.All(GlobalParam.CheckPointsList.GetCheckPointsPerScene(Level), lantern => Assert.True(SaveManager.GetSavedData().savedCheckPointValues.IsActivated(lantern)));
    }
}
