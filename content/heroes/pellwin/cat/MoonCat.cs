namespace Brondelix.Content.Puppets;

/// Pellwin's other form: a cat made of his moss, his cloak and his moon. It can't stand still, and only its face stays calm.
/// In its poses, the arms are the front paws, with the values of feet: how far ahead, how high and how tilted.
public sealed partial class MoonCat : HeroForm
{
    static readonly Vector2 middle = new(202, 87);              // middle of the torso, in drawing units
    static readonly Fabric loden = new(Stiffness: 14, Weight: 0.3f, Air: 6, Flutter: 60), moss = new(Stiffness: 24, Weight: 0.2f, Air: 3, Flutter: 40);

    const float HeadScale = 1.12f;

    public MoonCat() : base("cat")
    {
        faceRange = new(16, 8);
        AddStiffBody("torso", height: 226, middle, order: 10);
        var cape = AddPart("cape", Belly, new(324, 19), 0, 14);
        LetDangle(cape, loden, [new(355, 35), new(250, 50), new(140, 62), new(20, 78)]);
        var flying = AddPart("cape-run", Belly, new(324, 19), 0, 14);
        LetDangle(flying, loden, [new(409, 53), new(290, 60), new(160, 66), new(20, 80)]);
        AddPart("ruff", Belly, new(334, 45), 0, 19);

        Head = Add("head", Belly, new(352, 7), CutoutOf("head").Pivot);
        AddPart("head", Head, Head.Origin, 0, 22);
        AddFace(eyes: new(127, 95), mouth: new(141, 193), order: 23);
        Part("mouth").Order = 24;
        AddRule(pose =>
        {
            Head.Scale *= HeadScale;
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        AddHat(Head, new(120, 52), 1.02f, 22.5f);
        Hinge("ear", Head, new(43, 51), 21, pose => 0.5f * pose.Hat);
        Hinge("ear-far", Head, new(199, 49), 20.5f, pose => 0.5f * pose.Hat);
        LetDangle(AddPart("moustache", Face, new(139, 145), 0, 25), moss, [new(180, 20), new(180, 56), new(180, 92)]);

        AddLeg("arm", "paw", new(322, 101), new(49, 157), new(50, 126), 16, 1, pose => pose.NearArm);
        AddLeg("arm-far", "paw-far", new(348, 97), new(49, 157), new(50, 126), 3, 1, pose => pose.FarArm);
        AddLeg("thigh", "foot", new(72, 93), new(90, 152), new(60, 168), 12, -1, pose => new(pose.NearFoot.X, pose.NearFoot.Lift, pose.NearFoot.Pitch));
        AddLeg("thigh-far", "foot-far", new(100, 91), new(90, 152), new(60, 168), 5, -1, pose => new(pose.FarFoot.X, pose.FarFoot.Lift, pose.FarFoot.Pitch));

        var tail = Hinge("tail", Belly, new(30, 55), 8, pose => pose.Tail);
        AddLantern(tail, new(204, 48), 9, length: 92);
    }

    // Adds a leg of two bones. They reach from the trunk to the sole, wherever the pose puts the sole.
    void AddLeg(string upper, string lower, Vector2 at, Vector2 joint, Vector2 sole, float order, int side, Func<Pose, Arm> step)
    {
        var first = Add(upper, Belly, at, CutoutOf(upper).Pivot);
        var second = Add(lower, first, joint, CutoutOf(lower).Pivot);
        AddPart(upper, first, first.Origin, 0, order);
        AddChangingPart(lower, second, second.Origin, order + 0.5f, lower.StartsWith("paw") ? [lower, lower.Replace("paw", "paw-claws")] : [lower]);
        var shank = new Vector2(sole.X - second.Origin.X, second.Origin.Y - sole.Y);
        var stands = second.PlaceAtRest + shank;
        AddRule(pose =>
        {
            var (x, lift, pitch) = (step(pose).Swing, step(pose).Elbow, step(pose).Wrist);
            first.Follow();
            (first.Turn, second.Turn) = Geometry.AnglesToReach(first.Spot, new(stands.X + x, lift), second.PlaceAtRest - first.PlaceAtRest, shank, side);
            second.Spot = first.Point(second.PlaceAtRest);
            second.Turn += pitch;
        });
    }

    public override string Hero => "Pellwin";
    public override Transformation_Type Transformation => Transformation_Type.Tiger_IN;
    public override (string Coming, string Going) CoverEffects => (Burst, ReturnFlash);

    public override float DrawingScale => 0.34f / 0.3f / 80;
    public override float SpaceNeeded => 1100;
    public override float Height => 520;

    public override Springiness Springiness { get; } = new(Body: new(6, 0.8f), Head: new(5, 0.9f), Arms: default, Hands: new(3, 0.5f), Tool: default);

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "cape" when pose.Cloth == Closed => null,
        "cape-run" when pose.Cloth != Closed => null,
        "paw" => pose.NearHand ?? "paw",
        "paw-far" => (pose.FarHand ?? "paw") + "-far",
        _ => base.DrawingOf(part, pose),
    };
}
