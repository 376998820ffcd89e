namespace Brondelix.Content.Puppets;

/// A herald on stilts, with knocking knees. He never fights: he blows his horn to call foes who do.
public partial class Caller : Creature
{
    const string Puffed = "mouth-puffed", SoundRings = "call";

    static readonly Vector2 lips = new(173, 125), grip = new(62, 92);       // his lips in the drawing of the head; where he holds the horn, in its drawing

    public Caller() : base("caller")
    {
        (Heel, BallOfFoot) = (new(-10, -24), new(46, -24));
        (shoulderWidth, hipWidth, faceRange) = (12, 10, new(14, 8));
        AddBody("torso", height: 238, chest: new(76, 76), order: 20);
        AddHead("head", at: new(88, 26), order: 40, eyes: new(96, 66), mouth: new(113, 133), faceOrder: 42);
        Part("mouth").Drawings = [.. MouthDrawings, Puffed];
        AddPart("ruff", Chest, new(88, 30), 0, 35);
        Hinge("moustache", Head, new(155, 125), 43, pose => 0.4f * pose.Tail);
        var beret = Hinge("beret", Head, new(69, 29), 41, pose => 0.25f * pose.Hat);
        AddRule(pose => beret.Spot += new Vector2(-0.3f, 1) * pose.Hat);
        NearLeg = AddLimb(false, Hips, new(52, 166), "thigh", new(33, 126), "shin", new(20, 131), ["foot"], (18, 18.2f, 18.1f));
        FarLeg = AddLimb(true, Hips, new(88, 166), "thigh", new(33, 126), "shin", new(20, 131), ["foot"], (9, 9.2f, 9.1f));
        NearArm = AddLimb(false, Chest, new(48, 46), "arm-upper", new(27, 93), "arm-lower", new(26, 83), ["hand"], (44, 44.1f, 48));
        FarArm = AddLimb(true, Chest, new(112, 44), "arm-upper", new(27, 93), "arm-lower", new(26, 83), ["hand"], (13, 13.1f, 17));
        SetGrabbingHand(FarArm);
        Hinge("abdomen", Hips, new(54, 146), 14, pose => pose.Tail);
        Hinge("wing", Chest, new(48, 46), 12, pose => 14 + 70 * pose.Grip - pose.Open * (20 + 14 * pose.Wave(WingBeatsPerSecond)));
        Hinge("wing-far", Chest, new(58, 42), 11, pose => -6 + 84 * pose.Grip - pose.Open * (30 - 14 * pose.Wave(WingBeatsPerSecond)));

        var horn = Hinge("horn", NearArm.Tip, NearArm.Tip.Origin, 47, _ => 0);
        AddRule(pose => RaiseHorn(horn, pose));
        var banner = Hinge("banner", horn, new(132, 98), 46, _ => 0);
        AddRule(pose => (banner.Turn, banner.Scale) = (pose.Tail - 0.5f * pose.Tool, Vector2.One));
        var rings = Hinge(SoundRings, horn, new(250, 88), 46, _ => 0);
        AddRule(pose => rings.Scale = new(pose.Cloth == SoundRings ? 0.8f + 1.2f * (pose.RoundsMade(3.4f) % 1) : 1));
        PlaceSigns(crown: new(80, 60), above: 200);
    }

    // when Planted, the horn is at his lips, and the far hand helps
    void RaiseHorn(Joint horn, Pose pose)
    {
        (horn.Turn, horn.Scale) = (-pose.Tool, new(1 + 0.1f * pose.Billow, 1 + 0.35f * pose.Billow));
        if (pose.Planted <= 0) return;
        horn.Spot = Blend(horn.Spot, Head.Point(Head.PlaceAtRest + Down(lips - Head.Origin)), pose.Planted);
        Reach(NearArm, Blend(NearArm.Tip.Spot, horn.Spot, pose.Planted), 1);
        Reach(FarArm, Blend(FarArm.Tip.Spot, horn.Point(horn.PlaceAtRest + Down(grip - horn.Origin)), pose.Planted), 1);
        (NearArm.Tip.Turn, FarArm.Tip.Turn) = (NearArm.Lower.Turn, FarArm.Lower.Turn);

        static Vector2 Down(Vector2 inDrawing) => inDrawing with { Y = -inDrawing.Y };
    }

    public override float DrawingScale => 1 / 72f;
    public override float SpaceNeeded => 1000;
    public override float Height => 540;

    public override Springiness Springiness { get; } = new(
        Body: new(5, 0.5f), Head: new(6, 0.45f), Arms: new(5, 0.55f), Hands: new(4, 0.35f), Tool: new(6, 0.6f));

    public override string DrawingOf(Part part, Pose pose) => part.Name == SoundRings && pose.Cloth != SoundRings ? null : base.DrawingOf(part, pose);
}
