/// The third level in the real game, for four: all weigh, and all get out.
public class BoughWithFriends : FlowTest
{
    [Fact]
    public void Four_get_from_the_root_through_the_hole()
    {
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        Boot();
        foreach (var bot in team) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Bough")[0]);
        Arrive("Bough");
        AwaitHeroes();
        GameLoop.RunFor(1);
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        Bot.Play(team, bot => [Bot.Hold(Thumbs.Buttons.None, 25 * bot.Player), .. BoughWay.Outward(bot), .. BoughWay.Onward(bot)], 300);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone("Bough"));
    }
}
