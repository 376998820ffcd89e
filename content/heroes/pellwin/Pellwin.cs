/*
 * Builds the jointed figure from its drawings and decides how its parts are layered and shown. The
 * constructor works from parents to children, since later parts hang on bones that earlier calls
 * create: the hat needs the head, the staff needs the far arm, and the lantern needs the staff.
 * Higher order numbers lie in front. Afterwards the Cloth of the current pose steers DrawingOf and
 * OrderOf.
 */
namespace Brondelix.Content.Puppets;

/// Pellwin is a living walnut, and stays calm even when he strikes. His staff moves first, and his body follows.
/// The small lantern on the staff keeps swinging.
public partial class Pellwin : HeroPuppet
{
    static readonly Fabric loden = new(Stiffness: 9, Weight: 0.55f, Air: 6, Flutter: 50, Billow: 1, MaxBend: 32);
    static readonly Fabric moss = new(Stiffness: 30, Weight: 0.2f, Air: 2, Flutter: 20);

    public Pellwin() : base("heroes/pellwin")
    {
        (Heel, BallOfFoot) = (new(-18, -40), new(50, -40));
        (shoulderWidth, faceRange) = (16, new(30, 12));
        AddBody("torso", height: 282, chest: new(80, 90), order: 10);
        LetDangle(AddPart("cloak-back", Chest, new(80, 20), 0, -2), loden, [new(120, 24), new(118, 130), new(114, 240), new(110, 345), new(106, 440)]);
        // Order 35 puts the cloak over the near forearm (32) but under the near hand (36). With
        // Cloth "behind", OrderOf lowers it to 5, between the far leg (up to 3.5) and the near leg
        // (from 8).
        LetDangle(AddPart("cloak", Chest, new(74, 20), 2, 35), loden, [new(186, 24), new(168, 130), new(150, 240), new(134, 345), new(120, 448)]);
        AddPart("mantle", Chest, new(80, 20), 0, 38);
        AddHead("head", at: new(84, 24), order: 40, eyes: new(128, 99), mouth: new(134, 180), faceOrder: 42);
        AddPart("hat", Head, new(90, 60), 0, 42.5f);
        LetDangle(AddPart("moustache", Face, new(138, 143), 0, 43), moss, [new(122, 26), new(118, 70), new(114, 118)]);

        NearLeg = AddLimb(false, Hips, new(64, 170), "thigh", new(32, 136), "shin", new(30, 150), ["foot"], (8, 9, 9.5f));
        FarLeg = AddLimb(true, Hips, new(100, 170), "thigh", new(32, 136), "shin", new(30, 150), ["foot"], (2, 3, 3.5f));
        NearArm = AddLimb(false, Chest, new(50, 46), "arm-upper", new(30, 100), "arm-lower", new(34, 84), ["hand-grip", "hand"], (30, 32, 36));
        FarArm = AddLimb(true, Chest, new(116, 46), "arm-upper", new(30, 100), "arm-lower", new(34, 92), ["hand-grip", "hand"], (0, 1, 1.6f));
        SetGrabbingHand(FarArm);
        HeldTool = new(Add("staff", FarArm.Tip, new(20, 34), CutoutOf("staff").Pivot), true, LengthBelowHand: 342, SecondGripOffset: -90);
        // The drawing takes the origin of the staff's bone, so the two coincide. Order 1.5 lies
        // between the far forearm (1) and the far hand (1.6), so the fingers close over the staff.
        AddPart("staff", HeldTool.Bone, HeldTool.Bone.Origin, 0, 1.5f);
        var lantern = AddPart("lantern", HeldTool.Bone, new(166, 66), 0, 1.7f);
        var swinging = Dangle(lantern, new(50, 6), new(50, 130));
        // Attached to the swinging bone, the glow moves with the lantern.
        Attach(AddPart("glow", HeldTool.Bone, new(166, 144), 0, 1.65f), swinging);
        AddPart("wings", Chest, new(80, 30), 0, -2);
        AddGuises("folded", "bundle");
    }

    public override float SpaceNeeded => 1000;
    public override float Height => 600;

    public override Springiness Springiness { get; } = new(
        Body: new(3.2f, 0.9f), Head: new(3, 1), Arms: new(4, 0.85f), Hands: new(4, 0.8f), Tool: new(5, 0.8f, 1));

    /// <summary>
    /// The wings replace both halves of the cloak: one Cloth value decides both cases, so they do
    /// not show together.
    /// </summary>
    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "wings" when pose.Cloth != "wings" => null,
        "cloak" or "cloak-back" when pose.Cloth == "wings" => null,
        _ => base.DrawingOf(part, pose),
    };

    // when he hurries, the cloak flies behind him; otherwise he hides in it
    public override float OrderOf(Part part, Pose pose) => part.Name == "cloak" && pose.Cloth == "behind" ? 5 : base.OrderOf(part, pose);
}
