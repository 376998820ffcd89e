namespace Brondelix.Content.Puppets;

/// The garden's most common trouble: sulks along upright, and rams with its horn when it has seen somebody.
public partial class Beetle : Creature
{
    public Beetle() : this("beetle")
    {
        AddPart("horn", Head, new(206, 56), 10, 49);
        AddFeeler(AddPart("antenna", Head, new(150, 22), -24, 48), new(10, 70), new(40, 44), new(74, 18));

        // the shell covers the wings until it lifts
        Hinge("wing-far", Chest, new(130, 30), 7, pose => -10 - pose.Open * (56 + 12 * pose.Wave(WingBeatsPerSecond)));
        Hinge("shell-far", Chest, new(160, 20), 6, pose => -80 * pose.Open);
        Hinge("wing", Chest, new(118, 36), 30, pose => -10 - pose.Open * (26 - 12 * pose.Wave(WingBeatsPerSecond)));
        Hinge("shell", Chest, new(150, 30), 40, pose => 4 - 50 * pose.Open);
    }

    /// The parts of all beetles: a body, a head, hands and feet.
    protected Beetle(string kind) : base(kind)
    {
        (Heel, BallOfFoot) = (new(-20, -30), new(56, -30));
        (shoulderWidth, hipWidth, faceRange) = (16, 12, new(30, 14));
        AddBody("torso", height: 112, chest: new(140, 110), order: 20);
        AddHead("head", at: new(170, 44), order: 50, eyes: new(170, 112), mouth: new(176, 158), faceOrder: 52);
        NearLeg = AddLimb(false, Hips, new(92, 232), "thigh", new(35, 60), "shin", new(34, 44), ["foot"], (22, 23, 24));
        FarLeg = AddLimb(true, Hips, new(160, 226), "thigh", new(35, 60), "shin", new(34, 44), ["foot"], (12, 11, 10.5f));
        NearArm = AddLimb(false, Chest, new(128, 112), "arm-upper", new(30, 84), "arm-lower", new(38, 66), ["hand"], (45, 46, 47));
        FarArm = AddLimb(true, Chest, new(206, 100), "arm-upper", new(30, 84), "arm-lower", new(38, 66), ["hand"], (10, 9, 8));
        SetGrabbingHand(FarArm);
        PlaceSigns(crown: new(130, 90), above: 170);
    }

    public override float SpaceNeeded => 760;
    public override float Height => 420;

    public override Springiness Springiness { get; } = new(
        Body: new(4, 0.6f), Head: new(3.5f, 0.5f), Arms: new(3, 0.5f), Hands: new(3, 0.5f), Tool: new(6, 0.5f));

    public override string DrawingOf(Part part, Pose pose) =>
        part.Name is "wing" or "wing-far" or "shell-far" && pose.Open < 0.05f ? null : base.DrawingOf(part, pose);
}
