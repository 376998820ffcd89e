public class DelayTests : GameTest
{
    readonly List<string> done = new();
    readonly SceneObject managers;

    public DelayTests()
    {
        managers = new SceneObject("managers");
        managers.Add<DelayableManager>();
        managers.Add<TavikTimerManager>();
    }

    string Done { get { var all = string.Join(' ', done); done.Clear(); return all; } }

    [Fact]
    public void Calls_run_at_the_end_of_the_frame_in_which_they_are_due()
    {
        TavikUtility.RunAfterOneFrame(() => done.Add("now"));
        TavikUtility.RunNextFrame(() => done.Add("next"));
        TavikUtility.RunAfter(() => done.Add("later"), 0.04f);
        Assert.False(TavikUtility.RunAfter(null, 1).IsPending);
        GameLoop.RunFrames(1);
        Assert.Equal("now", Done);
        GameLoop.RunFrames(1);
        Assert.Equal("next", Done);
        GameLoop.RunFrames(1);
        Assert.Equal("later", Done);
    }

    [Fact]
    public void Only_unscaled_calls_run_while_time_is_stopped()
    {
        Clock.Scale = 0;
        TavikUtility.RunAfter(() => done.Add("scaled"), 0.01f);
        TavikUtility.RunAfter(() => done.Add("unscaled"), 0.01f, unscaled: true);
        GameLoop.RunFrames(5);
        Assert.Equal("unscaled", Done);
    }

    [Fact]
    public void A_call_may_cancel_itself_and_others_and_schedule_more()
    {
        DelayableManager.DelayableData own = default, before = default, after = default;
        before = TavikUtility.RunAfter(() => done.Add("before"), 5);
        own = TavikUtility.RunAfter(() =>
        {
            done.Add("own");
            TavikUtility.CancelRunAfter(own);
            TavikUtility.CancelRunAfter(before);
            TavikUtility.CancelRunAfter(after);
            TavikUtility.CancelRunAfter(after);
            for (int i = 0; i < 25; i++) TavikUtility.RunAfterOneFrame(() => done.Add("more"));
        }, 0);
        TavikUtility.RunAfterOneFrame(() => done.Add("neighbour"));
        after = TavikUtility.RunAfter(() => done.Add("after"), 0);
        GameLoop.RunFrames(1);
        Assert.Equal("own neighbour" + string.Concat(Enumerable.Repeat(" more", 25)), Done);
        GameLoop.RunFor(6);
        Assert.Equal("", Done);
    }

    [Fact]
    public void An_old_handle_cancels_no_other_call()
    {
        var old = TavikUtility.RunAfter(() => { }, 0);
        GameLoop.RunFrames(1);
        for (int i = 0; i < DelayableManager.BASE_POOL_SIZE; i++) TavikUtility.RunAfterOneFrame(() => done.Add("stranger"));
        TavikUtility.CancelRunAfter(old);
        GameLoop.RunFrames(1);
        Assert.Equal(DelayableManager.BASE_POOL_SIZE, done.Count);
    }

    [Fact]
    public void A_step_that_throws_ends_and_the_others_run()
    {
        new SceneObject("Steps").Add<FixedUpdateRoutine>();
        FixedUpdateRoutine.AddRoutine(new((_, _) => throw new Exception("oops"), null));
        FixedUpdateRoutine.AddRoutine(new((_, _) => done.Add("step"), null));
        GameLoop.RunFrames(2);
        Assert.Equal("step step", Done);
        Assert.Contains("oops", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void A_call_that_throws_is_logged_and_the_others_run()
    {
        TavikUtility.RunAfterOneFrame(() => throw new Exception("oops"));
        TavikUtility.RunAfterOneFrame(() => done.Add("next"));
        GameLoop.RunFrames(1);
        Assert.Equal("next", Done);
        Assert.Equal("Error end of Deleyable : oops", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void Waits_for_a_condition_and_for_a_routine()
    {
        var host = managers.Add<EnableDisableDelegates>();
        bool open = false;
        var door = TavikUtility.RunWhenTrue(host, () => done.Add("open"), () => open, 0.04f);
        TavikUtility.RunAfterCoroutine(host, () => done.Add("through"), door);
        TavikUtility.RunWhenTrue(host, () => done.Add("at once"), () => true);
        Assert.Equal("at once", Done);
        GameLoop.RunFrames(5);
        Assert.Equal("", Done);
        open = true;
        GameLoop.RunFrames(1);
        Assert.Equal("open through", Done);
    }

    [Fact]
    public void Timers_count_while_their_component_is_on()
    {
        var owner = new SceneObject().Add<EnableDisableDelegates>();
        var timer = TavikTimer.Init(owner, 0.1f, immediateStart: true);
        GameLoop.RunFrames(2);
        Assert.Equal(0.06f, timer.GetRemainingTime(), 5);
        Assert.False(timer.IsElapsed());
        GameLoop.RunFrames(5);
        Assert.True(timer.IsElapsed());
        Assert.Equal(0, timer.GetRemainingTime());
        Assert.Equal(0.14f, timer.GetElapsedTime(), 5);

        owner.Enabled = false;
        GameLoop.RunFrames(1);
        owner.Enabled = true;
        timer.StartTimer();
        Assert.False(timer.IsTimerStarted());                   // disabling the owner dropped the timer, and `StartTimer` alone doesn't bring it back
        TavikTimer.Init(owner, 1, true, timer);
        Assert.True(timer.IsTimerStarted());
        Assert.ThrowsAny<Exception>(() => new TavikTimer().StartTimer());
        Assert.ThrowsAny<Exception>(() => timer.SetTotaltime(-1));
        Assert.Equal(1, timer.GetTotaltime());
    }
}
