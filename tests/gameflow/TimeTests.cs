/// How fast the world runs, and who may stop it.
public class TimeTests : HeroTest
{
    public TimeTests()
    {
        Floor(-300, 300);
        Wait(0.3f);
        PlayerNetSpawner.PutInPlay(hero);
    }

    /// The real seconds until something is over.
    static float TimeUntil(Func<bool> isOver)
    {
        float begun = Clock.UnscaledNow;
        Assert.True(GameLoop.RunUntil(isOver));
        return Clock.UnscaledNow - begun;
    }

    [Fact]
    public void Slow_motion_lasts_by_its_own_clock()
    {
        TimeManager.SlowMotion(0.5f, 1);
        Assert.Equal(2, TimeUntil(() => Clock.Scale == 1), 0.05f);
    }

    [Fact]
    public void A_new_slow_motion_starts_from_the_current_speed()
    {
        TimeManager.SlowMotionWithFade(1, 0, 5, 1);
        GameLoop.RunFor(0.5);
        Assert.Equal(0.5f, Clock.Scale, 0.05f);
        TimeManager.SlowMotionWithFade(1, 0.1f, 0.2f, 0.5f);
        Assert.Equal(0.5f, Clock.Scale, 0.05f);
        Assert.Equal(1.7f, TimeUntil(() => Clock.Scale == 1), 0.1f);
    }

    [Fact]
    public void A_slow_motion_without_end_waits_to_be_faded_out()
    {
        TimeManager.FadeOutSlowMotion(1, 0);
        GameLoop.RunFor(0.5);
        Assert.Equal(1, Clock.Scale);
        TimeManager.FadeInSlowMotion(0, 0.2f);
        GameLoop.RunFor(3);
        Assert.Equal(0.2f, Clock.Scale);
        TimeManager.FadeOutSlowMotion(1, 0);
        Assert.Equal(1, TimeUntil(() => Clock.Scale == 1), 0.1f);
    }

    [Fact]
    public void Levels_cutscenes_and_attacks_keep_their_own_time()
    {
        TimeManager.SetTimeScaleFromLevelDesign(0.3f);
        GameLoop.RunFrames(3);
        Assert.Equal(0.3f, Clock.Scale);
        TimeManager.ResetTimeScale();
        Assert.Equal(1, Clock.Scale);

        CinematicManager.isInCinematic = CinematicManager.singleton.isHoldingSkipCineButton = true;
        GameLoop.RunFrames(3);
        Assert.Equal(4, Clock.Scale);
        CinematicManager.isInCinematic = false;
        GameLoop.RunFrames(1);
        Assert.Equal(1, Clock.Scale);

        hero.stateMachine.ActiveTags[StateNames.Attack] = true;
        TimeManager.SetTimeScale(0.4f);
        GameLoop.RunFrames(3);
        Assert.Equal(0.4f, Clock.Scale);
        hero.stateMachine.ActiveTags[StateNames.Attack] = false;
        GameLoop.RunFrames(1);
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void The_speed_button_cycles_through_its_speeds()
    {
        int presses = 0;
        do TimeManager.ChangeNormalTimeScale();
        while (++presses < 100 && TimeManager.normalTimeScale != 1);
        Assert.InRange(presses, 30, 31);
        TimeManager.normalTimeScale = 2.25f;
        GameLoop.RunFrames(1);
        PauseManager.PauseGame();
        PauseManager.ResumeGame(true);
        Assert.Equal(2, Clock.Scale);
        GameLoop.RunFrames(1);
        Assert.Equal(2.25f, Clock.Scale);
    }

    [Fact]
    public void Two_groups_take_turns_thirty_times_a_second()
    {
        var order = new List<bool>();
        for (int i = 0; i < 120; i++)
        {
            GameLoop.RunFrame(1 / 120.0);
            if (TimeManager.singleton.isEvenFrame) order.Add(true);
            if (TimeManager.singleton.isOddFrame) order.Add(false);
        }
        Assert.InRange(order.Count, 55, 61);
        for (int i = 1; i < order.Count; i++) Assert.NotEqual(order[i - 1], order[i]);
        Assert.Equal(Clock.UnscaledNow, ShaderGlobals.GetFloat("_UnscaledTime"));
    }

    /// A time this far away is stored so coarsely that adding a thirtieth of a second doesn't change it. The game used to hang when it had run for 12 days.
    [Fact]
    public void The_groups_still_take_turns_after_weeks()
    {
        TimeManager.singleton.lastEvenFrame = TimeManager.singleton.lastOddFrame = -2e6f;
        GameLoop.RunFor(1);
        int turns = 0;
        for (int i = 0; i < 60; i++)
        {
            GameLoop.RunFrame(1 / 60.0);
            if (TimeManager.singleton.isEvenFrame) turns++;
        }
        Assert.InRange(turns, 28, 32);
    }

    [Fact]
    public void A_pause_stops_time_and_ends_slow_motion()
    {
        TimeManager.SlowMotion(0.5f, 10);
        PauseManager.PauseGame();
        PauseManager.PauseGame();
        float now = Clock.Now;
        GameLoop.RunFor(0.5);
        Assert.Equal((now, true), (Clock.Now, PauseManager.IsTimePaused));
        PauseManager.ResumeGame(true);
        Assert.Equal((1, false), (Clock.Scale, PauseManager.IsPaused));
    }

    [Fact]
    public void Heroes_respond_again_a_moment_after_the_pause()
    {
        var cut = Make("Yestin", new(10, 0, 0));
        cut.UpdatePlayerInput(1);
        cut.EnableInputs = false;
        PauseManager.PauseGame();
        Assert.False(hero.EnableInputs);
        Wait(0.3f);
        PauseManager.ResumeGame(true);
        Wait(0.08f);
        Assert.False(hero.EnableInputs);
        Wait(0.05f);
        Assert.Equal((true, false), (hero.EnableInputs, cut.EnableInputs));
    }

    [Fact]
    public void A_load_cant_be_paused()
    {
        ScenesLoader.LoadingInProgress = true;
        PauseManager.PauseGame();
        Assert.False(PauseManager.IsPaused);
    }
}
