namespace Brondelix.Content.Puppets;

/// Yestin, folded into a paper bird: she glides beautifully, and hates to flap.
public sealed partial class PaperBird : HeroForm
{
    const string Down = "down", Fold = "fold";

    static readonly Fabric stalk = new(Stiffness: 14, Weight: 0.05f, Air: 4, Flutter: 30);

    public PaperBird() : base("bird")
    {
        faceRange = new(14, 8);
        AddBody("torso", height: 250, chest: new(235, 53), order: 10);
        var torso = Part("torso");
        (torso.BendJoints, torso.Columns, torso.Rows) = ([], 1, 1);
        Hinge("tail", Hips, new(21, 55), 8, pose => pose.Tail);
        AddWing("wing", new(149, 33), 14, 1, pose => pose.NearArm.Swing);
        AddWing("wing-far", new(191, 23), 4, 0.93f, pose => pose.FarArm.Swing);
        var neck = Hinge("neck", Hips, new(235, 53), 12, pose => -44 - pose.HeadForward);

        Head = Add("head", neck, new(87, 33), CutoutOf("head").Pivot);
        AddPart("head", Head, Head.Origin, 0, 15);
        AddFace(eyes: new(89, 143), mouth: new(157, 171), order: 15.5f);
        LetDangle(AddPart("blossom", Head, new(85, 17), 0, 14.5f), stalk, [new(78, 128), new(68, 84), new(58, 40)]);
        AddRule(pose =>
        {
            Head.Follow();
            Head.Turn = -pose.Nod;
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });

        MarkBone("GrabAttacher", Hips, Hips.Origin);              // where a friend holds her
        AddHat(Head, new(86, 54), 0.9f, 15.8f);
        var leg = Hinge("leg", Hips, new(149, 119), 9, pose => pose.NearFoot.Pitch);
        Hinge("leg-far", Hips, new(173, 113), 7, pose => pose.FarFoot.Pitch);
        AddLantern(leg, new(38, 100), 9.2f, length: 96);
        AddPart("gust", Hips, new(60, 190), -70, 3);
    }

    void AddWing(string name, Vector2 at, float order, float size, Func<Pose, float> turn)
    {
        bool isFar = name != "wing";
        var joint = Hinge(name, Hips, at, order, turn);
        Part(name).Drawings = isFar ? ["wing-far", "wing-down-far", "wing-fold-far"] : ["wing", "wing-down", "wing-fold"];
        AddRule(_ => joint.Scale = new(size));
    }

    public override string Hero => "Yestin";
    public override Transformation_Type Transformation => Transformation_Type.Eagle_IN;

    public override float DrawingScale => 1.2f / 80;
    public override float SpaceNeeded => 1000;
    public override float Height => 470;

    public override Springiness Springiness { get; } = new(Body: new(5, 0.6f), Head: new(4, 0.6f), Arms: default, Hands: new(4, 0.5f), Tool: default);

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "wing" => pose.Cloth switch { Down => "wing-down", Fold => "wing-fold", _ => "wing" },
        "wing-far" => pose.Cloth switch { Down => "wing-down-far", Fold => "wing-fold-far", _ => "wing-far" },
        "gust" when pose.Cloth != Down => null,
        _ => base.DrawingOf(part, pose),
    };
}
