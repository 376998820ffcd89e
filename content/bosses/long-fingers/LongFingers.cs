namespace Brondelix.Content.Puppets;

/// An earwig in a striped jersey, who tidies up what others have lost, and what they haven't. He sits on his beam, and his tail goes out through the wall.
public sealed class LongFingers : Boss
{
    static readonly Pose stand = new() { Y = -40, NearArm = (30, 60), FarArm = (-10, 70), NearFoot = (70, 40, -10), FarFoot = (100, 30, -20) };

    public LongFingers() : base("thief")
    {
        faceRange = new(14, 8);
        (Heel, BallOfFoot) = (new(-16, -30), new(44, -30));
        AddBody("torso", height: 140, chest: new(84, 60), order: 20);
        AddHead("head", at: new(93, 26), order: 40, eyes: new(128, 107), mouth: new(131, 165), faceOrder: 52);
        AddFeeler(AddPart("feeler", Head, new(157, 25), 0, 38), new(9, 82), new(60, 40), new(124, 10));
        AddFeeler(AddPart("feeler-far", Head, new(131, 19), -20, 37), new(9, 82), new(60, 40), new(124, 10));
        Hinge("cap", Head, new(81, 31), 46, pose => -pose.Hat);
        NearLeg = AddLimb(false, Hips, new(49, 160), "thigh", new(30, 72), "shin", new(28, 68), ["foot"], (22, 22.2f, 22.1f));
        FarLeg = AddLimb(true, Hips, new(107, 154), "thigh", new(30, 72), "shin", new(28, 68), ["foot"], (10, 10.2f, 10.1f));
        NearArm = AddLimb(false, Chest, new(43, 54), "arm-upper", new(28, 70), "arm-lower", new(27, 68), ["hand"], (44, 44.1f, 44.2f));
        FarArm = AddLimb(true, Chest, new(133, 52), "arm-upper", new(28, 70), "arm-lower", new(27, 68), ["hand"], (12, 12.1f, 12.2f));
        SetGrabbingHand(FarArm);
        Hinge("sack", NearArm.Tip, new(32, 51), 43, pose => 0.5f * pose.Tail);
        var ring = Hips;
        foreach (var (i, at, turn) in new[] { (1, new Vector2(23, 132), 74), (2, new(57, 40), -10), (3, new(52, 36), -16), (4, new(47, 33), -22) })
            ring = Hinge($"tail-{i}", ring, at, 16 - 0.1f * i, pose => turn + pose.Tail * 0.3f);
        PlaceSigns(crown: new(100, 20), above: 180);
    }

    public override float DrawingScale => 1 / 46f;
    public override float SpaceNeeded => 1000;
    public override float Height => 420;

    public override Springiness Springiness { get; } = new(Body: new(4, 0.6f), Head: new(4, 0.4f), Arms: new(5, 0.6f), Hands: new(4, 0.4f), Tool: new(5));

    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { Lean = 16, Nod = 12, NearArm = (120, 30), FarArm = (100, 40), Eyes = Angry, Mouth = Shout };
    protected override Pose Floored => stand with { Spin = 170 };

    protected override Motion[] OwnMotions =>
    [
        // counting, on his fingers
        new Motion("Idle", 2.4f, loops: true).WithSnappiness(1.6f)
            .Cycle(phase =>
                stand with { Nod = 8 + 6 * MathF.Sin(phase * MathF.Tau), NearArm = (60 + 10 * MathF.Sin(3 * phase * MathF.Tau), 80), FarArm = (50, 90 + 12 * MathF.Sin(3 * phase * MathF.Tau)), Tail = 10 * MathF.Sin(phase * MathF.Tau) })
            .Blink(1.3f),
        Breathing("Walk", 1, stand, stand), Breathing("Run", 1, stand, stand), Breathing("WalkBack", 1, stand, stand),
        new Motion("Joke", 1).At(0, stand).At(1, stand), new Motion("Taunt", 1).At(0, stand).At(1, stand),
        Voiced("Attack", 0.9f, Cry.Effort).WithSnappiness(3).At(0, Threat).At(0.6f, Threat with { Nod = 20 }).At(0.9f, stand),
        Voiced("Hit", 0.4f, Cry.Ouch).WithSnappiness(3).At(0, Hurt with { X = -10, Lean = -18, Hat = 40 }).At(0.4f, stand),
        Voiced("BigHit", 1.6f, Cry.Beaten).WithSnappiness(2.4f).At(0, Hurt with { Lean = -26, NearArm = (170, 10), FarArm = (160, 20), Hat = 70 })
            .At(0.6f, Hurt with { Lean = 20, NearArm = (150, 40), FarArm = (130, 40), Hat = 30, Sign = Dizzy }).At(1.6f, stand),
        Voiced("Rummages", 1.6f, Cry.Jeer).WithSnappiness(2)
            .At(0, stand)
            .At(0.3f, stand with { Lean = 24, Nod = 40, NearArm = (20, 30), Tail = 40 })
            .At(0.9f, stand with { Lean = 24, Nod = 40, NearArm = (40, 10), Tail = -40 })
            .At(1.2f, Threat with { Eyes = Glad })
            .At(1.6f, stand),
        new Motion("Tired", 1.2f, loops: true)
            .Cycle(phase =>
                stand with { Lean = 30, Nod = 36 + 6 * MathF.Sin(phase * MathF.Tau), NearArm = (10, 10), FarArm = (6, 10), Eyes = Shut, Mouth = Oh, Sign = Dizzy }),
    ];

    /// He only looks on: heroes fight his tongs.
    public override SceneObject Make() => Template(Name).Child("Graphics", looks => looks.Shows(Name).WithOnlookerSounds().Tuned<Animator>(a => a.graph = MakeWatchingGraph()));

    static AnimatorGraph MakeWatchingGraph()
    {
        var (graph, motions) = (new AnimatorGraph { Name = "Long Fingers" }, Repertoire.Of(nameof(LongFingers)));
        var layer = graph.Layer("Base");
        foreach (var (state, motion) in new[] { ("Idle", "Idle"), ("Attack", "Attack"), ("Hit", "Hit"), ("BigHit", "BigHit"), ("Spawn Enemies", "Rummages") })
        {
            var made = layer.State(state, motions.Clip(motion));
            if (state != "Idle") made.To("Idle").AtEnd();
        }
        layer.State("Tired", motions.Clip("Tired"));
        return graph;
    }
}
