using Brondelix.Content.Puppets;
using static SpecialRules;

namespace Brondelix.Content;

// The road from the sleeping Potman to the second kiln.
public sealed partial class KilnRoad
{
    const float PotmanX = 650;                  // x where the Potman lies
    const float FirstKilnX = 634, SecondKilnX = 390, ThirdKilnX = 66;

    static readonly float[] posts = [530, 420, 344];

    SceneObject companion;
    SceneObject roadRules;
    SceneObject overBridge;                     // parent of the places beyond the bridge where a lost Potman comes back; off until the bridge stays open for good

    // The Potman stands where players begin. If he is lost, he comes back at the last of his places along the road that a hero has passed.
    void PotmanCompanion()
    {
        roadRules = Place("On the road");
        foreach (var rule in new[] { RuleType.CameraFocusControlledSpecialRule, RuleType.NoControlledOnRespawn, RuleType.AlliesDontCopyShootSpecialRule })
            Rule(rule).Transform.SetParent(roadRules.Transform);
        overBridge = Place("Over the bridge").Off();
        Transform Beside(float x) => At("His place", x - 7).Transform;
        Transform[] places = [Beside(PotmanX), .. posts.Select(Beside), Beside(252), Beside(170)];
        foreach (var place in places[^2..]) place.SetParent(overBridge.Transform);
        companion = Place("Company")
            .With<Companion>(c =>
                (c.beast, c.posts, c.arrivalFx, c.returnSound) = (Creatures.Reference("PotmanFriend"), places, FightEffects.Burrow, "Potman_Bell"));
        foreach (float x in posts.Append(170)) Put(Kilns.Post(), x);
    }

    // The Potman sleeps: a heap of six pots, with three slugs on each. When half of the slugs are gone, he wakes up and sneezes the others away,
    // so that nobody has to jump for those at the top.
    void Heap()
    {
        pips.Arc(6, (680, 0), (664, 0));
        var heap = At("Heap", PotmanX, 0, 0.2f).Scaled(-1, 1);
        var pots = new SceneObject("Potman", heap.Transform).Shows("PotmanFriend", "Asleep");
        foreach (var (x, y) in new[] { (-6f, 0.6f), (6, 0.6f), (-5, 4), (5, 4), (-1.5f, 6.5f), (2, 9) }) pots.Child("Pot", o => o.At(x, y));
        pots.With<BoneFollowersRoot>(s => s.Name = BoneFollowersRoot.RootName);
        var covered = Place("Covered").Add<ToggleActivable>();
        When(Reached(OnRoad("Somebody comes", PotmanX, 90)))
            .Then(Place("Blanket").Add<SpawnLavaMonsterOnTargetActivable>(a => (a.references, a.toSpawn, a.perBoneCount) = ([heap], SleepingSlug(), 3)),
                stays: true)
            .Then(covered, after: 1, stays: true);

        var few = Zone("On him", PotmanX, 8, 18, 24).Add<ObjectCountInZoneSwitchCondition>(c =>
        {
            (c.options.layers, c.onlyRootObjects) = (LayerMask.Of(Layers.Water), false);
            (c.conditionType, c.valueToCompare) = (TavikMath.FloatConditionType.InferiorEquals, 9);
        });
        var sneezes = Zone("Sneeze", PotmanX, 8, 30, 30)
            .With<DamageTrigger>(d =>
                (d.killInstantly, d.layers, d.targetType) =
                    (true, LayerMask.Of(Layers.EnemyDamageReceiver, Layers.Water), DamageTrigger.TargetType.Enemies))
            .SwitchedOn();
        ToggleActivable awake = Place("Awake").Add<ToggleActivable>();
        When(covered.IsOn(), few).Then(awake, stays: true);
        When(awake.IsOn()).Then(sneezes, stays: true)
            .ThenOff(heap.Add<EnableActivable>(e => (e.references, e.startActive) = ([heap], true)), after: 0.3f, stays: true);
        var isOnHisWay = Reached(OnRoad("Behind the first door", FirstKilnX / 2 - 20, FirstKilnX));
        WhenAny(awake.IsOn(), isOnHisWay).Then(companion.SwitchedOn(), after: 0.3f, stays: true);
        const float Behind = Start + 20;            // x of the wall behind the heroes
        var beforeTheDoor = OnRoad("Before the first door", (Behind + FirstKilnX) / 2, Behind - FirstKilnX);
        Hints.Until(awake.IsOn(), Hints.Slugs, beforeTheDoor);
        var isRidden = OnRoad("He is ridden", PotmanX, 60)
            .Add<ContactSwitchCondition>(c => (c.options = CollisionOptions.Heroes).controllerType = CustomControllerType.Controlled);
        When(awake.IsOn(), AnybodyIn(beforeTheDoor)).Unless(isOnHisWay).Unless(isRidden)
            .Then(Hints.Show(Hints.Carries).Tuned(a => (a.duration, a.repeatAfter) = (0, 10)), after: 1);
        Folk.Says("Kiln/Wakes", PotmanX + 20, 15, When(TimerAfter(awake.IsOn(), 5).IsOn()));
        pips.Arc(4, (652, 16), (644, 16), rise: 3);
    }

    // One of the slugs that lie on the sleeping Potman. Unlike other slugs, it hurts nobody who touches it.
    static SceneObject SleepingSlug() => ((Creature)Cast.Make("EmberSlug")).Make().Tuned<EmberHug>(h => h.Enabled = false)
        .Tuned<LavaMonsterFight>(f => f.attackColliders.attackCol.Enabled = false);

