/// <summary>
/// Runs frames of chosen length and checks what game code then sees of time: fixed steps, scaled
/// frames and a repeatable wall clock. The last test measures memory use with many running
/// coroutines.
/// </summary>
public class ClockTests : GameTest
{
    [Fact]
    public void TheClockCountsStepsAndFramesInTheirPhases()
    {
        var diary = new SceneObject().Add<Diary>();
        var times = new List<(float now, float delta)>();
        diary.acts["step"] = diary.acts["frame"] = () => times.Add((Clock.Now, Clock.Delta));
        GameLoop.RunFrame(0.05);
        // 0.05 s holds two whole steps of 0.02, which run before the frame; each phase reads its
        // own time and delta.
        Assert.Equal([(0.02f, 0.02f), (0.04f, 0.02f), (0.05f, 0.05f)], times);
    }

    [Fact]
    public void ALongFrameIsCutBeforeScalingAndNoStepIsDropped()
    {
        var diary = new SceneObject().Add<Diary>();
        int steps = 0;
        diary.acts["step"] = () => steps++;
        Clock.Scale = 2;
        GameLoop.RunFrame(3);
        // The 3 s are cut to 0.1, then doubled to 0.2, which makes 10 steps of 0.02. Scaling
        // before the cut would give only 5.
        Assert.Equal(10, steps);
        Assert.Equal(0.2f, Clock.Delta, 5);
        Clock.Scale = 9;
        Assert.Equal(4, Clock.Scale);
    }

    [Fact]
    public void RealTimeRunsOnWithinAFrameAndIsRepeatable()
    {
        GameLoop.RunFrames(1);
        double first = Clock.WallTime, second = Clock.WallTime;
        Assert.True(second > first);
        App.Reset();
        GameLoop.RunFrames(1);
        // The same reading after a reset shows that this time does not come from the computer's
        // clock.
        Assert.Equal(first, Clock.WallTime);
    }

    [Fact]
    public void AFrameAllocatesNothing()
    {
        for (int i = 0; i < 100; i++) new SceneObject().Add<Idler>().Run(Idler.Idle());
        // These frames run first so that one-time allocations, such as starting the coroutines,
        // stay out of the measurement.
        GameLoop.RunFrames(100);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(100)));
    }

    class Idler : Behaviour
    {
        public override void OnFrame() { }
        public override void OnPhysicsStep() { }

        public static IEnumerator<Wait> Idle()
        {
            while (true)
            {
                yield return Wait.Seconds(0.05f);
                yield return Wait.NextStep;
            }
        }
    }
}
