/// The wet panes in the real game, for four: all are carried, and all get out.
public class PanesWithFriends : FlowTest
{
    [Fact]
    public void Four_get_from_the_fan_through_the_roof_door()
    {
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        Boot();
        foreach (var bot in team) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Panes")[0]);
        Arrive("Panes");
        AwaitHeroes();
        GameLoop.RunFor(1);
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        Bot.Play(team, bot => [Bot.Hold(Thumbs.Buttons.None, 25 * bot.Player), .. PanesWay.Upward(bot), .. PanesWay.Onward(bot)], 300);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone("Panes"));
    }
}
