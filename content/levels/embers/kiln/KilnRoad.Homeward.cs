using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// From the bridge, where the Potman needs help, to the last kiln.
public sealed partial class KilnRoad
{
    // The bridge holds while both plates are pressed, and a little longer, so that heroes can run across.
    // Once the Potman is on the other side, the bridge holds for good.
    void TheBridge()
    {
        const float folds = 3.5f;               // seconds until the bridge folds after a hero has left a plate
        const float step = 0.05f;               // units that the planks lie above the banks, or the Potman would stumble over the edges of the banks
        var bridge = Put(Kilns.Bridge(40), 280, step).Get<ClipActivable>();
        SwitchCondition[] plates = [.. new[] { 312f, 334 }.Select(x => WhenPressed(Plate(x, width: 8)))];
        ToggleActivable held = Place("Held").Add<ToggleActivable>(), over = Place("He is over").Add<ToggleActivable>(), fights = Place("They fight")
            .Add<ToggleActivable>();
        When(plates).Then(held);
        var areWithoutHim = AnybodyIn(OnRoad("At the last kiln", 85, 50));          // heroes who got there without the Potman: a text tells them to fetch him, so the bridge must be open
        WhenAny(RiddenTo("Beyond the bridge", 250, 8), areWithoutHim).Then(over, stays: true).Then(overBridge.SwitchedOn(), stays: true);
        WhenAny(Prolonged(held.IsOn(), folds), over.IsOn()).Then(bridge);
        bridgeFight = new Fight(304, 350, _ => 0, ceiling: RoadHeight, gates: Fight.Gates.Buds) { ExtraFoes = ["Beetle"] }.Wave("Guard", "Charger")
            .Wave("Guard", "Guard").Rains(pips, small: 6, large: 1);
        bridgeFight.DuringFight.Then(fights);
        var won = Place("It is won").Add<ToggleActivable>();
        bridgeFight.Won.Then(won, stays: true);
        followingEmbers.Tuned(c => (c.waitToggle, c.waitingPlace) = (Place("They wait").Add<ToggleActivable>(), At("Where they wait", 359, 1).Transform));
        When(AnybodyIn(OnRoad("On their way to the fight", 330, 44))).Unless(won.IsOn()).Then(followingEmbers.waitToggle);
        Folk.Says("Kiln/Bridge", 324, 26, When(AnybodyIn(OnRoad("Before the bridge", 322, 42))).Unless(held.IsOn()).Unless(over.IsOn()).Unless(fights.IsOn()));
        ThePlanks();
        // a player alone needs a pot for each plate
        foreach (float x in new[] { 319f, 327 }) bridgeFight.Won.Then(LoosePot(x).Tuned<ComesHome>(c => c.farthestDistance = 60).SwitchedOn(), stays: true);
        Put(Refills.Heart(), 340, 6);
    }

    // On the planks the Potman shuts his eyes, and halfway across he asks once whether it's over.
    static void ThePlanks()
    {
        var isAfraid = AnybodyRidingIn(Zone("On the planks", 280, 20, 34, 30));     // not in the gap below them
        var potman = Place("Ridden Potman").Add<PlayersReference>(r => (r.playerType, r.emptyControlledToo) = (CustomControllerType.Controlled, true));
        When(isAfraid).Then(Fear(1)).ThenOff(Fear(0), after: 0.1f);                 // a Potman whose rider has just got off is in no list for a moment
        Folk.Says("Kiln/Planks", 271, 26, When(isAfraid, TimerAfter(RiddenTo("Halfway across", 271, 18), 5).IsOn()));

        Activable Fear(float fear) => Place("Fear").Add<AnimatorParametersTargetActivable>(a =>
        {
            (a.references, a.parameterToChange, a.newFloatValue) = ([potman], PotmanFriend.Fear, fear);
            a.paramType = AnimatorParametersTargetActivable.ParameterType.floatType;
        });
    }

    Fight bridgeFight;

    /// A plate that is down while a hero stands on it. A pot on it holds it down for good.
    static SwitchCondition WhenPressed(ContactSwitchCondition plate)
    {
        var slab = plate.Transform.Find("Slab").Object.Off().Transform.LocalPosition;
        ToggleActivable pressed = Place("Pressed").Add<ToggleActivable>(), loaded = Place("Loaded").Add<ToggleActivable>();
        var pot = plate.Object.Add<CollisionSwitchCondition>(c => (c.options.layers, c.options.isTrigger) = (LayerMask.Of(Layers.Projectile), true));
        When(pot).Then(loaded, stays: true);
        var looks = new SceneObject("Looks", plate.Transform).At(slab.X, slab.Y - 0.3f, 0.3f).Child("Up", o => o.Drawn("kiln/things/plate-up"))
            .Child("Down", o => o.Drawn("kiln/things/plate-down").Off())
            .WithOnOffClips(new ObjectClip("On", 0.1f).Switch("Up", (0, false)).Switch("Down", (0, true)), "Thing_Struck", new ObjectClip("Off", 0.1f)
                .Switch("Up", (0, true)).Switch("Down", (0, false)), "");
        WhenAny(plate, loaded.IsOn()).Then(pressed).Then(looks);
        return pressed.IsOn();
    }

