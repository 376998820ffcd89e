namespace Brondelix.Content.Puppets;

/// The Potman is a shy seedling in six pots, which its roots hold together. It fights in three shapes: on its feet, on its hands and on its head.
/// In its poses, `NearArm` and `FarArm` are the roots at the shoulders: their direction, their extra length in hundredths, and how the pot at their end turns.
/// `NearFoot` and `FarFoot` are the pots that it stands on. When `Open` is 1, the eyes that look out of its belly are hidden.
/// `PlantX` and `Planted` say where shots begin: how far ahead, and how far above the ground.
public abstract partial class Potware : Boss
{
    public const string Fist = "fist", Jug = "jug", Foot = "foot", Clog = "clog", HeadPot = "head", Pot = "hips";

    /// The bones that each wear a pot.
    public static readonly string[] Bones = [HeadPot, Fist, Pot, Jug, Foot, Clog];

    const int LinkCount = 5;
    const float GroundedShare = 0.6f;               // share of a walking cycle in which a foot is on the ground
    const float RootLength = 420, RestLength = 330; // length of the drawn root; distance from a shoulder to its pot at rest
    const float HalfPotThickness = 130;             // half the height of a pot that lies on its side

    static readonly Fabric hair = new(Stiffness: 30, Weight: 0.1f, Air: 3, Flutter: 60, MaxBend: 24), tableRunner = new(Stiffness: 16, Weight: 0.3f, Air: 4, Flutter: 120);

    protected record WornPots(string NearHand, string FarHand, string NearFoot, string FarFoot, float HipHeight, float NearFootX, float FarFootX);

    protected Potware(WornPots worn, float signAbove = 330) : base("potman")
    {
        faceRange = new(22, 12);
        AddBody("belly", worn.HipHeight, chest: new(460, 88), order: 20);
        var belly = Part("belly");
        (belly.BendJoints, belly.Rows, belly.Columns) = ([], 1, 1);
        AddPart("label", Hips, new(200, 70), -14, 19);
        AddPart("strawberry", Hips, new(564, 356), 0, 20.4f);
        AddPeepingEyes();
        AddPart("neck", Chest, new(460, 88), 0, 21);
        AddHead("head", at: new(460, 52), order: 30, eyes: new(284, 149), mouth: new(310, 272), faceOrder: 33);
        LetDangle(AddPart("hair-back", Head, new(252, 44), 0, 29), hair, [new(378, 247), new(378, 130), new(378, 0)]);
        LetDangle(AddPart("hair", Head, new(252, 44), 0, 31), hair, [new(331, 235), new(331, 120), new(331, 0)]);
        LetDangle(AddPart("runner", Head, new(372, 68), 0, 34), tableRunner, [new(10, 54), new(110, 60), new(200, 150)]);

        AddArm("arm", new(114, 246), worn.NearHand, pose => pose.NearArm, -1, 40);
        AddPart("shoulder", Hips, new(114, 236), 0, 45);
        AddArm("arm-far", new(616, 166), worn.FarHand, pose => pose.FarArm, 1, 8);
        AddLeg("leg", new(236, 600), worn.NearFoot, worn.NearFootX, pose => pose.NearFoot, -1, 11);
        AddLeg("leg-far", new(470, 600), worn.FarFoot, worn.FarFootX, pose => pose.FarFoot, 1, 5);
        PlaceSigns(crown: new(252, 0), signAbove);
        var muzzle = Add("Bone_Projectile", Find(WholeFigureBone), default);
        AddRule(pose => muzzle.Spot = new(pose.PlantX, pose.Planted));
    }

    // The seedling peeps out of the belly, and always looks the opposite way from the head.
    void AddPeepingEyes()
    {
        var eyes = Add("peek", Hips, new(370, 336), CutoutOf("peek").Pivot);
        AddPart("peek", eyes, eyes.Origin, 0, 20.5f);
        AddRule(pose =>
        {
            eyes.Follow(new(-14 * pose.Look, -8 * pose.LookUp - 70 * pose.Open));
            eyes.Scale = new(1, 1 - 0.9f * MathF.Min(1, pose.Open));
        });
    }

    void AddArm(string name, Vector2 hole, string pot, Func<Pose, Arm> of, int side, float order)
    {
        var shoulder = Add(name + "-hole", Hips, hole);
        var end = AddPot(pot, new(side * 560, 420), order + 2);
        AddRule(pose =>
        {
            shoulder.Follow();
            var arm = of(pose);
            end.Spot = shoulder.Spot + Geometry.Turned(new(0, -RestLength * (1 + arm.Elbow / 100)), arm.Swing);
            end.Turn = arm.Swing + arm.Wrist;
            if (pose is { Spin: 0, Small: 0 }) end.Spot.Y = MathF.Max(end.Spot.Y, MathF.Max(HalfPotThickness, PotHeight(pot) * MathF.Cos(end.Turn * Angles.ToRadians)));
        });
        AddRoot(name, hole, end, side * RootLength, order);
    }

