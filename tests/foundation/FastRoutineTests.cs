public class FastRoutineTests : GameTest
{
    class Host : Behaviour;

    readonly Host host;
    readonly List<string> said = new();

    public FastRoutineTests() => host = new SceneObject().Add<Host>();

    IEnumerator<Wait> Say(string word)
    {
        said.Add(word);
        yield break;
    }

    IEnumerator<Wait> Nested()
    {
        yield return Wait.For(Say("a"));
        yield return Wait.For(Say("b"));
        yield return RedeemableWait.Instance;
        yield return Wait.For(Say("c"));
        yield return NonRedeemableWait.Instance;
        said.Add("d");
    }

    [Fact]
    public void Nested_routines_and_skippable_waits_cost_no_frame()
    {
        TavikMonoBehaviour.StartCoroutineFast(host, Nested());
        Assert.Equal(["a", "b", "c"], said);
        GameLoop.RunFrames(1);
        Assert.Equal("d", said[^1]);
        said.Clear();
        TavikMonoBehaviour.ExecuteCoroutineFast(host, Nested());
        Assert.Equal(["a", "b", "c", "d"], said);
    }

    int steps;

    IEnumerator<Wait> Work(int count)
    {
        for (; steps < count; steps++) yield return Wait.FrameUnlessRunAtOnce;
    }

    [Fact]
    public void A_budget_spreads_work_over_frames()
    {
        var routine = TavikMonoBehaviour.StartCoroutineFast(host, Work(10), 3);
        Assert.Equal(3, steps);                         // the routine is at its fourth wait, and `steps` only rises after a wait
        GameLoop.RunFrames(1);
        Assert.Equal(7, steps);
        GameLoop.RunFrames(1);
        Assert.False(routine.IsRunning);

        steps = 0;
        Clock.Scale = 0;
        TavikMonoBehaviour.StartCoroutineFast(host, Work(int.MaxValue), 0.005f);
        int first = steps;
        GameLoop.RunFrames(1);
        Assert.InRange(steps, first + 1, first * 3);
    }

    [Fact]
    public void A_started_routine_inside_is_an_error()
    {
        IEnumerator<Wait> Bad() { yield return Wait.For(host.Run(Say("x"))); }
        TavikMonoBehaviour.StartCoroutineFast(host, Bad());
        Assert.Contains("RunCoroutineWithoutYields can not be used", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void Calls_back_in_each_step_until_the_ratio_is_full()
    {
        host.Object.Add<FixedUpdateRoutine>();
        FixedUpdateRoutine.AddRoutine(new((ratio, name) => { ratio.value += 0.5f; said.Add((string)name); }, "x"));
        FixedUpdateRoutine.AddRoutine(new(null, null));
        GameLoop.RunFrames(5);
        Assert.Equal(["x", "x"], said);
    }
}
