namespace Brondelix.Content.Puppets;

/// A bottle fly who has lost his bomb. He still has its stalk, a helmet with a thorn, and a plan.
public partial class Diver : Creature
{
    const string StalkThrown = "let go";

    public Diver() : base("diver")
    {
        faceRange = new(14, 8);
        AddBody("torso", height: 300, chest: new(215, 70), order: 20);
        Head = Add("head", Chest, new(250, 74), CutoutOf("head").Pivot);
        AddPart("head", Head, Head.Origin, 0, 40);
        AddFace(eyes: new(127, 90), mouth: new(121, 147), order: 52);
        Hinge("tail", Hips, new(21, 178), 18, pose => pose.Tail);
        Hinge("wing", Chest, new(120, 34), 19, pose => -14 + WingAngle(pose, 0));
        Hinge("wing-far", Chest, new(150, 30), 8, pose => -50 + WingAngle(pose, 0.25f));
        AddFlipper("flipper", new(70, 232), 22, pose => -8 + 0.5f * pose.NearFoot.X);
        AddFlipper("flipper-far", new(110, 246), 12, pose => 30 + 0.5f * pose.FarFoot.X);
        Hinge("arm", Chest, new(190, 206), 30, pose => pose.NearArm.Swing - 10);
        var hand = Hinge("arm-far", Chest, new(250, 190), 13, pose => pose.FarArm.Swing + 40);
        Hinge("stalk", hand, new(18, 112), 13.5f, pose => -10 + 20 * pose.Grip);

        // the head rattles about in the helmet
        var back = Hinge("helmet-back", Head, new(127, 102), 39, _ => 0);
        var helmet = Hinge("helmet", Head, new(103, 96), 54, _ => 0);
        AddRule(pose =>
            (helmet.Turn, back.Turn, helmet.Spot, back.Spot) =
                (helmet.Turn - pose.Tool, back.Turn - pose.Tool, helmet.Spot + new Vector2(0, 0.6f * pose.Hat),
                    back.Spot + new Vector2(0, 0.6f * pose.Hat)));
        MarkBone("GrabAttacher", Hips, new(169, 130));
        MarkBone("Bone_Projectile", hand, hand.Origin);
        PlaceSigns(crown: new(95, 40), above: 240);
    }

    static float WingAngle(Pose pose, float late) => pose.Cloth == Folded ? 60 : 20 * pose.Wave(WingBeatsPerSecond, late);

    const string Folded = "folded";

    void AddFlipper(string drawing, Vector2 at, float order, Func<Pose, float> turn) => Hinge(drawing, Hips, at, order, pose => turn(pose) + 0.6f * pose.Lean);

    public override float DrawingScale => 1 / 92f;
    public override float SpaceNeeded => 1000;
    public override float Height => 560;
    public override bool Flies => true;

    public override Springiness Springiness { get; } = new(
        Body: new(4, 0.5f), Head: new(3.4f, 0.4f), Arms: new(4, 0.5f), Hands: new(3.4f, 0.4f), Tool: new(6, 0.35f));

    public override string DrawingOf(Part part, Pose pose) => part.Name == "stalk" && pose.Cloth is StalkThrown or Folded ? null : base.DrawingOf(part, pose);
}
