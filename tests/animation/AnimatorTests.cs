/// <summary>
/// Checks the Animator on a small graph that is built anew for each test: Idle, Run and Hurt on one
/// layer, with parameters that drive the transitions. A test first changes the graph or layer if it
/// needs to, then Make puts an animator on a new object, and Step or Advance moves time on. What is
/// checked afterwards is the current state, the clips with their weights, the objects moved by
/// clips, or the calls noted by Listener and StateDiary.
/// </summary>
public class AnimatorTests : GameTest
{
    class Listener : Component
    {
        public List<string> heard = new();
        /// <summary>
        /// Clips call this and Say by name, through the events a test adds with Call.
        /// </summary>
        public void Step() => heard.Add("step");
        public void Say(string text) => heard.Add(text);
    }

    class StateDiary : StateCallback
    {
        /// <summary>
        /// Shared by the diaries of all states, so that the calls for Idle and Run stand in one
        /// list in the order they came.
        /// </summary>
        public static List<string> lines = new();
        public override void OnStateEnter(Animator animator, StateInfo state, int layer) => lines.Add($"+{state.Name}");
        public override void OnStateUpdate(Animator animator, StateInfo state, int layer) => lines.Add($"{state.Name}{state.NormalizedTime:0.0}");
        public override void OnStateExit(Animator animator, StateInfo state, int layer) => lines.Add($"-{state.Name}");
    }

    /// <summary>
    /// At this length Idle lasts ten frames, Run five and Hurt four.
    /// </summary>
    const float frame = 0.1f;
    readonly AnimatorGraph graph = new();
    readonly AnimatorLayer layer;

    public AnimatorTests()
    {
        graph.Float("Speed").Bool("Grounded", true).Trigger("Hit").Int("Kind", 3);
        layer = graph.Layer("Base");
        layer.State("Idle", new Clip("Idle", 1, loops: true), "Rest").To("Run").When("Speed", Compare.Above, 0.5f);
        // The fade takes three frames, during which Run is still the current state and Idle the
        // next one.
        layer.State("Run", new Clip("Run", 0.5f, loops: true)).To("Idle", fade: 0.3f).When("Speed", Compare.Below, 0.5f);
        layer.State("Hurt", new Clip("Hurt", 0.4f)).To("Idle").AtEnd();
        layer.FromAny("Hurt").When("Hit");
    }

    /// <summary>
    /// The set action runs before the animator is added, so children and listeners are already
    /// there when it gets its graph.
    /// </summary>
    Animator Make(Action<SceneObject> set = null)
    {
        var o = new SceneObject("Hero");
        set?.Invoke(o);
        var animator = o.Add<Animator>();
        animator.graph = graph;
        return animator;
    }

    static string Step(Animator animator, int frames = 1)
    {
        GameLoop.RunFrames(frames, frame);
        return animator.State().Name;
    }

    [Fact]
    public void ConditionsAndTheEndOfAClipLeadFromStateToState()
    {
        var animator = Make();
        Assert.Equal("Idle", Step(animator, 3));
        animator.SetFloat("Speed", 1);
        Assert.Equal("Run", Step(animator));
        animator.SetTrigger("Hit");
        Assert.Equal("Hurt", Step(animator));
        // The transition to Hurt used the trigger up; otherwise FromAny would lead to Hurt again
        // and again.
        Assert.False(animator.GetBool("Hit"));
        // Hurt was entered at time 0, so three frames bring it to 0.3 of its 0.4 seconds and the
        // fourth ends it.
        Assert.Equal("Hurt", Step(animator, 3));
        Assert.Equal("Idle", Step(animator, 1));
        // Speed is still 1, so Idle lasts a single frame here.
        Assert.Equal("Run", Step(animator));
        animator.SetFloat("Speed", 0);
        // The first of these frames starts the fade at 0, so after three it stands at 0.2 of 0.3
        // seconds. The next frame completes it.
        Assert.Equal("Run", Step(animator, 3));
        Assert.True(animator.IsInTransition());
        Assert.Equal("Idle", animator.NextState().Name);
        Assert.Equal("Idle", Step(animator));
        Assert.True(animator.State().IsTag("Rest"));
    }

    [Fact]
    public void PlayRestartsTheRunningStateEvenWhileTimeIsStopped()
    {
        var animator = Make();
        Step(animator, 8);
        // The first frame only enters Idle at time 0; the other seven add 0.1 each.
        Assert.Equal(0.7f, animator.State().NormalizedTime, 3);
        animator.speed = 0;
        animator.Play("Idle");
        // Play waits for the next step, so the old time can still be read.
        Assert.Equal(0.7f, animator.State().NormalizedTime, 3);
        Step(animator);
        Assert.Equal(0, animator.State().NormalizedTime);
        animator.Play("Run", start: 0.5f);
        // An unknown name leaves the earlier request for Run standing. Its start counts in clip
        // lengths, and with speed 0 the time stays at 0.5 through both frames.
        animator.Play("Nothing");
        Assert.Equal("Run", Step(animator, 2));
        Assert.Equal(0.5f, animator.State().NormalizedTime, 3);
    }

