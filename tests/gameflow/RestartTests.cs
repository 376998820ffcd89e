/// The game's own managers over several levels.
public class RestartTests : FlowTest
{
    [Fact]
    public void A_level_that_appears_has_nothing_left_to_read()
    {
        Boot();
        CustomSceneManager.StartLoadingScene("Orchard", true);
        DebugParameters.LogAssetBundle = true;
        var late = new List<string>();
        Log.Handler = (_, format, arguments, _) =>
        {
            string told = arguments.Length > 0 ? string.Format(format, arguments) : format;
            if (told.Contains("Hot ") && !told.Contains("of Skin")) late.Add(told);        // skins may come later: they are read together with the heroes
        };
        Arrive("Orchard");
        Assert.Empty(late);
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0));
        Assert.All(LoadedSkins.allData.Keys, static skin => Assert.StartsWith("Normal_", skin));       // skins that nobody wears haven't been read
    }

    [Fact]
    public void The_colours_of_a_beast_that_comes_later_are_read_with_the_level()
    {
        Boot();
        CustomSceneManager.StartLoadingScene("Kiln", true);
        Arrive("Kiln");
        Assert.Equal(4, LoadedSkins.allData.Keys.Count(static skin => skin.Contains("_potman_")));
    }

    [Fact]
    public void A_restart_clears_everything_away_and_leads_to_the_title()
    {
        Boot();
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive("Clearing");
        var old = GlobalGameplayManager.singleton;
        Assert.Equal("Clearing", old.adventureBehavior.CurrentLevelDescriptor.levelName);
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

    // After the Digger's defeat, all heroes are asked for a press, and have all the time they want. But they may also leave.
    [Fact]
    public void A_button_that_all_heroes_were_asked_to_press_stays_in_its_level()
    {
        BootToFirstPress();
        Visit("DigBoss");
        AwaitHeroes();
        Scenes.FindObject("Under the bed").Get<Activable>().Activate();
        GameLoop.RunFor(0.5);
        var prompt = PlayerUI.Current.Get<InputNeededFromEveryOne>();
        Assert.True(prompt.started && prompt.iconGameObject.Active);
        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);
        Assert.False(prompt.started || prompt.iconGameObject.Active);
    }
}
