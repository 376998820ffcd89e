/*
 * Builds stations where lamps are driven by a component's own life: its being turned on or off, a
 * message, a clip, a death or a speed. The drivers hold direct references to the lamps or find
 * them by alias. Some stations still use a switch, but just to wake a driver or to light what the
 * driver will put out. Drivers that react to being enabled are therefore made switched off or
 * disabled.
 */
namespace Brondelix.Content;

// Components that trigger activables, or turn things on and off, without a switch.
public sealed partial class LogicYard
{
    Action[] ActivatorStations => [OnAndOff, Message, ClipEvents, Chain, Death, Speed, Edge, OnlyOnce, ForAWhile];

    void OnAndOff()
    {
        float x = Station(36, "On and off", "step on, step off");
        SignalLamp first = Flash(x + 9), second = Flash(x + 16);
        // The object is off before its drivers are added, so building it flashes nothing. The
        // first driver keeps its defaults and answers to stepping on; the second is set to answer
        // to stepping off.
        When(Plate(x + 12)).Then(Enabler(At("Drivers", x).Off()
            .With<ActivateOnStart>(d => d.toActivate = [first])
            .With<ActivateOnStart>(d => (d.toActivate, d.onEnable, d.onDisable) = ([second], false, true))));
    }

    void Message()
    {
        float x = Station(36, "Message", "hit the beetle");
        Put(Dummy.Make(), x + 17);
        At("Listener", x).With<ActivateOnReceiveEvent>(d =>
        {
            (d.eventToWait, d.delay) = (CustomMessage.PlayerHitEnemy, 0.3f);
            (d.onlyOnce, d.toActivate) = (false, [Flash(x + 12)]);
        });
    }

    void ClipEvents()
    {
        float x = Station(40, "Clips", "the wheel drives");
        var mill = At("Mill", x + 18, 9, 0.5f).Child("Wheel", o => o.Drawn("orchard/things/pulley"));
        foreach (var (alias, at) in new[] { ("Event", x + 10), ("State", x + 26) })
        {
            // Hung under the mill with an alias, because the clips and states name their lamps by
            // alias and hold no reference to these two.
            Lamp(at).Tuned(l => (l.alias, l.sound) = (alias, "")).Transform.SetParent(mill.Transform);
            Caption(at, 10, alias);
        }
        // Stands in the state's lists for its alias "State"; the lamp that is seen is the one with
        // that alias under the mill.
        var lamp = Template("Lamp").Add<SignalLamp>(l => l.alias = "State");
        var graph = new AnimatorGraph { Name = "Mill" };
        var layer = graph.Layer("Base");
        // One full turn in 1.2 s, with the "Event" lamp on from 0.1 to 1.1. Rest then lasts 1 s
        // with the "State" lamp on, so the round takes 2.2 s.
        layer.State("Turn", new ObjectClip("Turn", 1.2f).Turn("Wheel", (0, 0), (1.2f, -360))
            .Call(0.1f, nameof(ActivateOnAnimatorEvent.ActivateFromAnimation), "Event")
            .Call(1.1f, nameof(ActivateOnAnimatorEvent.DesactivateFromAnimation), "Event"))
                .To("Rest").AtEnd();
        layer.State("Rest", new ObjectClip("Rest", 1)).With<ActivateDuringAnimation>(d => d.OnEnterToActivate = d.OnExitToDesactivate = [lamp])
            .To("Turn").AtEnd();
        // The receiver of the clip's calls sits on the same object as the Animator. The graph is
        // handed over once both states and their ways out are in place.
        mill.With<ActivateOnAnimatorEvent>().With<Animator>(a => a.graph = graph);
    }

    void Chain()
    {
        float x = Station(40, "Chain", "ring, ring again");
        // The delays follow one another, so the flashes come at about 0.3, 0.6 and 0.9 s, at x +
        // 8, x + 15 and x + 22.
        When(Bell(x + 12)).Then(At("Chain", x).Add<WaitAndActivateActivable>(c =>
            c.activation =
                [.. Enumerable.Range(0, 3)
                    .Select(i => new WaitAndActivateActivable.Activation { sequentialDelay = 0.3f, activable = Flash(x + 8 + 7 * i, 20) })]));
    }

    void Death()
    {
        float x = Station(36, "Death", "beat the beetle");
        var lamp = Lamp(x + 12);
        // The wire lies before the beetle, so a hero walking in lights the lamp that the beetle's
        // death will put out. Both must use the same lamp.
        When(TripWireAt(x + 5)).Then(lamp);
        Put(Dummy.Make(EnemySizeType.little), x + 16).With<DeactivateOnDeath>(d => d.activables = [lamp]);
    }

    void Speed()
    {
        float x = Station(50, "Speed", "strike the crate");
        // Made disabled, so that the flash waits until the crate reaches a speed of 12 and its
        // component turns to this driver.
        var driver = At("Driver", x).Add<ActivateOnStart>(d => (d.toActivate, d.Enabled) = ([Flash(x + 12)], false));
        Put(Props.Crate(), x + 15, Props.Radius).With<ActivateAtSpeed>(a => (a.target, a.minSpeed) = (driver, 12));
    }

    void Edge()
    {
        float x = Station(60, "Edge", "apple at beetle");
        var apple = Put(Props.Apple(), x + 15, Props.Radius);
        // The chain ends in Add, so edge is the circle collider itself, not the object: that is
        // what ActivateColliderAtSpeed takes as its target.
        var edge = new SceneObject("Edge", apple.Transform).At(0, 0).OnLayer(Layers.PlayerFightCollider)
            .With<DamageTrigger>(t => (t.layers, t.damage) = (LayerMask.Of(Layers.EnemyDamageReceiver), 4))
            .Add<CircleCollider>(c => (c.radius, c.IsTrigger) = (Props.Radius, true));
        apple.With<ActivateColliderAtSpeed>(a => (a.target, a.minSpeed) = (edge, 10));
        var dummy = Put(Dummy.Make(EnemySizeType.big), x + 32);
        ShowCondition<LifePointSwitchCondition>(x + 24, dummy,
            c => (c.conditionType, c.valueToCompare) = (TavikMath.FloatConditionType.Inferior, dummy.Get<HealthManager>().maxLife));
    }

    void OnlyOnce()
    {
        float x = Station(32, "Once", "and never again");
        var wire = TripWireAt(x + 12);
        // Sits on the wire's own object and reacts to the heroes' layer, so the first crossing
        // also turns the wire off and no second flash follows.
        wire.Object.With<DesactivateOnTrigger>(d => d.layerMask = LayerMask.Of(Layers.Player));
        When(wire).Then(Flash(x + 12));
    }

    void ForAWhile()
    {
        float x = Station(32, "A while", "it ticks for 2 s");
        // A tick every 0.3 s with a lamp that burns for 0.15 makes an even blink. The timer is
        // made disabled, so it is quiet until the plate is used.
        var timer = Ticker(x, 0.3f).Tuned(t => t.Enabled = false);
        When(timer).Then(Lamp(x + 12, burnTime: 0.15f));
        // The fuse is off until the plate turns it on, and disables the timer after 2 seconds,
        // time for about six ticks.
        When(Plate(x + 12)).Then(Enabler(At("Fuse", x).Off().With<DisableBehaviourAfter>(d => (d.toDisable, d.after) = ([timer], 2))));
    }
}
