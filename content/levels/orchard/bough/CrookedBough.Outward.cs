namespace Brondelix.Content;

// The way from the root to the pole stand, over boughs that tip, boughs that break, and some that hold.
public sealed partial class CrookedBough
{
    // The first bough hangs low over a lawn.
    void Root()
    {
        TippingBough(46, 70, 2);
        pips.Jump(4, 20, 0);
    }

    // Each bough is higher than the dipping end of the one before: run up to the middle, and jump there.
    void ThreeInARow()
    {
        TippingBough(82, 106, 6);
        TippingBough(116, 140, 11);
        TippingBough(150, 174, 16);
        Sleepers.At("Beetle", 169, 16.5f, wakesWithin: 32);
        Sleepers.At("Beetle", 203, 18.5f, wakesWithin: 24);
        pips.Arc(5, (84, 6), (102, 7)).Arc(5, (118, 11), (136, 12)).Arc(4, (152, 16), (168, 17)).Large(108, 16).Large(142, 21).Large(178, 27);
        FirmBough(182, 208, 18);
        Heroes.Lantern(1, 196, 18);
    }

    void BrittleTwigs()
    {
        foreach (var (x, y) in twigs) Put(Boughs.Brittle(), x, y);
        foreach (var (x, y) in new[] { (232f, 33f), (272, 33) }) Flyer("Wasp", x, y, watch: x - 26);
        // beats foes that follow heroes down into the moss
        Zone("Out", 252, MossY + 10, 150, 10)
            .With<DamageTrigger>(d =>
                (d.killInstantly, d.layers, d.cooldown, d.targetType) = (true, LayerMask.Of(Layers.Enemy), 0, DamageTrigger.TargetType.Enemies));
        pips.Arc(8, (216, 18), (282, 20), rise: 4);
        FirmBough(294, 318, 18);
        Sleepers.At("Beetle", 311, 18.5f, wakesWithin: 26);
    }

    static readonly (float x, float y)[] twigs = [(219, 18), (239, 20), (259, 22), (279, 20)];

    // Roots to swing on.
    void Handles()
    {
        foreach (var (x, y) in new[] { (331f, 30f), (354, 32), (377, 30) }) Put(Handholds.Root(), x, y);
        Put(Props.Apple(), 310, 18 + Props.Radius);
        pips.Web(310, 38).Arc(3, (338, 26), (348, 27)).Arc(3, (361, 27), (371, 26)).Large(354, 19);
        Put(Pickups.Key(1), 404, 25);
        Flyer("Wasp", 424, 33, watch: 414);
    }

    // Teaches that tipping a bough can open a bud. The bud is too tall to fly over, and only weight on the left end of the bough opens it.
    void FirstBud()
    {
        const float left = 386, half = 10;
        var bough = TippingBough(left, left + 2 * half, 30);
        new Plane("Sign", 1.1f, true, "bough").Put("things/sign-tips", X(391), Y(20), 0.42f);
        BudOpenedByBough(410, from: 378, bough, half);
    }

    ToggleActivable isFarBudOpen;               // on once the bud past the pole stand is open

    // The guard's cap stops every blow. Heroes get rid of him by tilting the bough, so that he slides off.
    void TheGuard()
    {
        TippingBough(428, 464, 20);
        Sleepers.At("Guard", 450, 20.5f, wakesWithin: 32);
        FirmBough(472, 497, 20);                                // catches heroes who run off the left end of the next bough, past its berries
        Sleepers.At("Thistle", 487, 20.5f, wakesWithin: 34);    // throws at heroes who are still busy with the first guard
        var bough = TippingBough(500, 536, 20);
        foreach (float x in new[] { 516f, 524 }) Sleepers.At("Guard", x, 20.5f, wakesWithin: 30);
        pips.Arc(5, (432, 20), (460, 20), rise: 5).Arc(5, (504, 20), (532, 20), rise: 5).Large(482, 36);
        Out(500, 120);
        new Plane("Sign", 1.1f, true, "bough").Put("things/sign-ducks", X(416), Y(20), 0.5f);
        Put(Refills.Heart(), 482, 24);
        isFarBudOpen = BudOpenedByBough(648, from: 500, bough, half: 18);
    }

    // Rasko can use his pole as a bridge here; other heroes glide across. If somebody stands in the middle of the bridge, the dewdrop above it bursts.
    void PoleStand()
    {
        FirmBough(539, 571, 20);                    // heroes who glide back from the shut bud land here, and run on to the bough that opens it
        Sleepers.At("Thistle", 556, 20.5f, wakesWithin: 30);
        pips.Arc(6, (572, 30), (614, 22), rise: 3).Large(594, 31);
        Put(BeanCans.Whole(length: 58), 562, 20);
        var dew = Put(Hoards.Dewdrop(Pickups.Key(3)), 593, 29).Get<ClipActivable>();
        When(HeldFor(When(AnybodyIn(Zone("On the bridge", 593, 21, 9, 2))), 0.6f)).Then(dew, stays: true);
        Flyer("Wasp", 628, 34, watch: 600);
        // heroes who start at this lantern find the bud open, and needn't go back to the bough that opens it
        When(BegunAt(Heroes.Lantern(2, 634, 20))).Then(isFarBudOpen, stays: true);
        Put(Refills.Heart(), 626, 24);
        Put(Props.Apple(), 640, 20 + Props.Radius);
        pips.Web(640, 40);
    }

