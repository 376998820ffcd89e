namespace Brondelix.Content.Puppets;

/// Half ladybird, half bull: all shoulder, with a plaster on his brow. He sees red wherever he looks.
public partial class Charger : Creature
{
    static readonly Vector2 hindAnkle = new(-124, 33), hindAnkleFar = new(-64, 33); // where his hind ankles stand

    public Charger() : base("charger")
    {
        (Heel, BallOfFoot, faceRange) = (new(-30, -36), new(38, -36), new(14, 8));
        AddBody("torso", height: 158, chest: new(199, 120), order: 20);
        AddHead("head", at: new(351, 208), order: 40, eyes: new(132, 103), mouth: new(156, 218), faceOrder: 52, dizzy: true);
        AddPart("horn", Head, new(64, 66), 0, 39);
        AddPart("horn-far", Head, new(150, 66), 14, 38);
        Hinge("tuft", Head, new(98, 22), 44, pose => 0.4f * pose.Tool);
        Hinge("ring", Head, new(202, 182), 55, pose => pose.Nod + pose.Tool);
        Hinge("tail", Hips, new(25, 232), 12, pose => -pose.Tail);

        Vector2 knee = new(48, 88), fetlock = new(37, 72);
        NearLeg = AddLimb(false, Hips, new(319, 294), "leg-upper", knee, "leg-lower", fetlock, ["hoof"], (24, 24.2f, 24.1f));
        FarLeg = AddLimb(true, Hips, new(385, 288), "leg-upper", knee, "leg-lower", fetlock, ["hoof"], (14, 14.2f, 14.1f));
        var near = AddLimb(false, Hips, new(75, 320), "back-upper", 0.8f * knee, "back-lower", 0.8f * fetlock, ["back-hoof"], (22, 22.2f, 22.1f));
        var far = AddLimb(true, Hips, new(139, 322), "back-upper", 0.8f * knee, "back-lower", 0.8f * fetlock, ["back-hoof"], (13, 13.2f, 13.1f));
        AddRule(pose =>
        {
            PlaceFoot(near, hindAnkle, pose.NearArm);
            PlaceFoot(far, hindAnkleFar, pose.FarArm);
        });
        PlaceSigns(crown: new(80, 60), above: 230);
    }

    // He has no arms, so the arms of a pose move his hind feet: the swing shifts a foot, the elbow lifts it, and the wrist turns it.
    static void PlaceFoot(Limb leg, Vector2 home, Arm foot)
    {
        leg.Upper.Follow();
        Reach(leg, home + new Vector2(Math.Clamp(foot.Swing, -90, 90), MathF.Max(0, foot.Elbow)), 1);
        leg.Tip.Turn = foot.Wrist;
    }

    public override float DrawingScale => 1 / 74f;
    public override float SpaceNeeded => 800;
    public override float Height => 420;

    public override Springiness Springiness { get; } = new(
        Body: new(4, 0.5f), Head: new(4, 0.45f), Arms: new(0), Hands: new(0), Tool: new(3, 0.3f));
}
