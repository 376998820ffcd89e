using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The loft where Long Fingers keeps things that he took from others: two boxes, three pots on strings, and his beam.
/// His tongs come in through the walls.
public sealed partial class LoftArena() : BossArena("Fingers")
{
    const string ArtWorld = "loft", RoofArtWorld = "rafters";
    const float OffScreenHeight = 44, BeamHeight = 30;  // units over the ground

    public override string Music => "LongFingers";
    protected override float EntranceX => -20;          // past the first box, or heroes would fight with their backs to it

    protected override void Distance()
    {
        FarScenery.Sky(RoofArtWorld, "sky", 0, "#0f3452", "#0b2142");
        var trusses = new Plane("Trusses", 70, world: RoofArtWorld);
        trusses.AddMist("#226a80", 0, 1080, 0.45f, 0.3f);
        foreach (float y in new[] { -1020f, 60 }) FarScenery.Repeat(trusses, "truss", y);
        Floorboards();
    }

    protected override void Furnish()
    {
        Walls();
        foreach (int side in new[] { -1, 1 })
        {
            Box(36 * side, 0.2f);               // reaches as far as heroes can go, or they would get stuck in a gap beyond it
            Box(32 * side, 0.1f).WithWords("Found", 0, 4.75f, 5, 1.4f, "#c03a5a");
        }
        ToggleActivable isRead = Place("His card is read").Add<ToggleActivable>(), hasFlown = Place("A pot has flown").Add<ToggleActivable>();
        Place("Pots on strings")
            .Add<HangingPots>(h =>
                (h.pots, h.applause) =
                    ([.. new[] { -18, 0, 18 }.Select(x => Put(Props.AimedPot(), x, 15).Get<SlowMotionHittableObject>())], hasFlown));
        foreach (int x in new[] { -18, 0, 18 }) At("String", x, 16.4f, 0.4f).Scaled(1, 3).Drawn(RoofArtWorld + "/string");
        AddStep(Tongs());
        AddStep(life: 0.66f, layers: 1, kept: true, comes: Hearts());
        AddStep(life: 0.33f, layers: 1, kept: true, comes: Hearts());
        (Fight.endsWhenBeaten, Fight.opening) = (false, Opening());
        DuringFight.Then(isRead, after: 12);
        Hints.Until(hasFlown.IsOn(), Hints.Pots, isRead.IsOn());            // only once his name card has gone: below the card, the hint would hide him while heroes aim at him
        AddEnding();
    }

    // Planks, on which nothing grows.
    protected override void Ground((float x, float y)[] line) => Land([line], straight: true).AddColliders().With<GroundFXInfo>(g => g.type = "Wood");

    static void Floorboards()
    {
        var floor = new Plane("Floorboards", -0.9f, atPlay: true, world: RoofArtWorld);
        float left = X(-OwnSceneMiddleX), right = X(2 * Half), top = Y(0);
        floor.Fill("boards", floor.Area($"M{left} {top + 40}H{right}V{top + 900}H{left}Z"), 0.6f);
        floor.Band("rafter", $"M{left} {top}H{right}");
    }

    // One lamp, which shines on the boss, and a hole in the wall on either side.
    static void Walls()
    {
        Plane wall = new("Den's wall", 1.2f, true, RoofArtWorld), light = new("Den's lamp", 0.36f, true, RoofArtWorld);
        foreach (int side in new[] { -1, 1 }) wall.Put("hole", X(side * 44.5f), Y(22), 0.62f, flip: side > 0);
        light.Put("lamp-cone", X(0), Y(52), 0.7f, own: FarScenery.Shine(0.4f));
        light.Put("lamp-pool", X(0), Y(0), 0.7f, own: FarScenery.Shine(0.6f));
        light.Put("lamp", X(0), Y(52), 0.9f);
        foreach (var (i, (x, y, size)) in new[] { (-31.5f, 33f, 1f), (-22, 28.5f, 0.84f), (21, 28.5f, 0.88f), (30, 32.5f, 1) }.Index())
            At("Mask", x, y, 1).Scaled(size, size).Turned(i % 2 == 0 ? 6 : -5)
                .Child("Glad", o => o.Drawn(RoofArtWorld + "/mask-glad")).Child("Angry", o => o.Drawn(RoofArtWorld + "/mask-angry").Off())
                .Child("Sad", o => o.Drawn(RoofArtWorld + "/mask-sad").Off())
                .With<CopiesFaces>(m =>
                    (m.glad, m.angry, m.sad, m.delay) =
                        (m.Transform.Find("Glad").Object, m.Transform.Find("Angry").Object, m.Transform.Find("Sad").Object,
                            i == 2 ? 1.4f : 0.15f * i));
    }

    static SceneObject Box(float x, float z) =>
        Solid("Box", x, 5, 12, 10).With<GroundFXInfo>(g => g.type = "Wood")
            .Child("Art", o => o.At(0, -5, z).Drawn(RoofArtWorld + "/den-box")).Transform.Find("Art").Object;

