/// Events of states and clips, and what follows from them.
public class StateEvents : ActorTest
{
    /// <summary>
    /// States call these methods by name. Each writes one line, so the list shows both which calls
    /// came and in what order.
    /// </summary>
    class Diary : AnimationEventsHandler
    {
        public readonly List<string> lines = new();
        public void In() => lines.Add("in");
        public void Blending() => lines.Add("blending");
        public void Away() => lines.Add("away");
        public void Out() => lines.Add("out");
        public void Named(string name) => lines.Add(name);
    }

    /// The playing state decides what a character may do, so it must be known even off screen.
    [Fact]
    public void OffScreenACharacterStillKnowsWhatItPlays()
    {
        actor.customAnimator.forceUpdateEvenNotVisible = false;
        Wait(2);
        Play("Step", 0.1f);
        // Makes sure the character really is out of sight, or the next check would prove nothing.
        Assert.False(actor.customAnimator.visible);
        Assert.True(actor.IsAnimatorStateWithNameActive("Step"));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void AStatesSoundEndsOnlyInTheLifeInWhichItBegan(bool isRecycled)
    {
        var heard = new List<string>();
        Audio.EventFired += (name, _, _) => heard.Add(name);
        // The sound comes with a promise: when the state ends, an event with the same name and the
        // exit suffix is fired.
        events.SoundAndExit("Hum");
        if (isRecycled)
        {
            // Release and reuse stand for a new life of the same object. The promise of the old
            // life must be gone by then, or the new character would end a sound it never began.
            actor.OnRelease();
            actor.OnInstantiate();
        }
        Play("Step", 0.2f);
        Assert.Equal(!isRecycled, heard.Contains("Hum" + GlobalGameParam.singleton.onExitSoundSuffix));
    }

    [Fact]
    public void AStateCallsOutAsItBeginsBlendsAndEnds()
    {
        var graph = new AnimatorGraph().Trigger("Go");
        var layer = graph.Layer("Base");
        layer.State("Rest", new Clip("Rest", 0.5f, loops: true)).To("Act", fade: 0.2f).When("Go");
        var act = layer.State("Act", new Clip("Act", 1));
        // Named needs an argument and Nobody has no method, so neither leaves a line, and neither
        // keeps the other calls from coming.
        act.callbacks.Add(new EnterExitCall
        {
            OnEnterCalls = ["In", "Named", "Nobody"],
            OnTransitionInCalls = ["Blending"],
            OnTransitionCalls = ["Away"],
            OnExitCalls = ["Out"],
        });
        // Act is left at 0.7 of its one second and fades for 0.2. So "away" falls between the
        // looks at 0.5 and 0.8 seconds, and "out" at about 0.9, before the look at 1.1.
        act.To("Rest", fade: 0.2f).AtEnd(0.7f);
        var o = new SceneObject("Actor");
        var diary = o.Add<Diary>();
        var animator = o.Add<Animator>();
        animator.graph = graph;
        // The second pass shows that the callbacks work again when the state is entered anew.
        for (int pass = 0; pass < 2; pass++)
        {
            animator.SetTrigger("Go");
            Wait(0.5f);
            Assert.Equal(["in", "blending"], diary.lines);
            Wait(0.3f);
            Assert.Equal(["in", "blending", "away"], diary.lines);
            Wait(0.3f);
            Assert.Equal(["in", "blending", "away", "out"], diary.lines);
            diary.lines.Clear();
        }
    }

    [Fact]
    public void AStateFadesALayerInAndOut()
    {
        var graph = new AnimatorGraph();
        var layer = graph.Layer("Base");
        layer.State("Rest", new Clip("Rest", 1, loops: true));
        // The first change acts only on entry and raises layer 1 within half a second. The second
        // keeps the default settings and acts on exit, taking the layer down in a quarter of a
        // second.
        layer.State("Aim", new Clip("Aim", 1, loops: true)).callbacks.AddRange([
            new ChangeLayerWeight { applyOnStart = true, applyOnExit = false, layer = 1, value = 1, changingWeightDuration = 0.5f },
            new ChangeLayerWeight { layer = 1, value = 0, changingWeightDuration = 0.25f }]);
        graph.Layer("Arms", weight: 0).State("Up", new Clip("Up", 1));
        var o = new SceneObject("Archer");
        o.Add<AnimationEventsHandler>();
        var animator = o.Add<Animator>();
        animator.graph = graph;
        animator.Play("Aim");
        Wait(0.25f);
        // 0.25 of 0.5 seconds have passed, so the weight is halfway. After 0.65 seconds it must
        // stand at exactly 1 and not go beyond.
        Assert.Equal(0.5f, animator.GetLayerWeight(1), 0.05f);
        Wait(0.4f);
        Assert.Equal(1, animator.GetLayerWeight(1));
        animator.Play("Rest");
        Wait(0.4f);
        Assert.Equal(0, animator.GetLayerWeight(1));
    }

    /// <summary>
    /// At a speed of 0.3 or more only running steps sound, below it only walking ones. The ground's
    /// name is added to the step's, and if the library has no such event, as with Glass, Default
    /// takes its place. The landing sounds at running speed too.
    /// </summary>
    [Theory]
    [InlineData("FootStep_Run", 0.3f, "Wood", "FootStep_Run_Wood")]
    [InlineData("FootStep_Run", 0.3f, "Glass", "FootStep_Run_Default")]
    [InlineData("FootStep_Run", 0.29f, "Wood", null)]
    [InlineData("FootStep_Walk", 0.3f, "Wood", null)]
    [InlineData("FootStep_Walk", 0.1f, "", "FootStep_Walk_Default")]
    [InlineData("FootStep_Land_Lgt", 1, "Wood", "FootStep_Land_Lgt_Wood")]
    public void StepsSoundLikeTheGroundAndThePace(string step, float speed, string ground, string heard)
    {
        Audio.Add(new SoundLibrary { events = [new() { name = "FootStep_Run_Wood" }, new() { name = "FootStep_Land_Lgt_Wood" }] });
        var fired = new List<string>();
        Audio.EventFired += (name, _, _) => fired.Add(name);
        if (ground != "")
        {
            actor.GroundCheckComp.GetColAt(0).col.Object.Add<GroundFXInfo>().type = ground;
            // The character already stands on this ground, so it has to be told to read the new
            // type.
            actor.GroundCheckComp.UpdateFXInfo();
        }
        actor.Animator.SetFloat("DesiredSpeedX", speed);
        // The step is called by name, the way a clip does it.
        events.Object.CallAll(step);
        Assert.Equal(heard == null ? [] : [heard], fired);
    }

    [Fact]
    public void AnAnimatorKeepsItsParametersWhileItSleeps()
    {
        var animator = actor.Animator;
        var keeper = animator.Object.Add<PreserveAnimatorOnDisable>();
        Frame();
        animator.SetFloat("SpeedX", 4);
        // The values are saved by this call, so it must come before the object is switched off.
        keeper.OnAnimDisable();
        animator.Object.Active = false;
        // This value is set during the sleep and must lose to the saved 4. Waking also empties the
        // store, so old values can't return later.
        animator.SetFloat("SpeedX", 0);
        animator.Object.Active = true;
        Assert.Equal(4, animator.GetFloat("SpeedX"));
        Assert.Empty(keeper.parms);
    }

    [Fact]
    public void SwitchingACharacterOffEndsItsState()
    {
        var graph = new AnimatorGraph();
        var layer = graph.Layer("Base");
        layer.State("Rest", new Clip("Rest", 1, loops: true));
        // Entry turns carrying on and exit turns it off. If switching off skipped the exit calls,
        // the body would stay bound to clips.
        layer.State("Leap", new Clip("Step", 1)).callbacks.Add(new EnterExitCall { OnEnterCalls = ["SetCanMoveTavikBox"], OnExitCalls = ["SetCannotMoveTavikBox"] });
        actor.Animator.graph = graph;
        Play("Leap", 0.2f);
        Assert.True(events.OverrideForces());
        actor.Object.Active = false;
        actor.Object.Active = true;
        Wait(0.1f);
        // After waking, the graph starts at its first state instead of going on with Leap.
        Assert.True(actor.Animator.State().IsName("Rest"));
        Assert.False(events.OverrideForces());
    }

    [Fact]
    public void ACharacterWithoutStatesNeverAttacks()
    {
        // The handler stands alone here, without an animator or a character, and must answer
        // instead of throwing.
        var bystander = new SceneObject("Bystander").Add<AnimationEventsHandler>();
        Assert.False(bystander.IsInAttackState());
    }
}
