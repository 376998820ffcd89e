namespace Brondelix.Content;

// The way from the poppies over the seesaw to the hole in the trunk.
public sealed partial class CrookedBough
{
    const float SeesawY = 40;                           // units: height of the seesaw, and of the fallen giant tree that comes after it

    // A poppy sleeps on each bough, ready to blow up. Heroes who get past all of them without a bang win the key.
    void Poppies()
    {
        (float x, float y)[] boughs = [(668, 22), (694, 26), (720, 22)];
        FirmBough(660, 680, 22);
        FirmBough(686, 702, 26);
        FirmBough(708, 728, 22);
        SwitchCondition[] bangs = [.. boughs.Select(bough => Sleepers.At("Poppy", bough.x + 3, bough.y + 0.5f, wakesWithin: 12))
            .Select(poppy => Place("Bang")
                .Add<StateMachineSwitchCondition>(c => (c.references, c.neededState, c.triggerOnlyOnce) = ([poppy], StateNames.Dead, true)))];
        var banged = Place("Banged").Add<ToggleActivable>();
        WhenAny(bangs).Then(banged, stays: true);
        When(Reached(Zone("Past the poppies", 724, 32, 4, 20))).Unless(banged.IsOn()).Then(Put(Pickups.Key(4), 728, 32).SwitchedOn(), stays: true);
        Hints.At(Hints.Fuse, 659, 22, width: 10);

        // The bomber appears off screen, early enough to be over the boughs when heroes reach them.
        When(Reached(Zone("Watch", 632, 20, 8, 200))).Then(Fight.Spawner((694, 27), (694, 27), _ => ["Bomber"]));
        pips.Arc(3, (662, 22), (674, 22)).Arc(3, (688, 26), (700, 26)).Arc(3, (714, 22), (726, 22)).Large(694, 39);
    }

    // A springy cap throws heroes up to this lantern. It wants oil, and the buds around it hold some.
    void HungryLantern()
    {
        FirmBough(733, 747, 14);
        Put(Boughs.SpringyCap(), 740, 14);
        Bough(jade, 734, 31, 9);
        var lantern = Heroes.HungryLantern(3, 766, SeesawY).Get<CheckPoint>();
        Hints.Until(lantern.Object.Add<LitSwitchCondition>(c => c.lantern = lantern), Hints.Oil, Hints.GroundZone("Before the lantern", 748, SeesawY, width: 32));
        foreach (float x in new[] { 750f, 752, 754, 756, 758, 760, 771, 773, 775, 777 }) Put(GlowBuds.GlowBud(), x, SeesawY);
        pips.Arc(4, (740, 24), (740, 44)).Large(752, 56);
    }

    // All foes that drop out of the leaves slide to the heavier side, the poppy too.
    void TheSeesaw()
    {
        const float left = 776, right = 852, middle = (left + right) / 2, cradle = 25, leaves = 24;
        var bough = TippingBough(middle - 30, middle + 30, SeesawY, limit: 18, rope: 0);
        bough.Transform.Find("Bough").Find("Knot").Object.Active = false;
        Put(Stump(bough.GetBelow<RigidBody>()), middle, cradle);
        FirmBough(left + 2, right - 2, cradle);
        foreach (float x in new[] { middle - 26, middle + 26 }) Put(Boughs.SpringyCap(), x, cradle);
        Zone("Out", middle, cradle + 1, right - left, 2)
            .With<DamageTrigger>(d =>
                (d.killInstantly, d.layers, d.cooldown, d.targetType) = (true, LayerMask.Of(Layers.Enemy), 0, DamageTrigger.TargetType.Enemies));
        Out(870, 180);          // or the fight might never end: a fry on a hero's hat gets down to the moss when he drops through the boughs

        // Foes appear eleven units inside the fight's gates. For those two places, this returns a height up in the leaves, so that foes fall onto the seesaw.
        float Floor(float x) => MathF.Abs(x - middle) is > 25 and < 30 ? SeesawY + leaves : SeesawY;
        new Fight(left, right, Floor).BringsFriendsIn(inset: 26).Wave("Guard", "Guard", "Wasp").Wave("Guard", "Beetle", "Beetle", "Poppy").Wave("Wasp", "Wasp")
            .Rains(pips, small: 6, large: 1).WinsKey();
    }

    // The stump that carries the seesaw. Its face suffers, and looks where the seesaw tips.
    static SceneObject Stump(RigidBody bough) => Template("Stump")
        .Child("Level", o => o.At(0, 10.6f, 0.6f).Scaled(1.3f, 1.3f).Drawn("bough/things/stump"))
        .Child("Left", o => o.At(0, 10.6f, 0.6f).Scaled(1.3f, 1.3f).Drawn("bough/things/stump-left").Off())
        .Child("Right", o => o.At(0, 10.6f, 0.6f).Scaled(1.3f, 1.3f).Drawn("bough/things/stump-right").Off())
        .With<LooksWhereItTips>(l =>
            (l.bough, l.level, l.left, l.right) =
                (bough, l.Transform.Find("Level").Object, l.Transform.Find("Left").Object, l.Transform.Find("Right").Object));

