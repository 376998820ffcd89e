namespace Brondelix.Content.Puppets;

/// An ant on duty behind a bottle cap. His dotted underpants always wobble one beat late.
public partial class Guard : Creature
{
    public const string BottleCap = "cap";

    const float GripToCapRim = 176;                // drawing units from the grip of the cap to its lower rim

    public Guard() : this("guard")
    {
        // the bottle cap is his shield, not a hat: a pose's PlantX and Hat make it fly out of his hand
        var cap = Hinge(BottleCap, FarArm.Tip, new(42, 43), 60, _ => 0);
        Part(BottleCap).IsDetachable = true;
        AddRule(pose =>
        {
            cap.Turn = -pose.Tool;
            cap.Spot += new Vector2(pose.PlantX, pose.Hat);
            if (pose.Spin == 0) cap.Spot.Y = MathF.Max(cap.Spot.Y, GripToCapRim * MathF.Cos(pose.Tool * Angles.ToRadians));
            cap.Scale = new(MathF.Max(0.001f, 1 - pose.Grip));
        });
    }

    /// The same ant without a cap. `kind` names the folder of its drawings.
    protected Guard(string kind) : base(kind)
    {
        (Heel, BallOfFoot) = (new(-20, -33), new(48, -33));
        (shoulderWidth, hipWidth, faceRange) = (12, 10, new(26, 12));
        AddBody("torso", height: 108, chest: new(70, 70), order: 20);
        AddHead("head", at: new(76, 18), order: 40, eyes: new(159, 138), mouth: new(162, 184), faceOrder: 42);
        AddPart("stem", Head, new(112, 14), 0, 39);
        AddFeeler(AddPart("feeler", Head, new(192, 94), 0, 41), new(12, 48), new(48, 14), new(90, 40));
        AddFeeler(AddPart("feeler-far", Head, new(172, 68), -24, 38), new(12, 48), new(48, 14), new(90, 40));
        NearLeg = AddLimb(false, Hips, new(48, 166), "thigh", new(32, 71), "shin", new(30, 63), ["foot"], (22, 22.2f, 22.1f));
        FarLeg = AddLimb(true, Hips, new(92, 166), "thigh", new(32, 71), "shin", new(30, 63), ["foot"], (10, 10.2f, 10.1f));
        NearArm = AddLimb(false, Chest, new(40, 62), "arm-upper", new(32, 81), "arm-lower", new(32, 75), ["hand"], (44, 45, 46));
        FarArm = AddLimb(true, Chest, new(104, 58), "arm-upper", new(32, 81), "arm-lower", new(32, 75), ["hand"], (12, 12.2f, 12.1f));
        SetGrabbingHand(FarArm);
        Hinge("abdomen", Hips, new(20, 128), 8, pose => pose.Tail + 0.6f * pose.Lean - 16);
        PlaceSigns(crown: new(112, 110), above: 190);
    }

    public override float DrawingScale => 1 / 76f;
    public override float SpaceNeeded => 900;
    public override float Height => 460;

    public override Springiness Springiness { get; } = new(
        Body: new(5, 0.7f), Head: new(5, 0.6f), Arms: new(5, 0.7f), Hands: new(3, 0.25f), Tool: new(6, 0.5f));
}
