using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The Centipede's garden: a ditch in the middle, a bough on either side, and well-grown hedges. First his face comes out, then his other end.
public sealed partial class HedgeArena() : BossArena("Hedge")
{
    const float OffScreenHeight = 44;                   // units over the ground: off screen
    const float FaceRange = 29;                         // units from the middle that his face moves to either side; farther out, he would hide heroes who stand at the end

    const float SinkTime = 2.6f;                        // seconds in which his beaten face sinks, before it looks out elsewhere

    public bool hasHedges = true;                       // hedges at the arena's ends; a level may have others there

    public override string Music => "Hedge";
    public override Sounding.Recording AmbientSound => Sounding.Dusk.InTheOpen;

    public override (float x, float y)[] GroundLine => [(-Half, 0), (-10, 0), (-10, -5), (2, -5), (2, 0), (Half, 0)];

    protected override float ExtraViewBelow => 4;

    protected override void Furnish()
    {
        foreach (int side in new[] { -1, 1 }) Bough(GroundKit.Orchard, 26 * side, 12, 16);
        if (hasHedges) Hedges();
        PaintDistantBody(hasHedges ? "#ffa07c" : "#3f3774", hasHedges ? 0.42f : 0.6f);
        (actor, var goes) = Actor("HedgeCentipede", 30);
        var head = Put(Creatures.Of("HedgeCentipede"), 30).Scaled(-1, 1);          // he faces the heroes as they come in
        head.Tuned<SimpleGoToPlayerStateHolder>(h => (h.state.leftmost, h.state.rightmost) = (World(-FaceRange, 0).X, World(FaceRange, 0).X));
        AddStep(head, comes: goes);
        var tail = Tail();
        face = Onlooker(tail);
        AddStep(tail, kept: true, comes: When().Then(face.SwitchedOn(), after: SinkTime));
        AddStep(life: 0.66f, layers: 1, comes: Hearts());
        AddStep(life: 0.33f, layers: 2, comes: Hearts());
        Fight.endsWhenBeaten = false;
        Fight.opening = CentipedeComes();
        Won.Then(CentipedeLeaves(), after: 1.2f);
    }

    SceneObject Tail()
    {
        var tail = Put(Creatures.Of("CentipedeTail"), 0, OffScreenHeight + 40);
        var hens = Place("Hens").Add<SpawnGameObjectRandomActivable>(s =>
        {
            (s.triggerOnlyOnce, s.toSpawn) = (true, [ClippedHen()]);
            s.whereToSpawn = [.. new[] { -38, -28, -18, -8, 8, 18, 28, 38 }.Select(x => Point("Hen", x, 36))];
        });
        return tail.Tuned<EnemyGroundStateMachine_Boss_Centipede_Tail>(m =>
        {
            m.invisiblePosition = Point("Hidden", 0, OffScreenHeight + 60);
            SceneObject Beside(SceneObject sign, float x, float y) => sign.With<TailSign>(s => (s.tip, s.tipOffset) = (m.lastBone, new(x, y)));
            m.strikeSign = Beside(Piece("Threat", "creatures/common/alarm", 0, 0, 1.5f, z: -0.6f).Off(), 5, 3);
            m.grabSign = Beside(Thought(0, 0), -4, 0);   // a thought bubble: the tail dreams of the heroes' boots
            m.fightTail.megaAttackPosition = Point("Falls down", 20, CentipedeTail.Size + 4, -90);
            m.landingMark = Piece("Falls here", "creatures/centipede/big-mark", 20, 0, 0.45f, z: -0.9f).Off();
            (m.beforeAttackTail.leftPosition, m.beforeAttackTail.rightPosition) =
                (Point("From the left", -Half - CentipedeTail.Size, 12), Point("From the right", Half + CentipedeTail.Size, 12));
            (m.beforeAttackTail.upPosition, m.beforeAttackTail.downPosition) = (Point("From above", 0, OffScreenHeight), Point("From below", 0, -OffScreenHeight));
            m.beforeAttackTail.hole = Zone("Ditch", -4, -3, 11, 6).Get<Collider>();
            m.beforeAttackTail.lure = Zone("Near his face", 37, 7, 15, 18).Get<Collider>();
            m.tailAttack.rockToSpawnActivable = hens;
            foreach (var shower in new TailShowerState[] { m.spawnEnemiesTail, m.spitPoison })
            {
                shower.positionsToSpawnEnemies = [Point("Over the left", -22, 14), Point("Over the right", 22, 14)];
                (shower.leftSpawningTarget, shower.rightSpawningTarget, shower.center) =
                    (Point("Left end", -40, 1), Point("Right end", 40, 1), Point("Middle", 0, 0));
            }
            var dying = m.waitingForDeath;
            (dying.nearlyDeadPos, dying.zoomTarget) = (Point("Lies down", 16, 2, -90), Point("Look here", 16, 8));
            dying.cinematicToLaunchOnDeath = Fight.Object.Add<WinBossFightActivable>(w => w.fight = Fight);
        });
    }

    static Transform Point(string name, float x, float y, float angle = 0) => At(name, x, y).Turned(angle).Transform;