    [Fact]
    public void SwitchingTheObjectOffKeepsParametersButNotTheState()
    {
        var animator = Make();
        animator.SetFloat("Speed", 1);
        Step(animator, 2);
        // Switching off only the component keeps the state, unlike switching off the whole object
        // below.
        animator.Enabled = false;
        animator.Enabled = true;
        Assert.Equal("Run", animator.State().Name);

        // Speed stays 1, so with its transitions left in place Idle could lead straight back to
        // Run and hide the reset.
        layer.states[0].transitions.Clear();
        animator.Object.Active = false;
        // A parameter set while the object is off must hold as well.
        animator.SetInt("Kind", 5);
        animator.Object.Active = true;
        Assert.Equal("Idle", animator.State().Name);
        Assert.Equal((1, 5), (animator.GetFloat("Speed"), animator.GetInt("Kind")));
    }

    [Fact]
    public void EventsRunOncePerPassInOrderEvenIfAFrameSkipsThem()
    {
        // The events are added out of order, and no method on the listener is called Missing;
        // neither may disturb the others.
        layer.states[0].clips[0].clip.Call(0.5f, "Say", "half").Call(0, "Step").Call(0.3f, "Missing").Call(1, "Say", "end");
        var listener = default(Listener);
        var animator = Make(o => listener = o.Add<Listener>());
        animator.Advance(0);
        Assert.Equal(["step"], listener.heard);
        animator.Advance(0.4f);
        // Time goes from 0.4 to 1.7 in one step. That passes half at 0.5 and end at 1, then in the
        // second pass step at 0 and half at 0.5, which gives the four new entries.
        animator.Advance(1.3f);
        // No time passes, so no event may run a second time.
        animator.Advance(0);
        Assert.Equal(["step", "half", "end", "step", "half"], listener.heard);
    }

    [Fact]
    public void CallbacksOfBothStatesRunDuringAFade()
    {
        // Speed is below 0.5, so Run would otherwise start its way back to Idle during the check.
        layer.states[1].transitions.Clear();
        foreach (var state in layer.states) state.With<StateDiary>();
        var animator = Make();
        Step(animator);
        animator.CrossFade("Run", 0.2f);
        Step(animator, 4);
        // Run enters at 0.0 while Idle goes on, and in each frame the state being left is updated
        // first. Two frames later the 0.2 second fade is over, so Idle exits before Run reports
        // 0.4. Run gains 0.2 a frame because its clip lasts only 0.5 seconds.
        Assert.Equal("+Idle Idle0.0 +Run Idle0.1 Run0.0 Idle0.2 Run0.2 -Idle Run0.4 Run0.6", string.Join(' ', StateDiary.lines));
    }

    [Fact]
    public void ReplacementClipsCarryOnWhereTheOldOnesWere()
    {
        var animator = Make();
        Step(animator, 5);
        var pairs = new List<ClipPair>();
        animator.GetReplacements(pairs);
        Assert.Equal(["Idle", "Run", "Hurt"], pairs.Select(pair => pair.Original.Name));
        pairs[0] = new(pairs[0].Original, new Clip("Idle_Cold", 2, loops: true));
        animator.SetReplacements(pairs);

        var clips = new List<ClipInfo>();
        animator.GetClips(0, clips);
        Assert.Equal(("Idle_Cold", 2f), (clips[0].Name, clips[0].Length));
        // The share of the clip is kept, not the seconds: 0.4 of the old clip was 0.4 seconds, 0.4
        // of the new one is 0.8.
        Assert.Equal(0.4f, animator.State().NormalizedTime, 3);
        // A pair without a replacement brings the original clip back.
        pairs[0] = new(pairs[0].Original, null);
        animator.SetReplacements(pairs);
        animator.GetClips(0, clips);
        Assert.Equal("Idle", clips[0].Name);
    }

    [Fact]
    public void ANewGraphCarriesOnWithSharedStatesAndParameters()
    {
        var animator = Make();
        animator.SetFloat("Speed", 1);
        Step(animator, 5);
        // States and parameters are matched by name. Run and Speed exist in both graphs and keep
        // time and value, though the clip behind Run is another one; Aim is new and starts with
        // its default of 3.
        var other = new AnimatorGraph { Name = "Armed" }.Float("Speed").Float("Aim", 3);
        other.Layer("Base").State("Idle", new Clip("Wait", 1));
        other.layers[0].State("Run", new Clip("March", 1));
        float shown = animator.State().NormalizedTime;
        animator.SwitchGraph(other);
        animator.Advance(0);
        Assert.Equal(("Run", shown, 1f, 3f), (animator.State().Name, animator.State().NormalizedTime, animator.GetFloat("Speed"), animator.GetFloat("Aim")));
    }

