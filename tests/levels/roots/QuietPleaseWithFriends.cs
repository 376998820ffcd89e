/// Past the Old Digger in the real game, for four: all are small together, and big again together.
public class QuietPleaseWithFriends : FlowTest
{
    [Fact]
    public void Four_get_from_the_doorstep_through_the_cupboard()
    {
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        Boot();
        foreach (var bot in team) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("DigBoss")[0]);
        Arrive("DigBoss");
        AwaitHeroes();
        GameLoop.RunFor(1);
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        Bot.Play(team, bot => [Bot.Hold(Thumbs.Buttons.None, 25 * bot.Player), .. DiggerWay.Inward(bot), .. DiggerWay.OverHim(bot), .. DiggerWay.Onward(bot)], 320);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone("DigBoss"));
    }
}