    // The Centipede's face, which looks out of a hole on the right. Heroes can lure his tail there, so that it hits the face.
    static SceneObject Onlooker(SceneObject tail)
    {
        const float x = 41;
        var looks = Template("Graphics").Scaled(-1, 1).Shows("HedgeCentipede").WithOnlookerSounds().Tuned<Animator>(a => a.graph = HedgeCentipede.MakeWatchingGraph());
        Centipede.PutBehindTurf(looks);
        var face = At("His face", x).Child(looks).Child("Mound", o => o.At(0, 0, 0.02f).Scaled(0.42f, 0.42f).Drawn("orchard/hedge/hole-front"))
            .Child("Face", o => o.OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(9, 16), new(-2, 8), true)));
        var machine = tail.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>();
        machine.hundredEyesAnimator = face.GetBelow<Animator>(true);
        face.With<ClipPlayer>(p => p.clip = new ObjectClip("Rises", 0.7f).Place("Graphics", (0, 0, -24), (0.5f, 0, 1), (0.7f, 0, 0)));
        // his shells, with the hedges on top and the boots below: blows glance off them
        face.Child("Shells", o => o.At(-2, 8).OnLayer(Layers.EnemyDamageReceiver).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(10, 16), true))
            .With<RingsHollow>(r => (r.boss, r.ownAnimator, r.replyClip) = (tail.Get<AI2DController>(), machine.hundredEyesAnimator, HedgeCentipede.BlowGlancesOff))
            .With<HintOnBlockedHits>(h =>
                (h.hintID, h.firstHintID, h.first, h.repeatAfter) = (Hints.LureTail, Hints.StuckTail, tail.GetBelow<WeakSpotSign>(true), 20)));
        return face.With<OnlookingFace>(f => (f.tail, f.face) = (tail.Get<AI2DController>(), face.Transform.Find("Face").Get<Collider>()));
    }

    /// Makes the mark on the ground where something is about to fall.
    public static SceneObject LandingMark() => Template("Mark").Scaled(0.7f, 0.7f).Drawn("orchard/hedge/mark");

    static SceneObject ClippedHen() => FallingThing("ClippedHen", "creatures/centipede/hedge-hen", size: 0.5f, damage: 8, "Centipede_Leaves");

    /// Makes a thing that falls onto its mark. Heroes whom it missed can throw it back.
    public static SceneObject FallingThing(string name, string art, float size, float damage, string sound)
    {
        var thing = Props.Loose(name, art, size, thrown: 0.45f, sound)
            .With<BoxCollider>(c => (c.size, c.Material) = (new(2 * Props.Radius), new() { Name = name, friction = 1.2f, bounce = 0.15f }))
            .FliesWhenStruck<PhysicHittableObject>(speed: 30)
            .Child("Falls", o => AddDamageTrigger(o, damage, Layers.PlayerDamageReceiver, DamageTrigger.TargetType.Players))
            .Child("Is thrown", o => AddDamageTrigger(o, damage, Layers.EnemyDamageReceiver, DamageTrigger.TargetType.Enemies))
            .With<Destructible>(d => (d.maxHealth, d.autoDestroyAfter, d.toSpawnOnDestruct) = (8, 12, FightEffects.Wither));
        thing.Transform.Find("Art").Object.At(0, -Props.Radius);
        return thing.With<ShakenLoose>(l =>
            (l.mark, l.shownInAir, l.shownOnGround) = (LandingMark(), thing.Transform.Find("Falls").Object, thing.Transform.Find("Is thrown").Object));
    }

    static void AddDamageTrigger(SceneObject thing, float damage, int layer, DamageTrigger.TargetType whom) => thing.OnLayer(Layers.Projectile)
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2, true))
        .With<HurtsInFlight>(t =>
            (t.layers, t.targetType, t.damage, t.forceApplied, t.forceDependsOnDir) = (LayerMask.Of(layer), whom, damage, new(160, 0), true));

    // Paints the middle of the Centipede's body, far in the background.
    static void PaintDistantBody(string air, float thick)
    {
        var arch = new Plane("His middle", 60);
        arch.AddMist(air, 300, 860, thick, thick + 0.24f);
        arch.PutFigure("creatures/centipede", "arch", 790, 850, 0.42f);
    }

    static void Hedges()
    {
        var canopy = new Plane("Leaves over him", 4);
        canopy.AddMist("#18134a", 0, 240, 0.75f, 0);
        canopy.AddRimLight("#ffb07a", 0.7f, -1, -3);
        canopy.Put("trees/canopy", 60, -70, 0.6f);
        canopy.Put("trees/canopy", 1880, -70, 0.62f, flip: true);
        canopy.Put("trees/sprig", 1540, 70, 0.44f);
        var lanterns = new Plane("Lanterns over him", 3.6f);
        foreach (var (x, y, size) in new[] { (1700f, 130f, 0.46f), (170, 124, 0.42f) })
        {
            lanterns.Put("things/glow", x, y + 76, 2 * size, own: FarScenery.Shine(0.5f));
            lanterns.Put("things/lantern", x, y, size);
        }
        var walls = new Plane("Hedge walls", 6);
        walls.AddRimLight("#ffb98c", 0.5f, -3, 2);
        walls.Put("hedge/wall", -90, 900, 0.9f);
        walls.Put("hedge/wall", 2010, 900, 0.95f, flip: true);
    }

    protected override void Distance()
    {
        var sky = new Plane("Sky", 3500);
        FarScenery.ExtendSky(sky);
        for (int side = -1; side < 2; side++) sky.Put("hedge/sky", 1920 * side, 0, 1);
        sky.Put("hedge/sun", 790, 620, 1);
        FarScenery.Repeat(new Plane("Clouds", 2000), "sky/2-clouds", -60);
        FarScenery.Repeat(new Plane("Skyline", 300), "hedge/skyline", 790);
        FarScenery.Repeat(new Plane("Mist", 20), "sky/mist", 800);
    }
}
