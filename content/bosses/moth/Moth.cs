namespace Brondelix.Content.Puppets;

/// A conjurer with four arms, and nobody to clap for him. In a pose, `Open` lifts his wings, and `Grip` at 1 shows him without his hat.
public partial class Moth : Boss
{
    /// A value for `Cloth`: his lamps are out.
    public const string LampsOut = "dark";

    static readonly Fabric coat = new(Stiffness: 18, Weight: 0.3f, Air: 3.5f, Flutter: 90, MaxBend: 24), feather = new(Stiffness: 26, Weight: 0.1f, Air: 3, Flutter: 50);

    public Moth() : base("moth")
    {
        (Heel, BallOfFoot) = (new(-20, -62), new(70, -62));
        (shoulderWidth, hipWidth, minWristHeight, faceRange) = (16, 12, 60, new(22, 10));
        AddBody("torso", height: 480, chest: new(130, 70), order: 20);
        LetShrink(LetDangle(AddPart("tails", Hips, new(125, 259), 0, 8), coat, [new(337, 67), new(337, 250), new(337, 440)]));
        AddWing("wing", new(95, 39), 6, "lamp", new(367, 314), 1, 10);
        AddWing("wing", new(165, 39), 4, "lamp", new(367, 314), -1, 10);
        AddWing("wing-low", new(95, 89), 3, "lamp-small", new(257, 197), 1, -8);
        AddWing("wing-low", new(165, 89), 2, "lamp-small", new(257, 197), -1, -8);
        AddPart("ruff", Chest, new(135, 29), 0, 40);
        AddPart("bow", Chest, new(155, 57), 0, 41);
        AddHead("head", at: new(135, -1), order: 44, eyes: new(208, 131), mouth: new(220, 211), faceOrder: 47);
        Part("eyes").Order = 48;
        AddPart("curl", Head, new(212, 183), 0, 49);
        LetShrink(LetDangle(AddPart("antenna", Head, new(96, 47), 0, 43), feather, [new(314, 288), new(180, 150), new(20, 30)]));
        Hinge("hat", Head, new(166, 27), 50, pose => 0.3f * pose.Hat);
        AddRule(pose => Find("hat").Spot += new Vector2(0, MathF.Max(0, pose.Hat)));

        NearLeg = AddLimb(false, Hips, new(95, 279), "thigh", new(47, 184), "shin", new(36, 179), ["shoe"], (12, 12.5f, 12.7f));
        FarLeg = AddLimb(true, Hips, new(165, 279), "thigh", new(47, 184), "shin", new(36, 179), ["shoe"], (10, 10.5f, 10.7f));
        AddLowArm("arm", new(45, 149), 30, pose => pose.NearArm, -1);
        AddLowArm("arm-far", new(215, 149), 15, pose => pose.FarArm, 1);
        NearArm = AddLimb(false, Chest, new(33, 73), "arm", new(43, 169), "forearm", new(51, 167), ["glove-grip", "glove", "glove-point"], (34, 35, 36));
        FarArm = AddLimb(true, Chest, new(225, 73), "arm", new(43, 169), "forearm", new(51, 167), ["glove-grip", "glove", "glove-point"], (16, 17, 18));
        SetGrabbingHand(FarArm);
        PlaceSigns(crown: new(160, -200), above: 260);
    }

    // Lets cloth shrink with him when he vanishes.
    static void LetShrink(Chain cloth)
    {
        foreach (var bone in cloth.Bones) bone.KeepsScale = false;
    }

    // Adds a wing with a lamp. If `side` is -1, the wing is mirrored.
    void AddWing(string drawing, Vector2 at, float order, string lamp, Vector2 lampAt, int side, float beat)
    {
        string name = side > 0 ? drawing : drawing + "-right";
        var wing = Add(name, Chest, at, CutoutOf(drawing).Pivot);
        AddPart(drawing, wing, wing.Origin, 0, order, name);
        AddRule(pose =>
        {
            wing.Follow();
            wing.Turn += side * (beat * pose.Wave(3.2f) - 26 * pose.Open);
            wing.Scale *= side > 0 ? Vector2.One : new(-0.9f, 0.96f);
        });
        var light = Add(name + "-lamp", wing, lampAt, CutoutOf(lamp).Pivot);
        AddChangingPart(name + "-lamp", light, light.Origin, order + 0.2f, lamp, lamp + "-out");
        AddRule(_ => light.Follow());
    }

    // Adds an arm of the lower pair. It copies the arm above it, but swings only half as far.
    void AddLowArm(string name, Vector2 at, float order, Func<Pose, Arm> of, int side)
    {
        string low = name + "-low";
        var upper = Hinge("arm", Chest, at, order, pose => 0.5f * of(pose).Swing + 26 * side, low);
        var lower = Hinge("forearm", upper, new(43, 169), order + 0.3f, pose => 0.5f * of(pose).Elbow + 30 * side, low + "-2");
        Hinge("glove", lower, new(51, 167), order + 0.5f, _ => 0, low + "-3");
    }

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "hat" when pose.Grip > 0.5f => null,
        _ when part.Name.EndsWith("-lamp") => part.Drawings[pose.Cloth == LampsOut ? 1 : 0],
        _ => base.DrawingOf(part, pose),
    };

    public override float DrawingScale => 1 / 42f;
    public override float SpaceNeeded => 1900;
    public override float Height => 1000;
    public override string[] AttachmentBones => [Smearing.BlowBone];

    public override Springiness Springiness { get; } = new(
        Body: new(3.4f, 0.6f), Head: new(4, 0.5f), Arms: new(4.5f, 0.55f), Hands: new(4, 0.35f), Tool: new(4, 0.5f));
}
