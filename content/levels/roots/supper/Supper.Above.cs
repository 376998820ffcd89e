using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The upper storey, from right to left, to the door above the place where heroes began.
public sealed partial class SupperUpsideDown
{
    void Landing()
    {
        bells.At(480, UpperFloorY, UpperCeilingY);
        pantryFight.SkippedFrom(Heroes.Lantern(2, 488, UpperFloorY));
        Put(Refills.Heart(), 474, UpperFloorY + 5);
        pips.Arc(4, (470, UpperFloorY), (454, UpperFloorY));
        // The piggy pot falls whenever a bell rings up here, and the third fall breaks it.
        var pot = bells.AddFalling(Hoards.PiggyPot(pips.TakePipNumber()), 446, UpperFloorY, UpperCeilingY, tall: 5);
        When(isUpstairs)
            .Then(Place("Falls of the pot")
                .Add<BreaksAfterFalls>(w => (w.thing, w.upsideDownToggle) = (pot.GetBelow<Destructible>(true), bells.UpsideDownToggle)).Object.SwitchedOn(), stays: true);
        Put(Hoards.Nutshell(Pickups.Key(3)), 452, UpperCeilingY).Turned(180);
        Put(Pickups.Playbill(0), 468, UpperCeilingY - 4);
    }

    // The jar needs twelve berries. Seven grow on the floor and seven on the ceiling, so that heroes needn't go back for one that they missed.
    // Ringing a bell spills the berries that heroes carry. They should take the first ones to the jar before they ring.
    void BerryGarden()
    {
        const float gate = 302, funnel = 310, sneezes = 10;          // x of the gate and of the funnels; seconds of sneezing
        bells.At(370, UpperFloorY, UpperCeilingY);
        var garden = Place("Berry garden").Off().Add<global::BerryGarden>();
        List<SceneObject> ripe = [], picked = [];
        float[] standing = [432, 418, 392, 382, 354, 342, 325], hanging = [436, 420, 398, 384, 356, 344, 325];
        foreach (var (x, hangs) in standing.Select(x => (x, false)).Concat(hanging.Select(x => (x, true))))
        {
            var bush =
                Put(Template("Berries").Child("Ripe", o => o.Tagged("BabyPeach").At(0, -0.3f, 0.5f).Drawn("supper/garden/bush"))
                    .Child("Picked", o => o.At(0, -0.3f, 0.5f).Drawn("supper/garden/bush-picked").Off()), x, hangs ? UpperCeilingY : UpperFloorY)
                .Turned(hangs ? 180 : 0);
            ripe.Add(bush.Transform.Find("Ripe").Object);
            picked.Add(bush.Transform.Find("Picked").Object);
        }
        var jar = Put(Template("Cook's jar").Child("Glass", o => o.At(0, -5, 0.6f).Drawn("supper/garden/jar"))
            .Child("Berries",
                o => HeapBerries(o, 0.59f, Enumerable.Range(0, 12)
                    .Select(i => new Vector2(1.62f * (i % 4 - 1.5f) + (i / 4 == 1 ? 0.2f : 0), -4.05f + 1.5f * (i / 4)))))
            .Child("Label", o => o.At(0, -1, 0.58f).Drawn("supper/garden/jar-label"))
            .Child("Left", o => o.At(0, -1, 0.57f).With<Text>(t => (t.size, t.color, t.wraps) = (1.9f, Color.Hex("#a84a6a"), false))), funnel + 1,
            (UpperFloorY + UpperCeilingY) / 2);
        SceneObject Basket() =>
            Put(Template("Basket").Child("Berries", o => HeapBerries(o, -0.39f, BasketHeap))
                .Child("Art", o => o.At(0, -1.5f, -0.4f).Drawn("supper/garden/basket")), 330, UpperFloorY - 6)
            .Off();
        ToggleActivable half = Place("Six are in").Add<ToggleActivable>(), full = Place("Twelve are in").Add<ToggleActivable>(),
            bare = Place("The others grow overhead").Add<ToggleActivable>(), begun = Place("The first are in").Add<ToggleActivable>();
        garden.Tuned(g =>
        {
            (g.ripe, g.picked, g.upsideDownToggle) = ([.. ripe], [.. picked], bells.UpsideDownToggle);
            (g.halfFullToggle, g.fullToggle, g.bareToggle, g.notEmptyToggle) = (half, full, bare, begun);
            (g.jar, g.missingCount) = (jar.Transform.Find("Berries"), jar.GetBelow<Text>());
            g.funnels =
                [.. new[] { UpperFloorY, UpperCeilingY }.Select(side =>
                    Put(Template("Funnel").Child("Art", o => o.At(0, 0, 0.5f).Drawn("supper/garden/funnel")), funnel, side)
                    .Turned(side == UpperFloorY ? 0 : 180).Transform)];
            g.baskets = [.. Enumerable.Range(0, 4).Select(_ => Basket())];
            g.heaps = [.. g.baskets.Select(basket => basket.Transform.Find("Berries"))];
            g.basketManager = g.Object.Add<FruitBasketManager>(m => m.allPlayersFsm = [.. g.baskets.Select(_ => Scripting.AddScript(Place("Basket's script")))]);
            g.next = Arrows.Hopping();
            (g.pickSound, g.pourSound, g.spillSound) = ("Dew_Burst", "Pot_Rattle", "Thing_Struck");
        }).Object.Active = true;

        new DoorApproach(from: 440, gate, UpperFloorY, full.IsOn(), tall: UpperCeilingY - UpperFloorY).Reminds(Hints.Berries, after: 20, unless: begun.IsOn());
        Hints.Whenever(bare.IsOn(), Hints.MoreBerries).Then(MushroomBells.Arrow(370, UpperFloorY, UpperCeilingY));
        BudGate.PairAt(gate, UpperFloorY, UpperCeilingY).ForEach(bud => When(full.IsOn()).Then(bud, stays: true));
        When(half.IsOn()).Then(Fight.Spawner((330, UpperCeilingY - 8), (345, UpperFloorY + 12), players => ["WaspSergeant", .. Enumerable.Repeat("Diver", 1 + players)]));

        // Biting the pepper makes heroes sneeze with each blow for a while.
        // Meanwhile, the first player's hero strikes foes in front of him automatically as long as he stands still.
        var pepper = Put(Template("Pepper").Child("Art", o => o.At(0, -0.2f, 0.4f).Drawn("supper/garden/pepper").Sways(degrees: 5, seconds: 1.3f)), 405, UpperFloorY);
        var bitten = Zone("Pepper", 405, UpperFloorY + 4, 4, 8)
            .Add<CollisionSwitchCondition>(c => (c.options, c.onlyActivateFirstTime, c.cooldown) = (CollisionOptions.Heroes, false, sneezes));
        When(TimerAfter(bitten, sneezes).IsOn())
            .Then(At("Sneezing", 405, UpperFloorY).With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.AutoAtkSpecialRule)
                .With<Sneezes>(s => (s.sound, s.cloudFx) = ("Charger_Sneeze", FightEffects.ShotBurst)).SwitchedOn())
            .ThenOff(Place("Pepper grows").Add<EnableActivable>(e => (e.references, e.startActive) = ([pepper], true)));

