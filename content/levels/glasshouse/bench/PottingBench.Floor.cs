namespace Brondelix.Content;

// The lowest storey, from left to right: a cabinet that heroes climb by its drawers, and belts that carry foes under stampers.
public sealed partial class PottingBench
{
    void TheShaft()
    {
        Bough(GroundKit.Glasshouse, 35, 29, 10);
        Put(Pickups.Playbill(1), 35, 33).BehindLeaves();
        Moss(46, 0);
        pips.Arc(4, (46, 48), (46, 12)).Large(54, 4);
        Thickets.Grow(54, 0);
    }

    // The upper drawer leads into a room behind the labels. It shuts behind a hero, and opens again.
    void SeedCabinet()
    {
        const float left = 98, high = Drawers.CabinetHeight, wide = Drawers.CabinetWidth, floor = 18, roomWide = 21, wall = 1.6f, stays = 3;
        var cabinet = Put(Template("Cabinet").Child("Art", o => o.At(0, 0, 0.4f).Drawn("glasshouse/bench/cabinet")), left, 0);
        void Block(float x, float y, float width, float height) =>
            cabinet.Child("Block", o => o.At(x + width / 2, y + height / 2).OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                .With<GroundFXInfo>(g => g.type = "Wood").With<BoxCollider>(c => c.size = new(width, height)));
        Block(0, 0, wide, floor);
        Block(roomWide, floor, wide - roomWide, high - floor);
        Block(0, high - 1, roomWide, 1);
        cabinet.Child("Door", o => o.At(wall / 2, (floor + high) / 2).OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
            .With<BoxCollider>(c => c.size = new(wall, high - floor)));
        Boards.JoinFloors(left, high);

        Hints.Remind(Reached(Zone("On the cabinet", left + wide / 2, high + 8, wide, 16)), Hints.Knobs, Zone("Before the cabinet", left - 15, 12, 30, 24));
        Drawers.At(left, 9, stays);
        foreach (float step in new[] { 9f, floor })
            Zone("Friends jump", left - Drawers.Reach / 2, step + 2, 8, 3).With<ForceJumpIAZone>(z => z.col = z.Get<Collider>());
        var drawer = Put(Drawers.Side(), left, floor);
        var knocked = drawer.GetBelow<CollisionSwitchCondition>();
        var isOut = TimerAfter(knocked, stays);
        var inRoom = AnybodyIn(Zone("Among the seeds", left + wall + roomWide / 2, floor + 4, roomWide - 2 * wall, 7));
        When(HeldFor(When(inRoom).Unless(isOut.IsOn()), stays)).Then(isOut).ThenOff(isOut, after: stays);
        When(isOut.IsOn()).Then(drawer.Get<PlatformMoverActivable>())
            .ThenOff(cabinet.Transform.Find("Door").Object.Add<EnableActivable>(e =>
                (e.references, e.startActive) = ([cabinet.Transform.Find("Door").Get<Collider>()], true)));
        var room = Put(Template("SeedRoom").Child("Art", o => o.At(0, -0.2f, 0.35f).Drawn("bench/things/seed-room")), left + roomWide / 2, floor);
        When(inRoom).Then(room.SwitchedOn());
        When(isOut.IsOn()).Then(Put(Pickups.Key(2), left + 15, floor + 4).SwitchedOn(), stays: true);

        foreach (var (fry, x) in new[] { ("Fry", 122f), ("FryStriped", 130), ("FryDotted", 138) }) Sleepers.At(fry, x, high + 1, wakesWithin: 10);
        pips.Arc(4, (62, 0), (84, 0)).Arc(4, (114, high), (140, high)).Large(92, 30).Large(124, 40).Large(144, 38);
    }

    AI2DController thistle;

