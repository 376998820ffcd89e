namespace Brondelix.Content.Puppets;

/// A lady with a rapier. She hangs in the air from her wings, and the origin of her object is where her skirt ends.
public partial class Wasp : Creature
{
    const string Tea = "cup";

    public Wasp() : base("wasp")
    {
        (shoulderWidth, faceRange, minWristHeight) = (10, new(24, 10), -1000);
        AddBody("torso", height: 280, chest: new(68, 64), order: 20);
        AddHead("head", at: new(74, 16), order: 41, eyes: new(112, 70), mouth: new(116, 116), faceOrder: 43);
        AddPart("ruff", Chest, new(70, 18), 4, 40);
        AddFeeler(AddPart("antenna", Head, new(96, 20), 0, 40.5f), new(12, 82), new(34, 36), new(90, 20));
        AddFeeler(AddPart("antenna-far", Head, new(124, 22), 26, 13), new(12, 82), new(34, 36), new(90, 20));
        NearArm = AddLimb(false, Chest, new(58, 62), "arm-upper", new(20, 76), "arm-lower", new(25, 64), ["hand"], (44, 45, 46));
        FarArm = AddLimb(true, Chest, new(108, 62), "arm-upper", new(20, 76), "arm-lower", new(25, 64), ["hand"], (12, 11, 10.5f));
        SetGrabbingHand(FarArm);

        var skirt = Hinge("abdomen", Hips, new(66, 132), 19, pose => pose.Tail + pose.Lean);
        var sting = Hinge("sting", skirt, new(104, 280), 18.5f, _ => 0);
        AddRule(pose => sting.Scale = new(1 + 0.4f * pose.Grip, 1 + pose.Grip));
        Hinge("leg", Hips, new(72, 110), 18, pose => 24 + 0.4f * pose.NearFoot.X - 0.5f * pose.Tail);
        Hinge("leg-far", Hips, new(90, 106), 10, pose => 40 + 0.4f * pose.FarFoot.X - 0.7f * pose.Tail);

        // the wings beat unless she folds them
        Hinge("wing", Chest, new(40, 44), 30, pose => WingAngle(pose, 0) - 6);
        Hinge("wing-far", Chest, new(54, 40), 5, pose => WingAngle(pose, 0.25f) - 30);
        var low = Hinge("wing", Chest, new(40, 60), 29, pose => 34 + 0.6f * WingAngle(pose, 0.5f), "wing-low");
        AddRule(_ => low.Scale = new(0.66f));

        var cup = Hinge(Tea, NearArm.Tip, new(40, 36), 47, _ => 0);
        AddRule(pose => cup.Turn = -pose.Tool);
        PlaceSigns(crown: new(95, 85), above: 190);
    }

    static float WingAngle(Pose pose, float late) => Blend(18 * pose.Wave(WingBeatsPerSecond, late), 76, pose.Billow) - 14 * pose.Open;

    public override float DrawingScale => 1 / 100f;
    public override float SpaceNeeded => 1100;
    public override float Height => 540;
    public override bool Flies => true;

    public override Springiness Springiness { get; } = new(
        Body: new(4, 0.6f), Head: new(4, 0.6f), Arms: new(4, 0.6f), Hands: new(3.4f, 0.45f), Tool: new(5, 0.6f));

    public override string DrawingOf(Part part, Pose pose) => part.Name == Tea && pose.Cloth != Tea ? null : base.DrawingOf(part, pose);
}