        pips.Arc(3, (428, UpperFloorY), (410, UpperFloorY));
        CeilingPips(3, 410, 392, UpperCeilingY).Large(370, UpperFloorY + 7).Large(370, UpperCeilingY - 7).Web(330, 66);
        bells.AddFalling(Template("Apple").OnLayer(Layers.Projectile).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2, true))
            .Child("Art", o => o.At(0, 0, -0.2f).Scaled(1.4f, 1.4f).Drawn("supper/apple-up")), 330, UpperFloorY + 2, UpperCeilingY, tall: 2);
    }

    static readonly Vector2[] BasketHeap =
        [new(-0.5f, 1.1f), new(0.7f, 1.05f), new(-1.2f, 1.5f), new(1.3f, 1.45f), new(0, 1.9f), new(-0.75f, 2.4f), new(0.8f, 2.35f), new(0, 2.95f),
            new(0, 1.2f)];

    static void HeapBerries(SceneObject heap, float z, IEnumerable<Vector2> places)
    {
        foreach (var place in places) heap.Child("Berry", o => o.At(place.X, place.Y, z).Scaled(0.86f, 0.86f).Drawn("supper/garden/berry").Off());
    }

    // Jump over the three guards: the roller rolls after you, off his shelf and through them all.
    void Skittles()
    {
        const float shelf = 66;
        Ruler(287, UpperCeilingY);                  // stops heroes who run along the ceiling, or they could pass above the guards
        Shelf("Roller's shelf", 266, shelf, 32);
        foreach (float x in new[] { 259f, 275 }) rooms.Put("larder/shelf-1", X(x), Y(shelf));
        var isThere = Reached(Zone("Over the skittles", 229, UpperFloorY + 16, 8, 34)); // wakes the roller before heroes are past the guards, or nobody would see him come
        var roller = Sleepers.At("Roller", 264, shelf + 0.5f, StateNames.RollingAttack, wakesWithin: 4, isThere);
        var guards = new[] { 214f, 222, 230 }.Select(x => Sleepers.At("Guard", x, UpperFloorY + 0.5f, wakesWithin: 0.5f)).ToArray();
        pips.Arc(6, (284, UpperFloorY), (240, UpperFloorY)).Large(276, shelf + 4).Large(260, shelf + 4).Large(222, UpperFloorY + 13).Web(246, 58);
        Thickets.Grow(276, shelf, 0.9f);
        var falls = Zone("Falls through", 246, 58, 8, 8)
            .Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (LayerMask.Of(Layers.Enemy), true));
        When(falls).Then(Zone("Shaken", 246, 58, 5, 5).OnLayer(Layers.Projectile).With<RigidBody>(b => b.Kind = BodyKind.Kinematic).SwitchedOn(), stays: true);

        // When the roller has knocked over all three guards, Mr Worm holds up a card with a ten.
        var judge = Template("Judge").Child(MrWorm.In("nightcap"), worm => worm.At(0, 0, 0.02f))
            .Child("Card", o => o.At(4, 3, 0.01f).Scaled(0.1f, 0.1f).Drawn("supper/card-ten").Off());
        var judges = new ObjectClip("On", 3).Faces("Worm", (0, "shocked"), (0.5f, "content")).Switch("Card", (0, true))
            .Scale("Card", (0, 0.1f, 0.1f), (0.5f, 0.1f, 0.1f), (0.7f, 1.25f, 1.25f), (0.85f, 1, 1))
            .Place("Worm", (0, 0, 0), (0.5f, 0, 3), (0.8f, 0, 0), (1.1f, 0, 2), (1.4f, 0, 0));
        Place("Skittles")
            .With<Skittles>(s =>
                (s.ball, s.pins, s.onStrike, s.sound) =
                    (roller, guards, MrWorm.Act(judge, 196, UpperFloorY, judges, Sounding.Music.FightWon), "Thing_Struck"));

        // If both bells ring shortly after each other, nothing falls for a moment, and the key leaves its jar.
        SwitchCondition[] rung = [.. new[] { 294f, 204 }.Select(x => TimerAfter(bells.At(x, UpperFloorY, UpperCeilingY), 7, 1).IsOn())];
        var jar = Put(Template("Key jar").Child("Art", o => o.At(0, -2.5f, 0.3f).Drawn("supper/key-jar").Sways(degrees: 4, seconds: 2)), 210, UpperCeilingY - 21);
        var cancelled = When(rung).Then(Put(Pickups.Key(5), 210, UpperCeilingY - 23).SwitchedOn(), stays: true)
            .ThenOff(Place("Jar opens").Add<EnableActivable>(e => (e.references, e.startActive) = ([jar], true)), stays: true);
        cancelled.Then(bells.SuspendGravity(seconds: 2), stays: true);
    }

    // The stove stands on the chimney from the storey below. The two terrible eyes in it belong to a sooty little mole.
    void Stove()
    {
        const float x = 172;
        var stove =
            Put(Template("Stove").OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(9, 10), new(0, 5), true))
            .Child("Shut", o => o.At(0, -0.2f, 0.8f).Drawn("supper/stove")).Child("Open", o => o.At(0, -0.2f, 0.8f).Drawn("supper/stove-open").Off()), x, UpperFloorY);
        var struck = stove.Add<CollisionSwitchCondition>(c => c.options.layers = Hoards.BlowLayers);
        When(struck)
            .Then(stove.WithOnOffClips(new ObjectClip("On", 0.5f).Switch("Shut", (0, false)).Switch("Open", (0, true))
                .Scale("Open", (0, 1.15f, 0.85f), (0.15f, 0.95f, 1.08f), (0.4f, 1, 1)), "Thing_Struck", new ObjectClip("Off", 0.1f), ""),
                stays: true)
            .Then(Put(Pickups.Playbill(1), x - 9, UpperFloorY + 4).SwitchedOn(), after: 0.4f, stays: true);
        Heroes.Lantern(3, 142, UpperFloorY);
        Put(Refills.Heart(), 134, UpperFloorY + 5);
        pips.Arc(4, (160, UpperFloorY), (148, UpperFloorY));
    }

    // While heroes are on the floor, all foes fight. While a bell keeps them on the ceiling, only flying foes do.
    void TheSupper()
    {
        const float middle = 72, table = 66, pot = 61;
        var bell = bells.At(middle, UpperFloorY, UpperCeilingY);
        var fight =
            new Fight(42, 102, _ => UpperFloorY, UpperCeilingY - UpperFloorY, gates: Fight.Gates.BudPairs) { ExtraFoes = ["Diver"] }.Wave("Guard", "Guard", "Diver",
                "WaspSergeant")
            .Wave("Guard", "Diver", "Diver", "WaspSergeant", "WaspSergeant").Wave("Roller", "Guard", "Diver", "WaspSergeant", "WaspSergeant")
            .Rains(pips, small: 9, large: 8).WinsKey();
        bells.AddFalling(fight.Prizes, UpperFloorY, UpperCeilingY, over: 3.8f);
        fight.DuringFight.Then(bells.All.battleToggle);
        bells.HintWhenForgotten(fight, bell, middle, UpperFloorY, UpperCeilingY);

        var room = new Plane("Dining room", 0.8f, true, "supper");
        float[] seats = [47, 52.5f, 81, 86.5f];
        foreach (float x in seats) room.Put("supper/chair", X(x), Y(UpperCeilingY)).Transform.LocalScale *= new Vector3(1, -1, 1);
        room.Put("supper/table", X(table), Y(UpperCeilingY)).Transform.LocalScale *= new Vector3(1, -1, 1);
        SceneObject Hung(SceneObject o) => o.Scaled(1, -1);
        var soupPot =
            Put(Template("Pot").Child("Shut", o => Hung(o.At(0, 0, 0.65f)).Drawn("supper/supper/pot"))
                .Child("Open", o => Hung(o.At(0, 0, 0.65f)).Drawn("supper/supper/pot-open").Off()), pot, UpperCeilingY - 7);
        var cook =
            Put(Template("Cook").Child("Stands", o => Hung(o.At(0, 0, 0.9f)).Drawn("supper/supper/cook").Sways(degrees: 2, seconds: 2))
                .Child("Calls", o => Hung(o.At(0, 0, 0.9f)).Drawn("supper/supper/cook-calls").Sways(degrees: 5, seconds: 0.4f).Off()), 94, UpperCeilingY);

        // Until the fight is won, a shade dims the dining room behind the fighters and behind the buds that shut them in.
        const float from = 32, to = 128, drawn = 64 / 40f;          // units: x of the shade's two ends; width and height of its drawing
        Color dim = Color.Hex("#5a3a80").WithAlpha(0.55f), clear = dim.WithAlpha(0);
        var shade = Put(Template("Shade").Child("Sheet",
            o => o.At(0, 0, 0.62f).Scaled((to - from) / drawn, (UpperCeilingY - UpperFloorY) / drawn).Drawn("orchard/sky/sheet", dim)), (from + to) / 2, UpperFloorY + HalfRoomHeight);
        fight.Won.Then(shade.WithOnOffClips(new ObjectClip("On", 1).Tint("Sheet", (0, dim), (1, clear)), "", new ObjectClip("Off", 0.1f), ""), stays: true);

        var isOver = Place("Supper is over").Add<ToggleActivable>();
        fight.ShowsWayOnAfter(isOver.IsOn());
        var supper = Place("Supper").Add<CeilingSupper>(s =>
        {
            (s.topsyTurvy, s.isOver) = (bells.All, isOver);
            s.chairs = [.. seats.Select(x => At("Seat", x, UpperCeilingY - 2).Transform)];
            s.belts =
                [.. seats.Select(x =>
                    Put(Template("Belt").Child("Art", o => Hung(o.At(0, 0, -0.5f)).Drawn("supper/supper/belt")), x, UpperCeilingY - 4).Off())];
            s.lid = soupPot.WithOnOffClips(new ObjectClip("On", 0.4f).Switch("Shut", (0, false)).Switch("Open", (0, true)), "Pot_Rattle",
                new ObjectClip("Off", 0.1f), "");
            s.soup = Soup(pot, UpperCeilingY - 14);
        });
        fight.Won.Then(cook.WithOnOffClips(new ObjectClip("On", 0.1f).Switch("Stands", (0, false)).Switch("Calls", (0, true)), "",
            new ObjectClip("Off", 0.1f), ""),
            stays: true)
            .Then(supper, after: 2.5f, stays: true);

        When(isOver.IsOn()).Then(Dialogs.Play(Dialogs.Soaked), stays: true)
            .Then(Put(Template("Door").Child("Art", o => o.At(0, 0, 0.7f).Drawn("roots/things/exit")), DoorX, UpperFloorY).SwitchedOn(), stays: true)
            .Then(Heroes.Exit(DoorX, UpperFloorY).SwitchedOn(), stays: true);
    }

    // The soup pours onto Mr Worm, who only came to complain.
    static ClipActivable Soup(float x, float from)
    {
        const float piece = 12.8f, hits = 0.45f, ends = 2.1f, leaves = 7;       // height of the drawing in units; seconds until the soup hits Mr Worm, until it ends, and until he leaves
        const float hat = 6.5f;                                                 // units from the floor up to Mr Worm's nightcap
        float deep = from - UpperFloorY, way = deep - hat;
        var soup = Template("Soup").Child("Worm", o => o.At(0, -deep, -0.35f).Child(MrWorm.In("nightcap")).Off())
            .Child("Soup", o => o.At(0, 0, -0.4f).Child("Upper", u => u.Scaled(1, way / 2 / piece).Drawn("supper/supper/soup"))
                .Child("Lower", l => l.At(0, -way / 2).Scaled(1, way / 2 / piece).Drawn("supper/supper/soup")).Off())
            .Child("Splash", o => o.At(0, -way - 0.5f, -0.45f).Drawn("supper/supper/splash").Off());
        var pours = new ObjectClip("On", leaves).Faces("Worm/Worm", (0, "content"), (hits, "shocked"), (ends + 0.3f, "cross"))
            .Switch("Worm", (0, true), (leaves - 0.1f, false))
            .Scale("Worm", (0, 1, 0), (0.25f, 0.9f, 1.15f), (0.35f, 1, 1), (hits, 1.15f, 0.8f), (hits + 0.2f, 1, 1), (leaves - 0.5f, 1, 1), (leaves - 0.2f, 1, 0))
            .Switch("Soup", (0, true), (ends + hits, false))
            .Scale("Soup", (0, 0.7f, 0.02f), (hits, 1, 1), (0.9f, 1.12f, 1), (1.3f, 0.95f, 1), (1.7f, 1.08f, 1), (ends, 0.9f, 1),
                (ends + hits, 0.5f, 0.02f))
            .Place("Soup", (0, 0, 0), (ends, 0, 0), (ends + hits, 0, -way))
            .Switch("Splash", (0, false), (hits, true), (ends + 0.7f, false))
            .Scale("Splash", (hits, 0.4f, 0.3f), (hits + 0.15f, 1.2f, 1.3f), (0.9f, 1, 0.9f), (1.3f, 1.15f, 1.1f), (1.7f, 1, 0.95f), (ends, 1.1f, 1),
                (ends + 0.7f, 0.9f, 0.3f));
        return Put(soup, x, from).WithOnOffClips(pours, "Carp_Throw", new ObjectClip("Off", 0.1f), "");
    }
}
