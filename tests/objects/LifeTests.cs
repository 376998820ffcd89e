public class LifeTests : GameTest
{
    [Fact]
    public void HooksRunInTheirOrder()
    {
        var diary = new SceneObject().Add<Diary>();
        GameLoop.RunFrames(2);
        EngineObject.Destroy(diary.Object);
        Assert.True(diary != null);
        GameLoop.RunFrames(1);
        Assert.True(diary == null);
        Assert.Equal("wake on start step frame late step frame late step frame late off gone", diary.Told);
    }

    [Fact]
    public void AWholeHierarchyWakesBeforeItIsEnabled()
    {
        var a = Diary.Sleeping("a.");
        var b = new SceneObject("b", a.Transform).Add<Diary>();
        (b.label, b.heard) = ("b.", a.heard);
        a.Object.Active = true;
        Assert.Equal("a.wake b.wake a.on b.on", a.Told);
    }

    [Fact]
    public void AnObjectSwitchedOffInItsWakeHookIsNeitherEnabledNorStarted()
    {
        var diary = Diary.Sleeping();
        diary.acts["wake"] = () =>
        {
            diary.Object.Active = false;
            diary.heard.Add("finished");
        };
        diary.Object.Active = true;
        GameLoop.RunFrames(2);
        Assert.Equal("wake finished", diary.Told);
    }

    [Fact]
    public void AnObjectSwitchedOnAgainWhileBeingSwitchedOffStaysOn()
    {
        var first = Diary.Sleeping("1.");
        var second = first.Object.Add<Diary>();
        (second.label, second.heard) = ("2.", first.heard);
        first.Object.Active = true;
        first.heard.Clear();
        first.acts["off"] = () => first.Object.Active = true;
        first.Object.Active = false;
        Assert.True(first.Object.ActiveInHierarchy);
        Assert.Equal("1.off 1.on", first.Told);
    }

    [Fact]
    public void ADyingObjectCannotBeSwitchedOnAgain()
    {
        var diary = Diary.Sleeping();
        SceneObject child = null;
        diary.acts["off"] = () => diary.Object.Active = true;
        diary.acts["gone"] = () => child = new SceneObject("late child", diary.Transform);
        diary.Object.Active = true;
        EngineObject.DestroyNow(diary.Object);
        Assert.Equal("wake on off gone", diary.Told);
        Assert.True(child == null, "what the last hook makes below goes too");
    }

    [Fact]
    public void ADisabledComponentStartsWhenItIsFirstSwitchedOn()
    {
        var diary = Diary.Sleeping();
        diary.Enabled = false;
        diary.Object.Active = true;
        GameLoop.RunFrames(2);
        Assert.Equal("wake", diary.Told);
        diary.Enabled = true;
        GameLoop.RunFrames(1);
        Assert.Equal("wake on start step frame late", diary.Told);
    }

    [Fact]
    public void AComponentAddedDuringAPhaseJoinsAtTheNext()
    {
        var heard = new List<string>();
        var maker = new SceneObject().Add<Diary>();
        maker.acts["frame"] = () =>
        {
            maker.acts.Clear();
            new SceneObject().Add<FrameCounter>().heard = heard;
        };
        GameLoop.RunFrames(1);
        Assert.Equal("late", string.Join(' ', heard));
    }

    class FrameCounter : Behaviour
    {
        public List<string> heard;
        public override void OnFrame() => heard.Add("frame");
        public override void OnLateFrame() => heard.Add("late");
    }

    [Fact]
    public void AnExceptionEndsOnlyItsOwnHook()
    {
        var bad = new SceneObject().Add<Diary>();
        var good = new SceneObject().Add<Diary>();
        bad.acts["frame"] = () => throw new InvalidOperationException("broken lamp");
        GameLoop.RunFrames(1);
        Assert.Equal("wake on start step frame late", bad.Told);
        Assert.Equal(bad.Told, good.Told);
        Assert.Contains("broken lamp", Assert.Single(Errors));
        Errors.Clear();
    }

    class Early : Diary;

    [Fact]
    public void ComponentsRunInTheirTypesPlaceThenByAge()
    {
        PhaseOrder.Set<Early>(Hooks.Frame, -1);
        var a = new SceneObject().Add<Diary>();
        var b = new SceneObject().Add<Diary>();
        var early = new SceneObject().Add<Early>();
        (a.label, b.label, early.label) = ("a.", "b.", "early.");
        a.heard = b.heard = early.heard;
        GameLoop.RunFrames(1);
        Assert.Equal("early.frame a.frame b.frame", string.Join(' ', a.heard.Where(each => each.EndsWith("frame"))));
    }
}
