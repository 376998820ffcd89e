/// The fourth level in the real game, and what is left of it on the next day.
public class HedgeAndBack : FlowTest
{
    const string Level = "HedgeBoss";

    static (bool, int, int, int) Saved
    {
        get
        {
            var save = SaveManager.GetSavedData();
            return (save.GetLevelIsDone(Level), save.savedGameValues.keyCount, save.collectibleSaveData.GetMapCoinCollectibleTotalValue(Level), save.GetBestLevelTime(Level));
        }
    }

    [Fact]
    public void What_was_won_from_the_centipede_is_there_on_the_next_day()
    {
        Boot();
        var bot = new Bot(0, new(new Pad("Pad1")));
        Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(Level)[0]);
        Arrive(Level);
        AwaitHeroes();
        GameLoop.RunFor(1);
        Bot.Play([bot], each => [.. HedgeWay.Outward(each), .. HedgeWay.Onward(each)], 500);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        GameLoop.RunFor(4);
        var brought = Saved;
        Assert.True(brought is (true, >= 1, > 30, > 60), $"{brought}");
        Press(KeyCode.Enter);
        AwaitMap();
        Press(KeyCode.Backspace);
        Arrive(Title);
        Quit();
        Boot();
        Assert.Equal(brought, Saved);
    }
}
