namespace Brondelix.Content.Puppets;

/// Rasko is a persimmon: quick, springy, always leaning forward, with all his clothes streaming behind him.
public partial class Rasko : HeroPuppet
{
    static readonly Fabric wool = new(Stiffness: 8, Weight: 0.5f, Air: 16, Flutter: 130, LiesOnGround: true, Curl: [0, 14, 10, 0, -16, -16]);
    static readonly Fabric leaf = new(Stiffness: 60, Weight: 0.2f, Air: 3, Flutter: 40);
    static readonly Fabric coat = new(Stiffness: 26, Weight: 0.3f, Air: 3, Flutter: 60);

    public Rasko() : base("heroes/rasko")
    {
        (Heel, BallOfFoot) = (new(-22, -46), new(46, -46));
        AddBody("torso", height: 176, chest: new(106, 86), order: 10);
        AddHead("head", at: new(118, 22), order: 20, eyes: new(147, 126), mouth: new(150, 176), faceOrder: 21);
        AddPart("star", Face, new(110, 130), 8, 20.5f);
        AddPart("calyx", Head, new(118, 38), 2, 22);
        LetDangle(AddPart("leaf", Head, new(106, 38), 6, 19), leaf, [new(194, 78), new(150, 56), new(100, 50), new(52, 48), new(8, 30)]);
        LetDangle(AddPart("leaf-front", Head, new(138, 40), 0, 18), leaf, [new(44, 108), new(46, 60), new(36, 8)]);
        LetDangle(AddPart("scarf", Chest, new(84, 22), 0, 5), wool, [new(352, 40), new(298, 40), new(244, 40), new(190, 40), new(136, 40), new(82, 40), new(20, 40)]);
        AddPart("scarf-wrap", Chest, new(110, 18), -4, 15);
        LetDangle(AddPart("coat-tail", Hips, new(86, 118), 6, 4), coat, [new(140, 20), new(100, 56), new(62, 84), new(20, 104)]);

        AddPart("sail", Chest, new(112, -120), 0, -1);

        NearLeg = AddLimb(false, Hips, new(98, 146), "thigh", new(36, 96), "shin", new(36, 104), ["foot"], (8, 9, 8.5f));
        FarLeg = AddLimb(true, Hips, new(112, 134), "thigh", new(36, 96), "shin", new(36, 104), ["foot"], (2, 3, 2.5f));
        NearArm = AddLimb(false, Chest, new(84, 56), "arm-upper", new(30, 84), "arm-lower", new(34, 78), ["hand-grip", "hand"], (30, 32, 31.5f));
        FarArm = AddLimb(true, Chest, new(140, 50), "arm-upper", new(30, 84), "arm-lower", new(34, 78), ["hand", "hand-grip"], (0, 1, 0.6f));
        SetGrabbingHand(FarArm);
        HeldTool = new(Add("pole", NearArm.Tip, new(32, 34), CutoutOf("pole").Pivot), false, LengthBelowHand: 228);
        AddPart("pole", HeldTool.Bone, HeldTool.Bone.Origin, 0, 31);
        AddPart("basket", Head, new(118, 30), 0, 23);
    }

    public override Springiness Springiness { get; } = new(
        Body: new(7, 0.6f, 1), Head: new(5, 0.5f), Arms: new(6, 0.55f), Hands: new(5, 0.5f), Tool: new(7, 0.6f));

    // in a blow, the pole grows longer, or the boot larger
    protected override void PoseOwnParts(Pose pose)
    {
        base.PoseOwnParts(pose);
        HeldTool.Bone.Scale = new(1, 1 + MathF.Max(0, pose.Open));
        if (pose.Cloth == "board") HeldTool.Bone.Spot = new(-100, 10);  // under his boots
        NearLeg.Tip.Scale = FarLeg.Tip.Scale = Vector2.One;
        if (pose.Open < 0) (pose.NearFoot.X > pose.FarFoot.X ? NearLeg : FarLeg).Tip.Scale = new(1 - pose.Open);
    }

    // while he glides, his scarf becomes a sail
    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "sail" or "basket" when pose.Cloth != part.Name => null,
        "pole" when pose.Cloth == PoleInCan => null,
        "scarf" when pose.Cloth == "sail" => null,
        _ => base.DrawingOf(part, pose),
    };

    // the pole is behind him when he hangs from the sail, carries something or is hurt
    public override float OrderOf(Part part, Pose pose) => part.Name == "pole"
        && (pose.Cloth is "sail" or "basket" || pose.Load > 0 || pose.Eyes == "eye-hurt")
        ? 0.7f : base.OrderOf(part, pose);
}
