namespace Brondelix.Content.Puppets;

/// A mole as big as his bedroom, who can't sleep and can't see.
/// In a pose, `Open` spreads the star on his nose, and `Hat` below 0 pulls the cap over his eyes.
public partial class Digger : Boss
{
    /// A value for `Cloth`: the glasses are on his nose, and the candle is out.
    public const string WithGlasses = "sees";

    const float RaisedArmAngle = 95;               // degrees; when his near arm is raised farther, it is drawn in front of the quilt on his back
    const float OrderOverQuilt = 21;

    static readonly Fabric tassel = new(Stiffness: 9, Weight: 0.35f, Air: 3, Flutter: 60, MaxBend: 40),
        quilt = new(Stiffness: 12, Weight: 0.2f, Air: 3.5f, Flutter: 110, Billow: 0.2f, MaxBend: 26);

    public Digger() : base("digger")
    {
        (shoulderWidth, minWristHeight, faceRange) = (20, 240, new(20, 10));
        AddBody("body", height: 260, chest: new(470, 330), order: 20);
        AddHead("head", at: new(525, 202), order: 50, eyes: new(398, 226), mouth: new(448, 382), faceOrder: 52);
        Part("eyes").Order = 53;
        AddPart("ear", Head, new(122, 142), 0, 49);
        AddNose();
        AddNightcap();
        LetDangle(AddPart("quilt", Chest, new(505, 192), 0, 30), quilt, [new(630, 170), new(470, 300), new(350, 500), new(280, 720)]);
        Dangle(AddPart("clock", Chest, new(615, 442), 0, 22), new(130, 20), new(130, 230));

        NearArm = AddLimb(false, Chest, new(375, 312), "arm", new(145, 302), "forearm", new(125, 260), ["hand"], (25, 26, 27));
        FarArm = AddLimb(true, Chest, new(715, 272), "arm", new(145, 302), "forearm", new(125, 260), ["hand"], (12, 13, 14));
        SetGrabbingHand(FarArm);
        Hinge("pillow", FarArm.Tip, new(195, 330), 28, _ => 0);
        AddFoot("foot", new(425, 778), 21, pose => pose.NearFoot);
        AddFoot("foot-bare", new(715, 786), 19, pose => pose.FarFoot);
        PlaceSigns(crown: new(300, 0), above: 420);
    }

    void AddNose()
    {
        var star = Add("nose", Head, new(614, 298), CutoutOf("nose").Pivot);
        AddPart("nose", star, star.Origin, 0, 54);
        AddRule(pose =>
        {
            star.Follow(new(14 * pose.Look, 8 * pose.LookUp));
            star.Turn += -40 * pose.Open;
            star.Scale *= 1 + 0.3f * pose.Open;
        });
    }

    void AddNightcap()
    {
        var cap = Add("cap", Head, new(238, 62), CutoutOf("cap").Pivot);
        AddPart("cap", cap, cap.Origin, 0, 56);
        AddRule(pose =>
        {
            float slipped = MathF.Max(0, -pose.Hat);
            cap.Follow(new(0.9f * slipped, pose.Hat));
            cap.Turn += -0.16f * slipped;
        });
        LetDangle(AddPart("cap-tail", cap, new(171, 38), 0, 55), tassel, [new(398, 60), new(230, 90), new(110, 190), new(50, 340)]);
        Hinge("candle", cap, new(307, 188), 57, _ => 0);
        Hinge("flame", Find("candle"), new(69, 11), 58, pose => 6 * pose.Wave(2.2f) - 0.4f * pose.Lean);
        AddChangingPart("glasses", Head, new(398, 122), 56.5f, "glasses", "glasses-on", "glasses-asleep");
    }

    // His legs are hidden: only his feet look out from under his fur.
    void AddFoot(string name, Vector2 at, float order, Func<Pose, Foot> of)
    {
        var sole = Add(name, Hips, at, CutoutOf(name).Pivot);
        AddPart(name, sole, sole.Origin, 0, order);
        AddRule(pose =>
        {
            var foot = of(pose);
            (sole.Spot, sole.Turn, sole.Scale) = (sole.PlaceAtRest + new Vector2(foot.X, foot.Lift), foot.Pitch, Vector2.One);
        });
    }

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "eyes" when pose.Cloth == WithGlasses => null,
        "flame" when pose.Cloth == WithGlasses => null,
        "glasses" when pose.Cloth == WithGlasses => pose.Eyes == Shut ? "glasses-asleep" : "glasses-on", // these drawings show his eyes too
        "pillow" when pose.Grip < 0.5f => null,
        _ => base.DrawingOf(part, pose),
    };

    public override float OrderOf(Part part, Pose pose) => part.Name switch
    {
        "arm" or "forearm" or "hand" when MathF.Abs(pose.NearArm.Swing) > RaisedArmAngle => part.Order + OrderOverQuilt,
        "glasses" when pose.Cloth == WithGlasses => 53,
        "foot" or "foot-bare" when (part.Name == "foot" ? pose.NearFoot : pose.FarFoot).Pitch > 40 => 60,
        _ => part.Order,
    };

    public override float DrawingScale => 1 / 42f;
    public override float SpaceNeeded => 1900;
    public override float Height => 1100;
    public override string[] AttachmentBones => [Smearing.BlowBone];

    public override Springiness Springiness { get; } = new(
        Body: new(2.2f, 0.6f), Head: new(2.6f, 0.5f), Arms: new(3, 0.6f), Hands: new(2.6f, 0.4f), Tool: new(3, 0.5f));
}
