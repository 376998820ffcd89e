/// <summary>
/// Checks the state machine by what its states write down and by the path of active states.
/// `Machine` builds a fixed tree of `Noted` states that share one list of notes; `Start` lets it
/// run for a frame and clears the list, so a test sees only what it causes itself. Hooks on the
/// states let a test request transitions, throw or subscribe in the middle of a transition. The
/// later tests add states through `Holder` components or put bare `State` objects together, to
/// check how the tree itself is changed.
/// </summary>
public class StateMachineTests : GameTest
{
    /// Writes down everything that happens to it.
    class Noted(List<string> notes) : State
    {
        public bool mayExit = true, mayEnter = true;
        /// <summary>
        /// Each hook runs after the base call and the note of its method, so whatever a hook
        /// triggers is noted after the event that triggered it.
        /// </summary>
        public Action onInit, onEnter, onExit, onUpdate;

        /// <summary>
        /// `Listen` binds the subscription to the state. How long it lasts depends on whether this
        /// is called from `Init` or from `Enter`.
        /// </summary>
        public void Hear() => Listen(CustomMessage.PlayerSpawned, _ => notes.Add("heard"));

        /// <summary>
        /// Needs at least one tag, which `AddChild` assigns, so a state must be in the tree before
        /// it writes notes.
        /// </summary>
        string Name => tags[0];
        public override void Init() { notes.Add("init " + Name); onInit?.Invoke(); }
        public override void Enter() { base.Enter(); notes.Add("+" + Name); onEnter?.Invoke(); }
        public override void Exit() { base.Exit(); notes.Add("-" + Name); onExit?.Invoke(); }
        public override void UpdateState() { base.UpdateState(); onUpdate?.Invoke(); }
        /// <summary>
        /// A null parameter isn't noted, so transitions without one show only exits and entries.
        /// </summary>
        public override void GetTransitionParam(object param) { base.GetTransitionParam(param); if (param is not null) notes.Add(Name + " got " + param); }
        /// <summary>
        /// The test can forbid an exit but not force one, since the base class must agree too.
        /// </summary>
        public override bool CanExitState(string nextStateTag) => mayExit && base.CanExitState(nextStateTag);
        public override bool TransitionOverride(string tag) => mayEnter;
        /// <summary>
        /// Sets the answer but doesn't stop the message, which still goes on to the states below.
        /// </summary>
        public override void ReceiveMessage(Enum enumValue, ref bool value) { notes.Add(Name + " heard " + enumValue); value = true; }
    }

    /// The tree of states: root/Base/(Move, Attack/Charge), root/Dead.
    class Machine : StateMachine
    {
        public readonly List<string> notes = new();
        public string first = "Move";

        public override void DoItOnlyOnce()
        {
            base.DoItOnlyOnce();
            // A tree that exists already is left alone. Adding the tags again would put new states
            // in the place of the old ones.
            if (rootState.Childstates.Count > 0) return;
            var main = new Noted(notes);
            // The states are added from the top down and in depth-first order, the order in which
            // `Init` is expected to reach them.
            rootState.AddChild(main, "Base");
            main.AddChild(new Noted(notes), "Move");
            var attack = new Noted(notes);
            main.AddChild(attack, "Attack");
            attack.AddChild(new Noted(notes), "Charge");
            rootState.AddChild(new Noted(notes), "Dead");
        }

        public override void StartStateMachine() => InitStateMachine(first, null);
        public Noted At(string tag) => (Noted)GetState(tag);
        public string Path => string.Join('/', Active());
        /// <summary>
        /// Empties the list as well, so the next call returns only what has happened since.
        /// </summary>
        public string Take() { var all = string.Join(' ', notes); notes.Clear(); return all; }

        IEnumerable<string> Active()
        {
            // Starts below the root, so the root never appears in `Path`, and ends at the lowest
            // active state.
            for (var at = rootState.ActiveChildState; at is not null; at = at.ActiveChildState) yield return at.tags[0];
        }
    }

