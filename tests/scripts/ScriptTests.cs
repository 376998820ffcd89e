using System.Text;

/// Tests scripts with actions that record which of their hooks run. A test can also give a hook something to do.
public class ScriptTests : GameTest
{
    /// Writes its letter when it is entered, the capital when it is left, and if it `looks`, a dot for each frame.
    class Note : ScriptAction
    {
        public string label = "";
        public bool isOneShot, looks;
        public ScriptVariable<int> count = new();

        [NotStored] public StringBuilder told;
        [NotStored] public Action<Note> enters, exits, stops;

        public new void Finish() => base.Finish();
        public new void Run(IEnumerator<Wait> steps) => base.Run(steps);

        public override void OnEnter()
        {
            told?.Append(label);
            enters?.Invoke(this);
            if (isOneShot) Finish();
        }

        public override void OnFrame()
        {
            if (looks) told?.Append('.');
            else base.OnFrame();
        }

        public override void OnExit()
        {
            told?.Append(label.ToUpperInvariant());
            exits?.Invoke(this);
        }

        public override void OnStop() => stops?.Invoke(this);
    }

    readonly StringBuilder told = new();
    readonly ScriptMachine script = new SceneObject("Script") { Active = false }.Add<ScriptMachine>();

    string Told
    {
        get
        {
            string all = told.ToString();
            told.Clear();
            return all;
        }
    }

    /// "ab" makes a state with the actions a and b, which wait. Actions in capitals finish at once.
    Note[] State(string name, string actions, params (string on, string to)[] transitions)
    {
        Note[] notes = [.. actions.Select(each => new Note { label = char.ToLower(each).ToString(), isOneShot = char.IsUpper(each), told = told })];
        script.states.Add(new() { name = name, actions = [.. notes], transitions = transitions.ToDictionary(each => each.on, each => each.to) });
        return notes;
    }

    void Begin()
    {
        script.Object.Active = true;
        script.Start();
    }

    [Fact]
    public void AnEventSentInsideAHookWaitsForTheHooksEnd()
    {
        var first = State("First", "abc", ("Go", "Second"), ("Late", "Third"));
        first[1].enters = note =>
        {
            script.Send("Unanswered");
            script.Send("Go");
            script.Send("Late");
            told.Append('!');
        };
        first[0].exits = _ => script.Send("Late");
        State("Second", "d", ("Back", "First"));
        State("Third", "e");
        Begin();
        Assert.Equal(("ab!ABd", "Second"), (Told, script.StateName));
        script.Send("Back");
        Assert.Equal("Dab!ABd", Told);
    }

    [Fact]
    public void AStateEndsWhenAllItsActionsHaveFinished()
    {
        var first = State("First", "Ab", ("FINISHED", "Second"));
        var second = State("Second", "cD", ("FINISHED", "Third"));
        State("Third", "E", ("FINISHED", "Rest"));
        State("Rest", "");
        Begin();
        first[1].Finish();
        Assert.Equal("abABcd", Told);
        first[1].Finish();                               // too late: that state is over
        Assert.Equal("Second", script.StateName);
        second[0].Finish();
        Assert.Equal(("CDeE", "Rest"), (Told, script.StateName));
    }

    [Theory]
    [InlineData(true, "ab"), InlineData(false, "b")]
    public void AScriptSwitchedOnAgainRestartsOrContinues(bool restarts, string entered)
    {
        script.restartsOnEnable = restarts;
        State("First", "Ab")[1].stops = _ => told.Append('!');
        Begin();
        script.Object.Active = false;
        Assert.Equal("abAB!", Told);
        script.Object.Active = true;
        Assert.Equal(entered, Told);
    }

    [Fact]
    public void AScriptBeginsAfterAllHaveStartedOrWithItsFirstEvent()
    {
        State("First", "a", ("Go", "Second"));
        State("Second", "b");
        script.Object.Active = true;
        Assert.Equal("", Told);
        GameLoop.RunFrame(0.02);
        Assert.Equal("a", Told);

        var other = EngineObject.Copy(script.Object).Get<ScriptMachine>();
        Assert.True(other.Send("Go"));
        GameLoop.RunFrame(0.02);
        Assert.Equal("Second", other.StateName);
    }