    /// A bud tied to the left end of a bough by a string of berries. They light up one by one as that end sinks, and the last one opens the bud for good.
    ToggleActivable BudOpenedByBough(float x, float from, SceneObject bough, float half)
    {
        const float tall = 1.34f, high = 35, over = 15;             // the bud's scale; its height in units, up into the crown; units from the bough up to its berries
        float ground = FloorAt(x);
        var place = bough.Transform.Position.Flat() - World(0, 0);
        var end = place - new Vector2(half - 2, -over);
        var isOpen = Place("Bud is open").Add<ToggleActivable>();
        var bud = BudGate.At(x, ground);
        bud.Transform.LocalScale = new(1, tall, 1);
        var leaves = Solid("Thick leaves", x, ground + high + 100, 4, 200).Tagged(GroundTags.NotWall);

        ropes.Band("things/rope", $"M{X(end.X - 9)} {Y(end.Y + 22)}L{X(end.X - 3)} {Y(end.Y + 0.4f)}L{X(end.X + 7)} {Y(end.Y + 0.4f)}L{X(x)} {Y(ground + high - 2)}L{X(x + 6)} {Y(ground + high + 16)}", 0.2f);
        float[] steps = [12, 20, 28];                               // degrees
        foreach (var (i, degrees) in steps.Index())
            WhenAny(TiltsLeft(bough, half, degrees), isOpen.IsOn()).Then(Put(Signals.Berry(), end.X + 3 * i - 1, end.Y).Scaled(1.5f, 1.5f).Get<ClipActivable>());
        When(HeldFor(When(TiltsLeft(bough, half, steps[^1])), 0.3f)).Then(isOpen, stays: true);
        When(isOpen.IsOn()).Then(bud, stays: true)
            .ThenOff(Place("Leaves part").Add<EnableActivable>(e => (e.references, e.startActive) = ([leaves], true)), stays: true);
        _ = new DoorApproach(from, x, ground, isOpen.IsOn());
        var isNear = Prolonged(AnybodyIn(Zone("At the bough", place.X, place.Y + 15, 2 * half + 16, 56)), HintTextUI.ReadingTime); // or the hint would flicker while somebody jumps or swings at the zone's edge
        Hints.Until(isOpen.IsOn(), Hints.Tips, isNear, about: bough.Transform);
        if (x - from > FarBudDistance) Hints.Until(isOpen.IsOn(), Hints.LeadsBack, Zone("Before the bud", x - 15, ground + 20, 30, 60));
        for (float far = end.X + 30; far < x - 20; far += 24)
            When(isOpen.IsOn()).Then(Put(Signals.Berry(), far, Blend(end.Y, ground + high - 2, (far - end.X - 7) / (x - end.X - 7)) + 0.4f).Get<ClipActivable>());
        return isOpen;
    }

    /// Is on while the left end of a bough has sunk by at least this many degrees.
    static SwitchCondition TiltsLeft(SceneObject bough, float half, float degrees)
    {
        var wood = bough.Transform.Find("Bough").Object.Child("Left end", o => o.At(-half, 0));
        var (sine, cosine) = MathF.SinCos(MaxTilt * Angles.ToRadians);
        var lowest = Place("Lowest").At(bough.Transform.Position.X - half * cosine, bough.Transform.Position.Y - half * sine);
        return wood.Add<DistanceSwitchCondition>(c =>
        {
            (c.references, c.objectsToCheck) = ([wood.Transform.Find("Left end")], [lowest.Transform]);
            (c.conditionType, c.valueToCompare) = (TavikMath.FloatConditionType.Inferior, 2 * half * MathF.Sin((MaxTilt - degrees) / 2 * Angles.ToRadians));
        });
    }

    const float MaxTilt = 35;                   // degrees
    const float FarBudDistance = 60;            // units: a bough this far from its bud is off screen

    /// A bough that hangs by its middle and sheds foes when it is steep.
    static SceneObject TippingBough(float from, float to, float y, float limit = MaxTilt, float rope = 60)
    {
        var bough = Boughs.Tipping(to - from, limit, rope);
        bough.Transform.Find("Bough").Object.With<ShedsFoes>().Bearded(to - from);
        return Put(bough, (from + to) / 2, y);
    }

    static void FirmBough(float from, float to, float y)
    {
        const float stem = 27;                      // units: height of the stem as it is drawn
        var perch = Put(Boughs.Perch(to - from), (from + to) / 2, y);
        perch.Bearded(to - from).Transform.Find("Stem").Object.Scaled(1.25f, (y - MossY) / stem);
    }

    /// A flying foe that comes down from the leaves when a hero passes the x of `watch`.
    static void Flyer(string creature, float x, float y, float watch) =>
        When(Reached(Zone("Watch", watch, 20, 8, 200))).Then(Fight.Spawner((x + 10, y + 34), (x, y), _ => [creature]));

    /// Beats foes that have slid off the boughs and lie in the moss.
    static void Out(float x, float width) => Zone("Out", x, MossY + 1, width, 2)
        .With<DamageTrigger>(d =>
            (d.killInstantly, d.layers, d.cooldown, d.targetType) = (true, LayerMask.Of(Layers.Enemy), 0, DamageTrigger.TargetType.Enemies));
}