    // The guard's cap stops every blow, but the belt carries him off all the same.
    void SortingTable()
    {
        var lever = new Lever(184, 0, rests: 4);
        CameraMarks.Shift(186, 6, 30, new(18, 0, 0));                       // players see who will ride on the belt
        var isPulled = TimerAfter(lever.Pulled, 4);
        new Belt(196, 236, 0, way: 1, speed: 24, runs: false).RunsWith(When(isPulled.IsOn()));
        When(isPulled.IsOn()).Then(lever.Arm);
        Put(Stampers.Stamper(rod: 36), 237, 0);
        Sleepers.At("GateGuard", 210, 1, wakesWithin: 12, isPulled.IsOn());
        Put(Template("Post").Child("Art", o => o.At(0, 0, 0.3f).Drawn("bench/things/post")), 272, 0);
        Sleepers.At("ClingingGuard", 274.4f, 1, wakesWithin: 14);
        thistle = Sleepers.At("Thistle", 284, 1, wakesWithin: 34);          // it throws at heroes who are still busy with the guard

        Put(PaperSwallows.Stand(), 166, 0);
        var bell = Put(Signals.DozingBell(), 189, 38);                      // where Yestin aims at first
        var rung = bell.Get<CollisionSwitchCondition>();
        When(TimerAfter(rung, 2).IsOn()).Then(bell.Get<ClipActivable>());
        When(rung).Then(Put(Fight.Falling(Pickups.Key(3)), 178, 5).SwitchedOn(), after: 0.4f, stays: true);
        pips.Arc(6, (198, 0), (234, 0), rise: 6).Large(216, 20).Large(254, 12);
        Put(Refills.Heart(), 284, 4);
    }

    // Blows don't beat the guards who come here. The lever does.
    void TwoBelts()
    {
        const float left = 303, right = 381, middle = 342;                  // x of the blinds at both ends of the fight, and of its middle; beside the blinds and between the belts, heroes are safe from the stampers
        Heroes.Lantern(3, 292, 0);
        var lever = new Lever(middle, 0, rests: 5);
        // No pull is in vain: the belts run outward for at least four seconds, and don't stop before a foe has come under a stamper.
        var isPulled = TimerAfter(lever.Pulled, 4);
        var owes = Place("Owes a blow").Add<ToggleActivable>();
        When(lever.Pulled).Then(owes);
        foreach (float x in new[] { 314.5f, 369.5f })
            When(Put(Stampers.Stamper(rod: 36), x, Belt.Height).Transform.Find("Weight").Object
                .Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (LayerMask.Of(Layers.EnemyDamageReceiver), false)))
                .ThenOff(owes);
        Switch Outward() => WhenAny(isPulled.IsOn(), owes.IsOn());
        Outward().Then(lever.Arm);
        new Belt(314, 334, 0, way: 1, speed: 14).TurnsWith(Outward());
        new Belt(350, 370, 0, way: -1, speed: 14).TurnsWith(Outward());
        var soft = Stampers.SoftAt(middle, 0, height: 40);                  // a friendly stamper comes for a moment from above the screen, and puts a label on a hero: foes leave him and his friends alone
        var fight = new Fight(left, right, _ => 0, RoomHeight).BringsFriendsIn(inset: 32).Wave("GateGuard", "Beetle", "Beetle").Wave("GateGuard", "GateGuard", "BurningGlass")
            .VisitedBy(soft.Transform.Find("Weight").Object.Off().SwitchedOn(), after: 7, stays: 3.2f).Rains(pips, small: 8, large: 3).WinsKey();
        fight.DuringFight.Then(Place("The thistle leaves").Add<UnspawnActivable>(u => u.references = [thistle]));   // or the thistle would stand in front of the blinds
    }

    void TheDoor()
    {
        Put(Refills.Heart(), 386, 4);
        pips.Arc(4, (396, 0), (416, 0));
        Put(Hoards.FoePot(), 406, 0);                                       // the first of the two pots holds only fries
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 428, 0);
        Put(Pickups.Playbill(0), 448, 4);
        Put(Template("Door").Child("Art", o => o.At(0, -0.2f, 0.7f).Drawn("bench/things/door")), End, 0);
        Heroes.Exit(End, 0);
    }
}