    [Fact]
    public void AnActionMaySwitchItsOwnScriptOff()
    {
        script.restartsOnEnable = false;
        State("First", "aBc")[1].enters = _ => script.Object.Active = false;
        Begin();
        Assert.Equal("abAB", Told);
        script.Object.Active = true;
        Assert.Equal("ac", Told);                        // the finished action isn't run again
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void EveryActionThatIsEnteredIsLeftOnce(bool restarts)
    {
        const int states = 4;
        script.restartsOnEnable = restarts;
        var dice = new Random(1);
        var inside = new HashSet<Note>();
        Note[] all = [.. Enumerable.Range(0, states).SelectMany(i => State($"{i}", "abc", [.. Enumerable.Range(0, states).Select(to => ($"{to}", $"{dice.Next(states)}")), ("FINISHED", $"{(i + 1) % states}")]))];
        foreach (var note in all)
        {
            note.enters = each =>
            {
                Assert.True(inside.Add(each));
                Meddle();
            };
            note.exits = each =>
            {
                Assert.True(inside.Remove(each));
                Meddle();
            };
        }
        Begin();
        for (int i = 0; i < 5000; i++)
        {
            Meddle();
            if (i % 3 == 0) GameLoop.RunFrame(0.02);
            var now = script.states.Find(each => each.name == script.StateName);
            Assert.All(inside, each => Assert.True(script.IsRunning && now.actions.Contains(each)));
        }

        void Meddle()
        {
            int choice = dice.Next(20);
            if (choice < 5) script.Send($"{dice.Next(states)}");
            else if (choice < 9) all[dice.Next(all.Length)].Finish();
            else if (choice == 9) script.Enabled = !script.Enabled;
            else if (choice == 10) script.Object.Active = !script.Object.Active;
            else if (choice == 11) script.Restart();
        }
    }

    [Fact]
    public void CirclesWithinAFrameAreStopped()
    {
        State("Here", "A", ("FINISHED", "There"));
        State("There", "B", ("FINISHED", "Here"));
        Begin();
        Assert.False(script.IsRunning);
        Assert.Contains("goes in circles", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void ARoutineThatLeavesItsStateAtOnceEndsWithIt()
    {
        var notes = State("First", "a", ("Again", "First"));
        notes[0].enters = note => note.Run(Ticks());
        Begin();
        notes[0].Run(Restless());
        told.Clear();
        GameLoop.RunFrames(3);
        Assert.Equal("+++", Told);                       // only the routine that began on re-entering the state still runs

        IEnumerator<Wait> Ticks()
        {
            for (; ; told.Append('+')) yield return Wait.NextFrame;
        }

        IEnumerator<Wait> Restless()
        {
            script.Send("Again");
            for (; ; told.Append('-')) yield return Wait.NextFrame;
        }
    }

    [Fact]
    public void OnlyActionsThatAskForFramesGetThem()
    {
        var notes = State("First", "ab");
        notes[0].looks = true;
        Begin();
        GameLoop.RunFrames(3);
        Assert.Equal("ab...", Told);
        notes[0].told = null;
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(100)));
        notes[0].told = told;
        notes[0].Finish();
        GameLoop.RunFrames(3);
        Assert.Equal("", Told);
    }

    [Fact]
    public void CopiesShareNothing()
    {
        var template = SceneObject.Template("Story");
        var original = template.Add<ScriptMachine>();
        var count = original.Variable<int>("count");
        original.states.Add(new() { name = "Only", actions = [new Note { count = count }, new Note { count = count }, new Note { count = 7 }] });
        ScriptMachine one = EngineObject.Copy(template).Get<ScriptMachine>(), other = EngineObject.Copy(template).Get<ScriptMachine>();
        one.Set("count", 3);
        Assert.Equal(((3, 3, 7), (0, 0, 7)), (Counts(one), Counts(other)));
        Assert.Same(other, other.states[0].actions[0].Machine);

        static (int, int, int) Counts(ScriptMachine of) => of.states[0].actions.Cast<Note>().Select(note => note.count.value).ToArray() is [var a, var b, var c] ? (a, b, c) : default;
    }
}