    // The fallen giant tree breaks behind the heroes who slide down it.
    void GiantBreaks()
    {
        Slope(848, 880, SeesawY, 35);
        Slope(892, 915, 33, 29.5f);
        Slope(927, 950, 27.5f, 24);
        pips.Arc(4, (882, 37), (890, 35), rise: 4).Arc(5, (916, 31), (926, 29), rise: 4).Large(886, 45).Large(921, 39);
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 970, 22);
        Put(Pickups.Playbill(0), 980, 25.5f);
        var trunk = new Plane("Trunk", 0.84f, true, "bough");
        trunk.Put("things/trunk-hole", X(End + 2), Y(21.5f), 0.8f);
        Heroes.Exit(End, 22);
    }

    // A piece of the fallen giant tree, covered with golden resin to slide on. Once all heroes are past it, it breaks off.
    static void Slope(float from, float to, float high, float low)
    {
        const float thick = 10, level = 6;
        (float x, float y)[] corners = [(from, high), (to, low), (to, low - thick), (from, high - thick)];
        var piece = At("Giant's piece", from, high).Child("All")
            .Child("Bits", o => o.At((to - from) / 2, -2).Cloud(10, size: 3).Pieces("bough/things/splinter", 9, size: 1.6f).Off());
        var all = piece.Transform.Find("All");
        void Joins(SceneObject part) => part.Transform.SetParent(all);

        Joins(Place("Wood").OnLayer(Layers.Ground).With<PolygonCollider>(c => c.points = [.. corners.Select(World)]).With<GroundFXInfo>(g => g.type = "Wood"));
        Joins(Zone("Slide", (from + to) / 2 + level / 2, (high + low) / 2 + 4, to - from - level, 14).OnLayer(Layers.SlideZone).Tagged("SlideTrigger")
            .With<SlideTrigger>(s => (s.alwaysRightForce, s.forceRight, s.speedConserv) = (true, 2.4f, 0.14f)));

        // carries heroes over the gap after this piece, whatever they press
        Joins(Zone("Boost", to - 6, low + 3, 5, 6)
            .With<SlideBoostTrigger>(b =>
                (b.boostForceAndDirection, b.boostDuration, b.followGround, b.absoluteForceIfNotFollowingGround) =
                    (1, 0.15f, false, new(2000, 1000))));

        float angle = MathF.Atan2(high - low, to - from) / Angles.ToRadians;
        Plane bark = new("Bark", 0.86f, true, "bough"), resin = new("Resin", 0.37f, true, "bough");
        Joins(bark.Band("things/bark", $"M{X(from)} {Y(high - 7)}L{X(to)} {Y(low - 7)}"));
        Joins(bark.Put(from == 892 ? "things/amber-guest" : "things/crack", X((from + to) / 2), Y((high + low) / 2 - 7), 0.5f, angle: angle));
        foreach (var (x, y, isLeft) in new[] { (from, high, true), (to, low, false) })
        {
            Joins(bark.Put("things/break", X(x), Y(y), 0.2f, isLeft, angle));
            Joins(resin.Put("things/resin-end", X(x), Y(y), 0.5f, isLeft, angle));
        }
        Joins(resin.Band("things/resin", $"M{X(from)} {Y(high)}L{X(to)} {Y(low)}"));
        Joins(resin.Put("things/resin-boost", X(to - 7), Y(low + 1.6f), 0.5f, angle: angle));

        var breaking = new ObjectClip("On", 2.4f).Switch("Bits", (0, true)).Turn("All", (0, 0), (0.08f, 1), (0.16f, -1), (0.24f, 1), (0.34f, 0), (2.4f, -14))
            .Place("All", (0, 0, 0), (0.4f, 0, -0.6f), (0.9f, 0, -6), (1.6f, -2, -30), (2.4f, -4, -80)).Switch("All/Wood", (0, true), (0.5f, false))
            .Switch("All", (0, true), (2.3f, false));
        var behind = Zone("Behind it", to + 60, low, 100, 200)
            .Add<CollisionSwitchCondition>(c => (c.options = CollisionOptions.Heroes).allPlayersMustBePresent = true);
        When(behind).Then(piece.WithOnOffClips(breaking, "GPE_Rock_Huge_Hit_Hvy", new ObjectClip("Off", 0.1f), ""), stays: true)
            .Then(Place("Shake").With<ShakeCamOnEnable>(s => s.preset = ShakeCam.ShakeCamPreset.heavy).SwitchedOn(), stays: true);
    }

    // Heroes who fall down into the moss lose time, but no life.
    void TheMoss()
    {
        foreach (float x in new[] { 100f, 250, 354, 375, 538, 614, 700, 725, 868 })
        {
            Put(Boughs.SpringyCap(), x, MossY);
            // without a press of jump, heroes only just miss the boughs; prolonged, or the hint would go whenever they are in the air
            Hints.Remind(Hints.SpringyCap, Prolonged(AnybodyIn(Zone("By a springy cap", x, MossY + 8, 20, 16)), HintTextUI.ReadingTime), after: 5);
        }
        foreach (var (fry, x) in new[]
        {
            ("Fry", 210f), ("FryStriped", 270), ("FryDotted", 320), ("Fry", 580), ("FryStriped", 600), ("FryDotted", 720),
        }) Sleepers.At(fry, x, MossY, wakesWithin: 12);
        foreach (float x in new[] { 118f, 476, 712 })
            Put(Template("Snail").Child("Art", o => o.At(0, -0.2f, 0.6f).Drawn("bough/things/sleeper-salutes")
                .Sways(degrees: 3, seconds: 2.4f)), x, MossY);
        Put(Refills.Heart(), 290, MossY + 4);
        pips.Arc(3, (220, MossY), (236, MossY)).Large(150, MossY + 5).Large(480, MossY + 5).Large(660, MossY + 5);
        Put(Pickups.Key(2), 300, MossY + 4).BehindLeaves();
        Put(Pickups.Playbill(1), 740, MossY + 4).BehindLeaves();
        foreach (float x in new[] { 194f, 306, 555 }) Steps(x);
        foreach (var (x, y) in new[] { (955f, -5f), (951, 7), (955, 15) }) Bough(jade, x, y, 8);
        foreach (float x in new[] { 170f, 232, 515, 652, 802 }) VainMushrooms(x);
        School();
        LostButton();
    }

    // They puff themselves up when a hero comes near.
    static void VainMushrooms(float x)
    {
        var mushrooms = Zone("Vain mushrooms", x, MossY + 3, 9, 6).Child("Art", o => o.At(0, -3.2f, 0.5f).Drawn("orchard/plants/mushrooms"));
        mushrooms.With<TransformScaler>(t =>
        {
            (t.toScale, t.triggerOnHit, t.colOption, t.cooldown) = (mushrooms.Transform.Find("Art"), true, CollisionOptions.Heroes, 1.6f);
            t.tranistionOnHit = new() { transitionInTime = 0.25f, timeWithDesiredScale = 0.7f, desiredScale = new(1.35f, 1.5f, 1), transitionOuTime = 0.6f };
        });
    }

    // Two boughs by which heroes can climb from the moss to a firm bough without a springy cap.
    void Steps(float x)
    {
        Bough(jade, x - 6, MossY + 11, 9);
        Bough(jade, x + 6, MossY + 23, 9);
    }

    // A school for baby wasps. When heroes run by, the bell rings and all pupils stand up.
    void School()
    {
        const float first = 441, apart = 8;
        var board = new Plane("Blackboard", 1.2f, true, "bough");
        board.Put("things/blackboard", X(466), Y(MossY), 0.5f);
        board.PutCharacter("Wasp", "Idle", X(473), Y(MossY + 2.5f), 0.9f, flip: true);
        var bell = Put(Template("SchoolBell").Child("Art", o => o.At(0, 0, 0.4f).Drawn("bough/things/school-bell")), 452, MossY + 17);
        var rings = Zone("School", 452, MossY + 8, 30, 16)
            .Add<CollisionSwitchCondition>(c =>
                (c.options, c.onlyActivateFirstTime, c.cooldown, c.globalCooldown) = (CollisionOptions.Heroes, false, 5, true));
        When(rings)
            .Then(bell.WithOnOffClips(new ObjectClip("On", 1.5f)
                .Turn("Art", (0, 0), (0.15f, 24), (0.4f, -22), (0.65f, 16), (0.9f, -12), (1.2f, 6), (1.5f, 0)), "Bluebell_Ring",
                new ObjectClip("Off", 0.1f), ""));
        foreach (var (i, pupil) in new[] { "listens", "sleeps", "knows-it" }.Index())
        {
            var seat = Template("Pupil").Child("Pupil", o => o.At(0, 1.2f, 0.5f).Scaled(0.8f, 0.8f).Drawn("bough/things/pupil-" + pupil))
                .Child("Desk", o => o.At(0, -0.1f, 0.45f).Scaled(0.92f, 0.92f).Drawn("bough/things/desk"));
            seat.WithOnOffClips(new ObjectClip("On", 2.6f)
                .Place("Pupil", (0, 0, 1.2f), (0.1f + 0.12f * i, 0, 1), (0.3f + 0.12f * i, 0, 4.2f), (0.42f + 0.12f * i, 0, 3.6f), (2.2f, 0, 3.6f),
                    (2.6f, 0, 1.2f)),
                "", new ObjectClip("Off", 0.1f), "");
            When(rings).Then(Put(seat, first + apart * i, MossY).Get<ClipActivable>());
        }
    }

    // Two plates lift a log. A hero who is alone rolls a lost clothes button onto one of them.
    void LostButton()
    {
        const float log = 508;
        ContactSwitchCondition[] plates =
            [.. new[] { 434f, 488 }.Select(x => Plate(x, y: MossY)
                .Tuned(c => (c.options.layers, c.options.controllersOnly) = (LayerMask.Of(Layers.Player, Layers.Projectile), false)))];
        Put(LostButtons.Button(), 428, MossY + LostButtons.Radius);
        When(plates).Then(Put(LostButtons.LogGate(Pickups.Key(5)), log, MossY).Get<ClipActivable>(), stays: true);
    }
}
