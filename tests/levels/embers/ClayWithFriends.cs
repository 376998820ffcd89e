/// Hot Clay in the real game, for four: one fans, and the others climb.
public class ClayWithFriends : FlowTest
{
    [Fact]
    public void Four_get_from_the_doorstep_through_the_slide()
    {
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        Boot();
        foreach (var bot in team) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Clay")[0]);
        Arrive("Clay");
        AwaitHeroes();
        GameLoop.RunFor(1);
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        Bot.Play(team, bot => [Bot.Hold(Thumbs.Buttons.None, 25 * bot.Player), .. ClayWay.Everywhere(bot)], 420);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone("Clay"));
    }
}
