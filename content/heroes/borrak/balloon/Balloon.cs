namespace Brondelix.Content.Puppets;

/// Borrak, full of fizz: he rises with his lantern for ballast, and each hiccup lets out some of the fizz.
public sealed partial class Balloon : HeroForm
{
    const string Hic = "hic", Kicks = "kick";

    static readonly Fabric cord = new(Stiffness: 3, Weight: 1.4f, Air: 3, MaxBend: 80);

    public Balloon() : base("balloon")
    {
        faceRange = new(14, 8);
        AddBody("belly", height: 380, chest: new(283, 61), order: 10);
        var belly = Part("belly");
        (belly.BendJoints, belly.Columns, belly.Rows) = ([], 1, 1);
        AddPart("apron", Belly, new(283, 97), 0, 12);
        AddHead("head", at: new(287, 61), order: 14, eyes: new(146, 102), mouth: new(154, 160), faceOrder: 15);
        Part("mouth").Drawings = [.. MouthDrawings, "mouth-hic"];
        AddHat(Head, new(132, 66), 1.16f, 16);
        Hinge("stem", Head, new(150, 38), 13.5f, pose => pose.Hat);

        Hinge("arm", Hips, new(47, 135), 8.5f, pose => pose.NearArm.Swing);
        Hinge("arm-right-far", Hips, new(481, 141), 4, pose => pose.FarArm.Swing);
        Hinge("leg", Hips, new(159, 439), 9, pose => pose.NearFoot.Pitch);
        Hinge("leg-far", Hips, new(359, 443), 3, pose => pose.FarFoot.Pitch);
        Part("leg").Drawings = ["leg", "leg-kick"];
        AddPart("bubbles", Head, new(250, 188), -20, 20);
        AddPart("button", Hips, new(513, -60), 0, 21);

        var string1 = LetDangle(AddPart("string", Hips, new(283, 475), 0, 8), cord, [new(21, 9), new(21, 157)]).Bones[0];
        AddLantern(string1, new(0, 148), 8.2f, length: 110);
    }

    public override string Hero => "Borrak";
    public override Transformation_Type Transformation => Transformation_Type.InflatePig_IN;

    public override float DrawingScale => 1.13f / 80;
    public override float SpaceNeeded => 1100;
    public override float Height => 640;

    public override Springiness Springiness { get; } = new(Body: new(2.4f, 0.45f), Head: new(2.6f, 0.5f), Arms: new(2.4f, 0.4f), Hands: default, Tool: default);

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "leg" => pose.Cloth == Kicks ? "leg-kick" : "leg",
        "bubbles" or "button" when pose.Cloth != Hic => null,
        _ => base.DrawingOf(part, pose),
    };

    // the kicking leg is in front of the body
    public override float OrderOf(Part part, Pose pose) => part.Name == "leg" && pose.Cloth == Kicks ? 13 : base.OrderOf(part, pose);
}