    [Fact]
    public void AParameterChoosesAmongTheClipsOfAState()
    {
        // Each clip has its own value of Kind. On such a value that clip plays alone; between two
        // values both neighbours share the weight.
        layer.State("Attack").Mix("Kind", (0, new Clip("Slash", 1)), (1, new Clip("Stab", 2)), (2, new Clip("Spin", 1)));
        var animator = Make();
        animator.Play("Attack");
        animator.SetInt("Kind", 1);
        Step(animator);
        var clips = new List<ClipInfo>();
        animator.GetClips(0, clips);
        Assert.Equal([("Stab", 1f)], clips.Select(clip => (clip.Name, clip.Weight)));
        Assert.Equal(2, animator.State().Length);
        // Kind was declared as an Int but takes a fraction here. 1.75 lies three quarters of the
        // way from Stab at 1 to Spin at 2, hence the weights 0.25 and 0.75, which can be read
        // without another step.
        animator.SetFloat("Kind", 1.75f);
        animator.GetClips(0, clips);
        Assert.Equal([("Spin", 0.75f), ("Stab", 0.25f)], clips.Select(clip => (clip.Name, clip.Weight)));
    }

    [Fact]
    public void LayersBlendByTheirWeight()
    {
        layer.State("Sit", new ObjectClip("Sit", 1).Place("Arm", (0, 2, 0)).Switch("Hat", (0, false)));
        graph.Layer("Wave", 0.5f).State("Wave", new ObjectClip("Wave", 1).Place("Arm", (0, 2, 8)));
        // The clips find Arm and Hat by their names below the animator's object.
        var animator = Make(o => { _ = new SceneObject("Arm", o.Transform); _ = new SceneObject("Hat", o.Transform); });
        animator.Play("Sit", 0);
        Step(animator);
        var arm = animator.Transform.Find("Arm");
        // Both layers put x at 2. For y the base layer gives 0 and Wave gives 8 at weight 0.5,
        // which makes 4.
        Assert.Equal(new Vector3(2, 4, 0), arm.LocalPosition);
        Assert.False(animator.Transform.Find("Hat").Object.Active);
        animator.SetLayerWeight(1, 0);
        animator.Play("Idle", 0);
        Step(animator);
        // Idle has no tracks and Wave no longer counts, so Arm and Hat return to what they were
        // before any clip touched them.
        Assert.Equal(new Vector3(0, 0, 0), arm.LocalPosition);
        Assert.True(animator.Transform.Find("Hat").Object.Active);
    }

    [Fact]
    public void ACopyPlaysTheReplacementClipsToo()
    {
        var animator = Make();
        // The replacement belongs to this animator and not to the graph they share, so the copy
        // has to take it over itself.
        animator.SetReplacements([new(layer.states[0].clips[0].clip, new Clip("Idle_Cold", 2))]);
        var copy = EngineObject.Copy(animator.Object).Get<Animator>();
        var clips = new List<ClipInfo>();
        copy.GetClips(0, clips);
        Assert.Equal("Idle_Cold", clips[0].Name);
    }

    [Fact]
    public void AClipMovesItsOwnObjectWithItsColliders()
    {
        // An empty path means the animator's own object.
        layer.State("Lift", new ObjectClip("Lift", 1).Place("", (0, 0, 0, Ease.Linear), (1, 0, 10)));
        var animator = Make(o => o.Add<BoxCollider>().size = new(2, 2));
        animator.Play("Lift");
        Step(animator, 6);
        Assert.Equal(5, animator.Transform.Position.Y, 3);
        var found = new Collider[1];
        // Six frames reach 0.5 seconds and height 5. The collider, 2 units high, now covers
        // heights 4 to 6, so it is found at 5 and no longer at 0.
        Assert.Equal((1, 0), (Physics.OverlapPoint(new(0, 5), LayerMask.All, found), Physics.OverlapPoint(new(0, 0), LayerMask.All, found)));
    }

    [Fact]
    public void PlayingAllocatesNothing()
    {
        layer.states[0].clips[0].clip.Call(0.5f, "Step").Call(0.7f, "Say", "hello");
        // Idle and Lift lead to each other at their ends, so the measured frames take in
        // transitions, fades, events and a moving object.
        layer.State("Lift", new ObjectClip("Lift", 0.3f, loops: true).Place("", (0, 0, 0), (0.1f, 0, 10))).To("Idle").AtEnd();
        layer.states[0].To("Lift", fade: 0.2f).AtEnd();
        // Room for 1000 entries keeps the listener's own list from growing while allocations are
        // counted.
        var animator = Make(o => o.Add<Listener>().heard.Capacity = 1000);
        // These frames go through the whole cycle once, so that whatever is set up on first use is
        // already there when counting begins.
        Step(animator, 50);
        Assert.Equal(0, Allocated.By(() => Step(animator, 50)));
    }
}