    void AddLeg(string name, Vector2 hole, string pot, float home, Func<Pose, Foot> of, int side, float order)
    {
        float height = PotHeight(pot);
        var end = AddPot(pot, new(home, height), order + 1);
        AddRule(pose =>
        {
            var foot = of(pose);
            end.Spot = new Vector2(home + foot.X, height + foot.Lift);
            end.Turn = foot.Pitch;
        });
        AddRoot(name, hole, end, side * 0.3f * RootLength, order);
    }

    // The height of a standing pot, from the ground to where its root goes in.
    float PotHeight(string pot) => pot switch { Fist => 520, Jug => 380, Foot => 214, _ => 196 };

    // A pot on the end of a root. On the fist, the tips of the root show as fingers.
    Joint AddPot(string name, Vector2 at, float order)
    {
        var pot = Add(name, Find(WholeFigureBone), new(at.X, -at.Y), CutoutOf(name).Pivot);
        AddPart(name, pot, pot.Origin, 0, order);
        if (name == Fist) AddPart("fingers", pot, new(225, 461), 0, order - 0.5f);
        return pot;
    }

    // Adds a root from the body to a pot. It stretches when the pot is far away, and bends to one side when the pot is near.
    void AddRoot(string name, Vector2 hole, Joint pot, float length, float order)
    {
        var links = new Joint[LinkCount];
        for (int i = 0; i < LinkCount; i++)
        {
            var at = new Vector2(118 - 14f * i / LinkCount, 458 - RootLength * i / LinkCount);
            links[i] = i == 0 ? Add($"{name}-1", Hips, hole, at) : Add($"{name}-{i + 1}", links[i - 1], at, at);
            (links[i].Angle, links[i].Length, links[i].KeepsScale) = (90, RootLength / LinkCount, true);
        }
        var part = AddPart(length > 0 ? "root-far" : "root", links[0], links[0].Origin, 0, order, name);
        (part.BendJoints, part.Rows, part.Columns) = (links, 2 * LinkCount, 2);
        AddRule(_ => Bend(links, Hips.Point(links[0].PlaceAtRest), pot.Spot, length));
    }

    static void Bend(Joint[] links, Vector2 from, Vector2 to, float length)
    {
        var way = to - from;
        float far = MathF.Max(1, way.Length()), slack = far * MathF.Sqrt(0.375f * MathF.Max(0, MathF.Abs(length) / far - 1));
        var aside = new Vector2(-way.Y, way.X) / far * MathF.CopySign(2 * MathF.Min(slack, 0.4f * RootLength), length);
        var by = (from + to) / 2 + aside;
        var at = from;
        for (int i = 0; i < links.Length; i++)
        {
            float t = (i + 1f) / links.Length;
            var next = Vector2.Lerp(Vector2.Lerp(from, by, t), Vector2.Lerp(by, to, t), t);
            (links[i].Spot, links[i].Turn, links[i].Scale) = (at, Angles.OfDirection(next - at) - 90, new(Vector2.Distance(at, next) / links[i].Length, 1));
            at = next;
        }
    }

    /// Walks by swaying from one pot to the other; the body lags behind.
    protected static Motion Waddle(string name, float seconds, float step, Pose body) => new Motion(name, seconds, loops: true)
        .Striding(step / GroundedShare / seconds).Cycle(phase =>
    {
        float sway = MathF.Sin(phase * MathF.Tau);
        return body with
        {
            Y = body.Y + 12 * MathF.Abs(MathF.Cos(phase * MathF.Tau)),
            Lean = body.Lean + 5 * sway,
            Nod = body.Nod - 6 * MathF.Sin((phase - 0.1f) * MathF.Tau),
            NearArm = body.NearArm with { Swing = body.NearArm.Swing + 8 * sway },
            FarArm = body.FarArm with { Swing = body.FarArm.Swing + 8 * sway },
            NearFoot = Step(phase),
            FarFoot = Step(phase + 0.5f),
        };

        Foot Step(float at)
        {
            at -= MathF.Floor(at);
            if (at < GroundedShare) return (step * (0.5f - at / GroundedShare), 0);
            float air = (at - GroundedShare) / (1 - GroundedShare);
            return (step * (air - 0.5f), 60 * MathF.Sin(air * MathF.PI), -14 * MathF.Sin(air * MathF.Tau));
        }
    }).Call(0.02f, "SpawnGroundFX", "Run").Call(seconds / 2, "SpawnGroundFX", "Run").Call(0.02f, "Sound", "Potman_Step")
        .Call(seconds / 2, "Sound", "Potman_Step");

    public const float Scale = 1 / 40f;

    public override float DrawingScale => Scale;
    public override float SpaceNeeded => 2200;
    public override float Height => 1100;
    public override string[] AttachmentBones => Bones;

    public override Springiness Springiness { get; } = new(
        Body: new(2.6f, 0.5f), Head: new(3, 0.35f), Arms: new(3.4f, 0.6f), Hands: new(3, 0.4f), Tool: new(4, 0.5f));
}