    static Machine Start(string first = "Move")
    {
        var machine = new SceneObject("machine").Add<Machine>();
        // Must be set before the first frame, because the machine starts during that frame.
        machine.first = first;
        GameLoop.RunFrames(1);
        machine.notes.Clear();
        return machine;
    }

    [Fact]
    public void An_unknown_tag_is_reported_only_on_its_channel()
    {
        var (machine, lines) = (Start(), new List<string>());
        Log.Handler = (_, format, arguments, _) => lines.Add(string.Format(format, arguments));
        // Asked while the channel is off, so "Sing" must leave no line; `Assert.Single` below
        // would otherwise find two.
        machine.TransitionTo("Sing");
        DebugParameters.LogUnknownStateTags = true;
        machine.TransitionTo("Attack");
        machine.TransitionTo("Dance");
        Assert.EndsWith("no state has the tag \"Dance\"", Assert.Single(lines));
    }

    [Fact]
    public void All_states_start_before_the_first_is_entered()
    {
        var machine = new SceneObject("machine").Add<Machine>();
        GameLoop.RunFrames(1);
        // `Init` runs from parent to child for the whole tree, inactive branches included. `Enter`
        // then runs from the lowest state up, so `Move` can't rely on `Base` having been entered.
        Assert.Equal("init Base init Move init Attack init Charge init Dead +Move +Base", machine.Take());
        Assert.True(machine.IsStateActive("Base") && machine.IsStateActive("Move"));
        Assert.False(machine.IsStateActive("Attack") || machine.IsStateActive("Nothing") || machine.IsStateActive(""));
    }

    [Fact]
    public void Goes_to_another_branch_and_back_and_forth()
    {
        var machine = Start("Attack");
        machine.TransitionTo("Dead");
        Assert.Equal("-Attack -Base +Dead", machine.Take());
        Assert.False(machine.IsStateActive("Attack") || machine.IsStateActive("Base"));
        // The previous state is the lowest one that was left, so going back to `Attack` brings
        // `Base` along.
        machine.TransitionToPreviousState();
        Assert.Equal("Base/Attack", machine.Path);
        Assert.Equal("-Dead +Attack +Base", machine.Take());
        // Going back also records where it came from, so a second call returns to `Dead` instead
        // of going further into the past.
        machine.TransitionToPreviousState();
        Assert.Equal("Dead", machine.Path);
    }

    /// <summary>
    /// A new target gets the parameter twice, before anything is exited and again before it is
    /// entered, so `GetTransitionParam` must bear repetition. A state that restarts gets it once.
    /// Parents that are entered on the way, such as `Attack` for "Charge", get it as well.
    /// </summary>
    [Theory]
    [InlineData("Attack", "Base/Attack", "Attack got 7 -Move Attack got 7 +Attack")]            // a sibling
    [InlineData("Move", "Base/Move", "Move got 7 -Move +Move")]                                 // itself
    [InlineData("Base", "Base", "Move got 7 Base got 7 -Move Base got 7 +Base")]                // its parent, which is entered again without an exit
    [InlineData("Charge", "Base/Attack/Charge", "Charge got 7 -Move Charge got 7 Attack got 7 +Charge +Attack")]
    [InlineData("Nothing", "Base/Move", "")]
    public void Finds_the_nearest_state_with_the_tag(string tag, string path, string notes)
    {
        var machine = Start();
        machine.TransitionTo(tag, 7);
        Assert.Equal(path, machine.Path);
        Assert.Equal(notes, machine.Take());
    }

    [Fact]
    public void A_refused_transition_changes_nothing_and_force_overrides_only_exits()
    {
        var machine = Start();
        // Leaving `Move` for `Dead` leaves `Base` too, so a refusal by the parent is enough to
        // stop the transition.
        machine.At("Base").mayExit = false;
        machine.TransitionTo("Dead");
        machine.At("Dead").mayEnter = false;
        // `true` forces the exit, but `Dead` refuses to be entered and nothing may have been
        // exited by then. The empty list below covers both attempts.
        machine.TransitionTo("Dead", null, true);
        Assert.Equal("", machine.Take());
        machine.At("Dead").mayEnter = true;
        machine.TransitionTo("Dead", null, true);
        Assert.Equal("-Move -Base +Dead", machine.Take());
    }

