using Brondelix.Content;
using static Switch.LogicalConnector;

public class Switching : WiringTest
{
    // A capital letter switches a lever on, a small letter switches it off, and a digit pulses it.
    [Theory]
    [InlineData(AND, "ABCCaAb", "+-+-")]
    [InlineData(AND, "AB33", "++")]
    [InlineData(OR, "ABab", "+-")]
    [InlineData(OR, "12A3", "+++")]
    [InlineData(XOR, "ABC", "+-")]
    [InlineData(XOR, "A2b", "+-")]
    public void ASwitchActsWhenItsResultChanges(Switch.LogicalConnector connector, string moves, string heard)
    {
        Lever[] levers = [Make<Lever>(), Make<Lever>(), Make<Lever>()];
        var pen = Make<Pen>();
        Wire(pen, levers).logicalConnector = connector;
        Begin();
        foreach (char move in moves)
        {
            if (char.IsDigit(move)) levers[move - '1'].Pulse();
            else levers[char.ToUpperInvariant(move) - 'A'].Hold(char.IsUpper(move));
        }
        Assert.Equal(heard, pen.written);
    }

    [Fact]
    public void EnablingGoesThroughTheConditionsOneByOne()
    {
        var (first, second, pen) = (Make<Lever>(), Make<Lever>(), Make<Pen>());
        var wired = Wire(pen, first).Unless(second);
        Begin();
        first.Hold(true);
        OffAndOn(wired);
        Assert.Equal("+-+", pen.written);

        first.Enabled = false;
        first.Hold(false);
        Assert.True(first.LastStatus);
    }

    [Fact]
    public void AToggleFlipsOnEachPressAndAnActivationMayStay()
    {
        var (lever, toggled, staying) = (Make<Lever>(), Make<Pen>(), Make<Pen>());
        Wire(toggled, lever).toggle = true;
        Wire(staying, lever).activations[0].reverseOnSwitchDeactivate = false;
        Begin();
        foreach (bool status in new[] { true, false, true, false, true }) lever.Hold(status);
        Assert.Equal(("+-+", "+++++"), (toggled.written, staying.written));
    }

    [Fact]
    public void AStayingActivationIsNeverReversed()
    {
        var (lever, wave, gate) = (Make<Lever>(), Make<Pen>(), Make<Pen>());
        Wire(wave, lever).Tuned(s => s.activations = []).Then(wave, stays: true).ThenOff(gate, stays: true);
        Begin();
        lever.Hold(true);
        lever.Hold(false);
        Assert.Equal(("+", "-"), (wave.written, gate.written));
        lever.Pulse();
        Assert.Equal(("++", "--"), (wave.written, gate.written));
    }

    [Fact]
    public void DelaysAddUpAndANewActivationStartsOver()
    {
        var (early, late) = (Make<Pen>(), Make<Pen>());
        var wired = Make<Switch>().Then(early, after: 1).Then(null, after: 9).Then(late, after: 2);
        Begin();
        wired.Activate();
        Wait(2);
        wired.Activate();
        Wait(2.9);
        Assert.Equal(("++", ""), (early.written, late.written));
        Wait(0.2);
        Assert.Equal("+", late.written);
    }

    [Fact]
    public void AnActivationMayChangeItsOwnSwitch()
    {
        var (lever, pen, after) = (Make<Lever>(), Make<Pen>(), Make<Pen>());
        var wired = Wire(pen, lever).Then(after);
        Begin();
        pen.then = () => lever.Hold(false);
        lever.Hold(true);
        Assert.Equal(("+-", "-"), (pen.written, after.written));

        pen.then = () => level.Active = false;
        lever.Hold(true);
        Begin();
        lever.Hold(false);
        Assert.Equal("+-+-", pen.written);
        Assert.False(wired.AreConditionsRespected());
    }

    [Fact]
    public void ACircleOfSwitchesIsStoppedAndReportedOnce()
    {
        var (one, other, beside) = (Make<Switch>(name: "One"), Make<Switch>(), Make<Pen>());
        one.Then(other).Then(other);
        other.Then(one).Then(one);
        var outer = Make<Switch>().Then(one).Then(beside);
        Begin();
        outer.Activate();
        outer.Activate();
        Assert.Contains("One", Assert.Single(Errors));
        Assert.Equal("++", beside.written);
        Errors.Clear();
    }

    class Caller : ReferenceActivable
    {
        public string called = "", prepared = "";
        public Action<SceneObject> then;

        public override Type[] CompatibleTypes => [typeof(SceneObject)];

        public override void OnEnabled()
        {
            ActsOn<SceneObject>((_, target) =>
            {
                called += target.Name;
                then?.Invoke(target);
            });
            Prepares<SceneObject>(target => prepared += target.Name);
            base.OnEnabled();
        }
    }

