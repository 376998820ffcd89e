/*
 * Builds his puppet from named parts and adjusts it to each pose. The constructor hangs the parts
 * on one another, among them some that show only at times. PoseOwnParts then scales hand, belly
 * and ribs, and DrawingOf decides from Cloth which of the extra parts appear, with null for a part
 * that isn't drawn.
 */
namespace Brondelix.Content.Puppets;

/// The pumpkin: heavy, late to start and late to stop. Hips go first, fists come last.
public partial class Borrak : HeroPuppet
{
    static readonly Fabric apron = new(Stiffness: 16, Weight: 0.6f, Air: 4, Flutter: 30);

    public Borrak() : base("heroes/borrak")
    {
        (Heel, BallOfFoot) = (new(-26, -54), new(66, -54));
        (shoulderWidth, hipWidth) = (26, 18);
        (faceRange, minWristHeight) = (new(40, 14), 82);
        // The order of these calls matters: the torso comes before what hangs on Chest and Hips,
        // the head before hat and stem, and the arms before SetGrabbingHand and the sleeves, which
        // use them.
        AddBody("torso", height: 144, chest: new(160, 110), order: 10);
        AddPart("apron", Chest, new(186, 82), 0, 12);
        LetDangle(AddPart("apron-flap", Hips, new(172, 216), -8, 11), apron, [new(220, 16), new(218, 70), new(216, 128)]);
        AddHead("head", at: new(216, 30), order: 36, eyes: new(146, 98), mouth: new(145, 146), faceOrder: 37);
        AddPart("hat", Head, new(112, 60), 0, 38);
        AddPart("stem", Head, new(128, 48), -4, 35);

        AddPart("sail", Chest, new(170, -130), 0, -1);

        NearLeg = AddLimb(false, Hips, new(84, 206), "thigh", new(50, 86), "shin", new(46, 88), ["foot"], (8, 9, 8.5f));
        FarLeg = AddLimb(true, Hips, new(222, 180), "thigh", new(50, 86), "shin", new(46, 88), ["foot"], (2, 3, 2.5f));
        NearArm = AddLimb(false, Chest, new(44, 92), "arm-upper", new(60, 110), "arm-lower", new(60, 114), ["hand", "hand-open", "hand-fist"], (30, 32, 31.5f));
        FarArm = AddLimb(true, Chest, new(256, 88), "arm-upper", new(60, 110), "arm-lower", new(60, 114), ["hand", "hand-open", "hand-fist"], (0, 1, 0.5f));
        SetGrabbingHand(FarArm);
        AddPart("sleeve", NearArm.Upper, new(60, 50), 0, 33);
        AddPart("sleeve-far", FarArm.Upper, new(60, 50), 0, 1.5f);
        AddGuises("bud");
        AddPart("shell-hat", Head, new(128, 62), -4, 37.5f);
    }

    public override float Height => 400;

    public override Springiness Springiness { get; } = new(
        Body: new(3, 0.7f), Head: new(2.6f, 0.6f), Arms: new(2.2f, 0.55f), Hands: new(2, 0.5f), Tool: default);

    // in a blow the front hand grows; his belly can puff up
    protected override void PoseOwnParts(Pose pose)
    {
        // Comes first, because the lines below compare the hands where it has put them and
        // multiply the scales it leaves. The near hand is chosen unless it is 60 or more behind:
        // with the far hand at 50, a near hand at 0 still grows.
        base.PoseOwnParts(pose);
        (NearArm.Tip.Spot.X > FarArm.Tip.Spot.X - 60 ? NearArm : FarArm).Tip.Scale = new(1 + pose.Open);
        // Only the height changes: Billow 1 gives 1.4 here and 1.25 for the ribs, and 0 changes
        // nothing.
        Belly.Scale *= new Vector2(1, 1 + 0.4f * pose.Billow);
        Ribs.Scale *= new Vector2(1, 1 + 0.25f * pose.Billow);
    }

    // when he glides, the apron becomes a sail
    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "foot" or "foot-far" when pose.Cloth == "bud" => part.Drawings[0],
        "shell-hat" when pose.Cloth != "shell" => null,
        "sail" when pose.Cloth != "sail" => null,
        "apron" or "apron-flap" when pose.Cloth == "sail" => null,
        _ => base.DrawingOf(part, pose),
    };
}
