namespace Brondelix.Content.Puppets;

/// A woodlouse in office grey, with eleven feet and no patience. Rolled up he is a wheel with a face.
public partial class Roller : Creature
{
    const string Wheel = "ball";
    const float AxleHeight = 174;                  // drawing units above the ground

    public Roller() : base("roller")
    {
        faceRange = new(14, 8);
        AddBody("torso", height: 122, chest: new(248, 122), order: 20);
        AddHead("head", at: new(438, 226), order: 30, eyes: new(102, 89), mouth: new(101, 127), faceOrder: 52, dizzy: true);
        AddFeeler(AddPart("feeler", Head, new(119, 41), 0, 29), new(10, 63), new(52, 30), new(104, 14));
        AddFeeler(AddPart("feeler-far", Head, new(97, 29), -22, 28), new(10, 63), new(52, 30), new(104, 14));
        for (int i = 0; i < 6; i++) AddLeg("leg", i, new(84 + 64 * i, 258), 18 - 0.1f * i);
        for (int i = 0; i < 5; i++) AddLeg("leg-far", i, new(118 + 64 * i, 252), 8 - 0.1f * i);

        var wheel = Add(Wheel, Find(WholeFigureBone), new(0, -AxleHeight), CutoutOf(Wheel).Pivot);
        AddPart(Wheel, wheel, wheel.Origin, 0, 60);
        AddChangingPart("ball-eyes", wheel, new(177, 167), 61, [.. EyeDrawings, RollingEyes]);
        AddChangingPart("ball-mouth", wheel, new(187, 209), 62, [.. MouthDrawings, Tongue]);
        AddRule(pose => (wheel.Spot, wheel.Turn) = (wheel.PlaceAtRest + new Vector2(pose.X, pose.Y), -pose.Tool));
        PlaceSigns(crown: new(60, 20), above: 170);
    }

    // A wave runs through his feet, and reaches each foot later than the one behind it.
    void AddLeg(string drawing, int i, Vector2 at, float order) =>
        Hinge(drawing, Hips, at, order,
            pose => (i % 2 == 0 ? 9 : -9) * (1 - MathF.Min(1, pose.Open)) + 30 * pose.Open * pose.Wave(4.5f, (drawing == "leg" ? 0.16f : 0.5f) * i),
            $"{drawing}-{i + 1}");

    public override float DrawingScale => 1 / 72f;
    public override float SpaceNeeded => 860;
    public override float Height => 320;

    public override Springiness Springiness { get; } = new(
        Body: new(5, 0.6f), Head: new(4, 0.45f), Arms: new(4), Hands: new(4), Tool: new(0));

    public override string DrawingOf(Part part, Pose pose)
    {
        bool isBall = part.Name.StartsWith(Wheel), curled = pose.Cloth == Wheel;
        if (part.Name.StartsWith("sign")) return base.DrawingOf(part, pose);
        if (isBall != curled) return null;
        return part.Name switch
        {
            "ball-eyes" => pose.Eyes ?? part.Drawings[0],
            "ball-mouth" => pose.Mouth ?? part.Drawings[0],
            _ => base.DrawingOf(part, pose),
        };
    }
}
