namespace Brondelix.Content.Puppets;

/// A prickly prima donna who has pulled up her roots. She throws her own thorns from afar, and elbows anybody who comes close.
public partial class Thistle : Creature
{
    const string Thorn = "thorn";
    const float HeadSize = 1.22f;

    static readonly Vector2 toe = new(60, -80), tip = new(96, -76);       // points in the drawing of a root, measured from its upper end

    public Thistle() : base("thistle")
    {
        (shoulderWidth, faceRange) = (14, new(26, 12));
        AddBody("torso", height: 198, chest: new(76, 64), order: 16);
        AddHead("head", at: new(76, 26), order: 30, eyes: new(146, 134), mouth: new(150, 194), faceOrder: 32);
        AddRule(pose =>
        {
            Head.Scale *= HeadSize;
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        var brow = Hinge("brow", Face, new(146, 104), 33, _ => -4);
        AddRule(pose => brow.Follow(new(0, pose.Eyes switch { "eye-angry" => -6, "eye-hurt" or "eye-happy" => 14, _ => 0 })));
        var hair = Hinge("hair", Head, new(120, 64), 28, pose => pose.Tail);
        AddRule(pose => hair.Scale *= new Vector2(1 + 0.2f * pose.Open, 1 + 0.25f * pose.Open - pose.Billow));

        NearArm = AddLimb(false, Chest, new(56, 56), "arm-upper", new(30, 110), "arm-lower", new(43, 86), ["hand"], (34, 35, 36));
        FarArm = AddLimb(true, Chest, new(96, 60), "arm-upper", new(30, 110), "arm-lower", new(43, 86), ["hand"], (12, 13, 14));
        SetGrabbingHand(FarArm);
        var thorn = Hinge(Thorn, FarArm.Tip, new(56, 66), 37, _ => 0);
        AddRule(pose => (thorn.Turn, thorn.Scale) = (-pose.Tool, new(1 + 0.4f * MathF.Max(0, pose.Open))));

        var bulb = Hinge("bulb", Hips, new(76, 152), 20, pose => 0.5f * pose.Lean);
        AddLeg("root", bulb, new(92, 138), 22, pose => pose.NearFoot);
        AddLeg("root-far", bulb, new(132, 138), 8, pose => pose.FarFoot);
        PlaceSigns(crown: new(120, 100), above: 290);
    }

    // a root has no knee: it points at where the foot should be, and stretches a little to reach it
    void AddLeg(string drawing, Joint bulb, Vector2 at, float order, Func<Pose, Foot> foot)
    {
        var root = Hinge(drawing, bulb, at, order, _ => 0, drawing.Replace("root", "leg"));
        AddRule(pose =>
        {
            var way = new Vector2(foot(pose).X + 50, foot(pose).Lift) - root.Spot;
            root.Turn = Math.Clamp(Angles.ShortestTurn(Angles.OfDirection(toe), Angles.OfDirection(way)), -100, 80);
            root.Scale = new(Math.Clamp(way.Length() / toe.Length(), 0.9f, 1.35f));
            if (pose.Spin == 0) root.Spot.Y -= MathF.Min(0, root.Point(root.PlaceAtRest + tip).Y);
        });
    }

    public override float DrawingScale => 1 / 92f;
    public override float SpaceNeeded => 1100;
    public override float Height => 600;

    public override Springiness Springiness { get; } = new(
        Body: new(5, 0.55f), Head: new(4, 0.5f), Arms: new(5, 0.6f), Hands: new(4, 0.35f), Tool: new(7, 0.6f));

    public override string DrawingOf(Part part, Pose pose) => part.Name == Thorn && pose.Cloth != Thorn ? null : base.DrawingOf(part, pose);
}
