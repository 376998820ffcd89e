/// Players who restart a level at one of its lanterns, and look around before they move.
public class BackAtLanterns : FlowTest
{
    [Theory, InlineData("Bench-1", 2, true), InlineData("Bench-1", 3, false)]
    public void No_foe_attacks_from_behind_and_an_arrow_shows_a_way_to_the_left(string level, int lantern, bool leadsLeft)
    {
        Boot();
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(level)[lantern]);
        Arrive(level);
        AwaitHeroes();
        GameLoop.RunFor(3);
        var arrow = PlayerUI.Current.continueArrow;
        Assert.Equal(leadsLeft, arrow.Object.Active && arrow.leftArrow.Active);
        GameLoop.RunFor(13);
        var hero = PlayerNetSpawner.SpawnedPlayers[0];
        Assert.Equal(hero.HealthManager.maxLife, hero.HealthManager.CurrentLife);
    }

    /// He starts at the third lantern, goes back to the second, and comes to the third again.
    [Fact]
    public void Whoever_fetched_something_from_further_back_continues_from_the_farther_lantern()
    {
        Boot();
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Bough")[3]);
        Arrive("Bough");
        AwaitHeroes();
        foreach (var place in new Vector2[] { new(634, 21), new(766, 41) }) Bot.SetDown(place);
        Assert.Equal(3, SaveManager.GetSavedData().savedGameValues.checkPointID);
    }

    /// The old level still runs behind the fade.
    [Fact]
    public void Whoever_goes_back_to_the_start_while_running_into_a_lantern_begins_there()
    {
        Boot();
        var lanterns = GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Bough");
        LevelLaunch.Start(lanterns[3]);
        Arrive("Bough");
        AwaitHeroes();
        Bot.SetDown(new(758, 41));
        LevelLaunch.Start(lanterns[0]);
        HoldDown(KeyCode.D, 1);
        Assert.Equal(0, SaveManager.GetSavedData().savedGameValues.checkPointID);
    }

    /// He starts before the second act, but first lights the lantern that he had left dark. So he plays the first act again.
    [Fact]
    public void An_act_that_was_played_again_counts_again()
    {
        Boot();
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("MFBoss")[3]);
        Arrive("MFBoss");
        AwaitHeroes();
        AdventureBehavior.singleton.GetInstance().AddCheckpointBonus(1000);
        Scenes.FindAll<CheckPoint>().First(static each => each.id == 2).OnInputDone(PlayerNetSpawner.SpawnedPlayers[0]);
        Assert.Equal(2, SaveManager.GetSavedData().savedGameValues.checkPointID);
        var fight = Scenes.FindFirst<BossFight>();
        Bot.SetDown(new(330, 40));
        Assert.True(GameLoop.RunUntil(() => fight.CurrentStep == 0, 60));
        fight.EnterNextStep();
        Assert.Equal(3, SaveManager.GetSavedData().savedGameValues.checkPointID);
    }

    [Fact]
    public void The_arrow_turns_after_a_fall_to_the_storey_below()
    {
        Boot();
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Supper")[2]);
        Arrive("Supper");
        AwaitHeroes();
        GameLoop.RunFor(3);
        var arrow = PlayerUI.Current.continueArrow;
        Assert.True(arrow.Object.Active && arrow.leftArrow.Active);
        Bot.SetDown(new(420, 1));
        GameLoop.RunFor(2);
        Assert.True(arrow.Object.Active && arrow.rightArrow.Active);
    }

    [Fact]
    public void No_arrow_leads_away_from_an_unsolved_riddle()
    {
        Boot();
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered("Bough")[1]);
        Arrive("Bough");
        AwaitHeroes();
        Bot.SetDown(new(634, 21));          // the lantern before the bud gate
        GameLoop.RunFor(1);
        var arrow = PlayerUI.Current.continueArrow;
        foreach (var place in new Vector2[] { new(530, -15), new(482, 21) })        // under and beside the bough whose riddle opens the gate
        {
            Bot.SetDown(place);
            GameLoop.RunFor(3);
            Assert.False(arrow.Object.Active);
        }
        foreach (var riddle in Scenes.FindAll<RiddleZone>()) riddle.Object.Active = false;
        GameLoop.RunFor(2);
        Assert.True(arrow.Object.Active && arrow.rightArrow.Active);
    }
}