    [Fact]
    public void Going_back_to_a_parent_state_ends_its_children()
    {
        var machine = Start("Attack");
        machine.TransitionTo("Charge");
        // The previous state is `Attack`, the parent of `Charge`. It has to become the lowest
        // active state, not just stay active with `Charge` below it.
        machine.TransitionToPreviousState();
        Assert.Equal("Base/Attack", machine.Path);
        Assert.False(machine.IsStateActive("Charge"));
    }

    [Fact]
    public void A_transition_requested_during_another_follows_it()
    {
        var machine = Start();
        // The request comes while `Base` is being left. It has to wait until `Dead` has been
        // entered, so each transition runs to its end before the next begins.
        machine.At("Base").onExit = () => machine.TransitionTo("Charge");
        machine.TransitionTo("Dead");
        Assert.Equal("-Move -Base +Dead -Dead +Charge +Attack +Base", machine.Take());
        Assert.Equal("Base/Attack/Charge", machine.Path);
    }

    [Fact]
    public void A_transition_requested_while_a_state_restarts_follows_too()
    {
        var machine = Start();
        // A restart exits and enters the same state, and a request made in between must not get
        // lost.
        machine.At("Move").onExit = () => machine.TransitionTo("Dead");
        machine.TransitionTo("Move");
        Assert.Equal("Dead", machine.Path);
        Assert.False(machine.IsStateActive("Move"));
    }

    [Fact]
    public void A_state_that_is_left_on_entering_leaves_no_tag_behind()
    {
        var machine = Start("Dead");
        // `Attack` is entered before its parent, so this request arrives before `Base` has had its
        // turn. Neither may keep its tag active afterwards.
        machine.At("Attack").onEnter = () => machine.TransitionTo("Dead");
        machine.TransitionTo("Attack");
        Assert.Equal("Dead", machine.Path);
        Assert.False(machine.IsStateActive("Base") || machine.IsStateActive("Attack"));
    }

    [Fact]
    public void A_state_passed_through_on_entering_is_not_the_previous_one()
    {
        var machine = Start();
        machine.At("Attack").onEnter = () => machine.TransitionTo("Charge");
        machine.TransitionTo("Attack");
        Assert.Equal("Base/Attack/Charge", machine.Path);
        // `Attack` was left again before its transition had settled, so going back from here
        // should lead to `Move`.
        Assert.Same(machine.At("Move"), machine.previousState);
    }

