namespace Brondelix.Content.Puppets;

/// A weevil like a hill, with a basket of apples on his back. In his poses, Near and Far are his forefeet, NearFoot and FarFoot his hind feet:
/// how far each foot is ahead of the top of its leg, and how high.
/// Tool lifts the root of his trunk, Grip curls it, and Open shows the apple in its tip.
public partial class Porter : Creature
{
    public const string Seat = "seat", Collar = "collar", Load = "load", Basket = "basket";

    const float LegLength = 122, SoleDepth = 62;
    const int ProboscisRingCount = 4;

    public Porter() : base("porter")
    {
        faceRange = new(12, 8);
        AddBody("torso", height: 344, chest: new(322, 180), order: 20);
        AddLeg("leg-back-far", "leg-far", "foot-far", new(232, 443), 13, pose => (pose.FarFoot.X, pose.FarFoot.Lift));
        AddLeg("leg-front-far", "leg-far", "foot-far", new(582, 443), 14, pose => (pose.FarArm.Swing, pose.FarArm.Elbow));
        AddLeg("leg-back", "leg", "foot", new(128, 463), 23, pose => (pose.NearFoot.X, pose.NearFoot.Lift));
        AddLeg("leg-front", "leg", "foot", new(496, 463), 24, pose => (pose.NearArm.Swing, pose.NearArm.Elbow));
        Hinge("basket-back", Chest, new(292, 37), 16, Sway);
        Hinge(Load, Chest, new(292, -63), 17, Sway);
        Hinge("strap", Chest, new(292, 67), 29, _ => 0);
        Hinge(Basket, Chest, new(292, 47), 30, Sway);
        Part(Load).IsDetachable = Part(Basket).IsDetachable = true; // sprites of their own: while a hero rides, the load is hidden, and the basket is drawn in front of the hero

        Head = Add("head", Chest, new(552, 207), CutoutOf("head").Pivot);
        AddPart("head", Head, Head.Origin, 0, 40);
        Face = Add("face", Head, new(177, 102), new(177, 102));
        AddChangingPart("eyes", Face, Face.Origin, 52, EyeDrawings);
        AddChangingPart("mouth", Head, new(161, 218), 43, MouthDrawings);
        AddRule(pose =>
        {
            Head.Follow();
            Head.Turn = -pose.Nod;
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        Hinge("cap", Head, new(119, 24), 46, pose => -pose.Hat);
        AddProboscis();

        var (seat, collar) = (Add(Seat, Chest, new(292, -30)), Add(Collar, Chest, new(626, 326)));
        AddRule(_ =>
        {
            seat.Follow();
            collar.Follow();
        });
        PlaceSigns(crown: new(140, 10), above: 190);
    }

    static float Sway(Pose pose) => 0.4f * pose.Tail;

    // As stiff as a post: it swings from the hip, and slides up under the shell as the body sinks.
    void AddLeg(string name, string leg, string foot, Vector2 at, float order, Func<Pose, (float Ahead, float Lift)> where)
    {
        Joint upper = Add(name, Hips, at, CutoutOf("leg").Pivot), sole = Add(name + "-foot", upper, new(72, 202), CutoutOf("foot").Pivot);
        AddPart(leg, upper, upper.Origin, 0, order, name);
        AddPart(foot, sole, sole.Origin, 0, order + 0.1f, name + "-foot");
        AddRule(pose =>
        {
            var (ahead, lift) = where(pose);
            upper.Follow();
            upper.Turn = MathF.Asin(Math.Clamp(ahead / LegLength, -0.9f, 0.9f)) * Angles.ToDegrees;
            float rise = lift + SoleDepth - upper.Point(sole.PlaceAtRest).Y;
            if (pose.Spin == 0 && pose.Small == 0) upper.Spot += new Vector2(0, rise);
            (sole.Spot, sole.Turn) = (upper.Point(sole.PlaceAtRest), 0);
        });
    }

    void AddProboscis()
    {
        Vector2[] joints = [new(255, 194), new(66, 150), new(56, 132), new(50, 117)];
        var ring = Head;
        for (int i = 0; i < ProboscisRingCount; i++)
        {
            int number = i;
            ring = Hinge($"trunk-{i + 1}", ring, joints[i], 44 - 0.1f * i, pose => number == 0 ? pose.Tool + pose.Nod : pose.Grip * (0.4f + 0.4f * number));
            if (i > 0) continue;
            Hinge("feeler", ring, new(92, 92), 45, pose => -44 - 0.4f * pose.Tool);
            Hinge("feeler-far", ring, new(100, 68), 43.95f, pose => -74 - 0.4f * pose.Tool);
        }
        var apple = Add("apple", ring, new(51, 154), CutoutOf("apple").Pivot);
        AddPart("apple", apple, apple.Origin, 0, 43.6f);
        AddRule(_ => apple.Follow());
        SetGrabbingHand(new(ring, ring, apple));
    }

    public override string DrawingOf(Part part, Pose pose) => part.Name == "apple" && pose.Open < 0.5f ? null : base.DrawingOf(part, pose);

    public override float DrawingScale => 1 / 74f;
    public override float SpaceNeeded => 1700;
    public override float Height => 720;

    public override Springiness Springiness { get; } = new(
        Body: new(2.6f, 0.6f), Head: new(2.6f, 0.5f), Arms: new(0), Hands: new(2.4f, 0.35f), Tool: new(3.4f, 0.45f));
}
