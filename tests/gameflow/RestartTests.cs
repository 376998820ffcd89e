/// The game's own managers over several levels.
public class RestartTests : FlowTest
{
    [Fact]
    public void A_restart_clears_everything_away_and_leads_to_the_title()
    {
        Boot();
        CustomSceneManager.StartLoadingScene("Meadow", true);
        Arrive("Meadow");
        var old = GlobalGameplayManager.singleton;
        Assert.Equal("Meadow", old.adventureBehavior.CurrentLevelDescriptor.levelName);
        PauseManager.PauseGame();
        TavikUtility.RunAfter(PauseManager.RestartGame, 0, true);
        GameLoop.RunFor(0.5);
        Arrive(Title);
        GameLoop.RunFor(0.5);
        Assert.True(old == null);
        Assert.False(PauseManager.IsPaused);

        CustomSceneManager.StartLoadingScene("Orchard", true);
        Arrive("Orchard");
        Assert.Equal("Orchard", GlobalGameplayManager.singleton.adventureBehavior.CurrentLevelDescriptor.levelName);
    }
}