    SceneObject Tongs()
    {
        var tongs = Put(Creatures.Of(nameof(LongTongs)), 0, OffScreenHeight + 50);
        var fighter = tongs.Get<AI2DController>();
        At("Beam", 0, BeamHeight).OnLayer(Layers.EnemyDamageReceiver).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(9, 10), new(0, 4), true))
            .Child("Sitter", o => o.Child(Creatures.Of(nameof(LongFingers)), his => his.At(0, -1.7f)))
            .Child("Wood", Beam)
            .With<Perch>(p =>
            {
                (p.fighter, p.sitter) = (fighter, p.GetBelow<Animator>(true));
                (p.hangingThing, p.fxOnToes, p.seats) = (PotOnString(), PickupEffects.PotBroken, [0, 18, 0, -18]);
            });
        foreach (var mask in Scenes.FindAll<CopiesFaces>()) mask.copiedAnimator = Scenes.FindFirst<Perch>().sitter;
        tongs.With<FriendsStrikeHere>(o =>
            (o.body, o.vulnerableStates, o.zone) =
                (fighter, ["AfterAttack_Idle", "MegaStuck", "GrabPlayer_Idle"],
                    FriendStrikeZone(tongs.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>().lastBone)));
        return tongs.Tuned<EnemyGroundStateMachine_Boss_Centipede_Tail>(m =>
        {
            m.hundredEyesAnimator = Scenes.FindFirst<Perch>().sitter;
            m.tailAttack.rockToSpawnActivable = Place("Shaken loose").Add<SpawnGameObjectRandomActivable>(s =>
            {
                (s.triggerOnlyOnce, s.toSpawn) =
                    (true, [.. new[] { "boot", "slipper", "sock" }.Select(kind =>
                        HedgeArena.FallingThing("Lost " + kind, $"{ArtWorld}/shoe-{kind}", size: 0.8f, damage: 5, "Crate_Land"))]);
                s.whereToSpawn = [.. new[] { -22, -13, -5, 5, 13, 22 }.Select(x => Point("Lost thing", x, 38))];
            });
            m.invisiblePosition = Point("Hidden", 0, OffScreenHeight + 70);
            m.fightTail.megaAttackPosition = Point("Falls down", 0, LongTongs.Size + 4, -90);
            m.landingMark = HedgeArena.Piece("Falls here", RoofArtWorld + "/tongs-shadow-dark", 0, 0, z: -0.95f).Off();
            (m.beforeAttackTail.leftPosition, m.beforeAttackTail.rightPosition) =
                (Point("Left hole", -Half - LongTongs.Size, 22), Point("Right hole", Half + LongTongs.Size, 22));
            (m.beforeAttackTail.upPosition, m.beforeAttackTail.downPosition) = (Point("From above", 0, OffScreenHeight), Point("From below", 0, -OffScreenHeight));
            foreach (var shower in new TailShowerState[] { m.spawnEnemiesTail, m.spitPoison })
            {
                shower.positionsToSpawnEnemies = [Point("Over the left", -20, 18), Point("Over the right", 20, 18)];
                (shower.leftSpawningTarget, shower.rightSpawningTarget, shower.center) =
                    (Point("Left end", -36, 8), Point("Right end", 36, 8), Point("Middle", 0, 0));
            }
            var dying = m.waitingForDeath;
            (dying.nearlyDeadPos, dying.zoomTarget, dying.zoomZValue) = (Point("Dangles", 0, 6, -90), Point("Look here", 0, 18), 0);       // shows Long Fingers and the heroes who pull
            dying.cinematicToLaunchOnDeath = Fight.Object.Add<WinBossFightActivable>(w => w.fight = Fight);
        });
    }

    // Draws the beam on its two ropes. During the fight, Long Fingers moves it from one pot to the next.
    static void Beam(SceneObject beam)
    {
        const float half = 10.2f;                       // units: half the beam's length
        beam.At(0, 0, 0.1f).Child("Plank", o => o.At(-half, 0).Scaled(0.8f, 0.8f).Drawn(RoofArtWorld + "/rafter"));
        foreach (int side in new[] { -1, 1 })
            beam.Child("End", o => o.At(side * (half - 0.2f), 0, -0.01f).Scaled(0.8f * side, 0.8f).Drawn(RoofArtWorld + "/rafter-end"))
                .Child("Rope", o => o.At(side * (half - 1), 0).Rope(44));
        beam.Child("Sack", o => o.At(7.4f, 0, -0.02f).Scaled(0.7f, 0.7f).Drawn(RoofArtWorld + "/sack"));
    }

    // The pot that hangs over Long Fingers' feet.
    static SceneObject PotOnString() => At("Pot over him", 5.5f, BeamHeight + 9.5f, -0.1f).Child("String", o => o.At(0, 1.6f, 0.02f).Drawn(ArtWorld + "/string"))
        .Child("Art", o => o.Scaled(0.75f, 0.75f).Drawn("grabs/pot"));

    static SceneObject FriendStrikeZone(Transform tip) => new SceneObject("Friends strike", tip).OnLayer(Layers.LevelDesign).Off()
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(10, 12), true)).With<AttackAIZone>();

    static Transform Point(string name, float x, float y, float angle = 0) => At(name, x, y).Turned(angle).Transform;
}
