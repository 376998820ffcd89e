namespace Brondelix.Content;

// From Howl Hill to the mill.
public sealed partial class Meadow
{
    // The first howl wakes the bellflowers, which open the bud. The second one wakes four beetles, which eat the hedge that blocks the way.
    void HowlHill()
    {
        const float flowers = 494, bud = 504, hedge = 534;
        Heroes.Lantern(2, 474, FloorAt(474));
        Put(Riding.Stable(), 483, FloorAt(483));
        var gate = BudGate.At(bud, FloorAt(bud));
        var bells = Put(HowlBells(), flowers, FloorAt(flowers)).Get<ClipActivable>();
        var isAwake = Howled(488, 30);
        // the playbill appears when the bellflowers ring
        When(isAwake).Then(bells).Then(Put(Pickups.Playbill(1), flowers - 6, FloorAt(flowers - 6) + 3.5f).SwitchedOn()).Then(gate, after: 0.8f);
        ShowHowlHints(new(from: 480, bud, FloorAt(bud), isAwake), besides: juryVotes);

        var thistles = Put(ThistleHedge(), hedge, FloorAt(hedge)).Get<ClipActivable>();
        var isHeard = Howled(hedge - 14, 26);
        When(isHeard).Then(thistles);
        ShowHowlHints(new(from: 510, hedge, FloorAt(hedge), isHeard), patience: 1);           // a short wait, because the hound that brought the hero soon tires
        pips.Arc(3, (486, 8), (496, 10)).Arc(3, (510, 11), (522, 12)).Large(516, 24);
    }

    // Only a hound can howl, so heroes on foot see how to ride, and riders how to howl.
    static void ShowHowlHints(DoorApproach way, float patience = Hints.Patience, Transform besides = null) =>
        way.ShowsHint(Hints.Ride, CustomControllerType.Player, about: besides).ShowsHint(Hints.Howl, CustomControllerType.Controlled, patience, besides);

    /// Is on for good once somebody has howled near `x`.
    static SwitchCondition Howled(float x, float width)
    {
        var hearers = Zone("Howling", x, 20, width, 60).Add<PlayersReference>(r => (r.onlyInTrigger, r.trigger) = (true, r.Get<Collider>()));
        var isHeard = hearers.Object.Add<ToggleActivable>();
        When(hearers.Object.Add<StateMachineSwitchCondition>(c =>
            (c.references, c.neededState, c.triggerOnlyOnce) = ([hearers], StateNames.Howl, true)))
            .Then(isHeard, stays: true);
        return isHeard.IsOn();
    }

    static SceneObject HowlBells()
    {
        var bells = Template("HowlBells").Child("Asleep", o => o.At(0, -0.3f, 0.4f).Drawn("meadow/things/howl-bells"))
            .Child("Ringing", o => o.At(0, -0.3f, 0.4f).Drawn("meadow/things/howl-bells-ringing").Off());
        var ringing = new ObjectClip("On", 1.5f).Switch("Asleep", (0, false), (1.5f, true)).Switch("Ringing", (0, true), (1.5f, false))
            .Turn("Ringing", (0, 0), (0.15f, 7), (0.4f, -6), (0.65f, 5), (0.9f, -4), (1.2f, 2), (1.5f, 0));
        bells.WithOnOffClips(ringing, "Bluebell_Ring", new ObjectClip("Off", 0.1f), "");
        return bells;
    }

