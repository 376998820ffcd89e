namespace Brondelix.Content.Puppets;

/// A bottle fly who has screwed a maple key to his back and calls it an aeroplane. In his claws he carries a burr.
public partial class Bomber : Creature
{
    const string WithoutBomb = "empty";

    public Bomber() : base("bomber")
    {
        faceRange = new(14, 8);
        AddBody("torso", height: 310, chest: new(215, 70), order: 20);
        AddHead("head", at: new(241, 68), order: 40, eyes: new(127, 90), mouth: new(121, 151), faceOrder: 52);
        var goggles = Hinge("goggles", Face, new(115, 91), 54, _ => 0);
        AddRule(pose => goggles.Spot.Y += 34 * pose.Billow);
        var cap = Hinge("cap", Head, new(95, 29), 44, pose => 0.2f * pose.Hat);
        AddRule(pose => cap.Spot.Y += 0.5f * pose.Hat);
        Hinge("scarf", Chest, new(235, 132), 42, _ => 0);
        LetDangle(AddHingedPart("scarf-tail", new(215, 128), 17), scarf, [new(257, 38), new(150, 34), new(16, 40)]);
        Hinge("tail", Hips, new(21, 178), 18, pose => pose.Tail);
        Hinge("wing", Chest, new(105, 42), 19, pose => 24 * pose.Wave(WingBeatsPerSecond));

        // the two blades change places so quickly that they look like a ring
        Hinge("mast", Hips, new(169, 20), 16, _ => 0);
        var rotor = Hinge("rotor", Find("mast"), new(21, 5), 60, pose => 5 + 2 * pose.Wave(5) - 0.3f * pose.Lean);
        Part("rotor").Drawings = ["rotor-spin", "rotor"];
        AddRule(pose =>
        {
            rotor.Spot += new Vector2(0.4f, 1.6f) * pose.Hat;
            rotor.Scale = new(0.8f + 0.12f * pose.Wave(WingBeatsPerSecond), 0.8f);
        });

        Hinge("claw", Hips, new(119, 246), 30, pose => -4 - 46 * pose.Open + 0.15f * pose.NearArm.Swing);
        var far = Hinge("claw-far", Hips, new(221, 242), 14, pose => 4 + 46 * pose.Open + 0.15f * pose.FarArm.Swing);
        AddRule(_ => far.Scale *= new Vector2(-1, 1));
        var burr = Hinge("bomb", Hips, new(169, 354), 24, pose => 30 * pose.Grip);
        AddRule(pose =>
        {
            burr.Spot -= new Vector2(0, 110 * pose.Grip);
            burr.Scale = new(1 - MathF.Max(0.01f, pose.Planted));
        });
        MarkBone("GrabAttacher", Hips, new(169, 130));
        MarkBone("Bone_Projectile", Hips, new(169, 354));
        PlaceSigns(crown: new(95, 60), above: 230);
    }

    static readonly Fabric scarf = new(Stiffness: 14, Weight: 0.3f, Air: 4, Flutter: 60);

    Part AddHingedPart(string drawing, Vector2 at, float order)
    {
        Hinge(drawing, Chest, at, order, _ => 0);
        return Part(drawing);
    }

    public override float DrawingScale => 1 / 88f;
    public override float SpaceNeeded => 1000;
    public override float Height => 560;
    public override bool Flies => true;

    public override Springiness Springiness { get; } = new(
        Body: new(4, 0.5f), Head: new(4, 0.45f), Arms: new(4, 0.5f), Hands: new(3.4f, 0.4f), Tool: new(5, 0.5f));

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "bomb" when pose.Cloth == WithoutBomb => null,
        "rotor" when pose.Cloth == Stalled => "rotor",
        _ => base.DrawingOf(part, pose),
    };

    const string Stalled = "stalled";
}
