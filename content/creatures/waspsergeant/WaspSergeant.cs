namespace Brondelix.Content.Puppets;

/// A wasp who dresses like a musketeer, with a moustache, a plume, a ruff and a foil.
public partial class WaspSergeant : Creature
{
    public WaspSergeant() : base("wasp-sergeant")
    {
        (shoulderWidth, faceRange, minWristHeight) = (12, new(18, 8), -1000);
        AddBody("torso", height: 270, chest: new(94, 60), order: 20);
        AddHead("head", at: new(100, 2), order: 41, eyes: new(112, 74), mouth: new(114, 133), faceOrder: 43);
        Hinge("moustache", Face, new(122, 104), 45, pose => 4 * pose.Wave(3) * pose.Open);
        var ruff = Hinge("ruff", Chest, new(98, 18), 40, pose => 0.2f * pose.Lean - 4);
        AddRule(pose => ruff.Scale *= 1.1f + 0.12f * pose.Open);
        var hat = Hinge("hat", Head, new(84, 34), 44, pose => 8 - 0.2f * pose.Hat);
        AddRule(pose => hat.Spot.Y -= 0.9f * pose.Hat);         // when he is hit, it slips over his eyes
        AddFeeler(AddPart("antenna", Head, new(128, 30), 0, 40.5f), new(12, 82), new(34, 36), new(90, 20));
        NearArm = AddLimb(false, Chest, new(40, 66), "arm-upper", new(20, 76), "arm-lower", new(25, 64), ["hand"], (32, 33, 34));
        FarArm = AddLimb(true, Chest, new(156, 62), "arm-upper", new(20, 76), "arm-lower", new(25, 64), ["hand"], (12, 11.8f, 11.6f));
        SetGrabbingHand(FarArm);
        var foil = Hinge("foil", FarArm.Tip, new(34, 28), 11.4f, _ => 0);
        AddRule(pose => foil.Turn = 90 - pose.Tool);

        var abdomen = Hinge("abdomen", Hips, new(88, 146), 15, pose => pose.Tail - 62);
        var sting = Hinge("sting", abdomen, new(92, 252), 14, _ => 0);
        AddRule(_ => sting.Scale = new(0.8f, 0.7f));
        AddLeg("thigh", new(80, 150), 17, pose => pose.NearFoot);
        AddLeg("thigh-far", new(108, 148), 11, pose => pose.FarFoot);
        Hinge("wing", Chest, new(54, 46), 18, pose => 22 * pose.Wave(WingBeatsPerSecond) - 12 * pose.Open);
        Hinge("wing-far", Chest, new(76, 40), 5, pose => 22 * pose.Wave(WingBeatsPerSecond, 0.25f) - 34 - 12 * pose.Open);
        PlaceSigns(crown: new(95, 85), above: 260);
    }

    // The legs dangle. A boot swings less than its thigh.
    void AddLeg(string drawing, Vector2 at, float order, Func<Pose, Foot> foot)
    {
        var thigh = Hinge(drawing, Hips, at, order, pose => 0.5f * foot(pose).X + 0.5f * pose.Lean);
        Hinge(drawing.Replace("thigh", "boot"), thigh, new(32, 106), order - 0.5f, pose => -0.3f * foot(pose).X - foot(pose).Pitch);
    }

    public override float DrawingScale => 1 / 100f;
    public override float SpaceNeeded => 1100;
    public override float Height => 640;
    public override bool Flies => true;

    public override Springiness Springiness { get; } = new(
        Body: new(5, 0.7f), Head: new(5, 0.7f), Arms: new(6, 0.7f), Hands: new(4, 0.5f), Tool: new(6, 0.6f));
}
