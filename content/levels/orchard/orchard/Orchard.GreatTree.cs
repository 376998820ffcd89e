using static Brondelix.Content.CameraMarks;

namespace Brondelix.Content;

// The last climb: three lanterns wake the tree, its top bough unfolds, and a door opens there.
public sealed partial class Orchard
{
    const float TreeMiddle = GreatTree.TrunkX, TopBoughY = 96, DoorX = 896, DoorSize = 0.66f;
    const float TreeWakingTime = 8;                             // seconds for which everybody watches the tree wake

    void TheGreatTree()
    {
        foreach (var (y, side) in new[] { (46, -1), (56, 1), (66, -1), (76, 1), (86, -1) })
        {
            Put(Boughs.GreatTreeBough(side), TreeMiddle + 4 * side, y);
            pips.Large(TreeMiddle + 30 * side, y + (y == 46 ? 10 : 4));
        }
        pips.Arc(3, (890, 48), (902, 56), rise: 3);             // shows that the way up leads from side to side

        (float x, float y)[] places = [(872, 60), (918, 70), (872, 80)];
        var lanterns = Array.ConvertAll(places, at => DarkLantern.OnRope(at.x, at.y, rope: 3.2f).IsLit);
        var tree = new GreatTree(ropes, places);
        var (woken, dazzled) = Folk.Owl(901, 82.5f, depth: 1.7f);
        foreach (var (storey, lit) in lanterns.Index()) When(lit).Then(tree.WakeStorey(storey));
        foreach (var (at, lit) in places.Zip(lanterns)) Hints.Until(lit, Hints.Drop, Zone("Over a lantern", at.x, at.y + 9, 16, 4));
        var isAwake = Place("Tree is awake").Add<ToggleActivable>();
        When(lanterns).Then(isAwake);
        Hints.Until(isAwake.IsOn(), Hints.Tree, AnybodyIn(Zone("At the foot of the tree", (862 + End) / 2, 46, End - 862, 24)), patience: 12, about: At("First lantern", places[0].x, places[0].y).Transform);
        var wasSeen = Place("Tree was seen").Add<ToggleActivable>();
        When(lanterns).Then(wasSeen, after: TreeWakingTime);
        Hints.Whenever(wasSeen.IsOn(), Hints.LitDoor, about: At("Lit door", DoorX, TopBoughY + 5).Transform);
        ShutDoor(lanterns);
        Wasps(lanterns);
        WhenAny(lanterns).Then(woken, after: 0.6f);

        var night = new NightView(TreeMiddle, 90);
        When(TeamIsAt(TreeMiddle + 10, 75, 250)).Then(night.Appear);
        WhenAny([TeamIsAt(TreeMiddle + 25, 75, 120), .. lanterns]).Then(night.Nightfall);
        BrightenHeroes(TreeMiddle - 45, End + 100);
        Shift(TreeMiddle + 10, 90, 130, new(0, 5, -14));        // so large that heroes on the top bough stay inside: if they entered this zone again, its view would replace the wide view
        Zone("All in view", TreeMiddle + 5, 100, 110, 160).With<KeepEverybodyInView>();
        var wideView = WideView();
        var clearView = Place("Clear view").Add<PlayerUIActivable>(a => a.actionType = PlayerUIActivable.PlayerUIActivableType.KeepPanelsHidden);
        When(lanterns).Then(clearView).Then(wideView).Then(tree.WakeCrown, after: 0.5f).Then(night.LightUp).Then(TreeTopAwakening(), after: 1.6f).Then(dazzled, after: 1.6f)
            .ThenOff(wideView, after: 4.5f);                    // the door has opened by then, and heroes would be too small on screen for the last climb
        Bluebells();
    }

    // One wasp guards the foot of the tree, and two more come when the first lantern is lit.
    // Once all lanterns are lit, the tree is so bright that all wasps are beaten.
    static void Wasps(SwitchCondition[] lanterns)
    {
        var isStirred = Place("Stirred").Add<ToggleActivable>();
        WhenAny(lanterns).Then(isStirred, stays: true);
        EnemySpawnerActivable[] nests =
        [
            Flyer("Wasp", 900, 58, Reached(Zone("Wasp's watch", 866, 60, 8, 200))),
            Flyer("Wasp", 908, 68, isStirred.IsOn()),
            Flyer("Wasp", 884, 78, isStirred.IsOn()),
        ];
        When(lanterns).Then(Fight.DefeatAllFrom(nests), after: 0.3f);
    }

