namespace Brondelix.Content.Puppets;

/// Foxtail grass on four legs, with leaves for ears. In its poses, Near and Far are the forefeet: how far ahead of the shoulder, and how high.
/// While Planted is 0, Near and Far are the angles of the forelegs instead. Hat lays its ears back, Open bristles its neck.
public partial class Hound : Creature
{
    public const string Seat = "seat", Collar = "collar";       // where a hero sits, and where his lantern hangs

    const float NeckSwelling = 0.12f;                           // share by which its neck swells as it howls

    public Hound() : base("hound")
    {
        (Heel, BallOfFoot) = (new(0, -71), new(32, -71));
        faceRange = new(10, 6);
        AddBody("torso", height: 228, chest: new(166, 20), order: 20);
        AddHindleg(AddLimb(false, Hips, new(52, 98), "thigh", new(50, 134), "shank", new(34, 93), ["foot"], (24, 23.9f, 23.8f)), -164, pose => pose.NearFoot);
        AddHindleg(AddLimb(true, Hips, new(88, 90), "thigh", new(50, 134), "shank", new(34, 93), ["foot"], (14, 13.9f, 13.8f)), -126, pose => pose.FarFoot);
        var paw = AddForeleg("", new(286, 132), 26, pose => pose.NearArm);
        AddForeleg("-far", new(324, 120), 16, pose => pose.FarArm);
        SetGrabbingHand(new(paw, paw, paw));

        var neck = Hinge("neck", Chest, new(296, 74), 30, pose => -22 - 0.4f * pose.Nod - pose.HeadForward);
        AddRule(pose => neck.Scale *= 1 + NeckSwelling * pose.Open);
        Head = Add("head", neck, new(156, 58), CutoutOf("head").Pivot);
        AddPart("head", Head, Head.Origin, 0, 40);
        Face = Add("face", Head, new(123, 59), new(123, 59));
        AddChangingPart("eyes", Face, Face.Origin, 52, EyeDrawings);
        AddChangingPart("mouth", Head, new(108, 123), 39.5f, MouthDrawings);
        AddRule(pose =>
        {
            Head.Follow();
            (Head.Turn, Head.Scale) = (-pose.Nod, Vector2.One);
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        AddEar("ear-far", new(84, 31), -28, 38);
        AddEar("ear", new(50, 45), 0, 42);
        Hinge("tail", Hips, new(24, 54), 12, pose => pose.Tail);

        MarkBone(Seat, Hips, new(166, 24));
        MarkBone(Collar, neck, new(150, 202));
        PlaceSigns(crown: new(110, 30), above: 130);
    }

    void AddHindleg(Limb leg, float home, Func<Pose, Foot> where) => AddRule(pose => Step(leg, where(pose), 0, home));

    Joint AddForeleg(string side, Vector2 at, float order, Func<Pose, Arm> where)
    {
        var sole = new Vector2(12, -99);                        // from the joint of the paw
        Joint upper = Add("arm" + side, Chest, at, CutoutOf("arm").Pivot), paw = Add("paw" + side, upper, new(41, 124), CutoutOf("paw").Pivot);
        AddPart("arm" + side, upper, upper.Origin, 0, order);
        AddPart("paw" + side, paw, paw.Origin, 0, order - 0.1f);
        AddRule(pose =>
        {
            var leg = where(pose);
            upper.Follow();
            if (pose.Planted > 0)
            {
                var goal = new Vector2(upper.PlaceAtRest.X + leg.Swing, leg.Elbow);
                (upper.Turn, paw.Turn) = Geometry.AnglesToReach(upper.Spot, goal, paw.PlaceAtRest - upper.PlaceAtRest, sole, 1);
            }
            else (upper.Turn, paw.Turn) = (leg.Swing + Chest.Turn, leg.Swing + leg.Elbow + Chest.Turn);
            paw.Spot = upper.Point(paw.PlaceAtRest);
        });
        return paw;
    }

    void AddEar(string drawing, Vector2 at, float turn, float order)
    {
        var root = Add(drawing + "-root", Head, at, at);
        AddFeeler(AddPart(drawing, root, at, -turn, order), new(104, 150), new(70, 92), new(24, 22));
        AddRule(pose =>
        {
            root.Follow();
            root.Turn += pose.Hat;
        });
    }

    public override float DrawingScale => 1 / 66f;
    public override float SpaceNeeded => 1100;
    public override float Height => 460;

    public override Springiness Springiness { get; } = new(
        Body: new(6, 0.7f), Head: new(5, 0.5f), Arms: new(0), Hands: new(6, 0.4f), Tool: new(6, 0.5f));
}