    /// A door that opens to the Potman's fist, and to players who begin behind it.
    static Switch KilnDoor(float x)
    {
        var door = Put(Kilns.Door(), x);
        var isOpen = Place("Opens").Add<ToggleActivable>();
        WhenAny(door.Get<MightyBlowSwitchCondition>(), Reached(OnRoad("Behind the door", x - 50, 60))).Then(isOpen, stays: true);
        var way = new DoorApproach(from: x + 32, x, 0, isOpen.IsOn(), RoadHeight).ShowsHint(Hints.Fist, CustomControllerType.Controlled);
        if (x == SecondKilnX) way.ShowsHint(Hints.Carries, CustomControllerType.Player, stays: 3); // not yet at the first door, where players still have to wake the Potman
        if (x == ThirdKilnX)
        {
            way.ShowsHint(Hints.Fetch, CustomControllerType.Player, stays: 3);                  // the Potman is still stuck in the draught
            new DoorApproach(from: 230, x, 0, isOpen.IsOn(), RoadHeight);                       // the camera follows heroes who go and fetch the Potman
        }
        return When(isOpen.IsOn()).Then(door.Get<ClipActivable>(), stays: true);
    }

    // Players begin with a wall behind them. Until the first door is open, the view ends at this wall, so that it also shows the sleeping Potman.
    void FirstDoor()
    {
        const float wall = 8, top = 30;             // units of the wall that are seen, and the height of the frame
        var begins = At("Begins", FirstKilnX, top / 2).With<CameraFrame>(f =>
        {
            (f.width, f.height) = (2 * (700 + wall - FirstKilnX), top);
            (f.blockUp, f.blockDown, f.blockLeft) = (false, false, false);
        });
        var hasBegun = Place("Has begun").Add<EnableActivable>(e => (e.references, e.startActive) = ([begins], true));
        KilnDoor(FirstKilnX).ThenOff(hasBegun, stays: true);
        onRoofs.ThenOff(hasBegun, stays: true);     // players who begin at a later lantern don't open this door: without this line, the camera frame would still end their view at the wall
        pips.Arc(3, (626, 0), (618, 0), rise: 2);
        PipShelf(604, 14);
        pips.Large(634, 21).Large(590, 26);
    }

    // A shelf that only the Potman's fist can bring down.
    void PipShelf(float x, float y)
    {
        var shelf = Put(Kilns.Shelf(y), x);
        var falls = When(shelf.Get<MightyBlowSwitchCondition>()).Then(shelf.Get<ClipActivable>(), stays: true);
        for (int i = 0; i < 3; i++)
            falls.Then(Put(Fight.Falling(Pickups.Pip(pips.TakePipNumber())), x + 4 * (i - 1), 3.8f).SwitchedOn(), after: i == 0 ? 0.2f : 0.1f,
                stays: true);
    }

    // Chargers come along the road. Players can fight them, or let them run into the kiln.
    void ChargerLane()
    {
        foreach (var (x, watch) in new[] { (510f, 572f), (445, 506) })
            When(Reached(OnRoad("Charger's watch", watch, 6))).Then(Fight.Spawner((x - 30, 0), (x, 0), _ => ["Charger"]));
        pips.Arc(6, (576, 0), (546, 0)).Large(520, 27).Large(486, 27);
        Put(Pickups.Key(1), 500, 37);
        Put(Refills.Heart(), 536, 6);
    }

    void Tea()
    {
        pips.Arc(3, (448, 0), (438, 0)).Large(430, 26).Web(412, 18);
        LoosePot(418);
    }

    void SecondDoor()
    {
        var opened = KilnDoor(SecondKilnX);
        pips.Arc(4, (380, 0), (368, 0)).Large(386, 21).Large(352, 22);
        Heroes.Lantern(1, 358, 0);
        EmberFriends(opened);
    }

    KeepsUp followingEmbers;                    // the slugs that come along
    SceneObject[] emberLights = [];             // glow around these slugs

    SceneObject LoosePot(float x)
    {
        var pot = Put(Kilns.LoosePot(), x, Props.Radius);
        pots.Add(pot.Get<Collider>());
        return pot;
    }

    readonly List<Collider> pots = new();

    // Six friendly slugs come out when the second door opens. They follow the heroes and light the road.
    void EmberFriends(Switch opened)
    {
        var slugs = Fight.Spawner((SecondKilnX - 8, 0), (SecondKilnX - 16, 0), _ => [.. Enumerable.Repeat("EmberSlug", 6)]);
        var brought = slugs.Object.Add<SpawnerReference>();
        emberLights = [.. Enumerable.Range(0, 6).Select(i => At("Warm light", 0).Child("Glow", o => o.Scaled(1.8f, 1.8f).Glows()).Off())];
        followingEmbers = slugs.Object.Add<KeepsUp>(k => (k.embers, k.lights, k.onNewEmber) = (brought, emberLights,
        [
            Place("Friends")
                .Add<ChangeLavaMonsterTargetActivable>(a =>
                    (a.references, a.targetType) = ([brought], ChangeLavaMonsterTargetActivable.TargetType.FollowPlayersAsAlly)),
            Place("Spared")
                .Add<LavaMonsterFightTargetActivable>(a =>
                    (a.references, a.paramOnActivate) = ([brought], new() { overrideCanBeHitByPlayers = true, canBeHitByPlayers = false })),
        ]));
        opened.Then(slugs, stays: true);
    }
}