    [Fact]
    public void AReferenceStandsForItsMembersAtThatMoment()
    {
        var group = Make<SimpleReference>();
        var caller = Make<Caller>(c => (c.references, c.then) = ([new SceneObject("a"), group], group.RemoveReference));
        var alone = Make<Caller>(name: "own");
        Begin();
        OffAndOn(caller);
        SceneObject b = new("b"), c = new("c");
        foreach (var member in new[] { b, b, c }) group.AddReference(member);
        caller.Activate();
        alone.Activate();
        Assert.Equal(("aabc", "abc", "own"), (caller.prepared, caller.called, alone.called));
    }

    [Fact]
    public void TargetsAreSpacedAndPassedDownAChain()
    {
        var (group, caller) = (Make<SimpleReference>(), Make<Caller>(c => c.offsetDelay = 0.5f));
        var chain = Make<WaitAndActivateActivable>(c => (c.references, c.activation) = ([group], [new() { sequentialDelay = 1, activable = caller, overrideReference = true }]));
        Begin();
        foreach (string name in new[] { "a", "b", "c" }) group.AddReference(new SceneObject(name));
        chain.Deactivate();
        Wait(1.7);
        Assert.Equal("ab", caller.called);
        Assert.Same(group, Assert.Single(caller.references));
    }

    [Theory]
    [InlineData(false, 0.1, "")]
    [InlineData(false, 1.1, "+")]
    [InlineData(true, 1.1, "++")]
    public void AMessageActivatesAfterItsDelay(bool again, double seconds, string heard)
    {
        var pen = Make<Pen>();
        Make<ActivateOnReceiveEvent>(d => (d.eventToWait, d.toActivate, d.onlyOnce) = (CustomMessage.CameraInit, [pen], !again));
        Begin();
        EventManager.SendMessage(CustomMessage.CameraInit);
        EventManager.SendMessage(CustomMessage.CameraInit);
        level.Active = false;
        Wait(seconds);
        Assert.Equal(heard, pen.written);
    }

    [Fact]
    public void ADelayedActivationOutlivesItsSender()
    {
        var pen = Make<Pen>();
        var last = Make<ActivateOnStart>(d => (d.toActivate, d.onEnable, d.onDisable, d.delay) = ([pen], false, true, 0.5f));
        var listener = Make<ActivateOnReceiveEvent>(d => (d.eventToWait, d.toDeactivate) = (CustomMessage.CameraInit, [pen]));
        Begin();
        EventManager.SendMessage(CustomMessage.CameraInit);
        EngineObject.Destroy(last.Object);
        EngineObject.Destroy(listener.Object);
        Wait(1.2);
        Assert.Equal("+-", pen.written);
    }

    [Fact]
    public void AnAnimatorStateActivatesOnceWhileItBlendsOut()
    {
        var pen = Make<Pen>();
        var graph = new AnimatorGraph();
        var layer = graph.Layer("Base");
        layer.State("A", new ObjectClip("A", 1)).With<ActivateDuringAnimation>(d => d.OnTransitionToActivate = d.OnExitToDesactivate = [pen]).To("B", 0.3f).AtEnd(0.6f);
        layer.State("B", new ObjectClip("B", 1));
        Make<Animator>(a => a.graph = graph);
        Begin();
        Wait(0.55);
        Assert.Equal("", pen.written);
        Wait(0.6);
        Assert.Equal("+-", pen.written);
    }

    [Fact]
    public void AFastBodyHasItsColliderInFront()
    {
        var body = Make<RigidBody>(b => (b.GravityScale, b.Transform.LocalAngle) = (0, 90));
        var edge = body.Object.Add<CircleCollider>();
        body.Object.With<ActivateColliderAtSpeed>(a => (a.target, a.minSpeed) = (edge, 3));
        Begin();
        Assert.False(edge.Enabled);
        body.Velocity = new(3.1f, 0);
        Wait(0.05);
        Assert.True(edge.Enabled && Vector2.Distance(edge.offset, new(0, -1)) < 0.001f);
    }

    [Fact]
    public void AThingBlinksAndThenGoes()
    {
        var art = new SceneObject("Art");
        var thing = Make<DisablerByTime>(d => (d.toDisable, d.toRelease, d.disableEveryDisableDuringTime) = ([art], d.Object, Curve.Constant(1)));
        Begin();
        foreach (var (seconds, shown) in new[] { (5.4, true), (0.2, false), (0.3, true), (1.0, false) })
        {
            Wait(seconds);
            Assert.Equal(shown, art.Active);
        }
        Wait(0.2);
        Assert.True(thing == null);
    }
}
