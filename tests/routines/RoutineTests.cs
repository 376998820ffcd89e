public class RoutineTests : GameTest
{
    class Host : Behaviour;

    readonly Host host;
    readonly List<string> said = new();

    public RoutineTests() => host = new SceneObject().Add<Host>();      // not set where `host` is declared, because that would run before the engine is reset

    string Said => string.Join(' ', said);

    IEnumerator<Wait> Say(string before, Wait wait, string after)
    {
        said.Add(before);
        yield return wait;
        said.Add(after);
    }

    [Fact]
    public void TheFirstStepsRunInsideTheCallEvenWhenNested()
    {
        IEnumerator<Wait> Outer()
        {
            yield return Wait.For(Say("a", Wait.NextFrame, "b"));
            said.Add("c");
        }
        host.Run(Outer());
        Assert.Equal("a", Said);
        GameLoop.RunFrames(1);
        Assert.Equal("a b c", Said);
    }

    public static TheoryData<string, Wait, int> Waits => new()
    {
        { "one frame", Wait.NextFrame, 1 },
        { "scaled time", Wait.Seconds(0.1f), 5 },
        { "no time", Wait.Seconds(0), 1 },
        { "real time", Wait.RealSeconds(0.1f), 5 },
        { "a step", Wait.NextStep, 1 },
        { "the end of a frame", Wait.EndOfFrame, 1 },
    };

    [Theory, MemberData(nameof(Waits))]
    public void EachWaitEndsInItsFrame(string _, Wait wait, int frames)
    {
        host.Run(Say("begun", wait, "ended"));
        GameLoop.RunFrames(frames - 1);
        Assert.Equal("begun", Said);
        GameLoop.RunFrames(1);
        Assert.Equal("begun ended", Said);
    }

    [Fact]
    public void ScaledWaitsStandStillInAPauseAndRealOnesGoOn()
    {
        Clock.Scale = 0;
        host.Run(Say("", Wait.Seconds(0.1f), "scaled"));
        host.Run(Say("", Wait.RealSeconds(0.1f), "real"));
        host.Run(Say("", Wait.NextStep, "step"));
        GameLoop.RunFrames(20);
        Assert.Equal("real", Said.Trim());
    }

    [Fact]
    public void ARoutineThatWaitsForAnotherGoesOnOnlyIfThatOneFinishes()
    {
        IEnumerator<Wait> At(Routine other, string word)
        {
            yield return Wait.For(other);
            said.Add(word);
        }
        IEnumerator<Wait> Nothing() { yield break; }

        host.Run(At(host.Run(Nothing()), "ended-before"));
        Assert.Equal("ended-before", Said);
        var other = host.Run(Say("-", Wait.NextFrame, "end"));
        host.Run(At(other, "after"));
        var stopped = host.Run(Say("-", Wait.NextFrame, "never"));
        host.Run(At(stopped, "never"));
        stopped.Stop();
        host.Run(At(stopped, "never"));
        GameLoop.RunFrames(200);
        Assert.Equal("ended-before - - end after", Said);
        Assert.False(other.IsRunning);
        Assert.True(other.IsSet);
    }

    [Fact]
    public void ARoutineEndsWhenItsObjectIsDeactivatedNotItsHost()
    {
        host.Run(Say("1", Wait.NextFrame, "2"));
        host.Enabled = false;
        GameLoop.RunFrames(1);
        Assert.Equal("1 2", Said);
        var routine = host.Run(Say("3", Wait.NextFrame, "never"));
        host.Object.Active = false;
        Assert.False(routine.IsRunning);
        Assert.False(host.Run(Say("never", Wait.NextFrame, "never")).IsRunning);
        host.Object.Active = true;
        GameLoop.RunFrames(2);
        Assert.Equal("1 2 3", Said);
    }

    [Fact]
    public void ARoutineThatStopsAllRunsOnToItsNextWait()
    {
        IEnumerator<Wait> Quitter()
        {
            yield return Wait.NextFrame;
            host.StopRoutines();
            said.Add("last words");
            yield return Wait.NextFrame;
            said.Add("never");
        }
        host.Run(Quitter());
        host.Run(Say("-", Wait.Seconds(1), "never"));
        GameLoop.RunFrames(100);
        Assert.Equal("- last words", Said);
    }

    [Fact]
    public void AWaitOfOneFrameBegunInAPhysicsStepEndsInTheNextFrame()
    {
        var diary = new SceneObject().Add<Diary>();
        int begun = 0, ended = 0;
        IEnumerator<Wait> Count()
        {
            begun = Clock.Frame;
            yield return Wait.NextFrame;
            ended = Clock.Frame;
        }
        diary.acts["step"] = () =>
        {
            diary.acts.Clear();
            diary.Run(Count());
        };
        GameLoop.RunFrames(3);
        Assert.Equal(begun + 1, ended);
    }

    [Fact]
    public void AnExceptionEndsOnlyItsOwnRoutine()
    {
        IEnumerator<Wait> Bad()
        {
            yield return Wait.NextFrame;
            throw new InvalidOperationException("lost the thread");
        }
        var bad = host.Run(Bad());
        host.Run(Say("-", Wait.NextFrame, "fine"));
        GameLoop.RunFrames(1);
        Assert.False(bad.IsRunning);
        Assert.Equal("- fine", Said);
        Assert.Single(Errors);
        Errors.Clear();
    }

    class Bell : Behaviour
    {
        public int rung;
        public void Ring() => rung++;
    }

    [Fact]
    public void CallsByNameReachInactiveObjectsAndCanBeCancelled()
    {
        var bell = new SceneObject().Add<Bell>();
        bell.CallLater("Ring", 0.1f);
        bell.CallLater("Ring", 0.06f);
        bell.Object.Active = false;
        GameLoop.RunFrames(4);
        Assert.Equal(1, bell.rung);
        Assert.True(bell.IsCallWaiting("Ring"));
        bell.CancelCalls();
        GameLoop.RunFrames(4);
        Assert.Equal(1, bell.rung);
        bell.CallLater("Ring", 0, repeatEvery: 0.04f);
        GameLoop.RunFrames(5);
        Assert.Equal(4, bell.rung);
        EngineObject.DestroyNow(bell);
        GameLoop.RunFrames(5);
        Assert.Equal(4, bell.rung);
    }
}
