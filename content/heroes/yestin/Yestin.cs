namespace Brondelix.Content.Puppets;

/// The pear, who floats more than she walks. Her blossom and sleeves trail behind her movements, and her feet never land flat.
public partial class Yestin : HeroPuppet
{
    static readonly Fabric silk = new(Stiffness: 9, Weight: 0.5f, Air: 7, Flutter: 60, Billow: 1, MaxBend: 34);
    static readonly Fabric sleeve = new(Stiffness: 12, Weight: 0.4f, Air: 6, Flutter: 50);
    static readonly Fabric stalk = new(Stiffness: 16, Weight: 0.05f, Air: 4, Flutter: 30);

    readonly Chain skirt, wideSkirt;

    public Yestin() : base("heroes/yestin")
    {
        (Heel, BallOfFoot) = (new(-14, -30), new(60, -28));
        faceRange = new(28, 12);
        AddBody("torso", height: 284, chest: new(66, 76), order: 12);
        AddPart("collar", Chest, new(68, 18), 4, 34);
        AddHead("head", at: new(70, 24), order: 40, eyes: new(109, 157), mouth: new(126, 202), faceOrder: 41);
        LetDangle(AddPart("blossom", Head, new(66, 24), -24, 39), stalk, [new(76, 116), new(72, 84), new(66, 52)]);
        AddPart("hat", Head, new(92, 60), 0, 41.5f);

        skirt = LetDangle(AddPart("skirt", Hips, new(68, 118), 8, 14), silk, [new(174, 14), new(166, 70), new(154, 124), new(142, 200)]);
        BendWith(AddPart("lining", Hips, new(68, 118), 8, 1.5f), Part("skirt"));
        wideSkirt = LetDangle(AddPart("skirt-glide", Hips, new(68, 118), 0, 14), silk, [new(165, 14), new(165, 70), new(165, 120), new(165, 176)]);
        BendWith(AddPart("lining-glide", Hips, new(68, 118), 0, 1.5f), Part("skirt-glide"));

        NearLeg = AddLimb(false, Hips, new(66, 126), "thigh", new(28, 116), "shin", new(26, 142), ["foot"], (8, 9, 9.5f));
        FarLeg = AddLimb(true, Hips, new(72, 130), "thigh", new(28, 116), "shin", new(26, 142), ["foot"], (2, 3, 3.5f));
        NearArm = AddLimb(false, Chest, new(48, 42), "arm-upper", new(27, 82), "arm-lower", new(70, 84), ["hand", "hand-grip"], (30, 32, 31.5f));
        FarArm = AddLimb(true, Chest, new(92, 44), "arm-upper", new(27, 82), "arm-lower", new(70, 104), ["hand-grip", "hand"], (0, 3, 2));
        SetGrabbingHand(FarArm);
        AddSleeve("", NearArm, 31);
        AddSleeve("-far", FarArm, 1);
        HeldTool = new(Add("fan", FarArm.Tip, new(30, 30), CutoutOf("fan").Pivot), true, LengthBelowHand: 0);
        AddPart("fan", HeldTool.Bone, HeldTool.Bone.Origin, 0, 1.5f);
        AddGuises("petals", "plane");
    }

    void AddSleeve(string side, Limb arm, float order)
    {
        LetDangle(Part("arm-lower" + side), sleeve, [new(70, 20), new(70, 64), new(70, 122)]);
        BendWith(AddPart("sleeve-lining" + side, arm.Lower, new(70, 20), 0, order), Part("arm-lower" + side));
    }

    public override float SpaceNeeded => 860;
    public override float Height => 620;

    public override Springiness Springiness { get; } = new(
        Body: new(2.6f, 0.8f), Head: new(2.4f, 0.7f), Arms: new(2.6f, 0.7f), Hands: new(2.2f, 0.6f), Tool: new(2.4f, 0.6f));

    protected override void PoseOwnParts(Pose pose)
    {
        base.PoseOwnParts(pose);
        skirt.Pushed = wideSkirt.Pushed = 0.3f * (Angles.ShortestTurn(0, NearLeg.Upper.Turn) + Angles.ShortestTurn(0, FarLeg.Upper.Turn)) / 2;
        // the fan shuts, or snaps wide open
        HeldTool.Bone.Scale = pose.Open < 0 ? new(MathF.Max(0.15f, 1 + 0.8f * pose.Open), 1 - 0.5f * pose.Open) : new(1 + pose.Open);
    }

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "skirt" or "lining" when pose.Cloth == "wide" => null,
        "skirt-glide" or "lining-glide" when pose.Cloth != "wide" => null,
        _ => base.DrawingOf(part, pose),
    };
}