    // Four beetles sleep behind this hedge. When they hear a howl, they eat the hedge instead of walking round it.
    static SceneObject ThistleHedge()
    {
        const float bite = 2;                       // seconds
        var hedge = Template("ThistleHedge")
            .Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall).With<BoxCollider>(c => (c.size, c.offset) = (new(7, 80), new(0, 40))))
            .Child("Whole", o => o.At(0, -0.3f, 0.3f).Drawn("meadow/things/thistle-hedge"))
            .Child("Bitten", o => o.At(0, -0.3f, 0.3f).Drawn("meadow/things/thistle-hedge-bitten").Off())
            .Child("Eaten", o => o.At(0, -0.3f, 0.3f).Drawn("meadow/things/thistle-hedge-eaten").Off())
            .Child("Crumbs", o => o.At(0, 6, -0.2f).Cloud(7, size: 2).Pieces("effects/leaf-2", 10, size: 1.2f).Off());
        var eating = new ObjectClip("On", 3 * bite).Switch("Whole", (0, true), (bite / 2, false))
            .Switch("Bitten", (0, false), (bite / 2, true), (bite, false)).Switch("Eaten", (0, false), (bite, true))
            .Switch("Wall", (0, true), (bite, false)).Switch("Crumbs", (0, false), (bite / 2, true), (2 * bite, false));
        for (int i = 0; i < 4; i++)
        {
            float bed = 9 + 6.5f * i, full = -4.5f + 4 * i, leaves = 0.12f * i;
            hedge.Child("Beetle " + i, o => o.At(bed, -0.2f, 0.5f + 0.05f * i).Scaled(-0.8f, 0.8f).Drawn("meadow/things/beetle-asleep"));
            eating.Place("Beetle " + i, (0, bed, -0.2f), (leaves + 0.2f, bed, 2.4f), (leaves + 0.4f, bed, -0.2f), (bite / 2, 6 + i, -0.2f),
                (bite, 2 + 2 * i, -0.2f), (2 * bite, full, -0.2f))
                .Turn("Beetle " + i, (bite / 2, 0), (bite * 0.75f, 12), (bite, -8), (bite * 1.25f, 8), (2 * bite, 0));
        }
        hedge.WithOnOffClips(eating, "Twig_Creak", new ObjectClip("Off", 0.1f), "");
        return hedge;
    }

    // Walls that only a charging foe can break: stand in front of one, and jump when the charger comes.
    // Until the wall is down, chargers come from behind, one at a time.
    void ChargerField()
    {
        const float breath = 5;                     // seconds until another charger replaces a beaten one
        var hidden = new Dictionary<float,
            SceneObject[]>
        { [598] = [Pickups.Key(2), Pickups.LargePip(pips.TakeLargePipNumber())], [642] = [Pickups.LargePip(pips.TakeLargePipNumber())], [686] = [] };
        foreach (var (x, finds) in hidden)
        {
            var wall = Put(Riding.HazelWall(), x, FloorAt(x));
            var isGone = wall.Add<DestructionSwitchCondition>(d => (d.references, d.triggerOnlyOnce) = ([wall.Get<Destructible>()], true));
            var chargers = Fight.Spawner((x - 34, FloorAt(x - 34)), (x - 28, FloorAt(x - 28)), _ => ["Charger"])
                .Tuned(s => (s.repeat, s.restartsTimerOnLoss, s.timeBetweenSpawn) = (true, true, new(breath, breath)));
            var before = Zone("Before the wall", x - 10, 30, 16, 70);
            When(Reached(before)).Unless(isGone).Then(chargers);
            new DoorApproach(from: x - 36, x, FloorAt(x), isGone).ShowsHint(Hints.Horns, patience: 20); // a long wait, because even players who know the trick must wait for a charger
            if (x > 600) Put(Riding.Rope(letsRidersPass: true), x - 38, FloorAt(x - 38));               // holds back chargers that run the wrong way
            foreach (var (place, find) in finds.Index()) When(isGone).Then(Put(find, x + 5 * place, FloorAt(x) + 5).SwitchedOn(), stays: true);
            back.Put("things/glow", X(x), Y(FloorAt(x) + 8), 1.4f, own: FarScenery.Shine(0.25f));
        }
        foreach (float x in new[] { 578f, 664 })
            Put(Template("Washing").Child("Art", o => o.At(0, 0, 0.8f).Drawn("meadow/things/red-washing").Sways(degrees: 3, seconds: 2)), x,
                FloorAt(x) + 16);
        pips.Arc(3, (570, 4), (584, 4)).Arc(3, (612, 4), (628, 4)).Arc(3, (656, 4), (672, 4)).Web(620, 20);
        Put(Props.Apple(), 616, FloorAt(616) + Props.Radius);
    }

    // A ditch 32 units wide. The fizzy barrel at its bottom makes Borrak rise to the cloud.
    void Ditch()
    {
        const float middle = 776;
        Put(Riding.Stable(), 700, FloorAt(700));
        foreach (var (x, y) in new[] { (719f, 12f), (741, 16) }) WaspAt(x, FloorAt(x) + y, watch: x - 24);
        Put(FizzyBarrel.Make(), middle + 2, FloorAt(middle));
        Put(Template("Cloud").Child("Art", o => o.At(0, 0, 0.6f).Scaled(1.2f, 1.2f).Drawn("meadow/things/pip-cloud").Sways(degrees: 2, seconds: 4)),
            middle, 33);
        pips.Arc(3, (middle - 7, 29), (middle + 7, 29), rise: 2).Arc(3, (middle - 5, 34), (middle + 5, 34), rise: 1).Large(middle - 8, -3).Web(768, 14);
        Thickets.Grow(middle - 8, -7);
        Put(Props.Apple(), 755, FloorAt(755) + Props.Radius);
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 735, FloorAt(735)).BehindLeaves();
        Put(Pickups.Key(3), middle, 42);
    }

    static void WaspAt(float x, float y, float watch) =>
        When(Reached(Zone("Wasp's watch", watch, 20, 8, 200))).Then(Fight.Spawner((x + 10, y + 34), (x, y), _ => ["Wasp"]));

    void LongBrambles()
    {
        Put(Riding.Stable(), 796, FloorAt(796)).Get<Kennel>().firstOffset = 1;
        foreach (var (from, to) in new[] { (808f, 838f), (854, 896), (912, 948) })
            Thorns(from, to, FloorAt((from + to) / 2));
        foreach (float x in new[] { 846f, 904 })
        {
            Put(Riding.Island(), x, FloorAt(x) - 1);
            Put(Riding.Stable(), x - 4, FloorAt(x) + 2);
        }
        foreach (float x in new[] { 812f, 830, 866, 884, 924, 942 }) Put(Riding.Hurdle(), x, FloorAt(x));
        pips.Arc(4, (806, 4), (836, 4), rise: 5).Arc(5, (858, 4), (892, 4), rise: 5).Arc(5, (916, 5), (952, 5), rise: 5).Large(821, 15).Large(875, 15)
            .Large(933, 15).Large(900, 18);
        // The lantern opens the bud gate for three seconds. Each charger sleeps until a hero leaves the island on its left.
        var lamp = DarkLantern.OnRope(872, 12, rope: 12, 3).LitByRiders();
        When(lamp.IsLit).Then(BudGate.At(898, FloorAt(898)));
        new DoorApproach(from: 842, door: 898, FloorAt(898), lamp.IsLit).ShowsHint(Hints.Race);
        foreach (float x in new[] { 890f, 950 }) Sleepers.At("Charger", x, FloorAt(x) + 0.5f, wakesWithin: 22);
        Ribbon(970);
        // The key appears above the farther island when both islands' plates are held down at once. A hound left on a plate counts.
        var key = Put(Pickups.Key(5), 909, FloorAt(909) + 10);
        SwitchCondition[] plates = [.. new[] { 850f, 908 }.Select(x => Plate(x, "Island", width: 5, y: FloorAt(x) + 2))];
        When(plates).Then(key.SwitchedOn(), stays: true);
    }

    void HornBlowerOnLeaf()
    {
        const float bears = 40;                     // seconds until the leaf droops under the foe that stands on it
        const float stem = 13.4f;                   // units: length of the leaf's stem
        var leaf = (x: 1060f, y: 36f);
        Heroes.Lantern(3, 1017, FloorAt(1017));
        var fight = new Fight(1030, 1090, FloorAt) { ExtraFoes = ["Fry"] }.AddToNextWave("Caller", leaf.x, leaf.y + 1).Wave("Hound")
            .Wave("Hound", "Beetle", "Fry", "FryDotted").Wave("Hound", "Charger", "Fry", "Wasp").Rains(pips, small: 6, large: 1).WinsKey();
        // The leaf droops in the end, so heroes who leave the caller until last needn't climb.
        var droops = new ObjectClip("On", 0.9f).Turn("Art", (0, 0), (0.3f, 9), (0.5f, 4), (0.9f, -38)).Switch("Top", (0, true), (0.6f, false))
            .Switch("Ends", (0, true), (0.6f, false));
        var perch =
            Put(Template("Leaf")
                .Child("Top", o => o.OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(18, 0.8f), new(0, -0.4f)))
                    .With<PlatformEffector>(p => p.arc = 150))
            // the leaf's ends are marked, or the foe who stands on the leaf would walk off
            .Child("Ends", ends => ends.Child(Ledges.Mark(), o => o.At(-7.5f, 0)).Child(Ledges.Mark(), o => o.At(7.5f, 0).Scaled(-1, 1)))
            .Child("Art", o => o.At(0, -stem, 0.5f).Child("Leaf", l => l.At(0, stem).Scaled(1, 1.12f).Drawn("meadow/mill/perch"))), leaf.x, leaf.y);
        When(HeldFor(fight.DuringFight, bears)).Then(perch.WithOnOffClips(droops, "Twig_Creak", new ObjectClip("Off", 0.1f), ""), stays: true);
        Mill();
        Heroes.Exit(End, FloorAt(End));
    }

    // Two large pips ride on the mill's sails.
    void Mill()
    {
        const float x = End + 1, hub = 21.3f;          // units from the mill's foot up to its hub
        float foot = FloorAt(x);
        Put(Template("Mill").Child("Tower", o => o.At(0, -0.3f, 1.2f).Drawn("meadow/mill/mill"))
            .Child("Door", o => o.At(0, -0.2f, 1.1f).Drawn("meadow/mill/mill-door"))
            .Child("Miller", o => o.At(-4.2f, 8, 1.1f).Scaled(0.6f, 0.6f)
                .Child("Looks", l => l.Drawn("meadow/mill/miller").Sways(degrees: 3, seconds: 2.4f))
                .Child("Sneezes", l => l.Drawn("meadow/mill/miller-sneezes").Off())
                .With<ClipPlayer>(p => p.clip = new ObjectClip("Sneeze", 7, loops: true).Switch("Looks", (0, true), (5.6f, false), (6.6f, true))
                    .Switch("Sneezes", (0, false), (5.6f, true), (6.6f, false)))),
                    x, foot);
        var sails =
            Put(Template("Sails").Child("Art", o => o.At(0, 0, 0.9f).Drawn("meadow/mill/mill-sails")).With<ClipPlayer>(p => p.clip = Turning), x,
                foot + hub);
        foreach (float side in new[] { -9.5f, 9.5f }) sails.Child(Pickups.LargePip(pips.TakeLargePipNumber()), o => o.At(side, 0));
        Put(Pickups.Playbill(0), x - 5.5f, foot + 3.5f);
    }
}