    /// <summary>
    /// The second case restarts `Move`, which must survive a failing exit just as a move to another
    /// branch does.
    /// </summary>
    [Theory]
    [InlineData("Dead", "Dead")]
    [InlineData("Move", "Base/Move")]
    public void Throwing_hooks_are_logged_and_the_transition_goes_on(string tag, string path)
    {
        var machine = Start();
        machine.At("Move").onExit = () => throw new Exception("oops");
        machine.TransitionTo(tag);
        Assert.Equal(path, machine.Path);
        // The exception's message comes first; the rest of the line isn't checked.
        Assert.StartsWith("Error occured when we try to exit state : oops | ", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void A_state_left_during_its_update_adds_no_time()
    {
        var machine = Start();
        GameLoop.RunFrames(2);
        // `Start` has run one frame and two more follow, so three updates of 0.02 s make 0.06 s.
        // The 4 is the number of decimals compared.
        Assert.Equal(0.06f, machine.At("Base").timeSinceInState, 4);
        machine.At("Move").onUpdate = () => machine.TransitionTo("Dead");
        GameLoop.RunFrames(1);
        // Leaving sets the time back to 0. Adding the frame's time after the child's update would
        // leave 0.02 in a state that is no longer active.
        Assert.Equal(0, machine.At("Base").timeSinceInState);
    }

    [Fact]
    public void Restarts_after_a_reset_and_from_a_forced_state()
    {
        var machine = Start();
        // Starting a machine that already runs must do nothing, neither exits nor entries.
        machine.StartStateMachine();
        Assert.Equal("", machine.Take());
        machine.TransitionTo("Charge");
        machine.ResetStateMachine();
        Assert.False(machine.IsStateActive("Charge"));
        machine.ForceStart("Attack");
        Assert.Equal("Base/Attack", machine.Path);
        machine.ResetStateMachine();
        // `first` is still "Move", yet the machine starts in `Attack`: the state given to
        // `ForceStart` outlasts a reset.
        machine.StartStateMachine();
        Assert.Equal("Base/Attack", machine.Path);
    }

    /// <summary>
    /// A subscription made in `Enter` ends with the exit, one made in `Init` lasts until the
    /// machine is reset, released or destroyed. A restart brings the latter back. "enter again"
    /// expects exactly one call, so entering twice must not subscribe twice.
    /// </summary>
    [Theory]
    [InlineData(false, "enter again", 1)]
    [InlineData(false, "switch off", 1)]
    [InlineData(false, "exit", 0)]
    [InlineData(false, "reset", 0)]
    [InlineData(true, "exit", 1)]
    [InlineData(true, "restart", 1)]
    [InlineData(true, "reset", 0)]
    [InlineData(true, "release", 0)]
    [InlineData(true, "destroy", 0)]
    public void A_state_listens_as_long_as_it_should(bool fromInit, string then, int heard)
    {
        // Comes from the pool so that the "release" case has something to give back.
        var machine = PrefabPool.Instantiate(SceneObject.Template("machine").Add<Machine>().Object).Get<Machine>();
        var move = machine.At("Move");
        // The hook has to be in place before the first frame, which is when `Init` runs.
        if (fromInit) move.onInit = move.Hear;
        else move.onEnter = move.Hear;
        GameLoop.RunFrames(1);
        if (then == "enter again") machine.TransitionTo("Move");
        if (then == "switch off") machine.Object.Active = false;
        if (then == "exit") machine.TransitionTo("Dead");
        // "restart" needs the reset too; the next line then starts the machine again.
        if (then is "reset" or "restart") machine.ResetStateMachine();
        if (then == "restart") machine.StartStateMachine();
        if (then == "release") PrefabPool.Release(machine.Object);
        if (then == "destroy") EngineObject.DestroyNow(machine.Object);
        EventManager.SendMessage(CustomMessage.PlayerSpawned);
        Assert.Equal(heard, machine.notes.Count(note => note == "heard"));
    }

    [Fact]
    public void No_tag_stays_active_without_its_state()
    {
        var machine = Start("Charge");
        // Takes out a state while it is active, without a transition, so removal itself has to
        // clear the tag.
        machine.At("Charge").RemoveState();
        Assert.False(machine.IsStateActive("Charge"));
        // Joins after the start, so the reset must also reach states that weren't there when the
        // machine was set up.
        machine.rootState.AddChild(new State(), "Latecomer");
        machine.TransitionTo("Latecomer");
        machine.ResetStateMachine();
        Assert.False(machine.IsStateActive("Latecomer"));
    }

    [Fact]
    public void An_unknown_tag_is_reported_at_the_start()
    {
        // A wrong first state is logged as an error without any debug flag, unlike an unknown tag
        // in a later transition.
        Start("Mvoe");
        Assert.Contains("Mvoe", Assert.Single(Errors));
        Errors.Clear();
    }

    enum Talk { Hello }

    [Fact]
    public void Messages_run_down_the_active_path()
    {
        var machine = Start();
        bool heard = false;
        machine.SendMessageToStateMachineRef(Talk.Hello, ref heard);
        Assert.True(heard);
        // The parent hears the message before its child, and inactive states such as `Attack` hear
        // nothing.
        Assert.Equal("Base heard Hello Move heard Hello", machine.Take());
    }

    class Holder : StateHolder
    {
        public readonly List<string> notes = new();
        /// <summary>
        /// Makes a new state for each call and gives it the holder's own list, so its notes show
        /// which state was really entered.
        /// </summary>
        public override State GetState() => new Noted(notes);
    }

    [Fact]
    public void Holders_add_their_states_once()
    {
        var home = new SceneObject("machine");
        var additional = home.Add<AdditionalStates>();
        var machine = home.Add<Machine>();
        var fly = home.Add<Holder>();
        (fly.parentTag, fly.myTag, fly.additionnalTags) = ("Base", "Fly", ["Air"]);
        var dead = home.Add<Holder>();
        dead.myTag = "Dead";                            // replaces the machine's own "Dead" state
        var lost = home.Add<Holder>();
        // No state has this tag, so the holder's state must not end up anywhere, not even below
        // the root.
        lost.parentTag = "Nowhere";
        additional.allNewStates = [fly, null, dead, lost];
        GameLoop.RunFrames(1);
        // The reset and restart would add the states a second time if the component didn't take
        // care to do it once.
        machine.ResetStateMachine();
        machine.StartStateMachine();
        Assert.Same(machine.GetState("Air"), machine.GetState("Fly"));
        Assert.Equal("Base", machine.GetState("Fly").ParentState.tags[0]);
        // `Base` and the replaced `Dead`; a duplicate or the lost state would make it three.
        Assert.Equal(2, machine.rootState.Childstates.Count);
        machine.TransitionTo("Dead");
        Assert.Contains("+Dead", dead.notes);
    }

    [Fact]
    public void A_template_may_consist_of_added_states_alone()
    {
        var template = SceneObject.Template("lamp");
        var shine = template.Add<Holder>();
        shine.myTag = "Shine";
        template.Add<AdditionalStates>().allNewStates = [shine];
        template.Add<EmptyStateMachine>().firstState = "Shine";
        var lamp = EngineObject.Copy(template).Get<StateMachine>();
        // No frame has run since the copy was made, so the machine has to be in its first state
        // already.
        Assert.Equal("Shine", lamp.GetLowestActiveStateTag());
        // Copies must not share state objects, or one lamp's transitions would affect the other.
        Assert.NotSame(lamp.GetState("Shine"), EngineObject.Copy(template).Get<StateMachine>().GetState("Shine"));
    }

    [Fact]
    public void A_new_state_with_a_known_tag_replaces_the_old_one()
    {
        State root = new(), first = new(), child = new(), second = new(), newcomer = new();
        root.AddChild(first, "A");
        first.AddChild(child, "B");
        root.AddChild(second, "C");
        root.AddChild(newcomer, "A");
        // The newcomer takes over the tag "A" and the child "B" but not the old position: it goes
        // to the end.
        Assert.Equal([second, newcomer], root.Childstates);
        Assert.Same(newcomer, child.ParentState);

        root.AddChild(second, "C");                     // `second` is already a child, so it only moves to the end
        Assert.Equal([newcomer, second], root.Childstates);

        // The tag "A" now belongs to `newcomer`, which is replaced in turn. Unlike `AddChild`,
        // this leaves the added state without children, so "B" doesn't come along.
        root.AddChildAndClear(first, ["X", "A"]);
        Assert.Equal([second, first], root.Childstates);
        Assert.Empty(first.Childstates);
        Assert.Equal(["X", "A"], first.tags);

        second.RemoveState();
        Assert.Null(root.GetState("C"));
    }

    [Fact]
    public void A_replaced_state_may_come_back_below_its_successor()
    {
        State root = new(), first = new(), successor = new();
        root.AddChild(first, "A");
        root.AddChild(successor, "A");
        // Puts the replaced state below the one that took its place. Any link left over from the
        // replacement could make the two each other's children, and walking down the tree would
        // never end.
        successor.AddChild(first, "B");
        Assert.Equal([first], successor.Childstates);
        Assert.Empty(first.Childstates);
    }
}
