using static EnemyAttackSetType;

namespace Brondelix.Content.Puppets;

/// The Potman as a friend, small enough to carry heroes: one sits on his rim, and three more stand on his shoulders.
public sealed class PotmanFriend : Potman
{
    /// The parameter of his animator that shuts his eyes while a hero rides him: 1 in fear, otherwise 0.
    public const string Fear = "Fear";

    const string Seat = "seat", Collar = "collar", FearfulPrefix = "Fearful ";
    const float PlatformWidth = 14, PlatformHeight = 14.3f; // units: width of the platform over his shoulders, on which heroes stand; its height above the ground
    const float DepthBehindFoes = 0.3f;                     // units that he stands behind foes, who would otherwise vanish behind so much pot

    // The box in which his fist hits. It also reaches foes between his feet.
    static readonly Vector2 FistSize = new(15.5f, 12), FistMiddle = new(5.75f, 6);

    // The colours of fist and jug as they are drawn. Each rider's own two colours replace them.
    const string WildColors = "e8506a a82450 ff9aa0 48a8a2 1d5a74 b4f0d2";

    public PotmanFriend()
    {
        foreach (var (name, at) in new[] { (Seat, new Vector2(210, 30)), (Collar, new(640, 60)) })
        {
            var mark = Add(name, Hips, at);
            AddRule(_ => mark.Follow());
        }
    }

    public override float DrawingScale => 1 / 62f;
    public override string[] AttachmentBones => [Seat, Collar];

    public override string[] Coats =>
    [
        Dyed("f08a34 b8521e ffb868 3a5ea8 243f7c 7a9ee2"),
        Dyed("b8d88a 7ea858 e2f0b4 a864a0 6f3c72 d8a0d0"),
        Dyed("f2b040 b8761e ffd67c 7fa04c 4f7032 b8d488"),
        Dyed("a87448 724a2c d8a878 3aa0a0 1f6a74 84d4cc"),
    ];

    static string Dyed(string tones) => HeroSkin.Dye(tones, WildColors.Split(' '));

    protected override Motion[] OwnMotions => [.. base.OwnMotions, .. TameMotions, .. FearfulMotions];

    Pose Sitting => Stand with { Y = -90, Lean = 0, Nod = 6, NearFoot = (-190, 0), FarFoot = (190, 0) };

    IEnumerable<Motion> TameMotions =>
    [
        new Motion("Beaten", 1).WithSnappiness(1.6f).Call(0.4f, "SpawnGroundFX", "Land").Call(0.4f, "Sound", "Potman_Bell")
            .At(0, Stand with { Lean = -10, Nod = -16, Eyes = Wince, Mouth = Shout })
            .At(0.4f, Sitting with { Squash = 0.06f, Eyes = Wince, Sign = Dizzy }).At(1, Sitting with { Eyes = Glad }),
        new Motion("Wag", 1.6f, loops: true).WithSnappiness(2)
            .Cycle(phase =>
                Sitting with { NearArm = (150 + 26 * MathF.Sin(2 * phase * MathF.Tau), 10), Look = -0.5f, Eyes = phase < 0.5f ? Glad : null, Mouth = Grin }),
        new Motion("Mount", 0.2f).WithSnappiness(4).Call(0, "Sound", "Potman_Ring").At(0, Sitting with { Eyes = Glad }).At(0.2f, Stand with { Y = 10 }),
        new Motion("EndOfControl", 1).WithSnappiness(1.6f).Call(0.2f, "Sound", SoundOf("potman", Cry.Beaten)).Call(0.6f, "SpawnGroundFX", "Land").At(0, Stand)
            .At(0.6f, Sitting with { Squash = 0.04f, Eyes = Shut }).At(1, Sitting with { Eyes = Shut }),
    ];

    // What he does in fear looks the same, but his eyes are shut, and the seedling in his belly hides.
    IEnumerable<Motion> FearfulMotions =>
    [
        Breathing(FearfulPrefix + "Idle", 1.4f, Afraid(Stand), Afraid(Stand with { Y = -8 })),
        .. base.OwnMotions.Where(motion => motion.Name is "Walk" or "Turn" or "Elbows")
            .Select(motion => motion.WithoutSign(FearfulPrefix + motion.Name).Cycle(phase => Afraid(motion.PoseAt(phase * motion.Length)))),
    ];

    static Pose Afraid(Pose pose) => pose with { Eyes = Wince, Open = 1, Sign = null };

    // Lets the states in which he can be ridden play the fearful motions too.
    static void AddFear(AnimatorGraph acts)
    {
        var (motions, states) = (Repertoire.Of(nameof(PotmanFriend)), acts.Float(Fear).layers[0].states);
        foreach (var (name, motion) in new[] { ("Idle", "Idle"), ("Joke", "Idle"), ("Walk", "Walk"), ("WalkBack", "Walk"), ("Uturn", "Turn"), ("Attack", "Elbows") })
        {
            var state = states.Find(each => each.name == name);
            state.clips = [state.clips[0]];         // all his blows look alike while he is ridden
            state.Mix(Fear, (1, motions.Clip(FearfulPrefix + motion)));
        }
        states.Find(each => each.name == "Hit").To("Idle").When(Fear, Compare.Above, 0.5f).AtEnd(0.6f);     // before he opens his eyes again
    }

    /// He means no harm; he only sits there until somebody gets on.
    public override SceneObject Make()
    {
        var friend = Foe.Body<EnemyGroundStateMachine>(Name, EnemySizeType.big, life: 60, width: 6, height: 17, speed: 12).WithLooks(walk: 6)
            .WithAttackBox(new(9, 8), new(6, 4)).AttacksAfter(-1, -1);
        var body = friend.Get<AI2DController>();
        body.maxDistanceVisibility = 0;
        DrawBehindFoes(body);
        return friend.Tameable(ControllableType.HV);
    }

    static void DrawBehindFoes(AI2DController body)
    {
        foreach (var part in body.graphics.GetAllBelow<Renderer>(true)) part.sortingOffset -= DepthBehindFoes;
    }

    // All foes near the quake hop, even those that the fist doesn't reach.
    static EnemyAttack Quake()
    {
        var stamp = WithShot(Blow("Stamp", damage: 16, push: 300, every: 0), PotmanShots.Quake);
        stamp.ForceApplied = new(300, 420);
        return stamp;
    }

    public override SceneObject MakeMount()
    {
        var twin = Mount.RiddenTwin<EnemyGroundControlledStateMachine>(this, ControllableType.HV, life: 60, width: 6, height: 17, speed: 12, drag: 14, seconds: 45)
            .WithAttackBoxAgainstFoes(FistSize, FistMiddle).Attacks(Normal, Blow("Slap", damage: 8, push: 500, every: 0)).Attacks(Heavy, Quake())
            .Saddled(this, Seat, Collar, lantern: 2);
        var body = twin.Get<AI2DController>();
        (body.jumpValues, body.maxPossibleJumps) = ([], 0);
        DrawBehindFoes(body);
        AddFear(body.graphics.Get<Animator>().graph);
        return twin.Child("Shoulders", o => o.At(0, PlatformHeight).OnLayer(Layers.Ground).Tagged(GroundTags.MovingPlatform)
            .With<BoxCollider>(c => c.size = new(PlatformWidth, 0.8f)).With<PlatformEffector>(p => p.arc = 150).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<ShoulderPlatform>(s => (s.bearer, s.place) = (body, new(0, PlatformHeight))).With<RegisterControllers>().With<ApplySimilarForces>(a => a.preventsSlipping = true));
    }
}
