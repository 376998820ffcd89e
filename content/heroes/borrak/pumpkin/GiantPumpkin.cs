namespace Brondelix.Content.Puppets;

/// Borrak, all pumpkin: he rolls over whatever is in his way. His lantern stays ahead of him, however he turns.
public sealed partial class GiantPumpkin : HeroForm
{
    static readonly Vector2 middle = new(298, 262);             // the body's middle, in its drawing
    static readonly Fabric leaf = new(Stiffness: 30, Weight: 0.2f, Air: 3, Flutter: 30);

    readonly Joint tendril, hat;

    public GiantPumpkin() : base("pumpkin")
    {
        faceRange = new(26, 12);
        AddStiffBody("body", height: 262, middle, order: 10);
        Hinge("stem", Belly, new(318, 66), 9, pose => -0.3f * pose.Bend);
        var collar = AddPart("leaf", Belly, new(202, 88), 0, 11);
        LetDangle(collar, leaf, [new(231, 79), new(130, 96), new(30, 130)]);
        AddPart("bib", Belly, new(328, 376), 0, 12);
        AddPart("crack", Belly, middle, 0, 12.5f);
        hat = AddHat(Belly, new(300, 78), 1.5f, 12.6f);

        Head = Add("head", Belly, middle, middle);
        AddFace(eyes: new(334, 222), mouth: new(342, 308), order: 13);
        AddRule(pose =>
        {
            Head.Follow();
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });

        AddArm("arm", new(36, 248), 16, pose => pose.NearArm.Swing);
        AddArm("arm-far", new(570, 252), 2, pose => pose.FarArm.Swing);
        AddFoot("foot", new(-104, 44), new(168, 468), 14, pose => pose.NearFoot);
        AddFoot("foot-far", new(118, 50), new(398, 472), 1, pose => pose.FarFoot);

        tendril = Add("tendril", Find(WholeFigureBone), default);
        (tendril.PlaceAtRest, tendril.Origin) = (new(40, 484), CutoutOf("tendril").Pivot);
        AddPart("tendril", tendril, tendril.Origin, 0, 8.5f);
        AddLantern(tendril, new(389, 135), 15, length: 110);
        AddPart("spin", Hips, middle, 0, -4);
    }

    void AddArm(string name, Vector2 at, float order, Func<Pose, float> swing)
    {
        Hinge(name, Belly, at, order, swing);
        Part(name).Drawings = name == "arm" ? ["arm", "arm-open"] : ["arm-far", "arm-open-far"];
    }

    // a foot stands on the ground, or is tucked up against the body
    void AddFoot(string drawing, Vector2 ground, Vector2 tucked, float order, Func<Pose, Foot> foot)
    {
        var joint = Add(drawing, Find(WholeFigureBone), default);
        (joint.PlaceAtRest, joint.Origin) = (ground, CutoutOf(drawing).Pivot);
        AddPart(drawing, joint, joint.Origin, 0, order);
        var home = Belly.PlaceAtRest + new Vector2(tucked.X - middle.X, middle.Y - tucked.Y);
        AddRule(pose =>
        {
            var step = foot(pose);
            var stands = ground + new Vector2(step.X, step.Lift);
            (joint.Spot, joint.Turn) = (Vector2.Lerp(stands, Belly.Point(home), pose.Tail), step.Pitch + pose.Tail * (Belly.Turn - 30));
        });
    }

    public override string Hero => "Borrak";
    public override Transformation_Type Transformation => Transformation_Type.BigPig_IN;
    public override (string Coming, string Going) CoverEffects => (Burst, Cracked);

    public override float DrawingScale => 1.32f / 80;
    public override float SpaceNeeded => 1100;
    public override float Height => 520;

    public override Springiness Springiness { get; } = new(Body: new(3.4f, 0.5f), Head: new(4, 0.6f), Arms: new(3, 0.5f), Hands: default, Tool: default);

    protected override void AdjustAfterSpin(Pose pose)
    {
        tendril.Spot = Hips.Spot + tendril.PlaceAtRest - Hips.PlaceAtRest + new Vector2(0, pose.Cloth == Closed ? -66 : 0);
        tendril.Turn = -0.4f * pose.Lean + pose.Hat;
        // the hat stays on top, however he rolls
        if (pose.Cloth == Closed) (hat.Spot, hat.Turn) = (Hips.Spot + hat.PlaceAtRest - Hips.PlaceAtRest, 0.3f * pose.Lean);
    }

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "arm" or "arm-far" or "stem-far" when pose.Cloth == Closed => null,
        "arm" => pose.NearHand ?? "arm",
        "arm-far" => (pose.FarHand ?? "arm") + "-far",
        "spin" when pose.Cloth != Closed => null,
        "crack" when pose.Sign != AlmostBurntOut => null,
        _ => base.DrawingOf(part, pose),
    };

    public override float OrderOf(Part part, Pose pose) => part.Name is "foot" or "foot-far" && pose.Tail > 0.5f ? 9 : base.OrderOf(part, pose);
}
