/// The level of lights on threads in the real game, for four: they hang on one hook and ride in one pod.
public class LightsWithFriends : FlowTest
{
    [Fact]
    public void Four_get_from_the_cloakroom_through_the_door()
    {
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        Boot();
        foreach (var bot in team) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Lights")[0]);
        Arrive("Lights");
        AwaitHeroes();
        GameLoop.RunFor(1);
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        Bot.Play(team, bot => [Bot.Hold(Thumbs.Buttons.None, 25 * bot.Player), .. LightsWay.Upward(bot), .. LightsWay.Onward(bot)], 320);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone("Lights"));
    }
}