    void DarkRoad()
    {
        foreach (float x in new[] { 214f, 196, 158 }) Sleepers.At("Guard", x, 0, wakesWithin: 7);
        const float bellAt = 207;               // where players see it from Yestin's stand
        Put(PaperSwallows.Stand(), 236).Get<YestinSpecificTrigger>().angle = 135;
        var bell = Put(Signals.DozingBell(), bellAt, 34).Get<CollisionSwitchCondition>();
        When(bell).Then(Put(Fight.Falling(Pickups.Key(3)), bellAt, 4).SwitchedOn(), stays: true);
        pips.Arc(6, (244, 0), (204, 0)).Large(222, 26).Large(188, 26);
        Put(Refills.Heart(), 164, 6);

        const float from = 150, to = 262, top = 47;
        BrightenHeroes(from, to);
        SceneObject[] veils =
            [Veil("Behind the dark road", 3.5f, from, to, top, "#140c30", 0.66f),
                Veil("Before the dark road", -1.2f, from, to, top, "#0c0820", 0.66f)];
        veils[1].With<Gloom>(g => (g.veil, g.embers, g.heroLight, g.emberLight) = (veils[1].Get<MeshRenderer>(), emberLights, new(15, 0.9f), new(12, 1)));
        foreach (var veil in veils) onRoofs.ThenOff(veil.Add<EnableActivable>(e => (e.references, e.startActive) = ([veil], true)), stays: true);
    }

    // An open window lets in a draught. The Potman stops there and says what he wants.
    // The wheel beside each window shuts the window for a while.
    void TheDraught()
    {
        const float shut = 14;                  // seconds
        var turned = new List<SwitchCondition>();
        foreach (float x in new[] { 140f, 100 })
        {
            var wheel = Put(Kilns.HandWheel(), x - 6.5f);       // on the far side of the window: on the near side, the Potman stops and would hide the wheel
            var window = Put(Kilns.Window(), x, 4);
            var isShut = TimerAfter(wheel.Get<CollisionSwitchCondition>(), shut).IsOn();
            When(isShut).Then(window.Get<ClipActivable>()).Then(wheel.Get<ClipActivable>())
                .ThenOff(Place("Window lets him pass").Add<EnableActivable>(e => (e.references, e.startActive) = ([DraughtBarrier(x)], true)));
            Folk.Says("Kiln/Draught", x + 6, 26, When(AnybodyRidingIn(OnRoad("Before the draught", x + 10, 14))).Unless(isShut));
            turned.Add(TimerAfter(wheel.Get<CollisionSwitchCondition>(), 4, 1).IsOn());
        }
        Sleepers.At("Charger", 82, 0, wakesWithin: 5, RiddenTo("Through the draught", 98, 6));
        When([.. turned]).Then(Put(Pickups.Key(5), 120, 8).SwitchedOn(), stays: true);
        pips.Arc(4, (150, 0), (134, 0)).Large(112, 20).Web(124, 20);
        LoosePot(118);
    }

    static SwitchCondition RiddenTo(string name, float x, float width) => OnRoad(name, x, width)
        .Add<CollisionSwitchCondition>(c => (c.options = CollisionOptions.Heroes).controllerType = CustomControllerType.Controlled);

    /// A draught that only the Potman feels.
    static SceneObject DraughtBarrier(float x)
    {
        var rope = Put(Riding.Rope(), x + 4);
        rope.Transform.Find("Post").Object.Active = false;
        foreach (var box in rope.GetAllBelow<BoxCollider>()) (box.size, box.offset) = (box.size with { Y = RoadHeight }, new(0, RoadHeight / 2));
        return rope;
    }

    void ThirdDoor()
    {
        KilnDoor(ThirdKilnX);
        var lantern = Heroes.Lantern(2, 44, 0);
        bridgeFight.SkippedFrom(lantern);
        pips.Arc(3, (52, 0), (44, 0)).Large(36, 8).Large(26, 12);
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 30, 0);
        Put(Pickups.Key(2), -24, 3).BehindLeaves();
        Put(Refills.Heart(), 40, 6);
        Chimney();
    }
}
