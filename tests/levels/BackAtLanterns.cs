/// Players who begin at one of a level's lanterns: what waits for them there, and where they begin the next time.
public class BackAtLanterns : FlowTest
{
    static List<Destination> LanternsOf(string level) => GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(level);

    void StartAt(string level, int lantern)
    {
        Boot();
        LevelLaunch.Start(LanternsOf(level)[lantern]);
        Arrive(level);
        AwaitHeroes();
    }

    [Theory, InlineData("Bench-1", 2, true), InlineData("Bench-1", 3, false)]
    public void No_foe_attacks_from_behind_and_an_arrow_shows_a_way_to_the_left(string level, int lantern, bool leadsLeft)
    {
        StartAt(level, lantern);
        GameLoop.RunFor(3);
        var arrow = PlayerUI.Current.continueArrow;
        Assert.Equal(leadsLeft, arrow.Object.Active && arrow.leftArrow.Active);
        GameLoop.RunFor(13);
        var hero = PlayerNetSpawner.SpawnedPlayers[0];
        Assert.Equal(hero.HealthManager.maxLife, hero.HealthManager.CurrentLife);
    }

    [Fact]
    public void A_lantern_saves_again_after_a_detour_to_an_earlier_one()
    {
        StartAt("Bough", 3);
        foreach (var lantern in new Vector2[] { new(634, 21), new(766, 41) }) Bot.SetDown(lantern);          // the second one, then the third again
        Assert.Equal(3, SaveManager.GetSavedData().savedGameValues.checkPointID);
    }

    /// The old level still runs behind the fade.
    [Fact]
    public void A_lantern_does_not_save_while_players_leave_for_the_start_of_the_level()
    {
        StartAt("Bough", 3);
        Bot.SetDown(new(758, 41));
        LevelLaunch.Start(LanternsOf("Bough")[0]);
        HoldDown(KeyCode.D, 1);
        Assert.Equal(0, SaveManager.GetSavedData().savedGameValues.checkPointID);
    }

    /// The hero begins at the lantern of the second act. But he lights an earlier one that was still dark, and has to play the first act again.
    [Fact]
    public void The_lantern_of_the_second_act_saves_again_after_another_first_act()
    {
        StartAt("MFBoss", 3);
        AdventureBehavior.singleton.GetInstance().AddCheckpointBonus(1000);           // oil
        Scenes.FindAll<CheckPoint>().First(static each => each.id == 2).OnInputDone(PlayerNetSpawner.SpawnedPlayers[0]);
        Assert.Equal(2, SaveManager.GetSavedData().savedGameValues.checkPointID);
        var fight = Scenes.FindFirst<BossFight>();
        Bot.SetDown(new(330, 40));
        Assert.True(GameLoop.RunUntil(() => fight.CurrentStep == 0, 60));
        fight.EnterNextStep();
        Assert.Equal(3, SaveManager.GetSavedData().savedGameValues.checkPointID);
    }

    /// The room changes only once: what the fight takes away stays away.
    [Fact]
    public void The_Digger_is_awake_for_players_who_begin_at_his_bed()
    {
        Boot();
        LevelLaunch.Start(LanternsOf("DigBoss")[2]);
        Arrive("DigBoss");
        GameLoop.RunFor(0.1);
        var portrait = Scenes.FindObject("Portrait");
        Assert.True(portrait != null && Scenes.FindObject("His bed") == null);
        AwaitHeroes();
        GameLoop.RunFor(8);                 // until the fight has begun
        portrait.Active = false;
        GameLoop.RunFor(1);
        Assert.False(portrait.Active);
    }

    [Fact]
    public void The_arrow_turns_after_a_fall_to_the_storey_below()
    {
        StartAt("Supper", 2);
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
        StartAt("Bough", 1);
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
