using Brondelix.Content.Puppets;
using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

/// Where Long Fingers keeps what others have missed: two boxes, three pots on strings, and his beam. His tongs come in through the walls.
public sealed partial class LoftArena() : BossArena("Fingers")
{
    const string Art = "loft";
    const float Above = 44, BeamAt = 30;                // units over the ground

    public override string Tune => "LongFingers";
    protected override GroundKit Kit => GroundKit.Glasshouse;
    protected override float Entrance => -42;

    protected override void Distance()
    {
        var wall = new Plane("Planks", 260, world: Art);
        wall.Mist("#0a7478", 0, 1080, 0.62f, 0.72f);
        for (int row = 0; row < 5; row++) wall.Band("bench-front", $"M-300 {-40 + 262 * row}H2220", 0.9f);
        new Plane("Window", 200, world: Art).Put("window", 960, 330, 1);
    }

    protected override void Furnish()
    {
        LostThings();
        Floorboards();
        foreach (int side in new[] { -1, 1 }) Box(32 * side);
        Place("Pots on strings").Put<HangingPots>(h => h.pots = [.. new[] { -18, 0, 18 }.Select(x => Put(Props.AimedPot(), x, 15).Get<SlowMotionHittableObject>())]);
        foreach (int x in new[] { -18, 0, 18 }) At("String", x, 16.4f, 0.4f).Scaled(1.4f, 2.9f).Drawn(Art + "/string");
        Step(Tongs());
        Step(life: 0.66f, layers: 1, kept: true, comes: Hearts());
        Step(life: 0.33f, layers: 1, kept: true, comes: Hearts());
        (Fight.endsWithLife, Fight.opening) = (false, Opening());
        Ending();
    }

    static void Floorboards()
    {
        var floor = new Plane("Floorboards", -0.9f, atPlay: true, world: Art);
        float left = X(-Half - 2), right = X(Half + 2), top = Y(0);
        floor.Band("bench-front", $"M{left} {top + 10}H{right}", 0.8f);
        floor.Band("bench-top", $"M{left} {top}H{right}", 0.7f);
    }

    // All on strings, and labelled.
    static void LostThings()
    {
        var lines = new Plane("Lost things", 8, world: Art);
        lines.Mist("#0e5a60", 0, 900, 0.24f, 0.3f);
        foreach (var (art, x, y, size, turn) in new[]
        {
            ("shoe-boot", 250, 250, 0.8f, -14), ("umbrella", 430, 330, 0.8f, 180), ("shoe-sock", 610, 250, 0.8f, 8), ("shoe-slipper", 1330, 230, 0.8f, -8), ("umbrella", 1500, 360, 0.8f, 170), ("shoe-boot", 1680, 220, 0.7f, 12),
        })
        {
            lines.Put("string", x, y, 1);
            lines.Put(art, x, y, size, angle: turn);
            lines.Put("label", x + 34, y + 10, 0.5f);
        }
    }

    static void Box(float x)
    {
        Solid("Box", x, 5, 12, 10).With<GroundFXInfo>(g => g.type = "Wood").Child("Art", o => o.At(0, 0, 0.1f).Scaled(2.9f, 2.45f).Drawn("grabs/crate"));
    }

    SceneObject Tongs()
    {
        var tongs = Put(Creatures.Of(nameof(LongTongs)), 0, Above + 50);
        var fighter = tongs.Get<AI2DController>();
        var sitter = new SceneObject("Sitter").Scaled(1, 1).Child(Creatures.Of(nameof(LongFingers)), o => o.At(0, -1.7f));
        At("Beam", 0, BeamAt).OnLayer(Layers.EnemyDamageReceiver).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(9, 10), new(0, 4), true)).Child(sitter)
            .Child("Wood", o => o.At(0, 0, 0.1f).Drawn(Art + "/beam"))
            .With<Perch>(p =>
            {
                (p.fighter, p.sitter) = (fighter, p.GetBelow<Animator>(true));
                (p.overhead, p.fxOnToes) = (PotOnString(), FindEffects.PotBroken);
            });
        tongs.With<OpenToFriends>(o => (o.body, o.whileShown, o.zone) = (fighter, ["AfterAttack_Idle", "MegaStuck", "GrabPlayer_Idle"], FriendsStrike(tongs.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>().lastBone)));
        return tongs.Tuned<EnemyGroundStateMachine_Boss_Centipede_Tail>(m =>
        {
            m.hundredEyesAnimator = Scenes.FindFirst<Perch>().sitter;
            m.invisiblePosition = Point("Hidden", 0, Above + 70);
            m.fightTail.megaAttackPosition = Point("Falls down", 0, LongTongs.Size + 4, -90);
            (m.beforeAttackTail.leftPosition, m.beforeAttackTail.rightPosition) = (Point("Left hole", -Half - LongTongs.Size, 22), Point("Right hole", Half + LongTongs.Size, 22));
            (m.beforeAttackTail.upPosition, m.beforeAttackTail.downPosition) = (Point("From above", 0, Above), Point("From below", 0, -Above));
            foreach (var shower in new TailShowerState[] { m.spawnEnemiesTail, m.spitPoison })
            {
                shower.positionsToSpawnEnemies = [Point("Over the left", -20, 18), Point("Over the right", 20, 18)];
                (shower.leftSpawningTarget, shower.rightSpawningTarget, shower.center) = (Point("Left end", -36, 8), Point("Right end", 36, 8), Point("Middle", 0, 0));
            }
            var dying = m.waitingForDeath;
            (dying.nearlyDeadPos, dying.zoomTarget) = (Point("Dangles", 0, 6, -90), Point("Look here", 0, 10));
            dying.cinematicToLaunchOnDeath = Fight.Object.Put<BossWonActivable>(w => w.fight = Fight);
        });
    }

    // Over his feet, where only he fails to see it.
    static SceneObject PotOnString() => At("Pot over him", 5.5f, BeamAt + 9.5f, -0.1f).Child("String", o => o.At(0, 1.6f, 0.02f).Drawn(Art + "/string"))
        .Child("Art", o => o.Scaled(0.75f, 0.75f).Drawn("grabs/pot"));

    static SceneObject FriendsStrike(Transform tip) => new SceneObject("Friends strike", tip).OnLayer(Layers.LevelDesign).Off()
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(10, 12), true)).With<AttackAIZone>();

    static Transform Point(string name, float x, float y, float angle = 0) => At(name, x, y).Turned(angle).Transform;
}
