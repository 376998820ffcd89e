using Brondelix.Content.Puppets;
using Tavik.Visual;
using static SpecialRules;

namespace Brondelix.Content;

// The chase: out of the chimney and over the roofs of the kilns, away from the Centipede and his hundred bare feet.
public sealed partial class KilnRoad
{
    const float FlueX = 8;

    Switch onRoofs;                             // on from the moment when the first hero is up there

    void Roofs()
    {
        onRoofs = When(Reached(Zone("Up there", 54, RoofHeight + 12, 200, 40)));
        foreach (var (from, to, y) in roofTops)
            Solid("Roof", (from + to) / 2, y - 2, to - from, 4).Tagged(GroundTags.NotWall).With<GroundFXInfo>(g => g.type = "Stone");
        Shelf("Mouth of the flue", FlueX, RoofHeight, 16);
        At("Planks over the flue", 0, RoofHeight, 0.3f).Scaled(16 / 12f, 1).Drawn("kiln/things/bridge");
    }

    // The Centipede sits beside the chimney and bathes his feet. When heroes come near, he thinks of boots.
    // The only way on leads up: steam carries heroes through the flue.
    void Chimney()
    {
        At("He bathes", -17, -0.4f, 1.6f).Shows("BarefootCentipede", "Bathe");
        When(Reached(OnRoad("Boots?", 34, 12))).Then(HedgeArena.Thought(-8, 22).SwitchedOn(), stays: true);
        var mouth = new Plane("Flue", 0.8f, true, "kiln");
        mouth.Put("things/chimney", X(FlueX), Y(-0.3f), 1.3f);
        foreach (float y in new[] { 16f, 29, 42 })
            mouth.Put("things/steam-lift", X(FlueX), Y(y), 0.5f, alpha: 0.7f).With<Sway>(w => (w.bobHeight, w.seconds) = (1.5f, 1.2f));
        var flue = At("Flue", FlueX, 3).Turned(90).OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(52, 9), new(26, 0), true));
        var breath = At("Breath", FlueX, 0).WithOnOffClips(new ObjectClip("On", 0.1f), "", new ObjectClip("Off", 0), "");
        PotmanSitsDown();
        Hints.Until(Reached(Zone("In the steam", FlueX, 30, 12, 16)), Hints.Steam, OnRoad("Before the steam", 14, 40), patience: 3);
        flue.With<PostTube>(t =>
            (t.length, t.speed, t.keptSpeedShare, t.mouthLength, t.onSwallow, t.onSpit, t.fxOnSwallow, t.fxOnSpit) =
                (52, 48, 0.7f, 6, breath, breath, ClayEffects.Swallowed, ClayEffects.Swallowed));
    }

    // The Potman takes a seat on the bellows as soon as a hero is in front of the chimney on foot.
    void PotmanSitsDown()
    {
        const float seat = 21;
        var sits = At("He sits on the bellows", seat, 0, 0.7f)
            .Child("Bellows", o => o.At(0, 0, 0.1f).Scaled(1.2f, 1.2f).Drawn("embers/things/spring"))
            .Child("Potman", o => o.At(0, 3).Shows("PotmanFriend", "Wag"));
        var leaves = Place("He leaves").Add<EnableActivable>(e => (e.references, e.useStartActiveOnInit) = ([companion], false));
        WhenAny(AnybodyOnFootIn(OnRoad("Before the chimney", 19, 20)), Reached(Zone("Landed on a roof", 54, RoofHeight + 12, 90, 30))).ThenOff(leaves)
            .ThenOff(Hints.Show(Hints.Saddle), stays: true)             // nobody can get on him again
            .Then(sits.SwitchedOn()).Then(At("Puff", seat, 2).Add<SpawnFxActivable>(f => f.toSpawn = FightEffects.Burrow));
    }

    void Chase()
    {
        const float head = 3;                   // seconds of head start
        var begins = When(Reached(Zone("Landed", 54, RoofHeight + 12, 90, 30)));
        var rail = At("Way", 0, RoofHeight + LevelCamera.HeightOverHeroes).OnLayer(Layers.LevelDesign)
            .With<EdgeCollider>(c => (c.points, c.IsTrigger) = ([new(10, 0), new(800, 0)], true));
        var follows = AddScript(Place("The picture runs"))
            .State("Runs",
                new AutoFollowCam { railObject = rail, speed = 18, maxHeroLead = 16, activateDeathIfOffCam = true, toRailTimeTransition = 1, toNormalTimeTransition = 1 });
        var race = When();
        begins.Then(At("Run", FlueX, RoofHeight).Add<ContinueArrowActivable>(a => a.blockedHalfWidth = 40), stays: true).Then(race, after: head, stays: true);
        race.Then(follows.Object.SwitchedOn()).Then(Place("A race").Add<GameModeActivable>(a => a.newGameMode = GlobalGameplayManager.GameMode.Runner))
            .Then(Rule(RuleType.AutoResetSpecialRule).Object.SwitchedOn()).Then(PotmanHelper().SwitchedOn());
        var hunts = When();                     // lasts longer than the race, until the Centipede is off screen
        race.Then(hunts, stays: true);
        hunts.Then(Centipede().SwitchedOn());
        var ends = When(Reached(Zone("Over the last roof", 812, RoofHeight + 30, 8, 70)));
        race.Then(Place("It trembles").Add<ChangeCameraParametersActivable>(c => (c.changeRandomMove, c.newBrownianMotion) = (true, CentipedeShake())));
        ends.ThenOff(race, stays: true).Then(Place("No race").Add<GameModeActivable>(), stays: true)
            .Then(outrunToggle, stays: true).ThenOff(hunts, after: 0.9f, stays: true);
        begins.ThenOff(Place("Road").Add<EnableActivable>(e => (e.references, e.useStartActiveOnInit) = ([roadRules, followingEmbers], false)), stays: true);

        foreach (var (from, to, y) in roofTops[1..]) pips.Arc(2, (from + 0.4f * (to - from), y), (from + 0.55f * (to - from), y), rise: 2);
        pips.Arc(4, (706, RoofHeight), (742, RoofHeight), rise: 4);
        for (int gap = 1; gap < roofTops.Length - 1; gap++) pips.Large((roofTops[gap].to + roofTops[gap + 1].from) / 2, RoofHeight + 13);
        When(Reached(Zone("Nearly there", 780, RoofHeight + 20, 8, 50))).Unless(bittenToggle.IsOn()).Then(Put(Pickups.Key(4), 812, 56).SwitchedOn(), stays: true);
        Put(Treats.Of("chilli"), 70, RoofHeight + 12);
        foreach (float x in new[] { 140f, 230, 320, 400, 490, 570 }) Put(Treats.Peg(), x, RoofHeight + 14);
        OnTheRoofs();
        Put(Pickups.Playbill(1), -14, 53).BehindLeaves();
    }

    // The Centipede's steps make the camera tremble.
    static BrownianMotion CentipedeShake() => Place("His steps").Add<BrownianMotion>(b =>
    {
        (b.move._positionAmplitude, b.move._positionFrequency, b.move._positionScale) = (0.8f, 7, new(0.3f, 1, 0));
        (b.rotate._enableRotationNoise, b.rotate._rotationAmplitude, b.rotate._rotationFrequency, b.rotate._rotationScale,
            b.rotate._rotationFractalLevel) =
            (true, 0.25f, 5, Vector3.UnitZ, 1);
    });

    Plane roofPots;

    // Most roofs have only one kind of thing on them.
    void OnTheRoofs()
    {
        roofPots = new("Pots on the roofs", 0.3f, true, "kiln");
        foreach (float x in new[] { 48f, 76, 650, 760 }) LowPot(x, RoofHeight);
        Chimney(roofTops[0].from + 3, RoofHeight, height: 40);  // blocks the left end of the roof, so that heroes who have just arrived don't run off it
        foreach (float x in new[] { 224f, 672 }) Chimney(x, x < 300 ? 54 : RoofHeight, height: 5.6f);
        var lines = new Plane("Washing", 1, true, "kiln");
        foreach (var (art, x) in new[] { ("sheet", 122f), ("socks", 134), ("vest", 146), ("sheet", 160), ("socks", 172) })
            lines.Put("things/washing-" + art, X(x), Y(RoofHeight + 15), 0.55f).With<Sway>(s => (s.degrees, s.seconds) = (6, 2.4f));
        lines.Put("things/skylight", X(312), Y(RoofHeight), 0.6f);
        Weathercock(390, 46);
        lines.Put("things/skylight", X(724), Y(RoofHeight), 0.6f);
        foreach (float x in new[] { 474f, 560 }) Steam(x, x < 500 ? RoofHeight : 54);
        foreach (var (_, to, y) in roofTops[1..^1]) LooseTiles(to, y);
        Bathroom(682, RoofHeight - 11);
        new Plane("Washing lines", 1.05f, true).Band("things/rope", $"M{X(112)} {Y(RoofHeight + 15.4f)}Q{X(147)} {Y(RoofHeight + 13.6f)} {X(180)} {Y(RoofHeight + 15.4f)}", 0.2f);
    }

    /// A low pot that running heroes vault over.
    void LowPot(float x, float y)
    {
        const float height = 3, drawingUnit = 1 / 80f, feelers = 0.4f;
        var kind = ObstacleSize_AnimType.Medium;
        var zone = Zone("Low pot", x, y + 1.5f, SharedMotions.Obstacles[(int)kind].far * drawingUnit - 2 * feelers, 3)
            .With<ObstacleTrigger>(o => o.obstacleType = kind);
        Solid("Pot", x, y + height / 2, height, height).Transform.SetParent(zone.Transform);
        roofPots.Put("things/shelf-pot", X(x), Y(y - 0.1f), 0.62f);
    }

    void Chimney(float x, float y, float height)
    {
        Solid("Chimney", x, y + height / 2, 4.6f, height).Tagged(GroundTags.NotWall);
        roofPots.Put("things/chimney", X(x), Y(y - 0.1f), 0.5f);
    }

    // Steam that lifts gliding heroes.
    void Steam(float x, float y)
    {
        roofPots.Put("things/chimney", X(x), Y(y - 0.1f), 0.36f);
        Zone("Steam", x, y + 12, 10, 22).With<Wind>(w => (w.direction, w.force, w.massIndependent, w.disableInputOnPlayer) = (Vector2.UnitY, 75, true, false))
            .Child("Art", o => o.At(0, -8, 0.4f).Scaled(1.2f, 1.2f).Drawn("kiln/things/steam-lift"));
    }

    // Below each gap stands a Potman who holds up the bellows. To players, it looks as if one Potman ran along with them.
    SceneObject PotmanHelper()
    {
        const float held = 37;                  // units from the road up to the bellows. If a roof beside the gap is lower than `RoofHeight`, the bellows are lower too
        var all = Place("Below the gaps");
        for (int i = 2; i < roofTops.Length; i++)
        {
            float from = roofTops[i - 1].to, to = roofTops[i].from, half = (to - from) / 2, low = MathF.Min(roofTops[i - 1].y, roofTops[i].y) - 50;
            foreach (float x in new[] { from - 1, to + 1 }) Solid("Glazed end", x, 38, 2, 16).Tagged(GroundTags.NotWall);
            var spot = At("Bellows", (from + to) / 2, held + low).ThrowsUp([new(-half, 0), new(half, 0), new(half, 3), new(-half, 3)])
                .Child("Art", o => o.At(0, 0, 0.2f).Drawn("embers/things/spring"))
                .Child("Potman", o => o.At(0, -35, 0.3f).Scaled(1.9f, 1.9f).Shows("PotmanFriend"));
            spot.Transform.SetParent(all.Transform);
        }
        return all;
    }

    // The Centipede's head fills the left edge of the screen.
    SceneObject Centipede()
    {
        const float reach = 32, mouth = 7, back = 30, drawn = 5.1f;         // units: his reach; half the width of his bite; how far behind him heroes are pushed forward; length of the mark's drawing
        var mark = At("Reach", 0, RoofHeight)
            .Child("Mark", o => o.At((reach + mouth) / 2, 0.5f, -0.1f).Scaled((reach + mouth) / drawn, 3).Drawn("orchard/hedge/mark"));
        bittenToggle = Place("Somebody was bitten").Add<ToggleActivable>();
        outrunToggle = Place("They got away").Add<ToggleActivable>();
        // drawn behind the heroes, so that players still see those who are under his feet
        var he = At("The Centipede", -40, RoofHeight, 0.2f).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .Child("Looks", o => o.At(-4, -3).Scaled(1.6f, 1.6f).Shows("BarefootCentipede", "Run").WithSounds())
            .Child("Bite", o => o.Stings(new(2 * mouth, 18), new(0, 9), damage: 12, force: new(900, 300))
                .Tuned<DamageTrigger>(d => d.forceDependsOnDir = false))            // throws heroes forward, even those he has overtaken
            .Child("Push", o => o.At(-back / 2, 12).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(back + 2 * mouth, 30), true))
                .With<Wind>(w => (w.direction, w.force, w.massIndependent, w.disableInputOnPlayer) = (Vector2.UnitX, 500, true, false)));
        var motions = he.GetBelow<Animator>().graph.layers[0];
        motions.states.Find(state => state.name == "Taunt").To("Run").AtEnd();              // or he would stop running at his first bite
        he.With<ChasesFromLeftEdge>(r =>
        {
            (r.bite, r.warningMark, r.animator, r.onBite, r.outrunToggle) = (he.Transform.Find("Bite").Object, mark, he.GetBelow<Animator>(), bittenToggle, outrunToggle);
            (r.push, r.lungeLength, r.every) = (he.Transform.Find("Push").Get<Wind>(), reach, 4.5f);
            (r.height, r.clapSound, r.snapSound) = (World(0, RoofHeight).Y, "Centipede_Clap", "Centipede_Snap");
        });
        var all = Place("Behind them");
        foreach (var part in new[] { mark, he }) part.Transform.SetParent(all.Transform);
        return all;
    }

    ToggleActivable bittenToggle;               // on as soon as the Centipede has bitten somebody
    ToggleActivable outrunToggle;               // on as soon as the heroes are over the last roof
}