    // The shut door, in sight from the upper boughs long before it opens. For each burning lantern, a berry lights up at its sill.
    void ShutDoor(SwitchCondition[] lanterns)
    {
        back.Put("things/door", X(DoorX), Y(TopBoughY), DoorSize).Tuned<SpriteRenderer>(s => s.color = Color.Hex("#3c3470"));
        foreach (var (lit, berry) in lanterns.Zip(Berries(new(DoorX - 6, TopBoughY - 1), new(DoorX + 6, TopBoughY - 1), lanterns.Length, size: 1.3f)))
            When(lit).Then(berry);
    }

    // While the team is in the tree, the screen shows the whole tree. The wider lens leaves room to zoom out for friends on the ground and at the door.
    static Activable WideView()
    {
        var view = Place("Wide view");
        Shift(TreeMiddle, 90, 200, new(0, 0, -26))
            .Tuned(s => (s.speedType, s.changeFieldOfView, s.newFieldOfView) = (DistanceInterpolate_CameraTrigger.SpeedType.Fast_ONLY_SPECIAL_CASES, true, 47))
            .Transform.SetParent(view.Transform);
        PointOfInterest(TreeMiddle, 105, 100, InfluenceCameraTrigger.InfluenceType.medium, height: 160)
            .Tuned(sight => sight.target = Viewpoint(TreeMiddle, 86)).Transform.SetParent(view.Transform);
        return view.SwitchedOn();
    }

    // The door opens a few seconds after the top bough has unfolded, so that heroes see the playbill and the large pip there first.
    // Heroes who jump past the door stay outside.
    Activable TreeTopAwakening()
    {
        const float opens = 3.8f;                               // seconds from when the bough unfolds until the door appears
        var top = new WakingScenery("Treetop", DoorX, TopBoughY, "Bud_Open");
        foreach (int side in new[] { -1, 1 }) top.Pop(Put(Boughs.GreatTreeBough(side), TreeMiddle - 0.5f * side, TopBoughY), 0, overshoot: 1.12f, seconds: 0.9f);
        top.Pop(top.Hold(back.Put("things/glow", X(DoorX), Y(TopBoughY + 5), 2)), opens + 0.1f, overshoot: 2);
        top.Pop(top.Hold(back.Put("things/door", X(DoorX), Y(TopBoughY), DoorSize)), opens, overshoot: 1.25f);
        top.Show(Put(Pickups.Playbill(0), 886, TopBoughY + 4), 1.2f);
        top.Show(Put(Pickups.LargePip(pips.TakeLargePipNumber()), 871, TopBoughY + 4), 1.3f);
        top.Show(Heroes.Exit(DoorX, TopBoughY).Tuned<BoxCollider>(c => (c.size, c.offset) = (new(7, 1), new(0, 1))), opens + 0.6f);
        return top.WakeUp;
    }

    // Two bells must ring at the same time. Two friends can ring one each; a hero who is alone must run from one bell to the other.
    void Bluebells()
    {
        ToggleActivable Bell(float x, float ropeTo)
        {
            const float top = 52.5f;
            var bell = Put(Signals.Bluebell(), x, top);
            ropes.Band("things/rope", $"M{X(x)} {Y(top)}V{Y(ropeTo)}", 0.12f);
            var rings = TimerAfter(bell.Get<CollisionSwitchCondition>(), 4, 1);
            When(rings.IsOn()).Then(bell.Get<ClipActivable>());
            return rings;
        }

        ToggleActivable[] bells = [Bell(867, 65.5f), Bell(922, 55.5f)];
        FriendHelp.StrikeRemainingTargets((868, 46, bells[0].IsOn()), (921, 46, bells[1].IsOn()));
        foreach (var (bell, berry) in bells.Zip(Berries(new(900.8f, 50.4f), new(907.2f, 50.4f), bells.Length, size: 1.5f))) When(bell.IsOn()).Then(berry);
        var lingers = HeldFor(When(AnybodyIn(Zone("At the dewdrop", 904, 42, 12, 8))), 1.5f);      // only heroes who stay here get the hint about the bells: others may still be reading another hint
        KeyInDew(5, new(904, 42), ropeTo: 55, bells, Hints.BothBells, When(lingers));
    }
}
